import type { DateTime } from 'luxon'
import type { LeadImportBatch } from '@/sales/crm/import/leadImport'
import type { AiSdrCall } from '@/sales/crm/records/aiSdr'
import type { LeadActivity, LeadAssignment, LeadTexts, SalesLead } from '@/sales/crm/records/salesLead'
import type { Backend } from '../../core/backend'

export interface StoredLead extends Omit<SalesLead, keyof LeadTexts>, LeadTexts {
  status: string
  priority: number
  created_at: string
  updated_at: string
  /** When it was tried, oldest first. */
  attempts: string[]
  /** A skipped lead goes to the end of its rep's queue. */
  skipped_at?: string
}

export interface StoredAssignment extends LeadAssignment {
  lead_id: number
}

export interface StoredActivity extends LeadActivity {
  lead_id: number
  created_at: string
}

export interface StoredAiCall extends AiSdrCall {
  lead_id: number
  started_at: string
}

declare module '../../core/store' {
  interface Tables {
    sales_leads: StoredLead
    lead_assignments: StoredAssignment
    lead_activity: StoredActivity
    lead_import_batches: LeadImportBatch
    ai_sdr_calls: StoredAiCall
  }
}

/** The sales team's days begin and end in this zone. */
export const SALES_ZONE = 'America/Toronto'

/** The present and the ends of today as ISO instants, which compare as texts. */
export function salesClock(backend: Backend) {
  const moment = backend.now()
  const day = moment.setZone(SALES_ZONE)
  const iso = (time: DateTime) => time.toUTC().toISO() ?? ''
  return {
    now: iso(moment),
    dayStart: iso(day.startOf('day')),
    dayEnd: iso(day.endOf('day')),
    ago: (minutes: number) => iso(moment.minus({ minutes })),
  }
}

export const DAY_MINUTES = 1440
