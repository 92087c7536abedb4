import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { DateField } from './DateField'
import { MonthField } from './MonthField'
import { parseDateString, parseMonthString, parseTimeString } from './parseDateText'
import { TimeField } from './TimeField'
import { formatLocalDate, formatLocalTime } from './timezoneUtils'
import type { FieldChangeEvent } from './useTextPicker'

const FIELDS = { DateField, TimeField, MonthField }

interface FormProps {
  kind: keyof typeof FIELDS
  initial: string
  onChange: (change: FieldChangeEvent['target']) => void
}

/** The field in a form whose state is text, as every screen uses it. */
function Form({ kind, initial, onChange }: FormProps) {
  const [text, setText] = useState(initial)
  const Field = FIELDS[kind]
  const change = ({ target }: FieldChangeEvent) => {
    setText(target.value)
    onChange(target)
  }
  return <Field name="when" label="When" value={text} onChange={change} />
}

function renderField(kind: FormProps['kind'], initial: string) {
  const changes = vi.fn()
  render(<Form kind={kind} initial={initial} onChange={changes} />)
  const field = screen.getByRole('group', { name: 'When' })
  return { changes, shown: () => field.textContent?.replace(/When|[\u2066-\u2069\u200b]/g, '') }
}

test.each([
  ['DateField', '2024-03-05', '03/05/2024', 'Day', '07', '2024-03-07'],
  ['TimeField', '14:05', '02:05 PM', 'Hours', '09', '21:05'],
  ['MonthField', '2024-11', 'November 2024', 'Month', 'jan', '2024-01'],
] as const)('%s holding %s shows %s; typing changes the text', async (kind, value, text, part, typed, result) => {
  const user = userEvent.setup()
  const { changes, shown } = renderField(kind, value)
  expect(shown()).toBe(text)
  await user.click(screen.getByRole('spinbutton', { name: part }))
  await user.keyboard(typed)
  expect(changes).toHaveBeenLastCalledWith({ name: 'when', value: result })
})

test.each([
  ['DateField', '', 'mm/dd/yyyy'],
  ['DateField', '2024-03-05T10:00:00Z', 'mm/dd/yyyy'],
  ['TimeField', '', 'hh:mm AM'],
  ['MonthField', '', 'Month yyyy'],
] as const)('%s holding "%s" is empty and shows %s', (kind, value, placeholder) => {
  expect(renderField(kind, value).shown()).toBe(placeholder)
})

test.each(['', '09:15'])('half past two is typed over "%s" also on the day whose clocks skip it', async (initial) => {
  vi.stubEnv('TZ', 'America/Toronto')
  vi.setSystemTime('2026-03-08T12:00-04:00')
  const user = userEvent.setup()
  const { changes } = renderField('TimeField', initial)
  await user.click(screen.getByRole('spinbutton', { name: 'Hours' }))
  await user.keyboard('0230a')
  expect(changes).toHaveBeenLastCalledWith({ name: 'when', value: '02:30' })
})

test('what is typed stays while it is no date yet, and the form holds nothing meanwhile', async () => {
  const user = userEvent.setup()
  const { changes, shown } = renderField('DateField', '')
  await user.click(screen.getByRole('spinbutton', { name: 'Month' }))
  await user.keyboard('02312')
  expect(shown()).toBe('02/31/0002')
  await user.keyboard('024')
  expect(shown()).toBe('02/31/2024')
  expect(changes.mock.calls.every(([change]) => change.value === '')).toBe(true)

  await user.click(screen.getByRole('spinbutton', { name: 'Day' }))
  await user.keyboard('29')
  expect(shown()).toBe('02/29/2024')
  expect(changes).toHaveBeenLastCalledWith({ name: 'when', value: '2024-02-29' })

  await user.keyboard('{Control>}a{/Control}{Delete}')
  expect(shown()).toBe('mm/dd/yyyy')
  expect(changes).toHaveBeenLastCalledWith({ name: 'when', value: '' })
})

test('a day picked in the calendar becomes text', async () => {
  const user = userEvent.setup()
  const { changes } = renderField('DateField', '2024-03-05')
  await user.click(screen.getByRole('button', { name: /Choose date/ }))
  await user.click(screen.getByRole('gridcell', { name: '7' }))
  expect(changes).toHaveBeenLastCalledWith({ name: 'when', value: '2024-03-07' })
})

test('text that names no day, month or time is read as none', () => {
  for (const text of ['', null, '2024-00-05', '2024-02-31', '2024-03', 'soon', new Date('soon')])
    expect(parseDateString(text)).toBeNull()
  for (const text of ['', '2024', '2024-13']) expect(parseMonthString(text)).toBeNull()
  for (const text of ['', null, '9', 'noon']) expect(parseTimeString(text)).toBeNull()
  expect(formatLocalDate(parseMonthString('2024-11-20') as Date)).toBe('2024-11-01')
  expect(formatLocalTime(parseTimeString('09:30:45') as Date)).toBe('09:30')
})
