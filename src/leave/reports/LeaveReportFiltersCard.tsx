/*
 * Draws the controls that decide which leave report is loaded or exported. The report type picks
 * an entry of `leaveReportTypes`, and that entry says which further selects, chips and buttons
 * appear. Each change goes into the filters owned by `reports`; nothing is loaded from here until
 * Refresh or an export button is pressed. The carryover button merely calls back to the parent,
 * which asks for confirmation.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { FigureChips } from '@/analytics/shared/Chips'
import { DateField } from '@/core/dates/DateField'
import { DateRangeField } from '@/core/dates/DateRangeField'
import { type Option, optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StaffFilter } from '@/manager/shared/StaffFilter'
import { leaveTypeOptions } from '../shared/leaveTypeOptions'
import type { LeaveReportType } from './leaveReportsApi'
import { type LeaveReportFilters, withReportType } from './reportFilters'
import { leaveReportTypes, type ReportSelect } from './reportTypes'
import type { LeaveReports } from './useLeaveReports'
import { useRunOptions } from './useRunOptions'

/**
 * `Object.entries` widens the keys to plain strings, hence the cast. The menu follows the order of
 * `leaveReportTypes`.
 */
const TYPES = Object.entries(leaveReportTypes).map(([value, { label }]) => ({ value: value as LeaveReportType, label }))

/**
 * Partial because a name may have no entry: `department_id` is drawn separately, and `run_id`
 * exists only for reports that list the rows of a run.
 */
type Selects = Partial<Record<ReportSelect, { label: string; options: readonly Option[] }>>

/**
 * Filter values are strings, even for yes and no. The empty string stands for no restriction;
 * `include_cancelled` has no such choice, so it is either 'false' or 'true'.
 */
const FIXED_SELECTS: Selects = {
  leave_type: { label: 'Leave type', options: [{ value: '', label: 'All leave types' }, ...leaveTypeOptions] },
  trigger_type: {
    label: 'Trigger type',
    options: optionsOf({ '': 'All trigger types', manual: 'Manual', scheduled: 'Scheduled' }),
  },
  skipped: {
    label: 'Row result',
    options: optionsOf({ '': 'Posted and skipped', false: 'Posted only', true: 'Skipped only' }),
  },
  paid: { label: 'Paid', options: optionsOf({ '': 'Paid and unpaid', true: 'Paid only', false: 'Unpaid only' }) },
  payroll_ready: {
    label: 'Payroll readiness',
    options: optionsOf({ '': 'Any payroll readiness', true: 'Ready for payroll', false: 'Not payroll-ready' }),
  },
  include_cancelled: {
    label: 'Cancelled rows',
    options: optionsOf({ false: 'Exclude cancelled', true: 'Include cancelled' }),
  },
}

interface Props {
  reports: LeaveReports
  /** Absent for those who may not apply a carryover. */
  onApplyCarryover?: () => void
}

