/*
 * Tells a manager who returns from payment onboarding how the account stands and offers the next
 * steps. The page first decides whether there is an account to show: it needs a browser rather
 * than the app, and a stored session token. Only then is the account part mounted, so its status
 * hook does not run for a visitor who gets a notice instead. Inside it, one hook reads the status
 * and another runs the link actions, and their busy flags and errors are merged into one display.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { Link } from 'react-router'
import { listed } from '@/core/i18n/listed'
import { hubLineTexts } from '@/core/i18n/resources/en/manager.hub'
import { fill, useTexts } from '@/core/i18n/useTexts'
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

type Texts = typeof hubLineTexts.english.onboarding

/** Where the provider's onboarding sends the manager back to. */
export function StripeConnectReturnPage() {
  const { onboarding: texts } = useTexts(hubLineTexts)
  // Read anew at each render and not held in state. When it is false, the visible title and the
  // dashboard button go too, while the hidden title stays.
  const showsAccount = !isAppMode() && Boolean(sessionToken())
  return (
    <StandalonePage>
      <WorkspacePageHero
        title={showsAccount && texts.title}
        hiddenTitle={texts.title}
        headerActions={
          showsAccount && (
            <Button component={Link} to="/manager/dashboard">
              {texts.dashboard}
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

/**
 * Asks for the app mode again because two different conditions lead here: the app gets a pointer
 * to the web page, a browser without a session gets the request to sign in.
 */
function NotHere() {
  const { onboarding: texts } = useTexts(hubLineTexts)
  return isAppMode() ? (
    <WebOnlyNotice title={texts.webOnly} webPath="/manager/dashboard?view=settings&tab=stripe-hub" />
  ) : (
    <Alert severity="warning">{texts.signIn}</Alert>
  )
}

function AccountState() {
  const { onboarding: texts } = useTexts(hubLineTexts)
  // The button label below reads status even while isKnown is false, so the hook must hand out a
  // status object from the first render.
  const { status, isKnown, loading, error, refresh } = useStripeConnectStatus()
  const connect = useStripeConnectActions({
    noLinkText: texts.noRedirect,
    noDashboardLinkText: texts.noDashboard,
  })
  // Either kind of work replaces the alerts with the loading row and disables all three buttons,
  // so a link action and a new read cannot be started from here at the same time.
  const isBusy = loading || Boolean(connect.action)
  // Matters only while connect.error is set. Any failed action other than 'dashboard' gets the
  // resume text.
  const actionFailure = connect.failedAction === 'dashboard' ? texts.dashboardFailed : texts.resumeFailed

  // An action's error takes precedence over a read error in the alert. Without clearing it first,
  // it would stay on screen after a successful read and hide the message of a failed one.
  function readAgain() {
    connect.clearError()
    void refresh()
  }

  return (
    <Stack spacing={2}>
      {isBusy ? (
        <LoadingRows label={texts.loading} rows={1} height={48} />
      ) : (
        <>
          <FailureAlert error={connect.error ?? error} fallback={connect.error ? actionFailure : texts.loadFailed} />
          {isKnown && <StatusLines status={status} />}
        </>
      )}
      <Row>
        <Button variant="contained" disabled={isBusy} onClick={connect.refreshLink}>
          {status.charges_enabled ? texts.update : texts.finish}
        </Button>
        <Button variant="outlined" disabled={isBusy} onClick={connect.openDashboard}>
          {texts.openDashboard}
        </Button>
        <Button disabled={isBusy} onClick={readAgain}>
          {texts.refresh}
        </Button>
      </Row>
    </Stack>
  )
}

/**
 * The order of the checks matters: an account that is not connected gets the neutral line whatever
 * charges_enabled says. The const assertions keep each severity a literal type, which Alert needs
 * when the result is spread into it.
 */
function summaryOf({ connected, charges_enabled }: StripeConnectStatus, texts: Texts) {
  if (!connected) return { severity: 'info', children: texts.notConnected } as const
  // These texts bring their own sign.
  return charges_enabled
    ? ({ severity: 'success', icon: false, children: texts.ready } as const)
    : ({ severity: 'warning', icon: false, children: texts.notReady } as const)
}

/**
 * The lines add up rather than exclude each other. A connected account with charges off and two
 * open requirements shows the warning and, below it, one info line naming both.
 */
function StatusLines({ status }: { status: StripeConnectStatus }) {
  const { onboarding: texts } = useTexts(hubLineTexts)
  return (
    <>
      {status.error && <Alert severity="error">{status.error}</Alert>}
      <Alert {...summaryOf(status, texts)} />
      {status.charges_enabled && <NoPaymentsAlert />}
      {status.requirements_due.length > 0 && (
        <Alert severity="info">{fill(texts.missing, { fields: listed(status.requirements_due) })}</Alert>
      )}
    </>
  )
}
