/*
 * Describes a client's orders and the digital goods that come with them, and derives from these
 * what pages show. Nearly every field may be absent or null, so the functions settle the fallbacks
 * in one place. They are pure: each takes a record and returns a text, a color, a flag or a new
 * object. `trackingOf` does the most, merging the order's fields with those of its label.
 */
import { titleCaseSnake } from '@/core/titleCaseSnake'
import { labelOf, trackingLinkOf } from '../../shared/parcel'

type Text = string | null | undefined

interface Shipment {
  carrier?: Text
  service?: Text
  tracking_code?: Text
  tracking_url?: Text
  status?: Text
  purchased_at?: Text
  updated_at?: Text
  created_at?: Text
}

/** A product order as its buyer sees it. Amounts are in major units of `currency`. */
export interface ClientPortalOrder {
  id: number
  display_number?: Text
  created_at?: Text
  status_label?: Text
  payment_status?: Text
  payment_status_label?: Text
  fulfillment_status?: Text
  fulfillment_status_label?: Text
  /** "pickup", "shipping" or "local_delivery". */
  delivery_method?: Text
  delivery_method_label?: Text
  pickup_instructions?: Text
  total_amount?: number | null
  currency?: Text
  items?:
    | { id?: number; name?: Text; quantity?: number | null; unit_price?: number | null; total_price?: number | null }[]
    | null
  shipping?: Partial<Record<'name' | 'address1' | 'city' | 'region' | 'postal_code' | 'country', Text>> | null
  latest_shipment?: Shipment | null
  tracking_company?: Text
  tracking_number?: Text
  tracking_url?: Text
  tracking_url_public?: Text
  tracking_status?: Text
  events?: { id?: number; event_type?: Text; created_at?: Text; note?: Text }[] | null
}

/**
 * An empty display number counts as missing too: id 42 then reads "#42".
 */
export const orderNumber = ({ display_number, id }: ClientPortalOrder): string => display_number || `#${id}`

const FULFILLMENT_COLORS = {
  fulfilled: 'success',
  delivered: 'success',
  ready_for_pickup: 'success',
  packed: 'info',
  in_transit: 'info',
  cancelled: 'error',
  blocked: 'error',
} as const

/**
 * Codes are compared in lower case, so "Packed" gives "info". A missing status becomes an empty
 * text, which like a code outside the table gives "default".
 */
export const fulfillmentColor = (status: Text) =>
  FULFILLMENT_COLORS[String(status ?? '').toLowerCase() as keyof typeof FULFILLMENT_COLORS] ?? 'default'

/**
 * An order without a delivery method counts as a pickup.
 */
export const isPickup = ({ delivery_method }: ClientPortalOrder) =>
  (delivery_method || 'pickup').toLowerCase() === 'pickup'

/**
 * Keys must be lower case, since `trackingOf` lowers the status before looking it up. A code that
 * is not here is still shown, put into words by `titleCaseSnake`.
 */
const SHIPMENT_TEXTS: Record<string, string | undefined> = {
  pre_transit: 'Label created',
  label_created: 'Label created',
  pending: 'Preparing shipment',
  packed: 'Preparing shipment',
  in_transit: 'In transit',
  out_for_delivery: 'Out for delivery',
  delivered: 'Delivered',
  available_for_pickup: 'Ready for pickup',
  ready_for_pickup: 'Ready for pickup',
  return_to_sender: 'Returning to sender',
  returning: 'Returning to sender',
  failure: 'Shipping issue',
  issue: 'Shipping issue',
  cancelled: 'Shipment cancelled',
  unknown: 'Tracking pending',
}

/** What is known about the parcel: the order's own status and link count first, the label's carrier and code. */
export function trackingOf(order: ClientPortalOrder) {
  const shipment = labelOf(order)
  // Trims before choosing, so a blank value does not hide a later one: `first('  ', ' packed ')`
  // gives "packed". With nothing found it gives an empty text, never undefined.
  const first = (...values: Text[]) => values.map((value) => value?.trim()).find(Boolean) ?? ''
  const status = first(order.tracking_status, shipment?.status).toLowerCase()
  // An empty status stays empty through the `&&` and gets no text; "In_Transit" was lowered above
  // and reads "In transit".
  const tracking = {
    carrier: first(shipment?.carrier, order.tracking_company),
    service: first(shipment?.service),
    code: first(shipment?.tracking_code, order.tracking_number),
    link: trackingLinkOf(order),
    status,
    statusText: status && (SHIPMENT_TEXTS[status] ?? titleCaseSnake(status)),
  }
  // Null means that nothing at all is known, and callers branch on it. This works because unknown
  // parts are falsy: a field added here with a constant truthy value would keep null from ever
  // being returned.
  return Object.values(tracking).some(Boolean) ? tracking : null
}

/** A digital good that comes with an order. */
export interface ClientDigitalAccess {
  id: number
  title?: Text
  /** "active", "pending_payment" or another code. */
  status?: Text
  status_label?: Text
  access_instructions?: Text
  access_code?: Text
  access_code_hint?: Text
  download_count?: number | null
  /** Absent for goods without a limit. */
  max_downloads?: number | null
  entitlement_expires_at?: Text
  can_open?: boolean | null
  public_access_url?: Text
  access_url_expires_at?: Text
  deny_reason?: Text
  deny_message?: Text
}

export interface DigitalAccessAnswer {
  has_digital_access?: boolean | null
  entitlements?: ClientDigitalAccess[] | null
}

export const digitalStatus = ({ status }: ClientDigitalAccess) => String(status ?? '').toLowerCase()

/** The good after its link was asked for anew; an answer without a link leaves the earlier one. */
export function withFreshLink(good: ClientDigitalAccess, url: string, expires: string): ClientDigitalAccess {
  // `||` rather than `??`, because a refresh without a usable link comes as an empty text, which
  // must not replace the earlier link.
  const public_access_url = url || good.public_access_url || null
  // A new object, so the `good` passed in stays as it was. The fields after the spread override
  // it, and `can_open` follows the link chosen above: with neither a new nor an earlier one it is
  // false.
  return {
    ...good,
    public_access_url,
    access_url_expires_at: expires || good.access_url_expires_at || null,
    can_open: Boolean(public_access_url),
    deny_reason: null,
    deny_message: null,
  }
}
