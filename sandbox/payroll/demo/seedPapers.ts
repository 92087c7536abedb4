// What the demo's finalized payroll has led to: year-end forms and invoices.
import { paidUntil, prefilledRoe } from '@/payroll/year_end/roe/recordOfEmployment'
import { CHAIN_ID, SUNRISE_ID } from '../../business/companies'
import { tenantTables } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { daysLater } from '../../core/zoneDay'
import { saveInvoice } from '../billing/pricing'
import { latestPayrolls, newestFirst } from '../ledger'
import type { Actor, StoredTaxForm } from '../year_end/data'
import { createRoe, decideRoe, roeSummary } from '../year_end/roeRoutes'
import { generateSlips } from '../year_end/t4Routes'
import { addForm, americanPayrolls, formsOf, setFormStatus, w2BoxesOf } from '../year_end/taxForms'

const [AMIRA, JUN, THEO, VICTOR] = [4, 5, 7, 13]

/**
 * Stands in for the signed-in manager that the year-end and billing functions expect. Passing
 * `now` lets the demo act at an earlier moment; otherwise it is the backend's present time.
 */
function managerOf(backend: Backend, companyId: number, now = backend.now().toISO() ?? ''): Actor {
  const tenant = tenantTables(backend, companyId)
  const [me = refuse(404, 'A demo tenant has a manager.')] = tenant.rows('staff', ({ is_manager }) => is_manager)
  return { ...tenant, me, now }
}

/**
 * Approval comes first, and the form it returns is the one that is then issued.
 */
const issue = (actor: Actor, form: StoredTaxForm) =>
  setFormStatus(actor, setFormStatus(actor, form, 'approved'), 'issued')

/**
 * Newest first matters to the callers: `addRoe` reads the first row as the last payroll, and the
 * invoices pick theirs by position.
 */
const payOf = (actor: Actor, employeeId: number) =>
  latestPayrolls(actor, (row) => row.employee_id === employeeId).sort(newestFirst)

/**
 * The values given here override the prefilled ones. The last day is the end of the newest
 * payroll, or today if there is none, and hours and pay fall back to 0 when nothing was paid until
 * then.
 */
function addRoe(actor: Actor, id: number, reason: string) {
  const prefilled = prefilledRoe(actor.find('staff', id), roeSummary(actor, id))
  const payslips = payOf(actor, id)
  const last_day = payslips[0]?.end_date ?? actor.now.slice(0, 10)
  const { hours = 0, pay = 0 } = paidUntil(last_day, payslips) ?? {}
  return createRoe(actor, { ...prefilled, hours, pay, last_day, reason }).id
}

/** Last year is closed. This year's slips are under way, and its W-2 is still to be made. */
export function seedSunriseForms(backend: Backend) {
  const { year } = backend.now()
  // Last year's forms are made by an actor whose time is 1 January of this year, not today.
  const closing = managerOf(backend, SUNRISE_ID, `${year}-01-01T00:00:00Z`)
  generateSlips(closing, year - 1)
  // The slips have to be generated before this loop, which reads them back from the store.
  for (const slip of formsOf(closing, 't4', year - 1)) issue(closing, slip)
  for (const { id } of closing.rows('staff', ({ country }) => country === 'USA')) {
    const json_boxes = w2BoxesOf(americanPayrolls(closing, year - 1, id))
    // An employee without an amount in box 1 for that year gets no W-2.
    if (json_boxes.box1) issue(closing, addForm(closing, { type: 'w2', employee_id: id, year: year - 1, json_boxes }))
  }

  const maya = managerOf(backend, SUNRISE_ID)
  generateSlips(maya, year)
  // Slips of the other employees keep the status with which they were generated, so the demo shows
  // several stages side by side.
  for (const slip of formsOf(maya, 't4', year)) {
    if (slip.employee_id === VICTOR) issue(maya, slip)
    if (slip.employee_id === AMIRA) setFormStatus(maya, slip, 'approved')
    if (slip.employee_id === JUN) setFormStatus(maya, slip, 'rejected')
  }
  decideRoe(maya, addRoe(maya, VICTOR, 'Quit'), 'approved')
  decideRoe(maya, addRoe(maya, AMIRA, 'Leave of absence'), 'approved')
  decideRoe(maya, addRoe(maya, JUN, 'Illness or injury'), 'rejected', 'Rejected by manager')
  // This one is left undecided, unlike the three before it.
  addRoe(maya, THEO, 'Parental leave')
}

export const seedChainSlips = (backend: Backend) => generateSlips(managerOf(backend, CHAIN_ID), backend.now().year)

/** Theo was lent to a hotel's spa for three periods; the newest periods are left to be billed. */
export function seedSunriseInvoices(backend: Backend) {
  const maya = managerOf(backend, SUNRISE_ID)
  // Returns the new recipient's id, which the invoices need, so recipients are added before them.
  const recipient = (company_name: string, contact_name: string, email: string) =>
    maya.add('billing_recipients', { company_name, contact_name, email }).id
  const hotel = recipient('Lakeshore Grand Hotel', 'Celia Fontaine', 'accounts@lakeshore-grand.test')
  const studio = recipient('Northlight Film Studio', 'Owen Marsh', 'billing@northlight.test')
  const business_address = { street: '48 Harbour Lane', city: 'Toronto', state: 'ON', zip: 'M5J 2N8', country: 'CA' }
  const sender = { business_name: 'Sunrise Studio', business_address, business_tax_id: '812345678', currency: 'CAD' }

  // Skips the three newest payrolls, takes the next three and turns them round to run from oldest
  // to newest. The oldest thus becomes the paid invoice and the newest the draft; with fewer
  // payrolls there are fewer invoices.
  const periods = payOf(maya, THEO).slice(3, 6).reverse()
  for (const [index, { start_date, end_date }] of periods.entries()) {
    const asked = {
      ...sender,
      billing_recipient_id: hotel,
      status: ['paid', 'issued', 'draft'][index],
      auto_from_payroll: true,
      period_start: start_date,
      period_end: end_date,
      due_date: daysLater(end_date, 37),
      recruiter_ids: [THEO],
      agency_fee_percent: 20,
    }
    // The day passed is a week after the period's end, so the due date, 37 days after that end,
    // falls 30 days later.
    saveInvoice(maya, asked, daysLater(end_date, 7))
  }

  // The amount is written out and not derived here: 3 × 480 = 1,440. Change the three together.
  const line_items = [{ description: 'Hair and make-up on set, per day', quantity: 3, unit_price: 480, amount: 1440 }]
  const onSet = { ...sender, billing_recipient_id: studio, status: 'issued', line_items, tax_rate: 13 }
  saveInvoice(
    maya,
    { ...onSet, custom_fields: { tax_rate: 13, po_number: 'NL-2207' } },
    daysLater(maya.now.slice(0, 10), -9),
  )
}
