import type { Backend } from '../../core/backend'
import { isoNow } from '../../platform_admin/data'
import { changeLead, countAttempt } from '../crm/leadSteps'
import type { StoredCall } from './data'
import { isLive, newCallSid, talkSeconds } from './data'

type Status = StoredCall['status']

const RING_MS = 1500

/** How a lead's phone behaves, by the last two digits of its number; every other one is answered. */
export const NUMBER_ENDINGS: Record<string, Status> = { 77: 'no-answer', 88: 'busy', 99: 'failed' }

export const reactionOf = ({ store }: Backend, leadId: number | null) =>
  NUMBER_ENDINGS[store.table('sales_leads').get(leadId)?.phone.slice(-2) ?? '']

export function moveCall(backend: Backend, call: StoredCall, status: Status, more?: Partial<StoredCall>): StoredCall {
  const isAnswer = status === 'in-progress'
  const changes = { status, [isAnswer ? 'answered_at' : 'ended_at']: isoNow(backend), ...more }
  const moved = backend.store.table('voice_calls').update(call.id, changes) as StoredCall
  if (call.direction === 'outbound' && call.lead_id) {
    const action_type = `twilio_call_${isAnswer ? 'answered' : status.replace('-', '_')}`
    const meta = { call_sid: call.sid, call_duration: talkSeconds(moved) }
    changeLead(backend, call.lead_id, {}, { action_type, sales_rep_id: call.rep_id, meta })
  }
  return moved
}

export const hangUp = (backend: Backend, call: StoredCall) =>
  moveCall(backend, call, call.answered_at ? 'completed' : 'canceled')

export function dial(backend: Backend, lead_id: number, rep_id: number): StoredCall {
  countAttempt(backend, lead_id, rep_id, 'twilio_call_ringing')
  const call = { sid: newCallSid(), direction: 'outbound', status: 'ringing', lead_id, rep_id } as const
  return backend.store.table('voice_calls').insert({ ...call, started_at: isoNow(backend) })
}

/** A call that no browser takes part in, from its first ring to its end. */
export function playWholeCall(backend: Backend, leadId: number, repId: number, ending: Status) {
  const call = dial(backend, leadId, repId)
  if (ending !== 'completed') return moveCall(backend, call, ending)
  const ended_at =
    backend
      .now()
      .plus({ seconds: 45 + leadId })
      .toISO() ?? ''
  return moveCall(backend, moveCall(backend, call, 'in-progress'), ending, { ended_at })
}

/** No rep takes an inbound call: it goes to voicemail where its department has one. */
export function giveUp(backend: Backend, call: StoredCall, status: Status, route_result: string) {
  const department = departmentOf(backend, call.department_key)
  const is_voicemail_left = Boolean(department?.voicemail_enabled && department.fallback_to_voicemail)
  return moveCall(backend, call, status, { route_result, is_voicemail_left })
}

export const departmentOf = ({ store }: Backend, key: string | null | undefined) =>
  store.table('inbound_departments').find(({ department_key }) => department_key === key)

/** The calls under way, after the clock has had its say: a lead picks up, a caller is not kept waiting for ever. */
export function liveCalls(backend: Backend): StoredCall[] {
  const calls = backend.store.table('voice_calls')
  for (const call of calls.list(({ status }) => status === 'ringing')) {
    const rungMs = backend.now().toMillis() - Date.parse(call.started_at)
    if (call.direction === 'outbound') {
      if (rungMs >= RING_MS) moveCall(backend, call, reactionOf(backend, call.lead_id) ?? 'in-progress')
    } else if (rungMs >= 1000 * (departmentOf(backend, call.department_key)?.queue_timeout_seconds || 25))
      giveUp(backend, call, 'no-answer', 'queue_timeout')
  }
  return calls.list(isLive)
}

export const liveCallOf = (backend: Backend, repId: number) => liveCalls(backend).find(({ rep_id }) => rep_id === repId)
