/*
 * Calls the lead, call-settings and AI SDR endpoints through one shared admin client and gives
 * their answers types. Reads go through fieldsOf or listOf, while several commands, such as
 * assigning or deleting, hand back the client's own promise for the caller to await. Nothing is
 * cached or stored here: the queries in crmQueries decide what is kept, and the panels send their
 * changes through crmApi and then mark those queries out of date. Ids that go into a path pass
 * through pathSegment first, and optional texts are left out of a body when they are empty.
 */
import { createOrFind } from '@/core/http/createOrFind'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { platformAdminApi as api, filledIn } from '@/platform_admin/shared/platformAdminApi'
import { fieldsOf, listOf } from '../common/answers'
import { typedId } from '../common/inputs'
import type { LeadImportBatch, LeadImportForm } from './import/leadImport'
import type { AiSdrCall, AiSdrLeadContext, AiSdrResultBody, AiSdrRun } from './records/aiSdr'
import type { CallingWorkflow, CallSettings, TwilioStatus } from './records/callSettings'
import { FIRST_LEAD_FILTERS, type LeadListQuery } from './records/leadFilters'
import {
  LEAD_TEXT_NAMES,
  type LeadActivity,
  type LeadDetail,
  type LeadTexts,
  type QaReviewState,
  type SalesLead,
} from './records/salesLead'
import type { BulkQaResult, CrmLeadSummary, RepProductivityReport, SupervisorQueue } from './records/supervision'

const leadPath = (id: number) => `/sales/leads/${pathSegment(id)}`
const aiLeadPath = (id: number) => `/ai-sdr/leads/${pathSegment(id)}`

const loadCallSettings = () => fieldsOf<CallingWorkflow>(api.get('/sales/call-settings'))

/**
 * The rep id is text here because it comes from a form field; createLead turns it into an id with
 * typedId before sending.
 */
export type CreateLeadForm = LeadTexts & { priority: number; assigned_rep_id: string }

/**
 * Partial, so a patch carries just the fields that change: the AI SDR panel sends nothing but {
 * ai_sdr_excluded: true } to exclude a lead.
 */
export type LeadChanges = Partial<LeadTexts & Pick<SalesLead, 'priority' | 'callback_at' | 'ai_sdr_excluded'>>

/**
 * A key left undefined is dropped from the JSON body, so an empty conversion is posted as {}.
 */
export interface Conversion {
  company_id?: number
  sales_deal_id?: number
  note?: string
}

