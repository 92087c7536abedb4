import { addDays } from '@/core/dates/formatDate'
import type { Question } from '@/core/ui/ask'
import { visitsBooked } from '@/services/shared/bookedVisits'
import { startMillis } from '@/services/shared/startMillis'
import type { ManagedLeave } from '../managedLeave'

/** Some hours of a day, without a time: the back end cannot tell which visits they meet, so the day's are named. */
export async function untimedLeaveQuestion(leave: ManagedLeave, zone: string): Promise<Partial<Question> | null> {
  const { recruiter_id, duration_mode, start_date, start_time } = leave
  if (!start_date || start_time || !duration_mode || duration_mode === 'full_day') return null
  const span = [startMillis(start_date, '00:00', zone), startMillis(addDays(start_date, 1), '00:00', zone)] as const
  const visits = await visitsBooked(recruiter_id, span, 'that day')
  const text = ['This leave names hours, but no time of day.', ...visits].join('\n')
  return visits.length ? { title: 'Approve this leave?', confirmLabel: 'Approve', text } : null
}
