/*
 * Holds the English help for the product editor: a short hint for each of the listed fields, and a
 * longer guide in sections. The hints are keyed by the field names of the product form, so
 * renaming a form field means renaming its key here. Some statements describe behavior that lives
 * elsewhere and have to change with it. The low-stock hint, for instance, rests on the "at or
 * below" comparison in stockColor, and the digital hint on the form keeping is_digital and the
 * delivery ticks as independent values.
 */
import type { GuideSection } from '@/core/ui/dialogs/HelpDrawer'

/** What the question mark beside each field of the editor says. */
export const fieldHelp = {
  sku: 'Unique stock code. Leave blank to auto-generate.',
  name: 'Customer-facing product name.',
  description: 'Short description shown on product cards and details.',
  category: 'Use categories to group and filter products.',
  slug: 'Optional URL-safe identifier for this product.',
  meta_title: 'SEO page title for this product when indexed.',
  meta_description: 'SEO summary for search engines.',
  price: 'Selling price charged to customers.',
  cost: 'Internal cost for margin reporting.',
  qty_on_hand: 'Current on-hand inventory quantity.',
  low_stock_threshold: 'When stock is at or below this number, the list shows low-stock warning.',
  track_stock: 'If enabled, sales decrement inventory and stock checks apply.',
  is_digital:
    'Marks this item as digital. This does not change pickup/shipping/local-delivery checkboxes. Configure digital files/links, licensing, and customer access in Advanced Management -> Digital Products.',
  delivery_methods_override_enabled:
    'Checkout-delivery control only. If enabled, this product can narrow pickup/shipping/local-delivery methods relative to Products -> Delivery setup. It does not configure digital file/link access.',
  is_active: 'If disabled, the product is hidden from public catalog.',
}

/**
 * The texts contain HTML tags such as strong and code, so keep the tags balanced when editing and
 * escape a literal angle bracket. The figures of the example fit the rules of the list: 18 on hand
 * with a threshold of 5 shows the normal stock color, the warning begins at 5, and at 0 the chip
 * turns neutral. The tip to add photos after saving follows from the API, where an upload needs
 * the id of an existing product.
 */
export const productGuide: GuideSection[] = [
  {
    text: 'Use this page to create products, control visibility, and keep inventory accurate for checkout and fulfillment.',
  },
  {
    title: 'Field Guide',
    text: [
      '<strong>SKU:</strong> Internal stock code. Keep it unique and stable for reporting.',
      '<strong>Name:</strong> Customer-facing product name.',
      '<strong>Description:</strong> Short plain-language summary shown on product pages.',
      '<strong>Category:</strong> Used for grouping/filtering catalog items.',
      '<strong>Slug:</strong> Optional URL-safe identifier for cleaner links.',
      '<strong>Meta title / description:</strong> Optional SEO text for public product pages.',
      '<strong>Price:</strong> Amount customer pays.',
      '<strong>Cost:</strong> Internal cost for margin tracking.',
      '<strong>Quantity on hand:</strong> Current inventory count.',
      '<strong>Low stock threshold:</strong> Warning level used in manager list.',
      '<strong>Track inventory:</strong> If on, sales decrement stock and stock checks apply.',
      '<strong>Digital product:</strong> Marks item as digital. Digital asset/library/access policy is managed in the <strong>Digital Products</strong> workspace.',
      '<strong>Visible on site:</strong> If off, hidden from public catalog.',
    ],
  },
  {
    title: 'Example Setup',
    text: '<strong>Example:</strong> “Sterling Silver Ring”',
    points: [
      'SKU: <code>RING-STERLING-001</code>',
      'Category: <code>Jewelry</code>',
      'Price: <code>129.00</code> / Cost: <code>62.00</code>',
      'Quantity on hand: <code>18</code>',
      'Low stock threshold: <code>5</code>',
      'Track inventory: <code>On</code>',
      'Visible on site: <code>On</code>',
    ],
  },
  {
    title: 'Manager Tips',
    points: [
      'Use the Images action to upload product photos after saving.',
      'Use <strong>Delivery setup</strong> to control checkout delivery methods and EasyPost automation policy.',
      'For physical products, keep <strong>Track inventory</strong> enabled.',
      'Set low-stock threshold early to avoid overselling.',
    ],
  },
]
