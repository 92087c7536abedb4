/*
 * Shows how far the leave in a range is ready for payroll. The tab owns neither filters nor data:
 * both come in through its props, go to the filter card, and the leave_readiness part of the
 * loaded report is spread into Readiness. That component draws the totals and four lists, by
 * period, by blocker, by department and by employee. The small helpers at the top keep hours,
 * codes and readiness chips worded alike in all of them.
 */
import Alert from '@mui/material/Alert'
import Stack from '@mui/material/Stack'
import { humanizeCode } from '@/core/format'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { Pager, usePaging } from '@/core/ui/table/Pager'
import { leaveName } from '@/leave/shared/leaveTypes'
import { Stats } from '../common/Stats'
import { hours } from '../shared/analyticsFormats'
import type { ChipText } from '../shared/Chips'
import { WorkforceFiltersCard } from '../shared/WorkforceFiltersCard'
import type { LeaveCounts, LeaveReadiness, Workforce, WorkforceFilters } from '../shared/workforce'
import { departmentOf, PersonRows } from './PersonRows'

/**
 * The caller holds the filters and the query, so whatever it shows beside this tab can share the
 * same selection. onChange takes only the changed fields, not a full set of filters.
 */
interface Props {
  filters: WorkforceFilters
  onChange: (changes: Partial<WorkforceFilters>) => void
  workforce: Workforce
}

/**
 * A reason that is not listed here still gets a chip, in the default color, so a new code from the
 * back end needs no change to be visible.
 */
const REASON_TONES: Record<string, StatusColor> = { finalization_blocker: 'error', pending_review: 'warning' }

/**
 * Turns a code into a readable title, for instance pending_review into "Pending Review".
 */
const inWords = (code: unknown) => humanizeCode(code, { titleCase: true })
/**
 * Paid and unpaid hours are added before formatting: 6 paid and 2 unpaid are shown as 8 hours. A
 * missing part counts as 0, so one known figure is enough for a total.
 */
const allHours = (row: LeaveCounts) => hours((row.paid_leave_hours ?? 0) + (row.unpaid_leave_hours ?? 0))
/**
 * Shared by the trend and the department list, so both use the same words for the same two counts.
 */
const readinessChips = (row: LeaveCounts) => [
  `Ready for payroll ${row.payroll_ready ?? 0}`,
  `Estimated for review ${row.preview_only ?? 0}`,
]

export function LeaveReadinessTab(props: Props) {
  // Stays empty until the first report has loaded; the filters and the notice are shown
  // regardless.
  const { data } = props.workforce
  // The props are spread first and the card's own texts follow, so the texts win should a caller
  // ever pass fields of the same name. If the report has no leave_readiness, the spread adds
  // nothing and Readiness falls back to its defaults.
  return (
    <Stack spacing={2}>
      <WorkforceFiltersCard
        {...props}
        title="Leave Readiness Filters"
        description="Review leave impact, payroll-prep status, and blockers using the same workforce analytics filters."
        refreshLabel="Refresh readiness"
      />
      <Alert severity="info">
        This is an operational payroll-readiness view for managers and payroll admins. Finalized payroll still uses only
        payroll-ready leave and existing payroll rules; preview-only and estimated items are shown so they can be
        reviewed before payroll closes.
      </Alert>
      {data && <Readiness {...data.leave_readiness} />}
    </Stack>
  )
}

/**
 * The defaults stand in only for lists that are undefined. A list given as null would pass through
 * and break the paging or the slices below, so the report has to leave out what it does not have.
 * The summary has no default and is read with optional access instead.
 */
