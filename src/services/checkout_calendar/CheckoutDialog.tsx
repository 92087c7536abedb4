/*
 * Shows one booking with its payment state and lets the desk collect for it, or mark the visit as
 * completed. The useCheckout hook holds the typed amounts and the running actions, and the parts
 * below read from it. PaymentMethods asks for a further step when a way needs one: choosing a
 * device code leads on to the kiosk, and recording an offline payment closes the whole dialog.
 */
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { Suspense, useState } from 'react'
import { localizedCentsWithCurrency } from '@/core/i18n/localizedMoney'
import { timeInLanguage } from '@/core/i18n/localizedTime'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { paymentStatusTexts } from '@/core/i18n/resources/en/manager.bookings.paymentStatus'
import { bookingStatusTexts } from '@/core/i18n/resources/en/manager.bookings.status'
import { checkoutTexts } from '@/core/i18n/resources/en/manager.checkout'
import { collectTexts } from '@/core/i18n/resources/en/manager.collectPayment'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { AmountFields } from '../bookings/AmountFields'
import { bookingCurrency } from '../bookings/amountBuilder'
import type { BookingDialogProps } from '../bookings/bookingRows'
import { ClientFacts } from '../bookings/ClientFacts'
import { amountLeft, bookingPaymentChipColor, paymentStatusLabel, shownPaymentStatus } from '../common/bookingPayment'
import { BookingLinkFailure } from '../payment_links/bookingLink'
import { bookingStatusCode, bookingStatusLabel, type ManagerBooking } from '../shared/managerBooking'
import type { OfflinePayment } from '../shared/managerBookingsApi'
import { clientName, serviceName, statusTone } from './bookingEvents'
import { DeviceCodeDialog } from './DeviceCodeDialog'
import { MarkPaidDialog } from './MarkPaidDialog'
import { PaymentMethods } from './PaymentMethods'
import { useCheckout } from './useCheckout'

/**
 * The offline method belongs to the parent, so it outlives this dialog, which is removed on
 * closing.
 */
interface Props extends BookingDialogProps {
  offlineMethod: OfflinePayment['method']
  onMethodChange: (method: OfflinePayment['method']) => void
}

export function CheckoutDialog({ booking, offlineMethod, onMethodChange, onClose }: Props) {
  const { dialog: texts } = useTexts(checkoutTexts)
  const { checkFailed } = useTexts(collectTexts)
  const { close: closeText } = useReadyTexts(kitTexts)
  // The booking can be replaced by a newer record while the dialog is open, so the hook is given
  // the present one on each draw.
  const checkout = useCheckout(booking)
  const { amounts, link, handover, kiosk, completion, isBusy } = checkout
  // One value for both steps, so that they cannot be open together; undefined means neither is.
  const [step, setStep] = useState<'markPaid' | 'chooseCode'>()
  const currency = bookingCurrency(booking)
  // Runs once a code has been chosen. The code dialog is closed along with it, so a failed start
  // shows in the notice of this dialog.
  const handOver = () => {
    setStep(undefined)
    checkout.startKiosk()
  }

  // Each action has its own alert, so the failure of one does not replace that of another.
  const notice = (
    <>
      <BookingLinkFailure action={link} />
      <FailureAlert of={handover} fallback={checkFailed} />
      <FailureAlert of={kiosk} fallback={texts.kioskFailed} />
      <FailureAlert of={completion} fallback={texts.completionFailed} />
    </>
  )
  // Closing waits while an action runs, since its outcome is told in this dialog.
  const close = (
    <Button disabled={isBusy} onClick={onClose}>
      {closeText}
    </Button>
  )
  // Completing depends on the visit's status alone, so a visit can be completed with money still
  // owed. The dialog closes on success only, which leaves a failure readable.
  const complete = (
    <Button
      variant="contained"
      disabled={bookingStatusCode(booking.status) === 'completed'}
      loading={completion.isPending}
      onClick={() => completion.run(undefined, { onSuccess: onClose })}
    >
      {texts.complete}
    </Button>
  )

  // The base is locked while something is owed, as with 56.00 after a deposit of 24 on 80, and can
  // be typed when amountLeft gives null. Amounts that cannot be read show the mistyped text in
  // place of a total, and the offline step then gets 0.
  return (
    <DetailDialog title={texts.title} maxWidth="md" actions={close} {...{ isBusy, notice, onClose }}>
      <BookingHead booking={booking} />
      <SectionCard title={texts.amounts}>
        <AmountFields
          baseLabel={texts.base}
          isBaseLocked={amountLeft(booking) !== null}
          currency={currency}
          input={checkout.input}
          onChange={checkout.setInput}
        />
        <Typography variant="h6" component="p" aria-live="polite">
          {amounts
            ? fill(texts.total, { amount: localizedCentsWithCurrency(amounts.total, currency) })
            : texts.mistyped}
        </Typography>
      </SectionCard>
      <PaymentMethods booking={booking} checkout={checkout} onStep={setStep} />
      <Section title={texts.status} actions={complete} />
      {step === 'chooseCode' && <DeviceCodeDialog onChosen={handOver} onClose={() => setStep(undefined)} />}
      <Suspense>
        {step === 'markPaid' && (
          <MarkPaidDialog
            booking={booking}
            total={amounts?.total ?? 0}
            method={offlineMethod}
            onMethodChange={onMethodChange}
            onPaid={onClose}
            onClose={() => setStep(undefined)}
          />
        )}
      </Suspense>
    </DetailDialog>
  )
}

/**
 * States whose visit it is, when it takes place and how it stands, both as a visit and as a debt.
 */
function BookingHead({ booking }: { booking: ManagerBooking }) {
  const statuses = useTexts(bookingStatusTexts)
  const payments = useTexts(paymentStatusTexts)
  const { client, appointment_timezone: zone } = booking
  // Worked out from the booking, so it can differ from the stored status: 80 paid towards 150
  // shows as partly paid. Without a status there is no chip.
  const paymentStatus = shownPaymentStatus(booking)
  // The local date and time come first, and an empty one falls back to the plain field just as a
  // missing one does.
  const date = booking.local_date || booking.date
  // Missing parts are dropped, so no stray spaces appear. A date of 2026-03-02 and a time of 14:30
  // give "2026-03-02 14:30 (America/Toronto)" as text and "2026-03-02T14:30" as the moment, which
  // is passed on only if there is a date.
  const start = [date, booking.local_start_time || booking.start_time].filter(Boolean)
  // Stated on the visit's own clock.
  const told = [...start, zone && `(${zone})`].filter(Boolean).join(' ')
  return (
    <Row justify="between" sx={{ alignItems: 'start' }}>
      <div>
        <Typography variant="h6" component="p">
          {serviceName(booking)} • {clientName(booking)}
        </Typography>
        <ClientFacts
          lines={[client?.email, client?.phone, timeInLanguage(told, date && start.join('T'), 'UTC')]}
          videoLink={booking.meeting_link || booking.meeting_url || booking.public_meeting_link}
        />
      </div>
      <Row>
        <StatusChip color={statusTone(booking)} label={bookingStatusLabel(booking.status || 'booked', statuses)} />
        {paymentStatus && (
          <StatusChip
            color={bookingPaymentChipColor(paymentStatus)}
            label={paymentStatusLabel(paymentStatus, payments)}
          />
        )}
      </Row>
    </Row>
  )
}
