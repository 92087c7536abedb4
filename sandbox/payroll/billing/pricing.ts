/*
 * Turns what the invoice editor asks for into a priced, stored invoice. saveInvoice checks the
 * request, has price work out lines and totals, refuses payroll that another invoice bills, and
 * then writes the row. Payroll lines come from payrollsToBill through inCurrency to payrollLines,
 * unless an issued invoice can keep the ones it has. The refusals come before the write, so a
 * refused save leaves the stored invoices as they were. price itself writes nothing, which lets it
 * serve a preview too.
 */
import type { InvoiceLineItem } from '@/payroll/billing/billingRecords'
import type { InvoiceBody } from '@/payroll/billing/invoiceForm'
import { amountOf } from '@/payroll/common/payrollRecord'
import { groupBy, only, round, sum, within } from '../../core/lists'
import { refuse } from '../../core/session'
import { currencyOf, type FinalizedPayroll, type Tenant } from '../data'
import { latestPayrolls, totalOf } from '../ledger'
import type { StoredInvoice } from './data'

export type Asked = Partial<InvoiceBody>

const SNAPSHOT_FIELDS = [
  'company_name',
  'contact_name',
  'email',
  'address_street',
  'address_city',
  'address_state',
  'address_zip',
  'address_country',
] as const

/**
 * Names a run by person and dates and not by row id, so a corrected version has the same key and
 * still counts as billed.
 */
const runKey = ({ employee_id, start_date, end_date }: FinalizedPayroll) => `${employee_id} ${start_date} ${end_date}`

const lineOf = (description: string, amount: number): InvoiceLineItem => ({
  description,
  quantity: 1,
  unit_price: amount,
  amount,
})

function figureOf(asked: Asked, name: 'agency_fee_percent' | 'agency_fee_flat' | 'tax_rate'): number {
  // A missing figure counts as 0. Text that is no number becomes NaN, fails the comparison and is
  // refused like a negative figure.
  const figure = Number(asked[name] ?? 0)
  return figure >= 0 ? figure : refuse(400, { error: `invalid_${name}` })
}

function payrollsToBill(tenant: Tenant, { period_start: from, period_end: to, department_id, recruiter_ids }: Asked) {
  // The filter's name goes into the error, so the answer tells which of the three steps below left
  // no rows.
  const some = (rows: FinalizedPayroll[], filter: string) =>
    rows.length ? rows : refuse(400, { error: `no_finalized_payroll_rows_for_${filter}` })
  if (!from || !to) refuse(400, 'Choose the start and the end of the period.')
  // Membership is read from the staff rows as they stand, so someone who has moved is billed under
  // the present department.
  const department = new Set(
    tenant.rows('staff', (member) => member.department_id === department_id).map(({ id }) => id),
  )
  const inPeriod = some(
    latestPayrolls(tenant, (row) => within(row.start_date, from) && within(row.end_date, from, to)),
    'period',
  )
  const inDepartment = some(
    inPeriod.filter((row) => !department_id || department.has(row.employee_id)),
    'department',
  )
  return some(
    inDepartment.filter((row) => !recruiter_ids?.length || recruiter_ids.includes(row.employee_id)),
    'recruiters',
  )
}

/** One invoice has one currency: whoever is paid in another is billed on an invoice of their own. */
function inCurrency(rows: FinalizedPayroll[], { currency, recruiter_ids }: Asked) {
  const wanted = currency?.toUpperCase()
  const isOther = (row: FinalizedPayroll) => Boolean(wanted) && currencyOf(row) !== wanted
  const other = rows.find(isOther)
  const others = other && `${other.employee_name} is paid in ${currencyOf(other)}, and this invoice is in ${wanted}.`
  const own = rows.filter((row) => !isOther(row))
  // Rows in another currency are left out quietly only when nobody was named and some rows remain.
  // With two people paid in CAD and one in USD, a CAD invoice for everyone bills the two, but one
  // that names all three is refused.
  return others && (recruiter_ids?.length || !own.length) ? refuse(400, others) : own
}

function payrollLines(rows: readonly FinalizedPayroll[], asked: Asked): InvoiceLineItem[] {
  const gross = totalOf(rows, 'gross_pay')
  const percent = figureOf(asked, 'agency_fee_percent')
  const services = asked.breakdown_by_employee
    ? [...groupBy(rows, (row) => row.employee_id).values()].map((own) =>
        lineOf(`Workforce services: ${own[0]?.employee_name}`, totalOf(own, 'gross_pay')),
      )
    : [lineOf('Workforce services (gross payroll)', gross)]
  // The percentage is taken once from the whole gross, even when services are split by employee:
  // 12.5% of 2000 is one line of 250. Fees of 0 are dropped below, while service lines stay.
  const fees = [
    lineOf(`Outsourcing & management fee (${percent}%)`, round((gross * percent) / 100)),
    lineOf('Outsourcing & management fee (flat)', figureOf(asked, 'agency_fee_flat')),
  ]
  return [...services, ...fees.filter(({ amount }) => amount)]
}

/**
 * Saved as generated_from, so that a later save can tell whether its payroll lines would follow
 * from the same choices.
 */
