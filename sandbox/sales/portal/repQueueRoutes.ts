/*
 * Runs a rep's calling queue: it hands out one lead at a time, locks it to the rep, and lets the
 * rep call it, skip it or submit an outcome. Those three steps first check that the lead in the
 * path is the one locked to the rep. Leads are read afresh as views on each request, and changes
 * go through the shared lead steps. The remaining routes report progress, callbacks and history.
 */
import type { Hono } from 'hono'
import { REP_CALL_OUTCOMES } from '@/sales/crm/records/salesLead'
import type { OutcomeBody } from '@/sales/portal/queue/outcome'
import { EMPTY_OUTCOME_FORM, outcomeProblem } from '@/sales/portal/queue/outcome'
import type { DueCallback, QueueHistoryEntry, QueueProgress, RepLead } from '@/sales/portal/queue/repQueue'
import type { Backend } from '../../core/backend'
import { groupBy, only, pageOf } from '../../core/lists'
import { refuse } from '../../core/session'
import { isoNow } from '../../platform_admin/data'
import { salesClock } from '../crm/data'
import { changeLead, instant, recordOutcome, UNLOCKED } from '../crm/leadSteps'
import type { LeadView } from '../crm/leadViews'
import { isOpenLead, leadViews, pacingBlock, workloads } from '../crm/leadViews'
import type { StoredRep } from '../data'
import { playWholeCall, reactionOf } from '../telephony/calls'
import { callSettings, isProtecting, maskPhone } from '../telephony/data'
import { ownDeal } from './repEarningsRoutes'
import { repRoutes } from './repRoutes'

const leadsOf = (backend: Backend, repId: number) => leadViews(backend).filter((lead) => lead.assigned_rep_id === repId)

/**
 * Looks only among leads assigned to the rep, so a lock on a lead that has since gone to somebody
 * else no longer counts.
 */
const currentLead = (backend: Backend, repId: number) =>
  leadsOf(backend, repId).find((lead) => lead.locked_by_rep_id === repId)

/**
 * With no current lead, or an id that is not a number, the comparison fails and the request is
 * refused.
 */
function lockedLead(backend: Backend, repId: number, id: unknown) {
  const lead = currentLead(backend, repId)
  return lead?.id === Number(id) ? lead : refuse(409, 'This lead is no longer locked to you.')
}

/**
 * The first obstacle found is the one reported: the mode, then the rep's own phone, which only the
 * bridge flow needs, then the lead's number, and last the pacing.
 */
function callBlock(backend: Backend, repId: number, lead: LeadView) {
  if (!isProtecting(backend)) return 'protected_twilio_mode_required'
  const isBridge = callSettings(backend).crm_rep_call_flow === 'twilio_bridge'
  if (isBridge && !backend.store.table('sales_reps').get(repId)?.phone) return 'sales_rep_phone_missing'
  return lead.phone ? pacingBlock(lead) : 'lead_phone_missing'
}

/** The lead that a rep wants to call; refuses unless it may be called now. */
export function callableLead(backend: Backend, repId: number, id: unknown) {
  // The lock is checked first, so a rep learns nothing about why somebody else's lead cannot be
  // called.
  const lead = lockedLead(backend, repId, id)
  const reason = callBlock(backend, repId, lead)
  return reason ? refuse(409, reason) : lead
}

/** Named field by field, so that a protected number cannot slip through. */
function forRep(backend: Backend, repId: number, lead: LeadView | undefined): RepLead | null {
  if (!lead) return null
  const call_disabled_reason = callBlock(backend, repId, lead)
  // Exactly one of the two phone fields is sent: the masked number under protection, the full one
  // otherwise.
  const access = isProtecting(backend)
    ? { lead_access_mode: 'protected_twilio', phone_masked: maskPhone(lead.phone) }
    : { lead_access_mode: 'legacy', phone: lead.phone }
  return {
    ...only(lead, [
      'id',
      'company_name',
      'contact_name',
      'email',
      'website',
      'city',
      'country',
      'source',
      'last_outcome',
      'callback_at',
      'sales_deal_id',
    ]),
    ...access,
    can_call_via_twilio: !call_disabled_reason,
    call_disabled_reason,
  }
}

/** Skipped leads go last; before them come due callbacks, then what was tried least lately, by priority. */
const queueOrder = (a: LeadView, b: LeadView) =>
  (a.skipped_at ?? '').localeCompare(b.skipped_at ?? '') ||
  Number(b.is_callback_due) - Number(a.is_callback_due) ||
  (a.last_attempt_at ?? '').localeCompare(b.last_attempt_at ?? '') ||
  b.priority - a.priority

