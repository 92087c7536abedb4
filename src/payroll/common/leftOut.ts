/*
 * Finds people with worked hours or paid leave in a period that was finalized for others but not
 * for them. `leftOutQuery` takes the periods from the finalized payslips, so one finalized for
 * nobody is not noticed. It reads the workforce of each period and removes those already paid.
 * `useLeftOut` then narrows the result by department, employee and region in memory, so these
 * filters are no part of the query's key.
 */
import { queryOptions, useQuery } from '@tanstack/react-query'
import { type DateRange, isCompleteRange } from '@/core/dates/dateRange'
import { companyProfileQuery } from '@/settings/shared/companyProfile'
import { workforceQuery } from '../finalize/unpaidHours'
import { periodLine } from '../ledger/finalizedPayrollRow'
import { payslipsEndingIn } from '../ledger/ledgerApi'
import { placeOf } from '../run/payrollChoice'
import { allPayrollQueries } from './payrollQueries'
import { amountOf } from './payrollRecord'
import { ALL_STAFF, useEmployeeDirectory } from './StaffFields'

/** Who worked in a period within these days that was finalized for others, but not for them. */
const leftOutQuery = ({ from, to }: DateRange) =>
  queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'left-out', from, to],
    enabled: isCompleteRange({ from, to }),
    async queryFn({ client }) {
      const payslips = await payslipsEndingIn(from, to)
      // A payslip that starts before the range opens no period of its own, but still counts as pay
      // in the overlap test below.
      const within = payslips.filter(({ start_date = '' }) => start_date >= from)
      const periods = new Map(within.map((payslip) => [periodLine(payslip), payslip]))
      const leftOut = [...periods.values()].map(async ({ start_date = '', end_date = '' }) => {
        // Any overlap counts as paid: a payslip for May 14 to 27 covers its employee for May 7 to
        // 20, since it starts by May 20 and ends after May 7.
        const ofDays = payslips.filter(
          (one) => (one.start_date ?? '') <= end_date && (one.end_date ?? '') >= start_date,
        )
        const paid = new Set(ofDays.map(({ employee_id }) => employee_id))
        const { employee_breakdown = [] } = await client.fetchQuery(workforceQuery(undefined, start_date, end_date))
        return employee_breakdown.filter(
          ({ recruiter_id, worked_hours, paid_leave_cost }) =>
            !paid.has(recruiter_id) && (amountOf(worked_hours) || amountOf(paid_leave_cost)),
        )
      })
      // One failed workforce read fails the whole query, so a partial list is not given out as
      // complete.
      return (await Promise.all(leftOut)).flat()
    },
  })

interface Scope extends DateRange {
  /**
   * Null for every department.
   */
  departmentId: number | null
  /** Empty for everybody. */
  employeeIds: readonly number[]
  region?: string
}

/** The names of those whom a file or an invoice of finalized payrolls should hold, and does not yet. */
export function useLeftOut({ departmentId, employeeIds, region, ...range }: Scope) {
  // Archived staff are included because the filter below drops whoever the directory does not
  // hold.
  const { directory } = useEmployeeDirectory({ ...ALL_STAFF, includeArchived: true })
  const company = useQuery(companyProfileQuery).data
  const query = useQuery(leftOutQuery(range))
  const asked = (query.data ?? []).filter(({ recruiter_id = 0 }) => {
    const employee = directory.get(recruiter_id)
    return (
      employee &&
      (!departmentId || employee.department_id === departmentId) &&
      (!employeeIds.length || employeeIds.includes(recruiter_id)) &&
      (!region || placeOf(employee, company).region === region)
    )
  })
  // Keyed by ID, so somebody left out of two periods is named once, while two people of the same
  // name both stay.
  const names = new Map(asked.map(({ recruiter_id, employee = '' }) => [recruiter_id, employee]))
  return { query, names: [...names.values()] }
}
