import { isRecord } from '@/core/isRecord'
import { lastFullMonth, type Period } from './batchRequest'

export interface PayoutFilters extends Period {
  repId: string
  status: string
}

interface PayoutView {
  filters: PayoutFilters
  /** Narrows the reps that the selectors offer, never the batches. */
  activeOnly: boolean
}

/** What was stored of the last visit, but never its month: the batches for all reps are generated for the one that is shown. */
export function readPayoutView(stored: unknown): PayoutView {
  const { filters, activeOnly } = isRecord(stored) ? stored : ({} as Record<string, unknown>)
  const restored: PayoutFilters = { repId: '', ...lastFullMonth(), status: '' }
  for (const name of ['repId', 'status'] as const) {
    const value = isRecord(filters) ? filters[name] : undefined
    if (typeof value === 'string' || typeof value === 'number') restored[name] = String(value)
  }
  return { filters: restored, activeOnly: activeOnly !== false }
}
