/*
 * Lets the platform's staff work on support tickets and on the website sessions tied to them.
 * Routes that name a ticket fetch it through coveredTicket, which keeps support agents to their
 * subjects. Changes of status and assignee run through change, and session steps through step;
 * both write to the audit log once the work has succeeded. A session is requested, approved by the
 * manager who follows the mailed link, then started and ended.
 */
import type { Hono } from 'hono'
import { isWebsiteTicket, sessionStage, statusesOf, ticketTitle } from '@/platform_admin/tickets/supportTicket'
import type { Account } from '../business/companies'
import type { Backend } from '../core/backend'
import { mentions } from '../core/lists'
import { refuse } from '../core/session'
import { type AdminRequest, adminRoutes, roleOf, STAFF_MANAGERS } from './adminRoutes'
import type { StoredSession, StoredTicket } from './data'
import {
  aboutTicket,
  addSession,
  approvalLink,
  deleteMessage,
  reply,
  sessionOf,
  sessionStatus,
  sessionView,
  ticketList,
  ticketPage,
  ticketView,
} from './tickets'

/**
 * roleOf falls back to platform_support, so an admin account without a role is held to its
 * coverage too.
 */
const isAgent = (account: Account) => roleOf(account) === 'platform_support'

/**
 * An agent without a coverage list gets undefined, which counts as no: they see no tickets at all.
 */
const covers = (account: Account, { subject }: StoredTicket) => !isAgent(account) || account.coverage?.includes(subject)

function coveredTicket({ find, params, me }: AdminRequest): StoredTicket {
  const ticket = find('support_tickets', params.id)
  return covers(me, ticket) ? ticket : refuse(403, 'This ticket is outside your coverage.')
}

/** The staff's side of the support desk. */
export function deskRoutes(app: Hono, backend: Backend) {
  const staff = adminRoutes(app, backend)
  const tickets = backend.store.table('support_tickets')

  staff.get('/tickets', ({ me, query }) => {
    // Three outcomes: an id, null for unassigned tickets, or undefined when the query has no such
    // word and the filter is off. The test below must therefore compare with undefined, since null
    // is a real choice.
    const assignee = { me: me.id, unassigned: null }[query.assigned ?? '']
    const found = tickets.list(
      (ticket) =>
        covers(me, ticket) &&
        (!query.status || ticket.status === query.status) &&
        mentions(query.subject, ticketTitle(ticket)) &&
        (!query.company_id || ticket.company_id === Number(query.company_id)) &&
        (assignee === undefined || ticket.assigned_admin_id === assignee),
    )
    return ticketList(backend, found)
  })

  staff.get('/tickets/:id', (request) => ticketPage(backend, coveredTicket(request), request.query))

  // Coverage is checked before the update, and the new activity time is set along with the
  // payload. The log receives the payload alone, without that time.
  function change(request: AdminRequest, action: string, payload: Partial<StoredTicket>) {
    const ticket = tickets.update(coveredTicket(request).id, {
      ...payload,
      last_activity_at: request.now,
    }) as StoredTicket
    request.audit(action, 'ticket', ticket.id, { ...aboutTicket(backend, ticket), payload })
    return ticketView(backend, ticket)
  }

  staff.patch('/tickets/:id/status', (request) => {
    const status = String(request.body.status)
    // Which statuses exist depends on the ticket, so it is fetched first; one outside the agent's
    // coverage is refused with 403 before its status is judged.
    if (!statusesOf(coveredTicket(request)).includes(status)) refuse(400, 'This ticket has no such status.')
    return change(request, 'ticket.status', { status })
  })

  // Registered through its own adminRoutes call, because the roles are fixed per call and the
  // other ticket routes are open to all platform staff.
  adminRoutes(app, backend, ...STAFF_MANAGERS).patch('/tickets/:id/assign', (request) => {
    // An empty or missing id takes the assignee off the ticket.
    const assignee = request.body.assigned_admin_id ? request.find('accounts', request.body.assigned_admin_id) : null
    if (assignee && assignee.role !== 'admin') refuse(400, 'Only platform staff can work a ticket.')
    return change(request, 'ticket.assign', { assigned_admin_id: assignee?.id ?? null })
  })

  staff.post('/tickets/:id/messages', (request) => {
    const ticket = coveredTicket(request)
    const message = reply(backend, ticket, 'agent', request.body.body)
    request.audit('ticket.reply', 'ticket', ticket.id, aboutTicket(backend, ticket))
    // A Response passes through adminRoutes unchanged; a plain object would be answered with 200
    // instead of 201.
    return Response.json(message, { status: 201 })
  })

  staff.delete('/tickets/:id/messages/:messageId', (request) =>
    deleteMessage(backend, coveredTicket(request), 'agent', request.params.messageId),
  )

  sessionRoutes(app, backend)
}

