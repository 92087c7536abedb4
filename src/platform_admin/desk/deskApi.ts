/*
 * Holds the desk's requests: the filtered ticket list as query options, and the calls that change
 * a ticket's status, assignee or support session. They go through `platformAdminApi`, which adds
 * the staff session. `staffSide` describes the staff's end of a conversation for the code that
 * staff and tenants share.
 */
import { queryOptions } from '@tanstack/react-query'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import { adminToken, filledIn, platformAdminApi } from '../shared/platformAdminApi'
import type { SupportTicket } from '../tickets/supportTicket'
import { LIST_REFRESH, type TicketSide } from '../tickets/useTicketThread'

export interface TicketFilters {
  status: string
  subject: string
  company_id: string
  assigned: 'all' | 'me' | 'unassigned'
}

export type SessionStep = 'request' | 'start' | 'end'

export const staffSide: TicketSide = {
  client: platformAdminApi,
  session: adminToken,
  ticketsPath: '/tickets',
  sender: 'agent',
  reloadsAfterReply: true,
}

export function deskTicketsQuery(filters: TicketFilters) {
  // "all" becomes '' so that `filledIn` drops it. For example, status 'open', company '2', no
  // subject and 'all' leave `{ status: 'open', company_id: '2' }`. The same object is key and
  // query, so each combination is cached apart.
  const params = filledIn({ ...filters, assigned: filters.assigned === 'all' ? '' : filters.assigned })
  return queryOptions({
    queryKey: ['platform-admin', 'tickets', params],
    queryFn: async () => listIn<SupportTicket>(await bodyOf(platformAdminApi.get('/tickets', { params })), 'tickets'),
    ...LIST_REFRESH,
  })
}

export const deskApi = {
  setStatus: (id: number, status: string) =>
    bodyOf(platformAdminApi.patch<SupportTicket>(`/tickets/${id}/status`, { status })),
  assign: (id: number, assigned_admin_id: number | null) =>
    bodyOf(platformAdminApi.patch<SupportTicket>(`/tickets/${id}/assign`, { assigned_admin_id })),
  // Only the 'request' step sends a body, which names the scope; 'start' and 'end' are told by the
  // path alone. The answer may be null.
  moveSession: (id: number, step: SessionStep) =>
    bodyOf(
      platformAdminApi.post<Pick<SupportTicket, 'support_session'> | null>(
        `/tickets/${id}/support-session/${step}`,
        step === 'request' ? { scope: 'website_all' } : undefined,
      ),
    ),
}
