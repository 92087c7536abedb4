/*
 * Registers the routes with which a client reads and changes the account: name and phone,
 * notifications and saved cards. Handlers find the caller through requireAccount or ownRecords,
 * and their changes go straight to the store's tables. A row named by an id in the path is tested
 * for ownership first, and somebody else's row gets the same 404 as one that does not exist.
 */
import type { Context, Hono } from 'hono'
import type { Backend } from '../../core/backend'
import { refuse, requireAccount } from '../../core/session'
import { companyBySlug } from '../../core/tenants'
import { readJson } from '../bookingRoutes'
import { ownRecords } from './ownRecords'
import { savedCards } from './savedCards'

/** The account itself: profile, notifications and saved cards. */
export function accountRoutes(app: Hono, backend: Backend) {
  const { store } = backend
  const accounts = store.table('accounts')
  const notifications = store.table('client_notifications')
  const cards = store.table('saved_cards')

  app.put('/me', async (context) => {
    const account = requireAccount(context, backend)
    const { name, phone } = await readJson(context)
    // The first word becomes the first name and the rest the last name: "Ana Maria Silva" gives
    // "Ana" and "Maria Silva". A blank name splits into one empty string, which the check below
    // turns away.
    const [first_name = '', ...rest] = String(name ?? '')
      .trim()
      .split(/\s+/)
    if (!first_name) refuse(400, 'Please enter your name.')
    accounts.update(account.id, { first_name, last_name: rest.join(' '), phone: String(phone ?? '') })
    return context.json({ ok: true })
  })

  // Picks the fields that may leave the server. PUT calls it again after the update, so its answer
  // comes from a new lookup and not from the row read before.
  const profileOf = (context: Context) => {
    const { id, first_name, last_name, email, phone, timezone } = requireAccount(context, backend)
    return { id, first_name, last_name, email, phone, timezone }
  }
  app.get('/profile', (context) => context.json(profileOf(context)))
  app.put('/profile', async (context) => {
    const { id } = profileOf(context)
    const { first_name, last_name, phone } = await readJson(context)
    if (!String(first_name ?? '').trim()) refuse(400, 'Please enter your first name.')
    // All three fields are written each time, so a last name or phone left out of the body is
    // stored as an empty string.
    accounts.update(id, {
      first_name: String(first_name),
      last_name: String(last_name ?? ''),
      phone: String(phone ?? ''),
    })
    return context.json(profileOf(context))
  })

  app.get('/notifications', (context) => {
    const account = requireAccount(context, backend)
    const status = context.req.query('status')
    // Without a status in the query, archived rows are listed too. The dates are compared as text,
    // newest first, and the account and company ids are dropped from the answer.
    return context.json(
      notifications
        .list((row) => row.account_id === account.id && (!status || row.status === status))
        .sort((a, b) => String(b.sent_at).localeCompare(String(a.sent_at)))
        .map(({ account_id: _, company_id: __, ...notification }) => notification),
    )
  })
  app.patch('/notifications/mark_all_read', (context) => {
    const account = requireAccount(context, backend)
    // Only unread rows are picked, so an archived notification stays archived.
    for (const { id } of notifications.list((row) => row.account_id === account.id && row.status === 'unread'))
      notifications.update(id, { status: 'read' })
    return context.json({ ok: true })
  })
  function ownNotification(context: Context) {
    const account = requireAccount(context, backend)
    const row = notifications.get(context.req.param('id') ?? '')
    return row?.account_id === account.id ? row : refuse(404, 'There is no such notification.')
  }
  app.patch('/notifications/:id/read', (context) => {
    notifications.update(ownNotification(context).id, { status: 'read' })
    return context.json({ ok: true })
  })
  app.patch('/notifications/:id/archive', (context) => {
    notifications.update(ownNotification(context).id, { status: 'archived' })
    return context.json({ ok: true })
  })
  app.delete('/notifications/:id', (context) => {
    notifications.remove(ownNotification(context).id)
    return context.json({ ok: true })
  })

  function ownCards(context: Context) {
    const { isOwn } = ownRecords(context, backend)
    return savedCards(backend)
      .filter(isOwn)
      .map(({ id, brand, last4, exp_month, exp_year }) => ({ id, brand, last4, exp_month, exp_year }))
  }
  app.get('/public/:slug/me/payment-methods', (context) => {
    companyBySlug(context, backend)
    return context.json({ payment_methods: ownCards(context) })
  })
  app.get('/payments', (context) => context.json(ownCards(context)))
  app.delete('/payments/:id', (context) => {
    const card = cards.get(context.req.param('id'))
    if (!card || card.is_removed || !ownRecords(context, backend).isOwn(card))
      return refuse(404, 'There is no such card.')
    // The row stays and is only flagged. A second delete of the same card meets the is_removed
    // check above and gets a 404.
    cards.update(card.id, { is_removed: true })
    return context.json({ ok: true })
  })
}
