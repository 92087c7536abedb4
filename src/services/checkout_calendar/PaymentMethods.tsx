import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { formatMoney } from '@/core/money/formatMoney'
import { SendButton } from '@/core/money/SendButton'
import { hasDeviceCode } from '@/core/session/handedOver'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { CopyButton } from '@/core/ui/CopyButton'
import { HelpTip } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { companyProfileQuery } from '@/settings/shared/companyProfile'
import { bookingCurrency } from '../bookings/amountBuilder'
import { amountOverpaid, derivePaymentStatus, toldPrice } from '../common/bookingPayment'
import { LinkField, LinkTipNote } from '../payment_links/bookingLink'
import { mayRefund } from '../payments/refundForm'
import type { ManagerBooking } from '../shared/managerBooking'
import { isPaid } from './bookingEvents'
import type { Checkout } from './useCheckout'

interface Props {
  booking: ManagerBooking
  checkout: Checkout
  onStep: (step: 'markPaid' | 'chooseCode') => void
}

const taxHelp = (
  <HelpTip about="tax on card-on-file charges">
    <strong>Tax on Card-on-file charges</strong>
    <p>
      Tax is not calculated automatically when charging a saved card. If you charge tax (GST/HST/Sales tax), add it to
      the amount manually. For automatic tax calculation, use Payment link / Invoice or Pay during checkout.
    </p>
    <div>Example: Service $50 + 13% tax ($6.50) → Charge $56.50.</div>
  </HelpTip>
)

/** The four ways in which the counter takes money. */
export function PaymentMethods({ booking, checkout, onStep }: Props) {
  const hasCard = Boolean(booking.has_card_on_file || booking.card_on_file)
  const disabled = isPaid(booking) || checkout.isBusy || !checkout.amounts
  const linkButton = { action: checkout.link, onSend: checkout.createLink, disabled }
  const url = checkout.link.data?.url
  const profile = useQuery(companyProfileQuery).data
  // What was paid online has fixed the price with its tax.
  const isTaxSettled = isPaid(booking) || derivePaymentStatus(booking).money.capturedBalance > 0
  const isBeforeTax = profile?.prices_include_tax === false && !isTaxSettled
  const overpaid = amountOverpaid(booking)
  const canRefund = mayRefund(useCurrentUser().access)

  return (
    <Section title="Payment methods">
      {isPaid(booking) && <Alert severity="success">This booking is already marked as paid.</Alert>}
      {!isPaid(booking) && toldPrice(booking) === 0 && (
        <Alert severity="info">
          Nothing is due: this visit is free, or a coupon or a package pays for it. What you enter is charged on top.
        </Alert>
      )}
      {overpaid > 0 && (
        <Alert
          severity="warning"
          action={
            canRefund && (
              <Button color="inherit" size="small" disabled={checkout.isBusy} onClick={checkout.refundOverpaid}>
                Refund
              </Button>
            )
          }
        >
          {formatMoney(overpaid, bookingCurrency(booking))} more was paid than this visit costs.{' '}
          {canRefund ? 'Refund it' : 'Ask a manager to refund it'}, unless it was an extra, a tip or tax.
        </Alert>
      )}
      <SectionCard
        title="Card on file"
        description={hasCard ? 'Charge the saved card on file.' : 'No card on file for this client.'}
        actions={
          <>
            {taxHelp}
            <Button variant="contained" disabled={disabled || !hasCard} onClick={checkout.chargeSavedCard}>
              Charge saved card
            </Button>
          </>
        }
      >
        <div>
          {isBeforeTax && (
            <Muted>
              Tip: Stripe won’t add tax automatically for saved-card charges. Include tax in the total if needed.
            </Muted>
          )}
          <Row sx={{ rowGap: 0 }}>
            <Muted>Want tax calculated automatically? Use a payment link.</Muted>
            <SendButton {...linkButton} variant="text" size="small">
              Create payment link (Stripe calculates tax)
            </SendButton>
          </Row>
          <Muted variant="caption">Requires Stripe Automatic Tax enabled in Stripe.</Muted>
        </div>
      </SectionCard>
      <AutoGrid sx={{ '& .MuiCard-root > *': { height: '100%', justifyContent: 'space-between' } }}>
        <SectionCard
          title="Payment link (invoice)"
          description="Create a hosted payment link and share it with the client."
        >
          <LinkTipNote amounts={checkout.amounts} />
          <SendButton {...linkButton} variant="outlined">
            Create payment link
          </SendButton>
          {url && (
            <>
              <LinkField label="Hosted payment link" url={url} />
              <CopyButton text={url} label="Copy link" copiedText="Payment link copied." failureText="Copy failed." />
            </>
          )}
        </SectionCard>
        <SectionCard
          title="Pay on this device"
          description="Hand the device to the client to choose tip and pay by card."
        >
          {Number(checkout.amounts?.tip) > 0 && (
            <Alert severity="info">
              The device leaves out the tip entered above: clients choose their own there, if “Show tips in checkout” is
              on.
            </Alert>
          )}
          <Button
            variant="outlined"
            disabled={disabled}
            loading={checkout.kiosk.isPending}
            onClick={() => (hasDeviceCode() ? checkout.startKiosk() : onStep('chooseCode'))}
          >
            Start kiosk checkout
          </Button>
        </SectionCard>
        <SectionCard title="Mark as paid (offline)" description="Record cash, terminal, or e-transfer payments.">
          {isBeforeTax && <Muted>The total is before sales tax: take it on top if you charge it.</Muted>}
          <Button variant="outlined" disabled={disabled} onClick={() => onStep('markPaid')}>
            Mark paid
          </Button>
        </SectionCard>
      </AutoGrid>
    </Section>
  )
}
