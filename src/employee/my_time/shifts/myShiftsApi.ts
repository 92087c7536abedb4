/*
 * Defines the queries for the employee's shifts in a range and for whether the availability tab is
 * hidden. The shift keys begin with the my-time key, so invalidating that prefix refreshes the
 * shifts too.
 */
import { queryOptions } from '@tanstack/react-query'
import type { DateRange } from '@/core/dates/dateRange'
import { apiClient } from '@/core/http/apiClient'
import { keptFresh } from '@/core/http/keptFresh'
import { listIn } from '@/core/http/listIn'
import { smartShiftsApi } from '@/scheduling/shared/smartShiftsApi'
import { allMyTimeQueries, withDeadline } from '../timeClockApi'
import { readShiftEvents, type ShiftEvent } from './myShifts'

export const allMyShiftQueries = { queryKey: [...allMyTimeQueries.queryKey, 'shifts'] }

export async function listMyShifts({ from, to }: DateRange) {
  const params = { start_date: from, end_date: to }
  // withDeadline is called per request, because its 20 seconds start running as soon as the signal
  // is made.
  const { data } = await apiClient.get('/recruiter/calendar', { params, ...withDeadline() })
  return readShiftEvents(listIn<ShiftEvent>(data, 'events'))
}

export const myShiftsQuery = (range: DateRange) =>
  queryOptions({
    queryKey: [...allMyShiftQueries.queryKey, range],
    queryFn: () => listMyShifts(range),
    ...keptFresh,
  })

export const isAvailabilityHiddenQuery = queryOptions({
  queryKey: ['my-availability-policy'],
  async queryFn() {
    const { data } = await smartShiftsApi.recruiter.getPolicy()
    // The tab is hidden when the policy asks for it and does not allow this employee availability;
    // an empty answer hides nothing.
    return Boolean(data?.hide_employee_availability_tab) && !data?.employee_availability_allowed
  },
})
