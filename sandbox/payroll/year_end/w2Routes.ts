/*
 * Stores W-2 forms, edits them and writes a year of them as a text file for filing. Payroll
 * figures enter through the summary route alone, which answers with computed boxes and stores
 * nothing; the create and update routes keep the boxes that the body sends. The list, PDF, batch
 * and deletion routes come from taxFormRoutes.
 */
import { isRecord } from '@/core/isRecord'
import type { W2Draft, W2EmployeeSummary } from '@/payroll/year_end/w2/w2Form'
import type { StaffRequest, StaffRoutes } from '../../business/staffRoutes'
import { fileAnswer } from '../../core/fileAnswers'
import { only, toCents } from '../../core/lists'
import { refuse } from '../../core/session'
import { companyAddress, insuranceNumberOf, logStep } from './data'
import {
  addForm,
  americanPayrolls,
  findForm,
  formsOf,
  formsToFile,
  setFormStatus,
  taxFormRoutes,
  w2BoxesOf,
} from './taxForms'

function employeeSummary(request: StaffRequest): W2EmployeeSummary {
  const { company, params, query } = request
  const member = request.find('staff', params.id)
  // The profile's address may have any shape: the non-empty parts of a record are joined with
  // commas, and anything else gives null.
  const { address } = member.profile
  return {
    employee: {
      id: member.id,
      name: member.full_name,
      ssn: insuranceNumberOf(member),
      address: isRecord(address) ? Object.values(address).filter(Boolean).join(', ') : null,
    },
    company: { name: company.name, employer_ein: company.federal_employer_id, address: companyAddress(company) },
    box_summary: w2BoxesOf(americanPayrolls(request, Number(query.year), member.id)),
  }
}

/** Fixed-width lines in the manner of the real file: the employer, then each employee's amounts in cents. */
function filingText(request: StaffRequest) {
  const { year } = request.params
  const employees = formsToFile(request, 'w2', year).map(({ employee_id, employee_name, json_boxes }) => {
    const ssn = insuranceNumberOf(request.find('staff', employee_id)).replace(/\D/g, '')
    // The order of the boxes fixes the columns. 1234.56 becomes 123456 cents and then 00000123456;
    // a missing box becomes eleven zeros.
    const amounts = [1, 2, 3, 4, 5, 6, '12_d'].map((box) =>
      String(toCents(Number(json_boxes[`box${box}`]) || 0)).padStart(11, '0'),
    )
    // With a name of up to 50 characters the line has 2 + 9 + 50 + 7 × 11 = 138 characters.
    return `RW${ssn.padStart(9, '0')}${employee_name.toUpperCase().padEnd(50)}${amounts.join('')}`
  })
  // The closing line counts the employee lines only: three employees give RF000000003.
  const lines = [
    `RE${year}${request.company.name.toUpperCase()}`,
    ...employees,
    `RF${String(employees.length).padStart(9, '0')}`,
  ]
  return fileAnswer(`w2_${year}.txt`, 'text/plain', lines.join('\r\n'))
}

export function w2Routes(payroll: StaffRoutes) {
  taxFormRoutes(payroll, payroll, 'w2')
  payroll.get('/yearend/w2/summary/:id', employeeSummary)
  payroll.get('/yearend/w2/efw2/:year', filingText)

  payroll.post('/yearend/w2/generate-efw2', (request) => {
    // Called only for its refusal: a year with nothing to file answers 404 here, before a download
    // address is handed out.
    formsToFile(request, 'w2', request.body.year)
    return { download_url: `/yearend/w2/efw2/${Number(request.body.year)}` }
  })

  payroll.post<W2Draft>('/yearend/w2/create', (request) => {
    const { employee_id = 0, year = 0, json_boxes = {}, state_localities = [] } = request.body
    // Rejected forms count as well, so one of those has to be deleted or updated instead of
    // created again.
    if (formsOf(request, 'w2', year).some((form) => form.employee_id === employee_id))
      refuse(409, 'This employee already has a W-2 for this year.')
    return addForm(request, { type: 'w2', employee_id, year, json_boxes, state_localities })
  })

  payroll.put<W2Draft & { status: string }>('/yearend/w2/:id{[0-9]+}/update', (request) => {
    const form = findForm(request, 'w2')
    // One route does two things: without boxes the body is a change of status, and with boxes it
    // is an edit in which a status sent along is ignored.
    if (!request.body.json_boxes) return setFormStatus(request, form, request.body.status)
    logStep(request, 'w2', form.id, 'Edited')
    return request.change('tax_forms', form.id, only(request.body, ['json_boxes', 'state_localities']))
  })
}
