const LONG_DATE = new Intl.DateTimeFormat('en-US', { dateStyle: 'full', timeZone: 'UTC' })

/** A slot's day as "Wednesday, May 1, 2024"; the text as it came when it is no day. */
export function formatSlotDate(date: string): string {
  const midnight = new Date(`${date}T00:00:00Z`)
  return Number.isNaN(midnight.getTime()) ? date : LONG_DATE.format(midnight)
}
