/*
 * Gives a rep the routes for their own deals, customers, commission and payouts, and for inviting
 * prospects. Every read and write is narrowed to the signed-in rep that repRoutes passes in. The
 * invitation helper and the deal lookup are exported for use outside these routes.
 */
import type { Hono } from 'hono'
import type { NewDeal, Prospect } from '@/sales/portal/earnings/earningsApi'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { isoNow } from '../../platform_admin/data'
import type { StoredDeal, StoredRep } from '../data'
import { addDeal, dealView, inviteLink, planKey } from '../deals'
import { customersOf, dealsOf, repSummary } from '../reps'
import { repRoutes } from './repRoutes'

/**
 * Making the link also moves a new deal to "invited"; the count and time of sending are stored
 * before the mail goes out.
 */
export function mailInvitation(backend: Backend, deal: StoredDeal, to: string) {
  const href = inviteLink(backend, deal)
  backend.store
    .table('sales_deals')
    .update(deal.id, { invite_sent_count: deal.invite_sent_count + 1, invite_sent_at: isoNow(backend) })
  backend.outbox.send({
    to,
    subject: 'Your invitation to Korvanta',
    text: 'Sign up through this link.',
    links: [{ label: 'Sign up', href }],
  })
  return href
}

/**
 * Searches only the rep's own deals, so a colleague's deal gets the same 404 as one that does not
 * exist. The id may be a path's string or a body's number, hence the conversion.
 */
export const ownDeal = (backend: Backend, rep: StoredRep, id: unknown) =>
  dealsOf(backend, rep.id).find((deal) => deal.id === Number(id)) ?? refuse(404, `You have no deal #${id}.`)

/** A rep's own deals, customers and money. */
export function repEarningsRoutes(app: Hono, backend: Backend) {
  const portal = repRoutes(app, backend)
  const { store } = backend
  const ownRows = (table: 'commission_ledger' | 'payout_batches', rep: StoredRep) =>
    store
      .table(table)
      .list(({ sales_rep_id }) => sales_rep_id === rep.id)
      .reverse()

  portal.get('/summary', ({ rep }) => repSummary(backend, rep.id))
  portal.get('/customers', ({ rep }) => ({ customers: customersOf(backend, rep.id) }))
  portal.get('/ledger', ({ rep }) => ({ entries: ownRows('commission_ledger', rep) }))
  portal.get('/payouts', ({ rep }) => ({ batches: ownRows('payout_batches', rep) }))
  portal.get('/deals', ({ rep }) => ({ deals: dealsOf(backend, rep.id).map(dealView) }))

  portal.post<NewDeal>('/deals', ({ rep, body }) => {
    const plan_key = planKey(body.plan_key)
    // Trimmed and lowercased for the comparison below; a blank address becomes null.
    const prospect_email = body.prospect_email?.trim().toLowerCase() || null
    // Only a deal that already has a company blocks a new one. Open deals for the same address may
    // stand side by side, and without an address nothing is compared.
    const won = store
      .table('sales_deals')
      .find((deal) => deal.company_id && prospect_email && deal.prospect_email === prospect_email)
    if (won) refuse(409, won.sales_rep_id === rep.id ? 'already_yours' : 'already_acquired')
    return dealView(
      addDeal(backend, {
        sales_rep_id: rep.id,
        plan_key,
        prospect_email,
        prospect_name: body.prospect_name?.trim() || null,
      }),
    )
  })

  // Handing out the link does not count as sending it: invite_sent_count stays as it is.
  portal.post('/deals/:id/invite-link', ({ rep, params }) => ({
    invite_link: inviteLink(backend, ownDeal(backend, rep, params.id)),
  }))

  portal.post<Prospect>('/deals/:id/send-invite-email', ({ rep, params, body }) => ({
    invite_link: mailInvitation(
      backend,
      ownDeal(backend, rep, params.id),
      body.prospect_email || refuse(400, 'An email address is required.'),
    ),
  }))
}
