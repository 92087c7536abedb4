/*
 * Lets a tenant's managers open, read and answer their own tickets, and approve an agent's request
 * for access. Ticket routes go through `staffRoutes`, which supplies the manager and the business.
 * Approval works without a login, by the token of the mailed link. It only sets the time window;
 * the agent still has to start the session.
 */
import type { Hono } from 'hono'
import type { NewTicket } from '@/platform_admin/tenant_support/tenantSupportApi'
import { TICKET_SUBJECTS } from '@/platform_admin/tickets/supportTicket'
import { jsonBody, type StaffRequest, staffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { isoNow, type StoredSession, type StoredTicket, writeAudit } from './data'
import {
  aboutTicket,
  approvalLink,
  deleteMessage,
  openTicket,
  reply,
  ticketList,
  ticketPage,
  ticketView,
} from './tickets'

const TICKETS = '/api/support/tickets'
const WINDOW_MINUTES = 30
const APPROVAL_LINK_HOURS = 24

/**
 * A ticket of another business is answered with 404, so the routes below need no check of their
 * own.
 */
const ownTicket = ({ find, params }: StaffRequest) => find('support_tickets', params.id)

/** The tenants' side of the support desk. */
export function tenantTicketRoutes(app: Hono, backend: Backend) {
  const { store, now } = backend
  const manager = staffRoutes(app, backend)
  const sessions = store.table('support_sessions')

  manager.get(TICKETS, ({ rows }) => ticketList(backend, rows('support_tickets')))

  manager.post<NewTicket>(TICKETS, ({ me, company, body }) => {
    const subject =
      TICKET_SUBJECTS.find(({ value }) => value === body.subject)?.value ?? refuse(400, 'Unknown subject.')
    const fields = {
      company_id: company.id,
      opened_by: me.account_id ?? 0,
      subject,
      sub_subject: body.sub_subject ?? null,
    }
    // The description is checked while the arguments are worked out, so an empty one is refused
    // before a ticket is stored.
    const ticket = openTicket(backend, fields, body.description?.trim() || refuse(400, 'Please describe the issue.'))
    writeAudit(backend, 'ticket.create', 'ticket', ticket.id, {
      ...aboutTicket(backend, ticket),
      manager_email: me.email,
    })
    return Response.json(ticketView(backend, ticket), { status: 201 })
  })

  manager.get(`${TICKETS}/:id`, (request) => ticketPage(backend, ownTicket(request), request.query))

  manager.post(`${TICKETS}/:id/messages`, (request) =>
    Response.json(reply(backend, ownTicket(request), 'tenant', request.body.body), { status: 201 }),
  )

  manager.delete(`${TICKETS}/:id/messages/:messageId`, (request) =>
    deleteMessage(backend, ownTicket(request), 'tenant', request.params.messageId),
  )

  manager.get('/api/support/sessions/:id/approval-link', ({ find, params }) => {
    // Setting `requested_at` to now restarts the 24 hours. It does not help a session that is
    // already approved, because that is checked separately.
    const session = find('support_sessions', params.id)
    // However old the mailed link is, the one that is asked for here works.
    sessions.update(session.id, { requested_at: isoNow(backend) })
    return { approval_link: approvalLink(backend, session) }
  })

  app.post('/api/support/sessions/approve-by-token', async (context) => {
    const { token, consent, consent_version } = await jsonBody(context)
    const session = sessions.find(({ approval_token }) => approval_token === token) ?? refuse(400, 'invalid_token')
    // Only a literal `true` counts as consent; the text 'true' is refused.
    if (consent !== true) refuse(400, 'consent_required')
    // A link approves once: a second visit must not open the window anew.
    const isOld = session.requested_at <= (now().minus({ hours: APPROVAL_LINK_HOURS }).toISO() ?? '')
    // `approved_at` needs its own check, because approving leaves `status` as it was and a second
    // visit could still find it 'pending'.
    if (session.approved_at || session.status !== 'pending' || isOld) refuse(410, 'token_expired')

    // An approval at 15:00 sets the expiry to 15:30, so time that passes before the agent starts
    // is already running.
    const window = { approved_at: isoNow(backend), expires_at: now().plus({ minutes: WINDOW_MINUTES }).toISO() }
    const approved = sessions.update(session.id, window) as StoredSession
    const ticket = store.table('support_tickets').get(session.ticket_id) as StoredTicket
    // The updated session is passed on, so the entry describes it as approved, and the payload
    // records which consent text was accepted.
    const details = { ...aboutTicket(backend, ticket, approved), payload: { consent_version } }
    writeAudit(backend, 'support_session.approve', 'ticket', ticket.id, details)
    return context.json({ ok: true })
  })
}
