import { toCents } from '@/core/money/cents'
import type { TipChoice } from './tipChoices'

/** What the device at the counter asks for, in cents. */
export interface KioskAmounts {
  base: number
  extra: number
  currency: string
  tipsOffered: boolean
}

/** Reads the amounts that a kiosk token carries; null for a token that cannot be read. */
export function readKioskToken(token: string): KioskAmounts | null {
  if (!token.includes('.')) return null
  try {
    const text = atob((token.split('.')[0] ?? '').replaceAll('-', '+').replaceAll('_', '/'))
    const { base_cents, extra_cents, currency, include_tip_checkout } = JSON.parse(text) as Record<string, unknown>
    return {
      base: Number(base_cents) || 0,
      extra: Number(extra_cents) || 0,
      currency: String(currency || 'USD').toUpperCase(),
      tipsOffered: include_tip_checkout !== false,
    }
  } catch {
    return null
  }
}

export function kioskTotal({ base, extra }: KioskAmounts, choice: TipChoice, typed: number | null) {
  const tip = Math.max(0, choice === 'custom' ? toCents(typed) : Math.round(((base + extra) * Number(choice)) / 100))
  return { tip, total: Math.max(0, base + extra + tip) }
}
