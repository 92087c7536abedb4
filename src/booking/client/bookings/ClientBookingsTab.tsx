/*
 * Puts a client's bookings and orders with one tenant on two tabs. The orders are requested at the
 * top and handed down, while the bookings panel loads its own list. In that panel the buttons of a
 * row set an id, the id picks the booking from the list, and the matching dialog opens. A
 * cancellation from either dialog goes back into the list through markCancelled.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Tab from '@mui/material/Tab'
import Tabs from '@mui/material/Tabs'
import Typography from '@mui/material/Typography'
import { useMemo, useState } from 'react'
import type { Column } from '@/core/ui/table/DataTable'
import { canChange } from '../../common/canChange'
import { ClientOrdersPanel } from '../orders/ClientOrdersPanel'
import { useClientOrders } from '../orders/useClientOrders'
import { DangerButton } from '../ui/DangerButton'
import { RecordList } from '../ui/RecordList'
import { BookingDialog } from './BookingDialog'
import { BookingStatusChip } from './BookingStatusChip'
import { CancelDialog } from './CancelDialog'
import { type ClientPortalBooking, providerOf, serviceOf, shownTimes } from './clientBooking'
import { useClientBookings } from './useClientBookings'

/** What the client has booked and ordered from the tenant. */
export function ClientBookingsTab({ slug }: { slug: string }) {
  const [tab, setTab] = useState<'bookings' | 'orders'>('bookings')
  // Called here and not in the orders panel, since that panel is unmounted whenever the other tab
  // is chosen. The hook therefore runs from the start, even if the orders are never looked at.
  const orders = useClientOrders(slug)
  // The bookings panel stays mounted and is only hidden, so its state survives a change of tabs;
  // the orders panel exists only while its tab is chosen. Both tabpanel boxes are always there,
  // which gives the aria-controls of each tab an element to point to.
  return (
    <Card sx={{ p: { xs: 2, sm: 3 } }}>
      <Typography component="h1" variant="h5">
        My Bookings
      </Typography>
      <Tabs value={tab} onChange={(_event, next) => setTab(next)} aria-label="Bookings and orders" sx={{ mb: 2 }}>
        <Tab value="bookings" label="Bookings" id="tab-bookings" aria-controls="panel-bookings" />
        <Tab value="orders" label="Orders" id="tab-orders" aria-controls="panel-orders" />
      </Tabs>
      <Box role="tabpanel" id="panel-bookings" aria-labelledby="tab-bookings" hidden={tab !== 'bookings'}>
        <BookingsPanel slug={slug} />
      </Box>
      <Box role="tabpanel" id="panel-orders" aria-labelledby="tab-orders" hidden={tab !== 'orders'}>
        {tab === 'orders' && <ClientOrdersPanel slug={slug} orders={orders} />}
      </Box>
    </Card>
  )
}

/**
 * Shows the bookings in pages of five and owns the two dialogs that a row can open, one for the
 * details and one for cancelling at once.
 */
function BookingsPanel({ slug }: { slug: string }) {
  const { load, markCancelled } = useClientBookings(slug)
  const [openId, setOpenId] = useState<number | null>(null)
  // Kept apart from openId because cancelling from a row skips the details. The dialog opened this
  // way is not the one that BookingFrame opens over the details.
  const [leavingId, setLeavingId] = useState<number | null>(null)
  // Looks the booking up anew on each render, so the dialogs get the list's current row. No
  // booking has the id null, so nothing is found while no dialog is wanted; an id that has left
  // the list closes its dialog in the same way.
  const called = (wanted: number | null) => load.data?.find(({ id }) => id === wanted)
  const [open, leaving] = [called(openId), called(leavingId)]

  // The empty dependency list is enough because both arguments are state setters, which stay the
  // same for the life of the component.
  const columns = useMemo(() => bookingColumns(setOpenId, setLeavingId), [])

  return (
    <>
      <RecordList
        slug={slug}
        load={load}
        loadingText="Loading your bookings"
        failureText="Could not load your bookings."
        label="Bookings"
        columns={columns}
        emptyText="No bookings found."
        pageSize={5}
      />
      {open && (
        <BookingDialog
          key={open.id}
          slug={slug}
          row={open}
          onCancelled={markCancelled}
          onClose={() => setOpenId(null)}
        />
      )}
      {leaving && (
        <CancelDialog slug={slug} booking={leaving} onCancelled={markCancelled} onClose={() => setLeavingId(null)} />
      )}
    </>
  )
}

/**
 * The callbacks receive ids, not bookings, so a row that has since been replaced in the list is
 * not held on to.
 */
const bookingColumns = (
  onView: (id: number) => void,
  onCancel: (id: number) => void,
): Column<ClientPortalBooking>[] => [
  { label: 'ID', cell: ({ id }) => id },
  { label: 'Service', cell: serviceOf, isHeadline: true },
  { label: 'Date', cell: (booking) => shownTimes(booking).date },
  { label: 'Start', cell: (booking) => shownTimes(booking).start },
  { label: 'End', cell: (booking) => shownTimes(booking).end },
  { label: 'Status', cell: ({ status }) => <BookingStatusChip status={status} /> },
  { label: 'With', cell: providerOf },
  {
    label: 'Actions',
    isAction: true,
    // Viewing is open to every booking, while cancelling depends on canChange. BookingFrame puts
    // the same condition on its own cancel button, so a new rule belongs in canChange and not
    // here.
    cell: (booking) => (
      <Box sx={{ display: 'flex', gap: 1 }}>
        <Button size="small" onClick={() => onView(booking.id)} aria-label={`View booking ${booking.id}`}>
          View
        </Button>
        {canChange(booking) && (
          <DangerButton size="small" onClick={() => onCancel(booking.id)} aria-label={`Cancel booking ${booking.id}`}>
            Cancel
          </DangerButton>
        )}
      </Box>
    ),
  },
]
