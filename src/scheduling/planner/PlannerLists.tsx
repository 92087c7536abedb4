import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { LoadFailure } from './LoadFailure'
import {
  approvedLeaveQuery,
  approveLeaveBlock,
  pendingLeaveQuery,
  rejectLeaveBlock,
  shiftAuditQuery,
} from './plannerApi'

const listSx = { display: 'grid', gap: 1, maxHeight: 320, overflowY: 'auto' }

const Lines = ({ children }: { children?: ReactNode[] }) =>
  Boolean(children?.length) && (
    <Box tabIndex={0} sx={listSx}>
      {children}
    </Box>
  )

export function AuditTrail({ employeeId }: { employeeId: number }) {
  const audit = useQuery(shiftAuditQuery(employeeId))
  return (
    <SectionCard title="📜 Audit Trail">
      {audit.isLoading && <LoadingRows label="Loading the audit trail" />}
      <LoadFailure of={audit} text="Failed to fetch audit log." />
      {audit.data?.length === 0 && <Muted>No changes recorded yet.</Muted>}
      <Lines>
        {audit.data?.map(({ timestamp, user, action }, index) => (
          <Typography key={index} variant="body2">
            {[timestamp, user, action].join(' – ')}
          </Typography>
        ))}
      </Lines>
    </SectionCard>
  )
}

export function PendingLeaveRequests() {
  const pending = useQuery(pendingLeaveQuery)
  const decision = useAction({
    mutationFn: ({ id, approves }: { id: number; approves: boolean }) =>
      approves ? approveLeaveBlock(id) : rejectLeaveBlock(id),
    invalidates: [pendingLeaveQuery, approvedLeaveQuery],
  })
  const isBusy = decision.isPending || pending.isFetching
  return (
    <SectionCard title="🗓 Pending Leave Requests">
      {pending.isLoading && <LoadingRows label="Loading leave requests" />}
      <LoadFailure of={pending} text="Failed to fetch pending leaves." />
      <FailureAlert
        error={decision.error}
        fallback={decision.variables?.approves ? 'Failed to approve leave.' : 'Failed to reject leave.'}
        sources={[]}
      />
      {pending.data?.length === 0 && <Muted>No requests are waiting.</Muted>}
      <Lines>
        {pending.data?.map(({ id, employee_name, from, to }) => (
          <Row key={id}>
            <Typography
              variant="body2"
              sx={{ flex: '1 1 260px' }}
            >{`${employee_name ?? ''}: ${from} → ${to}`}</Typography>
            <Button size="small" disabled={isBusy} onClick={() => decision.run({ id, approves: true })}>
              ✅ Approve
            </Button>
            <Button size="small" color="error" disabled={isBusy} onClick={() => decision.run({ id, approves: false })}>
              ❌ Reject
            </Button>
          </Row>
        ))}
      </Lines>
    </SectionCard>
  )
}