const ORIGIN = ['department_id', 'breakdown_by_employee', 'agency_fee_percent', 'agency_fee_flat'] as const

/** What the lines from payroll follow from, besides payroll itself. */
const originOf = (invoice: Asked | StoredInvoice, generated: Asked | StoredInvoice['generated_from']) =>
  JSON.stringify([
    ...[invoice.auto_from_payroll, invoice.period_start, invoice.period_end, invoice.currency],
    invoice.recruiter_ids ?? [],
    ...ORIGIN.map((name) => generated?.[name] || null),
  ])

/** An issued invoice keeps its lines until somebody asks for others, whatever has become of its payrolls. */
function billedPayroll(tenant: Tenant, asked: Asked, stored?: StoredInvoice) {
  if (!asked.auto_from_payroll) return { payroll_lines: [], billed_runs: [] }
  // originOf turns missing, empty and 0 choices into null, so a fee of 0 equals a fee left out. On
  // a match the stored lines and runs are used without reading payroll; a draft is worked out anew
  // each time.
  if (stored?.status === 'issued' && originOf(stored, stored.generated_from) === originOf(asked, asked))
    return only(stored, ['payroll_lines', 'billed_runs'])
  const rows = inCurrency(payrollsToBill(tenant, asked), asked)
  return { payroll_lines: payrollLines(rows, asked), billed_runs: rows.map(runKey) }
}

/** An invoice's lines and totals. `stored` is the invoice as it was before this edit. */
export function price(tenant: Tenant, asked: Asked, stored?: StoredInvoice) {
  const { payroll_lines, billed_runs } = billedPayroll(tenant, asked, stored)
  const line_items = asked.line_items ?? []
  const subtotal = round(sum<InvoiceLineItem>([...payroll_lines, ...line_items], ({ amount }) => amountOf(amount)))
  const discount_total = amountOf(asked.discount_total)
  // A negative subtotal sets the limit at 0, so credits alone leave no room for a discount.
  if (discount_total > Math.max(0, subtotal)) refuse(400, 'The discount is greater than the subtotal.')
  const calculated_tax = round(((subtotal - discount_total) * figureOf(asked, 'tax_rate')) / 100)
  // The editor may send back the tax it was shown, which must not freeze it. With 50 stored as 5%
  // of 1000 and a new subtotal of 1200, a returned 50 counts as untouched and the tax becomes 60;
  // a typed 55 stays 55.
  const typedTax = asked.tax_total === stored?.calculated_tax ? 0 : amountOf(asked.tax_total)
  const tax_total = typedTax || calculated_tax
  const total = round(subtotal - discount_total + tax_total)
  return {
    payroll_lines,
    line_items,
    billed_runs,
    subtotal,
    discount_total,
    calculated_tax,
    tax_total,
    total,
  }
}

/**
 * ownId lets an invoice keep its own runs when it is saved again; a new invoice has none and is
 * compared with every stored one.
 */
function refuseDoubleBilling({ rows }: Tenant, runs: readonly string[], ownId?: number) {
  const asked = new Set(runs)
  const [other] = rows(
    'billing_invoices',
    ({ id, billed_runs }) => id !== ownId && billed_runs.some((run) => asked.has(run)),
  )
  if (other) refuse(409, `Some of this payroll is already billed on ${other.invoice_number}.`)
}

export function saveInvoice(tenant: Tenant, asked: Asked, today: string, stored?: StoredInvoice): StoredInvoice {
  if (!asked.billing_recipient_id) refuse(400, 'Choose a billing recipient.')
  // A missing status is read as empty text and refused too.
  if (stored && !['draft', 'issued'].includes(stored.status ?? ''))
    refuse(409, `A ${stored.status} invoice cannot be changed.`)
  const recipient = tenant.find('billing_recipients', asked.billing_recipient_id)
  const priced = price(tenant, asked, stored)
  if (!priced.payroll_lines.length && !priced.line_items.length) refuse(400, 'An invoice needs at least one line.')
  refuseDoubleBilling(tenant, priced.billed_runs, stored?.id)

  // Named one by one, so that a field that the editor left out is emptied.
  const { period_start, period_end, due_date, notes, terms, custom_fields, business_name, business_tax_id, region } =
    asked
  // The recipient's details are copied at each save, so the invoice keeps them when the recipient
  // changes later. The issue date, once set, survives an edit that leaves it out.
  const fields = {
    ...{ period_start, period_end, due_date, notes, terms, custom_fields, business_name, business_tax_id, region },
    ...only(asked, ['currency', 'status', 'auto_from_payroll', 'business_address', 'recruiter_ids', 'sales_tax_rate']),
    ...priced,
    billing_recipient_id: recipient.id,
    billing_snapshot: only(recipient, SNAPSHOT_FIELDS),
    issue_date: asked.issue_date || stored?.issue_date || today,
    generated_from: only(asked, ORIGIN),
  }
  // The number needs the id, which a new invoice has only after it is added, so the row is written
  // twice: id 7 gives INV-1007.
  const { id } = stored ?? tenant.add('billing_invoices', fields)
  return tenant.change('billing_invoices', id, { ...fields, invoice_number: `INV-${1000 + id}` })
}
