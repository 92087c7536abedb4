/*
 * Tells whether the Stripe account is ready for tax setup, lists the steps and opens the Stripe
 * dashboard where the work is done. The account status decides both the alert and whether the
 * dashboard button works. The status and the dashboard action fail separately, so each has its own
 * alert. The checklist is plain text: it doesn't track which steps are done.
 */
import OpenInNew from '@mui/icons-material/OpenInNew'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import Divider from '@mui/material/Divider'
import Typography from '@mui/material/Typography'
import { checkoutSettingsTexts } from '@/core/i18n/resources/en/settings.checkout'
import { paymentSettingsTexts } from '@/core/i18n/resources/en/settings.payments'
import { stripeHubTexts } from '@/core/i18n/resources/en/settings.stripeHub'
import { TaggedText } from '@/core/i18n/TaggedText'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import type { StripeConnectStatus } from '@/services/shared/stripeConnect'
import { useStripeConnectActions } from '@/services/shared/stripeConnectActions'
import { useStripeConnectStatus } from '@/services/shared/stripeConnectStatus'

/**
 * A MUI chip has a fixed height and keeps its label on one line; these styles let a long step wrap
 * and the chip grow with it.
 */
const wrappingChipSx = { height: 'auto', py: 0.25, '& .MuiChip-label': { whiteSpace: 'normal' } }

export function StripeTaxSetupCard() {
  const { taxSetup: texts, noDashboardLink } = useTexts(paymentSettingsTexts)
  const { connect, buttons } = useTexts(stripeHubTexts)
  const checkout = useTexts(checkoutSettingsTexts)
  const account = useStripeConnectStatus()
  // Just the dashboard part of these actions is used here; onboarding is not started from this
  // card.
  const dashboard = useStripeConnectActions({ noLinkText: noDashboardLink })

  // Drops the last dashboard failure before reading the account again, so that an old alert
  // doesn't stand beside a new status.
  function refresh() {
    dashboard.clearError()
    void account.refresh()
  }

  // The status area gives way to a loading row whenever `loading` is true, while the checklist and
  // buttons stay. After a failed load the readiness alert appears only if a status is known. The
  // dashboard button needs a connected account and no action under way.
  return (
    <SectionCard title={texts.title}>
      <FailureAlert of={dashboard} fallback={checkout.dashboardFailed} />
      {account.loading ? (
        <LoadingRows label={texts.loading} rows={1} />
      ) : (
        <>
          <FailureAlert of={account} fallback={connect.loadFailed} />
          {account.isKnown && <ReadinessAlert status={account.status} />}
        </>
      )}
      <Heading variant="subtitle1">{texts.checklist}</Heading>
      <Row>
        {texts.steps.map((step) => (
          <Chip key={step} size="small" label={step} sx={wrappingChipSx} />
        ))}
      </Row>
      <Divider />
      <Typography variant="body2">
        <TaggedText text={texts.whereTo} />
      </Typography>
      <Row>
        <Button
          variant="contained"
          startIcon={<OpenInNew />}
          disabled={!account.status.connected || Boolean(dashboard.action)}
          onClick={dashboard.openDashboard}
        >
          {checkout.buttons.openDashboard}
        </Button>
        <Button disabled={account.loading} onClick={refresh}>
          {buttons.refresh}
        </Button>
      </Row>
      <Alert severity="info">
        <TaggedText text={texts.tip} />
      </Alert>
    </SectionCard>
  )
}

/**
 * Judges by the connection first and then by charges alone: a connected account with
 * `charges_enabled` true counts as ready even while its payouts are off. The caller checks
 * `isKnown` first, so an unread status is not reported as "not connected".
 */
function ReadinessAlert({ status }: { status: StripeConnectStatus }) {
  const { states } = useTexts(paymentSettingsTexts).taxSetup
  if (!status.connected) return <Alert severity="info">{states.notConnected}</Alert>
  return status.charges_enabled ? (
    <Alert severity="success">{states.ready}</Alert>
  ) : (
    <Alert severity="warning">{states.chargesDisabled}</Alert>
  )
}
