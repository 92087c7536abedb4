// What a manager decides about time entries.
import type { BreakAdjustment, PunchCorrection } from '@/time/shared/timeEntriesApi'
import { approvalUnder, breakMinutesTaken, type Punch, type StoredShift } from '../business/schedule'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import { askAttestations, timePolicyOf } from '../business/timeRecords'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { iso, minutes, zoneDay } from '../core/zoneDay'
import { breakOf, recordChange } from '../scheduling/shiftPlanning'
import { STUDIO_ADDRESS } from './signals'

/**
 * Merged into the StoredShift of the schedule, so the type has these fields wherever it is used;
 * they are optional because a shift gets them only through a correction or a rejection.
 */
declare module '../business/schedule' {
  interface StoredShift {
    correction_reason?: string
    /** Why its hours were sent back. */
    rejection_reason?: string
  }
}

type Changes = Partial<StoredShift>
type Rejection = { reason?: string }

/**
 * Only digits are taken as an id, so words such as attestations in the same place are not read as
 * one.
 */
const ENTRY = '/manager/time-entries/:id{[0-9]+}'

/**
 * The decisions, the break adjustment and the deletion all fetch their shift through here, so a
 * finalized entry stays as it is.
 */
function unlocked({ find }: Pick<StaffRequest, 'find'>, id: unknown) {
  const shift = find('shifts', id)
  return shift.is_locked ? refuse(409, 'This entry is part of a finalized payroll.') : shift
}

function requireCompleted({ status }: StoredShift) {
  if (status !== 'completed') refuse(409, 'This entry is not awaiting review.')
}

const enteredPunch = (at: string): Punch => ({ at, ip: STUDIO_ADDRESS, device: '', place: null })

/** The stored punch with the time that was typed, if one was. */
function correctedPunch(stored: Punch | null, typed: string | undefined, { zone, now }: { zone: string; now: string }) {
  if (!typed) return stored
  // Takes the form YYYY-MM-DDTHH:MM, without a zone; the time is read on the clock of the shift's
  // own zone.
  const [, date, time] = typed.match(/^(\d{4}-\d\d-\d\d)T(\d\d:\d\d)$/) ?? []
  if (!date || !time || Number.isNaN(Date.parse(date))) refuse(400, 'Enter valid clock-in and clock-out times.')
  const at = iso(zoneDay(date, zone).at(time))
  if (Date.parse(at) > Date.parse(now)) refuse(400, 'A punch cannot lie in the future.')
  // The address, device and place of a stored punch stay; only its time changes.
  return stored ? { ...stored, at } : enteredPunch(at)
}

/** The parts of the breaks that lie between two instants; one that still runs ends with the second, if there is one. */
function breaksBetween({ breaks }: Pick<StoredShift, 'breaks'>, from: string, until?: string) {
  const earliest = Date.parse(from)
  const latest = until ? Date.parse(until) : Number.POSITIVE_INFINITY
  // A break from 12:00 to 12:30 becomes 12:10 to 12:30 if the shift starts at 12:10. If it starts
  // at 13:00, the clipped start lies after the end and the filter drops the break. One that still
  // runs is kept open when until is missing.
  return breaks
    .map(({ start, end }) => ({
      start: iso(Math.max(Date.parse(start), earliest)),
      end: end || until ? iso(Math.min(Date.parse(end ?? until ?? ''), latest)) : null,
    }))
    .filter(({ start, end }) => !end || start < end)
}

function rejection(shift: StoredShift, { body }: StaffRequest<Rejection>): Changes {
  requireCompleted(shift)
  return { status: 'rejected', rejection_reason: body.reason }
}

function forcedClockOut(shift: StoredShift, { now }: StaffRequest): Changes {
  if (shift.status !== 'in_progress' || !shift.punch_in) refuse(409, 'This employee is not clocked in.')
  return { status: 'completed', punch_out: enteredPunch(now), breaks: breaksBetween(shift, shift.punch_in.at, now) }
}

function correction(shift: StoredShift, { body, now }: StaffRequest<PunchCorrection>): Changes {
  if (shift.status === 'approved') refuse(409, 'An approved entry cannot be corrected.')
  const correction_reason = body.manager_note?.trim() || refuse(400, 'A manager note is required.')
  const clock = { zone: shift.timezone, now }
  const punch_in = correctedPunch(shift.punch_in, body.clock_in, clock) ?? refuse(400, 'Clock in is required.')
  // null says that the employee is still at work, which is accepted only before the planned end.
  // An undefined clock_out keeps the stored punch.
  if (body.clock_out === null && shift.end <= now) refuse(400, 'Clock out is required.')
  const punch_out = body.clock_out === null ? null : correctedPunch(shift.punch_out, body.clock_out, clock)
  if (punch_out && Date.parse(punch_out.at) <= Date.parse(punch_in.at)) refuse(400, 'Clock out must be after clock in.')
  const breaks = breaksBetween(shift, punch_in.at, punch_out?.at)
  // The status follows from the punches, so a rejected entry with a clock-out goes back to
  // completed and awaits review again.
  return { status: punch_out ? 'completed' : 'in_progress', punch_in, punch_out, breaks, correction_reason }
}