export const crmApi = {
  listImportBatches: () => listOf<LeadImportBatch>(api.get('/sales/leads/import-batches'), 'batches'),
  loadLeadSummary: () => fieldsOf<CrmLeadSummary>(api.get('/sales/leads/summary')),
  loadRepProductivity: () => fieldsOf<RepProductivityReport>(api.get('/sales/reps/productivity')),
  loadSupervisorQueue: () => fieldsOf<SupervisorQueue>(api.get('/sales/supervisor-queue')),
  listLeads: (query: LeadListQuery) =>
    fieldsOf<{ total: number; leads: SalesLead[] }>(api.get('/sales/leads', { params: filledIn(query) })),
  loadLead: (id: number) => fieldsOf<LeadDetail>(api.get(leadPath(id))),
  loadLeadActivity: (id: number) => listOf<LeadActivity>(api.get(`${leadPath(id)}/activity`), 'activity'),

  // Gives createOrFind the post, a search and a test for the same lead. The search takes the first
  // 25 leads found by company name, so a lead further down is not among the candidates. The test
  // compares the text fields alone, trimmed, with a null in the lead counting as empty: 'Acme ' in
  // the form matches a stored 'Acme', while a different priority or rep makes no difference.
  // Naming crmApi inside its own initializer works because the search runs later, once the
  // constant is set.
  createLead: (form: CreateLeadForm) =>
    createOrFind<SalesLead, unknown>(
      () => api.post('/sales/leads', { ...form, assigned_rep_id: typedId(form.assigned_rep_id) }),
      async () =>
        (await crmApi.listLeads({ ...FIRST_LEAD_FILTERS, q: form.company_name, page: 1, per_page: 25 })).leads ?? [],
      (lead) => LEAD_TEXT_NAMES.every((name) => (lead[name] ?? '').trim() === form[name].trim()),
    ),
  updateLead: (id: number, changes: LeadChanges) => fieldsOf<{ lead: SalesLead }>(api.patch(leadPath(id), changes)),
  // An empty reason becomes undefined, which JSON leaves out, so the server gets no reason key
  // instead of ''.
  assignLead: (id: number, sales_rep_id: number, reason: string) =>
    api.post(`${leadPath(id)}/assign`, { sales_rep_id, reason: reason || undefined }),
  unassignLead: (id: number, reason: 'admin_unassign' | 'bulk_unassign') =>
    api.post(`${leadPath(id)}/unassign`, { reason }),
  suppressLead: (id: number, reason: string) => api.post(`${leadPath(id)}/suppress`, { reason: reason || undefined }),
  markLeadDuplicate: (id: number, duplicate_of_lead_id?: number) =>
    api.post(`${leadPath(id)}/mark-duplicate`, { duplicate_of_lead_id }),
  convertLead: (id: number, conversion: Conversion) => api.post(`${leadPath(id)}/convert`, conversion),
  restoreLead: (id: number) => api.post(`${leadPath(id)}/restore`, {}),
  unlockLead: (id: number) => api.post(`${leadPath(id)}/unlock`, { note: 'admin_unlock' }),
  reviewLeadQa: (id: number, review_state: QaReviewState, note: string) =>
    api.post(`${leadPath(id)}/qa-review`, { review_state, note: note || undefined }),
  deleteLead: (id: number) => api.delete(leadPath(id)),

  bulkAssignLeads: (lead_ids: number[], sales_rep_id: number, reason: string) =>
    api.post('/sales/leads/bulk-assign', { sales_rep_id, lead_ids, reason: reason || undefined }),
  // The answer has room for blocked leads beside the deleted ids, so a request that succeeds need
  // not have deleted each lead it named.
  bulkDeleteLeads: (lead_ids: number[]) =>
    fieldsOf<{ deleted_ids: number[]; blocked: unknown[] }>(api.post('/sales/leads/bulk-delete', { lead_ids })),
  bulkReviewLeadQa: (lead_ids: number[], review_state: QaReviewState, note: string) =>
    fieldsOf<BulkQaResult>(
      api.post('/sales/leads/qa-review/bulk', { review_state, lead_ids, note: note || undefined }),
    ),
  importLeads(form: LeadImportForm) {
    const parts = new FormData()
    // Empty fields are skipped because append turns what is not a file into text: a missing value
    // would arrive as the word 'undefined'.
    for (const [name, value] of Object.entries(form)) if (value) parts.append(name, value)
    return fieldsOf<{ batch: LeadImportBatch }>(api.post('/sales/leads/import', parts))
  },

  loadCallSettings,
  saveCallSettings: (settings: CallSettings) => fieldsOf<CallingWorkflow>(api.post('/sales/call-settings', settings)),
  loadTwilioStatus: () => fieldsOf<TwilioStatus>(api.get('/sales/twilio-status')),

  // An empty body is '', which is falsy, so the caller then gets { started: false, reason:
  // 'unknown' } and can read started without checking for text first.
  runAiSdrOnce: async () =>
    (await bodyOf(api.post<AiSdrRun | ''>('/ai-sdr/run-once', {}))) ||
    ({ started: false, reason: 'unknown' } as AiSdrRun),
  fetchAiSdrContext: (id: number) => fieldsOf<AiSdrLeadContext>(api.get(`${aiLeadPath(id)}/context`)),
  fetchAiSdrCalls: (id: number) => listOf<AiSdrCall>(api.get(`${aiLeadPath(id)}/calls`), 'calls'),
  startAiSdrCall: (id: number) => api.post(`${aiLeadPath(id)}/call`, {}),
  applyAiSdrResult: (callId: number, body: AiSdrResultBody) =>
    api.post(`/ai-sdr/calls/${pathSegment(callId)}/apply-result`, body),
}
