/*
 * Serves the lead list, the summary counts, the supervisor queue and the productivity report of
 * the reps. Each request computes the lead views afresh and sorts them with small tests, kept in
 * tables by name. The same tests feed the filters, the counts and the queue, so a flag means the
 * same in each of them.
 */
import type { Hono } from 'hono'
import type { LEAD_SORTS, LeadFilters } from '@/sales/crm/records/leadFilters'
import { DEFAULT_SOFT_CAP } from '@/sales/crm/records/salesLead'
import type {
  CrmLeadSummary,
  CrmMetric,
  RepProductivityReport,
  SupervisorBucket,
  SupervisorQueue,
  SupervisorQueueEntry,
} from '@/sales/crm/records/supervision'
import type { Backend } from '../../core/backend'
import { groupBy, mentions, only, pageOf, sum } from '../../core/lists'
import { adminRoutes } from '../../platform_admin/adminRoutes'
import { salesClock } from './data'
import type { LeadView } from './leadViews'
import { LEAD_FLAGS, leadViews, workloads } from './leadViews'

/**
 * Results are judged by truthiness, which lets a test return an id or a timestamp as it is.
 */
type Test = (lead: LeadView) => unknown

const hasStatus = (status: string) => (lead: LeadView) => lead.status === status

const BUCKETS: Record<SupervisorBucket, Test> = {
  overdue_callbacks: LEAD_FLAGS.overdue_callback,
  stale_assigned: LEAD_FLAGS.stale_assigned,
  attempt_limited: LEAD_FLAGS.attempt_limit,
  retry_cooldown_blocked: LEAD_FLAGS.retry_cooldown,
  company_throttle_active: LEAD_FLAGS.company_throttle,
  qa_unresolved: LEAD_FLAGS.qa_unresolved,
  // The workload is null on a closed lead, so only open leads of an overloaded rep land here.
  overloaded_rep_leads: (lead) => lead.assigned_rep_workload?.is_overloaded,
}

/**
 * Two buckets are kept out of the shared metrics: the unresolved reviews are counted under another
 * name, and the summary counts overloaded reps rather than their leads.
 */
const { qa_unresolved, overloaded_rep_leads: _, ...SHARED_METRICS } = BUCKETS

const METRICS: Record<Exclude<CrmMetric, 'overloaded_reps'>, Test> = {
  ...SHARED_METRICS,
  total: () => true,
  callbacks_due: (lead) => lead.is_callback_due,
  qa_mismatch_count: LEAD_FLAGS.qa_mismatch,
  qa_unresolved_count: qa_unresolved,
  qa_acknowledged_count: LEAD_FLAGS.qa_acknowledged,
  qa_resolved_count: LEAD_FLAGS.qa_resolved,
  converted: hasStatus('converted'),
  duplicate: hasStatus('duplicate'),
  suppressed: hasStatus('suppressed'),
  assigned: LEAD_FLAGS.assigned,
}

/**
 * The three states exclude each other and together cover every lead, because a lead can only be
 * due if it has a callback time.
 */
const CALLBACK_STATES: Record<string, Test> = {
  due: (lead) => lead.is_callback_due,
  scheduled: (lead) => lead.callback_at && !lead.is_callback_due,
  none: (lead) => !lead.callback_at,
}

const mapTests = <Value>(tests: Record<string, Test>, of: (test: Test, key: string) => Value) =>
  Object.fromEntries(Object.entries(tests).map(([key, test]) => [key, of(test, key)]))

/**
 * A filter that is missing or empty lets every lead through. Values are compared as texts because
 * a query carries ids as text. An unknown flag or callback state matches no lead, as its test is
 * not found.
 */
function passes(lead: LeadView, query: Partial<LeadFilters>) {
  const equals = (wanted: string | undefined, value: unknown) => !wanted || wanted === String(value)
  const holds = (tests: Record<string, Test>, key = '') => !key || tests[key]?.(lead)
  return (
    mentions(query.q, lead.company_name, lead.contact_name, lead.email, lead.phone, lead.website) &&
    equals(query.status, lead.status) &&
    equals(query.assigned_rep_id, lead.assigned_rep_id) &&
    equals(query.source, lead.source) &&
    equals(query.outcome, lead.last_outcome) &&
    holds(LEAD_FLAGS, query.flag) &&
    holds(CALLBACK_STATES, query.callback_state)
  )
}

