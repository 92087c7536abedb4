import type { PublicProduct } from '../shared/publicProduct'

export interface Stock {
  state: 'sold out' | 'low' | 'in stock' | 'not counted'
  left: number
}

type Counted = Pick<PublicProduct, 'track_stock' | 'qty_on_hand' | 'low_stock_threshold'>

/** Stock is low at the product's own threshold, or at three where it has none. */
export function stockOf({ track_stock, qty_on_hand, low_stock_threshold }: Counted): Stock {
  const left = Number(qty_on_hand ?? 0)
  if (!track_stock) return { state: 'not counted', left }
  if (!(left > 0)) return { state: 'sold out', left: 0 }
  const threshold = Number(low_stock_threshold ?? 0)
  return { state: left <= (threshold > 0 ? threshold : 3) ? 'low' : 'in stock', left }
}

export const lowStockText = ({ left }: Stock): string => `Only ${left} left`
