/*
 * Puts together the statistics page of the recruiter named in the address. Three queries run one
 * after the other: metrics, then the activity chart, then the bookings, each enabled by the
 * success of the one before. The first failure among them fills a single alert, while sections
 * whose data has arrived stay visible. The profile and the goals report their outcomes through one
 * shared `useOutcome`, so the page shows them in one place.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useNavigate, useParams } from 'react-router'
import { formatDateTime } from '@/core/dates/formatDate'
import { humanizeCode, NO_VALUE, withWords } from '@/core/format'
import { BackIcon } from '@/core/ui/BackIcon'
import { Chart } from '@/core/ui/charts/Chart'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { type RecruiterBooking, recruiterBookingsQuery } from '../shared/recruiterBookings'
import { OutcomeAlert, useOutcome } from '../staff/useOutcome'
import { GoalsCard } from './GoalsCard'
import { RecruiterCard } from './RecruiterCard'
import { type AuditEntry, activityChartQuery, metricsQuery } from './recruiterStatsApi'

/**
 * A missing or empty status ends in `NO_VALUE` as long as `humanizeCode` gives an empty result for
 * it.
 */
const bookingColumns: Column<RecruiterBooking>[] = [
  { label: 'Candidate', cell: (row) => row.candidate_name },
  { label: 'Position', cell: (row) => row.position },
  { label: 'Date', noWrap: true, cell: (row) => row.date },
  { label: 'Start', cell: (row) => row.start_time },
  { label: 'End', cell: (row) => row.end_time },
  { label: 'Status', cell: (row) => humanizeCode(row.status) || NO_VALUE },
]

const auditColumns: Column<AuditEntry>[] = [
  { label: 'Action', cell: (row) => withWords(row.action) },
  { label: 'Timestamp', noWrap: true, cell: (row) => formatDateTime(row.timestamp) },
]

export function RecruiterStatsPage() {
  const { recruiterId = '' } = useParams()
  const navigate = useNavigate()
  const back = (
    <Button variant="outlined" startIcon={<BackIcon />} onClick={() => navigate(-1)}>
      Back to Dashboard
    </Button>
  )
  // The `key` remounts the statistics when the address changes to another recruiter. Without it,
  // the last outcome, an open question and half-typed goals would carry over to the next person.
  return (
    <StandalonePage>
      <WorkspacePageHero title="Recruiter Statistics" headerActions={back} maxWidth={1000} disableContentCard>
        <RecruiterStats key={recruiterId} recruiterId={recruiterId} />
      </WorkspacePageHero>
    </StandalonePage>
  )
}

function RecruiterStats({ recruiterId }: { recruiterId: string }) {
  const metrics = useQuery(metricsQuery(recruiterId))
  // `enabled` is spread over the shared query options, so the chart is not requested until the
  // metrics are there. If the metrics fail, neither the chart nor the bookings are asked for.
  const chart = useQuery({ ...activityChartQuery(recruiterId), enabled: metrics.isSuccess })
  const bookings = useQuery({ ...recruiterBookingsQuery(recruiterId), enabled: chart.isSuccess })
  // Searches in loading order, so a retry repeats the query that stopped the chain. When a failed
  // chart is fetched again with success, `bookings` becomes enabled and loads by itself.
  const failed = [metrics, chart, bookings].find(({ error }) => error)
  const { outcome, reporting } = useOutcome()

  // Sections test their own data and not a common loading flag, which is why a failed chart leaves
  // the profile, goals and audit log in place. The bookings card is left out for an empty list, so
  // its empty text is not needed. The loading rows follow the metrics alone.
  return (
    <Stack spacing={2}>
      <FailureAlert
        error={failed?.error}
        fallback="Failed to load recruiter stats."
        words="fixed"
        onRetry={failed?.refetch}
      />
      <OutcomeAlert outcome={outcome} />
      {metrics.isLoading && <LoadingRows label="Loading recruiter stats" />}
      {metrics.data && <RecruiterCard recruiterId={recruiterId} metrics={metrics.data} reporting={reporting} />}
      {chart.data && (
        <SectionCard title="14-Day Candidate Activity">
          <Chart
            kind="line"
            label="14-Day Candidate Activity"
            categoryLabel="Day"
            categories={chart.data.labels ?? []}
            series={[{ label: 'Candidates Processed', values: chart.data.counts ?? [] }]}
          />
        </SectionCard>
      )}
      {metrics.data && (
        <GoalsCard recruiterId={recruiterId} goals={metrics.data.performance_goals ?? []} reporting={reporting} />
      )}
      {Boolean(bookings.data?.length) && (
        <SectionCard title="Recent Bookings">
          <DataTable label="Recent bookings" columns={bookingColumns} rows={bookings.data} pageSize={10} emptyText="" />
        </SectionCard>
      )}
      {metrics.data && (
        <SectionCard title="Audit Log">
          <DataTable
            label="Audit log"
            columns={auditColumns}
            rows={metrics.data.audit_logs ?? []}
            pageSize={10}
            emptyText="No logs available."
            noCards
          />
        </SectionCard>
      )}
    </Stack>
  )
}
