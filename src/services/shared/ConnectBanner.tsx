import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { useStripeConnectActions } from './stripeConnectActions'
import { useStripeConnectStatus } from './stripeConnectStatus'

/** What keeps the tenant from taking card payments or getting their money, with the ways to get there. */
export function ConnectBanner({ texts = bookingsTexts.english.connect }) {
  const { status, isKnown, needsOnboarding, error, refresh } = useStripeConnectStatus()
  const connect = useStripeConnectActions()
  if (!isKnown) return <FailureAlert error={error} fallback="Failed to check the Stripe account." onRetry={refresh} />
  if (!needsOnboarding) return !status.payouts_enabled && <Alert severity="info">{texts.payoutsPending}</Alert>

  const buttons = [
    { action: 'start', label: texts.finishSetup, busyLabel: texts.opening },
    { action: 'refresh', label: texts.resumeOnboarding, busyLabel: texts.refreshing },
    { action: 'dashboard', label: texts.dashboard, busyLabel: texts.opening },
  ] as const
  return (
    <>
      <Alert severity="warning">
        {texts.incomplete}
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
      <FailureAlert of={connect} fallback="Stripe could not be opened." />
    </>
  )
}
