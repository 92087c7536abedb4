import { parseMonthString } from './parseDateText'
import { readMonth } from './readTyped'
import { TextPicker, type TextPickerProps } from './TextPicker'

const format = new Intl.DateTimeFormat('en-US', { month: 'long', year: 'numeric' })

/** A month input over "yyyy-MM" text. */
export function MonthField({ label = 'Month', ...field }: TextPickerProps) {
  const month = parseMonthString(field.value)
  const shown = month ? format.format(month) : ''
  return <TextPicker {...{ label, ...field, shown }} kind="month" read={readMonth} placeholder="Month yyyy" />
}
