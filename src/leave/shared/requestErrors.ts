// The back end's codes for what cannot be done with a leave request or its supporting document, in words.
import { errorBody, UserError } from '@/core/http/errorMessage'
import { isRecord } from '@/core/isRecord'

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

/** The same failure, in words where the back end gave only a code. */
export function leaveActionError(error: unknown): unknown {
  const body = errorBody(error)
  const code = body.error_code || body.error || ''
  if (code === 'leave_attachment_locked_by_finalized_payroll')
    return new UserError(finalizedPayrollMessage(body.finalized_payroll))
  return DOCUMENT_ERRORS[code] ? new UserError(DOCUMENT_ERRORS[code]) : error
}
