import { type QueryClient, queryOptions, useQuery } from '@tanstack/react-query'
import { addDays } from '@/core/dates/formatDate'
import { apiClient } from '@/core/http/apiClient'
import { toCents } from '@/core/money/cents'
import { allPayrollQueries } from '../common/payrollQueries'
import type { PayrollRecord } from '../common/payrollRecord'
import type { FinalizedPayrollRow } from '../ledger/finalizedPayrollRow'
import { LONGEST_PERIOD_DAYS, payslipsEndingIn } from '../ledger/ledgerApi'

/** One that lies within the dates, of the employee and the region if they are named. */
export async function findPayrollWithin({ recruiter_id, start_date, end_date, region }: PayrollRecord) {
  const run = { recruiter_id, start_date, end_date, region }
  const params = { ...run, finalized_only: true, latest_only: true, page_size: 1, page: 1 }
  const { data } = await apiClient.get<{ rows?: FinalizedPayrollRow[] }>('/automation/payroll/raw', { params })
  return data?.rows?.[0]
}

/** The newest finalized payroll of a record's employee and period, under its region if it names one; null without any. */
async function findFinalizedPayroll(run: PayrollRecord) {
  const row = await findPayrollWithin(run)
  // The ledger also lists shorter periods that lie within these dates.
  const isOfRun = (['start_date', 'end_date'] as const).every((name) => (row?.[name] ?? run[name]) === run[name])
  return (isOfRun && row) || null
}

export function finalizedPayrollQuery({ recruiter_id, start_date, end_date, region }: PayrollRecord) {
  const run = { recruiter_id, start_date, end_date, region }
  return queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'finalized', run],
    enabled: Boolean(recruiter_id && start_date && end_date),
    queryFn: () => findFinalizedPayroll(run),
  })
}

/** What a record itself says of its finalized payroll, which may be all that is known. */
function finalizedIn(record: PayrollRecord): FinalizedPayrollRow | null {
  const { finalized, finalized_at, finalized_payroll_id, finalized_id, finalized_payroll } = record
  const id = finalized_payroll_id || finalized_id || finalized_payroll?.id
  return id || finalized || finalized_at ? { id, finalized_at } : null
}

/** What has been finalized for a run, as the ledger lists it; else what the record says. */
export function useFinalizedPayroll(record: PayrollRecord): FinalizedPayrollRow | null {
  return useQuery(finalizedPayrollQuery(record)).data ?? finalizedIn(record)
}

/** The same as it is at this moment: a colleague may have finalized the run since it was loaded. */
export async function readFinalizedPayroll(queryClient: QueryClient, record: PayrollRecord) {
  const query = finalizedPayrollQuery(record)
  return (query.enabled && (await queryClient.fetchQuery({ ...query, staleTime: 0 }))) || finalizedIn(record)
}

/** The employee's payrolls that ended in the two months before this one began, or in the month after, the latest last. */
export const payrollsAroundQuery = ({ recruiter_id, start_date = '' }: PayrollRecord) =>
  queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'around', recruiter_id, start_date],
    enabled: Boolean(recruiter_id && start_date),
    queryFn() {
      const [from, to] = [addDays(start_date, -2 * LONGEST_PERIOD_DAYS), addDays(start_date, LONGEST_PERIOD_DAYS)]
      return payslipsEndingIn(from, to, recruiter_id)
    },
  })

/**
 * Those that began before it. One that reaches into this period, as after a change of the pay frequency, is among them: its
 * days are paid.
 */
export const payrollsBeforeQuery = (run: PayrollRecord) =>
  queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'before', run.recruiter_id, run.start_date],
    enabled: payrollsAroundQuery(run).enabled,
    queryFn: async ({ client }) =>
      (await client.fetchQuery(payrollsAroundQuery(run))).filter(
        ({ start_date = '' }) => start_date < (run.start_date ?? ''),
      ),
  })

const isMonday = (date: string) => new Date(date).getUTCDay() === 1

/**
 * The finalized payroll that goes on in the week in which this one ends, unless this one's hours are those that were finalized.
 * Overtime counts by the week from Monday on, whatever the pay periods, so that the later payroll has the wrong one by now.
 */
export async function payrollOfSameWeek(record: PayrollRecord, finalized: FinalizedPayrollRow | null) {
  const { recruiter_id, end_date } = record
  const isSame = (['regular_hours', 'overtime_hours'] as const).every(
    (name) => finalized && (record[name] === undefined || toCents(record[name]) === toCents(finalized[name])),
  )
  const next = end_date && addDays(end_date, 1)
  if (isSame || !next || isMonday(next)) return null
  const payslips = await payslipsEndingIn(next, addDays(next, LONGEST_PERIOD_DAYS), recruiter_id)
  return payslips.find(({ start_date }) => start_date === next) ?? null
}
