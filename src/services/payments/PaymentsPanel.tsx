import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { useTexts } from '@/core/i18n/useTexts'
import { ConnectBanner } from '../shared/ConnectBanner'
import { useStripeConnectStatus } from '../shared/stripeConnectStatus'
import { PaymentsManager } from './PaymentsManager'

/** The payments manager in the services hub, the one place where it knows the state of the tenant's account. */
export function PaymentsPanel() {
  const { chargesReady } = useStripeConnectStatus()
  const { connectIncomplete } = useTexts(paymentTexts)
  return <PaymentsManager chargesReady={chargesReady} banner={<ConnectBanner incompleteText={connectIncomplete} />} />
}
