/*
 * Shows one employee's time entries in a dialog, with chips, a table and downloads as CSV or PDF.
 * The chosen range and status form one set of parameters, used by both the query and the PDF
 * request. The CSV is instead built in the browser from the history already loaded. Each download
 * is an action of its own, with its own failure alert.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { DateRangeField } from '@/core/dates/DateRangeField'
import type { DateRange } from '@/core/dates/dateRange'
import { getBrowserTimezone } from '@/core/dates/zones'
import { saveFile } from '@/core/files/saveFile'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { Chips } from '@/core/ui/Chips'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { DataTable } from '@/core/ui/table/DataTable'
import type { ShownEmployee } from '../entries/entryEmployee'
import { unlessAll } from '../filters/timeFilters'
import { getTimeEntryHistoryPdf, type TimeEntryParams, timeEntryHistoryQuery } from '../shared/timeEntriesApi'
import type { TimeHistory } from '../shared/timeEntry'
import { historyStatusOptions } from '../shared/timeEntryChips'
import { weekPresets } from '../shared/weekPresets'
import { historyColumns } from './historyColumns'
import { historyCsvRows } from './historyCsv'
import { historyChips } from './historyStatistics'

export interface ShownHistory {
  employee: ShownEmployee
  /** The days that it opens on. */
  days: DateRange
}

interface Props extends ShownHistory {
  onClose: () => void
}

/**
 * "all" exists only in the select; unlessAll turns it into an absent parameter.
 */
const STATUS_OPTIONS = [{ value: 'all', label: 'All' }, ...historyStatusOptions]

/**
 * Without an employee id it fails before any request is made. Afterwards it refuses a file of zero
 * bytes or one whose content type names something else: "application/json" is refused,
 * "application/pdf" passes, and a missing header is accepted.
 */
async function fetchPdf(params: TimeEntryParams): Promise<Blob> {
  if (!params.recruiter_id) throw new UserError('Missing employee id for export.')
  const { data, headers } = await getTimeEntryHistoryPdf(params)
  const type = headers['content-type']
  if (!data.size || (type && !type.includes('pdf'))) throw new UserError('PDF export returned an empty file.')
  return data
}

export function TimeHistoryDialog({ employee, days, onClose }: Props) {
  // The days passed in only seed the state, so changing them later does not move the range of an
  // open dialog.
  const [range, setRange] = useState(days)
  const [status, setStatus] = useState('all')
  const params = { recruiter_id: employee.id, start_date: range.from, end_date: range.to, status: unlessAll(status) }
  // Without an employee id the query stays idle, which leaves the history undefined and both
  // downloads disabled.
  const query = useQuery({ ...timeEntryHistoryQuery(params), enabled: Boolean(employee.id) })
  // The query can keep its earlier data after a failed refetch. Dropping it here prevents old
  // chips and rows from standing beside the failure.
  const history = query.error ? undefined : query.data
  const fileName = `time_entries_${employee.name || 'employee'}`

  // The history is handed over at the click, while the range is taken from the current render. The
  // CSV code is imported only when it is needed.
  const csv = useAction({
    async mutationFn(loaded: TimeHistory) {
      const { saveCsv } = await import('@/core/files/csv')
      saveCsv(`${fileName}.csv`, historyCsvRows(employee.name, range, loaded), { newline: '\n' })
    },
  })
  const pdf = useAction({
    mutationFn: async () => saveFile(await fetchPdf(params), `${fileName}.pdf`),
    successText: 'PDF downloaded.',
  })
  // Being disabled during a fetch keeps the range and the loaded entries in step, so a CSV cannot
  // be labelled with a range whose entries are still on their way.
  const download = { variant: 'outlined', disabled: !history?.entries.length || query.isFetching } as const

  return (
    <DetailDialog
      title={employee.name ? `Time history · ${employee.name}` : 'Time history'}
      maxWidth="lg"
      onClose={onClose}
      notice={
        <>
          <FailureAlert of={csv} fallback="Unable to download CSV." words="fixed" />
          <FailureAlert of={pdf} fallback="Unable to download PDF." words="fixed" />
        </>
      }
      actions={
        <>
          <Button {...download} onClick={() => history && csv.run(history)}>
            Download CSV
          </Button>
          <Button {...download} loading={pdf.isPending} onClick={() => pdf.run()}>
            Download PDF
          </Button>
          <Button onClick={onClose}>Close</Button>
        </>
      }
    >
      <FilterBar>
        <DateRangeField value={range} onChange={setRange} presets={weekPresets} zone={getBrowserTimezone()} />
        <SelectField label="Status" options={STATUS_OPTIONS} value={status} onChange={setStatus} />
      </FilterBar>
      {history && <Chips chips={historyChips(history)} />}
      <DataTable
        label="Time history"
        columns={historyColumns}
        rows={history?.entries ?? []}
        query={query}
        failureText="Failed to load history."
        emptyText="No entries for this range."
      />
    </DetailDialog>
  )
}
