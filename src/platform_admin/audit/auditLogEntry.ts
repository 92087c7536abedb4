type Text = string | null

/** One action that was taken through the platform, with whom and what it concerned. */
export interface AuditLogEntry {
  id: number
  action: string
  target_type: string
  target_id: number
  created_at: string
  ticket_subject?: Text
  company_name?: Text
  admin_email?: Text
  support_agent_email?: Text
  manager_email?: Text
  support_session_scope?: Text
  support_session_mode?: Text
  payload?: Record<string, unknown> | null
}

/** A line for each party or record that an entry concerns. */
export function concernsOf(entry: AuditLogEntry): string[] {
  const { support_session_scope: scope, support_session_mode: mode } = entry
  const session = mode ? `${scope || '—'} • ${mode}` : scope
  const lines = {
    Ticket: entry.ticket_subject,
    Company: entry.company_name,
    Actor: entry.admin_email,
    'Support agent': entry.support_agent_email,
    Manager: entry.manager_email,
    'Support session': session,
  }
  return Object.entries(lines).flatMap(([label, value]) => (value ? [`${label}: ${value}`] : []))
}

export const payloadText = ({ payload }: AuditLogEntry) =>
  payload && Object.keys(payload).length ? JSON.stringify(payload) : ''
