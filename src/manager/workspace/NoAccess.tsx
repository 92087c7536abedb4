import Button from '@mui/material/Button'
import { Link } from 'react-router'
import { postLoginPath } from '@/core/session/landing'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Heading } from '@/core/ui/layout/Heading'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'

/** For whoever has none of the rights that a manager's page is for, or has lost them. */
export function NoAccess() {
  const { user, error, refetch } = useCurrentUser()
  return (
    <StandalonePage>
      <Heading isPageTitle sx={{ mb: 2 }}>
        Manager Dashboard
      </Heading>
      {error ? (
        <FailureAlert error={error} fallback="Could not load your access rights." onRetry={refetch} />
      ) : (
        <EmptyState
          title="Your account has no access to this page."
          action={
            <Button variant="contained" component={Link} to={postLoginPath({ user })}>
              Go to your own pages
            </Button>
          }
        >
          If you need it for your work, ask a manager to give you access.
        </EmptyState>
      )}
    </StandalonePage>
  )
}
