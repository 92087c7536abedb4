/*
 * Turns a previewed or saved payroll into a finalized version in the ledger. finalize picks the
 * source: figures in the request, else the version of record, else the saved draft. finalizeRun
 * then calculates afresh and lets the seen totals serve merely as a check. The refusals stand
 * before lockShifts and addVersion, so a refused run locks no shifts and adds no version.
 */
import { amountOf, type PayrollRecord } from '@/payroll/common/payrollRecord'
import type { StaffRequest } from '../business/staffRoutes'
import { toCents } from '../core/lists'
import { refuse } from '../core/session'
import { isRawRun } from './calculation'
import { type Figures, type FinalizedPayroll, isSameRun, type Run, type Tenant } from './data'
import { addVersion, latestOf, latestPayrolls, lockShifts } from './ledger'
import { calculateRun, draftOf, rawModeWarning, readInputs, readRun, requirePeriod, runOf } from './runs'

const TOTALS = ['gross_pay', 'total_deductions', 'net_pay'] as const

function refuseDoublePay(tenant: Tenant, run: Run) {
  // Two periods overlap when each starts no later than the other ends, both days included: May 7
  // to 20 collides with May 15 to June 3. The run's own versions are exempt, or no correction
  // could pass.
  const [other] = latestPayrolls(
    tenant,
    (row) =>
      row.employee_id === run.employee_id &&
      row.start_date <= run.end_date &&
      row.end_date >= run.start_date &&
      !isSameRun(row, run),
  )
  if (other) refuse(409, `These dates overlap the finalized payroll of ${other.start_date} to ${other.end_date}.`)
}

/**
 * Nested values are skipped, because === would compare them by identity and report a change each
 * time.
 */
const isUnchanged = (row: FinalizedPayroll, run: Run, figures: Figures) =>
  row.province === run.province &&
  Object.entries(figures).every(([name, value]) => typeof value === 'object' || row[name as keyof Figures] === value)

/** Only the totals that the manager saw are finalized: when they no longer follow from the inputs, nothing is. */
function finalizeRun(request: StaffRequest<PayrollRecord>, run: Run, seen: PayrollRecord): FinalizedPayroll {
  const { figures, leave } = calculateRun(request, run, readInputs(seen))
  if (isRawRun(run)) refuse(422, rawModeWarning(run))
  if (leave.payroll_leave_blockers.length) refuse(409, 'Resolve payroll leave blockers before finalizing.')
  if (TOTALS.some((name) => toCents(amountOf(seen[name])) !== toCents(figures[name])))
    refuse(409, 'The figures have changed since this preview. Load the preview again.')
  if (figures.net_pay < 0) refuse(422, 'The deductions are greater than the pay.')
  refuseDoublePay(request, run)

  const previous = request.rows('finalized_payrolls', (row) => isSameRun(row, run)).at(-1)
  // Sending the same record twice therefore gives back the stored row instead of a second version.
  if (previous?.is_latest && isUnchanged(previous, run, figures)) return previous
  lockShifts(request, run, true)
  const finalization = { by: request.me, at: request.now, pay_date: run.pay_date ?? run.end_date, previous }
  // A correction stays in the month under which the period was first filed.
  return addVersion(request, { ...run, month: previous?.month ?? run.month }, figures, finalization)
}

/** Finalizes the request's record. A request without figures, as the history sends it, means what is stored. */
export function finalize(request: StaffRequest<PayrollRecord>): FinalizedPayroll {
  const run = requirePeriod(readRun(request, request.body))
  if (request.body.net_pay !== undefined) return finalizeRun(request, run, request.body)
  const finalized = latestOf(request, run)
  if (finalized) return finalized
  const draft = draftOf(request, run)
  return draft?.saved_at
    ? finalizeRun(request, runOf(draft), draft)
    : refuse(404, 'No payroll was saved for this period.')
}
