import { latinCommas, latinDigits } from '../../latinDigits'

/** The number that somebody typed: null for nothing, NaN for what is no number. "12,50" is 12.5, "1,250" and "1 250" are 1250. */
export function parseNumber(typed: string): number | null {
  // The signs of Persian, Arabic and Chinese keyboards for decimals and thousands.
  const text = latinCommas(latinDigits(typed))
    .replace(/[\u066b。．]/, '.')
    .replace(/\u066c(?=\d{3})/g, ',')
    .trim()
    // Not every space is one that a keyboard types: thousands that were copied hold narrow or fixed ones.
    .replace(/^-?[1-9]\d{0,2}([ \u00a0\u202f]\d{3})+(?!\d)/, (groups) => groups.replace(/\s/g, ''))
  if (!text) return null
  if (/^-?\d*,\d{0,2}$/.test(text)) return Number(text.replace(',', '.'))
  const plain = /^-?[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/.test(text) ? text.replaceAll(',', '') : text
  return /^-?(\d+\.?\d*|\.\d+)$/.test(plain) ? Number(plain) : Number.NaN
}
