/*
 * Registers the admin routes that read, create, edit, delete and act on leads, one at a time or by
 * a list of ids. Edits go through changeLead or assignLead, which write an activity entry along
 * with the lead row; deletion writes an audit entry instead. Single-lead changes other than
 * deletion answer with a view computed after the write, so flags that depend on the clock or on
 * other leads are current. The action helper turns a function into a POST route on one lead, and
 * step builds on it for changes that also release the lock.
 */
import type { Hono } from 'hono'
import type { Conversion, LeadChanges } from '@/sales/crm/crmApi'
import type { LeadDetail } from '@/sales/crm/records/salesLead'
import { LEAD_PRIORITIES, leadTexts } from '@/sales/crm/records/salesLead'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import type { AdminRequest } from '../../platform_admin/adminRoutes'
import { adminRoutes } from '../../platform_admin/adminRoutes'
import type { StoredLead } from './data'
import { activeRepId, addLead, assignLead, byAdmin, changeLead, instant, UNLOCKED } from './leadSteps'
import { leadView } from './leadViews'

/**
 * Only digits match as an id, so sibling paths such as /sales/leads/summary or
 * /sales/leads/import-batches are not taken for a lead, whatever the order of registration.
 */
const ONE_LEAD = '/sales/leads/:id{[0-9]+}'

interface ActionBody extends Conversion {
  sales_rep_id: number
  reason: string
  duplicate_of_lead_id: number
  review_state: string
  lead_ids: number[]
}

type Request = AdminRequest<ActionBody>

/**
 * Any one of the three is enough to block deletion. Single and bulk deletion share this test, so
 * they refuse the same leads.
 */
const isLinked = (lead: StoredLead) => lead.status === 'converted' || lead.is_subscribed || lead.sales_deal_id

/**
 * Expects a whole lead, not a partial edit: a missing company name is refused, and a missing
 * priority or callback time becomes 0 or null. A caller with partial input has to merge it with
 * the stored lead first.
 */
function checkedFields(fields: LeadChanges) {
  if (!fields.company_name?.trim()) refuse(400, 'Company name is required.')
  // The comparison below is strict, so a priority sent as the text "3" is refused although 3 is
  // accepted.
  const priority = fields.priority ?? 0
  if (!LEAD_PRIORITIES.some((level) => level === priority)) refuse(400, 'Priority must be a whole number from 0 to 5.')
  return {
    ...leadTexts(fields),
    priority,
    callback_at: instant(fields.callback_at),
    ai_sdr_excluded: Boolean(fields.ai_sdr_excluded),
  }
}

