/*
 * Holds the shapes of tickets, messages and support sessions as the back end sends them, with the
 * rules that both sides read from them. Small pure functions derive the label, the title, whether
 * a ticket is closed, which statuses it can take and how far its session has come.
 */
import { humanizeCode } from '@/core/format'
export const TICKET_SUBJECTS = [
  { value: 'website', label: 'Website' },
  { value: 'booking', label: 'Booking' },
  { value: 'payroll', label: 'Payroll' },
  { value: 'billing', label: 'Billing' },
  { value: 'general', label: 'General' },
] as const

export const TICKET_STATUSES = [
  'new',
  'triaged',
  'in_progress',
  'waiting_on_tenant',
  'needs_engineering',
  'solved',
  'closed',
] as const

const WEBSITE_DESIGN_TICKET_STATUSES = [
  'new',
  'in_design',
  'revision_requested',
  'ready_for_publish',
  'published',
  'closed',
] as const

/** A tenant's time-boxed permission for staff to work in its website tools. The back end keeps its clock. */
export interface SupportSession {
  id: number
  status: string
  scope?: string | null
  approved_at?: string | null
  expires_at?: string | null
}

export interface SupportTicket {
  id: number
  company_id: number
  subject: string
  sub_subject?: string | null
  type?: string | null
  status?: string | null
  assigned_admin_id?: number | null
  created_at?: string
  last_activity_at?: string
  support_session?: SupportSession | null
}

export interface TicketMessage {
  id: number
  sender_type: 'tenant' | 'agent'
  body: string
  is_deleted?: boolean
  created_at: string
}

/** A ticket with one page of its thread, oldest first. */
export interface TicketPage extends SupportTicket {
  messages?: TicketMessage[]
  has_more?: boolean
  /**
   * Cursor to the next older page, sent back as `before` when older messages are loaded.
   */
  next_before?: number | string | null
}

/**
 * An empty status reads as 'new' too, not only a missing one.
 */
export const statusLabel = ({ status }: SupportTicket) => humanizeCode(status || 'new')

/**
 * With a sub-subject it gives 'Website • Logo', and without one, or with an empty one, just
 * 'Website'.
 */
export const ticketTitle = ({ subject, sub_subject }: Pick<SupportTicket, 'subject' | 'sub_subject'>) =>
  sub_subject ? `${subject} • ${sub_subject}` : subject

/**
 * Ignores case, and a ticket without a status counts as open.
 */
export const isClosed = ({ status }: Pick<SupportTicket, 'status'>) => status?.toLowerCase() === 'closed'

const isWebsiteDesign = ({ type }: SupportTicket) => type?.toLowerCase() === 'website_design'

/** Only these can have a support session. */
export const isWebsiteTicket = (ticket: SupportTicket) =>
  isWebsiteDesign(ticket) || ticket.subject?.toLowerCase() === 'website'

/**
 * The type alone decides. A ticket with the subject 'website' but another type gets the ordinary
 * statuses, although isWebsiteTicket accepts it.
 */
export const statusesOf = (ticket: SupportTicket): readonly string[] =>
  isWebsiteDesign(ticket) ? WEBSITE_DESIGN_TICKET_STATUSES : TICKET_STATUSES

export type SessionStage = 'none' | 'awaiting_approval' | 'approved' | 'active' | 'over'

export function sessionStage(session: SupportSession | null | undefined): SessionStage {
  if (!session) return 'none'
  // 'pending' covers two stages, told apart by approved_at. Any status other than 'pending' and
  // 'active' counts as over; expires_at is not consulted, so the browser's clock has no say.
  if (session.status === 'pending') return session.approved_at ? 'approved' : 'awaiting_approval'
  return session.status === 'active' ? 'active' : 'over'
}
