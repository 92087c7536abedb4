// The invoice editor's values: where they start from, and the request that they become.
import { addDays, todayIn } from '@/core/dates/formatDate'
import { toCents } from '@/core/money/cents'
import { currencyFromRecord } from '@/core/money/currency'
import type { CompanyProfile } from '@/settings/shared/companyProfile'
import { twoDecimals } from '../common/payrollFormat'
import { type InvoiceKind, type InvoiceLineItem, kindOf, type PayrollBillingInvoice } from './billingRecords'

const PAYROLL_NOTES =
  'Workforce services reflect gross payroll for the selected period. Outsourcing & management fees cover coordination, payroll processing, and workforce management.'

/**
 * The empty text is tested before conversion because Number('') is 0, which would turn an emptied
 * field into a typed zero. Text that is no number becomes NaN.
 */
const numberOrNull = (value: unknown) => (value === null || value === undefined || value === '' ? null : Number(value))

/**
 * Called without an item it gives the blank line: quantity 1, with price and amount null. A null
 * amount means that nobody has set one, and a stored 0 is kept apart from it.
 */
export const lineOf = (item: InvoiceLineItem = {}) => ({
  description: item.description ?? '',
  quantity: numberOrNull(item.quantity ?? 1),
  unit_price: numberOrNull(item.unit_price),
  amount: numberOrNull(item.amount),
})

export type InvoiceLine = ReturnType<typeof lineOf>

/**
 * The product goes through cents, so that 2 × 25 gives 50 and comparisons are made on cent
 * amounts. A null quantity counts as 1 and a null price as 0, as in lineItemsOf.
 */
const productOf = ({ quantity, unit_price }: InvoiceLine) => toCents((quantity ?? 1) * (unit_price ?? 0)) / 100

/**
 * A null amount is not a product, even where the product is 0. Object.is holds NaN equal to
 * itself, which === would not.
 */
const isProduct = (line: InvoiceLine) => Object.is(line.amount, productOf(line))

/** An amount that was quantity times price goes on being that; any other amount is somebody's own, and stays. */
export function changeLine(line: InvoiceLine, changes: Partial<InvoiceLine>): InvoiceLine {
  const changed = { ...line, ...changes }
  // The test is on the line before the change: 2 × 25 with amount 50 becomes 75 when the quantity
  // turns 3, but an amount of 60 stays 60. An amount among the changes wins, even null.
  return !('amount' in changes) && isProduct(line) ? { ...changed, amount: productOf(changed) } : changed
}

/**
 * An empty stored text falls through to the profile because of ||. The tax id has no such
 * fallback, so newInvoiceForm has to pass the profile's number itself.
 */
function businessOf(invoice: Partial<PayrollBillingInvoice>, profile: CompanyProfile) {
  const address = invoice.business_address
  return {
    business_name: invoice.business_name || profile.name || profile.company_name || '',
    business_tax_id: invoice.business_tax_id ?? '',
    business_region: invoice.region || profile.country_code || profile.province_code || '',
    business_address_street: address?.street || address?.address_street || profile.address_street || '',
    business_address_city: address?.city || profile.address_city || '',
    business_address_state: address?.state || address?.province || profile.address_state || profile.province_code || '',
    business_address_zip: address?.zip || profile.address_zip || '',
    business_address_country: address?.country || profile.country_code || '',
  }
}

/**
 * Copes with a partly filled invoice: missing texts become '', missing numbers null, and a missing
 * list of lines one blank line. Missing tax and discount totals start at 0, since a null tax_total
 * asks withRatedTax to work it out.
 */
export function invoiceFormOf(invoice: Partial<PayrollBillingInvoice>, profile: CompanyProfile) {
  // Both nested records may be missing. Their values are laid flat in the form, and invoiceBody
  // puts the custom ones back under custom_fields.
  const { generated_from: generation, custom_fields: custom } = invoice
  return {
    ...businessOf(invoice, profile),
    billing_recipient_id: invoice.billing_recipient_id ?? ('' as const),
    period_start: invoice.period_start ?? '',
    period_end: invoice.period_end ?? '',
    issue_date: invoice.issue_date ?? '',
    due_date: invoice.due_date ?? '',
    currency: invoice.currency || 'USD',
    status: invoice.status || 'draft',
    auto_from_payroll: Boolean(invoice.auto_from_payroll),
    notes: invoice.notes ?? '',
    terms: invoice.terms ?? '',
    sales_tax_rate: numberOrNull(invoice.sales_tax_rate),
    tax_total: numberOrNull(invoice.tax_total ?? 0),
    discount_total: numberOrNull(invoice.discount_total ?? 0),
    lines: invoice.line_items?.length ? invoice.line_items.map(lineOf) : [lineOf()],
    recruiter_ids: Array.isArray(invoice.recruiter_ids) ? invoice.recruiter_ids : [],
    department_id: numberOrNull(generation?.department_id),
    breakdown_by_employee: Boolean(generation?.breakdown_by_employee),
    agency_fee_percent: numberOrNull(generation?.agency_fee_percent),
    agency_fee_flat: numberOrNull(generation?.agency_fee_flat),
    tax_rate: numberOrNull(custom?.tax_rate),
    po_number: custom?.po_number ?? '',
    payment_terms: custom?.payment_terms ?? '',
  }
}

