type Text = string | null | undefined

interface ParcelOrder<Label> {
  latest_shipment?: Label | null
  tracking_number?: Text
  tracking_url?: Text
  tracking_url_public?: Text
}

const OUT = ['partial', 'in_transit', 'delivered', 'fulfilled']

/** Whoever got all the money back before anything was sent is not waiting for it any more. */
export function withRefund<Order extends { payment_status?: Text; fulfillment_status?: Text }>(order: Order): Order {
  if (order.payment_status !== 'refunded' || OUT.includes(order.fulfillment_status ?? '')) return order
  const label = 'Cancelled'
  return { ...order, fulfillment_status: 'cancelled', fulfillment_status_label: label, status_label: label }
}

/** The label that the parcel travels with; none where it was sent again by hand, under another number. */
export function labelOf<Label extends { tracking_code?: Text }>(order: ParcelOrder<Label>) {
  const { latest_shipment: label, tracking_number } = order
  const [bought, own] = [label?.tracking_code?.trim(), tracking_number?.trim()]
  return bought && own && bought !== own ? null : label
}

/** Where the parcel can be followed: the order's own public link counts first. Empty when nobody knows. */
export function trackingLinkOf(order: ParcelOrder<{ tracking_code?: Text; tracking_url?: Text }>) {
  const label = labelOf(order)
  // The lost parcel's link may still stand in the order's own fields.
  const lostLink = label ? null : order.latest_shipment?.tracking_url
  const links = [order.tracking_url_public, label?.tracking_url, order.tracking_url]
  return links.map((link) => link?.trim()).find((link) => link && link !== lostLink) ?? ''
}
