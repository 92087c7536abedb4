/*
 * Keeps support tickets, their message threads and the support sessions tied to them, and shapes
 * them for display. Opening a ticket stores it with its first message; replies are checked and
 * then take the same way into the thread. Each added message moves the ticket's last activity, by
 * which the list is sorted. Views attach the last session of a ticket, with a status worked out
 * from the clock rather than simply read.
 */
import { randomInt, randomUUID } from 'node:crypto'
import {
  type SupportSession,
  type SupportTicket,
  type TicketPage,
  ticketTitle,
} from '@/platform_admin/tickets/supportTicket'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { type AuditDetails, isoNow, type StoredMessage, type StoredSession, type StoredTicket } from './data'

/**
 * Three fields are required. The others may be given to replace the defaults, for instance a
 * created_at in the past.
 */
type NewTicket = Pick<StoredTicket, 'company_id' | 'opened_by' | 'subject'> & Partial<StoredTicket>

/** The description becomes the thread's first message. */
export function openTicket(backend: Backend, fields: NewTicket, description: string): StoredTicket {
  // One time serves the ticket, its last activity and its first message, so the three agree
  // exactly.
  const { created_at = isoNow(backend) } = fields
  // The defaults stand before the caller's fields and can be replaced. The last activity stands
  // after them, so it follows created_at whatever the caller passes.
  const ticket = backend.store.table('support_tickets').insert({
    sub_subject: null,
    type: null,
    status: 'new',
    assigned_admin_id: null,
    ...fields,
    created_at,
    last_activity_at: created_at,
  })
  addMessage(backend, ticket, 'tenant', description, created_at)
  return ticket
}

/**
 * Adds without checking the ticket's status or the text; reply does that first. The given time
 * overwrites the last activity as it is, so messages with times of their own must be added oldest
 * first.
 */
export function addMessage(
  backend: Backend,
  { id }: StoredTicket,
  sender_type: StoredMessage['sender_type'],
  body: string,
  created_at = isoNow(backend),
): StoredMessage {
  backend.store.table('support_tickets').update(id, { last_activity_at: created_at })
  return backend.store
    .table('ticket_messages')
    .insert({ ticket_id: id, sender_type, body, is_deleted: false, created_at })
}

/**
 * Relies on refuse not returning. A missing body and one of spaces alone both end as an empty
 * string and get a 400; "  hi " is stored as "hi".
 */
export function reply(backend: Backend, ticket: StoredTicket, sender: StoredMessage['sender_type'], body: unknown) {
  if (ticket.status === 'closed') refuse(409, 'This ticket is closed.')
  return addMessage(backend, ticket, sender, String(body ?? '').trim() || refuse(400, 'A message needs a text.'))
}

/**
 * Blanks the text but keeps the row, so the thread keeps its ids for paging.
 */
export function deleteMessage(
  { store }: Backend,
  ticket: StoredTicket,
  sender: StoredMessage['sender_type'],
  id: unknown,
) {
  const messages = store.table('ticket_messages')
  const message = messages.get(Number(id))
  // A message of another ticket gets the same answer as one that does not exist, so ids of other
  // threads are not revealed.
  if (message?.ticket_id !== ticket.id) refuse(404, 'There is no such message.')
  if (message.sender_type !== sender) refuse(403, 'Only your own side’s messages can be deleted.')
  return messages.update(message.id, { is_deleted: true, body: '' })
}

/**
 * Takes the last session the table lists. Session ids are random, so they say nothing about which
 * one is newer.
 */
export const sessionOf = ({ store }: Backend, { id }: StoredTicket) =>
  store
    .table('support_sessions')
    .list(({ ticket_id }) => ticket_id === id)
    .at(-1)

/** A session whose window is over is no longer pending or active, whatever is stored. */
export const sessionStatus = (backend: Backend, { status, expires_at }: StoredSession) =>
  status !== 'ended' && expires_at && expires_at <= isoNow(backend) ? 'expired' : status

/**
 * The token can stand in the address unescaped, because a UUID has only hexadecimal digits and
 * hyphens.
 */
export const approvalLink = ({ appOrigin }: Backend, { approval_token }: StoredSession) =>
  `${appOrigin}/manager/support-consent?token=${approval_token}`

/**
 * A new session has no expiry, and without one sessionStatus cannot call it expired. Both limits
 * of the id stay below 2 ** 53, so it remains an exact number in JSON.
 */
export const addSession = (backend: Backend, ticket: StoredTicket, agent_id: number) =>
  backend.store.table('support_sessions').insert({
    // The id alone opens the tenant's tools, so it must not be one that can be guessed.
    id: randomInt(2 ** 40, 2 ** 47),
    company_id: ticket.company_id,
    ticket_id: ticket.id,
    status: 'pending',
    scope: 'website_all',
    agent_id,
    approval_token: randomUUID(),
    requested_at: isoNow(backend),
    approved_at: null,
    expires_at: null,
  })

/**
 * Picks the fields by name, which keeps the approval token and the agent's id out of the view.
 */
export function sessionView(backend: Backend, session: StoredSession | undefined): SupportSession | null {
  if (!session) return null
  const { id, scope, approved_at, expires_at } = session
  return { id, scope, approved_at, expires_at, status: sessionStatus(backend, session) }
}

export function ticketView(backend: Backend, ticket: StoredTicket): SupportTicket {
  const { opened_by: _, ...fields } = ticket
  return { ...fields, support_session: sessionView(backend, sessionOf(backend, ticket)) }
}

/** The latest activity first. */
export const ticketList = (backend: Backend, tickets: StoredTicket[]) => ({
  tickets: tickets
    .sort((a, b) => b.last_activity_at.localeCompare(a.last_activity_at) || b.id - a.id)
    .map((ticket) => ticketView(backend, ticket)),
})

/** The newest messages, those `before` one, or those `after` one. */
export function ticketPage(
  backend: Backend,
  ticket: StoredTicket,
  query: Record<string, string | undefined>,
): TicketPage {
  // A missing limit, a zero or a text that is no number gives 50.
  const limit = Number(query.limit) || 50
  // Without `before` the comparison is with NaN, which is false, and the negation lets the message
  // through. Written as id < before, it would drop them all.
  const found = backend.store
    .table('ticket_messages')
    .list(
      ({ id, ticket_id }) => ticket_id === ticket.id && id > Number(query.after ?? 0) && !(id >= Number(query.before)),
    )
  // With messages 1 to 120 and a limit of 50, a plain query gives 71 to 120 and next_before 71.
  // Asking before 71 then gives 21 to 70, while asking after 100 gives 101 to 120.
  const messages = query.after ? found.slice(0, limit) : found.slice(-limit)
  const has_more = !query.after && found.length > limit
  return { ...ticketView(backend, ticket), messages, has_more, next_before: has_more ? messages[0]?.id : null }
}

/** Whom an entry of the audit log about a ticket, or about its support session, concerns. */
export function aboutTicket({ store }: Backend, ticket: StoredTicket, session?: StoredSession): AuditDetails {
  const emailOf = (id: number) => store.table('accounts').get(id)?.email
  return {
    ticket_subject: ticketTitle(ticket),
    company_name: store.table('companies').get(ticket.company_id)?.name,
    ...(session && {
      support_agent_email: emailOf(session.agent_id),
      manager_email: emailOf(ticket.opened_by),
      support_session_scope: session.scope,
      support_session_mode: 'edit',
    }),
  }
}
