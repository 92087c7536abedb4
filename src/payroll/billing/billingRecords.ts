/*
 * Describes the billing records as the back end sends them and derives from them what the screens
 * show: the kind, the status colour, a client's name and the recipients on offer. Most fields of
 * an invoice may be missing or null, so the helpers settle on a fallback instead of failing. They
 * are pure functions and leave their arguments unchanged.
 */
import { matchesSearch } from '@/core/search'
import type { StatusColor } from '@/core/ui/StatusChip'

/** "payroll" invoices take their lines from finalized payroll; "simple" ones have only typed lines. */
export type InvoiceKind = 'payroll' | 'simple'

export const KIND_NAMES: Record<InvoiceKind, string> = { payroll: 'payroll billing', simple: 'simple' }

/**
 * Also the source of the `RecipientFields` type, so a field added here appears in the type as
 * well.
 */
export const EMPTY_RECIPIENT = {
  company_name: '',
  contact_name: '',
  email: '',
  phone: '',
  address_street: '',
  address_city: '',
  address_state: '',
  address_zip: '',
  address_country: '',
  tax_id: '',
  notes: '',
}

export type RecipientFields = typeof EMPTY_RECIPIENT

/** The client that is invoiced, never the tenant itself. */
export interface BillingRecipient extends Partial<RecipientFields> {
  id: number
}

/**
 * Amounts may be numbers or text, so convert them before calculating: "10" + 5 would give "105".
 */
type Figure = number | string | null

export interface InvoiceLineItem {
  description?: string
  quantity?: Figure
  unit_price?: Figure
  amount?: Figure
}

export interface PayrollBillingInvoice {
  id: number
  invoice_number?: string
  billing_recipient_id?: number | null
  billing_snapshot?: Partial<RecipientFields> | null
  auto_from_payroll?: boolean
  period_start?: string | null
  period_end?: string | null
  issue_date?: string | null
  due_date?: string | null
  created_at?: string
  created?: string
  currency?: string
  status?: string
  /**
   * Readers use `total ?? amount`: a total of 0 stands, and `amount` steps in when the total is
   * null or missing.
   */
  total?: Figure
  amount?: Figure
  notes?: string | null
  terms?: string | null
  business_name?: string | null
  business_tax_id?: string | null
  region?: string | null
  business_address?: Partial<
    Record<'street' | 'address_street' | 'city' | 'state' | 'province' | 'zip' | 'country', string>
  > | null
  sales_tax_rate?: Figure
  tax_total?: Figure
  discount_total?: Figure
  line_items?: InvoiceLineItem[] | null
  recruiter_ids?: number[] | null
  generated_from?: {
    department_id?: Figure
    breakdown_by_employee?: boolean
    agency_fee_percent?: Figure
    agency_fee_flat?: Figure
  } | null
  custom_fields?: { tax_rate?: Figure; payment_terms?: string; po_number?: string } | null
}

/**
 * An invoice without the flag counts as simple.
 */
export const kindOf = (invoice: PayrollBillingInvoice): InvoiceKind =>
  invoice.auto_from_payroll ? 'payroll' : 'simple'

const STATUS_COLORS: Record<string, StatusColor> = {
  paid: 'success',
  settled: 'success',
  issued: 'info',
  pending: 'info',
  void: 'warning',
  refunded: 'warning',
}

/**
 * "Paid" is looked up as "paid" and gives 'success'. A status outside the table, such as "draft",
 * gets 'default'.
 */
export const invoiceStatusColor = (status?: string) => STATUS_COLORS[status?.toLowerCase() ?? ''] ?? 'default'

/**
 * `||` rather than `??`, so a blank company name gives way to the contact and then to the email.
 * The result can still be empty, and callers supply their own last resort.
 */
export const recipientName = (recipient?: Partial<RecipientFields> | null) =>
  recipient?.company_name || recipient?.contact_name || recipient?.email

/** Those that match a search, else the last five, newest first. The chosen one is always among them. */
export function offeredRecipients(recipients: readonly BillingRecipient[], search: string, chosenId: number | '') {
  const matches = ({ company_name, contact_name, email }: BillingRecipient) =>
    matchesSearch(search, company_name, contact_name, email)
  // `slice` makes a copy, so `reverse` does not disturb the cached list. Ids 1 to 7 give 7, 6, 5,
  // 4, 3, which is newest first as long as the list arrives oldest first.
  const offered = search.trim() ? recipients.filter(matches) : recipients.slice(-5).reverse()
  // The Set drops the second mention of a chosen recipient that was already offered. Otherwise the
  // chosen one is added at the end, and with nothing chosen no id matches.
  return [...new Set([...offered, ...recipients.filter(({ id }) => id === chosenId)])]
}
