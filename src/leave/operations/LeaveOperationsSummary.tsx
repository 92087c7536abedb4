/*
 * Shows five leave counts from the report as metric cards, with a button that hands over to the
 * caller for the details. It holds no state and loads nothing.
 */
import Button from '@mui/material/Button'
import type { LeaveReadiness } from '@/analytics/shared/workforce'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type LeaveMetric, LeaveMetricCards } from '../insights/LeaveMetricCards'

/**
 * Each entry is a label, the summary field to read and a tone; the tone must be a key that the
 * back end's tones know.
 */
const ITEMS: LeaveMetric[] = [
  ['Pending actions', 'pending_leave_requests', 'warning'],
  ['Booking conflicts', 'booking_conflict_count', 'danger'],
  ['Availability exceptions', 'availability_still_open_count', 'warning'],
  ['Blocked availability', 'blocked_availability_count', 'info'],
  ['Payroll blockers', 'leave_blockers_count', 'danger'],
]

interface Props {
  readiness: LeaveReadiness
  onOpenOperations: () => void
}

export const LeaveOperationsSummary = ({ readiness, onOpenOperations }: Props) => (
  <SectionCard
    title="Operations summary"
    description="Compact action counts. Open Leave Operations for row-level review."
    actions={
      <Button variant="outlined" onClick={onOpenOperations}>
        Open Leave Operations
      </Button>
    }
  >
    <LeaveMetricCards readiness={readiness} metrics={ITEMS} min={170} />
  </SectionCard>
)
