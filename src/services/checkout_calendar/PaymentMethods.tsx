/*
 * Lays out the ways to settle one booking and decides which of them can be used now. The facts
 * come from the booking, the company profile and the user's access, the typed amounts and the
 * actions from `checkout`. A click either runs one of those actions or asks the parent, through
 * `onStep`, for the next step. One `disabled` flag governs the ways to pay, while the refund of an
 * overpayment stands apart from it.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { localizedMoney } from '@/core/i18n/localizedMoney'
import { checkoutTexts } from '@/core/i18n/resources/en/manager.checkout'
import { fill, useTexts } from '@/core/i18n/useTexts'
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
  /**
   * `chooseCode` is asked for when the device has no code at the moment of the click:
   * `hasDeviceCode` is called in the handler, so a code chosen since the last render counts.
   */
  onStep: (step: 'markPaid' | 'chooseCode') => void
}

/** The four ways in which the counter takes money. */
export function PaymentMethods({ booking, checkout, onStep }: Props) {
  const { methods: texts } = useTexts(checkoutTexts)
  const { taxHelp } = texts
  const hasCard = Boolean(booking.has_card_on_file || booking.card_on_file)
  // `isPaid` also needs nothing left to pay. A booking stored as paid, with 80 paid and a price
  // that is now 100, has 20 left and so keeps its buttons.
  const disabled = isPaid(booking) || checkout.isBusy || !checkout.amounts
  // Spread into both link buttons, the one for tax in the card section and the one in the link
  // section. They run the same action and share its state.
  const linkButton = { action: checkout.link, onSend: checkout.createLink, disabled }
  // Present once either of those buttons has created a link; the field and the copy button appear
  // in the link section in both cases.
  const url = checkout.link.data?.url
  const profile = useQuery(companyProfileQuery).data
  // What was paid online has fixed the price with its tax.
  const isTaxSettled = isPaid(booking) || derivePaymentStatus(booking).money.capturedBalance > 0
  // Compared with `false` itself, because the value is undefined until the profile has loaded. A
  // plain `!` would show the tax notes too early, and also where the profile leaves it out.
  const isBeforeTax = profile?.prices_include_tax === false && !isTaxSettled
  // In major units, and 0 where no price is known. With 100 held for a visit that costs 80, this
  // is (10000 - 8000) / 100 = 20, and the warning appears.
  const overpaid = amountOverpaid(booking)
  // Without this right the warning still shows, with another text and no button. The button heeds
  // `isBusy` but not `disabled`, because an overpaid booking can count as paid, which would lock
  // the refund.
  const canRefund = mayRefund(useCurrentUser().access)

  // The notices for a paid and for a free visit exclude each other, but either can stand beside
  // the overpaid warning.
  return (
    <Section title={texts.title}>
      {isPaid(booking) && <Alert severity="success">{texts.paid}</Alert>}
      {!isPaid(booking) && toldPrice(booking) === 0 && <Alert severity="info">{texts.free}</Alert>}
      {overpaid > 0 && (
        <Alert
          severity="warning"
          action={
            canRefund && (
              <Button color="inherit" size="small" disabled={checkout.isBusy} onClick={checkout.refundOverpaid}>
                {texts.refund}
              </Button>
            )
          }
        >
          {fill(canRefund ? texts.overpaid : texts.overpaidAsk, {
            amount: localizedMoney(overpaid, bookingCurrency(booking)),
          })}
        </Alert>
      )}
      <SectionCard
        title={texts.card}
        description={hasCard ? texts.hasCard : texts.noCard}
        actions={
          <>
            <HelpTip about={taxHelp.about}>
              <strong>{taxHelp.title}</strong>
              <p>{taxHelp.text}</p>
              <div>{taxHelp.example}</div>
            </HelpTip>
            <Button variant="contained" disabled={disabled || !hasCard} onClick={checkout.chargeSavedCard}>
              {texts.charge}
            </Button>
          </>
        }
      >
        <div>
          {isBeforeTax && <Muted>{texts.taxTip}</Muted>}
          <Row sx={{ rowGap: 0 }}>
            <Muted>{texts.taxByLink}</Muted>
            <SendButton {...linkButton} variant="text" size="small">
              {texts.taxLink}
            </SendButton>
          </Row>
          <Muted variant="caption">{texts.taxNeeds}</Muted>
        </div>
      </SectionCard>
      <AutoGrid sx={{ '& .MuiCard-root > *': { height: '100%', justifyContent: 'space-between' } }}>
        <SectionCard title={texts.link} description={texts.linkText}>
          <LinkTipNote amounts={checkout.amounts} />
          <SendButton {...linkButton} variant="outlined">
            {texts.createLink}
          </SendButton>
          {url && (
            <>
              <LinkField label={texts.linkLabel} url={url} />
              <CopyButton
                text={url}
                label={texts.copyLink}
                copiedText={texts.linkCopied}
                failureText={texts.copyFailed}
              />
            </>
          )}
        </SectionCard>
        <SectionCard title={texts.device} description={texts.deviceText}>
          {Number(checkout.amounts?.tip) > 0 && <Alert severity="info">{texts.deviceTip}</Alert>}
          <Button
            variant="outlined"
            disabled={disabled}
            loading={checkout.kiosk.isPending}
            onClick={() => (hasDeviceCode() ? checkout.startKiosk() : onStep('chooseCode'))}
          >
            {texts.startKiosk}
          </Button>
        </SectionCard>
        <SectionCard title={texts.offline} description={texts.offlineText}>
          {isBeforeTax && <Muted>{texts.beforeTax}</Muted>}
          <Button variant="outlined" disabled={disabled} onClick={() => onStep('markPaid')}>
            {texts.markPaid}
          </Button>
        </SectionCard>
      </AutoGrid>
    </Section>
  )
}
