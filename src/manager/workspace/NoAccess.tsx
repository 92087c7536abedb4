/*
 * Tells users that they lack the rights for a page and links them to their own. ManagerDashboard
 * and MenuGuard both fall back to it when the access gives them nothing to show.
 */
import Button from '@mui/material/Button'
import { Link } from 'react-router'
import { workspaceTexts } from '@/core/i18n/resources/en/manager.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { postLoginPath } from '@/core/session/landing'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Heading } from '@/core/ui/layout/Heading'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'

/** For whoever has none of the rights that a manager's page is for, or has lost them. */
export function NoAccess() {
  const { dashboard, access: texts } = useTexts(workspaceTexts)
  // The error is looked at first, because a failed account request also leaves the user without
  // rights; a retry is offered then instead of a refusal. Otherwise postLoginPath derives the link
  // from the user, which the dashboard tests expect to be /employee for hr and supervisor.
  const { user, error, refetch } = useCurrentUser()
  return (
    <StandalonePage>
      <Heading isPageTitle sx={{ mb: 2 }}>
        {dashboard}
      </Heading>
      {error ? (
        <FailureAlert error={error} fallback={texts.loadFailed} onRetry={refetch} />
      ) : (
        <EmptyState
          title={texts.none}
          action={
            <Button variant="contained" component={Link} to={postLoginPath({ user })}>
              {texts.ownPages}
            </Button>
          }
        >
          {texts.askManager}
        </EmptyState>
      )}
    </StandalonePage>
  )
}
