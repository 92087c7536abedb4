/*
 * Keeps the page's filters in state and starts them again whenever the linked date or employee in
 * the address changes.
 */
import { useCallback, useState } from 'react'
import { useSearchParams } from 'react-router'
import { isCalendarDate, todayIn } from '@/core/dates/formatDate'
import { useBusinessZone } from '../shared/businessClock'
import { type FilterChange, linkedDateChange, resetFilters, type ShiftFilters } from './shiftFilters'

function withLink(filters: ShiftFilters, query: URLSearchParams): ShiftFilters {
  const date = query.get('shift_date')
  // A missing parameter becomes 0 and text becomes NaN; both fail the check below and leave the
  // employees unfiltered.
  const employeeId = Number(query.get('recruiter'))
  return {
    ...filters,
    ...(isCalendarDate(date) && !Number.isNaN(Date.parse(date)) && linkedDateChange(date, filters.range)),
    ...(Number.isInteger(employeeId) && employeeId > 0 && { employeeIds: [employeeId] }),
  }
}

/** The page's filters. They begin with what the address asks for, and anew with another; after that the manager chooses. */
export function useShiftFilters() {
  const [query] = useSearchParams()
  const zone = useBusinessZone()
  // Serves as the initial state and as an updater that ignores the current filters, so a new link
  // discards earlier choices.
  const first = () => withLink({ ...resetFilters(todayIn(zone)), showArchived: false }, query)
  const [filters, setFilters] = useState(first)
  const link = `${query.get('shift_date')} ${query.get('recruiter')}`
  const [appliedLink, setAppliedLink] = useState(link)
  // Set while rendering, so the old filters are not painted first; storing the link ends the
  // repetition.
  if (appliedLink !== link) {
    setAppliedLink(link)
    setFilters(first)
  }
  // Merges into the current filters, so changes made in quick succession do not undo each other.
  const change = useCallback((fields: FilterChange) => setFilters((current) => ({ ...current, ...fields })), [])
  return [filters, change] as const
}
