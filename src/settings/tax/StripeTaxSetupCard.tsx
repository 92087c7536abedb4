import OpenInNew from '@mui/icons-material/OpenInNew'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import Divider from '@mui/material/Divider'
import Typography from '@mui/material/Typography'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import type { StripeConnectStatus } from '@/services/shared/stripeConnect'
import { useStripeConnectActions } from '@/services/shared/stripeConnectActions'
import { useStripeConnectStatus } from '@/services/shared/stripeConnectStatus'

const CHECKLIST = [
  '1. Tax & Localization above → set Tax country & province/state',
  '2. Stripe Hub → Connect with Stripe (one-time)',
  '3. Stripe → Tax → Turn ON “Automatic tax”',
  "4. Choose pricing style: 'Prices include tax' ON/OFF",
  '5. Tax → Registrations → add home region (+ others if you register)',
]

const wrappingChipSx = { height: 'auto', py: 0.25, '& .MuiChip-label': { whiteSpace: 'normal' } }

export function StripeTaxSetupCard() {
  const account = useStripeConnectStatus()
  const dashboard = useStripeConnectActions({ noLinkText: 'Stripe did not provide a dashboard URL.' })

  function refresh() {
    dashboard.clearError()
    void account.refresh()
  }

  return (
    <SectionCard title="Tax setup (Stripe Tax)">
      <FailureAlert of={dashboard} fallback="Could not open Stripe dashboard" />
      {account.loading ? (
        <LoadingRows label="Loading Stripe status…" rows={1} />
      ) : (
        <>
          <FailureAlert of={account} fallback="Failed to load Stripe status" />
          {account.isKnown && <ReadinessAlert status={account.status} />}
        </>
      )}
      <Heading variant="subtitle1">Quick checklist</Heading>
      <Row>
        {CHECKLIST.map((step) => (
          <Chip key={step} size="small" label={step} sx={wrappingChipSx} />
        ))}
      </Row>
      <Divider />
      <Typography variant="body2">
        Open your Stripe dashboard, then click <strong>Tax → Overview</strong> or <strong>Tax → Registrations</strong>.
      </Typography>
      <Row>
        <Button
          variant="contained"
          startIcon={<OpenInNew />}
          disabled={!account.status.connected || Boolean(dashboard.action)}
          onClick={dashboard.openDashboard}
        >
          Open Stripe Dashboard
        </Button>
        <Button disabled={account.loading} onClick={refresh}>
          Refresh status
        </Button>
      </Row>
      <Alert severity="info">
        <strong>Tip:</strong> For CA/US, most teams prefer <em>prices are before tax</em>. On this tab leave “Prices
        include tax” <strong>OFF</strong> so tax is added on top at checkout. You can change this any time.
      </Alert>
    </SectionCard>
  )
}

function ReadinessAlert({ status }: { status: StripeConnectStatus }) {
  if (!status.connected)
    return (
      <Alert severity="info">
        Stripe is not connected yet. Use the “Connect with Stripe” button in the Stripe Hub to get started.
      </Alert>
    )
  return status.charges_enabled ? (
    <Alert severity="success">Stripe is connected and ready to accept payments.</Alert>
  ) : (
    <Alert severity="warning">Stripe is connected, but charges are not enabled yet. Finish onboarding in Stripe.</Alert>
  )
}
