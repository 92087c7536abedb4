/*
 * Shows two cards: the recorded changes to one employee's shifts, and the leave requests that wait
 * for a decision. Each runs its own query and shows its loading, failure and empty states above
 * the rows. A decision invalidates both leave lists and every shift query; the audit trail's key
 * begins with the shifts' key, so it is renewed as well.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { formatDateTime } from '@/core/dates/formatDate'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { allShiftQueries } from '../shared/shiftsApi'
import { LoadFailure } from './LoadFailure'
import {
  approvedLeaveQuery,
  approveLeaveBlock,
  type PlannerLeaveBlock,
  pendingLeaveQuery,
  rejectLeaveBlock,
  shiftAuditQuery,
} from './plannerApi'
import { plannerClock } from './plannerChecks'

const listSx = { display: 'grid', gap: 1, maxHeight: 320, overflowY: 'auto' }

/**
 * Nothing is drawn for a missing or empty list. The box can take focus so that the keyboard can
 * scroll it, and an empty one would be a useless tab stop.
 */
const Lines = ({ children }: { children?: ReactNode[] }) =>
  Boolean(children?.length) && (
    <Box tabIndex={0} sx={listSx}>
      {children}
    </Box>
  )

/**
 * `plannerClock` has already moved each timestamp to the zone's clock, so it is formatted as UTC
 * to keep the zone from being applied twice: 14:00Z in Toronto in January becomes 09:00 and is
 * shown as such. Entries carry no id, hence the index as key.
 */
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

export function PendingLeaveRequests() {
  const pending = useQuery(pendingLeaveQuery)
  // One action serves both buttons. `approves` picks the request and the success text, and the
  // failure text reads it back from the variables of the last run.
  const decision = useAction({
    mutationFn: ({ id, approves }: Pick<PlannerLeaveBlock, 'id'> & { approves: boolean }) =>
      approves ? approveLeaveBlock(id) : rejectLeaveBlock(id),
    invalidates: [pendingLeaveQuery, approvedLeaveQuery, allShiftQueries],
    // A decision that stands already is refused.
    isRepeatable: true,
    successText: (_answer, { approves }) => (approves ? 'Leave approved.' : 'Leave rejected.'),
  })
  // The refetch counts as busy too: after a decision the old rows stay on screen until the new
  // list arrives, and a request already decided could otherwise be clicked again. As the rows
  // share one action, a running decision disables the buttons of all of them.
  const isBusy = decision.isPending || pending.isFetching
  return (
    <SectionCard title="🗓 Pending Leave Requests">
      {pending.isLoading && <LoadingRows label="Loading leave requests" />}
      <LoadFailure of={pending} text="Failed to fetch pending leaves." />
      <FailureAlert
        of={decision}
        fallback={decision.variables?.approves ? 'Failed to approve leave.' : 'Failed to reject leave.'}
      />
      {pending.data?.length === 0 && <Muted>No requests are waiting.</Muted>}
      <Lines>
        {pending.data?.map(({ id, employee_name, from, to }) => (
          <Row key={id}>
            <Typography variant="body2" sx={{ flex: '1 1 260px' }}>
              {`${employee_name ?? ''}: ${formatDateTime(from, 'UTC')} → ${formatDateTime(to, 'UTC')}`}
            </Typography>
            <Button size="small" disabled={isBusy} onClick={firstClickOnly(() => decision.run({ id, approves: true }))}>
              ✅ Approve
            </Button>
            <Button
              size="small"
              color="error"
              disabled={isBusy}
              onClick={firstClickOnly(() => decision.run({ id, approves: false }))}
            >
              ❌ Reject
            </Button>
          </Row>
        ))}
      </Lines>
    </SectionCard>
  )
}
