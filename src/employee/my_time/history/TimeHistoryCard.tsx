/*
 * Lets an employee filter past time entries by date range and status, see the totals and rows for
 * that filter, and download them as CSV. TimeHistory holds only the chosen range and status; one
 * params object built from them feeds both the query and the download, so table and file ask for
 * the same selection. An incomplete range stops both. A click on an open record goes out through
 * onChoose, and the card itself keeps no trace of the choice.
 */
import Download from '@mui/icons-material/Download'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { memo, useMemo, useState } from 'react'
import { DateRangeField } from '@/core/dates/DateRangeField'
import { type DateRange, isCompleteRange, period } from '@/core/dates/dateRange'
import { saveFile } from '@/core/files/saveFile'
import { useAction } from '@/core/http/useAction'
import { SelectField } from '@/core/ui/form/SelectField'
import { HelpLabel } from '@/core/ui/HelpLabel'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { DataTable } from '@/core/ui/table/DataTable'
import type { TimeHistorySummary } from '@/time/shared/timeEntry'
import { historyStatusOptions } from '@/time/shared/timeEntryChips'
import { weekPresets } from '@/time/shared/weekPresets'
import type { ShiftChoice } from '../clock/useCurrentShift'
import { getMyTimeHistoryCsv, myTimeHistoryQuery } from '../timeClockApi'
import { choiceOf, historyColumns } from './historyColumns'

/**
 * 'all' exists only in the select: TimeHistory turns it into undefined before it asks for
 * anything.
 */
const STATUS_OPTIONS = [{ value: 'all', label: 'All' }, ...historyStatusOptions]

/** Only the rows whose date is a button can be chosen. */
const cardSx = { '& tr.clickable:not(:has(button))': { cursor: 'auto' } }

/**
 * Gets the summary spread into props. Missing figures read as 0, and 0 keeps the neutral colour:
 * overtime_hours of 1.5 gives a warning chip, 0 or null a default one.
 */
function PeriodTotals(totals: TimeHistorySummary) {
  const { hours_worked, overtime_hours, break_minutes, missed_breaks } = totals
  return (
    <Row>
      <StatusChip color="primary" label={`Hours: ${hours_worked ?? 0}`} />
      <StatusChip color={overtime_hours ? 'warning' : 'default'} label={`Overtime: ${overtime_hours ?? 0}`} />
      <StatusChip label={`Break minutes: ${break_minutes ?? 0}`} />
      <StatusChip color={missed_breaks ? 'error' : 'default'} label={`Missed breaks: ${missed_breaks ?? 0}`} />
    </Row>
  )
}

interface Props {
  /** "yyyy-MM-dd": the card shows it until another range is chosen, also on a page that lay open overnight. */
  today: string
  /** For records that name no zone of their own. */
  zone?: string | null
  /** Makes a record that is still open the page's current shift. */
  onChoose: (choice: ShiftChoice) => void
}

function TimeHistory({ today, zone, onChoose }: Props) {
  // Stays undefined until the user picks a range, so the default is worked out from `today` on
  // each render and follows a changed prop. The default put into the state would stay at the first
  // day.
  const [chosenRange, setRange] = useState<DateRange>()
  const range = chosenRange ?? period('day')(today)
  const [status, setStatus] = useState('all')
  const params = { start_date: range.from, end_date: range.to, status: status === 'all' ? undefined : status }
  // While the picker holds only half a range nothing is asked for; the download button is disabled
  // by the same test.
  const history = useQuery({ ...myTimeHistoryQuery(params), enabled: isCompleteRange(range) })
  // The cells close over zone and onChoose, so the columns are rebuilt when either changes. A
  // caller that passes a new onChoose on each render defeats this memo and the one around the
  // whole card.
  const columns = useMemo(() => historyColumns(zone, onChoose), [zone, onChoose])
  // Uses the filter as it stands when the button is pressed, and saves only once the CSV has
  // arrived. The file name carries the range but not the status, so two downloads of one range
  // with different statuses share a name.
  const download = useAction({
    mutationFn: async () => saveFile(await getMyTimeHistoryCsv(params), `time_history_${range.from}_${range.to}.csv`),
    failureText: 'Unable to download CSV.',
  })

  return (
    <SectionCard sx={cardSx} title={<HelpLabel label="Time history" help="View past shifts, breaks, and approvals." />}>
      <FilterBar
        actions={
          <Button
            variant="outlined"
            startIcon={<Download />}
            disabled={!isCompleteRange(range)}
            loading={download.isPending}
            onClick={() => download.run()}
            sx={{ minHeight: 40 }}
          >
            Download CSV
          </Button>
        }
      >
        <DateRangeField value={range} onChange={setRange} presets={weekPresets} />
        <SelectField label="Status" options={STATUS_OPTIONS} value={status} onChange={setStatus} />
      </FilterBar>
      {history.data && <PeriodTotals {...history.data.summary} />}
      <DataTable
        label="Time history"
        columns={columns}
        rows={history.data?.entries}
        query={history}
        failureText="Failed to load time history."
        emptyText="No shifts found for this range."
        onRowClick={(entry) => {
          // The table reports clicks on closed records too; for those choiceOf gives undefined and
          // nothing happens.
          const choice = choiceOf(entry)
          if (choice) onChoose(choice)
        }}
      />
    </SectionCard>
  )
}

/** Left alone by the page's ticks and polls. */
export const TimeHistoryCard = memo(TimeHistory)
