import type { StepQuestion } from '@/core/ui/ask'

/** For `questionBefore`: the question where a visit no longer starts when its client sees it start. */
export function movedMeanwhile(shown: string, now: string, confirmLabel: string): StepQuestion | null {
  if (now === shown) return null
  const title = 'This visit was moved meanwhile'
  return { title, text: `It is now on ${now}`, confirmLabel, cancelLabel: 'Keep booking' }
}
