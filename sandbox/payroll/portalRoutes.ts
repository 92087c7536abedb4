// The finalized payslips as their list, files and notices. An employee sees their own; payroll staff see all.
import type { Hono } from 'hono'
import type { PayslipMetadata, PayslipNotice } from '@/payroll/saved/savedPayslipsApi'
import type { StaffMember } from '../business/staff'
import { type StaffRequest, staffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { pdfAnswer, zipAnswer } from '../core/fileAnswers'
import { only, pageOf } from '../core/lists'
import { refuse } from '../core/session'
import { tablePdf } from '../core/tablePdf'
import type { FinalizedPayroll } from './data'
import { latestOf, latestPayrolls, newestFirst, payrollFilter } from './ledger'
import { mailPayslip, payslipDocument, payslipFileName, payslipLink } from './payslip'
import { deleteFinalized } from './runRoutes'

const PORTAL = '/main/payroll_portal'

/**
 * The single rule for who sees a row, shared by the list and by each access through an id.
 */
const maySee = (me: StaffMember, row: FinalizedPayroll) =>
  me.is_manager || me.can_manage_payroll || row.employee_id === me.id

/** A link to a payslip that has been corrected since leads to the correction. */
function payslipOf(request: StaffRequest, id: unknown): FinalizedPayroll {
  // The id leads to a run and the run to its version of record, so the row returned can have
  // another id than the one asked for. A run without such a version ends in the 404 below.
  const row = latestOf(request, request.find('finalized_payrolls', id))
  // A payslip of somebody else gets the same answer as a missing one, so its existence is not
  // disclosed.
  return row && maySee(request.me, row) ? row : refuse(404, 'Not found.')
}

/**
 * Resolves the whole selection before the caller acts on it: one bad id refuses the request before
 * the first payslip is deleted or announced.
 */
const payslipsOf = (request: StaffRequest, ids: unknown) =>
  Array.isArray(ids) && ids.length
    ? ids.map((id) => payslipOf(request, id))
    : refuse(400, 'Select at least one payslip.')

const listView = (row: FinalizedPayroll) => ({
  ...only(row, ['id', 'month', 'start_date', 'end_date']),
  recruiter_name: row.employee_name,
})

function sendNotice(backend: Backend, request: StaffRequest<PayslipNotice>, row: FinalizedPayroll) {
  const link = payslipLink(backend, row)
  const values: Record<string, string> = { name: row.employee_name, month: row.month, link }
  // Replaces the three known placeholders in one pass, so a name that contains "{link}" is not
  // filled in again. Other text in braces stays as written.
  const fill = (template = '') => template.replace(/\{(name|month|link)\}/g, (_, name: string) => values[name] ?? '')
  backend.outbox.send({
    to: request.find('staff', row.employee_id).email,
    subject: fill(request.body.subject),
    text: fill(request.body.body),
    links: [{ label: 'Download your payslip', href: link }],
  })
}

export function portalRoutes(app: Hono, backend: Backend) {
  const employee = staffRoutes(app, backend, 'employee')
  const payroll = staffRoutes(app, backend, 'can_manage_payroll')

  employee.get(`${PORTAL}_list`, (request) => {
    const isAsked = payrollFilter(request, request.context)
    // The filter narrows what maySee allows and cannot widen it: an employee who asks for a
    // colleague's id gets an empty list.
    const rows = latestPayrolls(request, (row) => maySee(request.me, row) && isAsked(row)).sort(newestFirst)
    // The total counts all matching rows and not just those on the page, so a client can work out
    // the number of pages.
    return { results: pageOf(rows, request.query).items.map(listView), total: rows.length }
  })

  employee.get(`${PORTAL}_metadata/:id`, (request): PayslipMetadata => {
    const row = payslipOf(request, request.params.id)
    return {
      ...listView(row),
      ...only(row, ['gross_pay', 'net_pay', 'total_deductions', 'version']),
      file_name: payslipFileName(row),
    }
  })

  employee.get(`${PORTAL}_download/:id`, (request) => {
    const row = payslipOf(request, request.params.id)
    return pdfAnswer(payslipFileName(row), payslipDocument(request.company, row))
  })

  payroll.get(`${PORTAL}_download_bulk`, async (request) => {
    const files: Record<string, ArrayBuffer> = {}
    // Files are keyed by name, so a payslip that was selected twice, or through an old and a new
    // version, is in the bundle once.
    for (const row of payslipsOf(request, request.context.req.queries('ids')))
      files[payslipFileName(row)] = await tablePdf(payslipDocument(request.company, row))
    return zipAnswer('payrolls_bundle.zip', files)
  })

  payroll.delete(`${PORTAL}_delete`, (request) => {
    for (const row of payslipsOf(request, request.body.ids)) deleteFinalized(request, row)
  })

  payroll.post(`${PORTAL}_manual_issue/:id`, (request) => mailPayslip(backend, payslipOf(request, request.params.id)))

  payroll.post(`${PORTAL}_notify`, (request) => {
    // Checked before the loop, so that no employee receives a notice without a text.
    if (!request.body.subject || !request.body.body) refuse(400, 'A notice needs a subject and a body.')
    for (const row of payslipsOf(request, request.body.ids)) sendNotice(backend, request, row)
  })
}
