/*
 * Holds the choices for filtering and sorting the lead list, and the filter state it starts with.
 * Flags and sort fields are fixed lists, while statuses and sources are gathered from the leads at
 * hand, so a value that none of them has is not offered. Outcomes also include the known call
 * outcomes, whichever leads are loaded. Only the sources are sorted here.
 */
import { distinct } from '../../common/options'
import type { SalesLead } from './salesLead'
import { REP_CALL_OUTCOMES } from './salesLead'

export const LEAD_FLAG_FILTERS = {
  assigned: 'Assigned',
  unassigned: 'Unassigned',
  subscribed: 'Subscribed',
  duplicate: 'Duplicate',
  do_not_call: 'Do not call',
  attempt_limit: 'Attempt limit',
  retry_cooldown: 'Retry cooldown',
  company_throttle: 'Company throttle',
  qa_mismatch: 'QA mismatch',
  qa_unresolved: 'QA unresolved',
  qa_acknowledged: 'QA acknowledged',
  qa_resolved: 'QA resolved',
  overdue_callback: 'Overdue callback',
  stale_assigned: 'Stale assigned',
} as const

export const LEAD_SORTS = {
  created_at: 'Created',
  updated_at: 'Updated',
  callback_at: 'Callback',
  priority: 'Priority',
  company_name: 'Company',
  status: 'Status',
  assigned_at: 'Assigned at',
} as const

/**
 * Not marked as const, so each field has the type string and LeadFilters can hold any chosen
 * value. The compiler therefore doesn't check sort_by against LEAD_SORTS.
 */
export const FIRST_LEAD_FILTERS = {
  q: '',
  status: '',
  assigned_rep_id: '',
  source: '',
  flag: '',
  outcome: '',
  callback_state: '',
  sort_by: 'created_at',
  sort_dir: 'desc',
}

export type LeadFilters = typeof FIRST_LEAD_FILTERS

export type LeadListQuery = LeadFilters & { page: number; per_page: number }

/** What the status, source and outcome filters offer: it follows from the leads on the page. */
export const leadFilterChoices = (leads: readonly SalesLead[]) => ({
  statuses: distinct(leads.map(({ status }) => status)),
  sources: distinct(leads.map(({ source }) => source)).sort((a, b) => a.localeCompare(b)),
  outcomes: distinct([...leads.map(({ last_outcome }) => last_outcome), ...REP_CALL_OUTCOMES]),
})
