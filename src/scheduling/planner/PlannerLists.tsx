import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { type QueryClient, useQuery, useQueryClient } from '@tanstack/react-query'
import type { DateTime } from 'luxon'
import type { ReactNode } from 'react'
import { knownTeamTime, visitsDuring } from '@/busy/shared/visits'
import { formatDate, formatDateTime } from '@/core/dates/formatDate'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { activeLeave } from '@/leave/shared/activeLeave'
import { type LeaveRequestRow, lacksHours } from '@/leave/shared/leaveRequest'
import { lostShiftLines } from '@/leave/shared/lostShift'
import { employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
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
async function leaveWarnings(leave: LeaveRequestRow) {
  const impact = leave.balance_impact
  return [
    lacksHours(leave) && 'The request names no hours, and none are approved here: enter them under “Leaves”.',
    (impact?.warning || impact?.blocking) && impact.message,
    ...(await lostShiftLines(leave, leave.recruiter_id)),
  ].filter((line) => typeof line === 'string')
}

/** Asked before an approval; null when it leaves no visit behind, and its hours are in order. */
async function approvalQuestion(block: PlannerLeaveBlock, zone: string, client: QueryClient) {
  const { id, employee_name, from, to } = block
  const named = (await client.ensureQueryData(employeesQuery()).catch(() => [])).filter(
    (one) => employeeName(one) === employee_name,
  )
  const ids = named.map((one) => one.id)
  const leaves = ids.length ? await activeLeave(ids, from.slice(0, 10), to.slice(0, 10)).catch(() => []) : []
  const leave = leaves.find((one) => one.id === id)
  // Of several with the same name, the one whose request it is.
  const employee = named.find((one) => one.id === leave?.recruiter_id) ?? (named.length === 1 ? named[0] : undefined)
  const [start, end] = [from, to].map((text) => plannerMoment(text, employee?.timezone || zone)) as [DateTime, DateTime]
  // Clients also book hours outside of the shift that the leave is for.
  const span = leave?.shift_id ? ([start.startOf('day'), end.endOf('day')] as const) : ([start, end] as const)
  const lines = [
    ...(leave ? await leaveWarnings(leave) : []),
    ...(await visitsDuring(await knownTeamTime(client), [[employee?.id, [+span[0], +span[1]]]], 'this leave')),
  ]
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
