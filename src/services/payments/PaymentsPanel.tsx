import { ConnectBanner, type ConnectBannerTexts } from '../shared/ConnectBanner'
import { useStripeConnectStatus } from '../shared/stripeConnectStatus'
import { PaymentsManager } from './PaymentsManager'

const BANNER_TEXTS: ConnectBannerTexts = {
  checking: 'Checking Stripe Connect status...',
  incomplete: 'Stripe onboarding incomplete - saved card charges and refunds are disabled until setup is complete.',
  ready: 'Stripe Connect ready - charges enabled and payouts enabled.',
  readyPayoutsPending: 'Stripe Connect ready - charges enabled; payouts pending.',
  finishSetup: 'Finish setup',
  resumeOnboarding: 'Resume onboarding',
  dashboard: 'Stripe dashboard',
  opening: 'Opening...',
  refreshing: 'Refreshing...',
}

/** The payments manager in the services hub, the one place where it knows the state of the tenant's account. */
export function PaymentsPanel() {
  const { chargesReady } = useStripeConnectStatus()
  return <PaymentsManager chargesReady={chargesReady} banner={<ConnectBanner texts={BANNER_TEXTS} />} />
}
