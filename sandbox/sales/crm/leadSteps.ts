/*
 * Holds the steps that write to a lead: adding, assigning, counting an attempt and recording its
 * outcome. They all end in changeLead, which pairs the update with an activity entry. An attempt
 * and its outcome belong together: countAttempt clears the last outcome, and recordOutcome reads
 * that gap to tell whether the attempt was already counted. The helpers at the end check input
 * before anything is written.
 */
import { DateTime } from 'luxon'
import type { CallOutcome, LeadActivity } from '@/sales/crm/records/salesLead'
import { leadTexts } from '@/sales/crm/records/salesLead'
import type { Account } from '../../business/companies'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { isoNow } from '../../platform_admin/data'
import type { StoredCall } from '../telephony/data'
import { talkSeconds } from '../telephony/data'
import type { StoredLead } from './data'
import { salesClock } from './data'
import { UNREACHED_OUTCOMES } from './leadViews'

type Entry = Omit<LeadActivity, 'id' | 'created_at'>

/**
 * Spread into a change to release the lock. Both fields belong together, so no lock time remains
 * without a holder.
 */
export const UNLOCKED = { locked_by_rep_id: null, locked_at: null }

/**
 * The name is stored beside the id; an admin whose names are both blank appears by email.
 */
export const byAdmin = ({ id, first_name, last_name, email }: Account) => ({
  admin_id: id,
  admin_name: `${first_name} ${last_name}`.trim() || email,
})

/** Changes a lead, and writes into its activity what happened. */
export function changeLead(backend: Backend, id: number, changes: Partial<StoredLead>, entry: Entry): StoredLead {
  // One instant serves both writes, so the activity entry and the lead's updated_at agree exactly.
  const now = isoNow(backend)
  backend.store.table('lead_activity').insert({ ...entry, lead_id: id, created_at: now })
  return backend.store.table('sales_leads').update(id, { ...changes, updated_at: now }) as StoredLead
}

export function addLead(backend: Backend, fields: Partial<StoredLead>, entry: Entry): StoredLead {
  const now = isoNow(backend)
  // Attempts must start as an array because countAttempt spreads it. Given fields override these
  // defaults, which is how an import stores a lead as duplicate from the start.
  const blank = { status: 'new', priority: 0, attempts: [], created_at: now, updated_at: now }
  const { id } = backend.store.table('sales_leads').insert({ ...blank, ...fields, ...leadTexts(fields) })
  // The empty change is there for its activity entry, which opens the lead's history.
  return changeLead(backend, id, {}, entry)
}

/** Gives a lead to a rep, or with null back to the pool. */
export function assignLead(
  backend: Backend,
  lead: StoredLead,
  repId: number | null,
  reason: string | undefined,
  admin: Account,
) {
  const now = isoNow(backend)
  const actor = byAdmin(admin)
  const assignments = backend.store.table('lead_assignments')
  // A lead has at most one assignment without an end. It is closed before the next one is
  // inserted, even if the same rep gets the lead again.
  const running = assignments.find(({ lead_id, unassigned_at }) => lead_id === lead.id && !unassigned_at)
  if (running) assignments.update(running.id, { unassigned_at: now })
  if (repId) {
    const by = { assigned_by_admin_id: actor.admin_id, assigned_by_admin_name: actor.admin_name }
    assignments.insert({ lead_id: lead.id, sales_rep_id: repId, assigned_at: now, reason, ...by })
  }
  const previous_rep_id = lead.assigned_rep_id
  // Only new and assigned follow the assignment; a lead further along, say interested, keeps its
  // status when it changes hands. Taking a lead from rep 4 back to the pool clears assigned_at,
  // but leaves last_assignment_at as it was.
  const changes: Partial<StoredLead> = {
    ...UNLOCKED,
    assigned_rep_id: repId,
    assigned_at: repId ? now : null,
    ...(repId && { last_assignment_at: now }),
    ...(previous_rep_id && { last_reassignment_at: now, last_reassignment_reason: reason }),
    ...(['new', 'assigned'].includes(lead.status) && { status: repId ? 'assigned' : 'new' }),
  }
  // The reason is recorded as one for reassignment only if there was a rep before.
  const meta = { previous_rep_id, reassignment_reason: previous_rep_id && reason }
  return changeLead(backend, lead.id, changes, { action_type: repId ? 'assigned' : 'unassigned', ...actor, meta })
}

/** Counts a try to reach the lead. */
export function countAttempt(backend: Backend, leadId: number, repId: number, action_type: string) {
  const { now, dayStart } = salesClock(backend)
  const lead = backend.store.table('sales_leads').get(leadId) as StoredLead
  // Appending keeps the list oldest first.
  const attempts = [...lead.attempts, now]
  // When the lead was contacted before, this is false, and spreading false adds nothing, so the
  // first contact is never overwritten.
  const first = !lead.first_contact_at && { first_contact_at: now, first_contact_rep_id: repId }
  // The null outcome marks the attempt as still open until recordOutcome fills it in.
  const last = { last_attempt_at: now, last_attempt_rep_id: repId, last_attempt_outcome: null }
  // Both numbers include the present attempt: after two tries yesterday, the first one today is
  // number 3 overall and number 1 today.
  const meta = { attempt_number: attempts.length, attempt_number_today: attempts.filter((at) => at >= dayStart).length }
  return changeLead(backend, leadId, { attempts, ...first, ...last }, { action_type, sales_rep_id: repId, meta })
}

