/*
 * Turns a year's Canadian payrolls into T4 slips and takes these through correction, checking,
 * issuing and the XML export. Generation adds or refreshes drafts, and the status route runs
 * validate before a slip may become issued. While a slip is issued, neither generation nor the
 * boxes route changes its figures. The sums, the rules for a change of status and the routes
 * shared with the W-2 come from taxForms.
 */
import type { T4YearSummary } from '@/payroll/year_end/t4/t4Slip'
import type { Boxes } from '@/payroll/year_end/yearEndForms'
import type { StaffRequest, StaffRoutes } from '../../business/staffRoutes'
import { fileAnswer } from '../../core/fileAnswers'
import { groupBy } from '../../core/lists'
import { refuse } from '../../core/session'
import { type Actor, insuranceNumberOf, logStep, type StoredTaxForm, XML_HEAD, xmlElement } from './data'
import {
  addForm,
  boxTotal,
  canadianPayrolls,
  findForm,
  formsOf,
  formsToFile,
  setFormStatus,
  t4BoxesOf,
  taxFormRoutes,
} from './taxForms'

/** A slip for everybody who was paid in the year. Issued slips stay; one whose figures have changed is a draft again. */
export function generateSlips(actor: Actor, year: number) {
  // Keyed by employee to match the groups below. Somebody with a slip but no payroll in the year
  // is not visited, and their slip stays as it is.
  const existing = new Map(formsOf(actor, 't4', year).map((slip) => [slip.employee_id, slip]))
  for (const [employee_id, rows] of groupBy(canadianPayrolls(actor, year), (row) => row.employee_id)) {
    const json_boxes = t4BoxesOf(rows)
    const slip = existing.get(employee_id)
    // Only the boxes that t4BoxesOf computes are compared, so an extra box entered by hand does
    // not count as a change.
    if (!slip) addForm(actor, { type: 't4', employee_id, year, json_boxes })
    else if (
      slip.status !== 'issued' &&
      Object.keys(json_boxes).some((key) => json_boxes[key] !== slip.json_boxes[key])
    ) {
      // Computed boxes win and other boxes survive: { box14: 52000, box46: 100 } with a new box14
      // of 54000 becomes { box14: 54000, box46: 100 }. An approved or rejected slip loses that
      // decision and must be approved anew before it can be issued.
      actor.change('tax_forms', slip.id, { json_boxes: { ...slip.json_boxes, ...json_boxes }, status: 'draft' })
      logStep(actor, 't4', slip.id, 'Generated again')
    }
  }
}

function validate({ find, company }: StaffRequest, { employee_id, json_boxes: boxes }: StoredTaxForm) {
  const member = find('staff', employee_id)
  // A check that passes yields a falsy value, and the filter leaves only the messages. Separators
  // in the SIN do not matter, as only its digits are counted.
  const errors = [
    insuranceNumberOf(member).replace(/\D/g, '').length !== 9 && 'The SIN must have nine digits.',
    !member.province && 'The province of employment is missing.',
    !company.business_number && 'The business number is missing.',
    Number(boxes.box24) > Number(boxes.box14) && 'EI earnings exceed the employment income.',
  ].filter(Boolean)
  // Warnings do not touch valid, so a slip without income tax can still be issued.
  return { valid: !errors.length, errors, warnings: Number(boxes.box22) ? [] : ['No income tax was withheld.'] }
}

function yearSummary(request: StaffRequest): T4YearSummary {
  const slips = formsOf(request, 't4', request.params.year)
  // One slip that is not issued, a rejected one included, leaves the year uncertified. For a year
  // without slips every() is true, but at(-1) is undefined and so are both certified fields.
  const certified = slips.every(({ issued }) => issued) ? slips.at(-1)?.issued : null
  return {
    slip_count: slips.length,
    total_gross_pay: boxTotal(slips, 'box14'),
    total_tax: boxTotal(slips, 'box22'),
    total_cpp: boxTotal(slips, 'box16'),
    total_ei: boxTotal(slips, 'box18'),
    certified_by: certified?.by,
    certified_at: certified?.at,
  }
}

/**
 * Serves a single slip and a whole year alike. The name is the one stored on the slip, while the
 * SIN is looked up at the time of the export.
 */
function xmlAnswer({ find, company }: StaffRequest, slips: readonly StoredTaxForm[]) {
  const elements = slips.map(({ year, employee_id, employee_name, json_boxes }) =>
    xmlElement('T4Slip', {
      year,
      name: employee_name,
      sin: insuranceNumberOf(find('staff', employee_id)),
      ...json_boxes,
    }),
  )
  const employer = xmlElement('Employer', { name: company.name, bn: company.business_number })
  return fileAnswer('t4.xml', 'application/xml', [XML_HEAD, '<Return>', employer, ...elements, '</Return>'].join('\n'))
}

export function t4Routes(payroll: StaffRoutes, managers: StaffRoutes) {
  const one = '/yearend/t4/:id{[0-9]+}'
  // The digits-only patterns keep words such as "list" from being taken for an id or a year.
  const year = '/yearend/t4/:year{[0-9]+}'
  taxFormRoutes(payroll, managers, 't4')

  // A missing year becomes NaN, which equals no payroll's year, so nothing is generated.
  payroll.post('/yearend/t4/generate', (request) => generateSlips(request, Number(request.body.year)))
  payroll.get(one, (request) => findForm(request, 't4'))
  payroll.get('/yearend/t4/slip/:id/export-xml', (request) => xmlAnswer(request, [findForm(request, 't4')]))

  managers.get(`${year}/summary`, yearSummary)
  managers.get(`${year}/export-xml`, (request) => xmlAnswer(request, formsToFile(request, 't4', request.params.year)))
  managers.get(`${one}/validate`, (request) => validate(request, findForm(request, 't4')))

  managers.put(`${one}/update-status`, (request) => {
    const slip = findForm(request, 't4')
    // Only issuing needs a valid slip; approval and rejection go straight to setFormStatus, which
    // in turn lets only an approved slip be issued.
    if (request.body.status === 'issued' && !validate(request, slip).valid)
      refuse(422, 'This slip fails the CRA check.')
    return setFormStatus(request, slip, request.body.status)
  })

  managers.put<{ json_boxes: Boxes }>(`${one}/boxes`, (request) => {
    const { id, status } = findForm(request, 't4')
    const { json_boxes = {} } = request.body
    if (status === 'issued') refuse(409, 'An issued slip cannot be changed.')
    // "12.50" passes; -1 fails, and so does "abc", because NaN >= 0 is false. The key pattern also
    // shuts out W-2 keys such as box12_d.
    if (!Object.entries(json_boxes).every(([key, value]) => /^box\d+$/.test(key) && Number(value) >= 0))
      refuse(400, 'Every box must hold an amount of 0 or more.')
    logStep(request, 't4', id, 'Boxes edited')
    return request.change('tax_forms', id, { json_boxes })
  })
}
