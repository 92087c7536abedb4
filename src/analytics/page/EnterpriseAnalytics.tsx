/*
 * Lays out the analytics tabs over one shared state. Filters and reports come from a single hook,
 * and the client picked under "Clients 360" is held beside them, so both carry over from tab to
 * tab. Some tabs get the filter card above their content, others a notice of the client they are
 * narrowed to, and the two on workforce get neither wrapper. The client tabs without the card
 * still follow its range, except churn, which takes only the scope.
 */
import Stack from '@mui/material/Stack'
import { type ReactNode, useState } from 'react'
import { useSearchParams } from 'react-router'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { TabbedPanel } from '@/core/ui/layout/TabbedPanel'
import { AdvancedAnalyticsTab } from '../bookings/AdvancedAnalyticsTab'
import { AnalyticsOverviewTab } from '../bookings/AnalyticsOverviewTab'
import { TipsAndClientsTab } from '../bookings/TipsAndClientsTab'
import { ClientScopeNotice } from '../clients/ClientScopeNotice'
import { ClientSegments } from '../clients/ClientSegments'
import { Clients360Tab } from '../clients/Clients360Tab'
import { ClientsSummary } from '../clients/ClientsSummary'
import type { ClientFinderEntry } from '../clients/clientIndex'
import { ChurnRiskList, TopClients } from '../clients/RankedClients'
import { windowOf } from '../shared/analyticsRange'
import { StaffKpiDirectory } from '../staff/StaffKpiDirectory'
import { LaborCostOverview } from '../workforce/LaborCostOverview'
import { LeaveReadinessTab } from '../workforce/LeaveReadinessTab'
import { AnalyticsFiltersCard } from './AnalyticsFiltersCard'
import { useEnterpriseAnalytics } from './useEnterpriseAnalytics'

/**
 * Positions in the `tabs` array below, counted from 0: "Overview" is 0, "Advanced" 1, "Workforce
 * Cost" 2. A tab put in before these shifts them, and the numbers here must follow.
 */
const TAB_OF_VIEW: Record<string, number> = { 'workforce-cost': 2, 'leave-readiness': 3 }

/**
 * The prop wins over the address, even when it is 0, because `??` passes over only null and
 * undefined. After it comes the `view` parameter; a missing or unknown view opens the first tab.
 */
export function EnterpriseAnalytics({ defaultTab }: { defaultTab?: number }) {
  const [query] = useSearchParams()
  // Its answer names the tenant's currency, which no report does.
  useCurrentUser()
  const state = useEnterpriseAnalytics()
  // Chosen in one tab and used in four others, so it has to live above them all.
  const [client, setClient] = useState<ClientFinderEntry | null>(null)
  // After a failed reload the query still holds its earlier data. That is dropped while the error
  // stands, so old figures do not appear under filters they do not belong to; the filter card
  // shows the failure instead.
  const summary = state.summary.error ? undefined : state.summary.data
  const advanced = state.advanced.error ? undefined : state.advanced.data
  const range = windowOf(state.filters)
  // Only the first department and the first recruiter count: with departments 4 and 9 the reports
  // are narrowed to 4. An empty list or no client gives undefined, which leaves that side open.
  // The client's own id is not part of the scope.
  const scope = { department_id: client?.department_ids[0], employee_id: client?.recruiter_ids[0] }

  // A plain function that returns elements. As a component declared in here it would be a new type
  // on each render, and React would remount the content and lose what was typed into it.
  const filtered = (content: ReactNode) => (
    <Stack spacing={2}>
      <AnalyticsFiltersCard {...state} />
      {content}
    </Stack>
  )
  // Clearing the notice sets the shared client to null, so the choice is gone from "Clients 360"
  // as well.
  const scoped = (content: ReactNode) => (
    <Stack spacing={2}>
      <ClientScopeNotice scope={scope} onClear={() => setClient(null)} />
      {content}
    </Stack>
  )

  return (
    <TabbedPanel
      title="Enterprise Analytics"
      description="KPI snapshots, trends, and insights across your business."
      defaultIndex={defaultTab ?? TAB_OF_VIEW[query.get('view') ?? ''] ?? 0}
      sx={{ border: { xs: 0, sm: 1 }, borderColor: { sm: 'divider' }, p: { xs: 1, sm: 2.5 } }}
      tabs={[
        {
          label: 'Overview',
          content: filtered(summary && <AnalyticsOverviewTab summary={summary} advanced={advanced} />),
        },
        {
          label: 'Advanced',
          content: filtered(
            <>
              {advanced && <AdvancedAnalyticsTab advanced={advanced} />}
              <SectionCard title="Top-10 Employee KPIs" description="Leaders by revenue, tips, and rebook rate">
                <StaffKpiDirectory />
              </SectionCard>
            </>,
          ),
        },
        { label: 'Workforce Cost', content: <LaborCostOverview /> },
        {
          label: 'Leave Readiness',
          content: <LeaveReadinessTab filters={state.filters} onChange={state.change} workforce={state.workforce} />,
        },
        { label: 'Tips & Clients', content: filtered(<TipsAndClientsTab tips={state.tips} summary={summary} />) },
        {
          label: 'Clients 360',
          content: filtered(<Clients360Tab range={range} client={client} onSelect={setClient} />),
        },
        { label: 'Clients • Summary', content: scoped(<ClientsSummary range={range} scope={scope} />) },
        { label: 'Clients • Top', content: scoped(<TopClients range={range} scope={scope} />) },
        { label: 'Clients • Churn', content: scoped(<ChurnRiskList scope={scope} />) },
        { label: 'Clients • Segments', content: scoped(<ClientSegments range={range} scope={scope} />) },
      ]}
    />
  )
}
