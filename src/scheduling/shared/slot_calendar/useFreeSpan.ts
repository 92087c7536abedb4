import { useState } from 'react'
import { type DayTimes, spanOf } from '../dayActions'

/** The times to propose for a day: those that its free slots span, else those of the last day that had any. */
export function useFreeSpan(slots: readonly { booked?: boolean; startHH: string; endHH: string }[]): DayTimes {
  const [last, setLast] = useState<DayTimes>({ first: '09:00', second: '17:00' })
  const span = spanOf(slots.filter(({ booked }) => !booked))
  if (span && (span.first !== last.first || span.second !== last.second)) setLast(span)
  return span ?? last
}
