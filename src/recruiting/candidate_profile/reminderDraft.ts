/*
 * Converts a reminder between the record and its form, and words its status and failures. Times
 * are edited on the wall clock of the given zone but sent in UTC, so both directions must use the
 * same zone.
 */
import { isoToZonedInput, zonedInputToUtcIso } from '@/core/dates/timezoneUtils'
import { errorBody } from '@/core/http/errorMessage'
import type { CandidateReminder } from './candidate'

/**
 * Without a reminder the texts start empty.
 */
export const reminderDraft = (reminder: CandidateReminder | null | undefined, zone: string) => ({
  title: reminder?.title ?? '',
  notifyAt: isoToZonedInput(reminder?.notify_at, zone),
  recipients: reminder?.recipients?.join(', ') ?? '',
  message: reminder?.message ?? '',
})

export const notifyAtInUtc = (input: string, zone: string) =>
  zonedInputToUtcIso(input, zone)?.replace('.000Z', 'Z') ?? null

export const reminderStatusText = ({ status }: CandidateReminder) =>
  status === 'processing' ? 'Sending...' : status || 'scheduled'

export function reminderFailure(error: unknown): string {
  const { invalid_emails } = errorBody(error) as { invalid_emails?: unknown }
  // The body's shape is not guaranteed, hence the check before joining.
  return Array.isArray(invalid_emails) && invalid_emails.length > 0
    ? `Invalid emails: ${invalid_emails.join(', ')}`
    : 'Failed to save reminder.'
}
