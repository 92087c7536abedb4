// The words for a failed request on the leave and payroll screens.
import type { ApiError, ApiErrorBody } from '@/core/http/apiClient'
import { isRecord } from '@/core/isRecord'

/** The body of a failure as a record: a plain text is its `message`, and a web page counts as no body. */
export function readErrorBody(data: unknown): ApiErrorBody | null {
  if (isRecord(data)) return data
  return typeof data === 'string' && /^\s*[^<\s]/.test(data) ? { message: data } : null
}

function readFailure(error: unknown) {
  const { response, message } = (error ?? {}) as Partial<ApiError>
  return { body: readErrorBody(response?.data), ownMessage: message }
}

const firstText = (...values: unknown[]) =>
  values.find((value): value is string => typeof value === 'string' && value !== '')

export function requestErrorMessage(error: unknown, fallback = 'Request failed.'): string {
  const { body, ownMessage } = readFailure(error)
  if (!body) return ownMessage || fallback
  return firstText(body.message, body.error_description, body.error, body.error_code) ?? fallback
}

const DOCUMENT_ERRORS: Record<string, string> = {
  leave_attachment_delete_locked:
    'This document cannot be removed after the leave is approved. You can replace the document if proof needs to be corrected.',
  leave_attachment_locked:
    'This leave no longer accepts document changes. Only pending or approved leave can receive supporting documents.',
  file_type_not_allowed: 'This file type is not supported. Upload a PDF, Word document, PNG, or JPG file.',
  file_too_large: 'This file is too large. Upload a smaller supporting document.',
  file_missing: 'Choose a supporting document before uploading.',
}

function finalizedPayrollMessage(payroll: unknown): string {
  const hasPeriod = isRecord(payroll) && payroll.start_date && payroll.end_date
  const sentences = [
    'This leave is locked because payroll has already been finalized.',
    hasPeriod && `Payroll period: ${payroll.start_date} to ${payroll.end_date}.`,
    'Ask your manager or payroll admin if the document still needs to be added to records.',
  ]
  return sentences.filter(Boolean).join(' ')
}

/** For an action on a leave request or on its supporting document. */
export function leaveActionErrorMessage(error: unknown, fallback = 'Leave action failed.'): string {
  const { body, ownMessage } = readFailure(error)
  const code = body?.error_code || body?.error || ''
  if (code === 'leave_attachment_locked_by_finalized_payroll') return finalizedPayrollMessage(body?.finalized_payroll)
  return firstText(DOCUMENT_ERRORS[code], body?.message, body?.error_description, body?.error, ownMessage) ?? fallback
}
