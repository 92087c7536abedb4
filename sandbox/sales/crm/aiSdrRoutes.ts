/*
 * Runs the AI sales agent's calls to leads without any real telephony. A lead is first tested for
 * reasons not to call; if there is none, a call is logged that is already over but has no result.
 * That open call blocks the lead until apply-result stores what came of it. Applying a result may
 * also send a demo link or an invitation, and records the outcome on the lead.
 */
import type { Hono } from 'hono'
import type { AiSdrLeadContext, AiSdrResultBody, AiSdrResultKey, AiSdrRun } from '@/sales/crm/records/aiSdr'
import { AI_SDR_RESULT_KEYS, needsCallback } from '@/sales/crm/records/aiSdr'
import type { CallOutcome } from '@/sales/crm/records/salesLead'
import type { Backend } from '../../core/backend'
import { chance } from '../../core/chance'
import { only } from '../../core/lists'
import { refuse } from '../../core/session'
import { adminRoutes } from '../../platform_admin/adminRoutes'
import { isoNow } from '../../platform_admin/data'
import { DEMO_REPS } from '../data'
import { addDeal } from '../deals'
import { mailInvitation } from '../portal/repEarningsRoutes'
import { newCallSid, recordingAddress } from '../telephony/data'
import type { StoredLead } from './data'
import { DAY_MINUTES, salesClock } from './data'
import { countAttempt, instant, recordOutcome } from './leadSteps'
import type { LeadView } from './leadViews'
import { isOpenLead, leadView, leadViews, pacingBlock } from './leadViews'

const WEEK_MINUTES = 7 * DAY_MINUTES

/**
 * Translates a call's result into the outcome kept for the lead. Two results become interested, so
 * what exactly was asked for can only be read from the call itself.
 */
const OUTCOMES: Record<AiSdrResultKey, CallOutcome> = {
  asked_not_to_call_again: 'do_not_call',
  asked_for_info_by_email: 'interested',
  wants_account_or_registration: 'interested',
  unavailable_but_open_later: 'call_back_later',
  no_answer: 'no_answer',
  voicemail: 'voicemail',
  busy: 'busy',
  wrong_number: 'wrong_number',
  not_interested: 'not_interested',
}

/**
 * Turns the list around so that calls added last come first.
 */
const callsOf = ({ store }: Backend, leadId: number) =>
  store
    .table('ai_sdr_calls')
    .list(({ lead_id }) => lead_id === leadId)
    .reverse()

/**
 * Returns the first reason that applies, or undefined when the lead may be called. The order of
 * the keys is the order of importance: a lead that is both do_not_call and without a phone reports
 * do_not_call. A missing rep counts as not_ai_owned.
 */
function blockReason(backend: Backend, lead: LeadView): string | undefined {
  const rep = backend.store.table('sales_reps').get(lead.assigned_rep_id)
  const blocks = {
    not_ai_owned: !rep?.is_ai_agent,
    rep_inactive: !rep?.is_active,
    rep_ai_sdr_paused: rep?.ai_sdr_paused,
    lead_excluded: lead.ai_sdr_excluded,
    do_not_call: lead.is_do_not_call,
    lead_not_active: !isOpenLead(lead),
    lead_phone_missing: !lead.phone,
    callback_not_due: lead.callback_at && !lead.is_callback_due,
    call_awaiting_result: callsOf(backend, lead.id).some(({ result }) => !result),
  }
  // Pacing is asked about only when none of the blocks above applies.
  return Object.entries(blocks).find(([, applies]) => applies)?.[0] ?? pacingBlock(lead)
}

/** Nobody speaks here: the call is over at once, and waits for its result. */
export function logAiCall(backend: Backend, lead: Pick<StoredLead, 'id' | 'assigned_rep_id'>) {
  // The attempt is counted for the lead's rep, or under 0 when nobody is assigned.
  countAttempt(backend, lead.id, lead.assigned_rep_id ?? 0, 'ai_call_started')
  // Made before the row, because the recording's address is built from the same id that the call
  // stores.
  const twilio_call_sid = newCallSid()
  // No result is set, and that is what call_awaiting_result looks for. The duration starts at 30
  // seconds: a chance of 0.5 gives 30 + 45 = 75.
  return backend.store.table('ai_sdr_calls').insert({
    lead_id: lead.id,
    status: 'completed',
    started_at: isoNow(backend),
    duration_seconds: 30 + Math.round(90 * chance(lead.id)),
    twilio_call_sid,
    model_name: 'sandbox-voice',
    recording_url: recordingAddress(backend, twilio_call_sid),
  })
}

