/*
 * Puts the inbound area on two tabs: calls with metrics and live reps, and the settings for
 * departments and rep assignments. Each tab draws on one query, and both queries start on mount,
 * whichever tab is showing. The filters live here and are part of the operations query, so
 * changing one loads new data, which then flows down to the cards, the table and the board.
 * Picking a call in the table stores its id, and that opens the detail view over either tab.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { formatNumber } from '@/core/format'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { StatusChip } from '@/core/ui/StatusChip'
import { InboundCallDetail } from './InboundCallDetail'
import { InboundCallFilterBar } from './InboundCallFilterBar'
import { InboundCallTable } from './InboundCallTable'
import { InboundDepartmentSettings } from './InboundDepartmentSettings'
import { InboundRepAvailabilityBoard } from './InboundRepAvailabilityBoard'
import { InboundRepMappings } from './InboundRepMappings'
import { operationsQuery, routingQuery } from './inboundApi'
import type { InboundMetric, InboundOverview } from './inboundCall'
import { INBOUND_METRICS, NO_CALL_FILTERS } from './inboundCall'

const TABS = [
  { key: 'operations', label: 'Operations' },
  { key: 'settings', label: 'Settings' },
] as const

/**
 * `onOpenLead` is only passed through to the call detail; the workspace itself does no navigation.
 */
export function InboundWorkspace({ onOpenLead }: { onOpenLead: (id: number) => void }) {
  const [tab, setTab] = useState<'operations' | 'settings'>('operations')
  const [filters, setFilters] = useState(NO_CALL_FILTERS)
  // Null means that no call is open. The detail is mounted only while an id is set, so closing it
  // drops its state.
  const [openCallId, setOpenCallId] = useState<number | null>(null)
  // Each set of filters has its own cache entry, so going back to an earlier set can show cached
  // data at once.
  const operations = useQuery(operationsQuery(filters))
  const routing = useQuery(routingQuery)
  // After a filter change `operations.data` is undefined until the new answer is in. The view
  // reads `data` instead, and the loading rows appear only when that is empty too, so a new filter
  // need not blank the page. `edition` serves as the table's key: when it changes, the table is
  // mounted afresh and loses its local state.
  const { data, edition } = useLastLoaded(operations.data)
  // Refresh and the header follow the visible tab, so Refresh on Settings reloads departments and
  // mappings but not the calls.
  const shown = tab === 'operations' ? operations : routing

  // Each tab has its own failure alert and retry. On Settings both parts wait for the same answer,
  // so neither shows without the other's data. A filter change is merged over the current filters,
  // so the filter bar needs to pass only the fields that differ.
  return (
    <Section
      title="Inbound Operations"
      description="Review inbound call traffic, rep availability, voicemail activity, and matched CRM context without affecting the outbound queue."
      actions={
        <>
          {tab === 'operations' && data && <StatusChip label={`Calls loaded: ${data.calls.length}`} />}
          <Button variant="outlined" onClick={() => shown.refetch()}>
            Refresh
          </Button>
        </>
      }
    >
      <TabStrip label="Inbound" tabs={TABS} value={tab} onChange={setTab}>
        {/* Both stay mounted: a look at the other tab keeps filters and unsaved edits. */}
        <div hidden={tab !== 'operations'}>
          <Stack useFlexGap spacing={2}>
            <FailureAlert of={operations} fallback="Failed to load inbound workspace." onRetry={operations.refetch} />
            {data && <InboundMetricCards overview={data.overview} />}
            <SectionCard
              title="Inbound Calls"
              description="Filter inbound sessions by caller, department, rep, and recording/voicemail flags."
            >
              <InboundCallFilterBar
                filters={filters}
                calls={data?.calls ?? []}
                onChange={(changes) => setFilters({ ...filters, ...changes })}
              />
              <Alert severity="info" role="note">
                Inbound and outbound remain separate workspaces. This table is read-only and uses the inbound session
                backend only.
              </Alert>
              {!data && operations.isPending && <LoadingRows label="Loading inbound calls" />}
              {data && <InboundCallTable key={edition} calls={data.calls} onOpen={setOpenCallId} />}
            </SectionCard>
            {data && <InboundRepAvailabilityBoard rows={data.rows} />}
          </Stack>
        </div>
        <div hidden={tab !== 'settings'}>
          <Stack useFlexGap spacing={2}>
            {routing.isPending && <Alert severity="info">Loading inbound settings…</Alert>}
            <FailureAlert of={routing} fallback="Failed to load inbound settings." onRetry={routing.refetch} />
            {routing.data && <InboundDepartmentSettings {...routing.data} />}
            {routing.data && <InboundRepMappings {...routing.data} />}
          </Stack>
        </div>
      </TabStrip>
      {openCallId && (
        <InboundCallDetail callId={openCallId} onOpenLead={onOpenLead} onClose={() => setOpenCallId(null)} />
      )}
    </Section>
  )
}

/**
 * Walks the fixed label table, not the answer. The cards therefore keep their order and number
 * whatever the back end sends, and a metric that is missing or null shows as 0.
 */
const InboundMetricCards = ({ overview }: { overview: InboundOverview }) => (
  <StatGrid>
    {Object.entries(INBOUND_METRICS).map(([metric, label]) => (
      <StatCard key={metric} label={label} value={formatNumber(overview[metric as InboundMetric] ?? 0)} />
    ))}
  </StatGrid>
)
