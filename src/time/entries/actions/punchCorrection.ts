// The form of a punch correction: what it opens on, and what it sends.
import { DateTime } from 'luxon'
import { isoToZonedInput } from '@/core/dates/timezoneUtils'
import { isLeaveEntry, isPlannedEndPast } from '../../common/timeEntryRules'
import { formatShortPunchTime, splitLocalInput, toEntryLocalInput } from '../../shared/punchTimes'
import type { PunchCorrection } from '../../shared/timeEntriesApi'
import type { TimeEntry } from '../../shared/timeEntry'

export interface CorrectionForm {
  clockInDate: string
  clockInTime: string
  clockOutDate: string
  clockOutTime: string
  reason: string
}

type Times = Omit<CorrectionForm, 'reason'>

/** "Mar 5, 09:00 - Mar 5, 17:00", on the clock of the entry's zone. */
export const spanText = (zone: string | null | undefined, ...times: (string | null | undefined)[]) =>
  times.map((time) => formatShortPunchTime(time, zone)).join(' - ')

export const punchesOf = ({ timezone, clock_in, clock_out }: TimeEntry) => spanText(timezone, clock_in, clock_out)

/** On the clock of the entry's zone; a time that is not known stays empty. */
function timesOf(entry: TimeEntry, start?: string | null, end?: string | null): Times {
  const from = splitLocalInput(toEntryLocalInput(entry, start))
  const until = splitLocalInput(end ? toEntryLocalInput(entry, end) : '')
  return { clockInDate: from.date, clockInTime: from.time, clockOutDate: until.date, clockOutTime: until.time }
}

const pastEndOf = (entry: TimeEntry) => (isPlannedEndPast(entry) ? entry.scheduled_end : null)

export function scheduledTimesOf(entry: TimeEntry) {
  const { clock_in, clock_out, scheduled_start } = entry
  return timesOf(entry, scheduled_start || clock_in, pastEndOf(entry) || clock_out)
}

/** A recorded punch opens as it is; the plan fills in one that is missing, but clocks out nobody before its end. */
export function correctionFormOf(entry: TimeEntry): CorrectionForm {
  const { clock_in, clock_out, scheduled_start } = entry
  return { ...timesOf(entry, clock_in || scheduled_start, clock_out || pastEndOf(entry)), reason: '' }
}

// Read in a zone without clock changes: the viewer's own have nothing to do with the entry.
export const reading = (text: string) => DateTime.fromISO(text, { zone: 'utc' })
const isReading = (text: string) => reading(text).isValid

/** Now on the entry's clock. The browser is wrong about it by as much as it is about the entry's own, stated times. */
function nowOnClockOf(entry: TimeEntry): string {
  const example = entry.clock_in || entry.scheduled_start
  const error = reading(toEntryLocalInput(entry, example)).diff(reading(isoToZonedInput(example, entry.timezone)))
  const now = reading(toEntryLocalInput({ timezone: entry.timezone }))
  return (error.isValid ? now.plus(error) : now).toFormat("yyyy-MM-dd'T'HH:mm")
}

export const typedTimes = ({ clockInDate, clockInTime, clockOutDate, clockOutTime }: CorrectionForm) => ({
  from: `${clockInDate}T${clockInTime}`,
  until: clockOutDate && `${clockOutDate}T${clockOutTime}`,
})

/** Only punches that were edited are sent: the others keep their seconds. */
export function correctionOf(entry: TimeEntry, form: CorrectionForm): PunchCorrection {
  const { from, until } = typedTimes(form)
  const ifEdited = (typed: string, recorded?: string | null) =>
    !typed || (recorded && typed === toEntryLocalInput(entry, recorded)) ? undefined : typed
  return {
    clock_in: ifEdited(from, entry.clock_in),
    clock_out: entry.clock_out && !until ? null : ifEdited(until, entry.clock_out),
    manager_note: form.reason.trim(),
  }
}

/** Whether a correction would replace a punch that has changed since the form opened. After a lost answer it is the form's own. */
export const isRivalPunch = (shown: TimeEntry, stored: TimeEntry, form: CorrectionForm) =>
  (['clock_in', 'clock_out'] as const).some(
    (punch) =>
      stored[punch] !== shown[punch] &&
      correctionOf(shown, form)[punch] !== undefined &&
      correctionOf(stored, form)[punch] !== undefined,
  )

/** Nobody clocks out to the minute, and payroll rounds such minutes away. */
export const LEEWAY_MS = 15 * 60_000

/** Approved time off within the corrected hours: somebody went home early, and the plan knows nothing of it. */
export function timeOffWithin(form: CorrectionForm, entriesOfDay: readonly TimeEntry[]): string | null {
  const { from, until } = typedTimes(form)
  const found = entriesOfDay.find((entry) => {
    const { date, end_date, start_time, end_time } = entry
    if (!isLeaveEntry(entry) || entry.status !== 'approved' || !start_time || !end_time) return false
    const start = Math.max(+reading(from), +reading(`${date}T${start_time}`))
    const end = Math.min(+reading(until), +reading(`${end_date || date}T${end_time}`))
    return end - start > LEEWAY_MS
  })
  return found ? `${found.start_time?.slice(0, 5)} - ${found.end_time?.slice(0, 5)}` : null
}

/** Until the planned end somebody is expected, and may have clocked out by mistake. */
export const canRunAgain = (entry: TimeEntry) => Boolean(entry.scheduled_end) && !isPlannedEndPast(entry)

export const lacksClockOut = (entry: TimeEntry) => Boolean(entry.clock_in && !entry.clock_out)

const MISSING_IN = 'Clock in is required.'
const MISSING_OUT = 'Clock out is required.'
const UNREADABLE = 'Enter valid clock-in and clock-out times.'
const IN_FUTURE = 'A punch cannot lie in the future.'

/** The first thing that is wrong with the times. */
export function problemIn(entry: TimeEntry, form: CorrectionForm) {
  const { clockInDate, clockInTime, clockOutDate, clockOutTime } = form
  const { from, until } = typedTimes(form)
  const { clock_in, clock_out } = correctionOf(entry, form)
  const now = nowOnClockOf(entry)
  const staysOpen = !clockOutDate && !clockOutTime && (canRunAgain(entry) || lacksClockOut(entry))
  const problems: [keyof CorrectionForm, string, unknown][] = [
    ['clockInDate', MISSING_IN, !clockInDate],
    ['clockInTime', MISSING_IN, !clockInTime],
    ['clockOutDate', MISSING_OUT, !clockOutDate && !staysOpen],
    ['clockOutTime', MISSING_OUT, !clockOutTime && !staysOpen],
    ['clockInDate', UNREADABLE, !isReading(from)],
    ['clockOutDate', UNREADABLE, until && !isReading(until)],
    // Punches on both sides of a clock change may read backwards although they are right.
    ['clockOutTime', 'Clock out must be after clock in.', (clock_in || clock_out) && until && until <= from],
    ['clockInTime', IN_FUTURE, clock_in && clock_in > now],
    ['clockOutTime', IN_FUTURE, clock_out && clock_out > now],
  ]
  const [field, text] = problems.find(([, , isSo]) => isSo) ?? []
  return field ? { field, text } : null
}
