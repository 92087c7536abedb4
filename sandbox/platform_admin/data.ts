import type { AuditLogEntry } from '@/platform_admin/audit/auditLogEntry'
import type { PlatformAdminRole } from '@/platform_admin/common/platformAdminUser'
import type { Backend } from '../core/backend'
import type { OfTenant, Row } from '../core/store'

declare module '../business/companies' {
  interface Account {
    /** Of the platform's staff: their role in the console, and the ticket subjects that a support agent covers. */
    platform_role?: PlatformAdminRole
    coverage?: string[]
  }
  interface Company {
    created_at?: string
    disabled_at?: string
    disabled_reason?: string
  }
}

export interface StoredTicket extends OfTenant {
  /** The account of the manager who asked; mails about the ticket go there. */
  opened_by: number
  subject: string
  sub_subject: string | null
  type: string | null
  status: string
  assigned_admin_id: number | null
  created_at: string
  last_activity_at: string
}

export interface StoredMessage extends Row {
  ticket_id: number
  sender_type: 'tenant' | 'agent'
  body: string
  is_deleted: boolean
  created_at: string
}

export interface StoredSession extends OfTenant {
  ticket_id: number
  status: 'pending' | 'active' | 'ended'
  scope: string
  /** Who asked for it, and from its start on who works in it. */
  agent_id: number
  approval_token: string
  requested_at: string
  approved_at: string | null
  expires_at: string | null
}

export interface TenantNoteRow extends OfTenant {
  note: string
  created_at: string
}

/** A tenant's user tried to sign in, or their browser reported the page that it shows. */
export interface UserTrace extends OfTenant {
  account_id: number
  kind: 'login' | 'ping'
  timestamp: string
  source: string
  outcome?: string
  page?: string
  ip_masked: string
  user_agent: string
  country?: string
  region?: string
  city?: string
}

export interface PasswordLink extends Row {
  account_id: number
  token: string
  expires_at: string
}

declare module '../core/store' {
  interface Tables {
    audit_log: AuditLogEntry
    support_tickets: StoredTicket
    ticket_messages: StoredMessage
    support_sessions: StoredSession
    tenant_notes: TenantNoteRow
    user_traces: UserTrace
    password_links: PasswordLink
  }
}

/** admin@demo.test, who owns the platform. */
export const OWNER_ID = 4

export const isoNow = ({ now }: Backend) => now().toISO() ?? ''

export type AuditDetails = Partial<Omit<AuditLogEntry, 'id' | 'action' | 'target_type' | 'target_id'>>

export function writeAudit(backend: Backend, action: string, type: string, id: number, details?: AuditDetails) {
  backend.store
    .table('audit_log')
    .insert({ action, target_type: type, target_id: id, created_at: isoNow(backend), ...details })
}
