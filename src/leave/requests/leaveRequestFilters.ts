/*
 * Holds the filters of the leave request list, their defaults, and the two conversions around
 * them: from the page's address into filters, and from filters into the parameters of the request
 * to the server.
 */
import { EVERYBODY, type StaffChoice } from '@/manager/shared/StaffFilter'

/** The second row of filters, in the order in which they are sent. */
const NO_FURTHER_FILTERS = {
  start_date: '',
  end_date: '',
  leave_type: '',
  is_paid_leave: '',
  payroll_ready: '',
  has_warnings: '',
  warning_code: '',
  duration_mode: '',
}

export type FurtherFilter = keyof typeof NO_FURTHER_FILTERS

export interface LeaveRequestFilters extends StaffChoice, Record<FurtherFilter, string> {
  status: string
}

export const defaultLeaveRequestFilters: LeaveRequestFilters = {
  status: 'pending',
  ...EVERYBODY,
  ...NO_FURTHER_FILTERS,
}

/**
 * Only status and employee are read from the address. A missing or non-numeric employee_id gives 0
 * or NaN, and both become null, meaning no employee.
 */
export const requestFiltersIn = (address: URLSearchParams): LeaveRequestFilters => ({
  ...defaultLeaveRequestFilters,
  status: address.get('status') ?? defaultLeaveRequestFilters.status,
  employeeId: Number(address.get('employee_id')) || null,
})

/**
 * Renames the staff fields to the server's names and drops each falsy value, so null and empty
 * text are not sent. The text 'false' is truthy and stays. An empty status becomes pending before
 * the dropping, so a status is always sent.
 */
export function buildLeaveRequestQuery(filters: LeaveRequestFilters, page = 1, pageSize = 25): Record<string, string> {
  const { status, departmentId, employeeId, ...further } = filters
  const query = {
    status: status || 'pending',
    page,
    page_size: pageSize,
    department_id: departmentId,
    recruiter_id: employeeId,
    ...further,
  }
  return Object.fromEntries(Object.entries(query).flatMap(([name, value]) => (value ? [[name, String(value)]] : [])))
}
