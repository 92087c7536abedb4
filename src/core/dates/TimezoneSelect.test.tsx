/*
 * Drives the timezone field through a small stateful form, so that each change comes back as its
 * next value. The browser zone is fixed to one outside the common list, which makes the extra
 * first option predictable. The tests follow typing, choosing, clearing, leaving the field and the
 * button.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { useState } from 'react'
import { beforeEach, expect, test, vi } from 'vitest'
import { COMMON_TIMEZONES } from './commonTimezones'
import { TimezoneSelect } from './TimezoneSelect'

const chosen = vi.fn()

function Form({ initial = '' }) {
  const [zone, setZone] = useState(initial)
  // Runs on each render, so the last call holds the state of the form and not merely an argument
  // of `onChange`.
  chosen(zone)
  return <TimezoneSelect value={zone} onChange={setZone} />
}

const optionTexts = () => screen.getAllByRole('option').map((option) => option.textContent)

// Must precede rendering, because the component reads the browser zone once, when it mounts.
beforeEach(() => {
  chosen.mockReset()
  vi.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions').mockReturnValue({
    timeZone: 'America/Edmonton',
  } as Intl.ResolvedDateTimeFormatOptions)
})

test('offers the browser zone before the common ones and finds a zone by a part of its name', async () => {
  const user = userEvent.setup()
  render(<Form />)
  const input = screen.getByRole('combobox', { name: 'Timezone' })

  await user.click(input)
  expect(optionTexts()).toHaveLength(COMMON_TIMEZONES.length + 1)
  expect(optionTexts()[0]).toBe('Edmonton (America/Edmonton)')

  await user.type(input, 'tokyo')
  expect(input).toHaveValue('tokyo')
  expect(chosen).toHaveBeenLastCalledWith('tokyo')
  expect(optionTexts()).toEqual(['Tokyo (Asia/Tokyo)'])

  await user.click(screen.getByRole('option'))
  expect(chosen).toHaveBeenLastCalledWith('Asia/Tokyo')
  expect(input).toHaveValue('Tokyo (Asia/Tokyo)')

  await user.clear(input)
  expect(chosen).toHaveBeenLastCalledWith('')
  await user.type(input, 'los angeles')
  expect(optionTexts()).toEqual(['Los Angeles (America/Los_Angeles)'])
  // "los angeles or so" matches no label, and then the whole list is offered instead of an empty
  // one.
  await user.type(input, ' or so')
  expect(optionTexts()).toHaveLength(COMMON_TIMEZONES.length + 1)
})

test('says when the typed zone is none, and takes the browser zone on demand', async () => {
  const user = userEvent.setup()
  render(<Form initial="UTC" />)
  const input = screen.getByRole('combobox', { name: 'Timezone' })
  await user.clear(input)
  await user.type(input, 'Narnia')
  // Half-typed text is no error yet; only leaving the field ends the typing and lets the zone be
  // judged.
  expect(input).toBeValid()
  await user.tab()
  expect(input).toBeInvalid()
  expect(input).toHaveValue('Narnia')

  await user.click(screen.getByRole('button', { name: 'Use my timezone' }))
  expect(input).toHaveValue('Edmonton (America/Edmonton)')
  expect(input).toBeValid()
})
