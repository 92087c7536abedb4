/*
 * Lists interview bookings in a table and opens a dialog to correct one of them. The booking under
 * edit is kept in state: its presence shows the dialog, and saving or closing sets it back to
 * null. The table reads the same query that the dialog invalidates after a save, so a correction
 * reaches the list without being handed back to the page.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { isSafeLink } from '@/core/safety/links'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { Section } from '@/core/ui/layout/SectionCard'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { Muted } from '@/core/ui/Muted'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { OutcomeAlert, useOutcome } from '../staff/useOutcome'
import { type InterviewBooking, interviewBookingsQuery } from './bookingsApi'
import { EditBookingDialog } from './EditBookingDialog'

const bookingColumns = (onEdit: (booking: InterviewBooking) => void): Column<InterviewBooking>[] => [
  { label: 'Candidate', cell: (row) => row.candidate_name },
  { label: 'Email', cell: (row) => row.candidate_email },
  { label: 'Position', cell: (row) => row.candidate_position },
  { label: 'Date', noWrap: true, cell: (row) => row.date },
  { label: 'Start', cell: (row) => row.start_time },
  { label: 'End', cell: (row) => row.end_time },
  { label: 'Recruiter', cell: (row) => row.recruiter },
  {
    label: 'Meeting',
    // Only an address that `isSafeLink` accepts becomes a link; otherwise the same word stands
    // there muted, so a row without a usable meeting link still fills its cell.
    cell: ({ meeting_link }) =>
      isSafeLink(meeting_link) ? <ExternalLink href={meeting_link}>Join</ExternalLink> : <Muted>Join</Muted>,
  },
  {
    label: 'Edit',
    isAction: true,
    cell: (row) => (
      <Button
        size="small"
        variant="outlined"
        aria-label={`Edit booking of ${row.candidate_name}`}
        onClick={() => onEdit(row)}
      >
        Edit
      </Button>
    ),
  },
]

export function CandidateBookingsPage() {
  const bookings = useQuery(interviewBookingsQuery)
  // Holds the row as it was when Edit was clicked, so a refetch of the list does not change what
  // the open dialog works from.
  const [edited, setEdited] = useState<InterviewBooking | null>(null)
  const { outcome, clear, succeed } = useOutcome()

  // The last outcome is cleared first, or "Booking updated successfully." from an earlier save
  // would still stand while the next booking is edited.
  function edit(booking: InterviewBooking) {
    clear()
    setEdited(booking)
  }

  function finish() {
    setEdited(null)
    succeed('Booking updated successfully.')
  }

  return (
    <StandalonePage>
      <WorkspacePageHero title="Candidate Management - Recent Bookings">
        <Section title="Recent Bookings">
          <OutcomeAlert outcome={outcome} />
          <DataTable
            label="Bookings"
            columns={bookingColumns(edit)}
            rows={bookings.data}
            pageSize={25}
            query={bookings}
            failureText="Failed to fetch bookings"
            emptyText="No recent bookings found."
          />
        </Section>
      </WorkspacePageHero>
      {edited && <EditBookingDialog booking={edited} onSaved={finish} onClose={() => setEdited(null)} />}
    </StandalonePage>
  )
}
