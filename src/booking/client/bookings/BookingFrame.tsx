/*
 * Provides the dialog shell that BookingDialog and HistoryDialog share: loading, failure with
 * retry, closing and cancelling. It asks for the details of the list's row and passes the
 * resulting booking to its children function. Cancelling opens a second dialog on top, which
 * reports back through onCancelled.
 */
import Button from '@mui/material/Button'
import Dialog from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import DialogTitle from '@mui/material/DialogTitle'
import { type ReactNode, useState } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { canChange } from '../../common/canChange'
import { DangerButton } from '../ui/DangerButton'
import { CancelDialog } from './CancelDialog'
import type { ClientPortalBooking } from './clientBooking'
import { useBookingDetails } from './useClientBookings'

export interface BookingDialogProps {
  slug: string
  /** The booking as the list has it; its details are laid over it. */
  row: ClientPortalBooking
  /**
   * Runs once a cancellation has gone through, with the booking's id, and before the confirmation
   * dialog closes itself.
   */
  onCancelled: (id: number) => void
  onClose: () => void
}

interface Props extends BookingDialogProps {
  /**
   * A function rather than nodes, because the booking to show is known only inside the frame.
   */
  children: (booking: ClientPortalBooking) => ReactNode
}

/** The dialog of one booking, which can be cancelled there. */
export function BookingFrame({ slug, row, onCancelled, onClose, children }: Props) {
  // Content and cancel button wait for loading to end, not for success. After a failure the
  // content still shows below the alert, drawn from the booking this hook returns.
  const { details, booking } = useBookingDetails(slug, row)
  // The confirmation is mounted only while this is true, so an earlier error is gone when it is
  // opened again.
  const [isLeaving, setIsLeaving] = useState(false)
  return (
    <Dialog open onClose={onClose} maxWidth="sm" fullWidth aria-labelledby="booking-details">
      <DialogTitle id="booking-details">Booking Details</DialogTitle>
      <DialogContent sx={{ display: 'grid', gap: 2.5 }}>
        {details.isLoading && <LoadingRows label="Loading details..." rows={6} height={28} />}
        <FailureAlert site={slug} of={details} fallback="Could not load all details." onRetry={details.refetch} />
        {!details.isLoading && children(booking)}
      </DialogContent>
      <DialogActions>
        {canChange(booking) && !details.isLoading && (
          <DangerButton onClick={() => setIsLeaving(true)}>Cancel Booking</DangerButton>
        )}
        <Button onClick={onClose}>Close</Button>
      </DialogActions>
      {isLeaving && (
        <CancelDialog slug={slug} booking={booking} onCancelled={onCancelled} onClose={() => setIsLeaving(false)} />
      )}
    </Dialog>
  )
}
