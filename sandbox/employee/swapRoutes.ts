/*
 * Lets two employees exchange shifts, from the offer to the manager's decision. A swap starts as
 * pending, moves to peer_accepted or denied by the target's answer, and from peer_accepted to
 * executed or denied by a manager's; its requester can cancel it while it is pending. swapAt
 * guards these steps by person and status. The rules of exchangeTest apply when shifts are
 * offered, when a swap is asked for and once more when it is carried out, as the schedule may have
 * changed in between. Only carryOut moves shifts, by exchanging their recruiter ids.
 */
import { daysBetween } from '@/core/dates/formatDate'
import type { ShiftSwapRequest, SwappableShift } from '@/employee/swaps/shiftSwap'
import type { NewSwap } from '@/employee/swaps/shiftSwapsApi'
import { coversDate, type StoredShift } from '../business/schedule'
import { isActive, updateStaff } from '../business/staff'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { byId, groupBy } from '../core/lists'
import { refuse } from '../core/session'
import { mondayOf, stated, wallClock } from '../core/zoneDay'
import { isAhead, ownShift } from './ownShifts'
import { concerns, isUndecided, type StoredSwap } from './swaps'

const SWAPS = '/shift-swap-requests'
const MOST_OFFERED = 100

type Request = StaffRequest<unknown>

const daysApart = (one: string, other: string) => Math.abs(daysBetween(one, other))

/** Whether a date lies within a scope around the offered shift's. */
function isInScope(scope: string, offered: string, date: string) {
  // Weeks are compared by their Monday, not by distance: a Sunday and the Monday after it are one
  // day apart but in different weeks.
  if (scope === 'week') return mondayOf(date) === mondayOf(offered)
  // A month means up to 31 days before or after. Any other scope allows 0 days, so only the same
  // date.
  return daysApart(offered, date) <= (scope === 'month' ? 31 : 0)
}

/** "2026-05-08, 09:00–17:30" */
function describeShift({ date, timezone, start, end }: StoredShift) {
  const clock = (instant: string) => wallClock(Date.parse(instant), timezone).start_time
  return `${date}, ${clock(start)}–${clock(end)}`
}

const statedTimes = ({ start, end, timezone }: StoredShift) => ({
  clock_in: stated(start, timezone),
  clock_out: stated(end, timezone),
})

const decides = ({ me }: Request) => me.is_manager || me.can_manage_shifts
const isParty = ({ me }: Request, swap: StoredSwap) => swap.requester_id === me.id || swap.target_id === me.id

/** Tells whether the holders of two shifts could each work the other's. */
function exchangeTest({ rows, now }: Request) {
  // These lookups are built once and the returned test reuses them, so that one request can try
  // many pairs. They hold what still occupies people: shifts that haven't ended, weren't cancelled
  // and weren't replaced by leave.
  const planned = groupBy(
    rows('shifts', ({ end, status, leave_id }) => end > now && status !== 'cancelled' && !leave_id),
    (shift) => shift.recruiter_id,
  )
  const leaves = rows('leave_requests', ({ status }) => status === 'approved')
  const team = byId(rows('staff', isActive))
  // Asks whether the holder of the given shift could work the taken one. The given shift is left
  // out of the clash check, as its holder would be rid of it. Shifts that only touch don't clash:
  // after 09:00–13:00, one from 13:00 is fine, because 13:00 < 13:00 is false. Approved leave on
  // the taken date rules the exchange out.
  const canTake = (given: StoredShift, taken: StoredShift) =>
    team.has(given.recruiter_id ?? 0) &&
    !planned
      .get(given.recruiter_id)
      ?.some(({ id, start, end }) => id !== given.id && start < taken.end && taken.start < end) &&
    !leaves.some((leave) => leave.recruiter_id === given.recruiter_id && coversDate(leave, taken.date))
  // Both directions must hold, since each person has to be able to work the other's shift.
  return (one: StoredShift, other: StoredShift) =>
    [one, other].every((shift) => isAhead(shift) && shift.end > now) && canTake(one, other) && canTake(other, one)
}

