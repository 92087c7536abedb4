/*
 * Shows one booking in a small dialog made entirely from the booking it is given. Unlike the
 * dialogs built on BookingFrame, it loads no details and offers no cancelling or rescheduling. The
 * company part is shared with BookingDialog.
 */
import Button from '@mui/material/Button'
import Dialog from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import DialogTitle from '@mui/material/DialogTitle'
import { Fact, Facts } from '@/core/ui/Facts'
import { BookingStatusChip } from './BookingStatusChip'
import { CompanyInfo } from './CompanyInfo'
import { type ClientPortalBooking, companyHref, providerOf, serviceOf, shownTimes } from './clientBooking'

/** The booking that the overview shows, and the way to the next one. */
export function OverviewDialog({ booking, onClose }: { booking: ClientPortalBooking; onClose: () => void }) {
  // Date and time range share one row here; trimming keeps it tidy when either of them is empty.
  const { date, range } = shownTimes(booking)
  // Decides whether the main button is there. A booking without a site leaves only Close among the
  // dialog's actions.
  const site = companyHref(booking)
  return (
    <Dialog open onClose={onClose} maxWidth="xs" fullWidth aria-labelledby="overview-booking">
      <DialogTitle id="overview-booking">Booking Details</DialogTitle>
      <DialogContent sx={{ display: 'grid', gap: 2.5 }}>
        <Facts>
          <Fact label="Date:">{`${date} ${range}`.trim()}</Fact>
          <Fact label="Service:">{serviceOf(booking)}</Fact>
          <Fact label="Provider:">{providerOf(booking)}</Fact>
          <Fact label="Status:">
            <BookingStatusChip status={booking.status} />
          </Fact>
        </Facts>
        <CompanyInfo booking={booking} />
      </DialogContent>
      <DialogActions>
        {site && (
          <Button variant="contained" href={site} target="_blank" rel="noopener noreferrer">
            Book Again
          </Button>
        )}
        <Button onClick={onClose}>Close</Button>
      </DialogActions>
    </Dialog>
  )
}
