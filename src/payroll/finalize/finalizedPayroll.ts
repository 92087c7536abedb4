import { queryOptions, useQuery } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { allPayrollQueries } from '../common/payrollQueries'
import type { PayrollRecord } from '../common/payrollRecord'
import type { FinalizedPayrollRow } from '../ledger/finalizedPayrollRow'

/** The newest finalized payroll of a record's employee, region and period; null when there is none. */
export function finalizedPayrollQuery({ recruiter_id, start_date, end_date, region }: PayrollRecord) {
  const run = { recruiter_id, start_date, end_date, region }
  const params = { ...run, finalized_only: true, latest_only: true, page_size: 1, page: 1 }
  return queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'finalized', run],
    enabled: Boolean(recruiter_id && start_date && end_date),
    async queryFn() {
      const { data } = await apiClient.get<{ rows?: FinalizedPayrollRow[] }>('/automation/payroll/raw', { params })
      const [row] = data?.rows ?? []
      // The ledger also lists shorter periods that lie within these dates.
      const isOfRun = (row?.start_date ?? start_date) === start_date && (row?.end_date ?? end_date) === end_date
      return (isOfRun && row) || null
    },
  })
}

/** What has been finalized for a run, as the ledger lists it; else what the record says, which may be all that is known. */
export function useFinalizedPayroll(record: PayrollRecord): FinalizedPayrollRow | null {
  const { data } = useQuery(finalizedPayrollQuery(record))
  if (data) return data
  const { finalized, finalized_at, finalized_payroll_id, finalized_id, finalized_payroll } = record
  const id = finalized_payroll_id || finalized_id || finalized_payroll?.id
  return id || finalized || finalized_at ? { id, finalized_at } : null
}
