// What T4 slips and W-2 forms share: their boxes as sums of the payrolls of record, their steps and their PDFs.

import { humanizeCode } from '@/core/format'
import { T4_BOXES } from '@/payroll/year_end/t4/t4Slip'
import { stateLine } from '@/payroll/year_end/w2/w2Form'
import { type Boxes, formFileName } from '@/payroll/year_end/yearEndForms'
import type { StaffRequest, StaffRoutes } from '../../business/staffRoutes'
import { pdfAnswer, zipAnswer } from '../../core/fileAnswers'
import { round } from '../../core/lists'
import { refuse } from '../../core/session'
import { type PdfDocument, tablePdf } from '../../core/tablePdf'
import { type FinalizedPayroll, type Tenant, yearOf } from '../data'
import { latestPayrolls, totalOf } from '../ledger'
import { type Actor, insuranceNumberOf, logStep, type StoredTaxForm } from './data'

type FormType = StoredTaxForm['type']

/**
 * Payrolls of region 'qc' count as Canadian too, which is why the T4 boxes have to look at both
 * CPP and QPP amounts.
 */
export const canadianPayrolls = (tenant: Tenant, year: number) =>
  latestPayrolls(tenant, (row) => ['ca', 'qc'].includes(row.region) && yearOf(row) === year)

export const americanPayrolls = (tenant: Tenant, year: number, employeeId: number) =>
  latestPayrolls(tenant, (row) => row.region === 'us' && row.employee_id === employeeId && yearOf(row) === year)

/**
 * Expects the rows of one employee and one year. Boxes 24 and 26 add up the gross pay of only
 * those payrolls that had the deduction: with 1000 gross and 16 EI in one, and 500 gross and no EI
 * in another, box14 is 1500 and box24 is 1000.
 */
export const t4BoxesOf = (rows: readonly FinalizedPayroll[]): Boxes => ({
  box14: totalOf(rows, 'gross_pay'),
  box16: totalOf(rows, 'cpp_amount', 'qpp_amount'),
  box18: totalOf(rows, 'ei_amount'),
  box22: totalOf(rows, 'tax'),
  box24: totalOf(
    rows.filter((row) => row.ei_amount),
    'gross_pay',
  ),
  box26: totalOf(
    rows.filter((row) => row.cpp_amount || row.qpp_amount),
    'gross_pay',
  ),
  box40: totalOf(rows, 'travel_allowance'),
  box44: totalOf(rows, 'union_dues'),
})

/**
 * Box 13 is a text and not an amount: 'Yes' as soon as the 401(k) total is above 0, otherwise
 * empty, and formDocument leaves an empty box out.
 */
export const w2BoxesOf = (rows: readonly FinalizedPayroll[]): Boxes => ({
  box1: totalOf(rows, 'taxable_wages_federal'),
  box2: totalOf(rows, 'federal_tax_amount'),
  box3: totalOf(rows, 'taxable_wages_ss'),
  box4: totalOf(rows, 'fica_amount'),
  box5: totalOf(rows, 'taxable_wages_medicare'),
  box6: totalOf(rows, 'medicare_amount'),
  box12_d: totalOf(rows, 'w2_box12_d'),
  box13_retirement_plan: totalOf(rows, 'us_401k_employee_applied') > 0 ? 'Yes' : '',
})

/**
 * Years from a path or query arrive as text, hence the conversion. A missing year becomes NaN and
 * matches no form. Rejected forms are included; formsToFile takes them out.
 */
export const formsOf = ({ rows }: Tenant, type: FormType, year: unknown) =>
  rows('tax_forms', (form) => form.type === type && form.year === Number(year))

/**
 * Both types share one table and its ids, so a W-2's id under a T4 path must end in 404 and not
 * show the other form.
 */
export function findForm({ find, params }: StaffRequest, type: FormType): StoredTaxForm {
  const form = find('tax_forms', params.id)
  return form.type === type ? form : refuse(404, 'Not found.')
}

type NewForm = Pick<StoredTaxForm, 'type' | 'employee_id' | 'year' | 'json_boxes'> &
  Partial<Pick<StoredTaxForm, 'state_localities'>>

export function addForm(actor: Actor, fields: NewForm): StoredTaxForm {
  const employee_name = actor.find('staff', fields.employee_id).full_name
  // The order matters: the empty state_localities stands before the spread so that given ones
  // replace it, while name, status and issued stand after it so that the fields cannot set them.
  // The name is a copy and does not follow later changes to the staff row.
  const form = actor.add('tax_forms', {
    state_localities: [],
    ...fields,
    employee_name,
    status: 'draft',
    created_at: actor.now,
    issued: null,
  })
  logStep(actor, form.type, form.id, 'Created')
  return form
}

