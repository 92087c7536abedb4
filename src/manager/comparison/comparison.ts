/*
 * Gives the comparison's cards and its PDF their common ground: the selectable time ranges, the
 * shape of a row, the request that loads the rows, and the wording both outputs share.
 */
import { formatDate, todayIn } from '@/core/dates/formatDate'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'

export const comparisonRanges = [
  { value: '7', label: 'Last 7 Days' },
  { value: '14', label: 'Last 14 Days' },
  { value: '30', label: 'Last 30 Days' },
  { value: 'all', label: 'All Time' },
] as const

/**
 * Derived from the list above, which "as const" keeps as literal values, so a range added there is
 * accepted here and by the request without a second edit.
 */
export type ComparisonRange = (typeof comparisonRanges)[number]['value']

/** "Last 14 Days, until Mar 10, 2026" */
export const daysOf = (range: ComparisonRange) =>
  `${comparisonRanges.find(({ value }) => value === range)?.label}, until ${formatDate(todayIn())}`

/** One employee's figures in a time range; rates run from 0 to 100, the duration is in minutes. */
export interface ComparisonRow {
  id: number
  first_name: string
  last_name: string
  department_name?: string | null
  total_bookings: number
  average_duration: number
  conversion_rate: number
  goal_completion_rate: number
  active_days: number
  no_show_rate: number
}

export async function compareEmployees(params: { ids: number[]; timeRange: ComparisonRange }) {
  return listIn<ComparisonRow>((await apiClient.get('/manager/recruiters/compare', { params })).data)
}

export const CHART_TITLE = 'Bookings & Conversion Rate'

/**
 * An empty department name falls back just as null or a missing one does, which "??" would not do.
 */
export const departmentOf = ({ department_name }: ComparisonRow) => department_name || 'No Dept'
