import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { Link } from 'react-router'
import { isAppMode } from '@/core/platform/nativeShell'
import { sessionToken } from '@/core/session/storedSession'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { WebOnlyNotice } from '@/core/ui/WebOnlyNotice'
import { NoPaymentsAlert } from '@/settings/shared/NoPaymentsAlert'
import type { StripeConnectStatus } from '../shared/stripeConnect'
import { useStripeConnectActions } from '../shared/stripeConnectActions'
import { useStripeConnectStatus } from '../shared/stripeConnectStatus'

const TITLE = 'Stripe Connect — Onboarding status'

/** Where the provider's onboarding sends the manager back to. */
export function StripeConnectReturnPage() {
  const showsAccount = !isAppMode() && Boolean(sessionToken())
  return (
    <StandalonePage>
      <WorkspacePageHero
        title={showsAccount && TITLE}
        hiddenTitle={TITLE}
        headerActions={
          showsAccount && (
            <Button component={Link} to="/manager/dashboard">
              Manager Dashboard
            </Button>
          )
        }
        maxWidth={760}
      >
        {showsAccount ? <AccountState /> : <NotHere />}
      </WorkspacePageHero>
    </StandalonePage>
  )
}

const NotHere = () =>
  isAppMode() ? (
    <WebOnlyNotice
      title="Stripe onboarding is web-only in mobile app mode"
      webPath="/manager/dashboard?view=settings&tab=stripe-hub"
    />
  ) : (
    <Alert severity="warning">Please sign in as a manager to continue.</Alert>
  )

function AccountState() {
  const { status, isKnown, loading, error, refresh } = useStripeConnectStatus()
  const connect = useStripeConnectActions({
    noLinkText: 'Stripe did not return a redirect URL.',
    noDashboardLinkText: 'Stripe did not return a dashboard URL.',
  })
  const isBusy = loading || Boolean(connect.action)
  const actionFailure =
    connect.failedAction === 'dashboard' ? 'Could not open Stripe dashboard.' : 'Unable to resume onboarding.'

  function readAgain() {
    connect.clearError()
    void refresh()
  }

  return (
    <Stack spacing={2}>
      {isBusy ? (
        <LoadingRows label="Loading the account's status" rows={1} height={48} />
      ) : (
        <>
          <FailureAlert
            error={connect.error ?? error}
            fallback={connect.error ? actionFailure : 'Failed to load status'}
          />
          {isKnown && <StatusLines status={status} />}
        </>
      )}
      <Row>
        <Button variant="contained" disabled={isBusy} onClick={connect.refreshLink}>
          {status.charges_enabled ? 'Update details' : 'Finish onboarding'}
        </Button>
        <Button variant="outlined" disabled={isBusy} onClick={connect.openDashboard}>
          Open Stripe Dashboard
        </Button>
        <Button disabled={isBusy} onClick={readAgain}>
          Refresh status
        </Button>
      </Row>
    </Stack>
  )
}

function summaryOf({ connected, charges_enabled }: StripeConnectStatus) {
  if (!connected) return { severity: 'info', children: 'Not connected yet — start onboarding from Settings.' } as const
  // These texts bring their own sign.
  return charges_enabled
    ? ({
        severity: 'success',
        icon: false,
        children: "✅ Charges are enabled — you're ready to accept payments.",
      } as const)
    : ({
        severity: 'warning',
        icon: false,
        children: '⚠️ Connected, but charges are not enabled yet. Finish onboarding.',
      } as const)
}

const StatusLines = ({ status }: { status: StripeConnectStatus }) => (
  <>
    {status.error && <Alert severity="error">{status.error}</Alert>}
    <Alert {...summaryOf(status)} />
    {status.charges_enabled && <NoPaymentsAlert />}
    {status.requirements_due.length > 0 && (
      <Alert severity="info">Stripe needs: {status.requirements_due.join(', ')}</Alert>
    )}
  </>
)
