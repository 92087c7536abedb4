type Text = string | null
type Amount = number | null

export interface ProductOrderItem {
  id: number
  product_id?: number
  name?: Text
  sku?: Text
  description?: Text
  quantity?: Amount
  unit_price?: Amount
  total_price?: Amount
  product_track_stock?: boolean | null
  product_qty_on_hand?: Amount
}

export interface ProductOrderPayment {
  id?: number
  created_at?: Text
  type?: Text
  status?: Text
  provider?: Text
  amount?: Amount
  currency?: Text
}

export interface ProductOrderEvent {
  id?: number
  event_type?: Text
  created_at?: Text
  note?: Text
  actor_name?: Text
  actor_email?: Text
  data?: unknown
}

/** A carrier's label that was bought for an order. */
export interface ProductOrderShipment {
  status?: Text
  carrier?: Text
  service?: Text
  rate_amount_cents?: Amount
  rate_currency?: Text
  tracking_code?: Text
  tracking_url?: Text
  label_url?: Text
  purchased_at?: Text
  updated_at?: Text
}

export interface InventoryShortfallItem {
  product_id?: number
  name?: Text
  sku?: Text
  requested?: Amount
  available?: Amount
}

export interface OrderCompany {
  timezone?: Text
  country_code?: Text
  currency?: Text
}

type AddressField = 'name' | 'phone' | 'address1' | 'address2' | 'city' | 'region' | 'postal_code' | 'country'

/** A shop order as managers see it. Amounts are in major units unless their name ends in `_cents`. */
export interface ProductOrder {
  id: number
  created_at?: Text
  client_name?: Text
  client_email?: Text
  client_phone?: Text
  /** The buyer's note at checkout. */
  notes?: Text
  /** The state that the buyer is told. */
  status?: Text
  status_label?: Text

  payment_status?: Text
  payment_status_label?: Text
  paid?: boolean
  card_on_file?: boolean
  payment_intent_id?: Text
  payments?: ProductOrderPayment[] | null
  currency?: Text
  stripe_currency?: Text
  total_amount?: Amount
  total_cents?: Amount
  refunded_cents?: Amount
  /** What can still be refunded. */
  outstanding_amount?: Amount
  stripe_subtotal_cents?: Amount
  stripe_tax_cents?: Amount

  fulfillment_status?: Text
  fulfillment_status_label?: Text
  delivery_method?: Text
  delivery_method_label?: Text
  shipping?: Partial<Record<AddressField | 'instructions', Text>> | null
  pickup_instructions?: Text
  shipping_instructions?: Text
  fulfillment_notes?: Text
  tracking_company?: Text
  tracking_number?: Text
  tracking_url?: Text
  tracking_status?: Text
  tracking_url_public?: Text
  latest_shipment?: ProductOrderShipment | null

  items?: ProductOrderItem[] | null
  /** Oldest first. */
  events?: ProductOrderEvent[] | null

  inventory_committed?: boolean
  inventory_committed_at?: Text
  /** It was paid, but the stock was not there: nothing is fulfilled until a manager decides. */
  inventory_action_required?: boolean
  inventory_commit_failed_reason?: Text
  inventory_commit_failed_items?: InventoryShortfallItem[] | null
  product_order_restock_total_units?: Amount
  company?: OrderCompany | null
}

/** An order as it arrives: some amounts may stand under other names. */
export interface ProductOrderAnswer extends ProductOrder {
  total?: Amount
  stripe_total?: Amount
  stripe_total_cents?: Amount
  stripe_subtotal?: Amount
  stripe_tax?: Amount
}
