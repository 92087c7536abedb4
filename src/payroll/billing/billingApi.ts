import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { errorMessage, isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { listIn } from '@/core/http/listIn'
import { downloadFile } from '../common/payrollFiles'
import type { BillingRecipient, InvoiceKind, PayrollBillingInvoice, RecipientFields } from './billingRecords'
import type { InvoiceBody } from './invoiceForm'

const INVOICES = '/manager/payroll-billing-invoices'
const RECIPIENTS = '/manager/billing-recipients'
const NO_PAYROLL = 'No finalized payroll rows for the selected period.'
const MAY_EXIST = 'No answer came, so the invoice may have been created. Check the list before you create it again.'

const invoiceErrorMessages: Record<string, string> = {
  no_finalized_payroll_rows_for_period: NO_PAYROLL,
  no_finalized_payroll_rows_for_region: 'No finalized payroll rows for the selected region.',
  no_finalized_payroll_rows_for_department: 'No finalized payroll rows for the selected department.',
  no_finalized_payroll_rows_for_recruiters: 'No finalized payroll rows for the selected recruiters.',
  no_finalized_payroll_rows_for_filters: 'No finalized payroll rows for the selected filters.',
  invalid_agency_fee_percent: 'Agency fee percent must be a valid number.',
  invalid_agency_fee_flat: 'Admin / management fee must be a valid number.',
  invalid_tax_rate: 'Tax rate must be a valid number.',
}

/** For a request's `catch`: the failure in words, where the back end answers with a code. */
const toldAs = (fallback: string) => (error: unknown) => {
  const said = errorMessage(error, fallback, ['error', 'displayMessage', 'transport'])
  throw new UserError(invoiceErrorMessages[said] ?? said)
}

export const invoicesQuery = queryOptions({
  queryKey: ['billing-invoices'],
  queryFn: async () => listIn<PayrollBillingInvoice>((await apiClient.get(INVOICES)).data, 'invoices'),
})

export const recipientsQuery = queryOptions({
  queryKey: ['billing-recipients'],
  queryFn: async () => listIn<BillingRecipient>((await apiClient.get(RECIPIENTS)).data, 'recipients'),
})

/** The whole record of a listed invoice; null for a new one. */
export const invoiceDetailsQuery = (listed: PayrollBillingInvoice | null) =>
  queryOptions({
    queryKey: ['billing-invoice', listed?.id],
    async queryFn() {
      if (!listed) return null
      const { data } = await apiClient.get<{ invoice?: PayrollBillingInvoice }>(`${INVOICES}/${listed.id}`)
      return data?.invoice ?? listed
    },
  })

/** An invoice with automatic lines is saved only when its period has something to bill. */
export async function savePayrollBillingInvoice(body: InvoiceBody, kind: InvoiceKind, id?: number) {
  if (kind === 'simple' && !body.line_items.length)
    throw new UserError('Add at least one line item with a description for a simple invoice.')
  if (body.auto_from_payroll) {
    const preview = await apiClient
      .post<{ subtotal?: unknown }>(`${INVOICES}/preview`, body)
      .catch(toldAs('Preview failed.'))
    if (!Number(preview.data?.subtotal)) throw new UserError(NO_PAYROLL)
  }
  const saving = id ? apiClient.put(`${INVOICES}/${id}`, body) : apiClient.post(INVOICES, body)
  await saving.catch((error) => {
    // An update can be repeated without harm; a second creation would bill the client twice.
    if (!id && isOutcomeUnknown(error)) throw new UserError(MAY_EXIST)
    toldAs('Failed to create invoice.')(error)
  })
}

export const deletePayrollBillingInvoice = (id: number) => apiClient.delete(`${INVOICES}/${id}`)

export const downloadInvoicePdf = (id: number) =>
  downloadFile(`${INVOICES}/${id}/pdf`, `payroll-billing-invoice-${id}.pdf`).catch(toldAs('Failed to download PDF.'))

export async function saveBillingRecipient(fields: RecipientFields) {
  if (![fields.company_name, fields.contact_name, fields.email].some((text) => text.trim()))
    throw new UserError('Please enter a company, contact, or email.')
  const { data } = await apiClient
    .post<{ recipient?: BillingRecipient; billing_recipient?: BillingRecipient }>(RECIPIENTS, fields)
    .catch(toldAs('Failed to save recipient.'))
  return data?.recipient ?? data?.billing_recipient
}
