/*
 * Finds a rep for an incoming call and shapes stored calls for display. receiveCall tries the
 * dialed department, then its fallback, and stores the call as ringing; when no rep can take it,
 * giveUp ends it at once. The choice rests on availabilityOf, which lays a rep's live call over
 * what their phone last reported, so a rep who is ringing or talking is passed over.
 */
import { isRecord } from '@/core/isRecord'
import type { InboundCall, InboundRepAvailability } from '@/sales/inbound/inboundCall'
import type { InboundDepartment, InboundMapping } from '@/sales/inbound/inboundRouting'
import { mappingsOf } from '@/sales/inbound/inboundRouting'
import type { Backend } from '../../core/backend'
import { only, within } from '../../core/lists'
import { isoNow } from '../../platform_admin/data'
import { SALES_ZONE } from '../crm/data'
import { toE164 } from '../reps'
import { departmentOf, giveUp, liveCallOf } from './calls'
import type { StoredCall, StoredPhone } from './data'
import {
  isProtecting,
  maskPhone,
  newCallSid,
  recordingAddress,
  SALES_NUMBER,
  secondsBetween,
  talkSeconds,
} from './data'

type Department = Required<InboundDepartment>

export const activeMappings = ({ store }: Backend, test: (mapping: InboundMapping) => boolean) =>
  store.table('inbound_mappings').list((mapping) => mapping.is_active && test(mapping))

/** A rep's phone; while a call rings or runs, that is its status. */
export function availabilityOf(backend: Backend, repId: number): InboundRepAvailability {
  // A rep with no stored phone counts as offline and is therefore never rung.
  const { id: _, ...told }: StoredPhone = backend.store.table('rep_phones').get(repId) ?? {
    id: repId,
    status: 'offline',
  }
  // This lookup lets the clock act first, so merely reading availability can write to the store: a
  // ringing call past its timeout is ended here and no longer makes the rep busy.
  const call = liveCallOf(backend, repId)
  const busy = call && ({ status: call.answered_at ? 'in_call' : 'ringing', current_call_sid: call.sid } as const)
  // The order matters: the live call's status must come last to win over the stored one. Without a
  // live call the spread adds nothing.
  return { ...told, sales_rep_id: repId, ...busy }
}

/** Hours are `{ "mon": ["09:00", "17:00"], … }` in the team's zone; without any the department never closes. */
function isOpenNow(backend: Backend, { business_hours_json: hours }: Department) {
  if (!isRecord(hours) || !Object.keys(hours).length) return true
  const local = backend.now().setZone(SALES_ZONE).setLocale('en')
  // Luxon's 'ccc' gives 'Mon' in English, which becomes the key 'mon'; the locale is fixed above
  // because another language would yield other keys. A day with no entry is not an array, so the
  // department is closed.
  const today = hours[local.toFormat('ccc').toLowerCase()]
  return Array.isArray(today) && within(local.toFormat('HH:mm'), today[0], today[1])
}

function repToRing(backend: Backend, department: Department | undefined) {
  // An undefined department, as when there is no fallback, yields no rep.
  if (!department?.is_active || !isOpenNow(backend, department)) return undefined
  const { department_key: key, ring_strategy, fixed_rep_id } = department
  const ordered = mappingsOf(
    key,
    activeMappings(backend, () => true),
  )
  // The sort is stable, so reps with the same is_primary keep the order that mappingsOf gave them.
  // Other strategies use that order as it is.
  if (ring_strategy === 'first_available') ordered.sort((a, b) => Number(b.is_primary) - Number(a.is_primary))
  return ordered
    .map(({ sales_rep_id }) => sales_rep_id)
    .filter((id) => backend.store.table('sales_reps').get(id)?.is_active)
    .filter((id) => ring_strategy !== 'fixed_rep' || id === fixed_rep_id)
    .find((id) => {
      const phone = availabilityOf(backend, id)
      // The phone must be set to this very department: a rep mapped to both Sales and Support is
      // rung only for the one their phone names.
      return phone.status === 'available' && phone.device_registered && phone.department_key === key
    })
}

