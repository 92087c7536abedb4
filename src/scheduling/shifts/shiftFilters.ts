// The filters and the range that the page's tabs share, and the ways in which they change.
import { type DateRange, period } from '@/core/dates/dateRange'
import { addDays } from '@/core/dates/formatDate'
import { type DecoratedShift, entryLocalDate } from '../common/decorateShift'
import type { Shift } from '../shared/shift'

export interface ShiftFilters {
  departmentId: number | null
  /** None means everybody. */
  employeeIds: readonly number[]
  status: string
  showArchived: boolean
  range: DateRange
  /** "yyyy-MM" */
  month: string
}

export type FilterChange = Partial<ShiftFilters>

/** A range, with the month that follows from its start. */
export const rangeChange = (range: DateRange): FilterChange =>
  range.from ? { range, month: range.from.slice(0, 7) } : { range }

/** The date that a new shift is offered for: the first of the range that has not passed, however long the page is open. */
export const dateToPlan = ({ from }: DateRange, today: string) => (from > today ? from : today)

export const monthChange = (month: string): FilterChange => (month ? rangeChange(period('month')(`${month}-01`)) : {})

/** Leaves the choice of archived employees as it is. */
export const resetFilters = (today: string): Omit<ShiftFilters, 'showArchived'> => ({
  departmentId: null,
  employeeIds: [],
  status: 'all',
  range: { from: today, to: addDays(today, 30) },
  month: today.slice(0, 7),
})

/** What a link's `shift_date` changes: nothing while the range holds it. */
export const linkedDateChange = (date: string, { from, to }: DateRange): FilterChange =>
  date >= from && date <= to ? {} : rangeChange({ from: date, to: addDays(date, 7) })

/** What newly planned dates change: nothing while the range holds them. */
export const plannedDatesChange = (planned: DateRange, { from, to }: DateRange): FilterChange =>
  planned.from >= from && planned.to <= to ? {} : rangeChange(planned)

export const todayPreset = { label: 'Today', range: period('day') }

export const rangePresets = [
  { label: 'This week', range: period('week') },
  { label: 'Next 7 days', range: (today: string) => ({ from: today, to: addDays(today, 6) }) },
  { label: 'This month', range: period('month') },
  { label: 'Next month', range: period('month', 1) },
]

export const statusFilterLabels = {
  all: 'All',
  pending: 'Pending',
  accepted: 'Accepted',
  rejected: 'Rejected',
  assigned: 'Assigned',
  cancelled: 'Cancelled',
}

export const startsWithin =
  ({ from, to }: DateRange) =>
  (shift: DecoratedShift) => {
    const date = entryLocalDate(shift)
    return from <= date && date <= to
  }

/** The shifts that the calendar and the insights show. */
export function filterShifts<Row extends Shift>(
  shifts: readonly Row[],
  status: string,
  employeeIds: readonly number[],
) {
  if (status === 'all' && !employeeIds.length) return shifts
  const chosen = new Set<Shift['recruiter_id']>(employeeIds)
  return shifts.filter(
    (shift) =>
      (status === 'all' || (shift.status || 'assigned') === status) && (!chosen.size || chosen.has(shift.recruiter_id)),
  )
}
