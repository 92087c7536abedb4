import type { DigitalDeliveryMapping } from '@/shop/digital/deliveryMapping'
import type { DigitalAssetForm } from '@/shop/digital/digitalAsset'
import type { DigitalAccessEvent, DigitalLicenseKeyRow } from '@/shop/digital/digitalLogs'
import type { Tracking } from '@/shop/orders/fulfillment'
import type { InventoryShortfallItem, ProductOrderEvent, ProductOrderShipment } from '@/shop/orders/productOrder'
import type { ProductDetails } from '@/shop/products/product'
import type { CarrierConnection, ShippingTexts } from '@/shop/shipping/shippingSettings'
import type { MovementReason } from '@/shop/stock/stockApi'
import type { OfTenant } from '../core/store'

export interface StoredMovement extends OfTenant {
  product_id: number
  qty_change: number
  reason: MovementReason
  note: string | null
  created_at: string
}

export interface OrderRefund {
  amount_cents: number
  provider: string
  created_at: string
}

/** Its row has the company's id. Which methods the checkout offers stands in the checkout rules. */
export interface StoredShippingSettings extends ShippingTexts, CarrierConnection {
  id: number
  enabled: boolean
  easypost_enabled: boolean
}

export interface CarrierRate {
  rate_id: string
  carrier: string
  service: string
  amount_cents: number
  delivery_days: number
}

/** What the carrier offered for an order at one time, and the label once one of its rates is bought. */
export interface CarrierShipment extends OfTenant {
  order_id: number
  /** The carrier's name for it; it also opens the label without a session. */
  token: string
  rates: CarrierRate[]
  quoted_at: string
  tracking_code: string | null
}

export interface StoredAsset extends OfTenant, DigitalAssetForm {
  file_id: number | null
  is_active: boolean
}

declare module '../booking/data' {
  interface StoredProduct extends ProductDetails {}
  interface StoredOrder {
    client_phone?: string
    notes?: string
    refunds?: OrderRefund[]
    /** Units put back, by product. */
    restocked?: Record<number, number>
    /** The lines that lacked stock; while there are any, the order's stock has not been taken off. */
    shortfall?: InventoryShortfallItem[]
    inventory_committed_at?: string
    shipping_instructions?: string
    fulfillment_notes?: string
    /** The part of the timeline that the buyer does not see. */
    internal_events?: ProductOrderEvent[]
    label?: Pick<ProductOrderShipment, 'label_url' | 'rate_amount_cents' | 'rate_currency'>
  }
}

declare module '../booking/client_portal/data' {
  interface OrderProgress extends Partial<Tracking> {}
  interface DigitalGood {
    product_id?: number
    asset_id?: number
  }
}

declare module '../core/store' {
  interface Tables {
    stock_movements: StoredMovement
    shipping_settings: StoredShippingSettings
    carrier_shipments: CarrierShipment
    digital_assets: StoredAsset
    /** Its row has the product's id. */
    digital_deliveries: DigitalDeliveryMapping & { id: number }
    license_keys: OfTenant & DigitalLicenseKeyRow
    digital_access_events: OfTenant & DigitalAccessEvent
  }
}
