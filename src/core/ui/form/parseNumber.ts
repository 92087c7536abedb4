import { latinDigits } from '../../latinDigits'

/** The number that somebody typed: null for nothing, NaN for what is no number. "12,50" is 12.5 and "1,250" is 1250. */
export function parseNumber(typed: string): number | null {
  // The decimal sign of a Persian or Arabic keyboard.
  const text = latinDigits(typed).replace('\u066b', '.').trim()
  if (!text) return null
  if (/^-?\d*,\d{0,2}$/.test(text)) return Number(text.replace(',', '.'))
  const plain = /^-?[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/.test(text) ? text.replaceAll(',', '') : text
  return /^-?(\d+\.?\d*|\.\d+)$/.test(plain) ? Number(plain) : Number.NaN
}
