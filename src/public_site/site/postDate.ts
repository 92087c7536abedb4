import { parseDateString } from '@/core/dates/parseDateText'

/** The day of a post in the visitor's words; a text that names no day, or not its year, stays as it is. */
export function postDate(text: string): string {
  // The platform takes "Dec 24" for a day of 2001.
  if (!/\d{4}/.test(text)) return text
  // A date without a time is a day of the calendar, the same one everywhere.
  const date = parseDateString(text) ?? new Date(text)
  if (Number.isNaN(date.getTime())) return text
  return date.toLocaleDateString(undefined, { calendar: 'gregory', year: 'numeric', month: 'short', day: 'numeric' })
}
