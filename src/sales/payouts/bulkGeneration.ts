/*
 * Works through a list of reps and sorts what became of each into one outcome. The caller supplies
 * the generating call and hears of each rep before its turn. The outcome codes serve both as
 * results and as keys to their texts.
 */
import { errorBody, isOutcomeUnknown } from '@/core/http/errorMessage'
import type { SalesRep } from '../reps/salesRep'

/**
 * Waited after each rep, the last one included: 20 reps add 3 seconds to a run.
 */
const PAUSE_MS = 150

export const BULK_OUTCOMES = {
  created: 'Created',
  batch_exists: 'Batch exists',
  no_payable_entries: 'No payable entries',
  net_total_non_positive: 'Net non‑positive',
  error: 'Errors',
  unanswered: 'No answer, please check the list',
} as const

export type BulkOutcome = keyof typeof BULK_OUTCOMES

const REFUSALS: BulkOutcome[] = ['batch_exists', 'no_payable_entries', 'net_total_non_positive']

export interface BulkProgress {
  count: number
  total: number
  rep: SalesRep
}

/** One rep after the other, never two at once; a refusal is counted and stops nothing. Gives each rep's outcome. */
export async function generateInTurn(
  reps: readonly SalesRep[],
  generate: (rep: SalesRep) => Promise<unknown>,
  onProgress: (progress: BulkProgress) => void,
): Promise<BulkOutcome[]> {
  const outcomes: BulkOutcome[] = []
  for (const [index, rep] of reps.entries()) {
    onProgress({ count: index + 1, total: reps.length, rep })
    try {
      await generate(rep)
      outcomes.push('created')
    } catch (error) {
      // Known refusals are matched first. The rest splits into requests that may have created a
      // batch without our knowing, and plain errors.
      const refusal = REFUSALS.find((code) => code === errorBody(error).error)
      outcomes.push(refusal ?? (isOutcomeUnknown(error) ? 'unanswered' : 'error'))
    }
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS))
  }
  return outcomes
}
