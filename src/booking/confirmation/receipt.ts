import { getDisplayCurrency, normalizeCurrencyCode } from '@/core/money/currency'
import type { CheckoutSessionStatus, PublicProductOrder } from '../checkout/sending/checkoutSession'

export interface ReceiptLine {
  id: string
  name: string
  quantity: number
  description: string
  /** Amounts are in major units; null where nobody told them. */
  unit: number | null
  total: number | null
}

/** What was bought in a shop order or on the payment page. */
export interface Receipt {
  currency: string
  subtotal: number | null
  tax: number | null
  total: number
  lines: ReceiptLine[]
  /** What was charged beside the lines, such as the shipping. */
  extras: ReceiptLine[]
  /** The totals are the payment provider's own. */
  isFromStripe: boolean
}

type Amount = number | null | undefined

const fromCents = (...cents: Amount[]): number | null => {
  const known = cents.find((value) => value != null)
  return known == null ? null : Number(known) / 100
}

function orderLines({ items = [] }: PublicProductOrder): ReceiptLine[] {
  return items.map(({ id, product_id, name, quantity, description, unit_price, total_price }, index) => {
    const unit = Number(unit_price ?? 0)
    const count = quantity ?? 1
    return {
      id: String(id ?? `${product_id ?? index}-${index}`),
      name: name || 'Item',
      quantity: count,
      description: description ?? '',
      unit,
      total: total_price ?? unit * count,
    }
  })
}

function sessionLines({ line_items }: CheckoutSessionStatus): ReceiptLine[] {
  return (line_items ?? []).map(({ description, quantity, amount_subtotal, amount_total }, index) => {
    const subtotal = fromCents(amount_subtotal)
    return {
      id: `${description}-${index}`,
      name: description || `Item ${index + 1}`,
      quantity: quantity ?? 1,
      description: '',
      unit: subtotal !== null && quantity ? subtotal / quantity : null,
      total: fromCents(amount_total),
    }
  })
}

const sum = (lines: ReceiptLine[]) => lines.reduce((total, line) => total + Math.round((line.total ?? 0) * 100), 0)

/** A shop order lists its products only. The payment page's list tells the rest, as far as both speak of the same things. */
function extraLines(products: ReceiptLine[], session: CheckoutSessionStatus | null | undefined): ReceiptLine[] {
  if (!session || !products.length) return []
  const extras = sessionLines(session).filter(({ name }) => !products.some((product) => product.name === name))
  // Where prices include the tax, the lines come to the total.
  return [session.amount_subtotal, session.amount_total].includes(sum(products) + sum(extras)) ? extras : []
}

export function readReceipt(
  order: PublicProductOrder | null | undefined,
  session: CheckoutSessionStatus | null | undefined,
): Receipt | null {
  if (!order && !session) return null
  const lines = order ? orderLines(order) : []
  const currency = [session?.currency, order?.stripe_currency, order?.currency].map(normalizeCurrencyCode).find(Boolean)
  return {
    currency: currency ?? getDisplayCurrency(),
    subtotal: fromCents(session?.amount_subtotal, order?.stripe_subtotal_cents),
    tax: fromCents(session?.amount_tax, order?.stripe_tax_cents),
    total:
      fromCents(session?.amount_total, order?.stripe_total_cents) ?? Number(order?.total_amount ?? order?.total ?? 0),
    lines: lines.length || !session ? lines : sessionLines(session),
    extras: extraLines(lines, session),
    isFromStripe: Boolean(session),
  }
}
