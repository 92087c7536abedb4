/*
 * Turns the status and method codes of orders into labels, chip colors and filter choices. Codes
 * are trimmed and lower-cased before they are looked up for a color or a tracking label, and a
 * code that no table knows falls back to a title made from its own words and to the default color.
 * The filter options and the default filters share the value "all", which ordersApi turns into no
 * filter.
 */
import { optionsOf } from '@/core/ui/form/SelectField'
import type { StatusColor } from '@/core/ui/StatusChip'
import { deliveryMethodLabels } from '../shipping/shippingSettings'
import type { ProductOrder } from './productOrder'

type Code = string | null | undefined

/**
 * The keys also make up the FulfillmentStatus type and the choices of the fulfillment filter, so
 * adding or removing one here changes all three.
 */
export const fulfillmentStatusLabels = {
  pending: 'Pending',
  ready: 'Ready',
  packed: 'Packed',
  ready_for_pickup: 'Ready for pickup',
  blocked: 'Blocked',
  backorder: 'Backorder',
  in_transit: 'In transit',
  delivered: 'Delivered',
  partial: 'Partially fulfilled',
  fulfilled: 'Fulfilled',
  cancelled: 'Cancelled',
  refused: 'Refused',
}
export type FulfillmentStatus = keyof typeof fulfillmentStatusLabels

export const fulfillmentFilterOptions = optionsOf<string>({ all: 'All statuses', ...fulfillmentStatusLabels })
export const deliveryFilterOptions = optionsOf<string>({ all: 'All delivery methods', ...deliveryMethodLabels })
export const paymentFilterOptions = optionsOf<string>({
  all: 'All payments',
  pending: 'Pending',
  paid: 'Paid',
  card_on_file: 'Card on file',
  partially_refunded: 'Partially refunded',
  refunded: 'Refunded',
  failed: 'Failed',
})

/**
 * Each "all" has to match the key of the first option in its list above. The type derived from
 * this object has plain string fields, so a misspelled code would still compile.
 */
export const defaultOrderFilters = { search: '', fulfillment: 'all', payment: 'all', delivery: 'all' }
export type OrderFilters = typeof defaultOrderFilters

/**
 * A missing code becomes an empty string, so callers can test the result for truth or compare it
 * without a null check.
 */
export const lowerCode = (code: Code) => (code ?? '').trim().toLowerCase()

/**
 * Only the first letter of each piece changes: "in_transit" gives "In Transit", but "IN_TRANSIT"
 * gives "IN TRANSIT". Callers that want even casing lower the code first.
 */
export const codeToTitle = (code: Code) =>
  (code ?? '')
    .split('_')
    .map((piece) => piece.charAt(0).toUpperCase() + piece.slice(1))
    .join(' ')

/**
 * Empty pieces are dropped before the title is made, so "card__on_file" reads "Card On File"
 * without a double space, and a code that is empty or all underscores reads "Pending".
 */
export const paymentStatusLabel = (code: Code) =>
  codeToTitle((code ?? '').split('_').filter(Boolean).join('_')) || 'Pending'

/**
 * The search takes the first row that holds the code, so a code should stand in one row only.
 * Codes must be lower-case here, as the lookup lowers what it is given.
 */
const STATUS_COLORS: [StatusColor, string[]][] = [
  ['success', ['fulfilled', 'delivered', 'paid', 'captured']],
  ['info', ['ready', 'packed', 'ready_for_pickup', 'in_transit', 'partial', 'partially_refunded', 'backorder']],
  ['warning', ['pending', 'card_on_file', 'blocked']],
  ['error', ['failed', 'cancelled', 'refused', 'refunded']],
]

/** The color of a fulfillment or payment status. */
export const statusChipColor = (code: Code): StatusColor =>
  STATUS_COLORS.find(([, codes]) => codes.includes(lowerCode(code)))?.[0] ?? 'default'

const TRACKING = new Map<string, { label: string; color: StatusColor }>([
  ['pre_transit', { label: 'Label created', color: 'info' }],
  ['label_created', { label: 'Label created', color: 'info' }],
  ['in_transit', { label: 'In transit', color: 'info' }],
  ['out_for_delivery', { label: 'Out for delivery', color: 'info' }],
  ['delivered', { label: 'Delivered', color: 'success' }],
  ['available_for_pickup', { label: 'Ready for pickup', color: 'success' }],
  ['ready_for_pickup', { label: 'Ready for pickup', color: 'success' }],
  ['return_to_sender', { label: 'Return to sender', color: 'warning' }],
  ['returning', { label: 'Return in progress', color: 'warning' }],
  ['failure', { label: 'Shipping issue', color: 'warning' }],
  ['issue', { label: 'Shipping issue', color: 'warning' }],
  ['cancelled', { label: 'Cancelled', color: 'warning' }],
])

/**
 * An unknown code such as "HELD_AT_DEPOT" is lowered first and so reads "Held At Depot"; an empty
 * code gives an empty label.
 */
export const trackingStatusLabel = (code: Code) => TRACKING.get(lowerCode(code))?.label ?? codeToTitle(lowerCode(code))
export const trackingStatusColor = (code: Code) => TRACKING.get(lowerCode(code))?.color ?? 'default'

/** The back end's own words where it has them, for chips and the export alike. */
export const orderLabels = (order: ProductOrder) => ({
  delivery: order.delivery_method_label || codeToTitle(order.delivery_method),
  fulfillment: order.fulfillment_status_label || codeToTitle(order.fulfillment_status),
  payment: order.payment_status_label || paymentStatusLabel(order.payment_status),
})
