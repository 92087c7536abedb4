import type { ExportedDocument } from '@/analytics/dashboard/dashboardApi'
import type { AccountingProvider } from '@/payroll/accounting/accountingRecords'
import { candidateStages } from '@/recruiting/common/candidateStages'
import { lockDateProblem, logSync, setupProblem } from '../accounting/connections'
import type { Payment } from '../business/bookings'
import { type StaffRequest, staffRoutes } from '../business/staffRoutes'
import type { SandboxArea } from '../core/area'
import { byId } from '../core/lists'
import { refuse } from '../core/session'
import { countBy, moneyOf } from './trade'
import { windowOf } from './window'

declare module '../business/bookings' {
  interface Payment {
    quickbooks_doc_id?: string
  }
}

/** The payments of the days that an export asks for, provided that the books can take them. */
function paymentsToExport(request: StaffRequest, provider: AccountingProvider) {
  const days = windowOf({
    ...request,
    query: { from: String(request.body.start_date), to: String(request.body.end_date) },
  })
  const problem = setupProblem(request, provider, 'revenue') ?? lockDateProblem(request, provider, days.from)
  if (problem) refuse(400, problem)
  return { days, payments: request.rows('payments', ({ created_at }) => days.holds(created_at)) }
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
  const { gross, tips, refunds, net } = moneyOf(payments)
  return { dry_run, summary: { gross_sales: gross, tips, refunds, net_revenue: net } }
}

/** A payment becomes a document once. */
function exportDocuments(request: StaffRequest) {
  const dry_run = request.body.dry_run === true
  const prefix = request.body.doc_type === 'invoice' ? 'INV' : 'SR'
  const { days, payments } = paymentsToExport(request, 'quickbooks')
  const bookings = byId(request.rows('bookings'))
  const documentOf = ({ booking_id, type, amount_cents, created_at }: Payment) => ({
    TxnDate: days.dayAt(created_at).date,
    Customer: bookings.get(booking_id)?.client_name,
    Description: `Booking #${booking_id} (${type})`,
    TotalAmt: amount_cents / 100,
  })
  const sales = payments.filter(({ type }) => type !== 'refund')
  const results = sales.map((payment): ExportedDocument => {
    const { id, quickbooks_doc_id } = payment
    if (quickbooks_doc_id) return { transaction_id: id, skipped: true }
    if (dry_run) return { transaction_id: id, preview: documentOf(payment) }
    const doc_id = `${prefix}-${1000 + id}`
    request.change('payments', id, { quickbooks_doc_id: doc_id })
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
