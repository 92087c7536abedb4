import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { errorMessage } from '../http/errorMessage'

interface Props {
  error: unknown
  /** What to say when the back end gave no words of its own. */
  fallback: string
  /** Where to look for those words, as in `errorMessage`. */
  sources?: Parameters<typeof errorMessage>[2]
  onRetry?: () => void
  retryLabel?: string
}

/** Says that something failed, where it failed; nothing while there is no error. */
export function FailureAlert({ error, fallback, sources, onRetry, retryLabel = 'Try again' }: Props) {
  if (!error) return null
  return (
    <Alert
      severity="error"
      action={
        onRetry && (
          <Button color="inherit" size="small" onClick={() => onRetry()}>
            {retryLabel}
          </Button>
        )
      }
    >
      {errorMessage(error, fallback, sources)}
    </Alert>
  )
}
