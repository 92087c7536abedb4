/*
 * Answers staff requests for a few headline counts and exports revenue to the accounting
 * providers. Both kinds of export pass through one gate, which turns the dates of the request into
 * a window, checks the provider and picks the ledger payments of those days. The revenue export
 * then sums the money, while the document export goes payment by payment and stores a document id
 * on what it has taken in. That id keeps a later export from taking the same payment again. A dry
 * run passes the same checks but writes nothing.
 */
import type { ExportedDocument } from '@/analytics/dashboard/dashboardApi'
import type { AccountingProvider } from '@/payroll/accounting/accountingRecords'
import { candidateStages } from '@/recruiting/common/candidateStages'
import { ledgerOf, type Payment } from '../business/bookings'
import { type StaffRequest, staffRoutes } from '../business/staffRoutes'
import type { SandboxArea } from '../core/area'
import { byId, groupBy, sum } from '../core/lists'
import { refuse } from '../core/session'
import { lockDateProblem, logSync, setupProblem } from '../payroll/accounting/connections'
import { countBy, moneyOf, shopSales } from './trade'
import { windowOf } from './window'

declare module '../business/bookings' {
  interface Payment {
    quickbooks_doc_id?: string
  }
}

/** The payments of the days that an export asks for, provided that the books can take them. */
function paymentsToExport(request: StaffRequest, provider: AccountingProvider) {
  // The body's dates replace the whole query, so the company's time zone applies. A missing date
  // becomes the text "undefined", which windowOf refuses instead of falling back to the current
  // month.
  const days = windowOf({
    ...request,
    query: { from: String(request.body.start_date), to: String(request.body.end_date) },
  })
  const problem = setupProblem(request, provider, 'revenue') ?? lockDateProblem(request, provider, days.from)
  if (problem) refuse(400, problem)
  return { days, payments: ledgerOf(request).filter(({ created_at }) => days.holds(created_at)) }
}

function exportRevenue(request: StaffRequest, provider: AccountingProvider) {
  const { days, payments } = paymentsToExport(request, provider)
  const dry_run = request.body.dry_run === true
  if (!dry_run) {
    logSync(request, {
      provider,
      object_type: 'revenue',
      external_id: `REV-${days.from}-${days.to}`,
      error_message: null,
    })
  }
  // Shop sales join the ledger payments here, whereas the document export works on the ledger
  // alone.
  const sold = shopSales(request).filter(({ created_at }) => days.holds(created_at))
  const { gross, tips, refunds, net } = moneyOf([...payments, ...sold])
  return { dry_run, summary: { gross_sales: gross, tips, refunds, net_revenue: net } }
}

/**
 * A sale becomes a document once, less what had been given back by then. A refund that came later is one of its own, and
 * negative.
 */
function exportDocuments(request: StaffRequest) {
  const dry_run = request.body.dry_run === true
  const prefix = request.body.doc_type === 'invoice' ? 'INV' : 'SR'
  const { days, payments } = paymentsToExport(request, 'quickbooks')
  const bookings = byId(request.rows('bookings'))
  const clients = byId(request.rows('clients'))
  // Tips and refunds of tips share a key of their own, so a returned tip is set against the tip
  // and not against the sale with the same provider_ref.
  const partOf = ({ provider_ref, type, bucket }: Payment) => `${provider_ref} ${type === 'tip' || bucket === 'tip'}`
  // Built from the whole ledger, so that a refund finds its sale even when that lies outside the
  // window.
  const parts = groupBy(ledgerOf(request), partOf)

  // The movements that one document covers. A refund waits while a sale of its part is still open,
  // since that sale will absorb it. Of several open sales only the first takes the refunds, or
  // they would be deducted more than once.
  function settledBy(payment: Payment): Payment[] {
    const part = parts.get(partOf(payment)) ?? []
    const isOpen = ({ quickbooks_doc_id }: Payment) => !quickbooks_doc_id
    const sales = part.filter(({ type }) => type !== 'refund')
    if (payment.type === 'refund') return sales.some(isOpen) ? [] : [payment]
    const takesRefunds = payment.id === sales.find(isOpen)?.id
    return [payment, ...part.filter((one) => takesRefunds && one.type === 'refund' && isOpen(one))]
  }
  const documentOf = ({ booking_id, client_id, type, created_at }: Payment, cents: number) => ({
    TxnDate: days.dayAt(created_at).date,
    Customer: bookings.get(booking_id ?? 0)?.client_name ?? clients.get(client_id ?? 0)?.full_name,
    Description: booking_id ? `Booking #${booking_id} (${type})` : `Manual invoice (${type})`,
    TotalAmt: cents / 100,
  })
  const results = payments.map((payment): ExportedDocument => {
    const { id, quickbooks_doc_id } = payment
    const settled = quickbooks_doc_id ? [] : settledBy(payment)
    // A sale of 10000 cents with 3000 given back leaves 7000, so 70 in the document. One given
    // back in full leaves 0 and is skipped without an id.
    const cents = sum(settled, ({ type, amount_cents }) => (type === 'refund' ? -amount_cents : amount_cents))
    if (!cents) return { transaction_id: id, skipped: true }
    if (dry_run) return { transaction_id: id, preview: documentOf(payment, cents) }
    const doc_id = `${prefix}-${1000 + id}`
    // Absorbed refunds get the sale's id too, or a later export would turn them into negative
    // documents.
    for (const one of settled) request.change('payments', one.id, { quickbooks_doc_id: doc_id })
    return { transaction_id: id, doc_id }
  })
  if (results.some(({ doc_id }) => doc_id))
    logSync(request, { provider: 'quickbooks', object_type: 'sales_documents', external_id: null, error_message: null })
  return { dry_run, results }
}

export const dashboardRoutes: NonNullable<SandboxArea['routes']> = (app, backend) => {
  const managers = staffRoutes(app, backend)
  managers.get('/analytics', ({ rows, now }) => ({
    total_bookings: rows('bookings').length,
    upcoming_bookings: rows('bookings', ({ status, start }) => status === 'booked' && start > now).length,
  }))
  managers.post('/integrations/xero/export-revenue', (request) => exportRevenue(request, 'xero'))
  managers.post('/integrations/quickbooks/export-revenue', (request) => exportRevenue(request, 'quickbooks'))
  managers.post('/integrations/quickbooks/export-invoices', exportDocuments)

  staffRoutes(app, backend, 'can_manage_onboarding').get('/manager/funnel', ({ rows }) => {
    const counts = countBy(rows('candidates'), ({ status }) => status)
    return { funnel: Object.fromEntries(candidateStages.map((stage) => [stage, counts[stage] ?? 0])) }
  })
}
