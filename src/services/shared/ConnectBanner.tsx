/*
 * Shows one of three things about the tenant's Stripe account: a failed status check with a retry,
 * a note that payouts are still to come, or a warning with the buttons that lead on through the
 * setup. The status hook decides which, and the actions hook runs the buttons and reports their
 * failure under the warning.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { hubLineTexts } from '@/core/i18n/resources/en/manager.hub'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { useStripeConnectActions } from './stripeConnectActions'
import { useStripeConnectStatus } from './stripeConnectStatus'

/** What keeps the tenant from taking card payments or getting their money, with the ways to get there. */
export function ConnectBanner({ incompleteText }: { incompleteText?: string }) {
  const { connect: texts } = useTexts(bookingsTexts)
  const { account } = useTexts(hubLineTexts)
  const { status, isKnown, needsOnboarding, error, refresh } = useStripeConnectStatus()
  const connect = useStripeConnectActions()
  // Comes first, because what follows reads a status that must be known.
  if (!isKnown) return <FailureAlert error={error} fallback={account.checkFailed} onRetry={refresh} />
  // Once payouts are enabled too, this returns false, for which React draws nothing.
  if (!needsOnboarding) return !status.payouts_enabled && <Alert severity="info">{texts.payoutsPending}</Alert>

  // `as const` keeps each `action` a literal, not a plain string. It serves as the key, as the
  // argument of `run` and as the mark of the running button, which alone is disabled and shows its
  // busy label.
  const buttons = [
    { action: 'start', label: texts.finishSetup, busyLabel: texts.opening },
    { action: 'refresh', label: texts.resumeOnboarding, busyLabel: texts.refreshing },
    { action: 'dashboard', label: texts.dashboard, busyLabel: texts.opening },
  ] as const
  return (
    <>
      <Alert severity="warning">
        {incompleteText ?? texts.incomplete}
        <Row sx={{ mt: 1 }}>
          {buttons.map(({ action, label, busyLabel }) => (
            <Button
              key={action}
              size="small"
              color="inherit"
              variant="outlined"
              disabled={connect.action === action}
              onClick={() => connect.run(action)}
            >
              {connect.action === action ? busyLabel : label}
            </Button>
          ))}
        </Row>
      </Alert>
      <FailureAlert of={connect} fallback={account.openFailed} />
    </>
  )
}
