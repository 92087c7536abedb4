/*
 * Describes inbound calls, metrics, rep phones and call filters, and turns their often missing
 * values into display text. Nearly everything except ids is optional or nullable, so the views
 * lean on the small helpers here for a fallback. Several types are derived from the constant
 * tables, which keeps labels, keys and types in step.
 */
import { isRecord } from '@/core/isRecord'

type Text = string | null

/** What the inbound views show where there is no value. */
export const DASH = '-'

interface InboundRecording {
  id: number
  source_type?: Text
  recording_sid?: Text
  status?: Text
  duration_seconds?: number | null
  recording_url?: Text
}

/** The CRM record whose number the caller has. */
interface MatchedRecord {
  type?: Text
  id: number
  company_name?: Text
  contact_name?: Text
  name?: Text
}

export interface InboundCall {
  id: number
  started_at?: Text
  answered_at?: Text
  ended_at?: Text
  from_phone?: Text
  from_phone_normalized?: Text
  to_phone?: Text
  to_phone_normalized?: Text
  department_key?: Text
  assigned_rep_id?: number | null
  assigned_rep_name?: Text
  status?: Text
  route_result?: Text
  wait_seconds?: number | null
  duration_seconds?: number | null
  is_voicemail_left?: boolean
  twilio_call_sid?: Text
  matched_preview?: MatchedRecord | null
  recordings?: InboundRecording[]
  meta?: unknown
}

export const INBOUND_METRICS = {
  answered_today: 'Answered Today',
  missed_today: 'Missed Today',
  abandoned_today: 'Abandoned Today',
  voicemail_today: 'Voicemail Today',
  avg_wait_seconds_today: 'Avg Wait (s)',
} as const

/**
 * Taken from the label table, so an entry added there extends this type, and the metric cards,
 * which walk the table, show it too.
 */
export type InboundMetric = keyof typeof INBOUND_METRICS

/**
 * Partial because a figure may be absent; readers have to supply their own default.
 */
export type InboundOverview = Partial<Record<InboundMetric, number | string>>

/** The statuses that a rep chooses; `ringing` and `in_call` are the back end's. */
export const CHOSEN_STATUSES = {
  available: 'Available',
  paused: 'Paused',
  offline: 'Offline',
  wrap_up: 'Wrap up',
} as const

export type InboundAvailabilityStatus = keyof typeof CHOSEN_STATUSES | 'ringing' | 'in_call'

/** One rep's phone in one department. */
export interface InboundRepAvailability {
  sales_rep_id?: number
  full_name?: Text
  department_key?: Text
  status?: InboundAvailabilityStatus | null
  device_registered?: boolean
  current_call_sid?: Text
  last_seen_at?: Text
  last_status_changed_at?: Text
  manual_pause_reason?: Text
}

/**
 * The state with no filter set: empty strings and false. The filter type below is derived from it,
 * so a new filter needs an entry here.
 */
export const NO_CALL_FILTERS = {
  date_from: '',
  date_to: '',
  department_key: '',
  rep_id: '',
  status: '',
  caller: '',
  has_recording: false,
  voicemail_only: false,
}

export type InboundCallFilters = typeof NO_CALL_FILTERS

/**
 * Uses `||`, so an empty string falls through like null does. The number as received comes before
 * the normalized one, and a missing call gives the fallback.
 */
export const callerOf = (call: InboundCall | null | undefined, fallback = 'Unknown') =>
  call?.from_phone || call?.from_phone_normalized || fallback

/**
 * A call with rep id 7 and no name gives "Rep #7"; with neither of them it gives the dash.
 */
export const repOfCall = ({ assigned_rep_name, assigned_rep_id }: InboundCall) =>
  assigned_rep_name || (assigned_rep_id ? `Rep #${assigned_rep_id}` : DASH)

/**
 * The default fallback is the match's own type, which may be missing as well, so without a given
 * fallback the result can be null or undefined.
 */
export const matchName = (match: MatchedRecord, fallback = match.type) =>
  match.company_name || match.contact_name || match.name || fallback

/**
 * A missing phone row counts as not registered, the same as a false or absent flag.
 */
export const registrationOf = (phone: InboundRepAvailability | null | undefined) =>
  phone?.device_registered ? 'Device registered' : 'Device not registered'

const META_LINES = 10

/**
 * Meta can be any JSON, and what is not a record gives no lines. The first ten entries are kept.
 * Strings stay bare and other values become JSON: `{ a: 'x', b: { n: 1 } }` gives "a: x" and "b:
 * {"n":1}".
 */
export const describeCallMeta = ({ meta }: InboundCall) =>
  Object.entries(isRecord(meta) ? meta : {})
    .slice(0, META_LINES)
    .map(([key, value]) => `${key}: ${typeof value === 'string' ? value : JSON.stringify(value)}`)
