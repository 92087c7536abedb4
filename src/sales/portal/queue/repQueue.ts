import { humanizeCode } from '@/core/format'
import type { LeadActivity, SalesLead } from '../../crm/records/salesLead'

/** A lead as its rep gets it. A protected one comes without its number. */
export interface RepLead extends SalesLead {
  lead_access_mode?: string | null
  phone_masked?: string | null
  can_call_via_twilio?: boolean
  call_disabled_reason?: string | null
}

export const isProtectedLead = (lead: RepLead | null) => lead?.lead_access_mode === 'protected_twilio'

export const QUEUE_PROGRESS_METRICS = [
  ['assigned_total', 'Assigned Total'],
  ['submitted_today', 'Submitted Today'],
  ['callbacks_due', 'Callbacks Due'],
] as const

export interface QueueProgress {
  assigned_total?: number
  submitted_today?: number
  callbacks_due?: number
  by_status?: Record<string, number> | null
  /** The rep's queue is above the soft cap, so no fresh leads are served. */
  fresh_serving_restricted?: boolean
}

export type DueCallback = Pick<SalesLead, 'id' | 'company_name' | 'contact_name' | 'callback_at'>

export interface QueueHistoryEntry
  extends Pick<LeadActivity, 'id' | 'action_type' | 'outcome' | 'created_at' | 'callback_at'> {
  lead_id: number
  company_name?: string | null
}

export const describeStatuses = ({ by_status }: QueueProgress) =>
  Object.entries(by_status ?? {})
    .map(([status, count]) => `${humanizeCode(status)}: ${count}`)
    .join(' • ') || 'No assigned statuses yet.'
