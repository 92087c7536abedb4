/*
 * Sends the requests for product orders and defines the queries that cache their answers. Orders
 * in the answers of the list, the detail, a fulfillment step and a label purchase go through
 * normalizeProductOrder, so screens read one shape whichever call brought them. The query keys at
 * the end are built from one another, which lets a caller mark the list alone or everything about
 * orders as outdated.
 */
import { keepPreviousData, queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { createOrFind } from '@/core/http/createOrFind'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { resolveCompanyCurrency } from '@/core/money/currency'
import { type RefundAnswer, requireRefund } from '@/services/shared/paymentTransaction'
import type { FulfillmentDraft, Tracking } from './fulfillment'
import type { OrderFilters } from './orderCodes'
import { normalizeProductOrder, ownCurrency } from './orderPayment'
import type { OrderCompany, ProductOrder, ProductOrderAnswer, ProductOrderEvent } from './productOrder'

const ORDERS = '/inventory/product-orders'
/**
 * A step brings its own leading slash: id 7 with "/refund" gives
 * "/inventory/product-orders/7/refund".
 */
const orderPath = (id: number, step = '') => `${ORDERS}/${pathSegment(id)}${step}`

export interface OrderListAnswer {
  orders?: ProductOrderAnswer[]
  pagination?: { total?: number }
  company?: OrderCompany
}

export interface ShippingRate {
  rate_id?: string | number
  id?: string | number
  carrier?: string | null
  service?: string | null
  amount?: number | null
  currency?: string | null
  delivery_days?: number | null
}

export interface RatesAnswer {
  rates?: ShippingRate[]
  default_rate_id?: string | number | null
  shipment_id?: string | number | null
}

export interface RefundBody {
  currency: string
  /** Without it, Stripe refunds all that remains. */
  amount_cents?: number
  /** Through Stripe; else the refund is only recorded. */
  auto?: true
  /**
   * Typed as true and not boolean, so these flags are either sent as true or left out; false is
   * not a value the body can carry.
   */
  refund_platform_fee?: true
  reverse_transfer?: true
  provider?: string
  provider_ref?: string
  note?: string
  reason?: string
  restock_items?: { order_item_id: number; product_id?: number; quantity: number }[]
}

export type InventoryResolution = 'refund' | 'backorder' | 'stock_corrected'
/**
 * Each field is optional, so an update can name just what should change. The status is a plain
 * string, not a FulfillmentAction.
 */
export type FulfillmentUpdate = Partial<Tracking & { status: string }>

export interface TimelineNote {
  event_type: string
  note: string
}

interface Outcome {
  ok?: boolean
  message?: string
  error?: string
}

type WithOrder = { order?: ProductOrderAnswer } | null
/**
 * Gives undefined when the answer is null or carries no order, so callers of takeStep and buyLabel
 * must be ready for a success without one.
 */
const orderIn = (answer: WithOrder) => (answer?.order ? normalizeProductOrder(answer.order) : undefined)
/**
 * "all" exists for the select fields alone; as undefined it is not passed on as if it were a
 * status.
 */
const chosen = (filter: string) => (filter === 'all' ? undefined : filter)

export const ordersApi = {
  async list(filters: OrderFilters, page: number, per_page: number) {
    const params = {
      page,
      per_page,
      status: chosen(filters.fulfillment),
      payment_status: chosen(filters.payment),
      delivery_method: chosen(filters.delivery),
      search: filters.search ? filters.search.trim() : undefined,
    }
    // The answer's company is spread in before each order's fields, so that an order which brings
    // its own company keeps it. Without this, rows would lack the time zone that orderColumns
    // reads from the company.
    const answer = await bodyOf(apiClient.get<OrderListAnswer | null>(ORDERS, { params }))
    const orders = listIn<ProductOrderAnswer>(answer, 'orders').map((order) =>
      normalizeProductOrder({ company: answer?.company, ...order }),
    )
    const companyCurrency = resolveCompanyCurrency(answer?.company)
    // Without pagination, the total is the number of orders received. The currency is the first
    // one an order names: for orders naming none, CAD and USD it is CAD, and the company's
    // currency counts only if no order names any.
    return {
      orders,
      total: answer?.pagination?.total ?? orders.length,
      /** For orders that name none. */
      currency: orders.map(ownCurrency).find(Boolean) ?? companyCurrency,
    }
  },
  // An empty answer gives null instead of an error, so a caller has to handle an order that is not
  // there.
  async detail(id: number): Promise<ProductOrder | null> {
    const answer = await bodyOf(apiClient.get<ProductOrderAnswer | null>(orderPath(id)))
    if (!answer) return null
    resolveCompanyCurrency(answer.company)
    return normalizeProductOrder(answer)
  },
  takeStep: (id: number, draft: FulfillmentDraft) =>
    bodyOf(apiClient.patch<WithOrder>(orderPath(id, '/fulfillment'), draft)).then(orderIn),
  /** Sets status and tracking directly, past the order of the steps. */
  fulfill: (id: number, update: FulfillmentUpdate) => apiClient.post(orderPath(id, '/fulfill'), update),
  rates: (id: number) => bodyOf(apiClient.post<RatesAnswer | null>(orderPath(id, '/shipping/rates'), {})),
  buyLabel: (id: number, rate: { shipment_id?: string; rate_id: string }) =>
    bodyOf(apiClient.post<WithOrder>(orderPath(id, '/shipping/buy'), rate)).then(orderIn),
  refund: (id: number, body: RefundBody) =>
    bodyOf(apiClient.post<RefundAnswer | null>(orderPath(id, '/refund'), body)).then(requireRefund),
  resolveInventoryIssue: (id: number, action: InventoryResolution) =>
    bodyOf(apiClient.post<Outcome | null>(orderPath(id, '/resolve-inventory-issue'), { action })),
  // Passes createOrFind the request, a way to load the order's events afresh, a test for the added
  // note and the ids of the events known beforehand. The ids tell the new note from an older one
  // with the same words. Both notes are trimmed before they are compared, so a difference in outer
  // spaces does not hide a match.
  addNote: ({ id, events }: ProductOrder, added: TimelineNote) =>
    createOrFind<ProductOrderEvent, unknown>(
      () => apiClient.post(orderPath(id, '/events'), added),
      async () => (await ordersApi.detail(id))?.events ?? [],
      ({ event_type, note }) => event_type === added.event_type && note?.trim() === added.note.trim(),
      new Set(events?.map((event) => event.id)),
    ),
}

/** For `invalidates`: the list with whichever order is open, or only the list. */
export const allOrders = { queryKey: ['product-orders'] }
/**
 * TanStack Query matches keys by their beginning: invalidating allOrders reaches lists and
 * details, while this longer key reaches the lists only.
 */
export const orderLists = { queryKey: [...allOrders.queryKey, 'list'] }

/**
 * Filters, page and size are all part of the key, so each combination is cached by itself.
 * keepPreviousData leaves the old rows in place while the next page loads, instead of an empty
 * table.
 */
export const ordersQuery = (filters: OrderFilters, page: number, pageSize: number) =>
  queryOptions({
    queryKey: [...orderLists.queryKey, filters, page, pageSize],
    queryFn: () => ordersApi.list(filters, page, pageSize),
    placeholderData: keepPreviousData,
  })

/** `round` counts the times that the dialog has started anew: a new round shows nothing of the last one. */
export const orderQuery = (id: number, round: number) =>
  queryOptions({
    queryKey: [...allOrders.queryKey, 'detail', id, round],
    // The round is not sent; it only makes the key new, so the order is fetched again rather than
    // shown from the cache.
    queryFn: () => ordersApi.detail(id),
  })
