/*
 * Keeps a tenant's records of employment, from the figures shown beforehand to the exported
 * document. A record is stored as pending, decideRoe makes it approved or rejected, and the PDF
 * and XML routes refuse it with 409 unless it is approved at that moment. Creating, deciding and
 * deleting write to the store first and call logStep after it, so a refused change leaves no step
 * behind.
 */
import { humanizeCode } from '@/core/format'
import type { NewRoe, RoeEmployeeSummary } from '@/payroll/year_end/roe/recordOfEmployment'
import type { StaffRequest, StaffRoutes } from '../../business/staffRoutes'
import { fileAnswer, pdfAnswer } from '../../core/fileAnswers'
import { only } from '../../core/lists'
import { refuse } from '../../core/session'
import type { Tenant } from '../data'
import { latestPayrolls, newestFirst } from '../ledger'
import { type Actor, insuranceNumberOf, logStep, type StoredRoe, XML_HEAD, xmlElement } from './data'

/**
 * The same list picks what createRoe takes from the body and what the exports show. A field added
 * here is therefore accepted from the client and printed in both files; status and recruiter_id
 * are absent because createRoe sets them itself.
 */
const FIELDS = [
  ...(['country', 'province', 'employment_type', 'last_day', 'hours', 'pay', 'reason', 'sin'] as const),
  ...(['ei_deductions', 'cpp_qpp_deductions', 'income_tax_deductions'] as const),
]

export function roeSummary(tenant: Tenant, employeeId: unknown): RoeEmployeeSummary {
  const member = tenant.find('staff', employeeId)
  // Undefined for somebody who was never paid, which leaves paystub undefined below. In the pay
  // stub, cpp falls back to the QPP amount when the CPP amount is 0: 0 and 120 give 120.
  const [pay] = latestPayrolls(tenant, (row) => row.employee_id === member.id).sort(newestFirst)
  // The employee's id is stored under recruiter_id. Of several records the last row counts.
  const roe = tenant.rows('records_of_employment', (row) => row.recruiter_id === member.id).at(-1)
  return {
    employee: {
      ...only(member, ['email', 'role', 'status', 'province', 'hire_date']),
      name: member.full_name,
      sin: insuranceNumberOf(member),
    },
    roe: roe && only(roe, ['last_day', 'employment_type']),
    paystub: pay && {
      ...only(pay, ['hours_worked', 'gross_pay', 'net_pay']),
      ei: pay.ei_amount,
      cpp: pay.cpp_amount || pay.qpp_amount,
    },
  }
}

export function createRoe(actor: Actor, body: NewRoe): StoredRoe {
  if (!body.recruiter_id) refuse(400, 'Choose an employee.')
  if (!body.last_day || !body.reason?.trim()) refuse(400, 'The last day and the reason are required.')
  // Two parsers are needed because each lets something through. Number('') is 0, but
  // parseFloat('') is NaN and fails the comparison; parseFloat('12h') is 12, but Number('12h') is
  // NaN. A negative figure becomes false, which isFinite refuses as well. The results serve this
  // check only, as the row takes the body's own values.
  const [hours, pay] = [body.hours, body.pay].map((figure) => Number.parseFloat(String(figure)) >= 0 && Number(figure))
  if (!Number.isFinite(hours) || !Number.isFinite(pay)) refuse(400, 'Total hours and total pay must be numbers.')
  // The id comes from the staff row that was found and not from the body, since roeSummary
  // compares it with ===.
  const roe = actor.add('records_of_employment', {
    ...only(body, FIELDS),
    recruiter_id: actor.find('staff', body.recruiter_id).id,
    status: 'pending',
    issued_at: null,
  })
  logStep(actor, 'roe', roe.id, 'Created')
  return roe
}

/**
 * The present status is not looked at, so a decided record can be decided again. Rejecting an
 * approved one clears issued_at and closes its exports.
 */
export function decideRoe(actor: Actor, id: unknown, status: unknown, comment = '') {
  if (status !== 'approved' && status !== 'rejected') return refuse(400, 'Unknown status.')
  const roe = actor.change('records_of_employment', id, { status, issued_at: status === 'approved' ? actor.now : null })
  logStep(actor, 'roe', roe.id, humanizeCode(status), comment)
  return roe
}

/**
 * Both exports take their content from here, so the check for approval stands in one place.
 * Employer and employee come first because object entries keep their order of insertion.
 */
function contentOf({ find, params, company }: StaffRequest) {
  const roe = find('records_of_employment', params.id)
  if (roe.status !== 'approved') refuse(409, 'Only an approved record can be exported.')
  return { employer: company.name, employee: find('staff', roe.recruiter_id).full_name, ...only(roe, FIELDS) }
}

export function roeRoutes(payroll: StaffRoutes) {
  const one = '/roe/:id{[0-9]+}'
  payroll.get('/roe/list', ({ rows }) => rows('records_of_employment').reverse())
  payroll.get('/roe/summary/:id', (request) => roeSummary(request, request.params.id))
  payroll.post<NewRoe>('/roe/create', (request) => createRoe(request, request.body as NewRoe))

  payroll.put<{ status: string; comment: string }>(`${one}/update-status`, (request) =>
    decideRoe(request, request.params.id, request.body.status, request.body.comment),
  )

  payroll.delete(`${one}/delete`, (request) => {
    request.remove('records_of_employment', request.params.id)
    logStep(request, 'roe', Number(request.params.id), 'Deleted')
  })

  payroll.get(`${one}/export-pdf`, (request) => {
    const rows = Object.entries(contentOf(request)).map(([name, value]) => [humanizeCode(name), value])
    const lines = ['A sample from the sandbox, not for filing.']
    // The nesting is a list of tables, each a list of rows, with the header as the first row.
    return pdfAnswer('roe.pdf', { title: 'Record of Employment', lines, tables: [[['Field', 'Value'], ...rows]] })
  })

  payroll.get(`${one}/export-xml`, (request) =>
    fileAnswer('roe.xml', 'application/xml', `${XML_HEAD}\n${xmlElement('ROE', contentOf(request))}`),
  )
}
