/**
 * Describes a lead as the back end sends it, with its assignments, lock and activities, and holds
 * the lists that forms and labels draw on. LEAD_TEXT_FIELDS is the root of the text fields:
 * LeadTexts, LEAD_TEXT_NAMES and the text properties of SalesLead all derive from it, so a key
 * added there reaches them together. leadTexts turns the nullable texts of a record into the plain
 * strings that a form needs. Optional fields of type Text or Id can be absent as well as null, so
 * readers have to allow for both.
 */
type Text = string | null
type Id = number | null

export const LEAD_PRIORITIES = [0, 1, 2, 3, 4, 5] as const

/** The texts that describe a lead, with their labels. */
export const LEAD_TEXT_FIELDS = {
  company_name: 'Company name',
  contact_name: 'Contact name',
  phone: 'Phone',
  email: 'Email',
  website: 'Website',
  industry: 'Industry',
  city: 'City',
  country: 'Country',
  source: 'Source',
} as const

export type LeadTexts = Record<keyof typeof LEAD_TEXT_FIELDS, string>

/**
 * Object.keys is typed as plain strings, so the cast restores the exact names. Their order is that
 * of the declaration above.
 */
export const LEAD_TEXT_NAMES = Object.keys(LEAD_TEXT_FIELDS) as (keyof LeadTexts)[]

/**
 * CallOutcome is derived from this list, so a code added here widens the type as well.
 */
export const REP_CALL_OUTCOMES = [
  'no_answer',
  'busy',
  'voicemail',
  'wrong_number',
  'interested',
  'call_back_later',
  'booked_demo',
  'not_interested',
  'do_not_call',
  'already_subscribed',
  'duplicate',
] as const

export type CallOutcome = (typeof REP_CALL_OUTCOMES)[number]

export type QaReviewState = 'acknowledged' | 'resolved'

export const DEFAULT_SOFT_CAP = 25

export interface RepWorkload {
  active_assigned_count?: number
  soft_cap_active_assigned_leads?: number
  fairness_state?: Text
  is_overloaded?: boolean
}

/** How the telephony service's result of the latest call compares with the outcome that the rep gave. */
interface LeadCallQa {
  is_qa_outcome_mismatch?: boolean
  /**
   * Null and absent differ from false here: a plain falsy test would count a call without a
   * verdict as a mismatch.
   */
  qa_outcome_match?: boolean | null
  qa_twilio_status?: Text
  qa_rep_outcome?: Text
  qa_suggested_outcome?: Text
  qa_call_duration?: number | null
  qa_call_sid?: Text
  /**
   * Typed as free text rather than QaReviewState, so the compiler does not limit it to the two
   * review states.
   */
  qa_review_state?: Text
  qa_reviewed_by_admin_name?: Text
  qa_reviewed_by_admin_id?: Id
  qa_reviewed_at?: Text
  qa_review_note?: Text
}

/** Who reached the lead, and when: what a dispute about commission is settled by. */
interface LeadAttribution {
  first_contact_at?: Text
  first_contact_rep_id?: Id
  first_meaningful_contact_at?: Text
  first_meaningful_contact_rep_id?: Id
  last_attempt_at?: Text
  last_attempt_rep_id?: Id
  last_attempt_outcome?: Text
  last_assignment_at?: Text
  last_reassignment_at?: Text
  last_reassignment_reason?: Text
}

/** A prospective customer company. The back end sets every flag. */
export interface SalesLead extends Partial<Record<keyof LeadTexts, Text>>, LeadCallQa, LeadAttribution {
  /**
   * The one required field, so an object with nothing but an id is a valid lead.
   */
  id: number
  priority?: number | null
  status?: Text
  assigned_rep_id?: Id
  assigned_at?: Text
  assigned_rep_workload?: RepWorkload | null
  locked_by_rep_id?: Id
  locked_at?: Text
  callback_at?: Text
  last_outcome?: Text
  attempt_count_today?: number
  sales_deal_id?: Id
  converted_company_id?: Id
  is_subscribed?: boolean
  is_duplicate?: boolean
  is_do_not_call?: boolean
  ai_sdr_excluded?: boolean
  is_attempt_limited?: boolean
  is_retry_cooldown_blocked?: boolean
  is_company_contact_throttle_active?: boolean
  is_callback_overdue?: boolean
  is_stale_assigned?: boolean
}

export interface LeadAssignment {
  id: number
  sales_rep_id: number
  assigned_at?: Text
  unassigned_at?: Text
  assigned_by_admin_name?: Text
  assigned_by_admin_id?: Id
  reason?: Text
}

export interface LeadLockInfo {
  valid_for_assigned_rep?: boolean
}

/**
 * The lead and the lock can each be null, while the assignments are a list even when there are
 * none.
 */
export interface LeadDetail {
  lead: SalesLead | null
  assignments: LeadAssignment[]
  lock: LeadLockInfo | null
}

export interface LeadActivity {
  id: number
  action_type?: Text
  outcome?: Text
  created_at?: Text
  note?: Text
  callback_at?: Text
  sales_rep_id?: Id
  sales_rep_name?: Text
  admin_id?: Id
  admin_name?: Text
  /**
   * Its shape is not guaranteed, so it must be narrowed before a key is read.
   */
  meta?: unknown
}

/** A lead's texts as a form holds them; all empty without a lead. */
export const leadTexts = (lead: Partial<Record<keyof LeadTexts, Text>> = {}) =>
  Object.fromEntries(LEAD_TEXT_NAMES.map((name) => [name, lead[name] ?? ''])) as LeadTexts

/**
 * Filtering first keeps a stray comma out: a city without a country gives just the city, and with
 * neither the result is an empty string.
 */
export const placeOf = ({ city, country }: SalesLead) => [city, country].filter(Boolean).join(', ')
