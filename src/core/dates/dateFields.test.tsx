/*
 * Checks the date, time and month fields together with the functions that parse and read their
 * text. The field tests keep the value as plain text in a form, type as a user would, and compare
 * both what the form receives and what the input shows after blur. The reader tests call the
 * functions directly, where a flag tells whether the user has left the field: ambiguous text waits
 * before that and is settled after it. Some cases switch the language, which changes the order of
 * a day and the clock.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { typeOver } from '@/testing/typeOver'
import { setCurrentLanguage } from '../i18n/currentLanguage'
import { dateTexts } from '../i18n/resources/en/kit.dates'
import fa from '../i18n/resources/fa/kit.dates'
import ru from '../i18n/resources/ru/kit.dates'
import zh from '../i18n/resources/zh/kit.dates'
import { DateField } from './DateField'
import { MonthField } from './MonthField'
import { parseDateString, parseMonthString, parseTimeString } from './parseDateText'
import { readDate, readMonth, readTime } from './readTyped'
import type { FieldChangeEvent } from './TextPicker'
import { TimeField } from './TimeField'
import { formatLocalDate, formatLocalTime } from './timezoneUtils'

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
  // The new text goes back into the field as its value, so a later check of the input covers the
  // whole round trip.
  const change = ({ target }: FieldChangeEvent) => {
    setText(target.value)
    onChange(target)
  }
  return <Field name="when" label="When" value={text} onChange={change} />
}

/**
 * Gives the spy the bare `target`, which lets tests compare a plain name and value.
 */
function renderField(kind: FormProps['kind'], initial: string) {
  const changes = vi.fn()
  render(<Form kind={kind} initial={initial} onChange={changes} />)
  return { changes, field: screen.getByRole('textbox', { name: 'When' }), user: userEvent.setup() }
}

// Two-digit years below 70 belong to this century and the others to the last: "27" is 2027, "98"
// is 1998. In "130p" the hour can only be 1, as "13" would leave a lone "0" for the minutes.
// "12:00" needs no AM or PM, because a bare hour above 11 is clear.
test.each([
  ['DateField', '2024-03-05', '03/05/2024', '3/7/24', '2024-03-07', '03/07/2024'],
  ['DateField', '2024-03-05', '03/05/2024', '2027-01-05', '2027-01-05', '01/05/2027'],
  ['DateField', '', '', 'Jan 5, 2027', '2027-01-05', '01/05/2027'],
  ['DateField', '', '', '5/1/98', '1998-05-01', '05/01/1998'],
  ['TimeField', '14:05', '02:05 PM', '1:00 PM', '13:00', '01:00 PM'],
  ['TimeField', '14:05', '02:05 PM', '۲۱.۳۰', '21:30', '09:30 PM'],
  ['TimeField', '', '', '130p', '13:30', '01:30 PM'],
  ['TimeField', '09:00', '09:00 AM', '12:00', '12:00', '12:00 PM'],
  ['MonthField', '2024-11', 'November 2024', '1/2027', '2027-01', 'January 2027'],
  ['MonthField', '', '', 'jan 27', '2027-01', 'January 2027'],
] as const)('%s holding "%s" shows "%s"; %s becomes %s', async (kind, value, text, typed, result, shown) => {
  const { changes, field, user } = renderField(kind, value)
  expect(field).toHaveValue(text)
  await typeOver(user, field, typed)
  // Before blur the input must keep exactly what was typed; rewriting it earlier would disturb the
  // typing.
  expect(field).toHaveValue(typed)
  await user.tab()
  expect(changes).toHaveBeenLastCalledWith({ name: 'when', value: result })
  expect(field).toHaveValue(shown)
})

test('a timestamp is no day', () => {
  expect(renderField('DateField', '2024-03-05T10:00:00Z').field).toHaveValue('')
})

