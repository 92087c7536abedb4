/*
 * Shows one booked slot of the calendar and lets its booking be rescheduled or cancelled, with
 * links to the meeting and the payments. The calendar entry gives a first version of the booking,
 * and the details query then fills it in; the merged result feeds the facts, the links and the
 * nested dialogs. Opening the reschedule form keeps a copy of that booking, and saving compares
 * the copy, the typed times and the stored booking. A successful reschedule or cancellation ends
 * in finish.
 */
import Button from '@mui/material/Button'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { Suspense, useState } from 'react'
import { formatDateTime } from '@/core/dates/formatDate'
import { holdsEdits, joinEdits } from '@/core/merge/joinEdits'
import { isSafeLink } from '@/core/safety/links'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { inNewTab } from '@/core/ui/ExternalLink'
import { CancelBookingDialog } from '@/services/shared/EndBookingDialog'
import type { ManagerBooking } from '@/services/shared/managerBooking'
import { managerBookingsApi, readBooking, readIntoList } from '@/services/shared/managerBookingsApi'
import { questionedMove } from '@/services/shared/questionedMove'
import { signalSlotsRefresh } from '@/services/shared/slotsRefresh'
import { withLength, withTimes } from '@/services/shared/visitLength'
import { appointmentDetailsQuery } from '../shared/slot_calendar/availabilityRequests'
import { BookedSlotFacts } from './BookedSlotFacts'
import { countOthers, type DayEntry, SLOT_KINDS } from './calendarEntries'
import type { Outcome } from './dayChanges'
import type { SlotTimes } from './slotChanges'
import { TimesDialog } from './TimesDialog'

type Booking = Partial<ManagerBooking>

const CANCELLED = 'Booking cancelled.'
const ONE_CANCELLED = 'Booking cancelled. The others of this class stay booked: open it again for the next one.'
const RESCHEDULED = 'Booking rescheduled. The client booking was kept and the calendar has been refreshed.'
const ONE_RESCHEDULED = 'Booking rescheduled. The others of this class keep their time: open it again for the next one.'

/**
 * The details win field by field, and a null there also replaces the listed value. Client, service
 * and payments are the exceptions: if the details give client as null, the listed client stays,
 * and payments are taken from the details only when they are an array.
 */
const withDetails = (listed: Booking = {}, details?: Booking | null): Booking => ({
  ...listed,
  ...details,
  client: details?.client ?? listed.client,
  service: details?.service ?? listed.service,
  payments: Array.isArray(details?.payments) ? details.payments : listed.payments,
})

/** On the wall clock of the booking's own zone, which is how the back end reads them back. */
const ownTimes = (booking: Booking, entry: DayEntry): SlotTimes => ({
  date: booking.local_date || entry.localDate,
  start_time: (booking.local_start_time || entry.startHH).slice(0, 5),
  end_time: (booking.local_end_time || entry.endHH).slice(0, 5),
})

/**
 * The opened, typed and stored times all pass through here before they are compared, so that the
 * three have the same shape. After joining, withTimes gives back the date, start and end to send.
 */
const joinable = ({ date, start_time, end_time }: SlotTimes) => withLength({ date, start: start_time, end: end_time })

/**
 * URLSearchParams escapes the values, so an email with a plus sign survives. Without a client, its
 * id and email are sent blank and not as the text "undefined".
 */
function refundAddress(id: number, { client }: Booking) {
  const query = new URLSearchParams({
    appointmentId: String(id),
    clientId: String(client?.id ?? ''),
    email: client?.email ?? '',
    company: window.location.hostname,
    intent: 'refund',
  })
  return `/manager/payments?${query}`
}

interface Props {
  entry: DayEntry
  report: (outcome: Outcome) => void
  onClose: () => void
}

