/*
 * Gives the tenant's side its access to support tickets: the list query, the settings that the
 * shared thread hook works with, and the calls that open a ticket or approve a support session.
 * One remembered loader serves both the list query and the search that createOrFind is given when
 * a ticket is made.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { createOrFind, remembered } from '@/core/http/createOrFind'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import { tenantSession } from '@/core/session/storedSession'
import type { SupportTicket } from '../tickets/supportTicket'
import { LIST_REFRESH, type TicketSide } from '../tickets/useTicketThread'

const TICKETS = '/api/support/tickets'

export interface NewTicket {
  subject: string
  sub_subject: string
  description: string
}

/**
 * As reloadsAfterReply is not set, a sent reply is merged into the thread on screen and the ticket
 * is not loaded whole again.
 */
export const tenantSide: TicketSide = {
  client: apiClient,
  session: tenantSession,
  ticketsPath: TICKETS,
  sender: 'tenant',
}

const loadTickets = remembered(async () => listIn<SupportTicket>(await bodyOf(apiClient.get(TICKETS)), 'tickets'))

export const ownTicketsQuery = queryOptions({
  queryKey: ['support-tickets'],
  queryFn: () => loadTickets(),
  ...LIST_REFRESH,
})

export const tenantSupportApi = {
  // An empty sub_subject is posted as undefined, which JSON leaves out. The match therefore reads
  // a missing one as '', so that a ticket holding null still equals a form holding ''.
  create: ({ subject, sub_subject, description }: NewTicket) =>
    createOrFind(
      () =>
        bodyOf(
          apiClient.post<SupportTicket | null>(TICKETS, {
            subject,
            sub_subject: sub_subject || undefined,
            description: description.trim(),
          }),
        ),
      loadTickets,
      (made) => made.subject === subject && (made.sub_subject ?? '') === sub_subject,
    ),
  // Gives undefined when the body is null or names no link.
  approvalLink: async (sessionId: number) =>
    (await bodyOf(apiClient.get<{ approval_link?: string } | null>(`/api/support/sessions/${sessionId}/approval-link`)))
      ?.approval_link,
  /** The link's token is the whole proof, so this works where nobody is signed in. */
  approve: (token: string) =>
    apiClient.post(
      '/api/support/sessions/approve-by-token',
      { token, consent: true, consent_version: 'v1' },
      { noAuth: true, noCompanyHeader: true },
    ),
}
