/*
 * Tells a manager whether the payment account can take charges and offers the matching actions.
 * The status hook supplies the account's state and the action hook runs one of `start`, `refresh`
 * or `dashboard`. Until a status is known, a loading notice or a failure with a retry takes the
 * card's place.
 */
import Alert from '@mui/material/Alert'
import AlertTitle from '@mui/material/AlertTitle'
import Button from '@mui/material/Button'
import { hubTexts } from '@/core/i18n/resources/en/manager.advanced'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { type ConnectAction, useStripeConnectActions } from '@/services/shared/stripeConnectActions'
import { useStripeConnectStatus } from '@/services/shared/stripeConnectStatus'

/** Whether cards can be charged, with the ways to the provider. */
export function ConnectStatusCard() {
  const texts = useTexts(hubTexts).stripe
  const { status, isKnown, loading, error, refresh, needsOnboarding } = useStripeConnectStatus()
  const connect = useStripeConnectActions()

  // Both early returns require `!isKnown`. Once a status is known, a reload or an error no longer
  // replaces the card.
  if (!isKnown && loading) return <Alert severity="info">{texts.loading}</Alert>
  if (!isKnown) return <FailureAlert error={error} fallback={texts.errors.generic} onRetry={refresh} />

  const { actions } = texts
  // While an action runs, the other buttons are disabled and its own stays enabled with a progress
  // label. During `refresh` that label is `actions.refreshing`; during `start` or `dashboard` it
  // is `actions.opening`.
  const button = (action: ConnectAction, label: string, isMain = false) => (
    <Button
      size="small"
      variant={isMain ? 'contained' : 'outlined'}
      disabled={Boolean(connect.action) && connect.action !== action}
      onClick={() => connect.run(action)}
    >
      {connect.action !== action ? label : actions[action === 'refresh' ? 'refreshing' : 'opening']}
    </Button>
  )
  const payouts = texts.payouts[status.payouts_enabled ? 'enabled' : 'pending']
  // Zero hides the line about requirements. With three due, it shows 3 while onboarding is needed
  // and nothing once it is not.
  const remaining = needsOnboarding ? status.requirements_due.length : 0

  return (
    <>
      <Alert severity={needsOnboarding ? 'warning' : 'success'} sx={{ '& .MuiAlert-message': { flex: 1 } }}>
        <Row justify="between" sx={{ gap: 1.5 }}>
          <div>
            <AlertTitle sx={{ mb: 0, fontWeight: 700 }}>{texts.title}</AlertTitle>
            <div>{needsOnboarding ? texts.summaryDisabled : fill(texts.summaryCharges, { status: payouts })}</div>
            {remaining > 0 && <div>{fill(texts.requirements, { count: remaining })}</div>}
          </div>
          <Row>
            {needsOnboarding
              ? button('start', actions.finishSetup, true)
              : button('dashboard', actions.openDashboard, true)}
            {button('refresh', actions.resume)}
            {!needsOnboarding && button('start', actions.newLink)}
          </Row>
        </Row>
      </Alert>
      <FailureAlert of={connect} fallback={texts.errors.generic} />
    </>
  )
}
