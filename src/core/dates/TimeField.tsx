/*
 * Turns stored 24-hour text into a local time for display and leaves typing to the shared picker,
 * which reads it back through `readTime`.
 */
import { useReadyTexts } from '../i18n/readyTexts'
import { dateTexts } from '../i18n/resources/en/kit.dates'
import { parseTimeString } from './parseDateText'
import { has24Hours, readTime } from './readTyped'
import { TextPicker, type TextPickerProps } from './TextPicker'
import { formatLocalTime } from './timezoneUtils'

const halfDays = new Intl.DateTimeFormat('en-US', { hour: '2-digit', minute: '2-digit' })

/**
 * On a 12-hour clock "14:05" becomes "02:05 PM"; the replacement guarantees a plain space before
 * the half of the day.
 */
const show = (time: Date, isDayLong: boolean) =>
  isDayLong ? formatLocalTime(time) : halfDays.format(time).replace(/\s/, ' ')

/** A time-of-day input over 24-hour "HH:mm" text, shown on the clock of the language. */
export function TimeField(field: TextPickerProps) {
  const { formats } = useReadyTexts(dateTexts)
  const time = parseTimeString(field.value)
  const shown = time ? show(time, has24Hours(formats)) : ''
  return <TextPicker {...field} kind="time" shown={shown} read={readTime} />
}
