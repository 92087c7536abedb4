/*
 * Counts an employee's future work in five numbers drawn from three requests that run side by
 * side. The calendar gives visits and interviews, the shift list gives shifts, and the leave list
 * is split into approved and the rest. If one request fails the whole query fails, so a missing
 * part is never shown as zero.
 */
import { queryOptions } from '@tanstack/react-query'
import { addDays, todayIn } from '@/core/dates/formatDate'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { activeLeave } from '@/leave/shared/activeLeave'
import { leaveRequestStatus } from '@/leave/shared/leaveRequest'
import { isTimeOffShift, isWorkedShift } from '@/scheduling/shared/shift'
import { listShifts } from '@/scheduling/shared/shiftsApi'

export type ComingWorkCounts = Record<'visits' | 'interviews' | 'shifts' | 'approvedLeave' | 'leaveRequests', number>

interface TeamTime {
  recruiter_id?: number
  end: string
  appointment_ids?: number[] | null
  booking_ids?: number[] | null
}

/**
 * The calendar is requested without parameters and narrowed here to one employee. An event counts
 * until it ends, so one in progress is still included; an `end` that cannot be parsed gives NaN,
 * fails the comparison and drops the event.
 */
async function bookedTimes(id: number) {
  const { data } = await apiClient.get('/manager/calendar')
  return listIn<TeamTime>(data, 'events').filter(
    ({ recruiter_id, end }) => recruiter_id === id && Date.parse(end) > Date.now(),
  )
}

/** How many visits, interviews, shifts and leave requests an employee still has before them. */
export const comingWorkQuery = (id: number) =>
  queryOptions({
    queryKey: ['coming-work', id],
    async queryFn(): Promise<ComingWorkCounts> {
      const today = todayIn()
      // Shifts are asked for from today to 366 days on, so one beyond that is not in the count.
      const [booked, shifts, leaves] = await Promise.all([
        bookedTimes(id),
        listShifts({ start_date: today, end_date: addDays(today, 366), recruiter_ids: [id] }),
        activeLeave([id], today),
      ])
      // Whatever is not approved counts as a request: five leaves with two approved give 2 and 3.
      const approved = leaves.filter((leave) => leaveRequestStatus(leave) === 'approved')
      // Adds up the ids, not the events: lists of `[4, 5]`, `null` and `[9]` give 3.
      const countOf = (key: 'appointment_ids' | 'booking_ids') =>
        booked.reduce((sum, { [key]: ids }) => sum + (ids?.length ?? 0), 0)
      return {
        visits: countOf('appointment_ids'),
        interviews: countOf('booking_ids'),
        shifts: shifts.filter((shift) => !isWorkedShift(shift) && !isTimeOffShift(shift)).length,
        approvedLeave: approved.length,
        leaveRequests: leaves.length - approved.length,
      }
    },
  })
