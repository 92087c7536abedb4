import { latinCommas, latinDigits } from '../latinDigits'

/**
 * A typed amount in whole cents; 0 for a text that holds none. A last comma before one or two digits is the decimal
 * sign, as much of the world writes it.
 */
export function toCents(value: unknown): number {
  // The decimal sign of a Persian or Arabic keyboard.
  const text = latinCommas(latinDigits(String(value ?? '')))
    .replace('\u066b', '.')
    .replace(/[^\d.,-]/g, '')
  const [, whole, decimals] = text.match(/^(.*),(\d{1,2})$/) ?? []
  const plain = decimals ? `${whole?.replace(/[.,]/g, '')}.${decimals}` : text.replaceAll(',', '')
  // The decimal sign is moved: 1.005 times 100 would be a little less than 100.5.
  const cents = Math.round(Number(`${plain}e2`))
  return Number.isFinite(cents) ? cents : 0
}

/** "12.50 CAD" */
export const formatCentsWithCurrency = (cents: number, currency: string): string =>
  `${(cents / 100).toFixed(2)} ${currency}`
