/*
 * Reads an employee's stored availability and sends the three kinds of new availability. The daily
 * and recurring writes pass through opens, whose result tells the editor whether to report a
 * success; a service slot returns its request as it is.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { opens } from '@/scheduling/shared/openDays'
import type { AvailabilityRow } from './availabilityRow'

/** A part of a day, to be cut into slots of `duration` minutes that lie `cooling_time` apart. */
interface SlotPattern {
  start_time: string
  end_time: string
  duration: number
  cooling_time: number
}

/**
 * Carries the employee in the body, because the daily path names none; the other writes have the
 * id in their path.
 */
export interface DailyAvailability extends SlotPattern {
  recruiter_id: number
  date: string
}

export interface RecurringAvailability extends SlotPattern {
  start_date: string
  end_date: string
  timezone: string
  /**
   * Null when the form's field was left empty.
   */
  break_start_time: string | null
  break_end_time: string | null
}

export interface ServiceSlot {
  service_id: number
  date: string
  start_time: string
}

const employeePath = (id: number) => `/api/manager/employees/${pathSegment(id)}`

export const availabilityApi = {
  rows: async (employeeId: number) =>
    listIn<AvailabilityRow>(await bodyOf(apiClient.get(`${employeePath(employeeId)}/availability`))),
  setDaily: (day: DailyAvailability) => opens(apiClient.post('/set-daily-availability', day)),
  setRecurring: (employeeId: number, pattern: RecurringAvailability) =>
    opens(apiClient.post(`${employeePath(employeeId)}/set-recurring-availability`, pattern)),
  addServiceSlot: (employeeId: number, slot: ServiceSlot) =>
    apiClient.post(`${employeePath(employeeId)}/add-service-slot`, slot),
}

/**
 * The id is part of the key, so each employee has a separate cache entry. The editor prefills from
 * this entry and invalidates it after a save.
 */
export const availabilityRowsQuery = (employeeId: number) =>
  queryOptions({ queryKey: ['availability-rows', employeeId], queryFn: () => availabilityApi.rows(employeeId) })
