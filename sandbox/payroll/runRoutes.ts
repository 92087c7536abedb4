/*
 * Serves the payroll editor from first calculation to deletion. Generating stores an unsaved
 * draft, recalculating refreshes it, saving stamps it with a time, and finalizing hands over to
 * finalize, whose row the payslip is made from. Each step calculates the figures again from the
 * inputs in the request or a stored row, so amounts sent by the browser count as inputs and not as
 * results. The history, the year's totals and the ledger read the latest finalized rows, and the
 * history adds saved drafts.
 */
import { amountOf, mapFields, type PayrollRecord, RECURRING_DEDUCTION_FIELDS } from '@/payroll/common/payrollRecord'
import { defaultVacationPercent, vacationInGrossByDefault } from '@/payroll/shared/payrollRegions'
import type { StaffMember } from '../business/staff'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { pdfAnswer } from '../core/fileAnswers'
import { only, pageOf } from '../core/lists'
import { refuse } from '../core/session'
import {
  type Figures,
  type FinalizedPayroll,
  type Inputs,
  isSameRun,
  type PayrollDraft,
  type Run,
  type Tenant,
  yearOf,
} from './data'
import { finalize } from './finalize'
import { latestOf, latestPayrolls, lockShifts, newestFirst, payrollFilter, totalOf } from './ledger'
import { mailPayslip, payslipDocument, payslipFileName } from './payslip'
import { calculateRun, decidedInputs, draftOf, keepDraft, readInputs, readRun, recordOf, requirePeriod } from './runs'

/** What a run holds before a manager has changed anything. */
export const usualInputs = ({ hourly_rate, profile }: StaffMember, { region, province }: Run): Inputs => ({
  ...mapFields(RECURRING_DEDUCTION_FIELDS, (name) => amountOf(profile[`default_${name}`])),
  rate: hourly_rate,
  vacation_percent: defaultVacationPercent(region, province),
  include_vacation_in_gross: vacationInGrossByDefault(region),
})

const finalizedStateOf = (row: FinalizedPayroll): PayrollRecord => ({
  finalized: true,
  finalized_at: row.finalized_at,
  finalized_payroll_id: row.id,
  pay_date: row.pay_date,
  ...booksStateOf(row),
})

const booksStateOf = (row: FinalizedPayroll): PayrollRecord => ({
  xero_export_status: row.synced_xero ? 'success' : 'pending',
  xero_journal_id: row.xero_manual_journal_id,
  qb_export_status: row.synced_quickbooks ? 'success' : 'pending',
  qb_journal_id: row.quickbooks_journal_id,
})

/**
 * Opens a period in the editor. A finalized payroll is calculated again from what was decided in
 * it; otherwise the usual inputs apply.
 */
function generate(request: StaffRequest<PayrollRecord>) {
  const run = requirePeriod(readRun(request, request.body))
  const member = request.find('staff', run.employee_id)
  const finalized = latestOf(request, run)
  // Without a current payroll, the last stored row of the same run is one that was taken off the
  // record, which deleteFinalized leaves in the table for this lookup.
  const deleted = finalized ? undefined : request.rows('finalized_payrolls', (row) => isSameRun(row, run)).at(-1)
  const calculated = calculateRun(request, run, finalized ? decidedInputs(finalized) : usualInputs(member, run))
  // Later spreads win, so the stored state overrides the calculated record. An existing draft
  // lends only its id and keeps its contents; a new one is stored without saved_at.
  const payroll: PayrollRecord = {
    ...recordOf(run, calculated),
    ...(finalized && finalizedStateOf(finalized)),
    // The books go on holding the journal of a payroll that was deleted.
    ...(deleted && { ...booksStateOf(deleted), xero_export_status: 'pending', qb_export_status: 'pending' }),
    id: (draftOf(request, run) ?? keepDraft(request, run, calculated.figures)).id,
    external_payroll_employee_id: member.profile.external_payroll_employee_id as string | undefined,
  }
  return { payroll }
}

/** An answer can get lost, so the next request may carry any earlier amount. A 0 counts only while it is the newest. */
function noteVacationOffer({ change }: Tenant, draft: PayrollDraft, { vacation_pay_calculated }: Figures) {
  // Offers of 0 and 40 followed by 52 leave 40 and 52. A following 0 is added at the end and
  // dropped again at the next offer.
  const earlier = (draft.vacation_offers ?? []).filter(Boolean)
  change('payroll_drafts', draft.id, { vacation_offers: [...new Set([...earlier, vacation_pay_calculated])] })
}

function recalculate(request: StaffRequest<PayrollRecord & { vacation_pay_calculated: number }>) {
  const { body } = request
  const run = readRun(request, body)
  const draft = draftOf(request, run)
  // The vacation pay that comes back unchanged is an earlier result, not the manager's own amount.
  const offered = body.vacation_pay_calculated === undefined ? draft?.vacation_offers : [body.vacation_pay_calculated]
  // readInputs turns a missing vacation pay into 0, which would pass for a chosen amount, so the
  // next line looks at the body itself. With offers of 40 and 52, a returned 40 is cleared and
  // calculated anew, while 45 stays as the manager's own.
  const inputs = readInputs(body)
  if (body.vacation_pay === undefined || offered?.includes(amountOf(body.vacation_pay))) inputs.vacation_pay = undefined
  const calculated = calculateRun(request, run, inputs)
  // Only an unsaved draft follows the recalculation. The figures of a saved one stay until the
  // manager saves again, though its offers are still noted.
  if (draft && !draft.saved_at) keepDraft(request, run, calculated.figures)
  if (draft) noteVacationOffer(request, draft, calculated.figures)
  return recordOf(run, calculated)
}

