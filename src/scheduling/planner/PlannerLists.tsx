import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { type QueryClient, useQuery, useQueryClient } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { formatDate, formatDateTime } from '@/core/dates/formatDate'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { activeLeave } from '@/leave/shared/activeLeave'
import { lacksHours } from '@/leave/shared/leaveRequest'
import { lostShiftLines } from '@/leave/shared/lostShift'
import { type Employee, employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { type Span, uncheckedText, visitsBesideShift, visitsBooked } from '@/services/shared/bookedVisits'
import { type PlacedShift, timesOf } from '../calendar/placedShift'
import { allShiftQueries } from '../shared/shiftsApi'
import { isoWallDate } from '../shared/shiftTimes'
import { LoadFailure } from './LoadFailure'
import {
  approvedLeaveQuery,
  approveLeaveBlock,
  type PlannerLeaveBlock,
  pendingLeaveQuery,
  rejectLeaveBlock,
  shiftAuditQuery,
} from './plannerApi'
import { plannerClock, plannerMoment, shiftsDuringLeave } from './plannerChecks'
import type { Planner } from './usePlanner'

const listSx = { display: 'grid', gap: 1, maxHeight: 320, overflowY: 'auto' }

const Lines = ({ children }: { children?: ReactNode[] }) =>
  Boolean(children?.length) && (
    <Box tabIndex={0} sx={listSx}>
      {children}
    </Box>
  )

export function AuditTrail({ employeeId, zone }: { employeeId: number; zone: string }) {
  const audit = useQuery(shiftAuditQuery(employeeId))
  return (
    <SectionCard title="📜 Audit Trail">
      {audit.isLoading && <LoadingRows label="Loading the audit trail" />}
      <LoadFailure of={audit} text="Failed to fetch audit log." />
      {audit.data?.length === 0 && <Muted>No changes recorded yet.</Muted>}
      <Lines>
        {audit.data?.map(({ timestamp, user, action }, index) => (
          <Typography key={index} variant="body2">
            {[formatDateTime(plannerClock(timestamp, zone), 'UTC'), user, action].join(' – ')}
          </Typography>
        ))}
      </Lines>
    </SectionCard>
  )
}

interface Decision extends PlannerLeaveBlock {
  approves: boolean
  /** The shifts on the page that nobody works once the leave is approved. */
  uncovered: PlacedShift[]
}

/**
 * What the approval would do to the balance, where the company wants its managers warned, to hours planned instead, and to
 * clients outside of the shift that it is for.
 */
async function leaveWarnings(employeeId: number, { id, from, to }: PlannerLeaveBlock, clock: string, span: Span) {
  const leaves = await activeLeave(employeeId, from.slice(0, 10), to.slice(0, 10)).catch(() => [])
  const leave = leaves.find((one) => one.id === id)
  const impact = leave?.balance_impact
  return [
    leave && lacksHours(leave) && 'The request names no hours, and none are approved here: enter them under “Leaves”.',
    (impact?.warning || impact?.blocking) && impact.message,
    ...(leave ? await lostShiftLines(leave, employeeId) : []),
    ...(leave?.shift_id ? await visitsBesideShift(employeeId, from.slice(0, 10), clock, span) : []),
  ].filter((line) => typeof line === 'string')
}

/** Who asks for the leave: of several with the same name, the one whose request it is. */
async function applicantOf({ id, employee_name, from, to }: PlannerLeaveBlock, team: readonly Employee[]) {
  const named = team.filter((one) => employeeName(one) === employee_name)
  if (named.length < 2) return named[0]
  const requests = await Promise.all(named.map((one) => activeLeave(one.id, from.slice(0, 10), to.slice(0, 10))))
  return named.find((_, index) => requests[index]?.some((request) => request.id === id))
}

/** Asked before an approval; null when it leaves no visit behind, and its hours are in order. */
async function approvalQuestion(block: PlannerLeaveBlock, zone: string, client: QueryClient) {
  const { employee_name, from, to } = block
  const search = client.fetchQuery(employeesQuery()).then((team) => applicantOf(block, team))
  const employee = await search.catch(() => null)
  const clock = employee?.timezone || zone
  const span: Span = [plannerMoment(from, clock).toMillis(), plannerMoment(to, clock).toMillis()]
  const visits =
    employee === null ? [uncheckedText('this leave')] : await visitsBooked(employee?.id, span, 'this leave')
  const lines = [...(employee ? await leaveWarnings(employee.id, block, clock, span) : []), ...visits]
  const question = { title: `Approve the leave of ${employee_name}?`, confirmLabel: 'Approve anyway' }
  return lines.length ? { ...question, text: lines.join('\n') } : null
}

export function PendingLeaveRequests({ planner }: { planner: Planner }) {
  const client = useQueryClient()
  const pending = useQuery(pendingLeaveQuery)
  const decision = useAction({
    changedMeanwhile: async (block: Decision) =>
      block.approves ? approvalQuestion(block, planner.zone, client) : null,
    mutationFn: ({ id, approves }: Decision) => (approves ? approveLeaveBlock(id) : rejectLeaveBlock(id)),
    invalidates: [pendingLeaveQuery, approvedLeaveQuery, allShiftQueries],
    // A decision that stands already is refused.
    isRepeatable: true,
    successText(_answer, { employee_name = 'the employee', approves, uncovered }) {
      const decided = `Leave of ${employee_name} ${approves ? 'approved' : 'rejected'}.`
      const shifts = uncovered.map((placed) => `${formatDate(isoWallDate(placed.start))}, ${timesOf(placed)}`)
      return approves && shifts.length ? `${decided} Needs cover: ${shifts.join('; ')}.` : decided
    },
    notice: { autoHideDuration: 10_000 },
  })
  const isBusy = decision.isPending || pending.isFetching
  return (
    <SectionCard title="🗓 Pending Leave Requests">
      {pending.isLoading && <LoadingRows label="Loading leave requests" />}
      <LoadFailure of={pending} text="Failed to fetch pending leaves." />
      <FailureAlert
        of={decision}
        fallback={decision.variables?.approves ? 'Failed to approve leave.' : 'Failed to reject leave.'}
        words="fixed"
      />
      {pending.data?.length === 0 && <Muted>No requests are waiting.</Muted>}
      <Lines>
        {pending.data?.map((block) => {
          const { id, employee_name, from, to } = block
          const uncovered = planner.isOwnLeave(block) ? shiftsDuringLeave(block, planner) : []
          const decide = (approves: boolean) => decision.run({ ...block, approves, uncovered })
          return (
            <Row key={id}>
              <Typography variant="body2" sx={{ flex: '1 1 260px' }}>
                {`${employee_name ?? ''}: ${formatDateTime(from, 'UTC')} → ${formatDateTime(to, 'UTC')}`}
              </Typography>
              <Button size="small" disabled={isBusy} onClick={() => decide(true)}>
                ✅ Approve
              </Button>
              <Button size="small" color="error" disabled={isBusy} onClick={() => decide(false)}>
                ❌ Reject
              </Button>
            </Row>
          )
        })}
      </Lines>
    </SectionCard>
  )
}
