/*
 * Shows booking totals and the candidate funnel from two separate queries, so a failure of one
 * leaves the other on the page. Below them stand three export panels. The two for revenue share
 * one range of days held here, and a change in either moves both. The panel for documents keeps
 * days of its own. The funnel's rows feed both the chart and a CSV that is built in the browser
 * without another request.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import type { DateRange } from '@/core/dates/dateRange'
import { saveCsv } from '@/core/files/csv'
import { Chart } from '@/core/ui/charts/Chart'
import { Loaded } from '@/core/ui/Loaded'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { type FunnelRow, funnelQuery } from '@/recruiting/shared/funnelQuery'
import { Stats } from '../common/Stats'
import { DocumentsExport } from './DocumentsExport'
import { bookingTotalsQuery } from './dashboardApi'
import { RevenueExport } from './RevenueExport'

/** Two booking totals, the candidate funnel, and the exports to the tenant's books. */
export function AnalyticsDashboard() {
  const totals = useQuery(bookingTotalsQuery)
  const funnel = useQuery(funnelQuery)
  // Undefined until somebody picks days, and it has to start that way: each revenue panel then
  // works out its own first day from what was sent before, so the two may open on different
  // ranges. A default set here would override both.
  const [revenueDays, setRevenueDays] = useState<DateRange>()
  return (
    <StandalonePage>
      <WorkspacePageHero title="Analytics Dashboard" disableContentCard>
        <Stack spacing={2}>
          <Loaded query={totals} what="analytics" failureText="Failed to fetch analytics" rows={1}>
            {(data) => (
              <Stats
                items={[
                  ['Total Bookings', data.total_bookings],
                  ['Upcoming Bookings', data.upcoming_bookings],
                ]}
              />
            )}
          </Loaded>
          <Loaded query={funnel} what="funnel data" failureText="Failed to fetch funnel data">
            {(rows) => rows.length > 0 && <FunnelCard rows={rows} />}
          </Loaded>
          <RevenueExport books="xero" chosenDays={revenueDays} onRangeChange={setRevenueDays} />
          <RevenueExport books="quickbooks" chosenDays={revenueDays} onRangeChange={setRevenueDays} />
          <DocumentsExport />
        </Stack>
      </WorkspacePageHero>
    </StandalonePage>
  )
}

/**
 * Mounted only for a funnel with at least one row, so neither the chart nor the file has to deal
 * with an empty list. Categories and values are mapped from the same rows in the same order, which
 * keeps each bar beside its own stage.
 */
function FunnelCard({ rows }: { rows: FunnelRow[] }) {
  // The heading comes first and then one line per stage: five stages give six lines.
  const exportCsv = () =>
    saveCsv(
      'funnel-report.csv',
      [['Stage', 'Candidates'], ...rows.map(({ stage, candidates }) => [stage, candidates])],
      { quoteAll: true, newline: '\n' },
    )
  return (
    <SectionCard
      title="Candidate Funnel Visualization"
      actions={
        <Button variant="outlined" onClick={exportCsv}>
          Export Funnel CSV
        </Button>
      }
    >
      <Chart
        kind="bar"
        horizontal
        height={300}
        label="Candidates by stage"
        categoryLabel="Stage"
        unit="Candidates"
        categories={rows.map(({ stage }) => stage)}
        series={[{ label: 'Candidates', values: rows.map(({ candidates }) => candidates) }]}
      />
    </SectionCard>
  )
}
