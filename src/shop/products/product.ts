/*
 * Describes a product as the manager's screens receive it, which is the public product plus the
 * details for the tenant, and derives its stock color and its label.
 */
import type { PublicProduct } from '@/booking/shared/publicProduct'
import type { StatusColor } from '@/core/ui/StatusChip'

interface ProductImage {
  id?: number
  filename?: string | null
  url?: string | null
  url_public?: string | null
}

/** What only the tenant sees of a product. */
export interface ProductDetails {
  slug?: string | null
  meta_title?: string | null
  meta_description?: string | null
  /** Major units, for margin reports. */
  cost?: number | string | null
  digital_asset_id?: number | null
  /** Offered in the public shop. */
  is_active?: boolean
}

/**
 * Price and images are left out of the public type because they are declared anew here with types
 * of their own.
 */
export interface Product extends Omit<PublicProduct, 'price' | 'images'>, ProductDetails {
  /** Major units. */
  price?: number | string | null
  images?: ProductImage[] | null
}

/**
 * With a threshold of 5, a quantity of 0 gives 'default', 5 gives 'warning' and 6 gives 'success'.
 * Without a threshold the limit is 0, so a positive quantity is never a warning.
 */
export function stockColor({ qty_on_hand, low_stock_threshold }: Partial<Product>): StatusColor {
  const quantity = Number(qty_on_hand ?? 0)
  if (quantity <= 0) return 'default'
  return quantity <= Number(low_stock_threshold ?? 0) ? 'warning' : 'success'
}

export const productLabel = ({ name, sku }: Partial<Product>) => `${name} (${sku || 'no-sku'})`