test('what is typed stays while it is no date yet, and the form holds nothing meanwhile', async () => {
  const { changes, field, user } = renderField('DateField', '')
  // "2/31/20" waits because "20" may grow into a longer year, and the full text fails because
  // February has no 31st.
  await user.type(field, '2/31/2024')
  expect(changes.mock.calls.every(([change]) => change.value === '')).toBe(true)
  await user.tab()
  expect(field).toHaveValue('2/31/2024')
  // Three parts make it a date that does not exist; the two parts of "2/29" below count as
  // incomplete.
  expect(field).toHaveAccessibleDescription(/^There is no such date/)

  await typeOver(user, field, '2/29{Enter}')
  expect(field).toHaveAccessibleDescription(dateTexts.english.incomplete)
  await user.type(field, '/2024')
  // 2024 is a leap year, so the completed text is valid at once, without a blur.
  expect(field).toBeValid()
  expect(changes).toHaveBeenLastCalledWith({ name: 'when', value: '2024-02-29' })

  await user.clear(field)
  expect(changes).toHaveBeenLastCalledWith({ name: 'when', value: '' })
})

test('a whole date is no month, and names none on the way', async () => {
  const { changes, field, user } = renderField('MonthField', '')
  // On the way "02/15" could pass for a month and a short year; without a four-digit part
  // `readMonth` gives nothing until the field is left.
  await user.type(field, '02/15/2027')
  expect(changes).not.toHaveBeenCalled()
  await user.tab()
  expect(field).toHaveValue('02/15/2027')
  expect(field).toHaveAccessibleDescription(/^Only a month and its year/)
})

test('a value that comes into a field which was only clicked into stays', async () => {
  const changes = vi.fn()
  const field = (value: string) => <DateField label="When" value={value} onChange={changes} />
  const { rerender } = render(field('2024-03-05'))
  const user = userEvent.setup()
  await user.click(screen.getByRole('textbox'))
  // The value changes while the field has focus but nothing was typed, so the blur must not bring
  // the old day back.
  rerender(field('2024-03-08'))
  await user.tab()
  expect(screen.getByRole('textbox')).toHaveValue('03/08/2024')
  expect(changes).not.toHaveBeenCalled()
})

test('a time that may be in the morning or the afternoon is asked about, and the earlier one stands until then', async () => {
  const { changes, field, user } = renderField('TimeField', '14:00')
  await user.click(field)
  await user.keyboard('4:30')
  // "4:30" has no clear half of the day, so the stored "14:00" is not replaced while typing goes
  // on.
  expect(changes).not.toHaveBeenCalled()
  await user.keyboard('{Enter}')
  expect(field).toHaveAccessibleDescription('AM or PM?')
  // Enter ends the typing, and what is still unclear then empties the value.
  expect(changes).toHaveBeenLastCalledWith({ name: 'when', value: '' })
  // The added letter makes it "4:30p", and 4 + 12 gives 16:30.
  await user.type(field, 'p')
  expect(changes).toHaveBeenLastCalledWith({ name: 'when', value: '16:30' })
})

test('a day picked in the calendar becomes text; a year alone is none', async () => {
  const { changes, field, user } = renderField('DateField', '2024-03-05')
  await user.click(screen.getByRole('button', { name: /Choose date/ }))
  await user.click(await screen.findByRole('button', { name: /year view/ }))
  await user.click(await screen.findByRole('radio', { name: '2023' }))
  // Picking a year is only a step: the form hears nothing until a day completes the date, here in
  // the March of the earlier value.
  expect(changes).not.toHaveBeenCalled()
  await user.click(await screen.findByRole('gridcell', { name: '7' }))
  expect(changes).toHaveBeenLastCalledWith({ name: 'when', value: '2023-03-07' })
  expect(field).toHaveValue('03/07/2023')
})

// A last "1" may become "15", so it counts as the first only once the field is left. The year 1405
// lies outside the accepted 1900 to 2199.
test('a day that may still go on waits, and a year of another calendar is none', () => {
  expect(readDate('2027-01-1', false)).toBe('')
  expect(readDate('2027-01-1', true)).toBe('2027-01-01')
  expect(readDate('1405/10/15', true)).toBe('')
})

