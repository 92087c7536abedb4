import { addDays } from '@/core/dates/formatDate'
import type { Question } from '@/core/ui/ask'
import { shiftSpan } from '@/scheduling/shared/shiftTimes'
import { listInterviews, visitsBesideShift, visitsBooked } from '@/services/shared/bookedVisits'
import { startMillis } from '@/services/shared/startMillis'
import { lostShiftLines } from '../../shared/lostShift'
import type { ManagedLeave } from '../managedLeave'

/**
 * Asked before an approval. The back end itself refuses leave over clients' visits, but lets interviews pass; and of some
 * hours without a time of day it cannot tell which visits they meet, so all of that day's are named.
 */
export async function approvalQuestion(leave: ManagedLeave, zone: string): Promise<Partial<Question> | null> {
  const { recruiter_id, duration_mode, start_date, start_time, end_time } = leave
  if (!start_date) return null
  const isUntimed = Boolean(duration_mode && duration_mode !== 'full_day' && !start_time)
  const end_date = leave.end_date || start_date
  const shift = leave.shift_restoration?.original_shift
  const span = shift?.clock_out
    ? shiftSpan(shift)
    : ([
        startMillis(start_date, start_time || '00:00', zone),
        end_time ? startMillis(end_date, end_time, zone) : startMillis(addDays(end_date, 1), '00:00', zone),
      ] as const)
  const [lostShift, visits, beside] = await Promise.all([
    lostShiftLines(leave, recruiter_id),
    isUntimed
      ? visitsBooked(recruiter_id, span, 'that day')
      : visitsBooked(recruiter_id, span, 'this leave', listInterviews),
    shift?.clock_out ? visitsBesideShift(recruiter_id, start_date, zone, span) : [],
  ])
  const lines = [
    ...lostShift,
    ...(isUntimed && visits.length ? ['This leave names hours, but no time of day.'] : []),
    ...visits,
    ...beside,
  ]
  return lines.length ? { title: 'Approve this leave?', confirmLabel: 'Approve', text: lines.join('\n') } : null
}