function Readiness({
  summary,
  trend = [],
  blockers = [],
  department_breakdown = [],
  employee_attention = [],
}: LeaveReadiness) {
  // Each list has its own pager, so leafing through the blockers does not move the trend.
  const periods = usePaging(trend, 10)
  const blocking = usePaging(blockers, 10)
  // The trend and the blockers can be paged through in full, ten at a time, while departments and
  // employees stop at the first twelve in the report's order. Red marks what stands in payroll's
  // way: a period or department with at least one blocked leave, and every entry in the blocker
  // list. A blocker without a warning message of its own is explained by the overlap text, the
  // usual cause.
  return (
    <>
      <SectionCard
        title="Leave & Payroll Readiness"
        description="Current leave volume, payroll-ready hours, preview-only records, and blockers in the selected window."
      >
        <Stats
          items={[
            ['Pending Leave', summary?.pending_leave_requests, 'Needs manager review'],
            ['Approved Leave', summary?.approved_leave_requests, 'Approved in this range'],
            ['Payroll-Ready', summary?.payroll_ready_leave_requests, 'Confirmed for payroll input'],
            [
              'Preview-Only / Estimated',
              summary?.preview_only_estimated_leave_requests,
              'Visible for review, not finalized payroll truth',
            ],
            ['Paid Leave Hours', hours(summary?.paid_leave_hours)],
            ['Unpaid Leave Hours', hours(summary?.unpaid_leave_hours)],
            ['Leave Blockers', summary?.leave_blockers_count, 'Blocks finalization when present'],
            ['Cancelled Leave', summary?.cancelled_leave_count],
          ]}
        />
      </SectionCard>
      <AutoGrid min={420}>
        <SectionCard title="Leave Trend" description="Leave readiness by selected day/week/month grouping.">
          <PersonRows
            emptyText="No leave requests in this range."
            rows={periods.shown.map((row) => ({
              name: row.bucket,
              figure: <StatusChip color={row.blocked ? 'error' : 'primary'} label={`${row.approved ?? 0} approved`} />,
              chips: [
                `Pending ${row.pending ?? 0}`,
                ...readinessChips(row),
                `Paid ${hours(row.paid_leave_hours)}`,
                `Unpaid ${hours(row.unpaid_leave_hours)}`,
              ],
            }))}
          />
          <Pager {...periods.paging} />
        </SectionCard>
        <SectionCard
          title="Payroll Readiness Blockers"
          description="Leave records that require payroll attention before finalization, usually because payroll-ready leave overlaps worked time."
        >
          <PersonRows
            emptyText="No leave finalization blockers in this range."
            rows={blocking.shown.map((row) => ({
              name: row.employee_name || 'Unknown employee',
              figure: <StatusChip color="error" label={inWords(row.reason_code)} />,
              caption: (
                <>
                  {row.warning?.message || 'Leave overlaps worked time.'}
                  <br />
                  {`${departmentOf(row)} · ${leaveName(row)} · ${hours(row.computed_hours)}`}
                </>
              ),
            }))}
          />
          <Pager {...blocking.paging} />
        </SectionCard>
        <SectionCard title="Department Leave Breakdown" description="Leave hours and readiness signals by department.">
          <PersonRows
            emptyText="No department leave data in this range."
            rows={department_breakdown.slice(0, 12).map((row) => ({
              name: departmentOf(row),
              figure: allHours(row),
              chips: [
                `Pending ${row.pending ?? 0}`,
                [`Blocked ${row.blocked ?? 0}`, row.blocked ? 'error' : 'default'],
                ...readinessChips(row),
              ],
            }))}
          />
        </SectionCard>
        <SectionCard
          title="Employee Attention List"
          description="Employees with pending, estimated, preview-only, or blocked leave that may need manager or payroll review."
        >
          <PersonRows
            emptyText="No employee leave attention items in this range."
            rows={employee_attention.slice(0, 12).map((row) => ({
              name: row.employee || 'Unknown employee',
              figure: allHours(row),
              caption: departmentOf(row),
              chips: row.attention_reasons?.map((code): ChipText => [inWords(code), REASON_TONES[code] ?? 'default']),
            }))}
          />
        </SectionCard>
      </AutoGrid>
    </>
  )
}
