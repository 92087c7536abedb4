import { parseDateString } from '@/core/dates/parseDateText'

/** The day of a post in the visitor's words; a text that names no day of a year stays as it is. */
export function postDate(text: string): string {
  // The platform makes up what is missing: "Dec 24" is a day of 2001 to it, and "Summer 2026" the first of January.
  if (!/\d{4}\D+\d|\d\D+\d{4}/.test(text)) return text
  // A date without a time is a day of the calendar, the same one everywhere.
  const date = parseDateString(text) ?? new Date(text)
  if (Number.isNaN(date.getTime())) return text
  return date.toLocaleDateString(undefined, { calendar: 'gregory', year: 'numeric', month: 'short', day: 'numeric' })
}