/**
 * Typed over all outcomes, so a new one does not compile until its effect is decided here. The
 * flags set alongside the status also stop a later restore where the lead is subscribed or must
 * not be called.
 */
const EFFECTS: Record<CallOutcome, Partial<StoredLead>> = {
  no_answer: { status: 'attempted' },
  busy: { status: 'attempted' },
  voicemail: { status: 'attempted' },
  wrong_number: { status: 'closed' },
  interested: { status: 'interested' },
  call_back_later: { status: 'callback' },
  booked_demo: { status: 'booked_demo' },
  not_interested: { status: 'closed' },
  do_not_call: { status: 'suppressed', is_do_not_call: true },
  already_subscribed: { status: 'suppressed', is_subscribed: true },
  duplicate: { status: 'duplicate', is_duplicate: true },
}

/**
 * A call status that is not listed suggests no_answer.
 */
const SUGGESTED_OUTCOMES: Record<string, CallOutcome> = {
  completed: 'interested',
  busy: 'busy',
  failed: 'wrong_number',
}

/** Somebody who was connected cannot have found the line busy, and nobody is interested without a word spoken. */
function compareWithCall(call: StoredCall, outcome: CallOutcome) {
  const needsConnection = !UNREACHED_OUTCOMES.includes(outcome) && outcome !== 'wrong_number'
  // On an answered call only no_answer and busy contradict it. On an unanswered one, the unreached
  // outcomes and wrong_number fit, while interested, for example, is a mismatch.
  const isMatch = call.answered_at ? outcome !== 'no_answer' && outcome !== 'busy' : !needsConnection
  return {
    qa_outcome_match: isMatch,
    is_qa_outcome_mismatch: !isMatch,
    qa_review_state: isMatch ? null : 'unresolved',
    qa_twilio_status: call.status,
    qa_rep_outcome: outcome,
    qa_suggested_outcome: SUGGESTED_OUTCOMES[call.status] ?? 'no_answer',
    qa_call_duration: talkSeconds(call),
    qa_call_sid: call.sid,
  }
}

export interface Outcome {
  outcome: CallOutcome
  note?: string
  callback_at?: string | null
  deal_id?: number
}

/** Records how a try ended and releases the lead. One that was dialed outside the system is counted only now. */
export function recordOutcome(
  backend: Backend,
  leadId: number,
  repId: number,
  { outcome, note, callback_at = null, deal_id }: Outcome,
) {
  const before = backend.store.table('sales_leads').get(leadId) as StoredLead
  // An attempt without an outcome was counted when it began. Counting it again would use up the
  // lead's daily attempts twice as fast.
  const isCounted = before.last_attempt_at && !before.last_attempt_outcome
  const lead = isCounted ? before : countAttempt(backend, leadId, repId, 'manual_attempt')
  // The lower bound on the start keeps the call of an earlier attempt from being compared with
  // this outcome.
  const call = backend.store
    .table('voice_calls')
    .find(
      ({ lead_id, started_at, direction }) =>
        direction === 'outbound' && lead_id === leadId && started_at >= (lead.last_attempt_at ?? ''),
    )
  const qa = call && compareWithCall(call, outcome)
  const isFirstTalk =
    !lead.first_meaningful_contact_at && ['interested', 'call_back_later', 'booked_demo'].includes(outcome)
  // An outcome without a callback time clears the earlier callback, as the default is null. A deal
  // is only replaced when a new one is given.
  const changes = {
    ...EFFECTS[outcome],
    ...UNLOCKED,
    ...qa,
    ...(isFirstTalk && { first_meaningful_contact_at: isoNow(backend), first_meaningful_contact_rep_id: repId }),
    last_outcome: outcome,
    last_attempt_outcome: outcome,
    callback_at,
    sales_deal_id: deal_id ?? lead.sales_deal_id,
  }
  const meta = qa && {
    twilio_status: qa.qa_twilio_status,
    suggested_outcome: qa.qa_suggested_outcome,
    qa_outcome_match: qa.qa_outcome_match,
  }
  return changeLead(backend, leadId, changes, {
    action_type: 'outcome_submitted',
    sales_rep_id: repId,
    outcome,
    note,
    callback_at,
    meta,
  })
}

/** A timestamp from a request as it is stored. */
export const instant = (text: string | null | undefined) =>
  text ? (DateTime.fromISO(text, { zone: 'utc' }).toISO() ?? refuse(400, 'This is not a valid callback time.')) : null

/** A rep who can take leads. */
export function activeRepId({ store }: Backend, id: unknown): number {
  // The id may come from a form as text, hence the conversion.
  const rep = store.table('sales_reps').get(Number(id)) ?? refuse(404, 'There is no such sales rep.')
  return rep.is_active ? rep.id : refuse(400, `${rep.full_name} is inactive and cannot take leads.`)
}
