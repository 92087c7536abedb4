/*
 * Builds the choices of the two run selects and watches the lists that the filters need. Accrual
 * runs have a query of their own, while carryover runs are read from the rows of the
 * carryover_runs report. The keys accrual and carryover equal the values of rowsOf, so a report
 * kind names its select directly. Employees and departments are queried here too, which lets one
 * flag and one retry cover all the lists.
 */
import { useQuery } from '@tanstack/react-query'
import type { Option } from '@/core/ui/form/SelectField'
import { departmentsQuery } from '@/manager/shared/departmentsQuery'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { type LeaveAccrualRun, leaveAccrualRunsQuery } from '../common/leaveAccrualsApi'
import { formatReportNumber } from '../shared/leaveNumbers'
import { leaveTypeLabel } from '../shared/leaveTypes'
import { leaveAccountingReportQuery } from './leaveReportsApi'
import { reportStatusLabel } from './reportFormats'

/**
 * Ids become strings because the filters hold strings. Run 4 with the facts "2026-12-31" and
 * "Posted" reads "#4 · 2026-12-31 · Posted".
 */
const runOption = (id: unknown, ...facts: unknown[]): Option => ({
  value: String(id),
  label: [`#${id}`, ...facts].join(' · '),
})

const accrualOption = ({ id, leave_type, period_start, period_end, status }: LeaveAccrualRun) =>
  runOption(id, leaveTypeLabel(leave_type), `${period_start || '-'} to ${period_end || '-'}`, status || 'unknown')

/**
 * Report rows are untyped, so the fields are read by name and missing ones get a fallback; 5
 * forfeited hours read "5h forfeited".
 */
const carryoverOption = ({ run_id, as_of_date, status, total_forfeited_hours }: Record<string, unknown>) =>
  runOption(
    run_id,
    as_of_date || '-',
    reportStatusLabel(status),
    formatReportNumber(total_forfeited_hours, 'h forfeited'),
  )

/** The runs whose rows can be asked for, and whether any list of the filters failed to load. */
export function useRunOptions() {
  const accruals = useQuery(leaveAccrualRunsQuery(100))
  // Asked without dates or filters, so the choices do not shrink with what the user filters on
  // screen.
  const carryovers = useQuery(leaveAccountingReportQuery({ report_type: 'carryover_runs', format: 'json' }))
  const lists = [accruals, carryovers, useQuery(employeesQuery()), useQuery(departmentsQuery)]
  // True only for a query that failed before it had any data; a failed refetch keeps its old list
  // and is not counted.
  const failed = lists.filter(({ isLoadingError }) => isLoadingError)
  return {
    accrual: {
      label: 'Accrual run',
      helperText: 'Required for row-level accrual detail.',
      options: [{ value: '', label: 'Select an accrual run' }, ...(accruals.data ?? []).map(accrualOption)],
    },
    carryover: {
      label: 'Carryover run',
      helperText: 'Required for row-level carryover detail.',
      options: [{ value: '', label: 'Select a carryover run' }, ...(carryovers.data?.rows ?? []).map(carryoverOption)],
    },
    hasFailed: failed.length > 0,
    // Only the failed lists are fetched again.
    retry: () => Promise.all(failed.map(({ refetch }) => refetch())),
  }
}
