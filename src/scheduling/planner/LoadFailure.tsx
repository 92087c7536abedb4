import { FailureAlert } from '@/core/ui/FailureAlert'
import type { Load } from '@/core/ui/Loaded'

/** The planner says a failure in its own words, never in the back end's. */
export const LoadFailure = ({ of, text }: { of: Load; text: string }) => (
  <FailureAlert of={of} fallback={text} words="fixed" onRetry={of.refetch} />
)
