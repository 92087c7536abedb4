/*
 * Builds a query that tells whether one employee is on leave, at work or off during one visit. It
 * turns the visit's start and end into moments, then reads leave, shifts and slots side by side.
 * Leave outranks the hours, so the spans are looked at only when there is none.
 */
import { queryOptions } from '@tanstack/react-query'
import { listShiftsAround } from '@/busy/shared/plans'
import { slotsWithin } from '@/busy/shared/visits'
import { startMillis } from '@/core/dates/startMillis'
import { isTimeOffShift, shiftStatus } from '@/scheduling/shared/shift'
import { shiftSpan } from '@/scheduling/shared/shiftTimes'
import { bookingZone, isComing, type ManagerBooking } from '../shared/managerBooking'
import { isOnLeave } from '../shared/questionedMove'

/** Whether an employee is at work during a coming visit. Nothing is known to those who may not see the shifts. */
export const whereaboutsQuery = (employeeId: number | null, visit: ManagerBooking) =>
  queryOptions({
    queryKey: ['whereabouts', employeeId, visit.date, visit.start_time, visit.end_time],
    enabled: employeeId !== null && isComing(visit),
    async queryFn({ client }) {
      const { date = '', start_time: start = '', end_time: end = '' } = visit
      // Both times are read in the booking's zone, since shifts and slots are compared with them
      // as plain numbers.
      const [from, until] = [start, end].map((time) => startMillis(date, time, bookingZone(visit))) as [number, number]
      const [isAway, shifts, slots] = await Promise.all([
        isOnLeave(employeeId, visit),
        listShiftsAround([{ employeeId: Number(employeeId), date, start, end }]),
        slotsWithin(client, [employeeId, [from, until]]),
      ])
      if (isAway) return 'onLeave'
      const hours = [
        ...shifts
          .filter((shift) => !isTimeOffShift(shift) && !['cancelled', 'rejected'].includes(shiftStatus(shift)))
          .map(shiftSpan),
        // The others are meetings.
        ...slots.filter(({ booked, created_by_manager }) => !booked || !created_by_manager).map(({ span }) => span),
      ]
      // Spans are half-open: one from 9:00 to 12:00 holds 9:00 but not 12:00.
      const isAtWork = (moment: number) => hours.some(([begin, finish]) => begin <= moment && moment < finish)
      // The end is tested one step early, so a visit that ends just as a shift does still counts
      // as worked. Start and end may fall in different spans.
      return isAtWork(from) && isAtWork(until - 1) ? 'works' : 'off'
    },
  })