/** The colleagues' shifts that can be asked for in exchange for one's own: first the own department's, the nearest by date. */
function swappableShifts(
  request: Request,
  offered: StoredShift,
  isWanted: (shift: StoredShift) => boolean,
): SwappableShift[] {
  const { rows, me, now } = request
  // Colleagues who opted out or aren't active are missing here, and with them all their shifts, as
  // the filter below asks this map for the holder.
  const colleagues = byId(rows('staff', (member) => member.id !== me.id && isActive(member) && !member.swap_opt_out))
  const undecided = rows('shift_swaps', isUndecided)
  const canExchange = exchangeTest(request)
  // Gives 0 for the own department and 1 for others, so that subtracting two results sorts the own
  // department first.
  const isElsewhere = ({ recruiter_id }: StoredShift) =>
    Number(colleagues.get(recruiter_id ?? 0)?.department_id !== me.department_id)
  // The first sort decides which shifts survive the cut: one of the own department three days away
  // goes before another department's on the same day. The second sort then puts the survivors in
  // order of time for display. Shifts in an undecided swap are dropped, so nobody is asked twice
  // for the same one.
  return rows('shifts', (shift) => shift.start > now && isWanted(shift))
    .filter((shift) => colleagues.has(shift.recruiter_id ?? 0) && !undecided.some((swap) => concerns(swap, shift.id)))
    .filter((shift) => canExchange(offered, shift))
    .sort(
      (a, b) => isElsewhere(a) - isElsewhere(b) || daysApart(offered.date, a.date) - daysApart(offered.date, b.date),
    )
    .slice(0, MOST_OFFERED)
    .sort((a, b) => a.start.localeCompare(b.start))
    .map((shift) => ({
      id: shift.id,
      ...statedTimes(shift),
      recruiter_name: colleagues.get(shift.recruiter_id ?? 0)?.full_name ?? '',
    }))
}

function carryOut(request: Request, swap: StoredSwap) {
  const [from] = request.rows('shifts', ({ id }) => id === swap.from_shift_id)
  const [target] = request.rows('shifts', ({ id }) => id === swap.target_shift_id)
  // Either shift may have changed hands since the request. One that is gone gives undefined here
  // and fails the comparison too.
  const isStillTheirs = from?.recruiter_id === swap.requester_id && target?.recruiter_id === swap.target_id
  // The test must run before the first change, because after it one person would hold both shifts.
  if (!isStillTheirs || !exchangeTest(request)(from, target)) refuse(409, 'These shifts can no longer be swapped.')
  request.change('shifts', from.id, { recruiter_id: swap.target_id })
  request.change('shifts', target.id, { recruiter_id: swap.requester_id })
}

/** The swap of the path, when it is the caller's to act on and still has this status. */
function swapAt(request: Request, status: StoredSwap['status'], mayAct: (swap: StoredSwap) => boolean) {
  const swap = request.find('shift_swaps', request.params.id)
  // The right to act is checked before the status, so that those who may not act get a 403
  // whatever the swap's state.
  if (!mayAct(swap)) refuse(403, 'You are not allowed to do this.')
  return swap.status === status ? swap : refuse(409, 'This swap has moved on. Refresh the list.')
}