/** Somebody dials the sales number and presses a department's digit. */
export function receiveCall(backend: Backend, from_phone: string, department: Department): StoredCall {
  // Null when the text is no phone number. The lead search below tests for that first; otherwise
  // null would equal null and the caller would be matched to a lead whose own number cannot be
  // read.
  const number = toE164(from_phone)
  const ownRep = repToRing(backend, department)
  // The fallback is followed one step only; the fallback department's own fallback is not tried.
  const rep_id = ownRep ?? repToRing(backend, departmentOf(backend, department.fallback_department_key)) ?? null
  // The row is stored even if nobody can be rung, because giveUp works on a stored call. It then
  // replaces the route_result set here.
  const call = backend.store.table('voice_calls').insert({
    sid: newCallSid(),
    direction: 'inbound',
    status: 'ringing',
    rep_id,
    lead_id: backend.store.table('sales_leads').find(({ phone }) => number && toE164(phone) === number)?.id ?? null,
    started_at: isoNow(backend),
    from_phone,
    department_key: department.department_key,
    route_result: ownRep ? 'rep' : 'fallback_department',
  })
  // The reason depends on the hours of the department that was dialed, not on those of the
  // fallback.
  return rep_id
    ? call
    : giveUp(backend, call, 'no-answer', isOpenNow(backend, department) ? 'no_rep_available' : 'after_hours')
}

/** The caller's number as a rep may see it: a protected lead's stays masked when the lead is the one who calls. */
export const callerForRep = (backend: Backend, { from_phone = '', lead_id }: StoredCall) =>
  lead_id && isProtecting(backend) ? maskPhone(from_phone) : from_phone

/**
 * A status that is missing here, such as 'busy', is shown unchanged.
 */
const LOG_STATUSES: Partial<Record<StoredCall['status'], string>> = {
  'in-progress': 'in_progress',
  canceled: 'abandoned',
  'no-answer': 'missed',
}

export function inboundView(backend: Backend, call: StoredCall): InboundCall {
  const { id, sid, rep_id, is_voicemail_left } = call
  const lead = backend.store.table('sales_leads').get(call.lead_id)
  // Waiting ends with the answer, or with the end of a call nobody answered. While the call still
  // rings there is neither, and wait_seconds is null.
  const waitedUntil = call.answered_at ?? call.ended_at
  // Built for every call, but returned only for a voicemail or a completed call.
  const recording = {
    id,
    source_type: is_voicemail_left ? 'voicemail' : 'call',
    recording_sid: sid.replace('CA', 'RE'),
    status: 'recorded',
    duration_seconds: is_voicemail_left ? null : talkSeconds(call),
    recording_url: recordingAddress(backend, sid),
  }
  // The duration is null until the call has ended, and zero if it ended unanswered.
  return {
    ...only(call, [
      'id',
      'started_at',
      'answered_at',
      'ended_at',
      'from_phone',
      'department_key',
      'route_result',
      'is_voicemail_left',
    ]),
    to_phone: SALES_NUMBER,
    assigned_rep_id: rep_id,
    assigned_rep_name: backend.store.table('sales_reps').get(rep_id)?.full_name,
    status: is_voicemail_left ? 'voicemail' : (LOG_STATUSES[call.status] ?? call.status),
    wait_seconds: waitedUntil ? secondsBetween(call.started_at, waitedUntil) : null,
    duration_seconds: call.ended_at ? talkSeconds(call) : null,
    twilio_call_sid: sid,
    matched_preview: lead && { type: 'sales_lead', ...only(lead, ['id', 'company_name', 'contact_name']) },
    recordings: is_voicemail_left || call.status === 'completed' ? [recording] : [],
    meta: { ivr_digit: departmentOf(backend, call.department_key)?.ivr_digit, provider_status: call.status },
  }
}
