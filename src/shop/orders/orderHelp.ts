/*
 * Holds the text of two help guides, one for the order list and one for the detail view of a
 * single order. Each guide is an array of sections that are shown in array order, with prose in
 * text, loose remarks in points and ordered instructions in steps. The strings carry inline markup
 * for bold words and code names, so new text has to be written as markup too. Wording needed by
 * both guides stands in two shared constants.
 */
import type { GuideSection } from '@/core/ui/dialogs/HelpDrawer'

/**
 * The two steps mirror nextFulfillmentAction for pickup orders, which goes from pack straight to
 * deliver and never offers ship. The words repeat the pickup option labels in fulfillment.ts by
 * hand, so a renamed label has to be changed here as well.
 */
const PICKUP_STEPS = ['Mark ready for pickup', 'Mark picked up (delivered)']
/**
 * A fragment without a capital or a full stop, because both guides set it into the middle of a
 * sentence, after "resolved by" and after "until you choose". Its three choices stand in the same
 * order as the InventoryResolution values refund, backorder and stock_corrected in ordersApi.ts.
 */
const RESOLUTIONS =
  '<strong>Refund customer</strong>, <strong>Mark as backorder</strong> or <strong>Retry after stock correction</strong>'

/**
 * Opened from the help button of the order list. The text is static, so nothing ties it to the
 * code it describes: the filters, the CSV column names, the status codes and the button labels
 * must be kept in step by hand. The shipping example follows nextFulfillmentAction, where a
 * pending order is offered pack, a packed one ship and one in transit deliver. The pickup section
 * has no title, so that it reads on from the shipping example above it.
 */
export const ordersGuide: GuideSection[] = [
  {
    text: 'Use this page to monitor orders, process fulfillment safely, and keep inventory and payment records aligned.',
  },
  {
    title: 'What each area does',
    text: [
      '<strong>Search + Filters:</strong> Find orders by name, email or tracking, and narrow them by fulfillment, payment and delivery method.',
      '<strong>Order list:</strong> Shows where each order stands. Open one with its number or View.',
      '<strong>Order detail tabs:</strong> Summary, items, payments and the timeline of one order.',
      '<strong>Actions tab:</strong> Fulfillment steps, carrier labels, timeline notes and refunds.',
      '<strong>Import CSV:</strong> Takes tracking for many orders from a file with the columns <code>order_id</code>, <code>status</code>, <code>tracking_company</code>, <code>tracking_number</code> and <code>tracking_url</code>. Leave out what should stay.',
      '<strong>Delivery policy setup:</strong> Is managed in Products → Delivery setup.',
    ],
  },
  {
    title: 'Status quick guide',
    points: [
      'Fulfillment: <code>pending</code> → <code>packed</code> or <code>ready_for_pickup</code> → <code>in_transit</code> (shipping) → <code>delivered</code>.',
      'Payment: <code>pending</code>, <code>paid</code>, <code>partially_refunded</code>, <code>refunded</code>.',
      'The customer status chip is a state simplified from payment and fulfillment.',
    ],
  },
  {
    title: 'Safe operating sequence (example)',
    text: 'For a shipping order:',
    steps: [
      'Open the order',
      'Next action: Mark packed',
      'Enter tracking number and URL',
      'Mark shipped',
      'Mark delivered',
    ],
  },
  { text: 'For a pickup order:', steps: PICKUP_STEPS },
  {
    title: 'Exception and refund handling',
    points: [
      `An inventory issue blocks normal fulfillment until it is resolved by ${RESOLUTIONS}.`,
      'The refund panel can restock tracked items.',
      'A lost parcel: Reset to pending, then pack and send the order again with a new label. The stock counts only the first parcel, so correct it in Products.',
    ],
  },
  {
    title: 'Delivery setup location',
    text: 'Delivery methods and carrier defaults are managed in <strong>Products → Delivery setup</strong>. The order view stays limited to per-order actions.',
  },
]

/**
 * Shipping and local delivery share one list of steps because nextFulfillmentAction treats them
 * alike: neither counts as pickup, so both go through pack, ship and deliver. The advice to enter
 * a tracking number before shipping matches the NUMBER_MISSING message in fulfillment.ts.
 */
export const orderDetailGuide: GuideSection[] = [
  {
    text: 'Everything about one order stands here: what was bought and paid, how far it has come, and what to do next.',
  },
  {
    title: 'Header chips (top section)',
    text: [
      '<strong>Delivery:</strong> How the goods reach the customer.',
      '<strong>Fulfillment:</strong> How far packing and delivery have come.',
      '<strong>Payment:</strong> Whether the order is paid or refunded.',
      '<strong>Customer status:</strong> The simplified state that the customer sees.',
      '<strong>Inventory committed:</strong> Stock was decremented for this order.',
      '<strong>Tracking:</strong> The latest word from the carrier.',
    ],
  },
  {
    title: 'Tab guide',
    text: [
      '<strong>Summary:</strong> Delivery details, totals and the customer’s note.',
      '<strong>Items:</strong> What was bought, with quantities and prices.',
      '<strong>Payments:</strong> Every payment and refund.',
      '<strong>Timeline:</strong> An immutable event history for audit tracing.',
      '<strong>Actions:</strong> Fulfillment, labels, notes and refunds.',
    ],
  },
  {
    title: 'Fulfillment workflow (recommended)',
    text: '<strong>Shipping/local delivery:</strong>',
    steps: ['Mark packed', 'Enter tracking number + valid tracking URL', 'Mark shipped', 'Mark delivered'],
  },
  { text: '<strong>Pickup:</strong>', steps: PICKUP_STEPS },
  {
    title: 'Refunds and inventory exceptions',
    points: [
      'A refund returns the payment fully or partly.',
      'Restock only tracked items, and only as many as physically came back.',
      `An inventory issue blocks fulfillment until you choose ${RESOLUTIONS}.`,
    ],
  },
  {
    title: 'Data quality checklist',
    points: [
      'Enter the tracking number before marking an order shipped.',
      'Use only full <code>http://</code> or <code>https://</code> tracking URLs.',
      'Add timeline notes for manual or phone actions.',
      'Confirm the refund amount and restock quantities before saving.',
    ],
  },
]
