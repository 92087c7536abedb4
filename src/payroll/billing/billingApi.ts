/*
 * Reads, previews, saves and deletes payroll billing invoices and their recipients over HTTP. The
 * reads are query options, so components share one cache entry per key. Saving is the involved
 * path: local checks come first, then a preview where the figures depend on the server or the
 * invoice is already issued, then possibly a question to the user, and the write comes last. A
 * failed check throws before the write, so nothing is stored. Error codes of the back end are
 * turned into sentences on the way out.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { createOrFind, remembered } from '@/core/http/createOrFind'
import { errorBody, errorMessage, isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { listIn } from '@/core/http/listIn'
import { toCents } from '@/core/money/cents'
import { ask } from '@/core/ui/ask'
import { downloadFile } from '../common/payrollFiles'
import { twoDecimals } from '../common/payrollFormat'
import type { BillingRecipient, PayrollBillingInvoice, RecipientFields } from './billingRecords'
import { type InvoiceBody, subtotalOf } from './invoiceForm'

const INVOICES = '/manager/payroll-billing-invoices'
const RECIPIENTS = '/manager/billing-recipients'
const NO_PAYROLL = 'No finalized payroll rows for the selected period.'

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

/**
 * A code that is not in the table, or an answer without one, falls through to the general
 * `errorMessage`.
 */
const wordsFor = (error: unknown, fallback: string) =>
  invoiceErrorMessages[errorBody(error).error ?? ''] ?? errorMessage(error, fallback)

/** For a request's `catch`: the failure in words, where the back end answers with a code. */
const toldAs = (fallback: string) => (error: unknown) => {
  // Throwing again keeps the promise rejected, so a caller cannot take the failure for a result.
  // The original error stays attached as the cause.
  throw new UserError(wordsFor(error, fallback), { cause: error })
}

const listInvoices = remembered(async () =>
  listIn<PayrollBillingInvoice>((await apiClient.get(INVOICES)).data, 'invoices'),
)

/**
 * The arrow keeps TanStack Query's context object from reaching `listInvoices` as an argument.
 */
export const invoicesQuery = queryOptions({ queryKey: ['billing-invoices'], queryFn: () => listInvoices() })

export const recipientsQuery = queryOptions({
  queryKey: ['billing-recipients'],
  queryFn: async () => listIn<BillingRecipient>((await apiClient.get(RECIPIENTS)).data, 'recipients'),
})

/** An invoice with all its fields, as it is stored by now. */
export async function readInvoice(known: PayrollBillingInvoice): Promise<PayrollBillingInvoice> {
  const { data } = await apiClient.get<{ invoice?: PayrollBillingInvoice }>(`${INVOICES}/${known.id}`)
  // An answer without an invoice falls back to the record the caller already had.
  return data?.invoice ?? known
}

/** The whole record of a listed invoice; null for a new one. */
export const invoiceDetailsQuery = (listed: PayrollBillingInvoice | null) =>
  queryOptions({
    queryKey: ['billing-invoice', listed?.id],
    // A new invoice yields null and not undefined, which TanStack Query does not accept as data.
    queryFn: () => (listed ? readInvoice(listed) : null),
  })

/** What an invoice would come to. This saves nothing, so that a lost answer leaves no doubt. */
async function previewInvoice(body: InvoiceBody, id?: number) {
  const preview = apiClient.post<{ subtotal?: unknown; total?: unknown }>(`${INVOICES}/preview`, { ...body, id })
  const { data } = await preview.catch((error) => {
    throw new UserError(isOutcomeUnknown(error) ? 'Preview failed.' : wordsFor(error, 'Preview failed.'))
  })
  // With an empty answer both figures are undefined: an automatic invoice is then refused as
  // having no payroll, and the question about a changed total is not asked.
  return data ?? {}
}

/**
 * Compares whole cents, so a discount equal to the subtotal passes and 50.00 against 49.99 is
 * refused. A discount of 0 is let through before the comparison, whatever the subtotal.
 */
function refuseDiscount({ discount_total }: InvoiceBody, subtotal: unknown) {
  if (discount_total > 0 && toCents(discount_total) > toCents(subtotal))
    throw new UserError(`The discount is greater than the subtotal of ${twoDecimals(subtotal)}.`)
}

const mayBecome = ({ currency = '', total, amount }: PayrollBillingInvoice, next: unknown) =>
  ask({
    title: 'Change the total of an issued invoice?',
    text: `The client has this invoice with a total of ${currency} ${twoDecimals(total ?? amount)}. It would become ${currency} ${twoDecimals(next)}.`,
    confirmLabel: 'Change the total',
  })

/**
 * An invoice with automatic lines is saved only when its period has something to bill, and one that the client has already
 * gets another total only after a question. `stored` is the invoice as it is now; null for a new one.
 */
export async function savePayrollBillingInvoice(body: InvoiceBody, stored: PayrollBillingInvoice | null) {
  // Holds the stored invoice itself or false, so that later uses need no further null check. The
  // status is compared regardless of case.
  const issued = stored?.status?.toLowerCase() === 'issued' && stored
  // The subtotal of typed lines can be worked out here, so a discount that is too large is refused
  // without a request.
  if (!body.auto_from_payroll) refuseDiscount(body, subtotalOf(body.line_items))
  if (body.auto_from_payroll || issued) {
    const { subtotal, total } = await previewInvoice(body, stored?.id)
    // `!Number(...)` catches 0, "0.00" and a missing subtotal alike, since the last one becomes
    // NaN.
    if (body.auto_from_payroll && !Number(subtotal)) throw new UserError(NO_PAYROLL)
    refuseDiscount(body, subtotal)
    // Figures may come as numbers or as text, so both sides are brought to cents first. A preview
    // without a total counts as no change.
    const isOtherTotal = issued && total !== undefined && toCents(total) !== toCents(issued.total ?? issued.amount)
    // Declining throws instead of returning, so the caller does not treat the invoice as saved.
    if (isOtherTotal && !(await mayBecome(issued, total)))
      throw new UserError('Nothing was saved: the invoice stands as it was issued.')
  }
  // Wrapped in a function so that no POST is prepared when a stored invoice is being updated. The
  // last argument recognises an invoice by its recipient alone.
  const create = () =>
    createOrFind(
      () => apiClient.post(INVOICES, body),
      listInvoices,
      ({ billing_recipient_id }) => billing_recipient_id === body.billing_recipient_id,
    )
  const saving = stored ? apiClient.put(`${INVOICES}/${stored.id}`, body) : create()
  await saving.catch(toldAs('Failed to create invoice.'))
}

export const deletePayrollBillingInvoice = (id: number) => apiClient.delete(`${INVOICES}/${id}`)

export const downloadInvoicePdf = (id: number) =>
  downloadFile(`${INVOICES}/${id}/pdf`, `payroll-billing-invoice-${id}.pdf`).catch(toldAs('Failed to download PDF.'))

export async function saveBillingRecipient(fields: RecipientFields) {
  // These are the fields that `recipientName` reads, so a phone number alone is not enough. Spaces
  // do not count as an entry.
  if (![fields.company_name, fields.contact_name, fields.email].some((text) => text.trim()))
    throw new UserError('Please enter a company, contact, or email.')
  const { data } = await apiClient
    .post<{ recipient?: BillingRecipient; billing_recipient?: BillingRecipient }>(RECIPIENTS, fields)
    .catch(toldAs('Failed to save recipient.'))
  // The record is accepted under either name. Without both the result is undefined, which callers
  // have to expect.
  return data?.recipient ?? data?.billing_recipient
}
