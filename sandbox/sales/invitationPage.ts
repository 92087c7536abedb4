/*
 * Serves the page behind a deal's invitation link and plays its checkout. The token in the path
 * finds the deal. The first submission opens a company with a manager account and pays one
 * invoice; each later one only pays the next. Whether the deal has a company decides which of the
 * two happens, both in the form shown and in the handler.
 */
import type { Context, Hono } from 'hono'
import { formatPayoutAmount } from '@/sales/commissions/commissionLedger'
import { DEAL_PLANS } from '@/sales/deals/salesDeal'
import { hire } from '../business/staff'
import type { Backend } from '../core/backend'
import { escapeHtml, htmlPage } from '../core/html'
import { refuse } from '../core/session'
import { isoNow } from '../platform_admin/data'
import { freeEmail } from '../platform_admin/platformAccounts'
import { PLAN_CENTS, type StoredDeal } from './data'
import { payInvoice } from './deals'

/**
 * Only the value is escaped, since it can come from a prospect; label, name and type go in as they
 * are and must stay literals.
 */
const field = (label: string, name: string, type: string, value: string | null) =>
  `<p><label>${label}<br><input required name="${name}" type="${type}" value="${escapeHtml(value ?? '')}" style="font:inherit;padding:8px;width:min(100%,320px)"></label></p>`

function page(deal: StoredDeal): string {
  const price = formatPayoutAmount(PLAN_CENTS[deal.plan_key], 'usd')
  const signUp =
    field('Business name', 'name', 'text', deal.prospect_name) + field('Email', 'email', 'email', deal.prospect_email)
  const paid = `<p role="status">Invoices paid: ${deal.invoices_paid}. The manager signs in with the demo password.</p>`
  return htmlPage(
    'Subscribe to Korvanta',
    `<h1>Korvanta ${DEAL_PLANS[deal.plan_key]}</h1><article><p>${price} a month. This page plays the checkout; no money moves.</p>
<form method="post">${deal.company_id ? paid : signUp}<button>${deal.invoices_paid ? 'Pay the next invoice' : 'Subscribe and pay'}</button></form></article>`,
  )
}

/** Plays what a prospect does with a deal's link: signs up, and pays month after month. */
export function invitationPage(app: Hono, backend: Backend) {
  const deals = backend.store.table('sales_deals')
  const dealOf = (context: Context) =>
    deals.find(({ invite_token }) => invite_token === context.req.param('token')) ??
    refuse(404, 'There is no such invitation.')

  function openTenant(dealId: number, name: string, email: string) {
    // The deal's id ends the slug, so two prospects of the same name get different ones: "Café
    // Uno" on deal 7 becomes "caf-uno-7". A name without Latin letters or digits leaves just "7",
    // as leading hyphens are cut.
    const { id } = backend.store.table('companies').insert({
      name,
      email,
      slug: `${name.toLowerCase().replace(/[^a-z0-9]+/g, '-')}-${dealId}`.replace(/^-+/, ''),
      description: '',
      phone: '',
      address: '',
      city: '',
      country_code: 'US',
      currency: 'USD',
      timezone: 'America/New_York',
      custom_domain: null,
      created_at: isoNow(backend),
    })
    hire(backend, { company_id: id, first_name: name, last_name: '', email, is_manager: true }, backend.password)
    // From here on the deal counts as signed up, and the next submission skips this function.
    deals.update(dealId, { company_id: id })
  }

  app.get('/invitation/:token', (context) => context.html(page(dealOf(context))))

  app.post('/invitation/:token', async (context) => {
    // The form for later invoices has no fields, hence the defaults.
    const { name = '', email = '' } = await context.req.parseBody()
    const deal = dealOf(context)
    // Name and email are checked while the arguments are evaluated, so a refusal leaves no company
    // behind.
    if (!deal.company_id)
      openTenant(
        deal.id,
        String(name).trim() || refuse(400, 'The business needs a name.'),
        freeEmail(backend, String(email)),
      )
    // Reads the deal again by id and so sees the company that was just set.
    payInvoice(backend, deal.id)
    // A 303 makes the browser fetch the page with GET, so reloading it does not pay another
    // invoice.
    return context.redirect(context.req.path, 303)
  })
}
