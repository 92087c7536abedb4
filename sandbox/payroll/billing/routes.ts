/*
 * Serves billing recipients and payroll invoices to payroll staff, and lays out an invoice as a
 * PDF. Creating and editing both go through saveInvoice, while the preview calls price directly
 * and stores nothing. The PDF is drawn from the stored invoice, with the totals and the
 * recipient's details saved on it, so nothing is priced again when it is opened.
 */
import { EMPTY_RECIPIENT, type RecipientFields, recipientName } from '@/payroll/billing/billingRecords'
import { twoDecimals } from '@/payroll/common/payrollFormat'
import type { StaffRoutes } from '../../business/staffRoutes'
import { pdfAnswer } from '../../core/fileAnswers'
import { only } from '../../core/lists'
import { refuse } from '../../core/session'
import type { PdfDocument } from '../../core/tablePdf'
import type { StoredInvoice } from './data'
import { type Asked, price, saveInvoice } from './pricing'

const INVOICES = '/manager/payroll-billing-invoices'
const RECIPIENTS = '/manager/billing-recipients'

/**
 * Missing parts leave no stray commas. With no parts at all the result is empty text, which
 * invoiceDocument filters out of its lines.
 */
const addressLine = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(', ')

function invoiceDocument(invoice: StoredInvoice): PdfDocument {
  const { period_start, period_end, due_date, custom_fields, business_address: from, billing_snapshot: to } = invoice
  // Four cells, to match the table's columns, with the amount under the last.
  const total = (label: string, amount: unknown) => [label, '', '', twoDecimals(amount)]
  const lines = [
    `From: ${invoice.business_name ?? ''} ${invoice.business_tax_id ?? ''}`,
    addressLine(from?.street, from?.city, from?.state, from?.zip, from?.country),
    `To: ${recipientName(to)}`,
    addressLine(to?.address_street, to?.address_city, to?.address_state, to?.address_zip, to?.address_country),
    `Date: ${invoice.issue_date} (${invoice.status})${due_date ? `, due ${due_date}` : ''}`,
    period_start && `Period: ${period_start} to ${period_end}`,
    custom_fields?.po_number && `Reference: ${custom_fields.po_number}`,
    invoice.notes,
    invoice.terms,
  ]
  // The two kinds of line are stored apart, and the subtotal covers both, so the table must list
  // both to add up.
  const items = [...invoice.payroll_lines, ...(invoice.line_items ?? [])]
  return {
    title: `Invoice ${invoice.invoice_number}`,
    lines: lines.filter((line): line is string => Boolean(line)),
    tables: [
      [
        ['Description', 'Qty', 'Unit price', `Amount (${invoice.currency})`],
        ...items.map((item) => [
          item.description,
          item.quantity,
          twoDecimals(item.unit_price),
          twoDecimals(item.amount),
        ]),
        total('Subtotal', invoice.subtotal),
        total('Discount', invoice.discount_total),
        total('Tax', invoice.tax_total),
        total('TOTAL', invoice.total),
      ],
    ],
  }
}

export function billingRoutes(payroll: StaffRoutes) {
  // The id matches digits alone, so the preview path is not taken for an invoice.
  const one = `${INVOICES}/:id{[0-9]+}`

  payroll.get(RECIPIENTS, ({ rows }) => ({ recipients: rows('billing_recipients') }))
  payroll.post<RecipientFields>(RECIPIENTS, ({ add, body }) => {
    if (!recipientName(body)) refuse(400, 'A recipient needs a company, a contact or an email.')
    // The keys of EMPTY_RECIPIENT are the fields accepted; others in the body are not stored.
    return {
      recipient: add('billing_recipients', only(body, Object.keys(EMPTY_RECIPIENT) as (keyof RecipientFields)[])),
    }
  })

  payroll.get(INVOICES, ({ rows }) => ({ invoices: rows('billing_invoices').reverse() }))
  payroll.get(one, ({ find, params }) => ({ invoice: find('billing_invoices', params.id) }))
  payroll.get(`${one}/pdf`, ({ find, params }) =>
    pdfAnswer('invoice.pdf', invoiceDocument(find('billing_invoices', params.id))),
  )
  payroll.post<Asked & { id: number }>(`${INVOICES}/preview`, (request) => {
    // The id is split off to fetch the stored invoice, so that kept lines and an untouched tax are
    // priced as a save would price them. The checks for a recipient and for double billing belong
    // to saveInvoice and are not made here.
    const { id, ...asked } = request.body
    return only(price(request, asked, id ? request.find('billing_invoices', id) : undefined), ['subtotal', 'total'])
  })
  payroll.post<Asked>(INVOICES, (request) => ({ invoice: saveInvoice(request, request.body, request.today) }))
  // Passing the stored invoice makes saveInvoice change that row; the post above leaves it out and
  // adds one.
  payroll.put<Asked>(one, (request) => ({
    invoice: saveInvoice(request, request.body, request.today, request.find('billing_invoices', request.params.id)),
  }))

  payroll.delete(one, ({ find, remove, params }) => {
    // The status is checked before the removal. Deleting a draft also frees its runs for another
    // invoice, since double billing is judged from the stored invoices.
    if (find('billing_invoices', params.id).status !== 'draft') refuse(409, 'Only draft invoices can be deleted.')
    remove('billing_invoices', params.id)
  })
}
