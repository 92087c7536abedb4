/*
 * Draws the recruiting summaries: three tables of figures by recruiter, and the candidate funnel
 * with a bar for each stage. The recruiter tables differ only in query, columns and texts and
 * share `SummaryTable`, with `figure` building their number columns. The funnel stands apart,
 * since its bars are measured against its own largest stage and a missing funnel is not treated as
 * a failure.
 */
import Box from '@mui/material/Box'
import { type UseQueryResult, useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { formatDuration, formatNumber } from '@/core/format'
import { Meter } from '@/core/ui/figures/BarList'
import { Section } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable, type DataTableProps } from '@/core/ui/table/DataTable'
import { type FunnelRow, funnelQuery, MissingFunnelError } from '../shared/funnelQuery'
import {
  availabilityQuery,
  performanceQuery,
  type RecruiterAvailability,
  type RecruiterPerformance,
  type TeamActivity,
  teamActivityQuery,
} from './widgetsApi'

/**
 * Asks for nothing but a `recruiter`, so it fits the rows of all three recruiter tables.
 */
const recruiterColumn: Column<{ recruiter: string }> = {
  label: 'Recruiter',
  cell: (row) => row.recruiter,
  sortBy: (row) => row.recruiter,
}

/**
 * Sorting uses the number from `of` and not the text from `show`, so 10 comes after 9 whatever the
 * format. The comma in `<Row,>` keeps TSX from reading the type parameter as a tag.
 */
const figure = <Row,>(
  label: string,
  of: (row: Row) => number | null | undefined,
  show: (value?: number | null) => ReactNode = formatNumber,
): Column<Row> => ({ label, numeric: true, cell: (row) => show(of(row)), sortBy: of })

/**
 * `rows` is left out because it is taken from the query's data.
 */
interface Props<Row> extends Omit<DataTableProps<Row>, 'rows' | 'query'> {
  title: string
  query: UseQueryResult<Row[]>
}

/**
 * `table` is spread last, so a caller can replace the page size or the failure words set here.
 */
const SummaryTable = <Row,>({ title, query, ...table }: Props<Row>) => (
  <Section title={title}>
    <DataTable rows={query.data} query={query} pageSize={25} failureWords="fixed" {...table} />
  </Section>
)

const activityColumns: Column<TeamActivity>[] = [
  recruiterColumn,
  figure('Interviews Scheduled', (row) => row.interviews_scheduled),
  figure('Candidates Added', (row) => row.candidates_added),
  figure('Feedback Logged', (row) => row.feedback_logged),
]

/**
 * The hook is called among the props, but still on every render and under no condition, as React
 * requires.
 */
export const TeamActivityOverview = () => (
  <SummaryTable
    title="Team Activity Overview (Last 7 Days)"
    label="Team activity"
    columns={activityColumns}
    query={useQuery(teamActivityQuery)}
    failureText="Failed to fetch team activity"
    emptyText="No team activity to show."
  />
)

/**
 * The ratio goes through `formatNumber` with its `fixed` option, unlike the plain counts.
 */
const performanceColumns: Column<RecruiterPerformance>[] = [
  recruiterColumn,
  figure('Candidates Per Week', (row) => row.candidates_per_week),
  figure('Avg Time to Schedule', (row) => row.avg_time_to_schedule, formatDuration),
  figure(
    'Interview-to-Offer Ratio',
    (row) => row.interview_to_offer_ratio,
    (ratio) => formatNumber(ratio, { fixed: true }),
  ),
]

export const RecruiterPerformanceMetrics = () => (
  <SummaryTable
    title="Recruiter Performance Metrics"
    label="Performance metrics"
    columns={performanceColumns}
    query={useQuery(performanceQuery)}
    failureText="Failed to fetch performance metrics"
    emptyText="No recruiter has candidates yet."
  />
)

/**
 * The percentage arrives ready from the back end and is not worked out from the slots. A missing
 * one reads `0%`.
 */
const availabilityColumns: Column<RecruiterAvailability>[] = [
  recruiterColumn,
  figure('Total Slots', (row) => row.total_slots),
  figure('Booked Slots', (row) => row.booked_slots),
  figure('Available Slots', (row) => row.available_slots),
  figure(
    '% Booked',
    (row) => row.percentage_booked,
    (percent) => `${percent ?? 0}%`,
  ),
]

export const RecruiterAvailabilityTracker = () => (
  <SummaryTable
    title="Recruiter Availability Tracker"
    label="Availability"
    columns={availabilityColumns}
    query={useQuery(availabilityQuery)}
    failureText="Failed to fetch availability summary"
    emptyText="Nobody has offered any slots yet."
  />
)

/**
 * Stages of 40, 20 and 10 candidates get bars of 1, 0.5 and 0.25. The caller passes at least 1 as
 * `largest`, so a funnel with no rows or only zeros does not lead to a division by zero.
 */
const funnelColumns = (largest: number): Column<FunnelRow>[] => [
  {
    label: 'Stage',
    width: '65%',
    cell: ({ stage, candidates }) => (
      <Box sx={{ display: 'grid', gap: 0.5 }}>
        {stage}
        <Meter share={candidates / largest} />
      </Box>
    ),
  },
  { label: 'Number of Candidates', numeric: true, cell: (row) => formatNumber(row.candidates) },
]

export function CandidateFunnelChart() {
  const funnel = useQuery(funnelQuery)
  // For this error the table gets no query, only the empty rows, and so has no failure to report.
  // Any other error still reaches it through `funnel`.
  const isMissing = funnel.error instanceof MissingFunnelError
  const rows = funnel.data ?? []
  return (
    <Section title="Candidate Funnel">
      <DataTable
        label="Candidate funnel"
        noCards
        columns={funnelColumns(Math.max(1, ...rows.map((row) => row.candidates)))}
        rows={rows}
        query={isMissing ? undefined : funnel}
        failureText="Failed to fetch funnel data"
        failureWords="fixed"
        emptyText="No candidates yet."
      />
    </Section>
  )
}
