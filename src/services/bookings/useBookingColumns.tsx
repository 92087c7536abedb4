/*
 * Builds the columns of the bookings table in the language in use. A column pairs a cell, which
 * draws the row, with a sort key that often differs from the shown text, so that order does not
 * depend on wording. Start times are read in the booking's zone and shown in the viewer's. The
 * actions column has no sort key and passes on what the caller supplied.
 */
import Chip from '@mui/material/Chip'
import { useMemo } from 'react'
import { formatSlotInViewerZone } from '@/core/dates/datePatterns'
import { startMillis } from '@/core/dates/startMillis'
import { toZonedIso } from '@/core/dates/timezoneUtils'
import { timeInLanguage } from '@/core/i18n/localizedTime'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { paymentStatusTexts } from '@/core/i18n/resources/en/manager.bookings.paymentStatus'
import { bookingStatusTexts } from '@/core/i18n/resources/en/manager.bookings.status'
import { collectTexts } from '@/core/i18n/resources/en/manager.collectPayment'
import { useTexts } from '@/core/i18n/useTexts'
import { PersonName } from '@/core/ui/PersonName'
import type { Column } from '@/core/ui/table/DataTable'
import { paymentChipSx, paymentStatusLabel } from '../common/bookingPayment'
import { bookingStatusCode, bookingStatusLabel, bookingZone, type ManagerBooking } from '../shared/managerBooking'
import { BookingRowActions, type RowContext } from './BookingRowActions'
import type { BookingRow } from './bookingRows'

function nameColumn(label: string, nameOf: (booking: ManagerBooking) => string | null | undefined): Column<BookingRow> {
  // Serves both the cell and the sorting, so a missing or empty name is sorted as the dash it
  // shows.
  const shown = ({ booking }: BookingRow) => nameOf(booking) || '-'
  return { label, cell: (row) => <PersonName>{shown(row)}</PersonName>, sortBy: shown }
}

function whenText(booking: ManagerBooking) {
  const { date, start_time } = booking
  // Without a date or a time this is that empty value, and no moment is built from half a start.
  const moment = date && start_time && toZonedIso(date, start_time, bookingZone(booking))
  return timeInLanguage(formatSlotInViewerZone(date, start_time, bookingZone(booking)), moment)
}

export function useBookingColumns({ chargesReady, profile, onOpen }: Omit<RowContext, 'collectLabel'>) {
  const { columns: labels } = useTexts(bookingsTexts)
  const statuses = useTexts(bookingStatusTexts)
  const payments = useTexts(paymentStatusTexts)
  // Read here, and not by the rows: a text that loads once they are there would take the page away again.
  const { title: collectLabel } = useTexts(collectTexts)
  // The columns stay the same object until a dependency changes. `profile` and `onOpen` are
  // compared by reference, so a caller that makes a new `onOpen` on each render gets new columns
  // each time.
  return useMemo(
    (): Column<BookingRow>[] => [
      { label: labels.id, cell: ({ id }) => id, sortBy: ({ id }) => id },
      { ...nameColumn(labels.client, ({ client }) => client?.full_name), isHeadline: true },
      nameColumn(labels.service, ({ service }) => service?.name),
      nameColumn(labels.employee, ({ recruiter }) => recruiter?.full_name),
      {
        label: labels.when,
        cell: ({ booking }) => whenText(booking),
        // Sorts by the instant, not by the clock time: 14:30 in Toronto on 7 March 2026 is 19:30
        // UTC and comes after 15:00 in London.
        sortBy: ({ booking }) => startMillis(booking.date, booking.start_time, bookingZone(booking)),
        noWrap: true,
      },
      {
        label: labels.status,
        cell: ({ booking }) => bookingStatusLabel(booking.status, statuses),
        // The code, unlike the label, gives the same order in every language.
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
        // Visits that owe nothing share the empty text, so sorting keeps them together.
        sortBy: ({ paymentStatus }) => paymentStatus,
      },
      {
        label: labels.actions,
        cell: (row) => <BookingRowActions {...{ row, chargesReady, collectLabel, profile, onOpen }} />,
        isAction: true,
      },
    ],
    [labels, statuses, payments, chargesReady, collectLabel, profile, onOpen],
  )
}