export function BookedSlotDialog({ entry, report, onClose }: Props) {
  const client = useQueryClient()
  // An entry without an appointment gets 0, which counts as missing below: it disables the
  // payments, reschedule and cancel buttons.
  const id = entry.primaryAppointmentId ?? 0
  /** As it was when the form opened. */
  const [rescheduled, setRescheduled] = useState<Booking | null>(null)
  const [isCancelling, setIsCancelling] = useState(false)
  const details = useQuery(appointmentDetailsQuery(id, entry.bookingMeta?.meeting_link || entry.meeting_link))
  const booking = withDetails(entry.bookingMeta, details.data)
  const link = booking.meeting_link || entry.meeting_link

  // Shared end of both actions, called only after the change has succeeded.
  function finish(success: string) {
    report({ success })
    signalSlotsRefresh()
    // Not awaited, so the dialog closes at once. A failure here is swallowed because the change
    // itself is already saved, and an error would suggest otherwise.
    readIntoList(client, id).catch(() => {})
    onClose()
  }
  // While the form is open this stays at the copy taken when it opened, even if the details are
  // fetched again. Otherwise the base of the comparison would move, and a colleague's change could
  // pass for the user's own.
  const opened = joinable(ownTimes(rescheduled ?? booking, entry))
  // Keeps the form from opening on the listed fields alone while the details are still on their
  // way. If the query fails, loading is over and the actions open with what the entry holds.
  const isLocked = !id || details.isLoading

  return (
    <DetailDialog
      title={SLOT_KINDS[entry.slotKind].label}
      onClose={onClose}
      actions={
        <>
          <Button onClick={onClose}>Close</Button>
          <Button component="a" disabled={!isSafeLink(link)} {...inNewTab(link)}>
            Join meeting
          </Button>
          <Button component="a" disabled={!id} href={refundAddress(id, booking)}>
            Payments / refund
          </Button>
          <Button variant="outlined" disabled={isLocked} onClick={() => setRescheduled(booking)}>
            Reschedule
          </Button>
          <Button variant="outlined" color="error" disabled={isLocked} onClick={() => setIsCancelling(true)}>
            Cancel booking
          </Button>
        </>
      }
      maxWidth="md"
      sx={{ '& .MuiDialog-paper': { maxWidth: { sm: 760 } } }}
    >
      <BookedSlotFacts entry={entry} booking={booking} meetingLink={link} />
      {rescheduled && (
        <TimesDialog
          title="Reschedule booking"
          times={ownTimes(rescheduled, entry)}
          save={{
            // If no stored booking comes back, the copy from opening stands in for it, with the id
            // set explicitly.
            read: async () => (await readBooking(id)) ?? { ...rescheduled, id },
            async mutationFn(times, stored) {
              // Takes the times at opening, the times typed and the times stored now, in this
              // order. What is sent is the joined result, not the typed times as they are.
              const joined = await joinEdits(opened, joinable(times), joinable(ownTimes(stored, entry)))
              const { date, start, end } = withTimes(joined)
              return managerBookingsApi.update(id, { date, start_time: start, end_time: end })
            },
            // The employee of the entry comes first in the spread, so it serves only if the copied
            // booking carries no recruiter_id of its own.
            questionBefore: (times, stored) =>
              questionedMove({ recruiter_id: entry.recruiter_id, ...rescheduled, id }, stored, times, {
                title: 'Reschedule booking',
                confirmLabel: 'Reschedule',
              }),
            // Uses the same three versions as the save, in the same order, to tell whether the
            // stored booking already holds the user's edits.
            findDone: (times, stored) => holdsEdits(opened, joinable(times), joinable(ownTimes(stored, entry))),
          }}
          failureText="Failed to reschedule booking."
          onSaved={(_, { date, start_time }) => {
            // The text is wall-clock time without an offset, such as 2026-03-10T14:00, and is
            // formatted under a fixed zone so that the viewer's own zone plays no part.
            const newTime = formatDateTime(`${date}T${start_time}`, 'UTC')
            finish(`${countOthers(entry) ? ONE_RESCHEDULED : RESCHEDULED} New time: ${newTime}`)
          }}
          onClose={() => setRescheduled(null)}
        />
      )}
      <Suspense>
        {isCancelling && (
          <CancelBookingDialog
            booking={{ ...booking, id }}
            onEnded={() => finish(countOthers(entry) ? ONE_CANCELLED : CANCELLED)}
            onClose={() => setIsCancelling(false)}
          />
        )}
      </Suspense>
    </DetailDialog>
  )
}
