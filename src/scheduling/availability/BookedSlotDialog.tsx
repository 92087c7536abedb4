import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { formatMoney } from '@/core/money/formatMoney'
import { isSafeLink } from '@/core/safety/links'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Fact, Facts } from '@/core/ui/Facts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { managerBookingsApi } from '@/services/shared/managerBookingsApi'
import { signalSlotsRefresh } from '@/services/shared/slotsRefresh'
import type { BookingMeta, DayEntry } from './calendarEntries'
import { TimesDialog } from './TimesDialog'

const paymentsText = ({ payments, currency }: BookingMeta) =>
  payments
    ?.map((one) =>
      `${one.status || one.type || 'txn'} ${typeof one.amount === 'number' ? formatMoney(one.amount, one.currency || currency) : ''}`.trim(),
    )
    .join(' • ')

export function BookedSlotDialog({ entry, onClose }: { entry: DayEntry; onClose: () => void }) {
  const id = entry.primaryAppointmentId ?? 0
  const [isMoving, setIsMoving] = useState(false)
  const details = useQuery({
    queryKey: ['appointment-details', id],
    queryFn: () => bodyOf(apiClient.get<BookingMeta>(`/api/appointments/${pathSegment(id)}/details`)),
    enabled: Boolean(id) && !entry.bookingMeta?.meeting_link && !entry.meeting_link,
    gcTime: 0,
  })
  const cancel = useAction({
    mutationFn: () => managerBookingsApi.runAction(id, 'cancel'),
    successText: 'Booking cancelled. The slot is now free to reuse. Refunds, if needed, must be handled separately.',
    onSuccess: signalSlotsRefresh,
    once: true,
  })
  const booking: BookingMeta = { ...entry.bookingMeta, ...details.data }
  const { client } = booking
  const link = booking.meeting_link || entry.meeting_link
  const isLocked = !id || details.isLoading || cancel.isPending
  const refund = new URLSearchParams({
    appointmentId: String(id),
    clientId: String(client?.id ?? ''),
    email: client?.email ?? '',
    company: window.location.hostname,
    intent: 'refund',
  })
  return (
    <DetailDialog
      title={entry.kind.label}
      onClose={onClose}
      notice={<FailureAlert error={cancel.error} fallback="Failed to cancel booking." />}
      actions={
        <>
          <Button onClick={onClose}>Close</Button>
          <Button component="a" disabled={!isSafeLink(link)} {...inNewTab(link)}>
            Join meeting
          </Button>
          <Button disabled={!id} href={`/manager/payments?${refund}`}>
            Payments / refund
          </Button>
          <Button disabled={isLocked} onClick={() => setIsMoving(true)}>
            Reschedule
          </Button>
          <Button color="error" disabled={isLocked} onClick={() => cancel.run(undefined, { onSuccess: onClose })}>
            Cancel booking
          </Button>
        </>
      }
    >
      <Alert severity="info">
        {[`${entry.startHH}–${entry.endHH} on ${entry.localDate}`, booking.appointment_timezone]
          .filter(Boolean)
          .join(' • ')}
      </Alert>
      <Facts>
        <Fact label="Booking ID:">{id}</Fact>
        <Fact label="Employee:">{entry.recruiter_label || entry.recruiter_name || entry.recruiter_id}</Fact>
        <Fact label="Service:">{entry.service_name || booking.service?.name || '—'}</Fact>
        <Fact label="Client:">{client?.full_name || entry.candidate_name || '—'}</Fact>
        <Fact label="Email:">{client?.email}</Fact>
        <Fact label="Phone:">{client?.phone}</Fact>
        <Fact label="Status:">{booking.status || 'booked'}</Fact>
        <Fact label="Payment:">{id && (booking.payment_status || 'unpaid')}</Fact>
        <Fact label="Payments:">{paymentsText(booking)}</Fact>
        <Fact label="Manager note:">{booking.manager_note}</Fact>
        <Fact label="Meeting link:">{link}</Fact>
      </Facts>
      <Alert severity={id ? 'warning' : 'info'}>
        {id
          ? 'If this booking was paid, canceling will free the slot but refund must be handled separately from the refund/payment page.'
          : 'This booked time is preserved by Close day. Availability can be closed around it, but the booking itself must be managed separately.'}
      </Alert>
      {isMoving && (
        <TimesDialog
          title="Reschedule booking"
          times={{
            date: booking.local_date || entry.localDate,
            start_time: booking.local_start_time || entry.startHH,
            end_time: booking.local_end_time || entry.endHH,
          }}
          save={(times) => managerBookingsApi.update(id, times)}
          successText="Booking rescheduled. The client booking was kept and the calendar has been refreshed."
          failureText="Failed to reschedule booking."
          onSaved={onClose}
          onClose={() => setIsMoving(false)}
        >
          <Alert severity="info">
            Rescheduling keeps the booking active and updates the occupied slot. Paid bookings are not refunded
            automatically.
          </Alert>
        </TimesDialog>
      )}
    </DetailDialog>
  )
}
