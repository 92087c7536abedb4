import type { AccountingProvider } from '@/payroll/accounting/accountingRecords'
import { candidateStages } from '@/recruiting/shared/candidateStages'
import { lockDateProblem, logSync, setupProblem } from '../accounting/connections'
import { type StaffRequest, staffRoutes } from '../business/staffRoutes'
import type { SandboxArea } from '../core/area'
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
  const problem = setupProblem(request, provider, 'revenue') ?? lockDateProblem(request, provider, days.to)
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
  return { dry_run, summary: moneyOf(payments) }
}

/** A payment becomes a document once. */
function exportDocuments(request: StaffRequest) {
  const dry_run = request.body.dry_run === true
  const prefix = request.body.doc_type === 'invoice' ? 'INV' : 'SR'
  const sales = paymentsToExport(request, 'quickbooks').payments.filter(({ type }) => type !== 'refund')
  const results = sales.map(({ id, amount_cents, quickbooks_doc_id }) => {
    if (quickbooks_doc_id) return { transaction_id: id, skipped: true }
    if (dry_run) return { transaction_id: id, preview: { TotalAmt: amount_cents / 100 } }
    const doc_id = `${prefix}-${1000 + id}`
    request.change('payments', id, { quickbooks_doc_id: doc_id })
    return { transaction_id: id, doc_id }
  })
  if (!dry_run)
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
