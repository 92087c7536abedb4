/*
 * Shows one support ticket to staff: its header, the session panel for website tickets, and the
 * messages. The id from the route goes to useTicketThread, which supplies the thread, the loading
 * state and `changeTicket`. The header and the session panel both report changes through that
 * callback, so they and the messages work from the same ticket.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { Link, useParams } from 'react-router'
import { errorStatus } from '@/core/http/errorMessage'
import { BackIcon } from '@/core/ui/BackIcon'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { useAdminUser } from '../common/useAdminUser'
import { ConsolePage } from '../shared/ConsolePage'
import { isClosed, isWebsiteTicket, sessionStage } from '../tickets/supportTicket'
import { TicketThread } from '../tickets/TicketThread'
import { useTicketThread } from '../tickets/useTicketThread'
import { staffSide } from './deskApi'
import { SupportSessionPanel } from './SupportSessionPanel'
import { TicketHeader } from './TicketHeader'

export function AdminTicketDetail() {
  const { id = '' } = useParams()
  // The key mounts a new OpenTicket for each id, so component state from one ticket does not carry
  // over to the next.
  return <OpenTicket key={id} id={id} />
}

const backButton = (
  <Button variant="outlined" component={Link} to="/admin/tickets" startIcon={<BackIcon />} sx={{ alignSelf: 'start' }}>
    Back to tickets
  </Button>
)

function OpenTicket({ id }: { id: string }) {
  const { zone } = useAdminUser()
  const conversation = useTicketThread(staffSide, id)
  const { thread, isLoading, loadError, reload, changeTicket } = conversation
  // Used in two places: alone on the page when there is no thread to show, or above the messages
  // when a thread is present.
  const failure = <FailureAlert error={loadError} fallback="Unable to load ticket." words="fixed" onRetry={reload} />

  if (isLoading) return <LoadingRows label="Loading ticket" rows={6} />
  if (!thread) {
    // 403 and 404 both read as "not found" and offer no retry. An error without a status becomes
    // 0, which is not in the list, so it gets the alert with its retry.
    const isMissing = [403, 404].includes(errorStatus(loadError) ?? 0)
    return (
      <ConsolePage title={isMissing ? 'Ticket not found.' : `Ticket #${id}`} actions={backButton}>
        {!isMissing && failure}
      </ConsolePage>
    )
  }
  // The session panel is keyed by stage, so moving from approved to active, for example, mounts a
  // new panel and clears the error of an earlier step.
  return (
    <Stack useFlexGap spacing={2} sx={{ maxWidth: 1100, mx: 'auto' }}>
      {backButton}
      <TicketHeader ticket={thread.ticket} draftKey={conversation.draftKey} onChange={changeTicket} />
      {isWebsiteTicket(thread.ticket) && (
        <SupportSessionPanel
          key={sessionStage(thread.ticket.support_session)}
          ticket={thread.ticket}
          onChange={changeTicket}
        />
      )}
      <SectionCard title="Messages">
        {failure}
        <TicketThread
          conversation={conversation}
          thread={thread}
          zone={zone}
          sendLabel="Send reply"
          isClosed={isClosed(thread.ticket)}
        />
      </SectionCard>
    </Stack>
  )
}
