import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { Link, useLocation } from 'react-router'
import { errorStatus } from '@/core/http/errorMessage'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { clientLoginLink } from '../clientSite'

interface Props {
  slug: string
  error: unknown
  fallback: string
  onRetry?: () => void
}

/** Says what failed on a client's page; when the session is over, trying again means signing in again. */
export function ClientFailure({ slug, error, fallback, onRetry }: Props) {
  const { pathname, search, hash } = useLocation()
  if (errorStatus(error) !== 401) return <FailureAlert error={error} fallback={fallback} onRetry={onRetry} />
  return (
    <Alert
      severity="warning"
      action={
        <Button size="small" component={Link} to={clientLoginLink(slug, pathname + search + hash)}>
          Sign in
        </Button>
      }
    >
      You are no longer signed in.
    </Alert>
  )
}