/** What the CRM page reads of all leads together. */
export function leadListRoutes(app: Hono, backend: Backend) {
  const staff = adminRoutes(app, backend)
  const { store } = backend

  staff.get('/sales/leads', ({ query }) => {
    // Without parameters the newest leads come first: the field falls back to created_at and any
    // direction other than asc means descending.
    const field = (query.sort_by ?? 'created_at') as keyof typeof LEAD_SORTS
    const direction = query.sort_dir === 'asc' ? 1 : -1
    // Missing values sort as empty texts, so they lead an ascending list. The id breaks ties and
    // keeps pages stable between requests, and the direction applies to it as well.
    const leads = leadViews(backend)
      .filter((lead) => passes(lead, query))
      .sort((a, b) => direction * (String(a[field] ?? '').localeCompare(String(b[field] ?? '')) || a.id - b.id))
    // The total is taken before paging and counts all matches, not just the page.
    return { total: leads.length, leads: pageOf(leads, query).items }
  })

  staff.get('/sales/leads/summary', (): CrmLeadSummary => {
    const leads = leadViews(backend)
    return {
      ...mapTests(METRICS, (test) => leads.filter(test).length),
      overloaded_reps: [...workloads(backend).values()].filter(({ is_overloaded }) => is_overloaded).length,
      soft_cap_active_assigned_leads: DEFAULT_SOFT_CAP,
    }
  })

  staff.get('/sales/supervisor-queue', ({ now }): SupervisorQueue => {
    const leads = leadViews(backend)
    // The escalation reason depends on the bucket, not on the lead. A lead that passes several
    // tests appears once in each bucket, with the reason only under stale_assigned.
    const entry = (lead: LeadView, bucket: string): SupervisorQueueEntry => ({
      ...only(lead, [
        'company_name',
        'contact_name',
        'status',
        'callback_at',
        'last_attempt_outcome',
        'qa_review_state',
        'assigned_rep_workload',
      ]),
      lead_id: lead.id,
      assigned_rep_name: store.table('sales_reps').get(lead.assigned_rep_id)?.full_name,
      stale_escalation_reason: bucket === 'stale_assigned' ? 'no_attempt_in_7_days' : null,
    })
    return {
      generated_at: now,
      queue: mapTests(BUCKETS, (test, key) => leads.filter(test).map((lead) => entry(lead, key))),
    }
  })

  staff.get('/sales/reps/productivity', ({ now }): RepProductivityReport => {
    const { dayStart } = salesClock(backend)
    // Closed leads are included here, while the counts from workloads cover open ones only.
    const owned = groupBy(leadViews(backend), (lead) => lead.assigned_rep_id)
    const loads = workloads(backend)
    // An unanswered call has no answering time and becomes an empty text, which sorts before any
    // instant and so drops out.
    const connected = store.table('voice_calls').list(({ answered_at }) => (answered_at ?? '') >= dayStart)
    const rep_productivity = store
      .table('sales_reps')
      .list()
      .map(({ id, full_name, email }) => {
        const leads = owned.get(id) ?? []
        // Attempts follow the lead and count for its present rep, whereas connected calls follow
        // the rep on the call. In the score a connected call weighs three attempts: 8 attempts and
        // 2 connected calls give 8 + 3 * 2 = 14.
        const attempts_today = sum(leads, (lead) => lead.attempt_count_today ?? 0)
        const calls_connected = connected.filter(({ rep_id }) => rep_id === id).length
        return {
          ...loads.get(id),
          rep_id: id,
          full_name,
          email,
          attempts_today,
          calls_connected,
          callbacks_due: leads.filter(METRICS.callbacks_due).length,
          stale_assigned: leads.filter(METRICS.stale_assigned).length,
          productivity_score: attempts_today + 3 * calls_connected,
        }
      })
    return { generated_at: now, rep_productivity }
  })
}
