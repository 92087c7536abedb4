// What stands on record about a request: its facts, its document, and who decided it.
import Download from '@mui/icons-material/Download'
import Button from '@mui/material/Button'
import { openLaterTab } from '@/core/files/laterTab'
import { NO_VALUE } from '@/core/format'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { Fact, Facts } from '@/core/ui/Facts'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { downloadLeaveAttachment, leaveAttachmentLabel, normalizeLeaveAttachment } from '../../shared/leaveAttachment'
import type { LeaveReadiness } from '../../shared/leaveReadiness'
import { leaveDurationLabel } from '../../shared/leaveRequest'
import { leaveTypeLabel } from '../../shared/leaveTypes'
import { leaveActionError } from '../../shared/requestErrors'
import { formatLeaveTimestamp, leaveDateRangeLabel, leaveIdOf, type ManagedLeave } from '../managedLeave'
import { leaveAttachmentPath } from './leaveReviewApi'

/** Hours as they were entered: "7.5h". */
export const statedHours = (hours: number) => (hours ? `${hours}h` : NO_VALUE)

/**
 * The hours come from the readiness and not straight from the request, so they match the figures
 * in the decision summary. Type and subtype are labelled by the same function; an empty subtype is
 * dropped before that, so no separator is left behind. A request without a type is labelled from
 * the word "Leave".
 */
export const LeaveFacts = ({ request, readiness }: { request: ManagedLeave; readiness: LeaveReadiness }) => (
  <SectionCard sx={{ typography: 'body2' }}>
    <Facts>
      <Fact label="Type:">
        {[request.leave_type || 'Leave', request.leave_subtype].filter(Boolean).map(leaveTypeLabel).join(' · ')}
      </Fact>
      <Fact label="Dates:">{leaveDateRangeLabel(request)}</Fact>
      <Fact label="Duration:">{leaveDurationLabel(request.duration_mode)}</Fact>
      <Fact label="Requested hours:">{statedHours(readiness.requestedHours)}</Fact>
      <Fact label="Approved hours:">{statedHours(readiness.approvedHours)}</Fact>
      <Fact label="Reason:">{request.reason || NO_VALUE}</Fact>
    </Facts>
  </SectionCard>
)

export function SupportingDocument({ request }: { request: ManagedLeave }) {
  // Decides between the button and the chip below, and also supplies the description, so the two
  // cannot disagree about whether there is a document.
  const attachment = normalizeLeaveAttachment(request)
  const download = useAction({
    mutationFn: downloadLeaveAttachment,
    // The error first passes through the wording for leave requests; the text here is the fallback
    // for errorMessage.
    failureText: (error) => errorMessage(leaveActionError(error), 'Could not download document.'),
  })

  function start() {
    // The tab has to be opened within the click itself, before the download starts. Browsers tend
    // to block a tab that is opened later, when the answer to a request arrives.
    const tab = openLaterTab()
    // The tab goes along with the path, so the download can use it once the file is there. A falsy
    // answer from run is taken to mean that no download was started, and the tab is closed at once
    // instead of staying behind with nothing to show.
    if (!download.run({ path: leaveAttachmentPath(leaveIdOf(request)), tab })) tab.close()
  }

  return (
    <SectionCard
      title="Supporting document"
      description={leaveAttachmentLabel(attachment)}
      actions={
        attachment.present ? (
          <Button variant="outlined" startIcon={<Download />} disabled={download.isPending} onClick={start}>
            Download document
          </Button>
        ) : (
          <StatusChip label="No document attached" />
        )
      }
    />
  )
}

/**
 * Shown whatever the state of the request, so for an undecided one most lines hold only
 * placeholders. The name of whoever cancelled goes before the bare cancelled_by value, which is
 * used when no name came along. Empty timestamps are left to formatLeaveTimestamp, and an empty
 * cancel reason is left to Fact.
 */
export const ReviewRecord = ({ request }: { request: ManagedLeave }) => (
  <SectionCard sx={{ typography: 'body2' }}>
    <Facts>
      <Fact label="Reviewed by:">{request.reviewer_name || NO_VALUE}</Fact>
      <Fact label="Reviewed at:">{formatLeaveTimestamp(request.reviewed_at)}</Fact>
      <Fact label="Manager comment:">{request.review_comment || NO_VALUE}</Fact>
      <Fact label="Adjustment reason:">{request.manager_adjust_reason || NO_VALUE}</Fact>
      <Fact label="Withdrawn:">{formatLeaveTimestamp(request.withdrawn_at)}</Fact>
      <Fact label="Cancelled:">{formatLeaveTimestamp(request.cancelled_at)}</Fact>
      <Fact label="Cancelled by:">{request.cancelled_by_name || request.cancelled_by || NO_VALUE}</Fact>
      <Fact label="Cancel reason:">{request.cancel_reason}</Fact>
    </Facts>
  </SectionCard>
)