function savedPayrolls(request: StaffRequest) {
  const isAsked = payrollFilter(request, request.context)
  const finalized = latestPayrolls(request, isAsked)
  // A draft made by generating stays hidden until it is saved, and a saved one gives way to a
  // finalized payroll of the same run, so that the run is not listed twice.
  const drafts = request.rows(
    'payroll_drafts',
    (draft) => draft.saved_at && isAsked(draft) && !finalized.some((row) => isSameRun(row, draft)),
  )
  return { finalized, drafts }
}

export function runRoutes(payroll: StaffRoutes, backend: Backend) {
  payroll.post('/automation/payroll/generate', generate)
  payroll.post('/payroll/calculate', recalculate)

  payroll.post<PayrollRecord>('/automation/payroll/save', (request) => {
    const run = requirePeriod(readRun(request, request.body))
    const { figures } = calculateRun(request, run, readInputs(request.body))
    // Passing the time is what marks the draft as saved; without it keepDraft would keep the
    // earlier mark or null.
    return { id: keepDraft(request, run, figures, request.now).id }
  })

  payroll.post<PayrollRecord & { email_to_employee: boolean }>('/automation/payroll/finalize-and-export', (request) => {
    const row = finalize(request)
    if (request.body.email_to_employee) mailPayslip(backend, row)
    return pdfAnswer(payslipFileName(row), payslipDocument(request.company, row))
  })

  // The file that comes along is not kept: a payslip is always drawn from its row.
  payroll.post<PayrollRecord & { file_data: string }>('/main/payroll/save-finalized', (request) => {
    // The check comes before finalize, so a refused upload leaves no payroll behind. A missing
    // file decodes to an empty buffer and is refused too.
    if (!Buffer.from(request.body.file_data ?? '', 'base64').includes('%PDF')) refuse(400, 'The payslip is no PDF.')
    return { id: finalize(request).id }
  })

  payroll.get('/payroll/history', (request) => {
    const { finalized, drafts } = savedPayrolls(request)
    return [...finalized, ...drafts].sort(newestFirst).map((row) => ({
      ...only(row, ['id', 'start_date', 'end_date', 'month', 'region', 'net_pay']),
      finalized: 'finalized_at' in row,
    }))
  })

  payroll.delete('/payroll/delete', (request) => {
    if (!request.query.recruiter_id || !request.query.month) refuse(400, 'An employee and a month are required.')
    // The dates name one entry, and not the shorter periods that lie within it.
    const { start_date, end_date } = request.query
    // Without a start date everything the filter found is deleted. With one, both dates must
    // match, so a start without an end names nothing.
    const isNamed = (run: Run) => !start_date || (run.start_date === start_date && run.end_date === end_date)
    const saved = savedPayrolls(request)
    const [finalized, drafts] = [saved.finalized.filter(isNamed), saved.drafts.filter(isNamed)]
    if (!finalized.length && !drafts.length) refuse(404, 'There is no such payroll.')
    for (const row of finalized) deleteFinalized(request, row)
    // These drafts cannot have gone with the finalized rows above, because savedPayrolls leaves
    // out a draft whose run is finalized.
    for (const { id } of drafts) request.remove('payroll_drafts', id)
    return { message: 'Payroll entry deleted.' }
  })

  payroll.get('/payroll/ytd', (request) => {
    const { id } = request.find('staff', request.query.recruiter_id)
    // Query values are text, so the year is converted for the strict comparison, and the
    // employee's id is taken from the record that was found.
    const rows = latestPayrolls(request, (row) => row.employee_id === id && yearOf(row) === Number(request.query.year))
    // Vacation pay counts towards the year only where it was part of the gross pay.
    const paidOut = rows.filter((row) => row.include_vacation_in_gross)
    return {
      gross_pay: totalOf(rows, 'gross_pay'),
      tax: totalOf(rows, 'tax'),
      vacation_pay: totalOf(paidOut, 'vacation_pay'),
      retirement: totalOf(rows, 'rrsp', 'retirement', 'retirement_amount'),
    }
  })

  payroll.get('/automation/payroll/raw', (request) => {
    const rows = latestPayrolls(request, payrollFilter(request, request.context)).sort(newestFirst)
    const { items, pagination } = pageOf(rows, request.query, 50)
    return { rows: items, page: pagination.page, total_rows: pagination.total }
  })
}

/** Takes a payroll off the record and frees its shifts; the audit keeps its rows. */
export function deleteFinalized(request: StaffRequest, row: FinalizedPayroll) {
  // The row is marked and not removed: generate still reads its journal state, and a payment
  // request for it is refused because it is no longer the latest.
  request.change('finalized_payrolls', row.id, { is_latest: false, deleted_at: request.now })
  lockShifts(request, row, false)
  // A saved draft left behind would show up in the history again once its finalized payroll is
  // gone.
  const draft = draftOf(request, row)
  if (draft) request.remove('payroll_drafts', draft.id)
}