export function LeaveReportFiltersCard(props: Props) {
  const { filters, setFilters } = props.reports
  const kind = leaveReportTypes[filters.report_type]
  const runs = useRunOptions()
  // Merges into the filters of this render, so two calls within one event would lose the first
  // change. Fields that belong together, such as both ends of the date range, must go in one call.
  // A new report type goes through `withReportType` instead.
  const change = (changes: Partial<LeaveReportFilters>) => setFilters({ ...filters, ...changes })
  // These two depend on the report type: the statuses come from its entry, and the runs from the
  // list named by `rowsOf`. Without `rowsOf`, `run_id` is undefined and gets no select.
  const selects: Selects = {
    ...FIXED_SELECTS,
    status: { label: 'Status', options: kind.statuses ?? [] },
    run_id: kind.rowsOf && runs[kind.rowsOf],
  }

  // Turns one name from `kind.selects` into its control. `department_id` brings the employee
  // choice along, since both live in one component. A name without an entry renders nothing.
  function selectOf(name: ReportSelect) {
    if (name === 'department_id') return <StaffSelects key={name} filters={filters} onChange={change} />
    const select = selects[name]
    return (
      select && (
        <SelectField key={name} {...select} value={filters[name]} onChange={(value) => change({ [name]: value })} />
      )
    )
  }

  // The chip styles let long labels, such as a report's description, wrap instead of being cut
  // off.
  return (
    <SectionCard
      sx={{ '& .MuiChip-root': { height: 'auto', minHeight: 24 }, '& .MuiChip-label': { whiteSpace: 'normal' } }}
      title="Report filters"
      description="Choose the accounting view and employee slice. Reports are read-only and do not finalize payroll."
    >
      {runs.hasFailed && (
        <Alert
          severity="warning"
          variant="outlined"
          action={
            <Button color="inherit" size="small" onClick={runs.retry}>
              Try again
            </Button>
          }
        >
          Unable to load all report filter metadata. Reports can still run with default scope.
        </Alert>
      )}
      <FilterBar actions={<ReportButtons {...props} />}>
        <SelectField
          label="Report type"
          options={TYPES}
          value={filters.report_type}
          onChange={(type) => setFilters(withReportType(filters, type))}
        />
        <DateRangeField
          value={{ from: filters.start_date, to: filters.end_date }}
          onChange={({ from, to }) => change({ start_date: from, end_date: to })}
        />
        <DateField
          size="small"
          label="As of"
          value={filters.as_of_date}
          onChange={({ target }) => change({ as_of_date: target.value })}
        />
      </FilterBar>
      <FilterBar>{kind.selects.map(selectOf)}</FilterBar>
      <FigureChips
        items={[
          [kind.label, 'primary'],
          kind.description,
          kind.sourceChip ?? false,
          kind.hasPdf ? ['PDF summary available', 'info'] : 'CSV export only in V1',
          'Read-only',
        ]}
      />
    </SectionCard>
  )
}

interface StaffProps {
  filters: LeaveReportFilters
  onChange: (changes: Partial<LeaveReportFilters>) => void
}

/**
 * Translates between the string filters and the numeric ids of `StaffFilter`. An empty string
 * becomes 0 and then null, '3' becomes 3, and on the way back null becomes an empty string. The
 * employee's id is kept under `recruiter_id`.
 */
const StaffSelects = ({ filters, onChange }: StaffProps) => (
  <StaffFilter
    includeArchived
    value={{ departmentId: Number(filters.department_id) || null, employeeId: Number(filters.recruiter_id) || null }}
    onChange={({ departmentId, employeeId }) =>
      onChange({ department_id: String(departmentId ?? ''), recruiter_id: String(employeeId ?? '') })
    }
  />
)

/**
 * Both exports send the filters as they are chosen now, which may differ from the report on screen
 * until Refresh is pressed. Applying a carryover needs the callback, the preview as chosen type,
 * and `canApply`.
 */
function ReportButtons({ reports: { filters, isLoading, canApply, refresh, csv, pdf }, onApplyCarryover }: Props) {
  return (
    <>
      <Button variant="outlined" disabled={isLoading} onClick={refresh}>
        {isLoading ? 'Loading...' : 'Refresh'}
      </Button>
      {onApplyCarryover && filters.report_type === 'carryover_preview' && (
        <Button variant="outlined" color="success" disabled={!canApply} onClick={onApplyCarryover}>
          Apply Carryover
        </Button>
      )}
      <Button variant="contained" disabled={isLoading || csv.isPending} onClick={() => csv.run(filters)}>
        {csv.isPending ? 'Exporting...' : 'Download CSV'}
      </Button>
      {leaveReportTypes[filters.report_type].hasPdf && (
        <Button variant="outlined" disabled={isLoading || pdf.isPending} onClick={() => pdf.run(filters)}>
          {pdf.isPending ? 'Exporting...' : 'PDF'}
        </Button>
      )}
    </>
  )
}