export function setFormStatus(actor: Actor, form: StoredTaxForm, status: unknown) {
  if (status !== 'approved' && status !== 'rejected' && status !== 'issued') return refuse(400, 'Unknown status.')
  // The way to issued leads through approved: a draft is refused here with 409. Approval and
  // rejection do not depend on the present status.
  if (status === 'issued' && form.status !== 'approved') refuse(409, 'Only an approved form can be issued.')
  logStep(actor, form.type, form.id, humanizeCode(status))
  // A status other than issued clears the stamp, so rejecting an issued form also removes who
  // issued it and when.
  const issued = status === 'issued' ? { by: actor.me.full_name, at: actor.now } : null
  return actor.change('tax_forms', form.id, { status, issued })
}

/** What a year's filing holds: all but the rejected. */
export function formsToFile(tenant: Tenant, type: FormType, year: unknown) {
  const forms = formsOf(tenant, type, year).filter(({ status }) => status !== 'rejected')
  // A year whose forms are all rejected is refused just like a year without forms, so callers can
  // rely on at least one.
  return forms.length ? forms : refuse(404, 'There are no forms for this year.')
}

/**
 * A missing or non-numeric box counts as 0, and rounding happens once, on the sum.
 */
export const boxTotal = (forms: readonly StoredTaxForm[], key: string) =>
  round(forms.reduce((total, form) => total + (Number(form.json_boxes[key]) || 0), 0))

function formDocument({ company, find }: StaffRequest, form: StoredTaxForm): PdfDocument {
  const isT4 = form.type === 't4'
  // Splits the key before it is humanized, box14 into "box 14", and appends the T4 label after a
  // colon. For a W-2, or a key that T4_BOXES lacks, the second part is falsy and drops out.
  const labelOf = (key: string) =>
    [
      humanizeCode(key.replace('box', 'box '), { titleCase: true }),
      isT4 && T4_BOXES.find((box) => box.key === key)?.label,
    ]
      .filter(Boolean)
      .join(': ')
  // Only empty texts go; a box holding 0 is still printed.
  const boxes = Object.entries(form.json_boxes).filter(([, value]) => value !== '')
  return {
    title: `${isT4 ? 'T4 Statement of Remuneration Paid' : 'W-2 Wage and Tax Statement'} ${form.year}`,
    lines: [
      `Employer: ${company.name}`,
      `Employee: ${form.employee_name} ${insuranceNumberOf(find('staff', form.employee_id))}`,
      `Status: ${form.status}. A sample from the sandbox, not for filing.`,
      ...form.state_localities.map(stateLine),
    ],
    tables: [[['Box', 'Value'], ...boxes.map(([key, value]) => [labelOf(key), value])]],
  }
}

/** The list, the deletion and the PDFs, which are the same for both types. */
export function taxFormRoutes(readers: StaffRoutes, writers: StaffRoutes, type: FormType) {
  const prefix = `/yearend/${type}`

  readers.get(`${prefix}/list`, (request) => {
    const { year, employee_id } = request.query
    return formsOf(request, type, year).filter((form) => !employee_id || form.employee_id === Number(employee_id))
  })

  readers.get(`${prefix}/:id{[0-9]+}/export-pdf`, (request) =>
    pdfAnswer(`${type}_form.pdf`, formDocument(request, findForm(request, type))),
  )

  writers.get(`${prefix}/:year{[0-9]+}/download-batch`, async (request) => {
    // Keyed by file name, so formFileName has to give each form of a year a name of its own; a
    // repeated one would replace the earlier PDF.
    const files: Record<string, ArrayBuffer> = {}
    for (const form of formsToFile(request, type, request.params.year))
      files[`${formFileName(type, form.year, form)}.pdf`] = await tablePdf(formDocument(request, form))
    return zipAnswer(`${type}_batch_${request.params.year}.zip`, files)
  })

  writers.delete(`${prefix}/:id{[0-9]+}/delete`, (request) => {
    // The id and status are read before the removal, because the log entry still needs the id
    // afterwards.
    const { id, status } = findForm(request, type)
    if (status === 'issued') refuse(409, 'An issued form cannot be deleted.')
    request.remove('tax_forms', id)
    logStep(request, type, id, 'Deleted')
  })
}