export type InvoiceForm = ReturnType<typeof invoiceFormOf>

/** Begins as was agreed with the recipient, by their latest invoice of this kind. One's own details are the profile's. */
export function newInvoiceForm(
  kind: InvoiceKind,
  profile: CompanyProfile,
  recipientId?: number,
  invoices: readonly PayrollBillingInvoice[] = [],
): InvoiceForm {
  // The highest id counts as the latest. Filtering first makes a new array, so the sort does not
  // reorder the caller's list.
  const [latest] = invoices
    .filter((one) => one.billing_recipient_id === recipientId && kindOf(one) === kind)
    .sort((one, other) => other.id - one.id)
  // Without an earlier invoice the names not given here are undefined, and invoiceFormOf puts its
  // defaults in their place.
  const { currency, notes, terms, sales_tax_rate, recruiter_ids, generated_from, custom_fields } = latest ?? {
    currency: currencyFromRecord(profile),
    notes: kind === 'payroll' ? PAYROLL_NOTES : '',
  }
  // Lines, dates, status and totals are not taken over, so a new invoice starts as a draft with
  // one blank line and no discount.
  const agreed = { currency, notes, terms, sales_tax_rate, recruiter_ids, generated_from, custom_fields }
  const form = invoiceFormOf(
    {
      ...agreed,
      billing_recipient_id: recipientId,
      auto_from_payroll: kind === 'payroll',
      business_tax_id: profile.business_number,
    },
    profile,
  )
  // The form has no issue date yet, so terms that were taken over count from today.
  return withDueByTerms(form)
}

export const PAYMENT_TERM_DAYS: Record<string, number> = { 'Net 7': 7, 'Net 15': 15, 'Net 30': 30 }

/** Payment terms fill an empty due date, and never change one that somebody has chosen. */
export function dueDateUnder(terms: string, form: Pick<InvoiceForm, 'issue_date' | 'due_date'>, today: string) {
  // Terms that are not in the table, the empty text included, give undefined and so no due date.
  // Net 30 from 2027-01-05 gives 2027-02-04.
  const days = PAYMENT_TERM_DAYS[terms]
  return form.due_date || (days ? addDays(form.issue_date || today, days) : '')
}

export const withDueByTerms = (form: InvoiceForm): InvoiceForm => ({
  ...form,
  due_date: dueDateUnder(form.payment_terms, form, todayIn()),
})

/** For terms that may change: a due date that they gave goes with them. */
export const withoutDueByTerms = (form: InvoiceForm): InvoiceForm => {
  // Works out what the terms would give if no date were set, and compares. The form must still
  // hold the old terms and issue date here, or a date they gave would pass for a chosen one. Net 7
  // from 2027-01-05 gives 2027-01-12, and just that date is emptied.
  const isGiven = form.due_date === withDueByTerms({ ...form, due_date: '' }).due_date
  return isGiven ? { ...form, due_date: '' } : form
}

const TAX_LABELS: Record<string, { number: string; rate: string }> = {
  CA: { number: 'GST/HST #', rate: 'GST/HST rate (%)' },
  US: { number: 'EIN (optional)', rate: 'Sales tax rate (%)' },
}

/**
 * The keys are upper-case, so 'ca' finds the Canadian labels too; a country without an entry gets
 * neutral ones.
 */
export const taxLabelsOf = (country: string) =>
  TAX_LABELS[country.toUpperCase()] ?? { number: 'Tax ID', rate: 'Tax rate (%)' }

/** The fields that hold something: the others are left out of a request. */
const filled = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => (value ?? '') !== '')) as Partial<Fields>

/** A line that holds nothing is none. */
const lineItemsOf = (lines: readonly InvoiceLine[]) =>
  lines
    .filter((line) => line.description.trim() || (line.amount ?? productOf(line)))
    .map((line) => ({
      description: line.description.trim(),
      quantity: line.quantity ?? 1,
      unit_price: line.unit_price ?? 0,
      amount: line.amount ?? productOf(line),
    }))

