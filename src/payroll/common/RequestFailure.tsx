import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { requestErrorMessage } from '@/leave/shared/requestErrors'

interface Props {
  error: unknown
  fallback: string
  onRetry?: () => void
  onClose?: () => void
}

/** A failure of the ledger or its audit, whose back end words it in fields of its own. */
export function RequestFailure({ error, fallback, onRetry, onClose }: Props) {
  if (!error) return null
  const retry = onRetry && (
    <Button color="inherit" size="small" onClick={() => onRetry()}>
      Try again
    </Button>
  )
  return (
    <Alert severity="error" action={retry} onClose={onClose}>
      {requestErrorMessage(error, fallback)}
    </Alert>
  )
}
