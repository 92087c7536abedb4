/*
 * Moves an employee's own shift through its working day: clock-in, breaks, clock-out, and then the
 * attestations that the clock-out may ask for. Each step loads the shift, checks it against its
 * state and the company's time policy, and writes the change to the store. The state lives in the
 * shift's status, punch_in, punch_out and breaks, so the steps depend on what earlier ones stored.
 * Every step answers with the attestations still pending for that shift.
 */
import type { AttestationAnswer } from '@/employee/my_time/timeClockApi'
import type { LocationEvidence } from '@/time/shared/punchLocations'
import type { TimeTrackingPolicy } from '@/time/shared/timeTrackingPolicy'
import { approvalUnder, type Punch, type StoredShift } from '../business/schedule'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import { askAttestations, attestationView, timePolicyOf } from '../business/timeRecords'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { minutes } from '../core/zoneDay'
import { isAhead, ownShift } from './ownShifts'

type ClockRequest = StaffRequest<LocationEvidence>

/**
 * Describes the device and place of a punch from the request. The evidence is kept as it was sent,
 * even when no place can be made of it.
 */
function punchOf({ now, body: { location }, context }: ClockRequest): Punch {
  const agent = context.req.header('User-Agent') ?? ''
  // The first name found wins, so the order matters: Chrome also writes Safari into its header,
  // and would be told as Safari if that stood first.
  const browser = ['Firefox', 'Chrome', 'Safari'].find((name) => agent.includes(name)) ?? 'Browser'
  // More specific systems stand first for the same reason: an iPhone's header also mentions Mac,
  // and an Android's also mentions Linux.
  const system = ['iPhone', 'Android', 'Windows', 'Mac', 'Linux'].find((name) => agent.includes(name)) ?? 'a device'
  // A request without a location falls back to an empty object, so lat and lng are undefined and
  // the place becomes null. A coordinate of 0 is still a number and is kept.
  const { lat, lng, accuracy_m = 0 } = location ?? {}
  return {
    at: now,
    // The sandbox listens on loopback, which stands for the studio's own network.
    ip: '203.0.113.10',
    device: `${browser} on ${system}`,
    place: typeof lat === 'number' && typeof lng === 'number' ? { latitude: lat, longitude: lng, accuracy_m } : null,
    evidence: location,
  }
}

/**
 * Lets a clock-in through only if no check refuses it. The checks run from the company's setting
 * to the shift's state to the time, so the employee reads the most basic reason first.
 */
function checkClockIn(shift: StoredShift, policy: TimeTrackingPolicy, now: string) {
  if (!policy.enable_time_tracking) refuse(403, 'Time tracking is turned off for your company.')
  if (shift.punch_in) refuse(409, 'You have already clocked in for this shift.')
  if (!isAhead(shift)) refuse(400, 'This shift cannot be clocked.')
  // Negative before the start of the shift. With 15 minutes allowed, 08:44 for a shift at 09:00
  // gives -16 minutes, and 16 > 15 is refused; 08:45 passes, since the limit itself is still
  // allowed.
  const late = Date.parse(now) - Date.parse(shift.start)
  if (-late > minutes(policy.allow_early_clock_in_minutes))
    refuse(400, `You can clock in from ${policy.allow_early_clock_in_minutes} minutes before your shift.`)
  if (late > minutes(policy.allow_late_clock_in_minutes)) refuse(400, 'It is too late to clock in. Ask your manager.')
}

const isOnBreak = ({ breaks }: StoredShift) => breaks.some(({ end }) => !end)
/**
 * Closes an open break at the given moment and leaves the ends of earlier breaks as they were. It
 * builds new objects and does not alter the stored ones.
 */
const endedBreaks = ({ breaks }: StoredShift, now: string) =>
  breaks.map(({ start, end }) => ({ start, end: end ?? now }))

function requireRunning({ status }: StoredShift) {
  if (status !== 'in_progress') refuse(409, 'You are not clocked in for this shift.')
}

export function clockRoutes(employee: StaffRoutes, backend: Backend) {
  const pendingOf = ({ rows }: StaffRequest<unknown>, shiftId: number) => ({
    pending_attestations: rows('shift_attestations', (row) => row.shift_id === shiftId && row.status === 'pending').map(
      (row) => attestationView(backend, row),
    ),
  })

  // Registers one clock action. The take callback either refuses or stores its change; the pending
  // attestations are read after it, so that those a clock-out has just asked for are in the same
  // answer.
  function step(name: string, take: (shift: StoredShift, request: ClockRequest, policy: TimeTrackingPolicy) => void) {
    employee.post<LocationEvidence>(`/employee/shifts/:id/${name}`, (request) => {
      const shift = ownShift(request, request.params.id)
      take(shift, request, timePolicyOf(backend, request.company.id))
      return pendingOf(request, shift.id)
    })
  }

  step('clock-in', (shift, request, policy) => {
    checkClockIn(shift, policy, request.now)
    request.change('shifts', shift.id, { status: 'in_progress', punch_in: punchOf(request) })
  })

  step('clock-out', (shift, request, policy) => {
    requireRunning(shift)
    const { change, now } = request
    if (Date.parse(now) - Date.parse(shift.end) > minutes(policy.allow_late_clock_out_minutes))
      refuse(400, 'It is too late to clock out. Ask your manager to close this shift.')
    // A break that is still open ends with the shift, so a completed shift keeps no break without
    // an end.
    const closing = { status: 'completed', punch_out: punchOf(request), breaks: endedBreaks(shift, now) } as const
    // The approval fields are spread after the closing ones and can therefore replace the status
    // "completed" where the company requires no approval by a manager.
    const approval = policy.require_manager_approval ? {} : approvalUnder(policy, null)
    // The questions are asked about the shift that change returns, not about the one read before
    // the clock-out.
    askAttestations(backend, change('shifts', shift.id, { ...closing, ...approval }))
  })

  step('break-start', (shift, { change, now }) => {
    requireRunning(shift)
    if (isOnBreak(shift)) refuse(409, 'You are already on a break.')
    change('shifts', shift.id, { breaks: [...shift.breaks, { start: now, end: null }] })
  })

  step('break-end', (shift, { change, now }) => {
    if (!isOnBreak(shift)) refuse(409, 'You are not on a break.')
    change('shifts', shift.id, { breaks: endedBreaks(shift, now) })
  })

  employee.get('/employee/shifts/:id/attestations/pending', (request) =>
    pendingOf(request, ownShift(request, request.params.id).id),
  )

  employee.post<AttestationAnswer>('/employee/shift-attestations/:id/submit', (request) => {
    const { find, change, params, body, me, now } = request
    const asked = find('shift_attestations', params.id)
    // An attestation of somebody else is answered as not found, before anything about it is told.
    if (asked.recruiter_id !== me.id) refuse(404, 'Not found.')
    const { response_value, comment = '' } = body
    // An attestation without options has no valid response either: the optional call gives
    // undefined, which is refused as well.
    if (!attestationView(backend, asked).options?.some(({ value }) => value === response_value))
      refuse(400, 'Choose one of the responses.')
    if ((response_value === 'no' || response_value === 'other') && !comment.trim())
      refuse(400, 'A comment is required for this response.')
    // A second try after a lost answer changes nothing; a review before the answer does not make it unheard.
    if (!asked.submitted_at)
      change('shift_attestations', asked.id, { status: 'submitted', response_value, comment, submitted_at: now })
    return pendingOf(request, asked.shift_id)
  })
}
