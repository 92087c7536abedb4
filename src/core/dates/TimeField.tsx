import { parseTimeString } from './parseDateText'
import { readTime } from './readTyped'
import { TextPicker, type TextPickerProps } from './TextPicker'

const format = new Intl.DateTimeFormat('en-US', { hour: '2-digit', minute: '2-digit' })

/** A time-of-day input over 24-hour "HH:mm" text, shown on a 12-hour clock. */
export function TimeField(field: TextPickerProps) {
  const time = parseTimeString(field.value)
  const shown = time ? format.format(time).replace(/\s/, ' ') : ''
  return <TextPicker {...field} kind="time" shown={shown} read={readTime} placeholder="hh:mm AM" />
}
