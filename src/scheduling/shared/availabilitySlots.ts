// An employee's bookable intervals as a manager reads them: the record, its label and its request.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { pathSegment } from '@/core/http/requestParts'
import { toList } from '@/core/toList'
import { isoWallDate, isoWallTime, plannedSpan, timeOfDay, toZoneIso } from './shiftTimes'

/**
 * Date and times are wall-clock values, which denote a moment only together with a zone.
 */
export interface AvailabilitySlot {
  id: number
  recruiter_id?: number
  date: string
  /** "HH:mm:ss" or "HH:mm". */
  start_time: string
  end_time: string
  booked?: boolean
  /** "group" for a group slot; anything else is one-to-one. */
  mode?: string | null
  capacity?: number | null
  booked_count?: number | null
  seats_left?: number | null
  timezone?: string | null
  /** Together with `booked`: a meeting. */
  created_by_manager?: boolean
  meeting_title?: string
  description?: string
}

/**
 * Empty texts are passed over like missing ones, so a blank title gives way to the description,
 * and a blank description to the fixed word.
 */
export const meetingTitle = ({ meeting_title, description }: Pick<AvailabilitySlot, 'meeting_title' | 'description'>) =>
  meeting_title || description || 'Meeting'

export const availabilitySlotLabel = ({ date, start_time, end_time, booked }: AvailabilitySlot) =>
  `${date} • ${start_time} - ${end_time}${booked ? ' (booked)' : ''}`

/** The slot as another zone's clock shows it. */
export function slotOnClock(slot: AvailabilitySlot, from: string, zone: string): AvailabilitySlot {
  // False when both zones are the same. Then, or when no span comes out of the times, the slot is
  // returned as it is, with its own timezone field untouched.
  const span = from !== zone && plannedSpan(slot.date, timeOfDay(slot.start_time), timeOfDay(slot.end_time), from)
  if (!span) return slot
  // Both ends are converted as moments, and the date follows the start. In January, 18:30–19:30 in
  // Toronto becomes 23:30–00:30 in London under the same date, so the end can read earlier than
  // the start.
  const [start, end] = [span.start, span.end].map((moment) => toZoneIso(new Date(moment).toISOString(), zone))
  return {
    ...slot,
    date: isoWallDate(start),
    start_time: isoWallTime(start),
    end_time: isoWallTime(end),
    timezone: zone,
  }
}

interface DateRange {
  start_date: string
  end_date: string
}

export async function listEmployeeAvailability(employeeId: number, params: DateRange): Promise<AvailabilitySlot[]> {
  const path = `/manager/recruiters/${pathSegment(employeeId)}/availability`
  const { data } = await apiClient.get<AvailabilitySlot[] | { availability?: AvailabilitySlot[] } | null>(path, {
    params,
  })
  // The body may be the bare list or an object that holds it. A null body reaches toList as
  // undefined.
  return Array.isArray(data) ? data : toList(data?.availability)
}

/**
 * Employee and range are both part of the key, so each combination has its own cache entry.
 */
export const employeeAvailabilityQuery = (employeeId: number, range: DateRange) =>
  queryOptions({
    queryKey: ['employee-availability', employeeId, range],
    queryFn: () => listEmployeeAvailability(employeeId, range),
  })
