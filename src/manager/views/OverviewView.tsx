/*
 * Fills OperationsOverview with quick links, a folded employee comparison, the embedded views and
 * the recent bookings. The page runs the bookings query itself and hands the one result to either
 * the table or the failure alert, so the two cannot disagree. The quick links move through
 * openManagerView from the workspace context, which ManagerDashboard provides.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { lazy } from 'react'
import { managerMenuTexts } from '@/core/i18n/resources/en/manager.menu'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { OperationsOverview } from '../operations/OperationsOverview'
import { useManagerWorkspace } from '../shared/managerViews'
import { EmbeddedViews } from './EmbeddedViews'
import { RecentBookingsTable } from './RecentBookingsTable'
import { FEED_FAILURE, recentBookingsQuery } from './recentBookings'
import { type NamedView, recruitingViews } from './recruitingViews'

/**
 * React.lazy wants a module whose default export is the component, so the named export is wrapped
 * as one. The panel's code is fetched when it is first rendered.
 */
const EmployeeComparisonPanel = lazy(async () => ({
  default: (await import('../comparison/EmployeeComparisonPanel')).EmployeeComparisonPanel,
}))

/**
 * Pairs of view key and label. The spread puts the six recruiting views in the middle, which makes
 * eight outlined buttons; the website button stands apart because its label is translated.
 */
const quickLinks: NamedView[] = [
  ['team-activity', 'Team Activity'],
  ...recruitingViews,
  ['recent-bookings', 'Recent Bookings'],
]

export function OverviewView() {
  // An empty list has length 0 and takes the same branch as missing data, so the card never stands
  // empty. Rows from an earlier load keep the card even when a later refetch fails.
  const feed = useQuery(recentBookingsQuery)
  return (
    <OperationsOverview>
      <QuickLinks />
      <Stack spacing={1}>
        <FoldedSection title="Compare Employees">
          <EmployeeComparisonPanel />
        </FoldedSection>
        <EmbeddedViews />
      </Stack>
      {feed.data?.length ? (
        <SectionCard title="Recent Bookings">
          <RecentBookingsTable feed={feed} />
        </SectionCard>
      ) : (
        <FailureAlert of={feed} fallback={FEED_FAILURE} words="fixed" onRetry={feed.refetch} />
      )}
    </OperationsOverview>
  )
}

function QuickLinks() {
  const { openManagerView } = useManagerWorkspace()
  return (
    <SectionCard title="Quick Links">
      <Row sx={{ '& > *': { flex: { xs: '1 1 100%', sm: 'none' } } }}>
        <Button variant="contained" onClick={() => openManagerView('website-pages')}>
          {useTexts(managerMenuTexts).websitePages}
        </Button>
        {quickLinks.map(([key, label]) => (
          <Button key={key} variant="outlined" onClick={() => openManagerView(key)}>
            {label}
          </Button>
        ))}
      </Row>
    </SectionCard>
  )
}
