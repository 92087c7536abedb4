/*
 * Lists clients by lifecycle cohort, with an overview of how many were scanned, left out and
 * placed in each cohort. Edits gather in one state, and a second state holds the filters last
 * asked for, from which the query is built. Leaving a field or pressing refresh copies the first
 * into the second, so typing alone sends no request. The overview prints the parameters that the
 * answer says were applied, not those on screen.
 */
import Refresh from '@mui/icons-material/Refresh'
import Box from '@mui/material/Box'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { DateField } from '@/core/dates/DateField'
import { formatDate, todayIn } from '@/core/dates/formatDate'
import { humanizeCode, NO_VALUE } from '@/core/format'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { IconAction } from '@/core/ui/IconAction'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { useBusinessZone } from '@/scheduling/shared/businessClock'
import { type Figure, figureOrDash, money } from '../shared/analyticsFormats'
import { analyticsQuery } from '../shared/analyticsQuery'
import { FigureChips } from '../shared/Chips'
import { COHORTS, type CohortMember, type CohortsReport } from './clientAnalytics'
import { ReportState } from './clientFigures'
import { ThresholdField } from './ThresholdField'

/**
 * Sent with each request beside the user's filters, with no field to change them. They are spread
 * last, so a filter added under one of these names would be overridden.
 */
const FIXED = {
  vip_pct: 10,
  default_gap_days: 30,
  at_risk_multiplier: 1.3,
  dormant_days: 180,
  new_days: 30,
  habitual_min_visits: 5,
  habitual_avg_gap_max: 45,
}
/** What the back end applied, under its names. */
const ECHOED = [
  'min_visits',
  'default_gap_days',
  'at_risk_multiplier',
  'dormant_days',
  'new_days',
  'habitual_min_visits',
  'habitual_avg_gap_max',
  'vip_pct',
  'limit',
]

/**
 * Can be built once for the module, since no cell needs to know the other rows, unlike the columns
 * of rankColumns.
 */
const COLUMNS: Column<CohortMember>[] = [
  { label: 'Client', cell: (row) => row.name || `#${row.client_id}` },
  { label: 'Email', cell: (row) => row.email || NO_VALUE },
  { label: 'Segment', cell: (row) => <StatusChip label={row.segment ?? NO_VALUE} /> },
  { label: 'Visits', numeric: true, cell: (row) => figureOrDash(row.visits) },
  { label: 'Avg Gap (d)', numeric: true, cell: (row) => figureOrDash(row.avg_gap_days) },
  { label: 'Days Since Last', numeric: true, cell: (row) => figureOrDash(row.days_since_last) },
  { label: 'LTV', numeric: true, cell: (row) => money(row.ltv) },
  { label: 'First Visit', noWrap: true, cell: (row) => formatDate(row.first_visit) },
  { label: 'Last Visit', noWrap: true, cell: (row) => formatDate(row.last_visit) },
]

export function LifecycleCohorts() {
  // The day is taken in the business's zone, which may differ from the browser's date around
  // midnight. It serves as the first value of "As of" and does not move that field later.
  const today = todayIn(useBusinessZone())
  const [fields, setFields] = useState(() => ({ as_of: today, require_email: 'true', limit: 100 }))
  // Starts as the very same object as fields. The refresh button relies on this identity: the same
  // object means nothing has changed and the query is run again, a different one becomes the new
  // request.
  const [asked, setAsked] = useState(fields)
  const report = useQuery(analyticsQuery<CohortsReport>('clients/analytics/segments', { ...asked, ...FIXED }))
  // The query can still hold its earlier data after a failed refetch. Dropping it here keeps old
  // rows and counts from standing under the failure message.
  const data = report.error ? undefined : report.data
  // Makes a new object on each call, so even retyping the same value counts as an edit for the
  // refresh button. It merges into the fields of the current render, so two calls from one render
  // would lose the first.
  const change = (changes: Partial<typeof fields>) => setFields({ ...fields, ...changes })

  return (
    <SectionCard
      title="Client Segments"
      description="Lifecycle cohorts with meta overview for marketing & retention."
      actions={
        <IconAction
          label="Refresh client segments"
          hint="Refresh"
          onClick={() => (asked === fields ? report.refetch() : setAsked(fields))}
        >
          <Refresh />
        </IconAction>
      }
    >
      <Box onBlur={() => setAsked(fields)}>
        <FilterBar>
          <DateField label="As of" value={fields.as_of} onChange={({ target }) => change({ as_of: target.value })} />
          <SelectField<string>
            label="Require Email"
            options={optionsOf({ true: 'Yes', false: 'No' })}
            value={fields.require_email}
            onChange={(require_email) => change({ require_email })}
          />
          <ThresholdField
            label="Limit"
            initial={0}
            min={0}
            value={fields.limit}
            onChange={(limit) => change({ limit: Math.trunc(limit) })}
          />
        </FilterBar>
      </Box>
      <ReportState query={report} failureText="Failed to load segments" />
      {data?.meta && <Overview meta={data.meta} />}
      <DataTable
        label="Clients by cohort"
        columns={COLUMNS}
        rows={data && (data.results ?? [])}
        pageSize={10}
        filters={asked}
        emptyText="No clients matched these filters."
      />
    </SectionCard>
  )
}

/**
 * Renders nothing unless something was left out: a missing count turns into NaN, null into 0, and
 * neither is above 0.
 */
const Excluded = ({ why, count, help }: { why: string; count: Figure; help: string }) =>
  Number(count) > 0 && (
    <span>
      <StatusChip color="warning" label={`Excluded (${why}): ${count}`} />
      <HelpTip about={why}>{help}</HelpTip>
    </span>
  )

function Overview({ meta }: { meta: NonNullable<CohortsReport['meta']> }) {
  // These values are of unknown type, hence the String call on require_email below, which accepts
  // both the boolean true and the text "true". A name in ECHOED that the answer lacks shows the
  // placeholder.
  const applied = meta.params ?? {}
  return (
    <>
      <Row>
        <FigureChips items={COHORTS.map((name) => `${name} ${meta.segment_counts?.[name] ?? 0}`)} />
        <Excluded why="no email" count={meta.excluded_no_email} help="Left out because an email is required" />
        <Excluded
          why="below min visits"
          count={meta.excluded_below_min_visits}
          help="Left out because of too few visits"
        />
        <FigureChips
          items={[
            [`Scanned: ${meta.scanned ?? 0}`, 'info'],
            [`Eligible: ${meta.eligible ?? 0}`, 'success'],
          ]}
        />
      </Row>
      <Muted variant="caption">
        {[
          `As of ${formatDate(applied.as_of)}`,
          `Email required: ${String(applied.require_email) === 'true' ? 'yes' : 'no'}`,
          ...ECHOED.map((name) => `${humanizeCode(name)}: ${applied[name] ?? NO_VALUE}`),
        ].join(' • ')}
      </Muted>
    </>
  )
}
