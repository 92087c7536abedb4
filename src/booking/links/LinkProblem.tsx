import Alert from '@mui/material/Alert'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { RefusedLink } from './visitLinkApi'

/** Why the link of a visit does not open; nothing while it does. */
export const LinkProblem = ({ error, onRetry }: { error: Error | null; onRetry: () => void }) =>
  error instanceof RefusedLink ? (
    <Alert severity="info">{error.message}</Alert>
  ) : (
    <FailureAlert error={error} fallback="Unable to load appointment." onRetry={onRetry} />
  )
