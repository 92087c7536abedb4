import { flushPendingEdits, uploadsEnded } from '@/builder_inspector/shared/sectionEditor'
import { errorMessage, errorStatus, isOutcomeUnknown } from '@/core/http/errorMessage'
import { Declined } from '@/core/ui/ask'
import type { Outcome } from '../state/builderState'
import type { Builder } from '../state/createBuilder'

/** What to say of a failure: a fallback for the back end's own words, or a function that words it. */
type FailureText = string | ((failure: unknown) => string)

export const failureWords = (failure: unknown, fallback: string) => errorMessage(failure, fallback)

const REMEDIES: Record<number, Outcome['remedy']> = { 401: 'signIn', 404: 'reload' }

/** A question that was left is no failure: there is nothing to tell. */
export function failedOutcome(failure: unknown, text: FailureText): Outcome {
  if (failure instanceof Declined) return {}
  const error = typeof text === 'string' ? failureWords(failure, text) : text(failure)
  return {
    error,
    isInDoubt: isOutcomeUnknown(failure) || undefined,
    remedy: REMEDIES[errorStatus(failure) ?? 0],
  }
}

/** Runs one of the operations that make the builder busy, and tells how it ended. Resolves to whether it succeeded. */
export async function runOperation(builder: Builder, work: () => Promise<Outcome>, failureText: FailureText) {
  if (builder.get().busy) return false
  flushPendingEdits()
  builder.set({ busy: true, outcome: {} })
  return builder.inTurn(async () => {
    await uploadsEnded()
    const [outcome, isDone] = await work().then(
      (told) => [told, !told.error] as const,
      (failure) => [failedOutcome(failure, failureText), false] as const,
    )
    builder.set({ busy: false, outcome })
    return isDone
  })
}
