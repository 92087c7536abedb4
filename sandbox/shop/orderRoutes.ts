/*
 * Serves the manager's endpoints for product orders: the filtered list, a single order, two ways
 * to move fulfillment on, and timeline notes. The PATCH route takes an action and looks up in a
 * step table whether it may follow the current status, while the POST to `/fulfill` names a status
 * directly. Both end in the same inner function, which checks payment, open stock issues and the
 * tracking link before progress and status are written through `advance`. Orders in the answers
 * are built by `orderView`.
 */
import { humanizeCode } from '@/core/format'
import { type FulfillmentAction, type FulfillmentDraft, TRACKING_FIELDS } from '@/shop/orders/fulfillment'
import { type FulfillmentStatus, fulfillmentStatusLabels } from '@/shop/orders/orderCodes'
import type { FulfillmentUpdate, OrderListAnswer, TimelineNote } from '@/shop/orders/ordersApi'
import type { StoredOrder } from '../booking/data'
import type { StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { mentions, only, pageOf } from '../core/lists'
import { refuse } from '../core/session'
import { iso } from '../core/zoneDay'
import { advance, displayNumber, fulfillmentOf, needsDecision, progressOf, record, wasPaid } from './orders'
import { companyBlock, orderView } from './orderView'
import { commitStock } from './stock'

export const ORDER = '/inventory/product-orders/:id{[0-9]+}'

/**
 * `from` lists the statuses an action may start in; without it the step check lets every status
 * through. An action absent from a table is refused for that delivery method, as `ship` is for a
 * pickup.
 */
type Steps = Partial<Record<FulfillmentAction, { from?: string[]; to: FulfillmentStatus }>>
const UNPACKED = ['pending', 'ready', 'backorder', 'partial']
const PICKUP_STEPS: Steps = {
  pack: { from: UNPACKED, to: 'ready_for_pickup' },
  deliver: { from: ['ready_for_pickup', 'packed'], to: 'delivered' },
  reset_to_pending: { to: 'pending' },
}
/** A download that somebody sent by hand was never packed. */
const DIGITAL_STEPS: Steps = { ...PICKUP_STEPS, deliver: { to: 'delivered' } }
const PARCEL_STEPS: Steps = {
  pack: { from: UNPACKED, to: 'packed' },
  ship: { from: ['packed'], to: 'in_transit' },
  deliver: { from: ['in_transit'], to: 'delivered' },
  reset_to_pending: { to: 'pending' },
}
const STEPS = { digital: DIGITAL_STEPS, pickup: PICKUP_STEPS, shipping: PARCEL_STEPS, local_delivery: PARCEL_STEPS }

/** A backorder reaches none of these before its stock can be taken off. */
const LEAVES_THE_SHELF = ['packed', 'ready_for_pickup', 'in_transit', 'delivered', 'fulfilled']

export function orderRoutes(manager: StaffRoutes, backend: Backend) {
  /** The carrier's tracking follows the parcel as the manager moves it. */
  function fulfill(order: StoredOrder, { status, ...tracking }: FulfillmentUpdate) {
    // The refusals in this function all come before `advance`, so a refused request leaves the
    // fulfillment status as it was.
    if (!wasPaid(order)) refuse(409, { error: 'not_paid', message: 'This order has not been paid.' })
    const progress = progressOf(backend, order)
    if (needsDecision(order, progress)) refuse(409, `Order ${order.id} has an open inventory issue.`)
    if (tracking.tracking_url && !/^https?:\/\/\S+$/i.test(tracking.tracking_url))
      refuse(400, 'The tracking URL must begin with http:// or https://.')
    // Compared in the manager's wording: a stored "processing" reads as "pending", so resetting
    // such an order counts as no change and adds no timeline line.
    const isNew = status !== undefined && status !== fulfillmentOf(progress)
    // The order of the conditions matters: `commitStock` is called just for an order with a
    // shortfall that is about to leave the shelf, and a false result ends the request.
    if (
      isNew &&
      order.shortfall?.length &&
      LEAVES_THE_SHELF.includes(status) &&
      !commitStock(backend, order, 'order_capture')
    )
      refuse(409, `There is still not enough stock for order ${order.id}.`)
    const isTracked = progress.latest_shipment || progress.tracking_status || tracking.tracking_number
    // Packing or resetting leaves `tracking_status` alone. A packed order that is shipped with a
    // tracking number gets "in_transit" as both its fulfillment and its tracking status.
    const hasMoved = isNew && isTracked && ['in_transit', 'delivered'].includes(status)
    const shipment = progress.latest_shipment && {
      ...progress.latest_shipment,
      status,
      updated_at: iso(backend.now().toMillis()),
    }
    // Spreading `false` adds nothing, so a field is touched only when its condition holds. The
    // `in` test also lets an empty `tracking_url` through, which then overwrites the public link
    // as well.
    const changes = {
      ...tracking,
      ...('tracking_url' in tracking && { tracking_url_public: tracking.tracking_url }),
      ...(isNew && { fulfillment_status: status === 'pending' ? 'processing' : status }),
      ...(hasMoved && { tracking_status: status, latest_shipment: shipment }),
    }
    // The timeline gets the manager's word: a reset is stored as "processing" but told as
    // "pending".
    advance(backend, order, changes, isNew ? status : undefined)
  }

  manager.get('/inventory/product-orders', ({ rows, query, company }): OrderListAnswer => {
    // A filter that is left out or empty matches every order.
    const is = (wanted: string | undefined, value: string | null) => !wanted || wanted === value
    const found = rows('product_orders', (order) => {
      const progress = progressOf(backend, order)
      const tracking = [progress.tracking_number, progress.latest_shipment?.tracking_code]
      return (
        is(query.status, fulfillmentOf(progress)) &&
        is(query.payment_status, order.payment_status) &&
        is(query.delivery_method, order.delivery_method) &&
        mentions(query.search, `#${order.id}`, displayNumber(order), order.client_name, order.client_email, ...tracking)
      )
    }).sort((a, b) => Date.parse(b.created_at) - Date.parse(a.created_at) || b.id - a.id)
    // Paging comes before `orderView`, so the full view is built just for the orders on the
    // requested page.
    const { items, pagination } = pageOf(found, query)
    return {
      orders: items.map((order) => orderView(backend, company, order)),
      pagination,
      company: companyBlock(company),
    }
  })

  manager.get(ORDER, ({ find, params, company }) => orderView(backend, company, find('product_orders', params.id)))

  manager.patch<FulfillmentDraft>(`${ORDER}/fulfillment`, ({ find, change, params, body, company, me }) => {
    const order = find('product_orders', params.id)
    const status = fulfillmentOf(progressOf(backend, order))
    const steps = STEPS[order.delivery_method ?? 'digital']
    const step = body.action && steps[body.action]
    // Comparing with `false` matters: for a step without `from` the optional call yields
    // `undefined`, which must not count as a refusal.
    if (!step || step.from?.includes(status) === false)
      return refuse(409, { error: 'invalid_transition', message: `This step cannot follow "${humanizeCode(status)}".` })
    if (body.action === 'ship' && !body.tracking_number?.trim()) refuse(400, 'A tracking number is required.')

    // The status comes from the step, not from the body. `fulfill` runs first, so that a refusal
    // there also keeps the instructions and notes from being saved.
    fulfill(order, { ...only(body, TRACKING_FIELDS), status: step.to })
    change('product_orders', order.id, only(body, ['shipping_instructions', 'fulfillment_notes']))
    if (body.note?.trim()) record(backend, order.id, me, { event_type: 'fulfillment_note', note: body.note })
    return { order: orderView(backend, company, find('product_orders', order.id)) }
  })

  manager.post<FulfillmentUpdate>(`${ORDER}/fulfill`, ({ rows, params, body }) => {
    const [order] = rows('product_orders', ({ id }) => id === Number(params.id))
    // `hasOwn` looks at the label table's own keys, so an inherited name such as "toString" is not
    // taken for a status. Without a status, just the tracking fields are updated.
    if (body.status && !Object.hasOwn(fulfillmentStatusLabels, body.status))
      refuse(400, `"${body.status}" is no fulfillment status.`)
    fulfill(order ?? refuse(404, `Order ${params.id} was not found.`), only(body, ['status', ...TRACKING_FIELDS]))
  })

  manager.post<TimelineNote>(`${ORDER}/events`, ({ find, params, body: { event_type = '', note }, me }) => {
    // A missing `event_type` has become an empty string by now and fails the same test as an
    // unknown one.
    if (!note || !['note', 'update', 'contact'].includes(event_type)) refuse(400, 'A note and its type are required.')
    record(backend, find('product_orders', params.id).id, me, { event_type, note })
  })
}
