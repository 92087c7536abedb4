import { ExternalLink } from '@/core/ui/ExternalLink'
import type { Load } from '@/core/ui/Loaded'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { FEED_FAILURE, type RecentBooking } from './recentBookings'

const columns: Column<RecentBooking>[] = [
  { label: 'Candidate', cell: (booking) => booking.candidate_name },
  { label: 'Email', cell: (booking) => booking.candidate_email },
  { label: 'Position', cell: (booking) => booking.candidate_position },
  { label: 'Date', cell: (booking) => booking.date, noWrap: true },
  { label: 'Start', cell: (booking) => booking.start_time, noWrap: true },
  { label: 'End', cell: (booking) => booking.end_time, noWrap: true },
  { label: 'Recruiter', cell: (booking) => booking.recruiter },
  { label: 'Meeting', cell: (booking) => <ExternalLink href={booking.meeting_link}>Join</ExternalLink> },
]

export const RecentBookingsTable = ({ feed }: { feed: Load<RecentBooking[]> }) => (
  <DataTable
    label="Recent bookings"
    columns={columns}
    rows={feed.data}
    query={feed}
    failureText={FEED_FAILURE}
    emptyText="No recent bookings to show."
  />
)
