// What the manager's photo browser is narrowed by, and how that is asked for.
import type { DateRange } from '@/core/dates/dateRange'
import { addDays } from '@/core/dates/formatDate'

export interface PhotoFilters {
  /**
   * Empty stands for all departments, while employeeId uses null for the same; photoParams turns
   * both into an absent parameter.
   */
  departmentId: number | ''
  employeeId: number | null
  /** A number of days back, "custom", or empty for all dates. */
  period: string
  /**
   * Read only while period is "custom"; under another period it is kept but ignored.
   */
  customRange: DateRange
  readiness: string
  location: string
  archive: 'active' | 'archived'
  pageSize: number
  /**
   * usePhotoBrowser overwrites this with the address's shift, so setting it through change has no
   * effect.
   */
  shiftId: string
  search: string
}

export const DEFAULT_PHOTO_FILTERS: PhotoFilters = {
  departmentId: '',
  employeeId: null,
  period: '30',
  customRange: { from: '', to: '' },
  readiness: '',
  location: '',
  archive: 'active',
  pageSize: 12,
  shiftId: '',
  search: '',
}

/**
 * The values are strings on purpose: '0' is truthy and so stays distinct from the empty value for
 * all dates.
 */
export const periodOptions = [
  { value: '0', label: 'Today' },
  { value: '7', label: 'Last 7 days' },
  { value: '30', label: 'Last 30 days' },
  { value: '', label: 'All dates' },
  { value: 'custom', label: 'Custom' },
]

export const readinessOptions = [
  { value: '', label: 'All photos' },
  { value: 'pending', label: 'Security check in progress' },
  { value: 'scanning', label: 'Security check in progress' },
  { value: 'clean', label: 'Ready' },
  { value: 'blocked', label: 'Blocked' },
]

export const locationOptions = [
  { value: '', label: 'All locations' },
  { value: 'captured', label: 'Location captured' },
  { value: 'missing', label: 'Location missing' },
  { value: 'denied', label: 'Permission denied' },
  { value: 'weak_accuracy', label: 'Weak GPS accuracy' },
]

export const archiveOptions = [
  { value: 'active', label: 'Active' },
  { value: 'archived', label: 'Archived' },
] as const

/**
 * Period '7' runs from seven days before today up to today, and '0' gives today at both ends. An
 * empty period gives no dates at all.
 */
function rangeOf({ period, customRange }: PhotoFilters, today: string): Partial<DateRange> {
  if (period === 'custom') return customRange
  return period ? { from: addDays(today, -Number(period)), to: today } : {}
}

/**
 * Unset choices become undefined rather than empty strings. The archived flag is true or absent,
 * never false, so the active view sends no flag. The caller passes today in, which makes equal
 * filters on an equal day give equal parameters; usePhotoBrowser builds its query key from them.
 */
export function photoParams(filters: PhotoFilters, today: string) {
  const { from, to } = rangeOf(filters, today)
  return {
    page_size: filters.pageSize,
    status: filters.readiness || undefined,
    location_status: filters.location || undefined,
    department_id: filters.departmentId || undefined,
    employee_id: filters.employeeId ?? undefined,
    shift_id: filters.shiftId || undefined,
    archived: filters.archive === 'archived' || undefined,
    start_date: from || undefined,
    end_date: to || undefined,
    search: filters.search || undefined,
  }
}
