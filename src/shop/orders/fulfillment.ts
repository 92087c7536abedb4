import { optionsOf } from '@/core/ui/form/SelectField'
import { lowerCode } from './orderCodes'
import type { ProductOrder } from './productOrder'

export type FulfillmentAction = 'pack' | 'ship' | 'deliver' | 'reset_to_pending'

type Order = Partial<ProductOrder> | null | undefined

const methodOf = (order: Order) => lowerCode(order?.delivery_method) || 'pickup'

/** Nothing of it is sent or picked up. */
export const isDigitalOrder = (order: Order) => !order?.delivery_method && Boolean(order?.delivery_method_label)
export const isPickupOrder = (order: Order) => methodOf(order) === 'pickup'
/** Only such an order gets a carrier's rates and labels. */
export const isShippingOrder = (order: Order) => methodOf(order) === 'shipping'
/** It travels to the buyer, by carrier or by local delivery. */
export const isSentOrder = (order: Order) => ['shipping', 'local_delivery'].includes(methodOf(order))

/** A download is released with the payment; this order's buyer is still waiting for one. */
export const lacksDownload = (order: Order) =>
  isDigitalOrder(order) && order?.payment_status === 'paid' && lowerCode(order.fulfillment_status) === 'pending'

/** None for an order that is over. */
export function nextFulfillmentAction(order?: Order): FulfillmentAction | '' {
  const status = lowerCode(order?.fulfillment_status)
  if (['fulfilled', 'delivered', 'cancelled', 'refused'].includes(status)) return ''
  if (isDigitalOrder(order)) return 'deliver'
  if (isPickupOrder(order)) return status === 'ready_for_pickup' || status === 'packed' ? 'deliver' : 'pack'
  if (status === 'packed') return 'ship'
  return status === 'in_transit' ? 'deliver' : 'pack'
}

const RESET = { reset_to_pending: 'Reset to pending' }
const PICKUP_STEPS = optionsOf({ pack: 'Mark ready for pickup', deliver: 'Mark picked up', ...RESET })
const PARCEL_STEPS = optionsOf({ pack: 'Mark packed', ship: 'Mark shipped', deliver: 'Mark delivered', ...RESET })

const DIGITAL_STEPS = optionsOf({ deliver: 'Mark delivered', ...RESET })

export function fulfillmentActionOptions(order: Order) {
  if (isDigitalOrder(order)) return DIGITAL_STEPS
  return isPickupOrder(order) ? PICKUP_STEPS : PARCEL_STEPS
}

export const TRACKING_FIELDS = ['tracking_company', 'tracking_number', 'tracking_url'] as const
export type Tracking = Record<(typeof TRACKING_FIELDS)[number], string>

/** Another number is another parcel, to which the last one's link does not lead. */
export const isOtherParcel = (before: string | null | undefined, number: string | undefined) =>
  Boolean(before && number && before !== number)

export const NUMBER_MISSING = 'Tracking number is required before marking as shipped.'

/** The fulfillment form, and the body of its request. */
export interface FulfillmentDraft extends Tracking {
  action: FulfillmentAction | ''
  shipping_instructions: string
  fulfillment_notes: string
  /** Goes into the timeline. */
  note: string
}

export const fulfillmentDraftOf = (order: ProductOrder): FulfillmentDraft => ({
  action: nextFulfillmentAction(order),
  tracking_company: order.tracking_company ?? '',
  tracking_number: order.tracking_number ?? '',
  tracking_url: order.tracking_url ?? '',
  shipping_instructions: order.shipping_instructions ?? '',
  fulfillment_notes: order.fulfillment_notes ?? '',
  note: '',
})
