// The chips that the list and the review dialog both show.
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { LeaveWarningChip } from '../shared/LeaveWarningChip'
import type { LeaveReadiness } from '../shared/leaveReadiness'
import type { ManagedLeave } from './managedLeave'

interface OfReadiness {
  readiness: LeaveReadiness
}

export const LeaveStatusChip = ({ row }: { row: ManagedLeave }) => (
  <StatusChip label={row.status || row.leave_status || 'pending'} textTransform="capitalize" />
)

export const LeavePayChip = ({ readiness }: OfReadiness) => <StatusChip label={readiness.payLabel} />

export const LeaveReadinessChip = ({ readiness }: OfReadiness) =>
  !readiness.isClosed && <StatusChip label={readiness.payrollLabel} />

/** A warning is a sentence: it wraps, so that it pushes no column out of the table. */
const warningsSx = {
  gap: 0.5,
  '& .MuiChip-root': { height: 'auto', py: 0.25 },
  '& .MuiChip-label': { whiteSpace: 'normal' },
}

export function LeaveWarnings({ readiness: { warnings, hasWorkedOverlap } }: OfReadiness) {
  if (!warnings.length) return <Muted>No warnings</Muted>
  return (
    <Row sx={warningsSx}>
      {warnings.map((warning, index) => (
        <LeaveWarningChip key={index} warning={warning} hasWorkedOverlap={hasWorkedOverlap} />
      ))}
    </Row>
  )
}
