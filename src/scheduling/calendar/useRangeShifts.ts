import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { type DateRange, isCompleteRange } from '@/core/dates/dateRange'
import { addDays } from '@/core/dates/formatDate'
import type { Shift } from '../shared/shift'
import { shiftsQuery } from '../shared/shiftsApi'

const NO_DAYS: DateRange = { from: '', to: '' }

/** The shifts of a range. Nothing is asked for without employees or with a range that is not complete. */
export const useRangeShifts = (range: DateRange, recruiter_ids: readonly number[]) =>
  useQuery({
    ...shiftsQuery({ start_date: range.from, end_date: range.to, recruiter_ids }),
    enabled: recruiter_ids.length > 0 && isCompleteRange(range),
  })

/** The shown days before and after a loaded range; a part that does not exist is reversed or empty. */
export function daysOutside(loaded: DateRange, shown: DateRange | undefined): [DateRange, DateRange] {
  if (!shown) return [NO_DAYS, NO_DAYS]
  // A night shift of the day before reaches into the first shown day.
  const from = addDays(shown.from, -1)
  if (!isCompleteRange(loaded)) return [{ from, to: shown.to }, NO_DAYS]
  return [
    { from, to: shown.to < loaded.from ? shown.to : addDays(loaded.from, -1) },
    { from: from > loaded.to ? from : addDays(loaded.to, 1), to: shown.to },
  ]
}

/** The shifts of the days that a calendar shows outside the loaded range, so that no day with shifts looks empty. */
export function useShiftsOutside(loaded: DateRange, shown: DateRange | undefined, employeeIds: readonly number[]) {
  const [earlier, later] = daysOutside(loaded, shown)
  const before = useRangeShifts(earlier, employeeIds)
  const after = useRangeShifts(later, employeeIds)
  const shifts = useMemo<Shift[]>(() => [...(before.data ?? []), ...(after.data ?? [])], [before.data, after.data])
  const failed = before.error ? before : after
  return { shifts, isFetching: before.isFetching || after.isFetching, error: failed.error, refetch: failed.refetch }
}

/** One list of two, in which a shift that both hold stands once. */
export function joinShifts<Row extends Shift>(loaded: readonly Row[], outside: readonly Row[]): readonly Row[] {
  if (!outside.length) return loaded
  const ids = new Set(loaded.map(({ id }) => id))
  return [...loaded, ...outside.filter(({ id }) => !ids.has(id))]
}
