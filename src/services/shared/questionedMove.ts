/*
 * Decides whether a visit may move without a further question. `questionedMove` collects what has
 * changed since the visit was shown and whether its employee is on leave at the new time, and
 * gives null when there is neither.
 */
import { plansDuringLeave } from '@/busy/shared/plans'
import { fill } from '@/core/i18n/useTexts'
import type { StepQuestion } from '@/core/ui/ask'
import { changedBooking, ENGLISH, visitTime } from './changedBooking'
import { bookingEmployeeId, type ManagerBooking, toldZone } from './managerBooking'

interface VisitTimes {
  date?: string
  start_time?: string
  end_time?: string
}

export const isOnLeave = async (employeeId: unknown, { date = '', start_time = '', end_time = '' }: VisitTimes) =>
  (await plansDuringLeave([{ employeeId: Number(employeeId), date, start: start_time, end: end_time }])).length > 0

/** For `questionBefore`, before a visit gets another time: what has become of it since it was shown, and the employee's leave. */
export async function questionedMove(
  shown: Partial<ManagerBooking> & { id: number },
  stored: ManagerBooking | undefined,
  to: VisitTimes,
  question: StepQuestion,
  words = ENGLISH,
) {
  // The time is left out because the move replaces it. A booking that is no longer stored still
  // yields a text.
  const changed = changedBooking(shown, stored, { ...words, matters: ['employee', 'status'] })
  // The stored booking comes first, as the visit may have another employee by now.
  const isAway = await isOnLeave(bookingEmployeeId(stored ?? shown), to)
  const { onLeave, moveTo } = words.texts
  const reasons = [changed?.text, isAway && onLeave].filter(Boolean)
  if (!reasons.length) return null
  const when = visitTime({ date: to.date, start_time: to.start_time, timezone: toldZone(shown) })
  return { ...question, text: [...reasons, fill(moveTo, { when })].join('\n') }
}
