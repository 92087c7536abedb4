/*
 * Defines, in one table for a single lead and one for a selection, the question to confirm and the
 * request to send for each kind of change. The caller checks typed ids with `actionInputProblem`,
 * asks the question, and calls `send` only after a yes. Bulk entries resolve to an `ActionReport`,
 * so that a partly successful run can be told from a complete one. No state is kept here.
 */
import { typedId, typedIdProblem } from '../../common/inputs'
import { crmApi } from '../crmApi'

/** What is typed in the drawer for its actions. */
export const EMPTY_ACTION_STATE = {
  suppressReason: '',
  duplicateOfLeadId: '',
  convertCompanyId: '',
  convertSalesDealId: '',
  convertNote: '',
  qaReviewNote: '',
}

export type LeadActionState = typeof EMPTY_ACTION_STATE

/**
 * Each key must also be a key of `EMPTY_ACTION_STATE`, because `actionInputProblem` uses the same
 * name to look up both the label and the typed value.
 */
export const QUEUE_INPUT_LABELS = {
  suppressReason: 'Suppress reason',
  duplicateOfLeadId: 'Duplicate of lead ID',
  convertCompanyId: 'Convert using company ID',
  convertSalesDealId: 'Convert using sales deal ID',
  convertNote: 'Conversion note',
}

export type QueueInput = keyof typeof QUEUE_INPUT_LABELS

interface LeadAction {
  title: string
  body: string
  /** The inputs that must hold an id, or nothing. */
  ids?: QueueInput[]
  /**
   * Receives all the drawer's inputs and picks what it needs. A rejection is not caught here; it
   * reaches the action that runs the step.
   */
  send: (id: number, inputs: LeadActionState) => Promise<unknown>
}

export type LeadActionType = 'suppress' | 'duplicate' | 'convert' | 'restore' | 'unassign' | 'unlock' | 'delete'

export const LEAD_ACTIONS: Record<LeadActionType, LeadAction> = {
  suppress: {
    title: 'Suppress lead',
    body: 'This will remove the lead from active outreach queues. Continue?',
    send: (id, inputs) => crmApi.suppressLead(id, inputs.suppressReason),
  },
  duplicate: {
    title: 'Mark lead as duplicate',
    body: 'This will mark the lead as duplicate and remove it from active outreach queues. Continue?',
    ids: ['duplicateOfLeadId'],
    send: (id, inputs) => crmApi.markLeadDuplicate(id, typedId(inputs.duplicateOfLeadId)),
  },
  convert: {
    title: 'Convert lead',
    body: 'This will mark the lead as converted and optionally link it to a company or deal. Continue?',
    ids: ['convertCompanyId', 'convertSalesDealId'],
    send: (id, inputs) =>
      crmApi.convertLead(id, {
        company_id: typedId(inputs.convertCompanyId),
        sales_deal_id: typedId(inputs.convertSalesDealId),
        note: inputs.convertNote || undefined,
      }),
  },
  restore: {
    title: 'Restore lead',
    body: 'This will return the lead to an active queue state when it is safe to do so. Continue?',
    send: (id) => crmApi.restoreLead(id),
  },
  unassign: {
    title: 'Unassign lead',
    body: 'This will take the lead back from the current rep and return it to the admin pool. Continue?',
    send: (id) => crmApi.unassignLead(id, 'admin_unassign'),
  },
  unlock: {
    title: 'Force unlock lead',
    body: 'This clears the current rep lock while keeping assignment in place. Continue?',
    send: (id) => crmApi.unlockLead(id),
  },
  delete: {
    title: 'Delete lead',
    body: 'This permanently removes the lead if it has no linked subscription or sales-deal conversion. Continue?',
    send: (id) => crmApi.deleteLead(id),
  },
}

/**
 * Returns the first problem in the order of `ids`, or undefined when there is none or the action
 * takes no ids. If both ids of `convert` are wrong, only the company's problem is reported.
 */
export const actionInputProblem = (type: LeadActionType, inputs: LeadActionState) =>
  LEAD_ACTIONS[type].ids?.map((name) => typedIdProblem(QUEUE_INPUT_LABELS[name], inputs[name])).find(Boolean)

export interface ActionReport {
  /** The leads whose own request failed, while others may have succeeded. */
  failed?: { ids: number[]; error: unknown }
  warning?: string
}

/** For the bulk actions that have no request of their own: one for each lead, all waited for. */
const forEachLead = (send: (id: number) => Promise<unknown>) => async (ids: number[]) => {
  // `allSettled` does not reject, so one refusal cannot hide how the other requests ended. Its
  // answers keep the order of `ids`, which lets the index tie them together: for [4, 5, 6] with 5
  // refused, `failedIds` is [5].
  const answers = await Promise.allSettled(ids.map(send))
  const refusal = answers.find((answer) => answer.status === 'rejected')
  const failedIds = ids.filter((_, index) => answers[index]?.status === 'rejected')
  // `failed` is undefined when nothing was refused. Otherwise it lists each failed lead but
  // carries only the first refusal's reason. `askForSelection` leaves just these ids selected,
  // ready for another try.
  return { failed: refusal && { ids: failedIds, error: refusal.reason } }
}

interface BulkAction {
  title: string
  body: (count: number) => string
  send: (ids: number[]) => Promise<ActionReport>
}

export type BulkActionType = 'unassign' | 'suppress' | 'delete'

export const BULK_ACTIONS: Record<BulkActionType, BulkAction> = {
  unassign: {
    title: 'Bulk unassign leads',
    body: (count) => `Unassign ${count} selected leads and return them to the admin pool?`,
    send: forEachLead((id) => crmApi.unassignLead(id, 'bulk_unassign')),
  },
  suppress: {
    title: 'Bulk suppress leads',
    body: (count) => `Suppress ${count} selected leads and remove them from active outreach queues?`,
    send: forEachLead((id) => crmApi.suppressLead(id, 'bulk_suppress')),
  },
  delete: {
    title: 'Bulk delete leads',
    body: (count) =>
      `Delete ${count} selected leads? Linked, converted, or subscribed leads will be skipped automatically.`,
    // A single request covers all the ids, so if it fails the promise rejects, where `forEachLead`
    // would have returned a report.
    async send(ids) {
      const { deleted_ids, blocked } = await crmApi.bulkDeleteLeads(ids)
      // An empty report counts as full success for the caller. With five ids, three deleted and
      // two blocked, the warning says that 3 were deleted and 2 could not be.
      if (!blocked?.length) return {}
      return {
        warning: `Deleted ${deleted_ids?.length ?? 0} lead(s). ${blocked.length} could not be deleted because they are linked or subscribed.`,
      }
    },
  },
}
