/*
 * Holds the state of a refund form and turns it into the request body. A draft starts from the
 * order, is changed by partial updates such as the one for the Stripe switch, is checked for
 * problems, and is then converted. The conversion does not repeat the checks on the amount, so
 * they have to pass first. Amounts are kept in major units and sent in cents.
 */
import { toCents } from '@/core/money/cents'
import { normalizeCurrencyCode } from '@/core/money/currency'
import { hasStripeCapture, remainingRefundable } from '../orders/orderPayment'
import type { RefundBody } from '../orders/ordersApi'
import type { ProductOrder } from '../orders/productOrder'

export interface RestockLine {
  /** The order item's id. */
  id: number
  productId?: number
  name: string
  maxQuantity: number
  /** NaN for what is no number. */
  quantity: number | null
  selected: boolean
  trackStock: boolean
  currentOnHand?: number | null
}

export interface RefundDraft {
  /** Major units; null while nothing is typed, NaN for what is no number. */
  amount: number | null
  currency: string
  provider: string
  provider_ref: string
  note: string
  reason: string
  /** Through Stripe. */
  auto: boolean
  items: RestockLine[]
  refundPlatformFee: boolean
  reverseTransfer: boolean
}

export function refundDraftOf(order: ProductOrder, currency: string): RefundDraft {
  const auto = hasStripeCapture(order)
  // Restocking is opt-in: each line starts unselected but with its full quantity filled in, so
  // selecting it puts all its pieces back unless the number is changed.
  const items = (order.items ?? []).map((item) => ({
    id: item.id,
    productId: item.product_id,
    name: item.name || 'Item',
    maxQuantity: Number(item.quantity ?? 0),
    quantity: Number(item.quantity ?? 0),
    selected: false,
    trackStock: Boolean(item.product_track_stock),
    currentOnHand: item.product_qty_on_hand,
  }))
  return {
    amount: null,
    currency,
    provider: auto ? 'stripe' : 'manual',
    provider_ref: '',
    note: '',
    reason: '',
    auto,
    items,
    refundPlatformFee: false,
    reverseTransfer: false,
  }
}

/** What the switch "Refund via Stripe" changes. */
export function viaStripe({ provider }: RefundDraft, auto: boolean): Partial<RefundDraft> {
  // Each way clears what belongs to the other: Stripe drops the typed reference, manual drops the
  // two fee switches. A manual provider that was already typed is kept, while 'stripe' or a blank
  // becomes 'manual'.
  if (auto) return { auto, provider: 'stripe', provider_ref: '' }
  const manualProvider = provider === 'stripe' || !provider ? 'manual' : provider
  return { auto, provider: manualProvider, refundPlatformFee: false, reverseTransfer: false }
}

/** What is wrong with the number of pieces that go back on the shelf. */
export function restockProblem({ trackStock, selected, quantity, maxQuantity }: RestockLine): string | undefined {
  // Number.isInteger turns down null and NaN, so an emptied field counts as a problem while 0 does
  // not. With a maximum of 3, both 0 and 3 pass; 4 and 1.5 fail.
  const isFine = Number.isInteger(quantity) && Number(quantity) >= 0 && Number(quantity) <= maxQuantity
  return trackStock && selected && !isFine ? `Enter a whole number up to ${maxQuantity}.` : undefined
}

/** Less than this over the balance is a rounding error. */
const TOLERANCE = 0.0001

export function refundProblem({ amount, auto, items }: RefundDraft, order: ProductOrder): string | undefined {
  // Stripe takes a missing amount for "everything", so only an empty field may stand for that.
  const isEverything = auto && amount === null
  if (!isEverything && toCents(amount) <= 0) return 'Enter a valid refund amount'
  const remaining = remainingRefundable(order)
  // An undefined balance skips this check. With 20 left, 20.00005 passes and 20.01 fails. An empty
  // amount counts as 0 here, so it fails only when nothing is left.
  if (remaining !== undefined && (remaining <= 0 || (amount ?? 0) - remaining > TOLERANCE))
    return 'Refund amount exceeds remaining balance'
  if (order.inventory_committed && items.some(restockProblem)) return 'Enter how many pieces to restock'
  return undefined
}

export function refundBody(draft: RefundDraft, order: ProductOrder, orderCurrency: string): RefundBody {
  // A selected line with quantity 0 is valid but has nothing to put back, so it is left out.
  const restocked = draft.items
    .filter(
      ({ trackStock, selected, quantity }) =>
        order.inventory_committed && trackStock && selected && Number(quantity) > 0,
    )
    .map(({ id, productId, quantity }) => ({ order_item_id: id, product_id: productId, quantity: Number(quantity) }))
  const way: Partial<RefundBody> = draft.auto
    ? {
        auto: true,
        refund_platform_fee: draft.refundPlatformFee || undefined,
        reverse_transfer: draft.reverseTransfer || undefined,
      }
    : { provider: draft.provider.trim() || 'manual', provider_ref: draft.provider_ref.trim() || undefined }
  // Blank texts and an empty restock list become undefined. An amount of 24 is sent as 2400, and
  // an empty one stays undefined instead of turning into 0.
  return {
    ...way,
    currency: normalizeCurrencyCode(draft.currency) || normalizeCurrencyCode(order.currency) || orderCurrency,
    amount_cents: draft.amount === null ? undefined : toCents(draft.amount),
    note: draft.note.trim() || undefined,
    reason: draft.reason.trim() || undefined,
    restock_items: restocked.length ? restocked : undefined,
  }
}
