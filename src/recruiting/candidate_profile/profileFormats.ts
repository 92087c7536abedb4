/*
 * Turns the record's dates, statuses and notes into display text and decides which booking is
 * current. Bookings hold wall-clock parts and a zone, so they are first turned into instants, and
 * sorting, filtering and the choice of the current one all rest on these. The time-dependent
 * helpers read the clock at each call, so their answer can change between renders.
 */
import { formatDate, formatDateTime, formatTime } from '@/core/dates/formatDate'
import { toZonedIso } from '@/core/dates/timezoneUtils'
import { humanizeCode } from '@/core/format'
import { scanOutcome } from '../forms/formSubmission'
import { type Candidate, type CandidateBookingEntry, intakeSummaryOf } from './candidate'

export { staffFileUrl as resolveApiLink } from '@/manager/shared/absoluteMediaUrl'

export const NOT_AVAILABLE = 'N/A'

export const localTime = (timestamp?: string | null) => (timestamp ? formatDateTime(timestamp) : NOT_AVAILABLE)

export const calendarDay = (date?: string | null) => (date ? formatDate(date) : NOT_AVAILABLE)

export const humanizeFieldKey = (key?: string | null) => humanizeCode(key, { titleCase: true })

/** Only a file that passed the scan, or never had one, is offered. */
export const isDownloadable = (scan_status?: string | null) =>
  ['clean', 'unscanned'].includes(scanOutcome({ scan_status }))

/**
 * ["a", "b"] becomes "a, b", null becomes an empty string, and false stays readable as "false".
 */
export const answerText = (value: unknown) => (Array.isArray(value) ? value.join(', ') : String(value ?? ''))

/**
 * A missing start counts as midnight and a missing zone as UTC.
 */
const startOf = ({ date, start_time, timezone }: CandidateBookingEntry) =>
  toZonedIso(date, start_time || '00:00', timezone || 'UTC')

/**
 * If the zone is unusable, the bare date and time are read on the viewer's own clock. What still
 * cannot be parsed becomes 0 instead of NaN, which would upset the sorting; such a booking ranks
 * as oldest and as ended.
 */
const instantOf = (booking: CandidateBookingEntry) =>
  Date.parse(startOf(booking) ?? `${booking.date}T${booking.start_time || '00:00'}`) || 0

/**
 * Puts the end in place of the start so that instantOf can be reused.
 */
const hasEnded = ({ end_time, ...booking }: CandidateBookingEntry) =>
  instantOf({ ...booking, start_time: end_time || booking.start_time }) <= Date.now()

/**
 * toSorted returns a copy, so the history in the cached record keeps its order.
 */
export const newestFirst = (bookings?: CandidateBookingEntry[] | null) =>
  Array.isArray(bookings) ? bookings.toSorted((a, b) => instantOf(b) - instantOf(a)) : []

/** The one that runs or comes next: whoever has applied twice may have two. */
export function currentBookingOf(candidate: Candidate): CandidateBookingEntry | undefined {
  // From newest to oldest, the last one not yet ended is the soonest. On the 16th, bookings for
  // the 19th and 18th give the 18th. If all have ended, the intake summary's booking comes next,
  // then the latest past one.
  const bookings = newestFirst(candidate.booking_history)
  return (
    bookings.findLast((booking) => !hasEnded(booking)) ?? intakeSummaryOf(candidate)?.booking_summary ?? bookings[0]
  )
}

/** Those that have not begun, the next one first. */
export const comingBookingsOf = ({ booking_history }: Candidate) =>
  newestFirst(booking_history)
    .filter((booking) => instantOf(booking) > Date.now())
    .reverse()

/** A booking's day and times, written in the zone that stands behind them. */
export function formatBookingWhen(booking?: CandidateBookingEntry, unnamedZone: string | null = 'UTC'): string {
  if (!booking?.date) return NOT_AVAILABLE
  const { date, start_time, end_time, timezone } = booking
  const label = timezone ? ` (${timezone})` : ''
  const start = startOf(booking)
  // Without a usable instant the stored text is shown as it stands, zone name included.
  if (!start) return `${date} ${start_time ?? ''}${label}`
  const zone = timezone || unnamedZone
  const end = toZonedIso(date, end_time, timezone || 'UTC')
  return `${formatDate(start, zone)}, ${formatTime(start, zone)}${end ? ` – ${formatTime(end, zone)}` : ''}${label}`
}

export function interviewDateOf(candidate: Candidate): string {
  // An unreadable date yields NaN and leads on to the booking.
  if (Date.parse(candidate.interview_date ?? '')) return localTime(candidate.interview_date)
  const booking = currentBookingOf(candidate)
  return formatBookingWhen(booking && { ...booking, end_time: null }, null)
}

/** Without the country and the website, which have lines of their own. */
export const cleanClientNote = (note?: string | null) =>
  (note ?? '')
    .split('\n')
    .map((line) => line.trim())
    .filter((line) => line && !/^(country\/region|website):/i.test(line))
    .join('\n')
