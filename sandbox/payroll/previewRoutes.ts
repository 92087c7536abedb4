// The ledger of what a period would pay if it were finalized now.
import type { PayFrequency } from '@/payroll/common/payrollRecord'
import type { PayrollRegion } from '@/payroll/shared/payrollRegions'
import { isActive, type StaffMember } from '../business/staff'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import { csvAnswer, xlsxAnswer } from '../core/fileAnswers'
import { pageOf } from '../core/lists'
import type { Run } from './data'
import { FULL_COLUMNS, payrollSheet } from './exportRoutes'
import { latestOf, payrollFilter } from './ledger'
import { usualInputs } from './runRoutes'
import { calculateRun, decidedInputs, draftOf, readRun, requirePeriod, runOf } from './runs'
import { timeWorked } from './timeWorked'

/**
 * Two read-only routes answer with the same kind of rows, one a page at a time and the other as a
 * file. Staff with an hourly rate above 0 become runs for the asked dates, the filters drop those
 * not asked for or not owed pay, and a finalized row, a saved draft or a fresh calculation then
 * fills each row. The paged route cuts the list before it calculates, so only the runs of that
 * page are worked out.
 */
function homeRegion({ country, province }: StaffMember): PayrollRegion {
  if (country === 'USA') return 'us'
  return province === 'QC' ? 'qc' : 'ca'
}

/** Whoever has left is still paid for their last hours. */
const isOwedPay = (request: StaffRequest) => (run: Run) =>
  isActive(request.find('staff', run.employee_id)) || timeWorked(request, run).hours.total_hours > 0

/**
 * With no paid staff the list is empty before requirePeriod is reached, so missing dates are
 * refused only once there is a run to check.
 */
function askedRuns(request: StaffRequest): Run[] {
  const { start_date, end_date } = request.query
  return request
    .rows('staff', ({ hourly_rate }) => hourly_rate > 0)
    .map((member) => {
      // Empty text falls through as well as null. The last step must be undefined, since readRun
      // puts in "biweekly" for undefined alone and would refuse null.
      const pay_frequency = member.profile.default_pay_frequency || request.company.default_pay_frequency || undefined
      const run = { recruiter_id: member.id, region: homeRegion(member), start_date, end_date }
      return readRun(request, { ...run, pay_frequency: pay_frequency as PayFrequency | undefined })
    })
    .map(requirePeriod)
    .filter(payrollFilter(request, request.context))
    .filter(isOwedPay(request))
}

/** What was finalized stands; else the pay as payroll staff have saved it or, before that, as it usually is. */
function previewOf(request: StaffRequest, asked: Run) {
  const finalized = latestOf(request, asked)
  if (finalized) return finalized
  const draft = draftOf(request, asked)
  const run = draft ? runOf(draft) : asked
  // A draft that was generated but not saved has no saved_at, so its inputs are taken afresh from
  // the staff record.
  const inputs = draft?.saved_at ? decidedInputs(draft) : usualInputs(request.find('staff', run.employee_id), run)
  return { ...calculateRun(request, run, inputs).figures, ...run, id: draft?.id, status: 'preview' }
}

export function previewRoutes(payroll: StaffRoutes) {
  payroll.get('/automation/payroll/raw-preview', (request) => {
    const { items, pagination } = pageOf(askedRuns(request), request.query, 50)
    return { rows: items.map((run) => previewOf(request, run)), page: pagination.page, total_rows: pagination.total }
  })

  payroll.get('/automation/payroll/export-preview', (request) => {
    const sheet = payrollSheet(
      askedRuns(request).map((run) => previewOf(request, run)),
      FULL_COLUMNS,
    )
    return request.query.format === 'xlsx'
      ? xlsxAnswer('payroll_preview.xlsx', sheet)
      : csvAnswer('payroll_preview.csv', sheet)
  })
}
