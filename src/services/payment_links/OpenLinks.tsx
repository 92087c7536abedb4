import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { formatMoney } from '@/core/money/formatMoney'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { Loaded } from '@/core/ui/Loaded'
import { invoiceAmount, invoiceCurrency, staysOpenFor } from './manualPayment'
import { manualPaymentsQuery } from './paymentLinksApi'

/** Names the payment links that the client can still pay when a booking has ended or is paid. */
export function OpenLinks({ booking }: { booking: { id: number } }) {
  // Somebody who collects only their own payments does not see the links.
  const { access } = useCurrentUser()
  const links = useQuery({ ...manualPaymentsQuery, enabled: access.is_manager })
  return (
    <Loaded query={links} what="payment links" rows={1}>
      {(all) =>
        all
          .filter((link) => staysOpenFor(link, booking))
          .map((link) => (
            <Alert key={link.id} severity="warning">
              A payment link over {formatMoney(invoiceAmount(link), invoiceCurrency(link))} stays open for this booking
              (invoice #{link.id}). Tell the client not to pay it, unless it is for something else.
            </Alert>
          ))
      }
    </Loaded>
  )
}
