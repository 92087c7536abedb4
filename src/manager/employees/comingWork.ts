/*
 * Counts the visits, shifts and leave requests that an employee still has ahead. The three sources
 * are asked at the same time, and the query fails if one of them does, so a partial count is never
 * shown.
 */
import { queryOptions } from '@tanstack/react-query'
import { addDays, todayIn } from '@/core/dates/formatDate'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { isTimeOffShift, isWorkedShift } from '@/scheduling/shared/shift'
import { listShifts } from '@/scheduling/shared/shiftsApi'
import { bookingEmployeeId } from '@/services/shared/managerBooking'
import { listManagerBookings } from '@/services/shared/managerBookingsApi'
import { isComing } from '@/services/shared/startMillis'

/**
 * Asks once for each status and adds the results: 2 pending and 1 approved make 3.
 */
async function comingLeave(recruiter_id: number, start_date: string) {
  const counts = ['pending', 'approved'].map(async (status) => {
    const params = { recruiter_id, status, start_date, page_size: 100 }
    return listIn((await apiClient.get('/manager/leave-requests', { params })).data, 'requests').length
  })
  return (await Promise.all(counts)).reduce((sum, count) => sum + count)
}

export type ComingWorkCounts = Record<'visits' | 'shifts' | 'leaves', number>

/** How many visits, shifts and leave requests an employee still has before them. */
export const comingWorkQuery = (id: number) =>
  queryOptions({
    queryKey: ['coming-work', id],
    async queryFn(): Promise<ComingWorkCounts> {
      // Read once per fetch, so shifts and leave are counted from the same day.
      const today = todayIn()
      const [{ bookings }, shifts, leaves] = await Promise.all([
        listManagerBookings(),
        listShifts({ start_date: today, end_date: addDays(today, 366), recruiter_ids: [id] }),
        comingLeave(id, today),
      ])
      // Bookings are requested for everybody and narrowed here, with ids compared as text so that
      // 2 and "2" match. Shifts already come for this employee alone; those worked or taken as
      // time off are dropped.
      return {
        visits: bookings.filter((booking) => String(bookingEmployeeId(booking)) === String(id) && isComing(booking))
          .length,
        shifts: shifts.filter((shift) => !isWorkedShift(shift) && !isTimeOffShift(shift)).length,
        leaves,
      }
    },
  })
