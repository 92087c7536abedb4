/*
 * Serves a client's product orders and the digital goods bought with them. The order routes find
 * rows through ownRecords and turn them into the shape that the portal reads. For digital goods
 * one function, refusal, decides whether access is denied, and the listing, the refresh and the
 * download all ask it. A refresh stores a new link on the good, and the download route admits
 * whoever brings the key of the stored link, then counts the download.
 */
import type { Context, Hono } from 'hono'
import type { ClientDigitalAccess, ClientPortalOrder, DigitalAccessAnswer } from '@/booking/client/orders/clientOrder'
import type { Backend } from '../../core/backend'
import { escapeHtml, htmlPage } from '../../core/html'
import { refuse } from '../../core/session'
import { auditAccess, deliverAsset, freshLink } from '../../shop/digitalAccess'
import { displayNumber, sharedLabels } from '../../shop/orders'
import type { StoredOrder } from '../data'
import type { DigitalGood } from './data'
import { ownRecords } from './ownRecords'

export function orderRoutes(app: Hono, backend: Backend) {
  const { store, now } = backend
  const orders = store.table('product_orders')
  const goods = store.table('digital_goods')

  function clientOrder(order: StoredOrder): ClientPortalOrder {
    const { id, created_at, payment_status, delivery_method, total_cents, items, shipping } = order
    const progress = store.table('order_progress').get(id)
    const placed = { id: 1, event_type: 'order_placed', created_at }
    const labels = sharedLabels(backend, order)
    // Order matters in this object: progress is spread late, so its fields replace those above it,
    // while events comes after it so that the placing of the order stays first. An order without
    // progress has just that one event. Cents become whole units here, 4350 giving 43.5.
    return {
      id,
      display_number: displayNumber(order),
      ...labels,
      fulfillment_status_label: labels.status_label,
      created_at,
      payment_status,
      fulfillment_status: order.status,
      delivery_method,
      total_amount: total_cents / 100,
      currency: order.currency,
      items: items.map((item, index) => ({ id: index + 1, ...item, total_price: item.unit_price * item.quantity })),
      shipping,
      ...progress,
      events: [placed, ...(progress?.events ?? [])],
    }
  }

  // Somebody else's order gets the same 404 as one that does not exist, so the answer does not
  // tell which ids are taken.
  function ownOrder(context: Context): StoredOrder {
    const order = orders.get(context.req.param('id') ?? '')
    return order && ownRecords(context, backend).isOwn(order) ? order : refuse(404, 'There is no such order.')
  }

  app.get('/api/client/product-orders', (context) => {
    // Query values arrive as text, hence the Number calls below. Page 2 with 50 a page starts at
    // index 50 and ends before 100.
    const { page = 1, per_page = 50 } = context.req.query()
    const { isOwn } = ownRecords(context, backend)
    const latestFirst = orders.list(isOwn).sort((a, b) => b.created_at.localeCompare(a.created_at))
    const first = (Number(page) - 1) * Number(per_page)
    return context.json({ orders: latestFirst.slice(first, first + Number(per_page)).map(clientOrder) })
  })
  app.get('/api/client/product-orders/:id', (context) => context.json(clientOrder(ownOrder(context))))

  // Null means no end. The very instant of expiry already counts as past.
  const isPast = (instant: string | null) => instant !== null && Date.parse(instant) <= now().toMillis()
  // Null means no limit. With a limit of 3, the good is used up once the count stands at 3.
  const isUsedUp = ({ download_count, max_downloads }: DigitalGood) =>
    max_downloads !== null && download_count >= max_downloads

  // Gives the first reason that applies, or null when access is granted. Payment comes first,
  // because a good that waits for it is not active either and would be reported as ended.
  function refusal(good: DigitalGood): string | null {
    if (good.status === 'pending_payment') return 'Your payment is still on its way.'
    if (good.status !== 'active' || isPast(good.expires_at)) return 'Your access has ended.'
    return isUsedUp(good) ? 'You have used all downloads.' : null
  }

  function digitalAccess(good: DigitalGood): ClientDigitalAccess {
    const { id, title, access_instructions, access_code, access_code_hint, download_count, max_downloads } = good
    // An active good that is refused, by date or by count, is shown as expired; other statuses
    // pass through unchanged. When just the link has run out, can_open stays true while the
    // address is null, since a refresh can supply a new one.
    const deny_message = refusal(good)
    return {
      id,
      title,
      status: good.status === 'active' && deny_message ? 'expired' : good.status,
      access_instructions,
      access_code,
      access_code_hint,
      download_count,
      max_downloads,
      entitlement_expires_at: good.expires_at,
      can_open: !deny_message && Boolean(good.link),
      public_access_url: isPast(good.link_expires_at) ? null : good.link,
      access_url_expires_at: good.link_expires_at,
      deny_message,
    }
  }
  app.get('/api/client/product-orders/:id/digital-access', (context) => {
    const { id } = ownOrder(context)
    const entitlements = goods.list(({ order_id }) => order_id === id).map(digitalAccess)
    return context.json({ has_digital_access: entitlements.length > 0, entitlements } satisfies DigitalAccessAnswer)
  })

  app.post('/api/client/digital-access/:id/refresh', (context) => {
    const good = goods.get(context.req.param('id'))
    const order = good && orders.get(good.order_id)
    if (!order || !ownRecords(context, backend).isOwn(order)) return refuse(404, 'There is no such download.')
    const message = refusal(good)
    // Written before the refusal below leaves the handler, so that denied attempts are recorded
    // too.
    auditAccess(backend, good, message ? 'access_denied' : 'refresh_token', context.req.header('User-Agent'))
    if (message) refuse(403, { message })
    const { link, link_expires_at } = freshLink(backend, good.id)
    // The download route compares with the stored link, so without this update the link just
    // handed out would not open.
    goods.update(good.id, { link, link_expires_at })
    return context.json({ public_access_url: link, access_url_expires_at: link_expires_at })
  })

  app.get('/downloads/:id', (context) => {
    const good = goods.get(context.req.param('id'))
    // No session is asked for here, as the key in the address stands in for it. A good without a
    // link matches no key.
    const isKnown = good?.link?.endsWith(`?key=${context.req.query('key')}`)
    // An unknown id, a wrong key, an expired link and a refused good all get the same page.
    if (!good || !isKnown || isPast(good.link_expires_at) || refusal(good))
      return context.html(htmlPage('Link expired', '<h1>This link has expired</h1>'), 410)
    const asset = deliverAsset(backend, good, context)
    // Counted on each admitted request, also when the page below stands in for a file. With a
    // limit of 3, a count of 2 is still let in and becomes 3.
    goods.update(good.id, { download_count: good.download_count + 1 })
    if (asset) return asset
    return context.html(
      htmlPage(good.title, `<h1>${escapeHtml(good.title)}</h1><p>Here your download would begin.</p>`),
    )
  })
}
