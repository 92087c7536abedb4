import type { QueryClient } from '@tanstack/react-query'
import { visitsDuring } from '@/busy/shared/visits'
import { addDays } from '@/core/dates/formatDate'
import { startMillis } from '@/core/dates/startMillis'
import type { StepQuestion } from '@/core/ui/ask'
import { activeLeave } from '@/leave/shared/activeLeave'
import { leaveName } from '@/leave/shared/leaveTypes'
import { type DecoratedShift, entryLocalDate } from '../../common/decorateShift'
import { shiftSpan } from '../../shared/shiftTimes'

async function leaveOnDay({ id, recruiter_id }: DecoratedShift, date: string): Promise<string[]> {
  const found = await activeLeave([recruiter_id ?? 0], date, date).catch(() => [])
  // Leave from another shift of the day takes none of this one's hours.
  const leaves = found.filter(({ shift_id }) => !shift_id || shift_id === id)
  if (!leaves.length) return []
  return [
    'There is leave on this day already:',
    ...leaves.map((leave) => `${leaveName(leave)} (${leave.status})`),
    'Time off for this shift comes on top of it, so that its hours count twice. Decide a pending request under “Leaves”; a shift within approved leave only needs to be deleted.',
  ]
}

/** Asked before a shift becomes time off; null when neither leave nor a visit stands in its way. */
export async function timeOffQuestion(client: QueryClient, shift: DecoratedShift): Promise<StepQuestion | null> {
  const [date, [start, end]] = [entryLocalDate(shift), shiftSpan(shift)]
  const midnight = (day: string) => startMillis(day, '00:00', shift.timezone)
  // Clients also book hours outside of shifts: who is away may not come for those either.
  const day = [Math.min(start, midnight(date)), Math.max(end, midnight(addDays(date, 1)))] as const
  const [leave, visits] = await Promise.all([
    leaveOnDay(shift, date),
    visitsDuring(client, [[shift.recruiter_id, day]], 'that day'),
  ])
  const text = [...leave, ...visits].join('\n')
  return text ? { title: 'Mark this shift as time off?', confirmLabel: 'Mark as time off', text } : null
}
