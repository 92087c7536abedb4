/** One amount that a rep has earned, or a correction of one. It is not yet money paid out. */
export interface CommissionLedgerEntry {
  id: number
  sales_rep_id: number
  deal_id: number
  company_id: number
  stripe_invoice_id: string
  type: 'close_bonus' | 'recurring' | 'adjustment'
  amount_cents: number
  currency?: string | null
  status: string
  created_at: string
}

type Cents = number | string | null | undefined
type Currency = string | null | undefined

/** "12.34": no sign of a currency, no separators. */
const formatPayoutCents = (cents: Cents) => (Number(cents || 0) / 100).toFixed(2)

/** "15.00 USD" */
export const formatLedgerAmount = (cents: Cents, currency: Currency) =>
  `${formatPayoutCents(cents)} ${currency?.toUpperCase() ?? ''}`.trim()

const isDollars = (currency: Currency) => !currency || currency.toLowerCase() === 'usd'

/** "$15.00 USD", but "15.00 EUR". */
export const formatPayoutAmount = (cents: Cents, currency: Currency) =>
  (isDollars(currency) ? '$' : '') + formatLedgerAmount(cents, currency)

/** "$15.00", but "15.00 EUR". Without a currency it is US dollars, as all summary figures are. */
export const formatShortAmount = (cents: Cents, currency?: Currency) =>
  isDollars(currency) ? `$${formatPayoutCents(cents)}` : formatLedgerAmount(cents, currency)
