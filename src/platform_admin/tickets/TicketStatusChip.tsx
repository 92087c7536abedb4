/*
 * Shows a ticket's status as a coloured chip.
 */
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { type SupportTicket, statusLabel } from './supportTicket'

/**
 * A status not named here, such as 'closed', gets no colour of its own. A missing status takes the
 * colour of 'new', matching the label that statusLabel gives it.
 */
const TONES: Record<string, StatusColor> = {
  new: 'primary',
  triaged: 'info',
  in_progress: 'info',
  in_design: 'info',
  waiting_on_tenant: 'warning',
  revision_requested: 'warning',
  needs_engineering: 'error',
  ready_for_publish: 'success',
  published: 'success',
  solved: 'success',
}

export const TicketStatusChip = ({ ticket }: { ticket: SupportTicket }) => (
  <StatusChip color={TONES[ticket.status || 'new']} label={statusLabel(ticket)} />
)
