/*
 * Lets a user tune the thresholds that sort clients into segments, then shows a count and a table
 * of examples for each segment. The thresholds sit in one state object keyed by request parameter.
 * That object is spread into the report request beside the date window and the scope, so an
 * accepted edit changes the request at once. While the next answer is on its way, useClientReport
 * keeps the previous figures on screen.
 */
import { useState } from 'react'
import { NO_VALUE } from '@/core/format'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { DataTable } from '@/core/ui/table/DataTable'
import { money } from '../shared/analyticsFormats'
import {
  type ClientScope,
  type ClientWindow,
  type Segment,
  type SegmentExample,
  type SegmentsReport,
  segmentLabels,
  useClientReport,
} from './clientAnalytics'
import { ReportState, rankColumns } from './clientFigures'
import { type Threshold, ThresholdField } from './ThresholdField'

/**
 * The keys travel to the back end as parameter names, so renaming one changes the request.
 * ThresholdField clamps what is typed: a VIP share of 0 is passed on as 1 and 80 as 50. The
 * overdue multiplier has neither bound and goes out as typed.
 */
const THRESHOLDS = Object.entries<Threshold>({
  vip_pct: { label: 'VIP Top %', initial: 10, min: 1, max: 50 },
  loyal_min_visits: { label: 'Loyal ≥ Visits', initial: 5, min: 2 },
  active_days: { label: 'Active ≤ Days', initial: 90, min: 7 },
  lost_days: { label: 'Lost > Days', initial: 180, min: 30 },
  risk_overdue_multiplier: {
    label: 'Risk Overdue × Gap',
    initial: 1.5,
    helperText: 'Overdue if days since last ≥ (multiplier × personal gap)',
  },
})
const SEGMENTS = Object.entries(segmentLabels) as [Segment, string][]

export function ClientSegments({ range, scope }: { range: ClientWindow; scope: ClientScope }) {
  const [values, setValues] = useState(() =>
    Object.fromEntries(THRESHOLDS.map(([name, { initial }]) => [name, initial])),
  )
  const report = useClientReport<SegmentsReport>('segments', { ...range, ...values, ...scope })
  // Until the first answer there is no data, and the empty object keeps this destructuring from
  // throwing.
  const { counts, examples } = report.data ?? {}
  return (
    <>
      <SectionCard title="Segment Thresholds">
        <AutoGrid min={150}>
          {THRESHOLDS.map(([name, threshold]) => (
            <ThresholdField
              key={name}
              {...threshold}
              value={values[name] ?? threshold.initial}
              onChange={(value) => setValues({ ...values, [name]: value })}
            />
          ))}
        </AutoGrid>
      </SectionCard>
      <ReportState query={report} failureText="Failed to load segments" />
      {report.data && (
        <>
          <StatGrid min={140}>
            {SEGMENTS.map(([key, label]) => (
              <StatCard key={key} label={label} value={counts?.[key] ?? 0} />
            ))}
          </StatGrid>
          <AutoGrid min={650}>
            {SEGMENTS.map(([key, label]) => (
              <SegmentExamplesTable key={key} title={`${label} Examples`} rows={examples?.[key] ?? []} />
            ))}
          </AutoGrid>
        </>
      )}
    </>
  )
}

/**
 * The table and rankColumns must get the same array, because a row's rank is its position in it.
 */
const SegmentExamplesTable = ({ title, rows }: { title: string; rows: SegmentExample[] }) => (
  <SectionCard title={title}>
    <DataTable
      label={title}
      rows={rows}
      emptyText="No examples."
      columns={[
        ...rankColumns(rows),
        { label: 'LTV', numeric: true, cell: (row) => money(row.ltv) },
        { label: 'Visits', numeric: true, cell: (row) => row.visits ?? 0 },
        { label: 'Last Visit', noWrap: true, cell: (row) => row.last_visit || NO_VALUE },
      ]}
    />
  </SectionCard>
)
