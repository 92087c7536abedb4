/*
 * Interprets the payment status of a finalized payroll: the chip that shows it, the message after
 * a request, and whether another request has to wait. These functions read the status through one
 * helper, so they agree on upper and lower case and on a missing payment. The workflow targets
 * that a user can choose are kept here as well.
 */
import { humanizeCode } from '@/core/format'
import type { StatusColor } from '@/core/ui/StatusChip'

/** How far a finalized payroll has come on its way to a workflow target. */
export interface PayrollPayment {
  status?: string | null
  partner?: string | null
  external_employee_id?: string | null
  partner_reference?: string | null
  paid_at?: string | null
  last_error?: string | null
}

/**
 * The keys are lowercase, as statusOf returns them. A status without an entry shows as "Not
 * requested", so a new one needs a line here.
 */
const STATUS_CHIPS: Record<string, { label: string; color: StatusColor }> = {
  paid: { label: 'Paid', color: 'success' },
  posted_quickbooks: { label: 'Posted to QuickBooks', color: 'success' },
  posted_xero: { label: 'Posted to Xero', color: 'success' },
  processing: { label: 'Processing', color: 'info' },
  sent_to_zapier: { label: 'Sent to Zapier', color: 'info' },
  requested: { label: 'Requested', color: 'warning' },
  failed: { label: 'Failed', color: 'error' },
  rejected: { label: 'Failed', color: 'error' },
  canceled: { label: 'Canceled', color: 'default' },
}

/**
 * A missing payment and a null status both give the empty text, which matches no status in the
 * table or the lists.
 */
const statusOf = (payment?: PayrollPayment) => payment?.status?.toLowerCase() ?? ''

export const paymentStatusChip = (payment?: PayrollPayment) =>
  STATUS_CHIPS[statusOf(payment)] ?? { label: 'Not requested', color: 'default' as const }

export const hasPaymentFailed = (payment?: PayrollPayment) => ['failed', 'rejected'].includes(statusOf(payment))

/** What a request has done, and where. */
export function sentText(payment: PayrollPayment): string {
  const { partner, partner_reference: reference } = payment
  // With posted_xero and the reference J-12 the text is "Payroll journal J-12 posted to Xero." Any
  // other status has no system here, and the partner decides the wording.
  const system = { posted_xero: 'Xero', posted_quickbooks: 'QuickBooks' }[statusOf(payment)]
  if (system) return `Payroll journal${reference ? ` ${reference}` : ''} posted to ${system}.`
  return !partner || partner === 'zapier'
    ? 'Payment request sent via Zapier.'
    : `Payment request sent (${humanizeCode(partner)}).`
}

/** A second request could pay twice. */
export const isPaymentUnderWay = (payment?: PayrollPayment) =>
  ['paid', 'processing', 'sent_to_zapier'].includes(statusOf(payment))

/**
 * The chosen value is sent as the request's partner and is also compared by name, in
 * usesExternalEmployeeId and in the send button, so renaming one means changing those places too.
 */
const WORKFLOW_TARGETS = [
  { value: 'quickbooks', label: 'QuickBooks — posts balanced payroll journal (native export)' },
  { value: 'xero', label: 'Xero — posts balanced payroll journal (native export)' },
  { value: 'zapier', label: 'Zapier / automation (approvals, journals, CSV/SFTP, custom)' },
  { value: 'approval', label: 'Approval – Slack/Email' },
  { value: 'manual', label: 'Manual / Other' },
]

/** Handed over, or paid already. */
export const isPaymentSent = (payment?: PayrollPayment) =>
  isPaymentUnderWay(payment) || statusOf(payment) === 'requested'

/** The company's own provider comes first, unless it is one of the usual targets. */
export const workflowTargetOptions = (provider?: string | null) =>
  provider && WORKFLOW_TARGETS.every(({ value }) => value !== provider)
    ? [{ value: provider, label: provider }, ...WORKFLOW_TARGETS]
    : WORKFLOW_TARGETS

/**
 * Matched exactly, without the lowercasing that a status gets. An empty target gives false.
 */
export const usesExternalEmployeeId = (target: string) => ['zapier', 'manual', 'approval'].includes(target)
