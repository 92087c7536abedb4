/*
 * Shows a client's bookings with one tenant as a table, with an invoice download in each row and a
 * dialog for the details. ClientPage supplies the slug, useClientBookings the list and the
 * function that marks a booking as cancelled. The table and the dialog meet in a single piece of
 * state, the id of the open booking.
 */
import DownloadOutlined from '@mui/icons-material/DownloadOutlined'
import Button from '@mui/material/Button'
import IconButton from '@mui/material/IconButton'
import { startTransition, useMemo, useState } from 'react'
import { useAction } from '@/core/http/useAction'
import type { Column } from '@/core/ui/table/DataTable'
import { ClientPage } from '../ClientPage'
import { RecordList } from '../ui/RecordList'
import { BookingStatusChip } from './BookingStatusChip'
import { type ClientPortalBooking, providerOf, serviceOf, shownTimes } from './clientBooking'
import { HistoryDialog } from './HistoryDialog'
import { downloadInvoice } from './invoice'
import { useClientBookings } from './useClientBookings'

/** All bookings of the client with one tenant, with their invoices and payments. */
export const ClientBookingHistoryPage = ({ slugOverride }: { slugOverride?: string }) => (
  <ClientPage title="My Bookings" slugOverride={slugOverride}>
    {(slug) => <BookingHistory key={slug} slug={slug} />}
  </ClientPage>
)

function BookingHistory({ slug }: { slug: string }) {
  const { load, markCancelled } = useClientBookings(slug)
  // Only the id is kept, and the row is looked up in the list on each render. The dialog therefore
  // follows a booking that was marked cancelled, and closes if the booking leaves the list. The
  // slug is the key of this component, so an id opened with one tenant is not carried over to
  // another.
  const [openId, setOpenId] = useState<number | null>(null)
  const open = load.data?.find(({ id }) => id === openId)

  // The press is painted before the dialog is made.
  const columns = useMemo(() => historyColumns((id) => startTransition(() => setOpenId(id))), [])
  return (
    <>
      <RecordList
        slug={slug}
        load={load}
        loadingText="Loading your bookings"
        failureText="Could not load your bookings."
        label="My Bookings"
        columns={columns}
        emptyText="No bookings found."
        hasGround
      />
      {open && <HistoryDialog slug={slug} row={open} onCancelled={markCancelled} onClose={() => setOpenId(null)} />}
    </>
  )
}

/**
 * Built once per mounted list. That is sound because the only thing the columns capture is onView,
 * which rests on a state setter, and React keeps setters the same between renders.
 */
const historyColumns = (onView: (id: number) => void): Column<ClientPortalBooking>[] => [
  {
    label: 'Date',
    width: '26%',
    cell: (booking) => {
      const { date, start } = shownTimes(booking)
      return `${date} ${start}`
    },
  },
  { label: 'Service', isHeadline: true, width: '20%', cell: serviceOf },
  { label: 'Provider', width: '18%', cell: providerOf },
  { label: 'Status', width: '15%', cell: ({ status }) => <BookingStatusChip status={status} isUpperCase /> },
  { label: 'Invoice', cell: ({ id }) => <InvoiceButton id={id} /> },
  {
    label: 'Actions',
    isAction: true,
    // The visible text is the same in each row, so the label adds the booking's id for screen
    // readers.
    cell: ({ id }) => (
      <Button size="small" onClick={() => onView(id)} aria-label={`View booking ${id}`}>
        View
      </Button>
    ),
  },
]

/**
 * A component rather than inline cell content, because each row needs its own useAction: a running
 * download then shows as loading on its own button and not on the others.
 */
function InvoiceButton({ id }: { id: number }) {
  // The row has no place for an alert, so the failure text is given to the action itself.
  const download = useAction({ mutationFn: downloadInvoice, failureText: 'Invoice download failed.' })
  return (
    <IconButton
      aria-label={`Download the invoice of booking ${id}`}
      loading={download.isPending}
      onClick={() => download.run(id)}
    >
      <DownloadOutlined />
    </IconButton>
  )
}
