/*
 * Gives the console its routes for deals, commission rules, the ledger and payouts. Payout changes
 * share one path: the batch is found, generateBatch or moveBatch does the work or refuses, and
 * logged writes the audit entry and shapes the answer. Rules are never edited here; a new version
 * is added and takes over as the active one.
 */
import type { Hono } from 'hono'
import { DateTime } from 'luxon'
import { ruleProblem } from '@/sales/commissions/commissionRule'
import type { BatchDetail, PayoutBatch } from '@/sales/payouts/payoutBatch'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { type AdminRequest, adminRoutes } from '../platform_admin/adminRoutes'
import { entriesOf, generateBatch, moveBatch } from './batches'
import type { StoredRule } from './data'
import { addDeal, dealView, inviteLink, planKey } from './deals'

/** The console's way from a deal to its payout. */
export function commissionAdminRoutes(app: Hono, backend: Backend) {
  const { store } = backend
  const staff = adminRoutes(app, backend)
  const rules = store.table('commission_rules')

  staff.get('/sales/deals', () => ({ deals: store.table('sales_deals').list().reverse().map(dealView) }))

  staff.post('/sales/deals', ({ body, audit }) => {
    // The rep is looked up before the deal is made, so a deal cannot be created here for an id
    // that no rep has.
    const rep = store.table('sales_reps').get(Number(body.sales_rep_id)) ?? refuse(404, 'There is no such sales rep.')
    const deal = addDeal(backend, { sales_rep_id: rep.id, plan_key: planKey(body.plan_key) })
    audit('sales_deal.create', 'sales_deal', deal.id, { payload: { sales_rep_id: rep.id, plan_key: deal.plan_key } })
    return Response.json(dealView(deal), { status: 201 })
  })

  staff.post('/sales/deals/:id/invite-link', ({ find, params }) => ({
    invite_link: inviteLink(backend, find('sales_deals', params.id)),
  }))

  staff.get('/sales/rules', () => ({ rules: rules.list() }))

  staff.post<StoredRule>('/sales/rules', ({ body, now, audit }) => {
    // Missing terms become NaN or -1 instead of undefined, so ruleProblem has four numbers to
    // judge.
    const { version = Number.NaN, close_bonus_pct = -1, recurring_pct = -1, months_cap = -1 } = body
    const terms = { version, close_bonus_pct, recurring_pct, months_cap }
    const problem = ruleProblem(terms)
    if (problem) refuse(400, problem)
    if (rules.find((rule) => rule.version === version)) refuse(409, `Version ${version} exists already.`)
    // Runs after both refusals, so a rejected rule leaves the current one active. Switching off
    // the whole list before the insert is what leaves exactly one active rule.
    for (const { id } of rules.list()) rules.update(id, { is_active: false })
    const rule = rules.insert({ ...terms, is_active: true, created_at: now })
    audit('commission_rule.create', 'commission_rule', rule.id, { payload: terms })
    return Response.json(rule, { status: 201 })
  })

  staff.get('/sales/ledger', () => ({ entries: store.table('commission_ledger').list().reverse() }))

  staff.get('/sales/payouts', ({ query }) => {
    // Compares as numbers, so month=3 matches the "03" cut from 2024-03-01. An absent or empty
    // filter passes everything.
    const passes = (filter: string | undefined, value: number | string) => !filter || Number(filter) === Number(value)
    const batches = store
      .table('payout_batches')
      .list(
        ({ sales_rep_id, period_start, status }) =>
          passes(query.rep_id, sales_rep_id) &&
          passes(query.year, period_start.slice(0, 4)) &&
          passes(query.month, period_start.slice(5, 7)) &&
          (!query.status || query.status === status),
      )
    return { batches }
  })

  // Takes the finished batch as its argument, so the change has already happened when the audit
  // entry is written. A refused step throws before this point and leaves no entry.
  function logged({ audit }: AdminRequest<object>, action: string, batch: PayoutBatch) {
    const { sales_rep_id, period_start, total_payable_cents, currency } = batch
    const payload = { sales_rep_id, period_start, total_payable_cents, currency }
    audit(`payout_batch.${action}`, 'payout_batch', batch.id, { payload })
    return { batch }
  }

  staff.post('/sales/payouts/generate', (request) => {
    const { sales_rep_id, year, month, currency } = request.body
    const rep = request.find('sales_reps', sales_rep_id)
    // A missing or unreadable month becomes 0, which is no valid month, so the check below answers
    // invalid_period. Month 13 ends the same way.
    const period = DateTime.utc(Number(year) || 0, Number(month) || 0)
    if (!period.isValid) refuse(400, 'invalid_period')
    // The rep's id comes from the row that was found, because generateBatch compares it strictly
    // with the ledger's sales_rep_id.
    return logged(request, 'generate', generateBatch(backend, rep.id, period, String(currency || 'usd')))
  })

  staff.get('/sales/payouts/:id', ({ find, params }): BatchDetail => {
    const batch = find('payout_batches', params.id)
    const entries = entriesOf(backend, batch)
    return { batch, entries, entries_count: entries.length }
  })

  // Registers one POST route per status change. The type is borrowed from moveBatch, so each step
  // has to name a status. Which steps are allowed is decided there, not here: approving a batch
  // twice, for example, is answered with 409.
  const step = (action: string, changes: (request: AdminRequest<PayoutBatch>) => Parameters<typeof moveBatch>[2]) =>
    staff.post<PayoutBatch>(`/sales/payouts/:id/${action}`, (request) =>
      logged(request, action, moveBatch(backend, request.find('payout_batches', request.params.id), changes(request))),
    )
  step('approve', ({ now }) => ({ status: 'approved', approved_at: now }))
  step('void', () => ({ status: 'void' }))
  // Works from draft as well as from approved, and marks the batch's ledger entries as paid. Blank
  // payment details are stored as null, not as empty text.
  step('mark-paid', ({ now, body }) => ({
    status: 'paid',
    paid_at: now,
    paid_method: body.paid_method || null,
    reference: body.reference || null,
    notes: body.notes || null,
  }))
}
