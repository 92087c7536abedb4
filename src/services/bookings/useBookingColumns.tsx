import Chip from '@mui/material/Chip'
import { useMemo } from 'react'
import { formatSlotInViewerZone } from '@/core/dates/datePatterns'
import { startMillis } from '@/core/dates/startMillis'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { paymentStatusTexts } from '@/core/i18n/resources/en/manager.bookings.paymentStatus'
import { bookingStatusTexts } from '@/core/i18n/resources/en/manager.bookings.status'
import { useTexts } from '@/core/i18n/useTexts'
import { PersonName } from '@/core/ui/PersonName'
import type { Column } from '@/core/ui/table/DataTable'
import { paymentChipSx, paymentStatusLabel } from '../common/bookingPayment'
import { bookingStatusCode, bookingStatusLabel, bookingZone, type ManagerBooking } from '../shared/managerBooking'
import { BookingRowActions, type RowContext } from './BookingRowActions'
import type { BookingRow } from './bookingRows'

function nameColumn(label: string, nameOf: (booking: ManagerBooking) => string | null | undefined): Column<BookingRow> {
  const shown = ({ booking }: BookingRow) => nameOf(booking) || '-'
  return { label, cell: (row) => <PersonName>{shown(row)}</PersonName>, sortBy: shown }
}

export function useBookingColumns({ chargesReady, profile, onOpen }: RowContext) {
  const { columns: labels } = useTexts(bookingsTexts)
  const statuses = useTexts(bookingStatusTexts)
  const payments = useTexts(paymentStatusTexts)
  return useMemo(
    (): Column<BookingRow>[] => [
      { label: labels.id, cell: ({ id }) => id, sortBy: ({ id }) => id },
      { ...nameColumn(labels.client, ({ client }) => client?.full_name), isHeadline: true },
      nameColumn(labels.service, ({ service }) => service?.name),
      nameColumn(labels.employee, ({ recruiter }) => recruiter?.full_name),
      {
        label: labels.when,
        cell: ({ booking }) => formatSlotInViewerZone(booking.date, booking.start_time, bookingZone(booking)),
        sortBy: ({ booking }) => startMillis(booking.date, booking.start_time, bookingZone(booking)),
        noWrap: true,
      },
      {
        label: labels.status,
        cell: ({ booking }) => bookingStatusLabel(booking.status, statuses),
        sortBy: ({ booking }) => bookingStatusCode(booking.status),
      },
      {
        label: labels.payment,
        cell: ({ paymentStatus }) =>
          paymentStatus ? (
            <Chip size="small" label={paymentStatusLabel(paymentStatus, payments)} sx={paymentChipSx(paymentStatus)} />
          ) : (
            '-'
          ),
        sortBy: ({ paymentStatus }) => paymentStatus,
      },
      {
        label: labels.actions,
        cell: (row) => <BookingRowActions {...{ row, chargesReady, profile, onOpen }} />,
        isAction: true,
      },
    ],
    [labels, statuses, payments, chargesReady, profile, onOpen],
  )
}
