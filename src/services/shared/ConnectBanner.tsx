import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { useStripeConnectActions } from './stripeConnectActions'
import { useStripeConnectStatus } from './stripeConnectStatus'

export interface ConnectBannerTexts {
  checking: string
  incomplete: string
  ready: string
  readyPayoutsPending: string
  finishSetup: string
  resumeOnboarding: string
  dashboard: string
  opening: string
  refreshing: string
}

/** Whether the tenant can take card payments, with the ways to get there. */
export function ConnectBanner({ texts }: { texts: ConnectBannerTexts }) {
  const { status, loading, isKnown, needsOnboarding, error, refresh } = useStripeConnectStatus()
  const connect = useStripeConnectActions()
  if (loading) return <Alert severity="info">{texts.checking}</Alert>
  if (!isKnown) return <FailureAlert error={error} fallback="Failed to check the Stripe account." onRetry={refresh} />
  if (!needsOnboarding)
    return <Alert severity="success">{status.payouts_enabled ? texts.ready : texts.readyPayoutsPending}</Alert>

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
