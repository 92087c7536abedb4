/*
 * Shows the totals of the availability report and below them a card for each employee, one page at
 * a time. The totals come ready-made from the report's summary and are not added up from the rows,
 * so they do not depend on the page shown. A card's button hands the employee's id to the parent,
 * which decides how to show the details.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { NO_VALUE } from '@/core/format'
import { EmptyState } from '@/core/ui/EmptyState'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { Pager, usePaging } from '@/core/ui/table/Pager'
import type { AvailabilityReport, AvailabilityReportItem } from '../../shared/smartShiftRecords'
import { CountChips } from '../CountChips'

/**
 * The summary's type is taken from the report, so it may be absent here exactly when it may be
 * absent there.
 */
interface Props extends Pick<AvailabilityReport, 'summary'> {
  items: AvailabilityReportItem[]
  onDetails: (employeeId: number) => void
}

/**
 * A missing summary becomes an empty object, so the chips get undefined counts instead of the
 * render failing.
 */
export function ReportSummary({ summary = {}, items, onDetails }: Props) {
  // Only the 25 rows or fewer of the current page are rendered. The empty state below tests
  // `items`, the full list, and not the page.
  const { shown, paging } = usePaging(items, 25)
  // Each row has a `summary` of its own, renamed to `counts` so that it does not hide the one for
  // the whole report. The id is the React key of a card, so an employee should appear only once in
  // `items`.
  return (
    <Stack useFlexGap spacing={1.5}>
      <CountChips
        counts={[
          ['Employees', summary.employees],
          ['With availability', summary.with_availability, 'success'],
          ['Without availability', summary.without_availability, 'warning'],
          ['Overrides enabled', summary.availability_override_enabled, 'info'],
          ['Blocked days total', summary.blocked_days_total],
          ['Range days', summary.date_span_days],
        ]}
      />
      {shown.map(({ recruiter_id, name, email, availability_override, summary: counts = {} }) => (
        <SectionCard
          key={recruiter_id}
          title={name}
          description={email || NO_VALUE}
          actions={
            <Button size="small" onClick={() => onDetails(recruiter_id)}>
              View details
            </Button>
          }
        >
          <CountChips
            counts={[
              ['Rules', counts.rules_count],
              ['Exceptions', counts.exceptions_count],
              ['Leaves', counts.leave_count],
              ['Schedulable', counts.schedulable_days, 'success'],
              ['Blocked', counts.blocked_days, 'warning'],
            ]}
          >
            <StatusChip
              color={availability_override ? 'info' : 'default'}
              label={`Availability access: ${availability_override ? 'override ON' : 'default'}`}
            />
          </CountChips>
        </SectionCard>
      ))}
      {!items.length && <EmptyState>No report rows.</EmptyState>}
      <Pager {...paging} />
    </Stack>
  )
}
