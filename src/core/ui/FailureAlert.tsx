import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { errorMessage } from '../http/errorMessage'

interface Props {
  error: unknown
  /** What to say when the back end gave no words of its own. */
  fallback: string
  onRetry?: () => void
}

/** Says that something failed, where it failed; nothing while there is no error. */
export function FailureAlert({ error, fallback, onRetry }: Props) {
  if (!error) return null
  return (
    <Alert
      severity="error"
      action={
        onRetry && (
          <Button color="inherit" size="small" onClick={() => onRetry()}>
            Try again
          </Button>
        )
      }
    >
      {errorMessage(error, fallback)}
    </Alert>
  )
}
