import { queryOptions } from '@tanstack/react-query'
import { addDays, todayIn } from '@/core/dates/formatDate'
import { activeLeave } from '@/leave/shared/activeLeave'
import { leaveRequestStatus } from '@/leave/shared/leaveRequest'
import { recruiterBookingsQuery } from '@/recruiting/shared/recruiterBookings'
import { isTimeOffShift, isWorkedShift } from '@/scheduling/shared/shift'
import { listShifts } from '@/scheduling/shared/shiftsApi'
import { bookingEmployeeId, isStillBooked } from '@/services/shared/managerBooking'
import { listManagerBookings } from '@/services/shared/managerBookingsApi'
import { isComing } from '@/services/shared/startMillis'

export type ComingWorkCounts = Record<'visits' | 'interviews' | 'shifts' | 'approvedLeave' | 'leaveRequests', number>

/** How many visits, interviews, shifts and leave requests an employee still has before them. */
export const comingWorkQuery = (id: number) =>
  queryOptions({
    queryKey: ['coming-work', id],
    async queryFn({ client }): Promise<ComingWorkCounts> {
      const today = todayIn()
      const [{ bookings }, interviews, shifts, leaves] = await Promise.all([
        listManagerBookings(),
        client.fetchQuery(recruiterBookingsQuery(id)),
        listShifts({ start_date: today, end_date: addDays(today, 366), recruiter_ids: [id] }),
        activeLeave(id, today),
      ])
      const approved = leaves.filter((leave) => leaveRequestStatus(leave) === 'approved')
      return {
        visits: bookings.filter((booking) => String(bookingEmployeeId(booking)) === String(id) && isComing(booking))
          .length,
        interviews: interviews.filter((interview) => interview.date >= today && isStillBooked(interview)).length,
        shifts: shifts.filter((shift) => !isWorkedShift(shift) && !isTimeOffShift(shift)).length,
        approvedLeave: approved.length,
        leaveRequests: leaves.length - approved.length,
      }
    },
  })
