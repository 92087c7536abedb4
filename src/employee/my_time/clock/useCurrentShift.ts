import { usePrefetchQuery, useQuery } from '@tanstack/react-query'
import { useEffect, useMemo, useState } from 'react'
import { dayIn } from '@/core/dates/formatDate'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { utcMillis } from '@/scheduling/shared/shiftTimes'
import { daysAround } from '../shifts/myShifts'
import { myShiftsQuery } from '../shifts/myShiftsApi'
import { clockStateOf, pickCurrentShift } from './currentShift'

const TICK_MS = 30_000

/** Long enough to clock out of another day's shift; whoever only looked at one finds their own again after the break. */
const CHOICE_MS = 10 * 60_000

const JUST_ENDED_MS = 12 * 3_600_000

export interface ShiftChoice {
  id: number
  date?: string
  /** When it was made. */
  at?: number
}

function useTick() {
  const [tick, setTick] = useState(Date.now)
  useEffect(() => {
    const timer = setInterval(() => setTick(Date.now()), TICK_MS)
    return () => clearInterval(timer)
  }, [])
  return tick
}

/** The shift that the clock belongs to, whatever range the drawer shows, and the moment to show it at. */
export function useCurrentShift(made?: ShiftChoice) {
  const tick = useTick()
  const range = daysAround(dayIn(tick))
  // Asked for while the page is still being drawn, which takes a slow phone longer than the answer.
  usePrefetchQuery(myShiftsQuery(range))
  const query = useQuery(myShiftsQuery(range))
  // At midnight the range moves on; the running shift must not vanish meanwhile.
  const { data: known } = useLastLoaded(query.data)

  const now = Math.max(tick, query.dataUpdatedAt)
  const choice = made && now - (made.at ?? 0) < CHOICE_MS ? made : undefined
  const day = choice?.date ?? range.from
  const liesOutside = day < range.from || day > range.to
  const { data: chosenDay } = useQuery({ ...myShiftsQuery({ from: day, to: day }), enabled: liesOutside })

  const shifts = useMemo(() => [...(known ?? []), ...(chosenDay ?? [])], [known, chosenDay])
  return {
    shift: pickCurrentShift(shifts, now, choice?.id),
    shifts,
    justEnded: shifts.findLast(
      (one) => clockStateOf(one).isClockedOut && now - (utcMillis(one.clock_out) ?? 0) < JUST_ENDED_MS,
    ),
    now,
    hasLoaded: known !== undefined,
    loadedAt: query.dataUpdatedAt,
    query,
  }
}

export type CurrentShift = ReturnType<typeof useCurrentShift>
