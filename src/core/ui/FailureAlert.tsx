import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { errorMessage, type FailureWords, isOutcomeUnknown } from '../http/errorMessage'
import { refusalOf, SessionRefused } from './SessionRefused'

interface Props {
  error: unknown
  /** What to say when the back end gave no words of its own. */
  fallback: string
  /** "fixed" says it whatever the back end says. */
  words?: FailureWords
  /** The tenant's site whose client would sign in again. */
  site?: string
  onRetry?: () => void
  retryLabel?: string
  /** Lets the user put it away, where there is nothing to try again. */
  onClose?: () => void
}

/** Says that something failed, where it failed; nothing while there is no error. */
export function FailureAlert({ error, fallback, words, site, onRetry, retryLabel = 'Try again', onClose }: Props) {
  if (!error) return null
  const refusal = refusalOf(error)
  if (refusal) return <SessionRefused error={refusal} site={site} onRetry={onRetry} />
  return (
    <Alert
      severity={isOutcomeUnknown(error) ? 'warning' : 'error'}
      onClose={onClose}
      action={
        onRetry && (
          <Button color="inherit" size="small" onClick={() => onRetry()}>
            {retryLabel}
          </Button>
        )
      }
    >
      {errorMessage(error, fallback, words)}
    </Alert>
  )
}
