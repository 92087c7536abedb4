/*
 * Loads one page of outbound leads for the current filters and lays out the summary, the panels
 * and the lead table from that single answer. The filters and the paging live here, while opening,
 * selecting and changing leads goes through the `actions` passed in by the page. While another
 * page or filter loads, the figures of the last answer stay on screen and the table alone gives
 * way to its loading rows.
 */
import Stack from '@mui/material/Stack'
import useEventCallback from '@mui/utils/useEventCallback'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { Pager, useServerPage } from '@/core/ui/table/Pager'
import type { LeadActions } from './actions/useLeadActions'
import { leadPageQuery } from './crmQueries'
import { LeadImportPanel } from './import/LeadImportPanel'
import { LeadBulkActionBar } from './list/LeadBulkActionBar'
import { LeadFilterPanel } from './list/LeadFilterPanel'
import { LeadsLoading, LeadTable } from './list/LeadTable'
import { AiSdrRunCard } from './panels/AiSdrRunCard'
import { CallingWorkflowCard } from './panels/CallingWorkflowCard'
import { CrmSummaryCards } from './panels/CrmSummaryCards'
import { RepProductivityPanel } from './panels/RepProductivityPanel'
import { SupervisorQueuePanel } from './panels/SupervisorQueuePanel'
import type { LeadFilters } from './records/leadFilters'
import { FIRST_LEAD_FILTERS } from './records/leadFilters'
import type { SalesLead } from './records/salesLead'

/**
 * Kept outside the component so that `leads` is the same array on each render before anything has
 * loaded. A literal `[]` would be new each time and look like a change to whatever compares it.
 */
const NO_LEADS: SalesLead[] = []

/** The day's picture of the outbound queue, its settings, and the list of leads. */
export function OutboundWorkspace({ actions, onCreateLead }: { actions: LeadActions; onCreateLead: () => void }) {
  const [filters, setFilters] = useState(FIRST_LEAD_FILTERS)
  const paging = useServerPage(25, filters)
  const query = useQuery(leadPageQuery({ ...filters, page: paging.page, per_page: paging.pageSize }))
  // `data` can hold an earlier answer while `query.isPending` is true, so the two are tested
  // separately below. Only the table waits for the pending query; the filter panel, the bulk bar
  // and the pager go on with the earlier leads and total.
  const { data, edition } = useLastLoaded(query.data)
  const leads = data?.leads ?? NO_LEADS
  // Keeps one identity across renders and still reads the filters of the latest one. Changes that
  // belong together should come in one call, since each call builds on the filters as last
  // rendered.
  const changeFilters = useEventCallback((changes: Partial<LeadFilters>) => setFilters({ ...filters, ...changes }))
  const failure = <FailureAlert of={query} fallback="Failed to load Sales CRM." onRetry={query.refetch} />

  // The panels come together: those that need no figures would be pushed down by the others.
  if (!data && query.isPending) return <LoadingRows label="Loading summary" rows={8} />
  // From here on there is either an answer to show or a first load that failed. In the second case
  // the failure stands at the top, and the cards that need no figures and the filter panel are
  // rendered all the same, so the filters can still be changed.
  return (
    <Stack useFlexGap spacing={2}>
      {failure}
      {data && <CrmSummaryCards summary={data.summary} />}
      <AiSdrRunCard />
      {data && (
        <RepProductivityPanel report={data.productivity} softCap={data.summary.soft_cap_active_assigned_leads} />
      )}
      {data && (
        <SupervisorQueuePanel
          supervision={data.supervision}
          edition={edition}
          round={actions.round}
          isBusy={actions.isBusy}
          onOpenLead={actions.openLead}
        />
      )}
      <CallingWorkflowCard />
      <LeadImportPanel />
      <SectionCard title="Leads">
        <LeadFilterPanel filters={filters} leads={leads} onChange={changeFilters} />
        <LeadBulkActionBar actions={actions} leads={leads} />
        {/* Said here too: whoever filters the list has the top of the page far out of sight. */}
        {data && failure}
        {query.isPending && <LeadsLoading />}
        {!query.isPending && data && <LeadTable leads={leads} actions={actions} onCreateLead={onCreateLead} />}
        {data && data.total > 0 && (
          <Row justify="between">
            <Muted>
              Showing {leads.length} of {data.total} leads
            </Muted>
            <Pager {...paging} total={data.total} />
          </Row>
        )}
      </SectionCard>
    </Stack>
  )
}
