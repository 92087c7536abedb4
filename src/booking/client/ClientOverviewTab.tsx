/*
 * Shows one booking in short, with a button that opens its details. The bookings come from one
 * shared load, which also feeds the dialog, and a cancellation made there is marked in it, so the
 * summary changes along with it. The card appears while the first load runs or once there is data.
 * After a failed first load only the alert shows, so a failure never reads as an empty list.
 */
import RefreshOutlined from '@mui/icons-material/RefreshOutlined'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import IconButton from '@mui/material/IconButton'
import Skeleton from '@mui/material/Skeleton'
import Tooltip from '@mui/material/Tooltip'
import Typography from '@mui/material/Typography'
import { Suspense, useState } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { lazyDialog } from '@/core/ui/lazyDialog'
import { type ClientPortalBooking, nextBooking, providerOf, serviceOf, shownTimes } from './bookings/clientBooking'
import { useClientBookings } from './bookings/useClientBookings'

/**
 * The dialog's code is fetched only when a booking is first opened; the Suspense below shows
 * nothing meanwhile.
 */
const BookingDialog = lazyDialog(async () => (await import('./bookings/BookingDialog')).BookingDialog)

/** Greets the client with the next booking, or with the latest when nothing is coming up. */
export function ClientOverviewTab({ slug }: { slug: string }) {
  const { load, markCancelled } = useClientBookings(slug)
  // Holds the id and not the booking itself, so that the open dialog gets the fresh row after a
  // refetch or a cancellation. It closes if the row is no longer in the list.
  const [openId, setOpenId] = useState<number | null>(null)
  const open = load.data?.find(({ id }) => id === openId)
  const next = load.data && nextBooking(load.data)
  // The first row stands in when no booking is coming up. With an empty list this is undefined,
  // and the card says that there is none.
  const shown = next ?? load.data?.[0]
  return (
    <Box sx={{ display: 'grid', gap: 2 }}>
      <Box sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
        <Typography component="h1" variant="h4">
          Welcome!
        </Typography>
        <Tooltip title="Refresh">
          <span>
            <IconButton aria-label="Refresh" onClick={() => load.refetch()} disabled={load.isFetching}>
              <RefreshOutlined />
            </IconButton>
          </span>
        </Tooltip>
      </Box>
      <FailureAlert site={slug} of={load} fallback="Could not load your bookings." onRetry={load.refetch} />
      {(load.data || load.isLoading) && (
        <Card component="section" aria-busy={load.isFetching} sx={{ p: { xs: 2.5, sm: 4 } }}>
          <Typography component="h2" variant="overline" sx={{ color: 'text.secondary' }}>
            Next Booking
          </Typography>
          {load.isLoading && <Skeleton variant="rounded" height={104} />}
          {shown && <BookingSummary booking={shown} isPast={!next} onOpen={() => setOpenId(shown.id)} />}
          {load.data && !shown && <Typography>No upcoming bookings</Typography>}
        </Card>
      )}
      <Suspense>
        {open && <BookingDialog slug={slug} row={open} onCancelled={markCancelled} onClose={() => setOpenId(null)} />}
      </Suspense>
    </Box>
  )
}

interface SummaryProps {
  booking: ClientPortalBooking
  /**
   * True when nothing is coming up. The date itself may still lie ahead, as with a cancelled
   * visit.
   */
  isPast: boolean
  onOpen: () => void
}

function BookingSummary({ booking, isPast, onOpen }: SummaryProps) {
  const { date, start } = shownTimes(booking)
  const provider = providerOf(booking)
  return (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'end', justifyContent: 'space-between', gap: 2 }}>
      <div>
        {isPast && <Typography sx={{ color: 'text.secondary' }}>Most recent booking</Typography>}
        <Typography sx={{ fontSize: 'clamp(1.25rem, 1rem + 1vw, 1.75rem)', fontWeight: 700 }}>
          {date} {start}
        </Typography>
        <Typography>{serviceOf(booking)}</Typography>
        {provider && <Typography>With: {provider}</Typography>}
        {booking.status === 'cancelled' && <Typography sx={{ fontWeight: 700 }}>Cancelled</Typography>}
      </div>
      <Button variant="contained" onClick={onOpen}>
        View Details
      </Button>
    </Box>
  )
}
