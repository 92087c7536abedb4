import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { formatMoney } from '@/core/money/formatMoney'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { invoiceAmount, invoiceCurrency, isOpenFor } from './manualPayment'
import { manualPaymentsQuery } from './paymentLinksApi'

/** Names the payment links that the client of a booking can still pay. */
export function OpenLinks({ booking }: { booking: { id: number } }) {
  // Somebody who collects only their own payments does not see the links.
  const { access } = useCurrentUser()
  const { data: links = [] } = useQuery({ ...manualPaymentsQuery, enabled: access.is_manager })
  return links
    .filter((link) => isOpenFor(link, booking))
    .map((link) => (
      <Alert key={link.id} severity="warning">
        A payment link over {formatMoney(invoiceAmount(link), invoiceCurrency(link))} is still open for this booking
        (invoice #{link.id}). Tell the client not to pay it.
      </Alert>
    ))
}
