import Button from '@mui/material/Button'
import Dialog from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import DialogTitle from '@mui/material/DialogTitle'
import Divider from '@mui/material/Divider'
import { useState } from 'react'
import { Fact, Facts } from '@/core/ui/Facts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { canChange } from '../../common/canChange'
import { DangerButton } from '../ui/DangerButton'
import { BookingStatusChip } from './BookingStatusChip'
import { CancelDialog } from './CancelDialog'
import { type ClientPortalBooking, providerOf, serviceOf, shownTimes } from './clientBooking'
import { PaymentHistory } from './PaymentHistory'
import { useBookingDetails } from './useClientBookings'

interface Props {
  slug: string
  row: ClientPortalBooking
  onCancelled: (id: number) => void
  onClose: () => void
}

/** One booking of the history with its payments. */
export function HistoryDialog({ slug, row, onCancelled, onClose }: Props) {
  const [isLeaving, setIsLeaving] = useState(false)
  const { details, booking } = useBookingDetails(slug, row)
  const { date, range } = shownTimes(booking)
  return (
    <Dialog open onClose={onClose} maxWidth="sm" fullWidth aria-labelledby="history-booking">
      <DialogTitle id="history-booking">Booking Details</DialogTitle>
      <DialogContent sx={{ display: 'grid', gap: 2.5 }}>
        {details.isLoading && <LoadingRows label="Loading details..." rows={5} height={28} />}
        <FailureAlert
          site={slug}
          of={details}
          fallback="Could not load the details of this booking."
          onRetry={details.refetch}
        />
        {!details.isLoading && (
          <>
            <Facts>
              <Fact label="Date:">{date}</Fact>
              <Fact label="Time:">{range}</Fact>
              <Fact label="Service:">{serviceOf(booking)}</Fact>
              <Fact label="Employee:">{providerOf(booking)}</Fact>
              <Fact label="Status:">
                <BookingStatusChip status={booking.status} isUpperCase />
              </Fact>
            </Facts>
            <Divider />
            <PaymentHistory slug={slug} appointmentId={booking.id} currency={booking.currency} />
          </>
        )}
      </DialogContent>
      <DialogActions>
        {canChange(booking) && <DangerButton onClick={() => setIsLeaving(true)}>Cancel Booking</DangerButton>}
        <Button onClick={onClose}>Close</Button>
      </DialogActions>
      {isLeaving && (
        <CancelDialog slug={slug} booking={booking} onCancelled={onCancelled} onClose={() => setIsLeaving(false)} />
      )}
    </Dialog>
  )
}
