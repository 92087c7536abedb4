import { isRecord } from '@/core/isRecord'
import type { Values } from '../schemas/sectionSchema'

const INVALID = 'Invalid JSON'

/**
 * The members that an edited text has added or changed, compared with the props from which it started. The others are
 * left out, so that what was changed elsewhere in the meantime stays.
 */
export function changedMembers(text: string, startedFrom: Values): { changes: Values } | { error: string } {
  let parsed: unknown
  try {
    parsed = JSON.parse(text.trim() || '{}') ?? {}
  } catch (error) {
    return { error: (error instanceof Error && error.message) || INVALID }
  }
  if (!isRecord(parsed)) return { error: INVALID }
  const changed = Object.entries(parsed).filter(
    ([name, value]) => JSON.stringify(value) !== JSON.stringify(startedFrom[name]),
  )
  return { changes: Object.fromEntries(changed) }
}
