/*
 * Answers the employee's calendar request with a single list of events, built anew from the stored
 * shifts, swaps and leave requests each time it is asked. Shift events come first, and the events
 * of the employee's own slots follow when the view asked for is "fragments". Nothing is written
 * here.
 */
import type { ShiftEvent } from '@/employee/my_time/shifts/myShifts'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { stated } from '../core/zoneDay'
import { ownSlotEvents } from '../scheduling/availability/calendars'
import { allOwnShifts, timesOf } from './ownShifts'
import { swapStatusOf } from './swaps'

function shiftEvents(request: StaffRequest): ShiftEvent[] {
  const { query, rows, me } = request
  const swaps = rows('shift_swaps')
  const leaves = rows('leave_requests', ({ recruiter_id }) => recruiter_id === me.id)
  // Leave that took a shift's place is told by itself.
  const shifts = allOwnShifts(request, query.start_date, query.end_date).filter(
    ({ status, leave_id }) => status !== 'cancelled' || !leave_id,
  )
  return shifts.map((shift) => {
    const { id, recruiter_id, date, timezone, status, is_locked, break_paid, break_policy } = shift
    // Without a matching leave request of the employee's own this is undefined, so on_leave
    // becomes false and the other leave fields stay undefined.
    const leave = leaves.find((one) => one.id === shift.leave_id)
    const times = timesOf(shift)
    // The order of the spreads matters: times brings plain values under the same names, and the
    // stated ones after it replace them with texts that carry the zone's offset. An approved shift
    // is told as locked even when its own flag is not set.
    return {
      type: 'shift',
      shift_id: id,
      ...{ recruiter_id, date, timezone, status, break_paid },
      ...times,
      start: stated(times.start, timezone),
      end: stated(times.end, timezone),
      break_start: stated(times.break_start, timezone),
      break_end: stated(times.break_end, timezone),
      break_policy: break_policy as ShiftEvent['break_policy'],
      is_locked: is_locked || status === 'approved',
      swap_status: swapStatusOf(swaps, id),
      on_leave: Boolean(leave),
      leave_type: leave?.leave_type,
      leave_subtype: leave?.leave_subtype,
      leave_status: leave?.status,
    }
  })
}

export function calendarRoutes(employee: StaffRoutes, backend: Backend) {
  employee.get('/recruiter/calendar', (request) => ({
    events: [...shiftEvents(request), ...(request.query.view === 'fragments' ? ownSlotEvents(backend, request) : [])],
  }))
}
