// The form of a punch correction: what it opens on, and what it sends.
import { DateTime } from 'luxon'
import { readTimestamp } from '@/core/dates/formatInZone'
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

/** On the clock of the entry's zone. */
function timesOf(entry: TimeEntry, start?: string | null, end?: string | null): Times {
  const from = splitLocalInput(toEntryLocalInput(entry, start))
  const until = splitLocalInput(toEntryLocalInput(entry, end, 1))
  return { clockInDate: from.date, clockInTime: from.time, clockOutDate: until.date, clockOutTime: until.time }
}

export const scheduledTimesOf = (entry: TimeEntry) =>
  timesOf(entry, entry.scheduled_start || entry.clock_in, entry.scheduled_end || entry.clock_out)

/** Both times are sent whichever was edited, so a recorded punch opens as it is: the plan only fills in a missing one. */
export function correctionFormOf(entry: TimeEntry): CorrectionForm {
  const { clock_in, clock_out, scheduled_start, scheduled_end } = entry
  const [arrival, plannedEnd] = [readTimestamp(clock_in), readTimestamp(scheduled_end)]
  const cameAfterEnd = arrival && plannedEnd && plannedEnd <= arrival
  const end = clock_out || (cameAfterEnd ? null : scheduled_end)
  return { ...timesOf(entry, clock_in || scheduled_start, end), reason: '' }
}

function wallClockOf(date: string, time: string, missingText: string) {
  if (!date.trim() || !time.trim()) throw new UserError(missingText)
  return `${date.trim()}T${time.trim()}`
}

// Read in a zone without clock changes: the viewer's own have nothing to do with the entry.
const readWallClock = (text: string) => DateTime.fromISO(text, { zone: 'utc' })

/** Throws the form's first problem. */
export function correctionOf(form: CorrectionForm): PunchCorrection {
  const clock_in = wallClockOf(form.clockInDate, form.clockInTime, 'Clock in is required.')
  const clock_out = wallClockOf(form.clockOutDate, form.clockOutTime, 'Clock out is required.')
  const manager_note = form.reason.trim()
  if (!manager_note) throw new UserError('Manager reason is required.')
  const [from, until] = [readWallClock(clock_in), readWallClock(clock_out)]
  if (!from.isValid || !until.isValid) throw new UserError('Enter valid clock-in and clock-out times.')
  if (until <= from) throw new UserError('Clock out must be after clock in.')
  return { clock_in, clock_out, manager_note }
}
