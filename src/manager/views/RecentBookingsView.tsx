/*
 * Shows the recent bookings as a page of their own, through the same cached query as the overview
 * page.
 */
import { useQuery } from '@tanstack/react-query'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { RecentBookingsTable } from './RecentBookingsTable'
import { recentBookingsQuery } from './recentBookings'

export const RecentBookingsView = () => (
  <WorkspacePageHero title="Recent Bookings">
    <RecentBookingsTable feed={useQuery(recentBookingsQuery)} />
  </WorkspacePageHero>
)
