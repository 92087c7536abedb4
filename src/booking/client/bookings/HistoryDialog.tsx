import Divider from '@mui/material/Divider'
import { Fact, Facts } from '@/core/ui/Facts'
import { type BookingDialogProps, BookingFrame } from './BookingFrame'
import { BookingStatusChip } from './BookingStatusChip'
import { providerOf, serviceOf, shownTimes } from './clientBooking'
import { PaymentHistory } from './PaymentHistory'
import { RescheduleButton } from './RescheduleButton'

/** One booking of the history with its payments. */
export const HistoryDialog = (props: BookingDialogProps) => (
  <BookingFrame {...props}>
    {(booking) => (
      <>
        <Facts>
          <Fact label="Date:">{shownTimes(booking).date}</Fact>
          <Fact label="Time:">{shownTimes(booking).range}</Fact>
          <Fact label="Service:">{serviceOf(booking)}</Fact>
          <Fact label="Employee:">{providerOf(booking)}</Fact>
          <Fact label="Status:">
            <BookingStatusChip status={booking.status} isUpperCase />
          </Fact>
        </Facts>
        <RescheduleButton booking={booking} />
        <Divider />
        <PaymentHistory slug={props.slug} appointmentId={booking.id} currency={booking.currency} />
      </>
    )}
  </BookingFrame>
)
