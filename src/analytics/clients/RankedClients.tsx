/*
 * Draws two rankings of clients: the top ones by a chosen metric, and those overdue against their
 * own usual gap. Both keep their controls in local state, and a change there goes straight into
 * the request. They differ in what shows while waiting: the metric ranking starts empty for a new
 * request, whereas the risk list keeps its previous rows, whose columns mean the same under any
 * setting.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { DataTable } from '@/core/ui/table/DataTable'
import { type Figure, figureOrDash, money, percent } from '../shared/analyticsFormats'
import { analyticsQuery } from '../shared/analyticsQuery'
import {
  type ClientAtRisk,
  type ClientScope,
  type ClientWindow,
  type TopClient,
  useClientReport,
} from './clientAnalytics'
import { ReportState, rankColumns } from './clientFigures'
import { type TopClientMetric, topClientMetricOptions } from './clientMetrics'
import { ThresholdField } from './ThresholdField'

/**
 * Metrics that are not amounts of money. One that is missing here is formatted by money, so a new
 * metric that counts or measures something else needs an entry.
 */
const VALUE_FORMATS: Partial<Record<TopClientMetric, (value: Figure) => string>> = {
  visits: (value) => figureOrDash(value),
  no_show_rate: percent,
}

export function TopClients({ range, scope }: { range: ClientWindow; scope: ClientScope }) {
  const [metric, setMetric] = useState<TopClientMetric>('ltv')
  // ThresholdField passes on values from 1 to 100: typing 250 asks for 100, and emptying the field
  // asks for 20.
  const [limit, setLimit] = useState(20)
  // The last metric's rows never stand in for these: visits would be shown as money.
  const report = useQuery(
    analyticsQuery<{ results?: TopClient[] }>('clients/analytics/top', { metric, limit, ...range, ...scope }),
  )
  // Stays undefined until an answer has come, so the table can tell waiting from an answer without
  // clients, which becomes an empty array.
  const rows = report.data && (report.data.results ?? [])
  // The format follows the selected metric at once, while the rows follow the query. They agree
  // because this query takes no placeholder rows from the previous metric.
  const format = VALUE_FORMATS[metric] ?? money
  return (
    <SectionCard title="Ranked Clients">
      <FilterBar>
        <SelectField label="Metric" options={topClientMetricOptions} value={metric} onChange={setMetric} />
        <ThresholdField label="Limit" initial={20} min={1} max={100} value={limit} onChange={setLimit} />
      </FilterBar>
      <ReportState query={report} failureText="Failed to load top clients" />
      <DataTable
        label="Ranked clients"
        rows={rows}
        emptyText="No results."
        columns={[...rankColumns(rows), { label: 'Value', numeric: true, cell: (row) => format(row.value) }]}
      />
    </SectionCard>
  )
}

/**
 * Takes no date window, unlike TopClients; the scope, the limit and the multiplier alone shape the
 * request.
 */
export function ChurnRiskList({ scope }: { scope: ClientScope }) {
  const [limit, setLimit] = useState(20)
  // Has no bounds, and an emptied field means 1.5 again. At 1.5, a client with a usual gap of 20
  // days counts as overdue from 30 days on, by the field's own help text.
  const [multiplier, setMultiplier] = useState(1.5)
  const report = useClientReport<{ results?: ClientAtRisk[] }>('churn_risk', {
    limit,
    overdue_multiplier: multiplier,
    ...scope,
  })
  const rows = report.data && (report.data.results ?? [])
  return (
    <SectionCard title="At-Risk Clients (Overdue vs. Personal Cadence)">
      <FilterBar>
        <ThresholdField label="Limit" initial={20} min={1} max={200} value={limit} onChange={setLimit} />
        <ThresholdField
          label="Overdue Multiplier"
          helperText="Days since last ≥ multiplier × usual gap"
          initial={1.5}
          value={multiplier}
          onChange={setMultiplier}
        />
      </FilterBar>
      <ReportState query={report} failureText="Failed to load churn risk" />
      <DataTable
        label="At-risk clients"
        rows={rows}
        emptyText="No clients at risk based on current threshold."
        columns={[
          ...rankColumns(rows),
          {
            label: 'Overdue Ratio',
            numeric: true,
            // The ratio gets two decimals, so 1.5 reads "1.50×".
            cell: (row) => figureOrDash(row.overdue_ratio, (ratio) => `${ratio.toFixed(2)}×`),
          },
          { label: 'Days Since Last', numeric: true, cell: (row) => row.days_since_last },
          { label: 'Expected Gap (d)', numeric: true, cell: (row) => (row.expected_gap_days ?? 0).toFixed(1) },
        ]}
      />
    </SectionCard>
  )
}
