import { refreshFailure } from '@/core/http/keptFresh'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { stepFailureText } from './clockSteps'
import type { Clock } from './useClock'
import type { CurrentShift } from './useCurrentShift'

/** What went wrong with the clock. It stands beside the buttons, and stays: a missed punch must not pass unseen. */
export function ClockProblems({ clock, current }: { clock: Clock; current: CurrentShift }) {
  const { failure } = clock
  if (failure)
    return (
      <FailureAlert error={failure.error} fallback={stepFailureText(failure.step)} onClose={clock.dismissFailure} />
    )
  return <FailureAlert {...refreshFailure(current.query, 'Failed to fetch your shifts.')} words="fixed" />
}
