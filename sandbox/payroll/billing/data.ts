import type { InvoiceLineItem, PayrollBillingInvoice, RecipientFields } from '@/payroll/billing/billingRecords'
import type { OfTenant } from '../../core/store'

export interface StoredRecipient extends OfTenant, Partial<RecipientFields> {}

/** `line_items` are the typed lines alone: the editor sends them back, and payroll's own lines are made anew on every save. */
export interface StoredInvoice extends OfTenant, PayrollBillingInvoice {
  payroll_lines: InvoiceLineItem[]
  /** The runs that it bills, so that no other invoice does. */
  billed_runs: string[]
  subtotal: number
  /** What the tax rate gave; a `tax_total` that comes back equal to it is not the manager's own. */
  calculated_tax: number
}

declare module '../../core/store' {
  interface Tables {
    billing_recipients: StoredRecipient
    billing_invoices: StoredInvoice
  }
}
