/*
 * Shows the anomaly report: filters on top, then figures, offenders and single events. The filters
 * and the chosen type together form one query, so a change of either asks the back end for another
 * report. All figures and tables read that one report, and the last one loaded stays on show while
 * the next is on its way or has failed.
 */
import HelpOutlined from '@mui/icons-material/HelpOutlined'
import LinearProgress from '@mui/material/LinearProgress'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { HelpDrawer } from '@/core/ui/dialogs/HelpDrawer'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { IconAction } from '@/core/ui/IconAction'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { DataTable } from '@/core/ui/table/DataTable'
import { RefreshButton } from '../filters/RefreshButton'
import { TimeFilterBar } from '../filters/TimeFilterBar'
import { paramsOf } from '../filters/timeFilters'
import { useTimeFilters } from '../filters/useTimeFilters'
import { AnomalyFigures } from './AnomalyFigures'
import { anomaliesQuery, anomalySignals } from './anomalies'
import { eventColumns, offenderColumns } from './anomalyColumns'
import { anomalyGuide } from './anomalyGuide'

const DAYS_BACK = 30
/**
 * The values are the request's words, not the flags: `device` rather than `device_new`. `any`
 * stands beside them and is sent like the others.
 */
const TYPE_OPTIONS = [
  { value: 'any', label: 'Any' },
  ...anomalySignals.map(({ type, label }) => ({ value: type, label })),
]

/**
 * The failure alert waits until fetching has ended, so it disappears during a retry and comes back
 * only if that fails too. The old figures and tables stay below it meanwhile.
 */
export function FraudAnomaliesPage() {
  const filters = useTimeFilters(DAYS_BACK)
  // Kept apart from the shared time filters, whose parameters do not include it; the query takes
  // it as a second argument.
  const [type, setType] = useState('any')
  const [isHelpOpen, setIsHelpOpen] = useState(false)
  // Dates, department, employee and type all enter the query's key, so each combination is cached
  // separately.
  const query = useQuery(anomaliesQuery(paramsOf(filters.value), type))
  // After a change of filters `query.data` is undefined until the new key has loaded, and remains
  // so if that fails. `useLastLoaded` bridges this with the previous report. Before the first
  // success `report` is undefined, hence the `?.` below.
  const report = useLastLoaded(query.data).data
  // `isFetching` is also true for a refresh of data already shown, so the bar appears then too.
  // When idle this is false, which React draws as nothing.
  const progress = query.isFetching && <LinearProgress aria-label="Loading anomalies" sx={{ width: 96 }} />

  return (
    <Stack spacing={2}>
      <SectionCard
        title="Fraud / Anomalies"
        actions={
          <>
            <IconAction label="help" hint="How this works" onClick={() => setIsHelpOpen(true)}>
              <HelpOutlined />
            </IconAction>
            <RefreshButton query={query} busyLabel="Loading…" />
          </>
        }
      >
        <TimeFilterBar
          filters={filters}
          before={<SelectField label="Anomaly type" options={TYPE_OPTIONS} value={type} onChange={setType} />}
        />
      </SectionCard>
      <FailureAlert
        error={!query.isFetching && query.error}
        fallback="Failed to load anomalies."
        onRetry={query.refetch}
      />
      <AnomalyFigures summary={report?.summary} />
      <SectionCard title="Top offenders" actions={progress}>
        <DataTable
          label="Top offenders"
          columns={offenderColumns}
          rows={report?.offenders}
          rowKey={(row) => row.recruiter_id}
          emptyText="No anomalies found for this range."
        />
      </SectionCard>
      <SectionCard title="Anomaly events" actions={progress}>
        <DataTable
          label="Anomaly events"
          columns={eventColumns}
          rows={report?.events}
          emptyText="No events in this range."
        />
      </SectionCard>
      <HelpDrawer
        open={isHelpOpen}
        title="Help: Understanding Fraud & Anomalies"
        sections={anomalyGuide}
        onClose={() => setIsHelpOpen(false)}
      />
    </Stack>
  )
}
