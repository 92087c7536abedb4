/*
 * Shows the state of the company's Stripe account and offers the steps that change it: connect or
 * resume, refresh, open the dashboard, and reset a lost connection. The status comes from a hook
 * used here, while the actions come from the parent, which shares them with its tax guide. A
 * failed action takes the place of the account's own error, so the two are not shown together. A
 * lost account leads to the reset dialog, and a finished reset goes straight on to onboarding.
 */
import OpenInNew from '@mui/icons-material/OpenInNew'
import Refresh from '@mui/icons-material/Refresh'
import Alert from '@mui/material/Alert'
import AlertTitle from '@mui/material/AlertTitle'
import Button from '@mui/material/Button'
import { type ReactNode, useState } from 'react'
import { stripeHubTexts } from '@/core/i18n/resources/en/settings.stripeHub'
import { useTexts } from '@/core/i18n/useTexts'
import { TextList } from '@/core/ui/dialogs/HelpDrawer'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import type { StripeConnectStatus } from '@/services/shared/stripeConnect'
import type { useStripeConnectActions } from '@/services/shared/stripeConnectActions'
import { isStripeOnboardingIncomplete } from '@/services/shared/stripeConnectApi'
import { useStripeConnectStatus } from '@/services/shared/stripeConnectStatus'
import { accountStateOf, accountStateSeverities, isAccountLost } from './accountState'
import { ResetConnectionDialog } from './ResetConnectionDialog'

interface Props {
  actions: ReturnType<typeof useStripeConnectActions>
  /**
   * The ready-made alert for a failed action; the parent builds it because it shows the same one
   * in its guide.
   */
  actionFailure: ReactNode
}

export function ConnectStatusCard({ actions, actionFailure }: Props) {
  const { connect, buttons } = useTexts(stripeHubTexts)
  const { status, isKnown, loading, error, refresh } = useStripeConnectStatus()
  const [isResetOpen, setIsResetOpen] = useState(false)
  // `actions.action` is set while a step runs, and that locks the refresh, connect and dashboard
  // buttons together.
  const isBusy = Boolean(actions.action)

  // The old failure must be cleared as well: while `actions.error` is set, it hides the account
  // error that the new status may bring.
  function refreshStatus() {
    actions.clearError()
    void refresh()
  }

  // Loading rows appear just for the first reading; during a later refresh `isKnown` keeps the
  // former state on screen. Unfinished onboarding also arrives as an error, but it isn't shown as
  // a failed load. The main button runs 'refresh' for a connected account and 'start' otherwise.
  return (
    <SectionCard
      title={connect.title}
      description={connect.description}
      actions={
        <Button
          size="small"
          variant="outlined"
          startIcon={<Refresh />}
          disabled={loading || isBusy}
          onClick={refreshStatus}
        >
          {buttons.refresh}
        </Button>
      }
    >
      {loading && !isKnown && <LoadingRows label={connect.loading} />}
      {!isStripeOnboardingIncomplete(error) && <FailureAlert error={error} fallback={connect.loadFailed} />}
      {actions.error ? actionFailure : <AccountError status={status} onReset={() => setIsResetOpen(true)} />}
      {isKnown && (
        <>
          <AccountState status={status} />
          <Row>
            <Button
              variant="contained"
              disabled={isBusy}
              onClick={() => actions.run(status.connected ? 'refresh' : 'start')}
            >
              {status.connected ? buttons.resume : buttons.connect}
            </Button>
            <Button variant="outlined" endIcon={<OpenInNew />} disabled={isBusy} onClick={actions.openDashboard}>
              {buttons.dashboard}
            </Button>
          </Row>
        </>
      )}
      {isResetOpen && (
        <ResetConnectionDialog
          refreshStatus={refresh}
          onReset={actions.startOnboarding}
          onClose={() => setIsResetOpen(false)}
        />
      )}
    </SectionCard>
  )
}

/**
 * Gives the account's own error one of two forms. "No such account" matches the lost patterns, so
 * its raw text is replaced by a banner with the reset button; other errors are shown word for
 * word, without a reset.
 */
function AccountError({ status, onReset }: { status: StripeConnectStatus; onReset: () => void }) {
  const { reset } = useTexts(stripeHubTexts)
  if (!status.error) return null
  if (!isAccountLost(status)) return <Alert severity="error">{status.error}</Alert>
  return (
    <Alert severity="warning">
      <Row>
        {reset.banner}
        <Button size="small" color="inherit" variant="outlined" onClick={onReset}>
          {reset.title}
        </Button>
      </Row>
    </Alert>
  )
}

/**
 * With `connected` and `charges_enabled` true but `payouts_enabled` false, the state is
 * `payoutsPending`: a success alert, a green chip for charges and a grey one for payouts. The
 * requirements list is left out when it is empty.
 */
function AccountState({ status }: { status: StripeConnectStatus }) {
  const { connect } = useTexts(stripeHubTexts)
  const state = accountStateOf(status)
  const chip = (isOn: boolean, on: string, off: string) => (
    <StatusChip color={isOn ? 'success' : 'default'} label={isOn ? on : off} />
  )
  return (
    <>
      <Alert severity={accountStateSeverities[state]}>{connect.states[state]}</Alert>
      <Row>
        {chip(status.charges_enabled, connect.chargesEnabled, connect.chargesDisabled)}
        {chip(status.payouts_enabled, connect.payoutsEnabled, connect.payoutsDisabled)}
      </Row>
      {status.requirements_due.length > 0 && (
        <Alert severity="warning">
          <AlertTitle>{connect.requirements}</AlertTitle>
          <TextList items={status.requirements_due} />
        </Alert>
      )}
    </>
  )
}
