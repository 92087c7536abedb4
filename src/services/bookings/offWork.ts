import { addDays } from '@/core/dates/formatDate'
import { listEmployeeAvailability } from '@/scheduling/shared/availabilitySlots'
import { listShifts } from '@/scheduling/shared/shiftsApi'
import { shiftSpan } from '@/scheduling/shared/shiftTimes'
import { type Span, visitSpan } from '../shared/bookedVisits'
import { bookingZone, type ManagerBooking } from '../shared/managerBooking'
import { startMillis } from '../shared/startMillis'

/** Whether a visit begins outside an employee's shifts and bookable hours. It is not known to those who may not see them. */
export async function isOffWork(employeeId: number, visit: ManagerBooking): Promise<boolean> {
  const { date = '' } = visit
  const [begins] = visitSpan(visit)
  // A night shift began the day before.
  const days = { start_date: addDays(date, -1), end_date: date }
  const hours = await Promise.all([
    listShifts({ ...days, recruiter_ids: [employeeId] }),
    listEmployeeAvailability(employeeId, days),
  ]).catch(() => null)
  if (!hours) return false
  const [shifts, slots] = hours
  const spans = [
    ...shifts.filter(({ status }) => status !== 'cancelled' && status !== 'rejected').map(shiftSpan),
    ...slots.map((slot): Span => {
      const at = (time: string) => startMillis(slot.date, time.slice(0, 5), slot.timezone || bookingZone(visit))
      return [at(slot.start_time), at(slot.end_time)]
    }),
  ]
  return !spans.some(([from, until]) => from <= begins && begins < until)
}
