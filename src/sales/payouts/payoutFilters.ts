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

/** What was stored, laid over the defaults; whatever cannot be a filter is passed over. */
export function readPayoutView(stored: unknown): PayoutView {
  const { filters, activeOnly } = isRecord(stored) ? stored : ({} as Record<string, unknown>)
  const restored: PayoutFilters = { repId: '', ...lastFullMonth(), status: '' }
  for (const name of Object.keys(restored) as (keyof PayoutFilters)[]) {
    const value = isRecord(filters) ? filters[name] : undefined
    if (typeof value === 'string' || typeof value === 'number') restored[name] = String(value)
  }
  return { filters: restored, activeOnly: activeOnly !== false }
}