/** What the console does to one lead, or to several at once. */
export function leadActionRoutes(app: Hono, backend: Backend) {
  const staff = adminRoutes(app, backend)
  const { store } = backend
  const leads = store.table('sales_leads')
  // Takes only the id and looks the lead up again, because the stored row that the steps return
  // lacks the derived flags.
  const answer = ({ id }: StoredLead) => ({ lead: leadView(backend, id) })
  // Unknown ids drop out silently, a repeated id yields its lead once, and a missing list chooses
  // nothing. The order is the table's, not the request's.
  const chosen = ({ body }: Request) => leads.list(({ id }) => body.lead_ids?.includes(id))

  // The lock counts as valid only if somebody holds it and that holder is the assigned rep.
  // Without the first test, a lead with neither lock nor rep would compare null with null and
  // pass.
  staff.get(ONE_LEAD, ({ params }): LeadDetail => {
    const lead = leadView(backend, params.id)
    return {
      lead,
      assignments: store
        .table('lead_assignments')
        .list(({ lead_id }) => lead_id === lead.id)
        .reverse(),
      lock: {
        valid_for_assigned_rep: Boolean(lead.locked_by_rep_id) && lead.locked_by_rep_id === lead.assigned_rep_id,
      },
    }
  })

  // The id arrives as text and must become a number for the strict comparison. The lead itself is
  // not looked up, so an id without activity gives an empty list, not a 404.
  staff.get(`${ONE_LEAD}/activity`, ({ params }) => ({
    activity: store
      .table('lead_activity')
      .list(({ lead_id }) => lead_id === Number(params.id))
      .reverse(),
  }))

  staff.post<LeadChanges & { assigned_rep_id: number }>('/sales/leads', ({ body, me }) => {
    // The rep is checked before the lead is added, so an unknown or inactive rep refuses the
    // request without leaving a new lead behind.
    const repId = body.assigned_rep_id && activeRepId(backend, body.assigned_rep_id)
    const lead = addLead(backend, checkedFields(body), { action_type: 'created', ...byAdmin(me) })
    return answer(repId ? assignLead(backend, lead, repId, undefined, me) : lead)
  })

  // The body is laid over the stored lead before the check: a field left out keeps its value,
  // while an explicit null for callback_at clears the callback.
  staff.patch<LeadChanges>(ONE_LEAD, ({ find, params, body, me }) => {
    const lead = find('sales_leads', params.id)
    return answer(
      changeLead(backend, lead.id, checkedFields({ ...lead, ...body }), { action_type: 'updated', ...byAdmin(me) }),
    )
  })

  function remove({ id, company_name }: StoredLead, { audit }: Request) {
    leads.remove(id)
    // The company name goes into the audit payload because the row that held it is already
    // removed.
    audit('sales_lead.delete', 'sales_lead', id, { payload: { company_name } })
    return id
  }

  staff.delete<ActionBody>(ONE_LEAD, (request) => {
    const lead = request.find('sales_leads', request.params.id)
    if (isLinked(lead)) refuse(409, 'Converted, subscribed or deal-linked leads cannot be deleted.')
    remove(lead, request)
  })

  const action = (name: string, act: (lead: StoredLead, request: Request) => StoredLead) =>
    staff.post<ActionBody>(`${ONE_LEAD}/${name}`, (request) =>
      answer(act(request.find('sales_leads', request.params.id), request)),
    )

  /** An action that releases the lead's lock and changes its state. */
  const step = (
    name: string,
    action_type: string,
    changes: (lead: StoredLead, request: Request) => Partial<StoredLead>,
  ) =>
    action(name, (lead, request) => {
      // A note wins over a reason even when it is an empty text, since only null or undefined
      // falls through.
      const entry = { action_type, note: request.body.note ?? request.body.reason, ...byAdmin(request.me) }
      // The changes function runs before changeLead is entered, so a refusal inside it leaves both
      // the lead and its activity untouched. Its result is spread after the unlocking fields and
      // could override them.
      return changeLead(backend, lead.id, { ...UNLOCKED, ...changes(lead, request) }, entry)
    })

  const assign = (lead: StoredLead, { body, me }: Request) =>
    assignLead(backend, lead, activeRepId(backend, body.sales_rep_id), body.reason, me)

  function review(lead: StoredLead, { body: { review_state, note }, me, now }: Request) {
    if (review_state !== 'acknowledged' && review_state !== 'resolved') refuse(400, 'Unknown review state.')
    if (!lead.is_qa_outcome_mismatch) refuse(409, 'This lead has no QA mismatch.')
    const actor = byAdmin(me)
    const reviewer = { qa_reviewed_by_admin_id: actor.admin_id, qa_reviewed_by_admin_name: actor.admin_name }
    const changes = { qa_review_state: review_state, qa_review_note: note, qa_reviewed_at: now, ...reviewer }
    // The lead was read before the change, so its review state here is still the old one.
    const meta = { previous_state: lead.qa_review_state, qa_review_state: review_state }
    return changeLead(backend, lead.id, changes, { action_type: 'qa_reviewed', note, meta, ...actor })
  }

  action('assign', assign)
  action('unassign', (lead, { body, me }) => assignLead(backend, lead, null, body.reason, me))
  action('qa-review', review)
  step('unlock', 'unlocked', () => ({}))
  step('suppress', 'suppressed', ({ status }) =>
    status === 'converted' ? refuse(409, 'A converted lead cannot be suppressed.') : { status: 'suppressed' },
  )
  step('mark-duplicate', 'marked_duplicate', (lead, { body: { duplicate_of_lead_id: other } }) => {
    // Naming the other lead is optional, but a given id must exist and differ from this lead's
    // own.
    if (other && (other === lead.id || !leads.get(other))) refuse(400, `There is no other lead #${other}.`)
    return { status: 'duplicate', is_duplicate: true }
  })
  step('convert', 'converted', (lead, { body: { company_id, sales_deal_id } }) => {
    if (company_id && !store.table('companies').get(company_id)) refuse(404, `There is no company #${company_id}.`)
    if (sales_deal_id && !store.table('sales_deals').get(sales_deal_id))
      refuse(404, `There is no deal #${sales_deal_id}.`)
    // Without a deal in the request, the lead keeps the one it already has.
    return { status: 'converted', converted_company_id: company_id, sales_deal_id: sales_deal_id ?? lead.sales_deal_id }
  })
  step('restore', 'restored', (lead) => {
    if (lead.status === 'converted' || lead.is_subscribed || lead.is_do_not_call)
      refuse(409, 'Converted, subscribed and do-not-call leads cannot be restored.')
    // A restored lead goes back to its rep if it still has one, otherwise to the pool as new.
    return { status: lead.assigned_rep_id ? 'assigned' : 'new', is_duplicate: false }
  })

  // The rep is checked again for each lead, so a bad rep id fails on the first one, before any
  // assignment is written. With no lead chosen, the rep is not checked and the count is 0.
  staff.post<ActionBody>('/sales/leads/bulk-assign', (request) => ({
    updated: chosen(request).map((lead) => assign(lead, request)).length,
  }))

  // Linked leads are reported rather than failing the whole request. With ids 4, 5 and 6, where 5
  // is converted, blocked is [5] and deleted_ids is [4, 6]; an unknown id appears in neither.
  staff.post<ActionBody>('/sales/leads/bulk-delete', (request) => ({
    blocked: chosen(request)
      .filter(isLinked)
      .map(({ id }) => id),
    deleted_ids: chosen(request).flatMap((lead) => (isLinked(lead) ? [] : remove(lead, request))),
  }))

  staff.post<ActionBody>('/sales/leads/qa-review/bulk', (request) => {
    // Leads without a mismatch are left out before review sees them, since its 409 would end the
    // request midway.
    const processed = chosen(request).flatMap((lead) => (lead.is_qa_outcome_mismatch ? review(lead, request).id : []))
    // Blocked is whatever was asked for and not processed, so unlike in bulk deletion it includes
    // unknown ids.
    const blocked = request.body.lead_ids?.filter((id) => !processed.includes(id))
    return { review_state: request.body.review_state, processed, blocked, updated_count: processed.length }
  })
}
