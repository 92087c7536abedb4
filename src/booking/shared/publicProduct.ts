/** A product as visitors of the tenant's shop see it. */
export interface PublicProduct {
  id: number
  sku?: string | null
  name: string
  description?: string | null
  category?: string | null
  /** Major units of the tenant's currency. */
  price?: number | null
  images?: { id?: number; url?: string | null; alt?: string | null; filename?: string | null }[] | null
  tags?: string[] | null
  is_digital?: boolean | null
  track_stock?: boolean | null
  qty_on_hand?: number | null
  low_stock_threshold?: number | null
  /** With it set, the three flags tell how this product can be delivered; else the tenant's methods hold. */
  delivery_methods_override_enabled?: boolean | null
  delivery_allow_pickup?: boolean | null
  delivery_allow_shipping?: boolean | null
  delivery_allow_local_delivery?: boolean | null
}
