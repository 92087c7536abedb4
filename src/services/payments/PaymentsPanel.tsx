import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { ConnectBanner } from '../shared/ConnectBanner'
import { useStripeConnectStatus } from '../shared/stripeConnectStatus'
import { PaymentsManager } from './PaymentsManager'

const BANNER_TEXTS = {
  ...bookingsTexts.english.connect,
  incomplete: 'Stripe onboarding incomplete - saved card charges and refunds are disabled until setup is complete.',
}

/** The payments manager in the services hub, the one place where it knows the state of the tenant's account. */
export function PaymentsPanel() {
  const { chargesReady } = useStripeConnectStatus()
  return <PaymentsManager chargesReady={chargesReady} banner={<ConnectBanner texts={BANNER_TEXTS} />} />
}