export function swapRoutes(employee: StaffRoutes, backend: Backend) {
  employee.get(SWAPS, (request): ShiftSwapRequest[] => {
    const { rows, find, me, query } = request
    const statuses = query.status?.split(',')
    // Gives null for a shift that can't be found, so the swap still shows up in the list.
    const timesOf = (id: number) => {
      const [shift] = rows('shifts', (one) => one.id === id)
      return shift ? { ...statedTimes(shift), timezone: shift.timezone } : null
    }
    // Those who decide see everybody's swaps when there is no filter or when it includes
    // peer_accepted, the status that waits for them. With a filter of only "pending" they see just
    // the swaps they are a party to.
    const seesAll = decides(request) && (!statuses || statuses.includes('peer_accepted'))
    return rows(
      'shift_swaps',
      (swap) => (seesAll || isParty(request, swap)) && (statuses?.includes(swap.status) ?? true),
    )
      .reverse()
      .map(({ company_id: _, requester_id, target_id, ...swap }) => ({
        ...swap,
        requester_name: find('staff', requester_id).full_name,
        target_name: find('staff', target_id).full_name,
        from_shift: timesOf(swap.from_shift_id),
        target_shift: timesOf(swap.target_shift_id),
        is_requester: requester_id === me.id,
        is_target: target_id === me.id,
      }))
  })

  employee.get('/employee/swappable-shifts', (request) => {
    const { shift_id, scope = 'month' } = request.query
    const offered = ownShift(request, shift_id)
    return swappableShifts(request, offered, ({ date }) => isInScope(scope, offered.date, date))
  })

  employee.post<NewSwap>(SWAPS, (request) => {
    const { body, rows, find, add, me, now } = request
    const offered = ownShift(request, body.from_shift_id)
    const target = find('shifts', body.target_shift_id)
    // Looks only for an open swap of the offered shift; one that holds the target shift is caught
    // by swappableShifts below.
    const [open] = rows('shift_swaps', (swap) => isUndecided(swap) && concerns(swap, offered.id))
    if (open?.target_shift_id === target.id) refuse(409, { error: 'This swap exists already.', swap_id: open.id })
    if (open) refuse(409, 'This shift is already part of a swap.')
    // The list of offers, narrowed to the one target, serves as the check: an empty result means a
    // rule failed. No scope applies here, so the target may lie further away than a month.
    if (!swappableShifts(request, offered, ({ id }) => id === target.id).length)
      refuse(400, 'These shifts cannot be swapped.')
    const swap = add('shift_swaps', {
      status: 'pending',
      from_shift_id: offered.id,
      target_shift_id: target.id,
      requester_id: me.id,
      target_id: target.recruiter_id ?? 0,
      message: body.message ?? '',
      created_at: now,
    })
    return Response.json({ swap_id: swap.id }, { status: 201 })
  })

  employee.post(`${SWAPS}/:id/send-email`, (request) => {
    const swap = request.find('shift_swaps', request.params.id)
    if (!isParty(request, swap) && !decides(request)) refuse(403, 'You are not allowed to do this.')
    const { full_name } = request.find('staff', swap.requester_id)
    // The order matters for the mail: it addresses the target, who would take over the from shift
    // and give up the target shift.
    const [offered, wanted] = [swap.from_shift_id, swap.target_shift_id].map((id) =>
      describeShift(request.find('shifts', id)),
    )
    backend.outbox.send({
      to: request.find('staff', swap.target_id).email,
      subject: `${full_name} would like to swap a shift with you`,
      text: `You would work ${offered} instead of ${wanted}. ${swap.message}`.trim(),
      links: [{ label: 'Open My Time', href: `${backend.appOrigin}/employee/my-time` }],
    })
  })

  employee.delete(`${SWAPS}/:id`, (request) => {
    // Once the colleague has accepted, the requester can no longer cancel and gets a 409.
    const { id } = swapAt(request, 'pending', ({ requester_id }) => requester_id === request.me.id)
    request.change('shift_swaps', id, { status: 'cancelled' })
  })

  employee.put(`${SWAPS}/:id/peer-response`, (request) => {
    const { id } = swapAt(request, 'pending', ({ target_id }) => target_id === request.me.id)
    request.change('shift_swaps', id, { status: request.body.accept ? 'peer_accepted' : 'denied' })
  })

  employee.put(`${SWAPS}/:id/manager-decision`, (request) => {
    const swap = swapAt(request, 'peer_accepted', () => decides(request))
    // Comes before the status change, so that when the shifts can no longer be swapped, the
    // refusal leaves the swap at peer_accepted instead of executed.
    if (request.body.approve) carryOut(request, swap)
    const { status } = request.change('shift_swaps', swap.id, { status: request.body.approve ? 'executed' : 'denied' })
    return { status }
  })

  employee.get('/employee/swap-opt-out', ({ me }) => ({ opt_out: Boolean(me.swap_opt_out) }))
  employee.put('/employee/swap-opt-out', ({ me, body }) => ({
    opt_out: updateStaff(backend, me, { swap_opt_out: Boolean(body.opt_out) }).swap_opt_out,
  }))
}
