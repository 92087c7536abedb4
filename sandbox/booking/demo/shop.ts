/*
 * Puts the demo company's products into the store, one row for each entry of a fixed list. The
 * position in the list gives the SKU, the drawing name gives two pictures, and the last field adds
 * stock, tags or delivery rules over the defaults.
 */
import type { PublicProduct } from '@/booking/shared/publicProduct'
import { SUNRISE_ID } from '../../business/companies'
import type { Backend } from '../../core/backend'

type Item = [name: string, category: string, price: number, picture: string, text: string, more: Partial<PublicProduct>]

/**
 * Turns stock tracking on along with the quantity. The conditioner has 8 left with a threshold of
 * 10, so it is already below it, and the night jar has none at all.
 */
const stock = (qty_on_hand: number, low_stock_threshold = 0) => ({
  track_stock: true,
  qty_on_hand,
  low_stock_threshold,
})

/**
 * Add new products at the end: the SKUs follow this order, and the demo client's order names the
 * first one, the shampoo, as product 1.
 */
const items: Item[] = [
  [
    'Everyday shampoo',
    'Hair',
    24,
    'product-shampoo-sunrise',
    'Mild enough for every day, honest enough to skip one.',
    { ...stock(34), tags: ['vegan', '300 ml'] },
  ],
  [
    'Everyday conditioner',
    'Hair',
    26,
    'product-tube-sunrise',
    'The other half of the shampoo.',
    { ...stock(8, 10), tags: ['vegan', '250 ml'] },
  ],
  ['Boar brush', 'Hair', 48, 'product-brush-sage', 'Pear wood, and bristles that last ten years.', stock(2)],
  [
    'Daylight serum',
    'Skin',
    62,
    'product-serum-sage',
    'Five ingredients. We can pronounce all of them.',
    { ...stock(21), tags: ['fragrance-free', '30 ml'] },
  ],
  ['Night jar', 'Skin', 54, 'product-jar-blush', 'A rich cream for short nights.', stock(0)],
  ['Shoulder oil', 'Body', 32, 'product-oil-lake', 'The one that Elias uses.', stock(15)],
  [
    'Studio mat',
    'Movement',
    78,
    'product-mat-lake',
    'Natural rubber, heavy on purpose.',
    {
      ...stock(6),
      delivery_methods_override_enabled: true,
      delivery_allow_pickup: true,
      delivery_allow_shipping: false,
      delivery_allow_local_delivery: true,
    },
  ],
  ['Harbour candle', '', 29, 'product-candle-blush', 'Cedar, salt and a little smoke.', stock(40)],
  [
    'Stretch at your desk',
    'Movement',
    15,
    'treatment-movement-blush',
    'Twelve short films with Priya, yours to keep.',
    {
      is_digital: true,
      delivery_methods_override_enabled: true,
      delivery_allow_pickup: true,
      delivery_allow_shipping: false,
      delivery_allow_local_delivery: false,
    },
  ],
]

export function seedShop({ store, apiOrigin }: Backend) {
  items.forEach(([name, category, price, picture, description, more], index) => {
    // The second picture is the same name with an ending, such as product-mat-lake-second. The
    // image ids start again at 1 for each product.
    const images = [picture, `${picture}-second`].map((drawing, position) => ({
      id: position + 1,
      url: `${apiOrigin}/pictures/${drawing}.svg`,
      filename: `${drawing}.svg`,
      alt: name,
    }))
    // Counts from one and fills up to three digits: index 0 becomes SUN-001 and index 8 SUN-009.
    const sku = `SUN-${String(index + 1).padStart(3, '0')}`
    // The empty tag list stands before the extra fields, so a product with tags of its own
    // replaces it.
    store
      .table('products')
      .insert({ company_id: SUNRISE_ID, sku, name, category, price, description, images, tags: [], ...more })
  })
}
