/*
 * Lets a manager choose a date range and region, generate a payroll expense report and download
 * it. Two filters are kept apart: the one on screen and the one last asked for. Changing a field
 * alters just the first; pressing the generate button copies it to the second, which drives the
 * query. Figures and downloads are offered only while the two agree, so what is shown always
 * belongs to the filter in view.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { memo, useState } from 'react'
import { DateField } from '@/core/dates/DateField'
import { type DateRange, isCompleteRange, period } from '@/core/dates/dateRange'
import { formatLocalDate } from '@/core/dates/timezoneUtils'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { say } from '../common/say'
import { ExpenseTotals } from './ExpenseTotals'
import {
  downloadExpenseReportCsv,
  downloadExpenseReportJson,
  type ExportFilter,
  expenseReportQuery,
} from './exportsApi'

/**
 * Each entry is a function of today's date rather than a fixed range, so a page left open past the
 * end of a quarter still gets the right one at the next choice.
 */
const RANGES = {
  this_quarter: period('quarter'),
  last_quarter: period('quarter', -1),
  this_year: period('year'),
  last_year: period('year', -1),
}
/**
 * 'custom' has no entry in RANGES, which is why rangeOf does not accept it.
 */
type ExpenseRangePreset = keyof typeof RANGES | 'custom'

const PRESETS = optionsOf<ExpenseRangePreset>({
  this_quarter: 'This quarter',
  last_quarter: 'Last quarter',
  this_year: 'This year',
  last_year: 'Last year',
  custom: 'Custom',
})
const REGIONS = optionsOf<string>({ all: 'All', us: 'US', ca: 'CA', qc: 'QC' })

/**
 * Today is taken as a local calendar date.
 */
const rangeOf = (preset: keyof typeof RANGES) => RANGES[preset](formatLocalDate(new Date()))

interface Props {
  departmentId: number | null
}

/**
 * The department is set outside this section. Changing it makes the filter differ from the one
 * asked for, so the figures disappear until the report is generated again.
 */
export const ExpenseReportSection = memo(function ExpenseReportSection({ departmentId }: Props) {
  return (
    <FoldedSection title="Company Payroll Reports">
      <Muted>
        Company-level payroll expense totals from finalized payroll only (gross, employer taxes, employer benefits, and
        withholding totals) for a date range. A payroll belongs to the range in which its period ends.
      </Muted>
      {departmentId && <Alert severity="info">Department filter is active and will be applied to this report.</Alert>}
      <ExpenseReport departmentId={departmentId} />
    </FoldedSection>
  )
})

function ExpenseReport({ departmentId }: Props) {
  const [preset, setPreset] = useState<ExpenseRangePreset>('this_year')
  // Must name the same preset as the line above, or the dates and the select would disagree at the
  // start. The function form computes the range once, on mounting.
  const [range, setRange] = useState(() => rangeOf('this_year'))
  const [region, setRegion] = useState('all')
  // The filter of the last request, null until the first press.
  const [asked, setAsked] = useState<ExportFilter | null>(null)
  const report = useQuery(expenseReportQuery(asked))
  const csv = useAction({ mutationFn: downloadExpenseReportCsv })
  const filter = { start_date: range.from, end_date: range.to, region, department_id: departmentId }
  // The filter is a new object at every drawing, so it is compared by content. That works because
  // both sides come from the same literal and so have the same key order; the initial null matches
  // no filter.
  const isCurrent = JSON.stringify(asked) === JSON.stringify(filter)
  // After a failed refetch the query still holds its earlier data, so the error has to be tested
  // as well to hide those figures.
  const shown = isCurrent && !report.error && report.data
  // Blocked during a refetch too, as the figures may be about to change. The JSON file is made
  // from the report on screen, while the CSV is requested anew with the same filter.
  const cannotDownload = !shown || report.isFetching

  // Choosing 'custom' leaves the dates as they are, as a starting point for editing.
  function choosePreset(next: ExpenseRangePreset) {
    setPreset(next)
    if (next !== 'custom') setRange(rangeOf(next))
  }

  // Any edit of a date turns the preset to 'custom'. The other date stays: a new end date under
  // 'this_year' keeps the first day of the year.
  function editRange(changes: Partial<DateRange>) {
    setPreset('custom')
    setRange({ ...range, ...changes })
  }

  // The range is checked first, so an incomplete one never becomes the filter asked for. Setting
  // an equal filter again would start no new request, which is why a repeated press refetches
  // instead.
  function generate() {
    if (!isCompleteRange(range)) say('Select a start and end date.', 'warning')
    else if (isCurrent) void report.refetch()
    else setAsked(filter)
  }

  return (
    <>
      <FilterBar>
        <SelectField label="Range" options={PRESETS} value={preset} onChange={choosePreset} />
        <DateField label="Start date" value={range.from} onChange={({ target }) => editRange({ from: target.value })} />
        <DateField label="End date" value={range.to} onChange={({ target }) => editRange({ to: target.value })} />
        <SelectField label="Region" options={REGIONS} value={region} onChange={setRegion} />
      </FilterBar>
      <Row>
        <Button variant="contained" loading={report.isFetching} onClick={generate}>
          Generate report
        </Button>
        <Button
          variant="outlined"
          disabled={cannotDownload}
          onClick={() => shown && downloadExpenseReportJson(shown, filter)}
        >
          Download JSON
        </Button>
        <Button variant="outlined" disabled={cannotDownload || csv.isPending} onClick={() => csv.run(filter)}>
          Download CSV
        </Button>
      </Row>
      <FailureAlert of={report} fallback="Failed to generate expense report." words="fixed" />
      <FailureAlert of={csv} fallback="Failed to download the expense report." />
      {shown && <ExpenseTotals report={shown} />}
      {report.data && !isCurrent && (
        <Muted>The filters have changed. Generate the report again to see their figures.</Muted>
      )}
    </>
  )
}
