/*
 * Shows one of the tenant's tickets: its heading and status, the support session's state and the
 * message thread. The heading can appear from the list's copy while the thread is still loading,
 * whereas the session notices wait for the thread.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { formatInZone } from '@/core/dates/formatInZone'
import { BackIcon } from '@/core/ui/BackIcon'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { isClosed, isWebsiteTicket, type SupportTicket, sessionStage } from '../tickets/supportTicket'
import { TicketStatusChip } from '../tickets/TicketStatusChip'
import { TicketThread } from '../tickets/TicketThread'
import { useTicketThread } from '../tickets/useTicketThread'
import { ApprovalBanner } from './ApprovalBanner'
import { tenantSide } from './tenantSupportApi'

interface Props {
  id: number
  /** The list's copy brings a new status sooner than the thread does. A ticket that was just created has none. */
  listed?: SupportTicket
  zone: string
  /**
   * Handed on to the thread hook. The tickets page uses it to load its list again, which in turn
   * renews the listed copy.
   */
  onActivity: () => void
  /**
   * Present only where the list is hidden beside the ticket; without it there is no back button.
   */
  onBack?: () => void
}

export function OwnTicketDetail({ id, listed, zone, onActivity, onBack }: Props) {
  // The same hook result serves the loading and error states here and is passed whole to
  // TicketThread, so both work on one conversation.
  const conversation = useTicketThread(tenantSide, id, { listed, onActivity })
  const { thread, isLoading, loadError, reload } = conversation
  // The list's copy wins when there is one. For a ticket too new for the list, the heading waits
  // until the thread brings its own.
  const ticket = listed ?? thread?.ticket
  // Taken from the thread even when a listed copy exists, so the session shown belongs to the
  // loaded conversation.
  const session = thread?.ticket.support_session

  // The approval banner requires a website ticket whose session awaits approval. The "may edit"
  // notice requires an approved or active session with an end time, so the two don't appear
  // together. Messages need both the ticket and the thread, because whether the conversation is
  // closed is judged by the fresher ticket copy.
  return (
    <SectionCard title="Ticket Detail">
      {onBack && (
        <Button startIcon={<BackIcon />} onClick={onBack} sx={{ alignSelf: 'start' }}>
          Back to tickets
        </Button>
      )}
      {ticket && (
        <Row sx={{ pb: 1.5, borderBottom: 1, borderColor: 'divider' }}>
          <Typography sx={{ fontWeight: 600 }}>{ticket.subject}</Typography>
          <TicketStatusChip ticket={ticket} />
        </Row>
      )}
      {isLoading && <LoadingRows label="Loading ticket" />}
      <FailureAlert error={loadError} fallback="Unable to load ticket." words="fixed" onRetry={reload} />
      {ticket && isWebsiteTicket(ticket) && session && sessionStage(session) === 'awaiting_approval' && (
        <ApprovalBanner sessionId={session.id} />
      )}
      {session?.expires_at && ['approved', 'active'].includes(sessionStage(session)) && (
        <Alert severity="info">
          Korvanta support may edit your website until {formatInZone(session.expires_at, zone)}
        </Alert>
      )}
      {ticket && thread && (
        <TicketThread
          conversation={conversation}
          thread={thread}
          zone={zone}
          sendLabel="Send Message"
          isClosed={isClosed(ticket)}
        />
      )}
    </SectionCard>
  )
}
