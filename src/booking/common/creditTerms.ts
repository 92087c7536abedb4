import { formatInZone } from '@/core/dates/formatInZone'

/** The appointment times for which the credits of a package may be used. */
export interface BookingWindow {
  booking_window_start?: string | null
  booking_window_end?: string | null
  /** Where the two were entered. */
  booking_window_timezone?: string | null
}

/** "For visits from Apr 1, 2027, 9:00 AM until Apr 30, 2027, 6:00 PM"; empty for any time. */
export function windowText(window: BookingWindow): string {
  const shown = (time: string | null | undefined) =>
    formatInZone(time, window.booking_window_timezone, { dateStyle: 'medium', timeStyle: 'short' })
  const [start, end] = [shown(window.booking_window_start), shown(window.booking_window_end)]
  const limits = [start && `from ${start}`, end && `until ${end}`].filter(Boolean)
  return limits.length ? `For visits ${limits.join(' ')}` : ''
}

/** What buyers have to know of a package's credits: how long, and for which visits, they may be used. */
export function creditTerms({ expires_in, ...window }: BookingWindow & { expires_in: number | null }): string {
  const expiry = Number(expires_in) > 0 ? `Expires in ${expires_in} days` : 'No expiration'
  return [expiry, windowText(window)].filter(Boolean).join('. ')
}
