// The finalized payrolls: reading the ones of record, and adding a version.
import type { Context } from 'hono'
import type { StaffMember } from '../business/staff'
import { round, sum, within } from '../core/lists'
import { type Amount, type Figures, type FinalizedPayroll, isSameRun, type Run, type Tenant } from './data'
import { isPaidIn } from './timeWorked'

/** The payrolls of record: every year-to-date figure, export and slip is a sum of these. */
export const latestPayrolls = ({ rows }: Tenant, test: (row: FinalizedPayroll) => unknown = () => true) =>
  rows('finalized_payrolls', (row) => row.is_latest && test(row))

export const latestOf = (tenant: Tenant, run: Run) => latestPayrolls(tenant, (row) => isSameRun(row, run))[0]

export const newestFirst = (one: Run, other: Run) => other.start_date.localeCompare(one.start_date)

export const totalOf = (rows: readonly Figures[], ...names: readonly Amount[]) =>
  round(sum(rows, (row) => sum(names, (name) => row[name])))

/** The test of a query's employees, department, region, month and dates. A period must lie within the dates. */
export function payrollFilter({ rows }: Tenant, context: Context): (run: Run) => boolean {
  const { region, month, start_date, end_date, department_id } = context.req.query()
  const ids = ['recruiter_id', 'recruiter_id[]', 'employee_id', 'employee_ids']
    .flatMap((name) => context.req.queries(name) ?? [])
    .filter(Boolean)
    .map(Number)
  const department =
    department_id && new Set(rows('staff', (one) => one.department_id === Number(department_id)).map(({ id }) => id))
  return (run) =>
    (!ids.length || ids.includes(run.employee_id)) &&
    (!department || department.has(run.employee_id)) &&
    (!region || run.region === region) &&
    (!month || run.month === month) &&
    within(run.start_date, start_date) &&
    within(run.end_date, undefined, end_date)
}

export function lockShifts({ rows, change }: Tenant, run: Run, is_locked: boolean) {
  for (const { id } of rows('shifts', isPaidIn(run))) change('shifts', id, { is_locked })
}

interface Finalization {
  by: StaffMember
  at: string
  pay_date: string
  /** The run's newest earlier version. */
  previous?: FinalizedPayroll
}

export function addVersion({ add, change }: Tenant, run: Run, figures: Figures, finalization: Finalization) {
  const { by, at, pay_date, previous } = finalization
  if (previous) change('finalized_payrolls', previous.id, { is_latest: false })
  return add('finalized_payrolls', {
    ...figures,
    ...run,
    status: 'finalized',
    version: (previous?.version ?? 0) + 1,
    is_latest: true,
    previous_id: previous?.id ?? null,
    deleted_at: null,
    pay_date,
    created_at: previous?.created_at ?? at,
    finalized_at: at,
    finalized_by_id: by.id,
    finalized_by_email: by.email,
    sent_at: null,
    payment_status: 'not_requested',
    payment: {},
    // The books hold the earlier version until this one is posted.
    synced_xero: false,
    xero_manual_journal_id: previous?.xero_manual_journal_id ?? null,
    synced_quickbooks: false,
    quickbooks_journal_id: previous?.quickbooks_journal_id ?? null,
  })
}
