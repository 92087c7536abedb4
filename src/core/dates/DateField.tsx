/*
 * Wraps TextPicker for whole days: a Date or a text becomes "yyyy-MM-dd" as the value, and its
 * parts are set into the user's format for display.
 */
import { parseDateString } from './parseDateText'
import { readDate, useDateTexts } from './readTyped'
import { TextPicker, type TextPickerProps } from './TextPicker'
import { formatLocalDate } from './timezoneUtils'

/** A date input over "yyyy-MM-dd" text; its change events read like a native input's. */
export function DateField({ value, ...field }: TextPickerProps<string | Date>) {
  const date = parseDateString(value)
  const day = date ? formatLocalDate(date) : ''
  const [yyyy = '', MM = '', dd = ''] = day.split('-')
  // With "MM/dd/yyyy", 2025-10-20 shows as 10/20/2025; without a day the shown text stays empty.
  const { date: format } = useDateTexts().formats
  return (
    <TextPicker
      {...field}
      kind="date"
      value={day}
      shown={day && format.replace('yyyy', yyyy).replace('MM', MM).replace('dd', dd)}
      read={readDate}
    />
  )
}
