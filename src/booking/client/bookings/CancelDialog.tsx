/*
 * Confirms a cancellation and carries it out. While the question is open, the booking behind the
 * cancel link is loaded to find out about a fee. On confirming, the portal's record is read
 * afresh, compared with what the client saw, and cancelled unless it already is. Success tells the
 * caller and closes the dialog; failure leaves it open with the reason and a way to call the
 * company.
 */
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { errorBody } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { ConfirmDialog } from '@/core/ui/ConfirmDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { CallButton } from '../../common/CallButton'
import { cancellationFee, cancelWords, feeQuestion } from '../../common/cancelAnswer'
import { movedMeanwhile } from '../../common/movedMeanwhile'
import { linkedBookingQuery } from '../../confirmation/appointmentLinkApi'
import { type ClientPortalBooking, providerOf, serviceOf, shownTimes } from './clientBooking'
import { clientBookingsApi } from './clientBookingsApi'

interface Props {
  slug: string
  booking: ClientPortalBooking
  onCancelled: (id: number) => void
  onClose: () => void
}

/**
 * The start as the client reads it, also used to notice a move. Trimming removes the stray space
 * when the date or the time is empty.
 */
function startOf(booking: ClientPortalBooking): string {
  const { date, start } = shownTimes(booking)
  return `${date} ${start}`.trim()
}

const isCancelled = (booking: ClientPortalBooking | null) => booking?.status === 'cancelled'

/** Asks before a booking is cancelled, and stays open when that did not work. */
export function CancelDialog({ slug, booking, onCancelled, onClose }: Props) {
  // The portal's own record says nothing of a fee; the one behind the booking's link does.
  const token = new URLSearchParams(booking.cancel_link?.split('?')[1]).get('token') ?? ''
  // The token comes from the link's query: "/cancel?token=abc" gives "abc", and a booking without
  // a link gives an empty token. The booking's own company slug goes before the slug of the page.
  const linked = useQuery(
    linkedBookingQuery({ slug: booking.company_slug || slug, bookingId: String(booking.id), token }),
  )
  // Empty while the linked booking is loading and also when it could not be loaded. The confirm
  // button waits only for loading to end, so a failed lookup does not block the cancellation.
  const fee = linked.data ? cancellationFee(linked.data, String(booking.id)) : ''
  const cancellation = useAction({
    read: () => clientBookingsApi.read(slug, booking.id),
    // The fresh record is laid over the known booking before the starts are compared, so a field
    // it lacks keeps its old value and does not count as a move.
    questionBefore: (_, latest) =>
      movedMeanwhile(startOf(booking), startOf({ ...booking, ...latest }), 'Cancel Booking'),
    // The business may have cancelled it meanwhile.
    mutationFn: async (_, latest) => (isCancelled(latest) ? null : clientBookingsApi.cancel(slug, booking.id)),
    // Uses the same test as mutationFn, which sends no request for a booking that is already
    // cancelled and answers null instead.
    findDone: (_, latest) => isCancelled(latest),
    invalidates: [{ queryKey: ['booking-payments'] }],
    isRepeatable: true,
    // The trim matters when the answer yields no further words: the text then ends at "Booking
    // cancelled." without a space.
    successText: (answer) => `Booking cancelled. ${cancelWords(answer)}`.trim(),
    notice: { autoHideDuration: 10_000 },
    // The caller is told before this dialog closes. In BookingDialog that first call already
    // closes the surrounding dialog too.
    onSuccess() {
      onCancelled(booking.id)
      onClose()
    },
  })
  return (
    <ConfirmDialog
      open
      title="Cancel this booking?"
      confirmLabel="Cancel Booking"
      cancelLabel="Keep booking"
      isDangerous
      isBusy={cancellation.isPending}
      confirmDisabled={linked.isLoading}
      onConfirm={cancellation.run}
      onClose={onClose}
    >
      <Typography>{[serviceOf(booking), providerOf(booking), startOf(booking)].filter(Boolean).join(', ')}</Typography>
      <Typography sx={{ mb: cancellation.error ? 2 : 0 }}>{fee && feeQuestion(fee)}</Typography>
      <FailureAlert
        site={slug}
        of={cancellation}
        fallback={String(errorBody(cancellation.error).policy_message || 'Failed to cancel booking. Please try again.')}
      />
      {cancellation.error && <CallButton phone={booking.company_phone} />}
    </ConfirmDialog>
  )
}
