/*
 * Checks how invoice forms turn into request bodies and back, along with the rules for amounts,
 * due dates and offered recipients. Most cases build a form with the real helpers, change a few
 * fields and compare the outcome, so a changed default in those helpers can fail a test here too.
 * Dates are passed in as text, which keeps the results independent of the day of the run.
 */
import { expect, test } from 'vitest'
import { merged } from '@/core/merge/merged'
import { offeredRecipients } from './billingRecords'
import {
  changeLine,
  dueDateUnder,
  type InvoiceForm,
  invoiceBody,
  invoiceFormOf,
  lineOf,
  newInvoiceForm,
  withoutSums,
} from './invoiceForm'

const PROFILE = { name: 'Sunrise', business_number: '812', country_code: 'CA', province_code: 'ON' }

test('a simple invoice sends its described lines and tax rate, and nothing about payroll', () => {
  // Three cases in one: a description to be trimmed, an empty line to be dropped, and a line with
  // nothing but a description, which stays with quantity 1 and amount 0. In floating point 3 × 0.1
  // is 0.30000000000000004, so the expected 0.3 also proves rounding.
  const lines = [
    lineOf({ description: ' Day ', quantity: 3, unit_price: 0.1 }),
    lineOf(),
    lineOf({ description: 'Note' }),
  ]
  // 13% of 0.30 is 0.039, hence a tax of 0.04.
  const taxed = { ...newInvoiceForm('simple', PROFILE, 4), lines, tax_rate: 13, tax_total: 0.04 }
  // Leftovers of a payroll invoice: the fee must vanish from the body and the recruiters must
  // become an empty list.
  const form = { ...taxed, agency_fee_flat: 50, recruiter_ids: [2] }
  expect(invoiceBody(form, 'simple', PROFILE)).toEqual({
    billing_recipient_id: 4,
    currency: 'CAD',
    status: 'draft',
    auto_from_payroll: false,
    recruiter_ids: [],
    business_name: 'Sunrise',
    business_tax_id: '812',
    region: 'CA',
    business_address: { state: 'ON', country: 'CA' },
    tax_rate: 13,
    custom_fields: { tax_rate: 13 },
    tax_total: 0.04,
    discount_total: 0,
    line_items: [
      { description: 'Day', quantity: 3, unit_price: 0.1, amount: 0.3 },
      { description: 'Note', quantity: 1, unit_price: 0, amount: 0 },
    ],
  })
})

test('a tax that was set to 0 takes its rate along, which would bring it back', () => {
  // The form has a rate of 13 but no tax total set, so the rate must stay out of the body. One
  // line of 100 makes 13 the matching tax in the second check.
  const form = { ...newInvoiceForm('simple', PROFILE, 4), lines: [lineOf({ unit_price: 100 })], tax_rate: 13 }
  expect(invoiceBody(form, 'simple', PROFILE)).not.toHaveProperty('tax_rate')
  expect(invoiceBody({ ...form, tax_total: 13 }, 'simple', PROFILE)).toMatchObject({ tax_rate: 13, tax_total: 13 })
})

test('a loaded payroll invoice goes back with what it was generated from', () => {
  // The department comes as text and must go back as the number 2. The fee of 0 must survive,
  // which a test for truth would drop.
  const generated_from = { department_id: '2', breakdown_by_employee: true, agency_fee_percent: 0 }
  const body = invoiceBody(invoiceFormOf({ auto_from_payroll: true, generated_from }, PROFILE), 'payroll', PROFILE)
  expect(body).toMatchObject({
    auto_from_payroll: true,
    department_id: 2,
    breakdown_by_employee: true,
    agency_fee_percent: 0,
  })
  // The profile has a business number, yet a loaded invoice without a tax id does not take it
  // over.
  for (const name of ['agency_fee_flat', 'business_tax_id', 'custom_fields']) expect(body).not.toHaveProperty(name)
})

test.each([
  [20, 30],
  [18, 18],
  [null, null],
])('2 × 10 with the amount %s has the amount %s once the quantity is typed anew as 3', (amount, expected) => {
  const line = lineOf({ quantity: 2, unit_price: 10, amount })
  // Retyping passes through blank (null) and unreadable (NaN) before 3. The amount 20 equals 2 ×
  // 10, so it must still follow to 30 after those steps, whereas 18 was set by hand and null was
  // left blank, and both stay.
  expect([null, Number.NaN, 3].reduce((typed, quantity) => changeLine(typed, { quantity }), line).amount).toBe(expected)
})

test('a line whose price one person and whose quantity another has changed is billed as their product', () => {
  const withLine = (line: object) =>
    withoutSums({ ...invoiceFormOf({}, PROFILE), lines: [lineOf({ description: 'Day', ...line })] })
  // Ours changes the quantity to 4 and theirs the price to 500. The right amount, 4 × 500 = 2000,
  // is in neither version, so merging the amounts 1920 and 1500 could not produce it.
  const [shown, ours, theirs] = [
    { quantity: 3, unit_price: 480, amount: 1440 },
    { quantity: 4, unit_price: 480, amount: 1920 },
    { quantity: 3, unit_price: 500, amount: 1500 },
  ].map(withLine) as [InvoiceForm, InvoiceForm, InvoiceForm]
  expect(invoiceBody(merged(shown, ours, theirs), 'simple', PROFILE).line_items).toMatchObject([{ amount: 2000 }])
})

test.each([
  ['Net 15', '2025-01-20', '', '2025-02-04'],
  ['Net 7', '', '', '2025-03-12'],
  ['Net 30', '2025-01-20', '2025-01-25', '2025-01-25'],
  ['', '2025-01-20', '', ''],
])('"%s" from "%s" turns the due date "%s" into "%s"', (terms, issue_date, due_date, expected) => {
  // The last argument is the current day, which counts when the issue date is blank: 5 March plus
  // 7 days is 12 March. A due date already entered is kept, and without terms none is made up.
  expect(dueDateUnder(terms, { issue_date, due_date }, '2025-03-05')).toBe(expected)
})

test('the chosen recipient is offered whatever the search', () => {
  const recipients = [1, 2, 3, 4, 5, 6, 7].map((id) => ({ id, email: `Client${id}@x.test` }))
  // Recipient 1 is chosen because it lies outside the last five and does not match "client2", so
  // it can appear only by being the chosen one. The spaces and the small "c" check that the search
  // ignores both.
  const offered = (search: string) => offeredRecipients(recipients, search, 1).map(({ id }) => id)
  expect([offered(''), offered(' client2 ')]).toEqual([
    [7, 6, 5, 4, 3, 1],
    [2, 1],
  ])
})
