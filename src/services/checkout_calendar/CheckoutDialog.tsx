import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { formatCentsWithCurrency } from '@/core/money/cents'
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

interface Props extends BookingDialogProps {
  offlineMethod: OfflinePayment['method']
  onMethodChange: (method: OfflinePayment['method']) => void
}

export function CheckoutDialog({ booking, offlineMethod, onMethodChange, onClose }: Props) {
  const checkout = useCheckout(booking)
  const { amounts, link, handover, kiosk, completion, isBusy } = checkout
  const [step, setStep] = useState<'markPaid' | 'chooseCode'>()
  const currency = bookingCurrency(booking)
  const handOver = () => {
    setStep(undefined)
    checkout.startKiosk()
  }

  const notice = (
    <>
      <BookingLinkFailure action={link} />
      <FailureAlert of={handover} fallback="Failed to check the payments." />
      <FailureAlert of={kiosk} fallback="Failed to start kiosk checkout." />
      <FailureAlert of={completion} fallback="Failed to mark completed." />
    </>
  )
  const close = (
    <Button disabled={isBusy} onClick={onClose}>
      Close
    </Button>
  )
  const complete = (
    <Button
      variant="contained"
      disabled={bookingStatusCode(booking.status) === 'completed'}
      loading={completion.isPending}
      onClick={() => completion.run(undefined, { onSuccess: onClose })}
    >
      Mark Completed
    </Button>
  )

  return (
    <DetailDialog title="Collect Payment" maxWidth="md" actions={close} {...{ isBusy, notice, onClose }}>
      <BookingHead booking={booking} />
      <SectionCard title="Amount builder">
        <AmountFields
          baseLabel="Base amount"
          isBaseLocked={amountLeft(booking) !== null}
          currency={currency}
          input={checkout.input}
          onChange={checkout.setInput}
        />
        <Typography variant="h6" component="p" aria-live="polite">
          {amounts
            ? `Total: ${formatCentsWithCurrency(amounts.total, currency)}`
            : 'Correct the marked amount to take a payment.'}
        </Typography>
      </SectionCard>
      <PaymentMethods booking={booking} checkout={checkout} onStep={setStep} />
      <Section title="Booking status" actions={complete} />
      {step === 'chooseCode' && <DeviceCodeDialog onChosen={handOver} onClose={() => setStep(undefined)} />}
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
    </DetailDialog>
  )
}

function BookingHead({ booking }: { booking: ManagerBooking }) {
  const { client, appointment_timezone: zone } = booking
  const paymentStatus = shownPaymentStatus(booking)
  const when = [booking.local_date || booking.date, booking.local_start_time || booking.start_time, zone && `(${zone})`]
  return (
    <Row justify="between" sx={{ alignItems: 'start' }}>
      <div>
        <Typography variant="h6" component="p">
          {serviceName(booking)} • {clientName(booking)}
        </Typography>
        <ClientFacts
          lines={[client?.email, client?.phone, when.filter(Boolean).join(' ')]}
          videoLink={booking.meeting_link || booking.meeting_url || booking.public_meeting_link}
        />
      </div>
      <Row>
        <StatusChip color={statusTone(booking)} label={bookingStatusLabel(booking.status || 'booked')} />
        {paymentStatus && (
          <StatusChip color={bookingPaymentChipColor(paymentStatus)} label={paymentStatusLabel(paymentStatus)} />
        )}
      </Row>
    </Row>
  )
}
