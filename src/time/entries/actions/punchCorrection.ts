// The form of a punch correction: what it opens on, and what it sends.
import { DateTime } from 'luxon'
import { readTimestamp } from '@/core/dates/formatInZone'
import { isoToZonedInput } from '@/core/dates/timezoneUtils'
import { UserError } from '@/core/http/errorMessage'
import { splitLocalInput, toEntryLocalInput } from '../../shared/punchTimes'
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

/** Nobody has clocked out, and nobody need have: somebody is at work, or the planned end is still ahead. */
const mayStillRun = ({ clock_in, clock_out, scheduled_end }: TimeEntry) =>
  !clock_out && (Boolean(clock_in) || Number(readTimestamp(scheduled_end)) > Date.now())

/** On the clock of the entry's zone; a time that is not known stays empty. */
function timesOf(entry: TimeEntry, start?: string | null, end?: string | null): Times {
  const from = splitLocalInput(toEntryLocalInput(entry, start))
  const until = splitLocalInput(end ? toEntryLocalInput(entry, end) : '')
  return { clockInDate: from.date, clockInTime: from.time, clockOutDate: until.date, clockOutTime: until.time }
}

export function scheduledTimesOf(entry: TimeEntry) {
  const { clock_in, clock_out, scheduled_start, scheduled_end } = entry
  const isOver = Number(readTimestamp(scheduled_end)) <= Date.now()
  return timesOf(entry, scheduled_start || clock_in, (isOver && scheduled_end) || clock_out)
}

/** A recorded punch opens as it is; the plan only fills in one that is missing, and never clocks out who is at work. */
export function correctionFormOf(entry: TimeEntry): CorrectionForm {
  const { clock_in, clock_out, scheduled_start, scheduled_end } = entry
  const end = clock_out || (mayStillRun(entry) ? null : scheduled_end)
  return { ...timesOf(entry, clock_in || scheduled_start, end), reason: '' }
}

function wallClockOf(date: string, time: string, missingText: string) {
  if (!date.trim() || !time.trim()) throw new UserError(missingText)
  return `${date.trim()}T${time.trim()}`
}

// Read in a zone without clock changes: the viewer's own have nothing to do with the entry.
const reading = (text: string) => DateTime.fromISO(text, { zone: 'utc' })
const isReading = (text: string) => reading(text).isValid

/** Now on the entry's clock. The browser is wrong about it by as much as it is about the entry's own, stated times. */
function nowOnClockOf(entry: TimeEntry): string {
  const example = entry.clock_in || entry.scheduled_start
  const error = reading(toEntryLocalInput(entry, example)).diff(reading(isoToZonedInput(example, entry.timezone)))
  const now = reading(toEntryLocalInput({ timezone: entry.timezone }))
  return (error.isValid ? now.plus(error) : now).toFormat("yyyy-MM-dd'T'HH:mm")
}

/** Throws the form's first problem. Only punches that were edited are sent: the others keep their seconds. */
export function correctionOf(entry: TimeEntry, form: CorrectionForm): PunchCorrection {
  const from = wallClockOf(form.clockInDate, form.clockInTime, 'Clock in is required.')
  const staysOpen = mayStillRun(entry) && !form.clockOutDate && !form.clockOutTime
  const until = staysOpen ? undefined : wallClockOf(form.clockOutDate, form.clockOutTime, 'Clock out is required.')
  const manager_note = form.reason.trim()
  if (!manager_note) throw new UserError('Manager reason is required.')
  if (![from, until ?? from].every(isReading)) throw new UserError('Enter valid clock-in and clock-out times.')

  const ifEdited = (reading?: string, recorded?: string | null) =>
    recorded && reading === toEntryLocalInput(entry, recorded) ? undefined : reading
  const clock_in = ifEdited(from, entry.clock_in)
  const clock_out = ifEdited(until, entry.clock_out)
  // Punches on both sides of a clock change may read backwards although they are right.
  const isEdited = clock_in || clock_out
  if (isEdited && until && until <= from) throw new UserError('Clock out must be after clock in.')
  const now = nowOnClockOf(entry)
  if ([clock_in, clock_out].some((reading) => reading && reading > now))
    throw new UserError('A punch cannot lie in the future.')
  return { clock_in, clock_out, manager_note }
}
