/*
 * Describes the data of the AI caller (what is known about a lead, its calls, the result of a run)
 * and turns the form for recording a call result into a request body. The form starts as
 * EMPTY_AI_RESULT_FORM, and aiResultBody checks it and converts it on submit. Its complaints are
 * thrown as UserError, so callers must expect it to throw before anything is sent.
 */
import { zonedInputToUtcIso } from '@/core/dates/timezoneUtils'
import { UserError } from '@/core/http/errorMessage'

export const AI_SDR_RESULT_KEYS = [
  'asked_not_to_call_again',
  'asked_for_info_by_email',
  'wants_account_or_registration',
  'unavailable_but_open_later',
  'no_answer',
  'voicemail',
  'busy',
  'wrong_number',
  'not_interested',
] as const

/**
 * Derived from the list above, so a key added there is at once part of the type.
 */
export type AiSdrResultKey = (typeof AI_SDR_RESULT_KEYS)[number]

export interface AiSdrLeadContext {
  enabled?: boolean
  /** Why the AI caller may not call this lead now. */
  block_reason?: string | null
  context?: {
    last_outcome?: string | null
    callback_at?: string | null
    demo_link_sent_recently?: boolean
    invite_sent_recently?: boolean
    ai_sdr_excluded?: boolean
    assigned_rep_ai_sdr_paused?: boolean
    sales_deal_id?: number | null
    recent_ai_call_count_7d?: number
    latest_notes?: string[]
  } | null
}

export interface AiSdrCall {
  id: number
  status?: string | null
  result?: string | null
  started_at?: string | null
  duration_seconds?: number | null
  demo_link_sent?: boolean
  invite_link_sent?: boolean
  callback_set?: boolean
  twilio_call_sid?: string | null
  model_name?: string | null
  recording_url?: string | null
}

export interface AiSdrRun {
  started: boolean
  reason?: string | null
  lead_id?: number | null
  sales_rep_id?: number | null
}

/**
 * The cast widens result_key to any result key or blank. Without it, the form type derived from
 * this object would accept no real result.
 */
export const EMPTY_AI_RESULT_FORM = {
  result_key: '' as AiSdrResultKey | '',
  callback_at: '',
  explicit_demo_resend: false,
  explicit_invite_resend: false,
  summary: '',
}

export type AiSdrResultForm = typeof EMPTY_AI_RESULT_FORM

/**
 * The only result that needs a time. aiResultBody uses the same test both to keep the time and to
 * demand it.
 */
export const needsCallback = (key: AiSdrResultForm['result_key']) => key === 'unavailable_but_open_later'

/** A time that was typed under another result stays behind: nobody is called back who asked not to be. */
export function aiResultBody(form: AiSdrResultForm, zone: string) {
  // Comes first also for the types: after this check result_key can no longer be blank, and the
  // body's type carries that on.
  if (!form.result_key) throw new UserError('Select an AI result first.')
  // The typed time is read as local to the given zone and sent as UTC. A "busy" result gives null
  // even if a time was typed.
  const callback_at = needsCallback(form.result_key) ? zonedInputToUtcIso(form.callback_at, zone) : null
  if (needsCallback(form.result_key) && !callback_at)
    throw new UserError('Callback time is required for unavailable_but_open_later.')
  // The spread must come first, so that the checked key, the converted time and the summary
  // replace the raw form values.
  return { ...form, result_key: form.result_key, callback_at, summary: form.summary || undefined }
}

export type AiSdrResultBody = ReturnType<typeof aiResultBody>
