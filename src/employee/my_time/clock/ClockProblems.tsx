import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useLocation } from 'react-router'
import { errorMessage, errorStatus } from '@/core/http/errorMessage'
import { browser } from '@/core/platform/browser'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { stepFailureText } from './clockSteps'
import type { Clock } from './useClock'
import type { CurrentShift } from './useCurrentShift'

const isSessionOver = (error: unknown) => errorStatus(error) === 401

/** What went wrong with the clock. It stands beside the buttons, and stays: a missed punch must not pass unseen. */
export function ClockProblems({ clock, current }: { clock: Clock; current: CurrentShift }) {
  const { pathname } = useLocation()
  const { failure } = clock

  // The sign-in page itself forgets a session that is over; one renewed in another tab stays.
  const signInAgain = () => browser.open(`/login?next=${encodeURIComponent(pathname)}`)

  if (isSessionOver(failure?.error) || isSessionOver(current.error))
    return (
      <Alert
        severity="error"
        action={
          <Button color="inherit" size="small" onClick={signInAgain} sx={{ whiteSpace: 'nowrap' }}>
            Sign in
          </Button>
        }
      >
        Your session has expired{failure && ', so nothing was recorded'}. Sign in again to use the clock.
      </Alert>
    )
  if (failure)
    return (
      <Alert severity="error" onClose={clock.dismissFailure}>
        {errorMessage(failure.error, stepFailureText(failure.step))}
      </Alert>
    )
  return <FailureAlert of={current} fallback="Failed to fetch your shifts." words="fixed" onRetry={current.reload} />
}
