/*
 * Lays out the operations dashboard from one readiness report: figures on top, then a queue of the
 * most urgent groups across kinds, then one card for each entry of OPERATION_QUEUES. Rows become
 * groups through groupLeaveOperationItems, and FirstGroups cuts both kinds of list short.
 * TargetButton decides by target and user rights whether an action links to another page, calls
 * onOpenRequests with filters, or is left out.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { memo, type ReactNode } from 'react'
import { Link } from 'react-router'
import type { LeaveReadiness } from '@/analytics/shared/workforce'
import { EmptyState } from '@/core/ui/EmptyState'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { ifAny, StatusChip } from '@/core/ui/StatusChip'
import { managerViewPath } from '@/manager/shared/managerViews'
import { summaryFigure } from '../insights/insightFigures'
import { kitTone } from '../insights/insightLooks'
import { type LeaveMetric, LeaveMetricCards } from '../insights/LeaveMetricCards'
import { useLeaveRights } from '../page/leaveRights'
import type { LeaveRequestFilters } from '../requests/leaveRequestFilters'
import { LeaveOperationGroupCard } from './LeaveOperationGroupCard'
import { attentionQueueRows, groupLeaveOperationItems, type LeaveOperationGroup } from './operationGroups'
import { OPERATION_QUEUES, type OperationQueue } from './operationQueues'

/**
 * The fourth element is a short hint that is shown with the figure.
 */
const METRICS: LeaveMetric[] = [
  ['Pending leave', 'pending_leave_requests', 'warning', 'Needs decision'],
  ['Ready for payroll', 'payroll_ready_leave_requests', 'success', 'Confirmed hours'],
  ['Estimated review', 'preview_only_estimated_leave_requests', 'purple', 'Needs confirmation'],
  ['Availability open', 'availability_still_open_count', 'warning', 'Review slots'],
  ['Booking conflicts', 'booking_conflict_count', 'danger', 'Hard stop'],
  ['Blocked rows', 'blocked_availability_count', 'info', 'Availability'],
]

/**
 * The keys are targets, except for "slots", which TargetButton puts in place of "availability" for
 * users who may not set hours. "leave" has no entry on purpose of the lookup: a target that is not
 * found here opens the list of requests.
 */
const OTHER_PAGES: Record<string, { label: string; to: string }> = {
  availability: { label: 'Review availability', to: '/manager/employee-availability' },
  slots: { label: 'Review availability', to: managerViewPath('available-slots') },
  payroll: { label: 'Open payroll', to: managerViewPath('payroll') },
}

interface Props {
  readiness: LeaveReadiness
  onOpenRequests: (filters: Partial<LeaveRequestFilters>) => void
}

/**
 * The target is a plain string because a group may take it from its row. A whole queue can be
 * spread into these props, which then use only its target and requests.
 */
interface TargetProps extends Pick<Props, 'onOpenRequests'> {
  target: string
  requests?: Partial<LeaveRequestFilters>
}

/** Leads to where the work is done. */
function TargetButton({ target, requests = {}, onOpenRequests }: TargetProps) {
  // The rights come from a hook, so it must stay above the early return.
  const { canOpenPayroll, canSetHours } = useLeaveRights()
  // Without the right to open payroll there is no button at all, not a disabled one.
  if (target === 'payroll' && !canOpenPayroll) return null
  // For a supervisor, who may not set hours, "availability" becomes "slots" and leads to the
  // available slots. The result can be undefined at run time, although the Record type does not
  // say so, and the next line depends on that.
  const page = OTHER_PAGES[target === 'availability' && !canSetHours ? 'slots' : target]
  return page ? (
    <Button size="small" variant="outlined" component={Link} to={page.to}>
      {page.label}
    </Button>
  ) : (
    <Button size="small" variant="outlined" onClick={() => onOpenRequests(requests)}>
      Open leave requests
    </Button>
  )
}

/**
 * Without actionOf the cards get no action of their own, as in the queue cards, which have one
 * action for the whole queue.
 */
interface FirstProps {
  groups: LeaveOperationGroup[]
  count: number
  actionOf?: (group: LeaveOperationGroup) => ReactNode
}

/** The first groups, and how many there are besides. */
const FirstGroups = ({ groups, count, actionOf }: FirstProps) => (
  <>
    {groups.slice(0, count).map((group) => (
      <LeaveOperationGroupCard key={group.key} group={group} action={actionOf?.(group)} />
    ))}
    {groups.length > count && <Muted>and {groups.length - count} more</Muted>}
  </>
)

/**
 * The rows arrive with type, label, tone, target and priority already set by attentionQueueRows,
 * so the grouping needs no defaults here.
 */
function PriorityLeaveOperationsList({ readiness, onOpenRequests }: Props) {
  const groups = groupLeaveOperationItems(attentionQueueRows(readiness))
  // The role "note" replaces the Alert's default role "alert", which screen readers would announce
  // as urgent.
  if (!groups.length)
    return (
      <Alert role="note" severity="success" variant="outlined">
        No high-priority leave operations in this selected range.
      </Alert>
    )
  // Each action narrows the requests to the group's employee. The id is read as recruiter_id
  // first, then employee_id, and is null if the first row has neither.
  return (
    <FirstGroups
      groups={groups}
      count={8}
      actionOf={({ target, representative: { recruiter_id, employee_id } }) => (
        <TargetButton
          target={target}
          requests={{ employeeId: recruiter_id || employee_id || null }}
          onOpenRequests={onOpenRequests}
        />
      )}
    />
  )
}

/**
 * The action is built by the parent, so the card needs to know nothing of rights or navigation.
 */
interface QueueProps {
  queue: OperationQueue
  readiness: LeaveReadiness
  action: ReactNode
}

/**
 * The chip shows the summary's figure while the groups come from the list, so the two can differ:
 * 12 in the summary may stand over fewer rows, and several rows may form one group. The empty
 * state goes by the groups, not by the figure.
 */
function LeaveOperationQueueCard({ queue, readiness, action }: QueueProps) {
  const { title, tone } = queue
  const count = summaryFigure(readiness, queue.count)
  const groups = groupLeaveOperationItems(readiness[queue.list], { type: queue.groupType, label: title, tone })
  return (
    <SectionCard
      title={title}
      description={queue.help}
      actions={<StatusChip label={String(count)} color={ifAny(count, kitTone(tone))} />}
    >
      {!groups.length && <EmptyState>No active rows for this signal in the selected range.</EmptyState>}
      <FirstGroups groups={groups} count={5} />
      <div>{action}</div>
    </SectionCard>
  )
}

/** Memoized: the filters above it change with every key, the answer does not. */
export const LeaveOperationsView = memo(({ readiness, onOpenRequests }: Props) => (
  <>
    <LeaveMetricCards readiness={readiness} metrics={METRICS} min={150} />
    <SectionCard
      title="Top attention queue"
      description="Highest-risk items appear first: booking conflicts, payroll blockers, availability exceptions, then pending review."
    >
      <PriorityLeaveOperationsList readiness={readiness} onOpenRequests={onOpenRequests} />
    </SectionCard>
    <AutoGrid min={340}>
      {OPERATION_QUEUES.map((queue) => (
        <LeaveOperationQueueCard
          key={queue.list}
          queue={queue}
          readiness={readiness}
          action={<TargetButton {...queue} onOpenRequests={onOpenRequests} />}
        />
      ))}
    </AutoGrid>
  </>
))