test('half past two can be picked also on the day whose clocks skip it', async () => {
  // On 8 March 2026 Toronto's clocks jump from 02:00 to 03:00, so 02:30 set on that day would turn
  // into 03:30. `parseTimeString` avoids this by using 1 January 2000.
  vi.stubEnv('TZ', 'America/Toronto')
  vi.setSystemTime('2026-03-08T12:00-04:00')
  const { changes, user } = renderField('TimeField', '')
  await user.click(screen.getByRole('button', { name: 'Choose time' }))
  await user.click(await screen.findByRole('option', { name: '02:30 AM' }))
  expect(changes).toHaveBeenLastCalledWith({ name: 'when', value: '02:30' })
})

// The constructor rolls over 31 February and month 13, which the parser notices by comparing
// months. Parts beyond those needed are ignored: a day in a month, seconds in a time.
test('text that names no day, month or time is read as none', () => {
  for (const text of ['', null, '2024-00-05', '2024-02-31', '2024-03', 'soon', new Date('soon')])
    expect(parseDateString(text)).toBeNull()
  for (const text of ['', '2024', '2024-13']) expect(parseMonthString(text)).toBeNull()
  for (const text of ['', null, '9', 'noon']) expect(parseTimeString(text)).toBeNull()
  expect(formatLocalDate(parseMonthString('2024-11-20') as Date)).toBe('2024-11-01')
  expect(formatLocalTime(parseTimeString('09:30:45') as Date)).toBe('09:30')
})

// Every row is read as finished text, which is why a bare "9" counts as 09:00 on a 24-hour clock.
// English month names work in each language, and "2.1.27" is 2 January where the day comes first.
test.each([
  [readTime, ru, '15:30', '15:30'],
  [readTime, ru, '3:30 PM', '15:30'],
  [readTime, ru, '9', '09:00'],
  [readTime, fa, '۴:۳۰', '04:30'],
  [readTime, zh, '下午3:30', '15:30'],
  [readTime, zh, '上午 9点', '09:00'],
  [readTime, zh, '15点30分', '15:30'],
  [readTime, zh, '15时', '15:00'],
  [readDate, ru, '5 мая 2027 г.', '2027-05-05'],
  [readDate, ru, 'Jan 5, 2027', '2027-01-05'],
  [readDate, ru, '2.1.27', '2027-01-02'],
  [readDate, fa, '۲۰۲۷/۱/۲', '2027-01-02'],
  [readDate, zh, '2027年1月24日', '2027-01-24'],
  [readMonth, fa, 'ژوئیهٔ 2027', '2027-07'],
  [readMonth, zh, '2027年11月', '2027-11'],
])('%o reads in its language what people type (%#)', (read, texts, typed, value) => {
  expect(read(typed, true, texts)).toBe(value)
})

test.each([
  ['ru', ru, '5.2.2027'],
  ['fa', fa, '۲۰۲۷/۲/۵'],
  ['zh', zh, '2027/2/5'],
])('in "%s" a day keeps its order though the texts have not come', async (language, { formats }, typed) => {
  // Only the language is switched, so the texts are still the English ones and the order of the
  // day has to come from elsewhere. Read in the English order, "5.2.2027" would be 2 May.
  setCurrentLanguage(language)
  const { changes, field, user } = renderField('DateField', '2027-01-15')
  expect(field).toHaveAttribute('placeholder', formats.date.toLowerCase())
  await typeOver(user, field, typed)
  expect(changes).toHaveBeenLastCalledWith({ name: 'when', value: '2027-02-05' })
  await user.tab()
  // Fills the language's own pattern, so "dd.MM.yyyy" expects "05.02.2027".
  expect(field).toHaveValue(formats.date.replace('yyyy', '2027').replace('MM', '02').replace('dd', '05'))
})

// "130" may still become "1300", while the colon in "1:30" settles where the hour ends.
test('on a clock of 24 hours a time that may still go on waits', () => {
  expect(['1', '130', '1300', '1:30'].map((typed) => readTime(typed, false, ru))).toEqual(['', '', '13:00', '01:30'])
})