export function aiSdrRoutes(app: Hono, backend: Backend) {
  const staff = adminRoutes(app, backend)
  const { store } = backend

  // Looks back over seven days. A link counts as sent if any call in that time has it marked, so
  // one older than a week no longer holds back a new one.
  function recentCalls(leadId: number) {
    const since = salesClock(backend).ago(WEEK_MINUTES)
    const calls = callsOf(backend, leadId).filter(({ started_at }) => started_at > since)
    return {
      recent_ai_call_count_7d: calls.length,
      demo_link_sent_recently: calls.some((call) => call.demo_link_sent),
      invite_sent_recently: calls.some((call) => call.invite_link_sent),
    }
  }

  staff.post('/ai-sdr/run-once', (): AiSdrRun => {
    // Takes the first lead without a block and logs a single call per request. That call blocks
    // the lead, so the next run moves on to another.
    const lead = leadViews(backend).find((candidate) => !blockReason(backend, candidate))
    if (!lead) return { started: false, reason: 'no_eligible_lead' }
    logAiCall(backend, lead)
    return { started: true, lead_id: lead.id, sales_rep_id: lead.assigned_rep_id }
  })

  staff.get('/ai-sdr/leads/:id/context', ({ params }): AiSdrLeadContext => {
    const lead = leadView(backend, params.id)
    // Only activities with an outcome are used, and flatMap drops those without a note. Of notes A
    // to E, the context gets E, D and C.
    const notes = store
      .table('lead_activity')
      .list(({ lead_id, outcome }) => lead_id === lead.id && outcome)
      .flatMap(({ note }) => note || [])
    const context = {
      ...only(lead, ['last_outcome', 'callback_at', 'ai_sdr_excluded', 'sales_deal_id']),
      ...recentCalls(lead.id),
      assigned_rep_ai_sdr_paused: store.table('sales_reps').get(lead.assigned_rep_id)?.ai_sdr_paused,
      latest_notes: notes.reverse().slice(0, 3),
    }
    return { enabled: true, block_reason: blockReason(backend, lead), context }
  })

  staff.get('/ai-sdr/leads/:id/calls', ({ params }) => ({ calls: callsOf(backend, Number(params.id)) }))

  staff.post('/ai-sdr/leads/:id/call', ({ params }) => {
    const lead = leadView(backend, params.id)
    // The same test as in run-once, but here its reason becomes the text of the 409.
    const reason = blockReason(backend, lead)
    return reason ? refuse(409, reason) : { call: logAiCall(backend, lead) }
  })

  staff.post<AiSdrResultBody>('/ai-sdr/calls/:id/apply-result', ({ find, params, body }) => {
    const call = find('ai_sdr_calls', params.id)
    const lead = find('sales_leads', call.lead_id)
    // Checks the result and the callback time before anything is sent or stored, so a refused
    // request leaves no trace.
    const result = AI_SDR_RESULT_KEYS.find((key) => key === body.result_key) ?? refuse(400, 'Unknown result.')
    const callback_at = instant(body.callback_at)
    if (needsCallback(result) && !callback_at) refuse(400, 'A callback time is required.')
    const repId = lead.assigned_rep_id ?? DEMO_REPS.ai
    // Read before this call is updated below, so it shows what had been sent before this request.
    const recent = recentCalls(lead.id)
    // A link goes out only for the matching result and only to a lead with an email. The resend
    // flag merely overrides an earlier sending; it cannot replace either condition.
    const sends = (key: AiSdrResultKey, wasSent: boolean, resend?: boolean) =>
      result === key && Boolean(lead.email) && (!wasSent || Boolean(resend))
    const demo_link_sent = sends('asked_for_info_by_email', recent.demo_link_sent_recently, body.explicit_demo_resend)
    const invite_link_sent = sends(
      'wants_account_or_registration',
      recent.invite_sent_recently,
      body.explicit_invite_resend,
    )

    if (demo_link_sent) {
      const links = [{ label: 'Open the demo', href: `${backend.appOrigin}/demo` }]
      backend.outbox.send({
        to: lead.email,
        subject: 'See Korvanta at work',
        text: 'Here is the demo that you asked for.',
        links,
      })
    }
    const prospect = { prospect_name: lead.company_name, prospect_email: lead.email }
    // Uses the deal already linked to the lead and adds a starter deal only when there is none, so
    // a repeated invitation creates no second deal.
    const deal = invite_link_sent
      ? (store.table('sales_deals').get(lead.sales_deal_id) ??
        addDeal(backend, { sales_rep_id: repId, plan_key: 'starter', ...prospect }))
      : undefined
    if (deal) mailInvitation(backend, deal, lead.email)

    // Comes after the deal so that its id can be recorded with the outcome. Without an invitation
    // deal_id is undefined.
    recordOutcome(backend, lead.id, repId, {
      outcome: OUTCOMES[result],
      note: body.summary,
      callback_at,
      deal_id: deal?.id,
    })
    // A link that was marked as sent stays marked: applying another result to the same call does
    // not clear it. Storing the result also lifts call_awaiting_result for the lead.
    const applied = {
      result,
      callback_set: Boolean(callback_at),
      demo_link_sent: call.demo_link_sent || demo_link_sent,
      invite_link_sent: call.invite_link_sent || invite_link_sent,
    }
    return { call: store.table('ai_sdr_calls').update(call.id, applied), outcome: OUTCOMES[result] }
  })
}
