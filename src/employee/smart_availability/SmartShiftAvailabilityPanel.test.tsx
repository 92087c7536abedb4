/*
 * Runs the whole availability panel against a fake back end and checks both what the user sees and
 * what the requests carry. The first test covers a preset that partly fails and its retry, the
 * second the times of an exception.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { typeOver } from '@/testing/typeOver'
import { SmartShiftAvailabilityPanel } from './SmartShiftAvailabilityPanel'

test('a preset that half fails shows what it made, adds only the rest, and leaves typed preferences alone', async () => {
  const { user, backend } = await renderControl(<SmartShiftAvailabilityPanel />, { as: 'blank' })
  // Typed before the presets are used, so that the reloads they cause happen while this field is
  // still unsaved. The save at the end shows that the 0 has survived them.
  await user.type(await screen.findByLabelText('Min rest (hours)'), '0')
  // "Weekends" sends two requests, for days 5 and 6. One fails, so a single rule is listed
  // afterwards.
  backend.failNext('POST */availability-rules')
  await user.click(screen.getByText('Weekends'))
  await screen.findByText('Could not apply preset. Some rules may already exist.')
  expect(screen.getAllByText(/10:00 - 18:00/)).toHaveLength(1)
  await user.click(screen.getByText('Weekends'))
  await waitFor(() => expect(screen.getAllByText(/10:00 - 18:00/)).toHaveLength(2))
  await user.click(screen.getByText('Weekends'))
  await screen.findByText('Preset already exists.')
  // Two requests from the first click, one for the missing day from the second, none from the
  // third.
  expect(backend.seen('POST */availability-rules')).toHaveLength(3)

  await user.click(screen.getByText('Save Preferences'))
  await screen.findByText('Preferences saved.')
  // The typed 0 must not be taken for an empty field: it is sent as 0, while the untouched number
  // and time are sent as `null`.
  expect(backend.seen('PUT */preferences')[0]?.body).toMatchObject({
    min_hours_between_shifts: 0,
    max_hours_per_week: null,
    earliest_start: null,
  })
})

test('an exception has times only where its type has them, and those are stored', async () => {
  const { user, backend } = await renderControl(<SmartShiftAvailabilityPanel />, { as: 'blank' })
  const choose = async (type: string) => {
    await user.click(screen.getByRole('combobox', { name: 'Type' }))
    await user.click(await screen.findByRole('option', { name: type }))
  }
  // The first are the rule's.
  const enter = (name: string, time: string) => typeOver(user, screen.getAllByLabelText(name)[1] as HTMLElement, time)
  await typeOver(user, await screen.findByLabelText('Date'), '01202027')
  // The default type lasts all day, so the only "Start" is that of the rule form. `enter` takes
  // the second match and therefore works only once a window type is chosen.
  expect(screen.getAllByLabelText('Start')).toHaveLength(1)
  await choose('Unavailable window')
  await enter('Start', '1:00 PM')
  await enter('End', '5 PM')
  await user.click(screen.getByText('Add Exception'))
  await screen.findByText(/^13:00 - 17:00/)

  await typeOver(user, screen.getByLabelText('Date'), '01212027')
  await choose('Available window')
  // Leaves a start time behind before the type goes back to all day. The second body expected
  // below has `null` for both times, so the leftover must not be sent.
  await enter('Start', '1:00 PM')
  await choose('Unavailable all day')
  await user.click(screen.getByText('Add Exception'))
  await screen.findByText(/^All day/)
  expect(backend.seen('POST */exceptions').map(({ body }) => body)).toMatchObject([
    { exception_type: 'unavailable_window', start_time: '13:00', end_time: '17:00' },
    { exception_type: 'unavailable_all_day', start_time: null, end_time: null },
  ])
})
