import { fill } from '@/core/i18n/useTexts'
import type { Question } from '@/core/ui/ask'
import { changedBooking, ENGLISH, visitTime } from './changedBooking'
import { bookingEmployeeId, type ManagerBooking, toldZone } from './managerBooking'
import { storedBooking } from './managerBookingsApi'
import { isOnLeave, type VisitTimes } from './onLeave'

/** For `changedMeanwhile`, before a visit gets another time: what has become of it since it was shown, and the employee's leave. */
export async function questionedMove(
  shown: Partial<ManagerBooking> & { id: number },
  to: VisitTimes,
  question: Partial<Question>,
  words = ENGLISH,
) {
  const stored = storedBooking(shown.id)
  const [changed, isAway] = await Promise.all([
    changedBooking(shown, { ...words, stored }),
    stored.then((latest) => isOnLeave(bookingEmployeeId(latest ?? shown), to)),
  ])
  const { onLeave, moveTo } = words.texts
  const reasons = [changed?.text, isAway && onLeave].filter(Boolean)
  if (!reasons.length) return null
  const when = visitTime({ date: to.date, start_time: to.start_time, timezone: toldZone(shown) })
  return { ...question, text: [...reasons, fill(moveTo, { when })].join('\n') }
}
