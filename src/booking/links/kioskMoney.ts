/**
 * A typed amount in whole cents; 0 for a text that holds none. A last comma before one or two digits is the decimal
 * sign, as much of the world writes it.
 */
export function toCents(value: unknown): number {
  const text = String(value ?? '').replace(/[^\d.,-]/g, '')
  const [, whole, decimals] = text.match(/^(.*),(\d{1,2})$/) ?? []
  const plain = decimals ? `${whole?.replace(/[.,]/g, '')}.${decimals}` : text.replaceAll(',', '')
  // The decimal sign is moved: 1.005 times 100 would be a little less than 100.5.
  const cents = Math.round(Number(`${plain}e2`))
  return Number.isFinite(cents) ? cents : 0
}

export const formatCentsWithCurrency = (cents: number, currency: string): string =>
  `${(cents / 100).toFixed(2)} ${currency}`

export const TIP_CHOICES = ['0', '10', '15', '20', 'custom'] as const
export type TipChoice = (typeof TIP_CHOICES)[number]

/** What the device at the counter asks for, in cents. */
export interface KioskAmounts {
  base: number
  extra: number
  currency: string
}

/** Reads the amounts that a kiosk token carries; null for a token that cannot be read. */
export function readKioskToken(token: string): KioskAmounts | null {
  if (!token.includes('.')) return null
  try {
    const text = atob((token.split('.')[0] ?? '').replaceAll('-', '+').replaceAll('_', '/'))
    const { base_cents, extra_cents, currency } = JSON.parse(text) as Record<string, unknown>
    return {
      base: Number(base_cents) || 0,
      extra: Number(extra_cents) || 0,
      currency: String(currency || 'USD').toUpperCase(),
    }
  } catch {
    return null
  }
}

export function kioskTotal({ base, extra }: KioskAmounts, choice: TipChoice, typed: string) {
  const tip = Math.max(0, choice === 'custom' ? toCents(typed) : Math.round(((base + extra) * Number(choice)) / 100))
  return { tip, total: Math.max(0, base + extra + tip) }
}
