import { isRecord } from '@/core/isRecord'
/** A list that may be stored as one or as its JSON text; anything else is an empty list. */
export function parseJsonArray(value: unknown): unknown[] {
  if (Array.isArray(value)) return value
  if (typeof value !== 'string') return []
  try {
    const parsed: unknown = JSON.parse(value)
    return Array.isArray(parsed) ? parsed : []
  } catch {
    return []
  }
}

/** The records of such a list, without entries of any other kind. Their fields may still hold anything. */
export const parseRecords = (value: unknown): Record<string, unknown>[] => parseJsonArray(value).filter(isRecord)