/** One break of this length in the middle of a shift that is over, unless that much was taken already. */
function recordedBreak(shift: StoredShift, length: number): Changes {
  const { punch_in, punch_out } = shift
  if (!punch_in || !punch_out || breakMinutesTaken(shift) === length) return {}
  // From 9:00 to 17:00 the middle is 13:00, so 30 minutes run from 12:45 to 13:15. A break longer
  // than the shift is cut to it by breaksBetween, and a length of 0 leaves no break at all.
  const middle = (Date.parse(punch_in.at) + Date.parse(punch_out.at)) / 2
  const half = minutes(length) / 2
  const breaks = [{ start: iso(middle - half), end: iso(middle + half) }]
  return { breaks: breaksBetween({ breaks }, punch_in.at, punch_out.at) }
}

function adjustBreaks(request: StaffRequest<BreakAdjustment>) {
  const { shift_ids = [], template_id, break_minutes, break_paid = false } = request.body
  if (Number(break_minutes) < 0) refuse(400, 'Break minutes cannot be negative.')
  const template = template_id ? request.find('shift_templates', template_id) : null
  // All shifts are fetched and checked for the lock before the first is changed, so one locked
  // entry stops the batch while nothing is written yet.
  const shifts = shift_ids.map((id) => unlocked(request, id))
  for (const shift of shifts) {
    const planned = template && breakOf(request, shift, template, shift)
    // A template without a break says nothing of the one that was taken.
    const length = break_minutes ?? (planned?.break_minutes || undefined)
    const taken = length === undefined ? {} : { break_minutes: length, ...recordedBreak(shift, length) }
    // The order of the spreads lets the chosen length win over the template's. break_paid comes
    // last, and is false when not sent.
    request.change('shifts', shift.id, { ...planned, ...taken, break_paid })
  }
  return { updated: shifts.length }
}

export function decisionRoutes(supervisor: StaffRoutes, backend: Backend) {
  // Builds a route with a fixed order: check the lock, decide, store, record, follow up. decide
  // only returns the changes and refuses before anything is written; followUp gets the stored
  // result, so no mail goes out for a refused decision.
  function decision<Body>(
    name: string,
    deed: string,
    decide: (shift: StoredShift, request: StaffRequest<Body>) => Changes,
    followUp?: (decided: StoredShift, request: StaffRequest<Body>) => void,
  ) {
    supervisor.post<Body>(`${ENTRY}/${name}`, (request) => {
      const shift = unlocked(request, request.params.id)
      const decided = request.change('shifts', shift.id, decide(shift, request))
      recordChange(request, decided, deed)
      followUp?.(decided, request)
    })
  }

  function approval(shift: StoredShift, { me, company }: StaffRequest): Changes {
    requireCompleted(shift)
    return approvalUnder(timePolicyOf(backend, company.id), me.full_name)
  }

  function mailRejection({ recruiter_id, date }: StoredShift, { find, me, body }: StaffRequest<Rejection>) {
    backend.outbox.send({
      to: find('staff', recruiter_id).email,
      subject: `Your hours of ${date} were sent back`,
      text: `${me.full_name} did not approve your hours of ${date}. ${body.reason ?? ''}`.trim(),
    })
  }

  decision('approve', 'Approved the hours of', approval)
  decision('reject', 'Rejected the hours of', rejection, mailRejection)
  // Attestations are asked for after the clock-out is stored, when the shift is completed.
  decision('force-clock-out', 'Forced the clock-out of', forcedClockOut, (shift) => askAttestations(backend, shift))
  decision('correct-punch', 'Corrected the punches of', correction)

  supervisor.post('/manager/time-entries/bulk-adjust', adjustBreaks)
  supervisor.delete(ENTRY, (request) => {
    const shift = unlocked(request, request.params.id)
    // The attestations point to the shift by its id, so they go first and none is left pointing to
    // nothing.
    for (const { id } of request.rows('shift_attestations', ({ shift_id }) => shift_id === shift.id))
      request.remove('shift_attestations', id)
    request.remove('shifts', shift.id)
    recordChange(request, shift, 'Deleted')
  })
}
