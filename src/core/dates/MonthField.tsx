/*
 * Wraps TextPicker for months: the "yyyy-MM" value passes through unchanged, and only the text
 * shown is derived from it, in the user's language.
 */
import { useReadyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import { dateTexts } from '../i18n/resources/en/kit.dates'
import { parseMonthString } from './parseDateText'
import { readMonth } from './readTyped'
import { TextPicker, type TextPickerProps } from './TextPicker'

/** With the digits that people type. */
const show = (month: Date, locale: string) =>
  month.toLocaleDateString(locale, { month: 'long', year: 'numeric', numberingSystem: 'latn' })

/** A month input over "yyyy-MM" text. */
export function MonthField({ label, ...field }: TextPickerProps) {
  const { locale } = useReadyTexts(kitTexts)
  const texts = useReadyTexts(dateTexts)
  const month = parseMonthString(field.value)
  // In US English "2025-10" shows as "October 2025"; a value that does not parse to a month shows
  // as empty.
  const shown = month ? show(month, locale) : ''
  return <TextPicker {...field} label={label ?? texts.month} shown={shown} kind="month" read={readMonth} />
}
