/*
 * Shows how far a candidate's conversion to an employee has come and lets a user ask for a
 * manager's approval. The wording, the color and whether a request may be made are all derived
 * from the candidate by conversionOf, so the card keeps no state of its own beyond the running
 * request. After a successful request the candidate is patched to look pending, and the card
 * follows from that.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useAction } from '@/core/http/useAction'
import { Fact, Facts } from '@/core/ui/Facts'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { useHiringAccess } from '../staff/useHiringAccess'
import type { Outcomes } from '../staff/useOutcome'
import { conversionOf, type ProfileProps } from './candidate'
import { candidateApi, useCandidatePatch } from './candidateApi'
import { localTime } from './profileFormats'
import { linkTo } from './profileParts'

/**
 * Takes reporting from its parent, so the result of a request appears in the outcome shared by the
 * page and not inside this card.
 */
export function ConversionCard({ candidate, email, reporting }: ProfileProps & Pick<Outcomes, 'reporting'>) {
  const {
    conversion_requested_at: requested,
    conversion_reviewed_at: reviewed,
    employee_recruiter_id: employeeId,
  } = candidate
  const { status, line, color, canRequest } = conversionOf(candidate)
  const { hasFullAccess } = useHiringAccess()
  const patch = useCandidatePatch(email)
  const request = useAction({
    mutationFn: candidateApi.requestConversion,
    ...reporting({
      success: 'Conversion request submitted for manager approval.',
      failure: 'Failed to request conversion.',
    }),
  })
  // Runs only once the request has succeeded, so a failure leaves the card as it was. The review
  // time and the rejection reason are cleared along with the new status; otherwise an earlier
  // rejection would still show beside "pending". The request time comes from the browser's clock,
  // not from the server's answer.
  const showPending = () =>
    patch({
      conversion_status: 'pending',
      conversion_requested_at: new Date().toISOString(),
      conversion_reviewed_at: null,
      conversion_rejection_reason: null,
    })

  // The status "none" gets its line of text but no chip. The employee link needs both an employee
  // id and full access, and the id is encoded because it goes into a query string.
  return (
    <SectionCard
      title="Conversion to Employee"
      actions={
        canRequest && (
          <Button
            variant="outlined"
            loading={request.isPending}
            onClick={() => request.run(candidate.id, { onSuccess: showPending })}
          >
            Request manager approval
          </Button>
        )
      }
    >
      <Facts>
        <Fact label="Status:">
          <Row>
            <span>{line}</span>
            {status !== 'none' && <StatusChip color={color} label={status} />}
          </Row>
        </Fact>
        <Fact label="Requested:">{requested && localTime(requested)}</Fact>
        <Fact label="Reviewed:">{reviewed && localTime(reviewed)}</Fact>
        <Fact label="Employee profile:">
          {employeeId &&
            hasFullAccess &&
            linkTo(`/manager/employee-profiles?employee_id=${encodeURIComponent(employeeId)}`, 'Open profile')}
        </Fact>
      </Facts>
      {candidate.conversion_rejection_reason && (
        <Alert severity="error">Rejection reason: {candidate.conversion_rejection_reason}</Alert>
      )}
    </SectionCard>
  )
}