/** The line that lacks its description, and what to say of it. */
export function unnamedLine(lines: readonly InvoiceLine[], kind: InvoiceKind) {
  const unnamed = lines.filter(({ description }) => !description.trim())
  // This also holds for an empty list, where both lengths are 0 and the returned line is
  // undefined.
  if (kind === 'simple' && unnamed.length === lines.length)
    return { line: lines[0], problem: 'Add at least one line item with a description for a simple invoice.' }
  // A nameless line matters only if it bears money: one of 1 × 50 with a null amount counts as 50
  // and is reported, while a blank one is passed over and later dropped by lineItemsOf.
  const line = unnamed.find((item) => item.amount ?? productOf(item))
  const amount = twoDecimals(line?.amount ?? (line && productOf(line)))
  // The result is undefined when no line is at fault, and the amount worked out above is then not
  // used.
  return line && { line, problem: `Say what the line item of ${amount} is for, or remove it.` }
}

/**
 * Summing whole cents keeps fractions from drifting: 0.1 and 0.2 are added as 10 and 20 and give
 * 0.3. An empty list gives 0.
 */
export const subtotalOf = (items: readonly { amount: number }[]) =>
  items.reduce((cents, { amount }) => cents + toCents(amount), 0) / 100

/** What the tax rate gives on the typed lines. */
export const taxByRate = ({
  lines,
  discount_total,
  tax_rate,
}: Pick<InvoiceForm, 'lines' | 'discount_total' | 'tax_rate'>) =>
  toCents(((subtotalOf(lineItemsOf(lines)) - (discount_total || 0)) * (tax_rate || 0)) / 100) / 100

/** For joining two people's changes: amounts that follow from other fields, and a tax total from its rate, go on doing so. */
export const withoutSums = (form: InvoiceForm): InvoiceForm => ({
  ...form,
  lines: form.lines.map((line) => (isProduct(line) ? { ...line, amount: null } : line)),
  tax_total: form.tax_total === taxByRate(form) ? null : form.tax_total,
})

/**
 * The counterpart of withoutSums for the tax. Only null is replaced, so a typed 0 stays; null line
 * amounts need no such step, as lineItemsOf fills them.
 */
export const withRatedTax = (form: InvoiceForm): InvoiceForm =>
  form.tax_total === null ? { ...form, tax_total: taxByRate(form) } : form

/**
 * A null tax_total goes out as 0, so withRatedTax has to come first where the rate should decide.
 */
export function invoiceBody(form: InvoiceForm, kind: InvoiceKind, profile: CompanyProfile) {
  const { period_start, period_end, department_id, breakdown_by_employee, agency_fee_percent, agency_fee_flat } = form
  const { issue_date, due_date, notes, terms, business_name, business_tax_id, po_number, sales_tax_rate } = form
  const isPayroll = kind === 'payroll'
  // Beside a rate, a tax of 0 would count as one that was not typed.
  const isTaxWaived = !form.tax_total && taxByRate(form) !== 0
  // With 200 on the lines, a rate of 13 and a tax total of 0, the rate would give 26, so the rate
  // is left out and the 0 stands.
  const tax_rate = isPayroll || isTaxWaived ? null : form.tax_rate
  // These are the names that invoiceFormOf reads back from custom_fields. The payment terms are
  // sent nowhere else.
  const custom = filled({ tax_rate, payment_terms: form.payment_terms, po_number })
  const region = form.business_region || profile.country_code || profile.province_code
  // Spreading false adds nothing, so a simple invoice has no period or fee keys at all, rather
  // than empty ones.
  return {
    billing_recipient_id: form.billing_recipient_id,
    currency: form.currency || 'USD',
    status: form.status || 'draft',
    auto_from_payroll: isPayroll && form.auto_from_payroll,
    recruiter_ids: isPayroll ? form.recruiter_ids : [],
    ...(isPayroll && { period_start, period_end, breakdown_by_employee }),
    ...(isPayroll && filled({ department_id, agency_fee_percent, agency_fee_flat })),
    ...filled({ issue_date, due_date, notes, terms, business_name, business_tax_id, region }),
    ...filled({ tax_rate, po_number, sales_tax_rate }),
    ...(Object.keys(custom).length > 0 && { custom_fields: custom }),
    business_address: filled({
      street: form.business_address_street,
      city: form.business_address_city,
      state: form.business_address_state,
      zip: form.business_address_zip,
      country: form.business_address_country || profile.country_code || '',
    }),
    tax_total: form.tax_total ?? 0,
    discount_total: form.discount_total ?? 0,
    line_items: lineItemsOf(form.lines),
  }
}

export type InvoiceBody = ReturnType<typeof invoiceBody>
