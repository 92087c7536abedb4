import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'

/** By employee's name, then by day of the month ("1" to "31"): "present", "absent" or "leave". */
export type AttendanceCalendar = Record<string, Record<string, string> | null>

export interface AttendanceRow {
  name: string
  marks: Record<string, string>
}

export const attendanceCalendarQuery = (month: string) =>
  queryOptions({
    queryKey: ['attendance-calendar', month],
    async queryFn(): Promise<AttendanceRow[]> {
      const { data } = await apiClient.get<AttendanceCalendar>('/payroll/attendance-calendar', { params: { month } })
      return Object.entries(data || {}).map(([name, marks]) => ({ name, marks: marks ?? {} }))
    },
  })

const oneTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1)

/** The day numbers of a "yyyy-MM". */
export function daysOfMonth(month: string): number[] {
  const [year = 0, number = 1] = month.split('-').map(Number)
  return oneTo(new Date(Date.UTC(year, number, 0)).getUTCDate())
}

const monthsOfYear = (year: number) => oneTo(12).map((number) => `${year}-${String(number).padStart(2, '0')}`)

/** A year's months, after the last two of the year before, which are paid in January. */
export const offeredMonths = (year: number) => [...monthsOfYear(year - 1).slice(-2), ...monthsOfYear(year)]
