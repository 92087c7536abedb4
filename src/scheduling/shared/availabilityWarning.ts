import { countOf } from '@/core/format'
import type { TimeOffAnswer } from './timeOffApi'

/** What to say when clients can still book somebody during approved time off; empty when they cannot. */
export function describeAvailabilityWarning(answer: Omit<TimeOffAnswer, 'preview'> | null | undefined): string {
  if (!answer?.availability_warning) return ''
  const slots = countOf(Number(answer.overlapping_availability_count) || 0, 'availability slot')
  return (
    answer.availability_warning_message ||
    `Approved successfully. This employee still has ${slots} during the approved leave window.`
  )
}
