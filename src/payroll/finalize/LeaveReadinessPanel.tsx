/*
 * Shows how the leave in a payroll preview stands: counts and hours as chips, and the blockers
 * when finalizing is held up. The figures and the verdict arrive ready-made in the readiness, and
 * nothing is calculated or changed here. When blocked, an alert lists each blocker and links to
 * the approved leaves of the employee, where the cause can be settled.
 */
import Alert from '@mui/material/Alert'
import AlertTitle from '@mui/material/AlertTitle'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { ifAny, StatusChip } from '@/core/ui/StatusChip'
import { managerViewPath } from '@/manager/shared/managerViews'
import { LinkButton } from './LinkButton'
import { blockerLine, hoursText, type PayrollLeaveReadiness } from './leaveReadiness'

interface Props {
  readiness: PayrollLeaveReadiness
  /**
   * Used just for the link in the alert, so it matters only when the payroll is blocked.
   */
  employeeId?: number
}

export function LeaveReadinessPanel({ readiness, employeeId }: Props) {
  // One flag drives the border, the chip and the alert, so they agree. The preview of unpaid hours
  // gets a chip only when it exceeds the ready ones: 12 against 4 is shown, 4 against 4 would
  // repeat the chip beside it.
  const { finalizationBlocked: isBlocked, unpaidLeaveReadyHours, previewUnpaidLeaveHours } = readiness
  return (
    <SectionCard
      title="Leave readiness in this payroll preview"
      description="Ready-for-payroll leave has manager-confirmed hours. Estimated leave is shown for review and warnings, but it is not used as finalized payroll truth."
      actions={
        <StatusChip
          color={isBlocked ? 'error' : 'success'}
          label={isBlocked ? 'Finalize blocked' : 'Ready to finalize'}
        />
      }
      sx={isBlocked ? { borderColor: 'error.main' } : undefined}
    >
      <Row>
        <StatusChip label={`Ready for payroll: ${readiness.payrollReadyLeaveCount}`} />
        <StatusChip label={`Estimated for review: ${readiness.previewOnlyLeaveCount}`} />
        <StatusChip color="success" label={`Paid ready: ${hoursText(readiness.paidLeaveReadyHours)}`} />
        <StatusChip
          color={ifAny(unpaidLeaveReadyHours, 'warning')}
          label={`Unpaid ready: ${hoursText(unpaidLeaveReadyHours)}`}
        />
        {previewUnpaidLeaveHours > unpaidLeaveReadyHours && (
          <StatusChip color="info" label={`Preview unpaid: ${hoursText(previewUnpaidLeaveHours)}`} />
        )}
      </Row>
      {isBlocked && (
        <Alert
          severity="error"
          action={
            <LinkButton to={`${managerViewPath('leaves')}?status=approved&employee_id=${employeeId}`}>
              Open Leaves
            </LinkButton>
          }
        >
          <AlertTitle>Resolve leave blockers before finalizing payroll.</AlertTitle>
          <div>
            A blocker usually means payroll-ready leave overlaps worked time. Review the leave request and time entry
            before closing payroll.
          </div>
          {readiness.blockers.map((blocker, index) => (
            <div key={index}>{blockerLine(blocker)}</div>
          ))}
        </Alert>
      )}
    </SectionCard>
  )
}