function sessionRoutes(app: Hono, backend: Backend) {
  const sessions = backend.store.table('support_sessions')

  // Wraps the three session routes: the covered ticket is fetched, take does the work or refuses,
  // and only then is the step logged and the session's view returned.
  const step = (name: string, take: (ticket: StoredTicket, request: AdminRequest) => StoredSession | undefined) =>
    adminRoutes(app, backend).post(`/tickets/:id/support-session/${name}`, (request) => {
      const ticket = coveredTicket(request)
      const session = take(ticket, request)
      // The session's own id is its key, and stays out of the log.
      request.audit(`support_session.${name}`, 'ticket', ticket.id, aboutTicket(backend, ticket, session))
      return { support_session: sessionView(backend, session) }
    })

  const existing = (ticket: StoredTicket) =>
    sessionOf(backend, ticket) ?? refuse(409, 'This ticket has no support session.')

  step('request', (ticket, { me, find, now }) => {
    if (!isWebsiteTicket(ticket)) refuse(400, 'Only website tickets have support sessions.')
    const previous = sessionOf(backend, ticket)
    // The stage decides what a request does: an approved or active session refuses it, a waiting
    // one is renewed, and otherwise a new session is added.
    const stage = sessionStage(sessionView(backend, previous))
    if (stage === 'approved' || stage === 'active') refuse(409, 'This ticket has a support session already.')
    // Asked again, the manager may take either mail's link.
    const renewed = stage === 'awaiting_approval' && sessions.update(previous?.id ?? 0, { requested_at: now })
    // Renewed is false unless a request was still waiting. Asking twice in a row thus keeps one
    // session and moves its requested_at, while the mail below goes out both times.
    const session = renewed || addSession(backend, ticket, me.id)
    backend.outbox.send({
      to: find('accounts', ticket.opened_by).email,
      subject: 'Korvanta support asks for access to your website',
      text: `About your ticket #${ticket.id}, ${ticketTitle(ticket)}.`,
      links: [{ label: 'Review and approve', href: approvalLink(backend, session) }],
    })
    return session
  })

  step('start', (ticket, { me }) => {
    const session = existing(ticket)
    // The assignment binds support agents only; owners and admins may start a session on a ticket
    // that is not theirs.
    if (isAgent(me) && ticket.assigned_admin_id !== me.id)
      refuse(403, 'Only the assigned agent can start this session.')
    // Approval shows in approved_at while the status stays 'pending', so both this check and the
    // next are needed: the first stops unapproved sessions, the second those already started or
    // over.
    if (!session.approved_at) refuse(409, 'The manager has not approved this session yet.')
    const status = sessionStatus(backend, session)
    if (status !== 'pending') refuse(409, `This session is already ${status}.`)
    return sessions.update(session.id, { status: 'active', agent_id: me.id })
  })

  // Neither the stage nor the agent is checked, so a request that is still waiting for approval
  // can be ended as well.
  step('end', (ticket) => sessions.update(existing(ticket).id, { status: 'ended' }))
}
