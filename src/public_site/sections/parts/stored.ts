import { parseJsonArray } from '../../kit/lists'
import { htmlToPlainText } from '../../shared/richText'

/** A stored number, which may be written as text. An emptied field counts as not set. */
export function numberOr(value: unknown, fallback: number): number {
  const isNumber = typeof value === 'number' || (typeof value === 'string' && value.trim() !== '')
  return isNumber && Number.isFinite(Number(value)) ? Number(value) : fallback
}

/** The texts of a stored list, without markup and without empty ones. */
export const plainTexts = (value: unknown): string[] => parseJsonArray(value).map(htmlToPlainText).filter(Boolean)
