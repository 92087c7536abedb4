/*
 * Draws booked interviews as a table from a query result that the caller owns. OverviewView and
 * RecentBookingsView pass in the result of the same query, so rows and failure words match in both
 * places. When there are no rows, the empty text points to the panel for clients' bookings.
 */
import MuiLink from '@mui/material/Link'
import { Link } from 'react-router'
import { hubTexts } from '@/core/i18n/resources/en/manager.advanced'
import { useTexts } from '@/core/i18n/useTexts'
import { ExternalLink } from '@/core/ui/ExternalLink'
import type { Load } from '@/core/ui/Loaded'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { hubPanelPath } from '../shared/managerViews'
import { FEED_FAILURE, type RecentBooking } from './recentBookings'

/**
 * Values go into the cells as they were sent, with no date formatting or time zone change. Dates
 * and times are kept from wrapping.
 */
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
    emptyText={<NoBookings />}
  />
)

/**
 * A component rather than a constant, because useTexts is a hook and must run during rendering.
 */
const NoBookings = () => (
  <>
    No recent bookings to show. Candidates’ interviews are listed here; clients’ bookings are under{' '}
    <MuiLink component={Link} to={hubPanelPath('managerBookings')}>
      {useTexts(hubTexts).panels.managerBookings}
    </MuiLink>
    .
  </>
)
