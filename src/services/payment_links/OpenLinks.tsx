import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { Suspense } from 'react'
import { localizedMoney } from '@/core/i18n/localizedMoney'
import { paymentLinkTexts } from '@/core/i18n/resources/en/manager.paymentLinks'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { Loaded } from '@/core/ui/Loaded'
import { invoiceAmount, invoiceCurrency, staysOpenFor } from './manualPayment'
import { manualPaymentsQuery } from './paymentLinksApi'

interface Props {
  booking: { id: number }
}

/** Names the payment links that the client can still pay when a booking has ended or is paid. */
export const OpenLinks = (props: Props) => (
  <Suspense>
    <Links {...props} />
  </Suspense>
)

function Links({ booking }: Props) {
  const texts = useTexts(paymentLinkTexts)
  // Somebody who collects only their own payments does not see the links.
  const { access } = useCurrentUser()
  const links = useQuery({ ...manualPaymentsQuery, enabled: access.is_manager })
  return (
    <Loaded query={links} what={texts.loading} failureText={texts.loadFailed} rows={1}>
      {(all) =>
        all
          .filter((link) => staysOpenFor(link, booking))
          .map((link) => (
            <Alert key={link.id} severity="warning">
              {fill(texts.staysOpen, {
                amount: localizedMoney(invoiceAmount(link), invoiceCurrency(link)),
                id: link.id,
              })}
            </Alert>
          ))
      }
    </Loaded>
  )
}
