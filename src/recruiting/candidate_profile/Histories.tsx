/*
 * Shows what has happened with a candidate so far, as a timeline and two tables. The columns are
 * fixed lists outside the component that turn a row into text or links, with a common placeholder
 * for absent values. The component itself only prepares the three lists and leaves out the
 * sections that would be empty.
 */
import { NO_VALUE } from '@/core/format'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { type Candidate, type CandidateBookingEntry, type SubmissionHistoryEntry, timelineOf } from './candidate'
import { calendarDay, humanizeFieldKey, localTime, newestFirst, resolveApiLink } from './profileFormats'
import { linkTo, PlainList } from './profileParts'

/**
 * Empty strings get the placeholder as well as null, because the fallback is || and not ??. A
 * submission with id 12 appears as "#12".
 */
const submissionColumns: Column<SubmissionHistoryEntry>[] = [
  { label: 'Submission', cell: (row) => `#${row.id}` },
  { label: 'Template', cell: (row) => row.template?.name || NO_VALUE },
  { label: 'Status', cell: (row) => humanizeFieldKey(row.status) || NO_VALUE },
  { label: 'Profession', cell: (row) => row.profession_key || NO_VALUE },
  { label: 'Updated', noWrap: true, cell: (row) => localTime(row.updated_at) },
  { label: 'Submitted', noWrap: true, cell: (row) => localTime(row.submitted_at) },
]

/**
 * Start and end are printed as stored, without conversion, so they have to be read together with
 * the timezone column of the same row.
 */
const bookingColumns: Column<CandidateBookingEntry>[] = [
  { label: 'ID', cell: (row) => `#${row.id}` },
  { label: 'Date', isHeadline: true, noWrap: true, cell: (row) => calendarDay(row.date) },
  { label: 'Start', cell: (row) => row.start_time || NO_VALUE },
  { label: 'End', cell: (row) => row.end_time || NO_VALUE },
  { label: 'Timezone', cell: (row) => row.timezone || NO_VALUE },
  { label: 'Meeting', cell: (row) => linkTo(resolveApiLink(row.meeting_link), 'Join') ?? NO_VALUE },
  {
    label: 'Cancel Token',
    // The token itself is the text of the link. If linkTo gives nothing for the cancel link, the
    // token is shown as plain text, and a booking without a token gets the placeholder even when
    // it has a link.
    cell: ({ cancellation_token: token, cancel_link }) =>
      token ? (linkTo(resolveApiLink(cancel_link), token) ?? token) : NO_VALUE,
  },
  { label: 'Location', cell: (row) => row.location || NO_VALUE },
]

/** The timeline, the submissions and the bookings: each only when there is something in it. */
export function Histories({ candidate }: { candidate: Candidate }) {
  const timeline = timelineOf(candidate)
  // The submissions stay in the order in which they arrive; only the bookings are sorted here.
  const submissions = candidate.submission_history ?? []
  // The history may be missing, yet the length is read below without a check, so newestFirst has
  // to return a list in that case too.
  const bookings = newestFirst(candidate.booking_history)
  // The timeline starts unfolded, while the two tables leave the fold at its default. Timeline
  // entries are keyed by their index because they carry no id here; that holds as long as the
  // items keep no state of their own.
  return (
    <>
      {timeline.length > 0 && (
        <FoldedSection title="Timeline" defaultOpen>
          <PlainList>
            {timeline.map(({ type, label, timestamp }, index) => (
              <li key={index}>
                <Row>
                  <StatusChip color="info" label={humanizeFieldKey(type) || 'Event'} />
                  {label || 'Event'}
                </Row>
                <Muted variant="caption">{localTime(timestamp)}</Muted>
              </li>
            ))}
          </PlainList>
        </FoldedSection>
      )}
      {submissions.length > 0 && (
        <FoldedSection title="Submission History">
          <DataTable label="Submissions" columns={submissionColumns} rows={submissions} emptyText="" />
        </FoldedSection>
      )}
      {bookings.length > 0 && (
        <FoldedSection title="Booking History">
          <DataTable label="Bookings" columns={bookingColumns} rows={bookings} emptyText="" />
        </FoldedSection>
      )}
    </>
  )
}
