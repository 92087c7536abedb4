/*
 * Computes what can be said of a lead only by looking at the clock and at the other leads: attempt
 * limits, cooldown, company throttle, callbacks, staleness and the load of its rep. Nothing here
 * is stored, so each call reads the tables again. Instants are compared as texts, which works
 * because they share one ISO format in UTC. The filter tests and pacingBlock read the finished
 * flags and do not repeat the rules.
 */
import type { LEAD_FLAG_FILTERS } from '@/sales/crm/records/leadFilters'
import type { RepWorkload } from '@/sales/crm/records/salesLead'
import { DEFAULT_SOFT_CAP } from '@/sales/crm/records/salesLead'
import type { Backend } from '../../core/backend'
import { groupBy } from '../../core/lists'
import { refuse } from '../../core/session'
import type { StoredRep } from '../data'
import type { StoredLead } from './data'
import { DAY_MINUTES, salesClock } from './data'

const DAILY_ATTEMPTS = 3
const COOLDOWN_MINUTES = 10
const STALE_MINUTES = 7 * DAY_MINUTES
const UNDERLOADED_BELOW = 10
/**
 * Leads in these states count towards no rep's load and raise no pacing, callback or staleness
 * flag.
 */
const CLOSED_STATUSES = ['converted', 'suppressed', 'duplicate', 'closed', 'booked_demo']

export const UNREACHED_OUTCOMES = ['no_answer', 'busy', 'voicemail']

export const isOpenLead = ({ status }: Pick<StoredLead, 'status'>) => !CLOSED_STATUSES.includes(status)

export type LeadView = Omit<StoredLead, 'attempts'> & { is_callback_due: boolean }

/**
 * Companies are matched by name regardless of case, so two leads named Acme and ACME throttle each
 * other.
 */
const companyOf = ({ company_name }: StoredLead) => company_name.toLowerCase()

/**
 * The order matters: an inactive rep is never overloaded, however many leads remain. A count equal
 * to the cap is still within it, and below the cap 9 leads are underloaded while 10 are healthy.
 */
function fairnessOf(rep: StoredRep, count: number) {
  if (!rep.is_active) return 'inactive'
  if (count > DEFAULT_SOFT_CAP) return 'overloaded'
  return count < UNDERLOADED_BELOW ? 'underloaded' : 'healthy'
}

/** Each rep's load, by the rep's id. */
export function workloads({ store }: Backend): Map<number, RepWorkload> {
  const owned = groupBy(store.table('sales_leads').list(isOpenLead), (lead) => lead.assigned_rep_id)
  return new Map(
    store
      .table('sales_reps')
      .list()
      .map((rep) => {
        // Reps without open leads have no group, but still get an entry with 0.
        const count = owned.get(rep.id)?.length ?? 0
        const fairness_state = fairnessOf(rep, count)
        const load = { active_assigned_count: count, soft_cap_active_assigned_leads: DEFAULT_SOFT_CAP }
        return [rep.id, { ...load, fairness_state, is_overloaded: fairness_state === 'overloaded' }]
      }),
  )
}

/** Every lead, with the flags that follow from the clock and from the other leads. */
export function leadViews(backend: Backend): LeadView[] {
  const { now, dayStart, ago } = salesClock(backend)
  const [cooldownStart, staleBefore] = [ago(COOLDOWN_MINUTES), ago(STALE_MINUTES)]
  const leads = backend.store.table('sales_leads').list()
  const loads = workloads(backend)
  // Closed leads are included on purpose of the rule: a company reached today through a lead that
  // is now closed still throttles its other leads. A lead is not throttled by its own attempt.
  const triedToday = groupBy(
    leads.filter(({ last_attempt_at }) => (last_attempt_at ?? '') >= dayStart),
    companyOf,
  )

  return leads.map((stored) => {
    // The raw list of attempts stays out of the view; only today's count goes in.
    const { attempts, ...lead } = stored
    const isOpen = isOpenLead(lead)
    const attempt_count_today = attempts.filter((at) => at >= dayStart).length
    const lastTried = lead.last_attempt_at ?? ''
    // A callback is due once its time has come, but overdue only if it was set for before today.
    // At 10:00, one for 9:00 today is due, and one for yesterday is both.
    const callback = isOpen && lead.callback_at
    // Without an assignment time, now stands in and the lead cannot be stale; without an attempt,
    // the empty text sorts before any instant. Assigned 8 days ago and never tried is therefore
    // untouched, but a try 2 days ago is not. A callback, past or future, also rules out
    // staleness.
    const isUntouched = (lead.assigned_at ?? now) < staleBefore && lastTried < staleBefore
    return {
      ...lead,
      attempt_count_today,
      assigned_rep_workload: (isOpen && loads.get(lead.assigned_rep_id ?? 0)) || null,
      is_attempt_limited: isOpen && attempt_count_today >= DAILY_ATTEMPTS,
      is_retry_cooldown_blocked:
        isOpen && lastTried > cooldownStart && UNREACHED_OUTCOMES.includes(lead.last_attempt_outcome ?? ''),
      is_company_contact_throttle_active:
        isOpen && Boolean(triedToday.get(companyOf(stored))?.some(({ id }) => id !== lead.id)),
      is_callback_due: Boolean(callback && callback <= now),
      is_callback_overdue: Boolean(callback && callback < dayStart),
      is_stale_assigned: isOpen && !callback && isUntouched,
    }
  })
}

/**
 * Builds the views of all leads to return one, since the company throttle depends on the others.
 */
export const leadView = (backend: Backend, id: unknown) =>
  leadViews(backend).find((lead) => lead.id === Number(id)) ?? refuse(404, 'Lead not found.')

/**
 * The mismatch flag is required as well, so a review state alone does not put a lead in any of the
 * review filters.
 */
const inReview = (state: string) => (lead: LeadView) => lead.is_qa_outcome_mismatch && lead.qa_review_state === state

/** By the values of the list's "Flags" filter. */
export const LEAD_FLAGS = {
  assigned: (lead) => lead.assigned_rep_id,
  unassigned: (lead) => !lead.assigned_rep_id,
  subscribed: (lead) => lead.is_subscribed,
  duplicate: (lead) => lead.is_duplicate,
  do_not_call: (lead) => lead.is_do_not_call,
  attempt_limit: (lead) => lead.is_attempt_limited,
  retry_cooldown: (lead) => lead.is_retry_cooldown_blocked,
  company_throttle: (lead) => lead.is_company_contact_throttle_active,
  qa_mismatch: (lead) => lead.is_qa_outcome_mismatch,
  qa_unresolved: inReview('unresolved'),
  qa_acknowledged: inReview('acknowledged'),
  qa_resolved: inReview('resolved'),
  overdue_callback: (lead) => lead.is_callback_overdue,
  stale_assigned: (lead) => lead.is_stale_assigned,
} satisfies Record<keyof typeof LEAD_FLAG_FILTERS, (lead: LeadView) => unknown>

/** The rule that keeps a lead from being called just now, if any. */
export function pacingBlock(lead: LeadView): string | undefined {
  // The first rule that applies is reported: a lead with three attempts today, the last one five
  // minutes ago and busy, gives the attempt limit and not the cooldown.
  if (lead.is_attempt_limited) return 'lead_attempt_limit_reached'
  if (lead.is_retry_cooldown_blocked) return 'lead_retry_cooldown_active'
  return lead.is_company_contact_throttle_active ? 'company_contact_throttle_active' : undefined
}