export function repQueueRoutes(app: Hono, backend: Backend) {
  const portal = repRoutes(app, backend)
  const { store } = backend
  const isOverloaded = (rep: StoredRep) => Boolean(workloads(backend).get(rep.id)?.is_overloaded)
  // Goes by who acted, not by who owns the lead now, so work on leads that were later reassigned
  // stays in the rep's history.
  const activityOf = (rep: StoredRep) =>
    store.table('lead_activity').list(({ sales_rep_id }) => sales_rep_id === rep.id)

  portal.get('/leads/current', ({ rep }) => ({ lead: forRep(backend, rep.id, currentLead(backend, rep.id)) }))

  // Only entries with an outcome count as submitted, which leaves out the locks and skips recorded
  // below. A status that no lead has is absent from by_status rather than 0.
  portal.get('/leads/progress', ({ rep }): QueueProgress => {
    const { dayStart } = salesClock(backend)
    const leads = leadsOf(backend, rep.id)
    return {
      assigned_total: leads.length,
      submitted_today: activityOf(rep).filter(({ outcome, created_at }) => outcome && created_at >= dayStart).length,
      callbacks_due: leads.filter(({ is_callback_due }) => is_callback_due).length,
      by_status: Object.fromEntries(
        [...groupBy(leads, ({ status }) => status)].map(([status, group]) => [status, group.length]),
      ),
      fresh_serving_restricted: isOverloaded(rep),
    }
  })

  portal.get('/leads/callbacks/today', ({ rep }) => {
    const { dayEnd } = salesClock(backend)
    // There is no lower bound, so overdue callbacks from earlier days are listed too, and one set
    // for exactly dayEnd still belongs to today.
    const due = leadsOf(backend, rep.id).filter(
      (lead) => isOpenLead(lead) && lead.callback_at && lead.callback_at <= dayEnd,
    )
    return {
      callbacks: due.map((lead): DueCallback => only(lead, ['id', 'company_name', 'contact_name', 'callback_at'])),
    }
  })

  // The page is cut first, so company names are looked up only for the entries it shows.
  portal.get('/leads/history', ({ rep, query }) => ({
    history: pageOf(activityOf(rep).reverse(), query).items.map(
      (entry): QueueHistoryEntry => ({
        ...only(entry, ['id', 'lead_id', 'action_type', 'outcome', 'created_at', 'callback_at']),
        company_name: store.table('sales_leads').get(entry.lead_id)?.company_name,
      }),
    ),
  }))

  portal.post('/leads/next', ({ rep }) => {
    const takesFresh = !isOverloaded(rep)
    // A lead with a callback waits until that is due, even if it was tried before. Without one, an
    // overloaded rep gets only leads that have been tried already; a rep who is not overloaded
    // also gets fresh ones.
    const isReady = (lead: LeadView) =>
      isOpenLead(lead) &&
      !pacingBlock(lead) &&
      (lead.callback_at ? lead.is_callback_due : takesFresh || lead.last_attempt_at)
    // A lead that is already locked comes back as it is, so asking twice does not give a second
    // one. In the sort a missing time counts as an empty string and comes before any date: a lead
    // never skipped precedes a skipped one, and one never tried precedes one tried yesterday,
    // unless a due callback decides first.
    const lead = currentLead(backend, rep.id) ?? leadsOf(backend, rep.id).filter(isReady).sort(queueOrder)[0]
    // Skipped when nothing is ready, and for a lead that is already locked, whose locked_at then
    // stays.
    if (lead && !lead.locked_by_rep_id)
      changeLead(
        backend,
        lead.id,
        { locked_by_rep_id: rep.id, locked_at: isoNow(backend) },
        { action_type: 'locked', sales_rep_id: rep.id },
      )
    return { lead: forRep(backend, rep.id, lead) }
  })

  // Releases the lock and stamps the time that sends the lead to the end of the queue. The handler
  // returns nothing, which repRoutes turns into { ok: true }.
  portal.post('/leads/:id/skip', ({ rep, params }) => {
    const { id } = lockedLead(backend, rep.id, params.id)
    changeLead(
      backend,
      id,
      { ...UNLOCKED, skipped_at: isoNow(backend) },
      { action_type: 'skipped', sales_rep_id: rep.id },
    )
  })

  portal.post<OutcomeBody>('/leads/:id/submit', ({ rep, params, body }) => {
    const { id } = lockedLead(backend, rep.id, params.id)
    const outcome = REP_CALL_OUTCOMES.find((key) => key === body.outcome) ?? refuse(400, 'Unknown outcome.')
    // The body is put into the form's shape, with strings for missing values, so that the portal's
    // own form check can judge it here as well.
    const problem = outcomeProblem({
      ...EMPTY_OUTCOME_FORM,
      outcome,
      callback_at: body.callback_at ?? '',
      deal_id: String(body.deal_id ?? ''),
    })
    if (problem) refuse(400, problem)
    // A deal that is named must be the rep's own. This comes before recordOutcome, so a refusal
    // leaves the lead untouched.
    const deal_id = body.deal_id && ownDeal(backend, rep, body.deal_id).id
    recordOutcome(backend, id, rep.id, { outcome, note: body.note, callback_at: instant(body.callback_at), deal_id })
  })

  portal.post('/leads/:id/twilio-call', ({ rep, params }) => {
    const { id } = callableLead(backend, rep.id, params.id)
    // The call is played within this request; without a set reaction for the lead it ends as
    // "completed".
    playWholeCall(backend, id, rep.id, reactionOf(backend, id) ?? 'completed')
    return { ok: true, call_status: 'initiated', provider: 'twilio' }
  })
}
