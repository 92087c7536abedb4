// When a shift's break may be taken.
import { addDays } from '@/core/dates/formatDate'
import { resolveTimezone } from '@/core/dates/zones'
import type { Shift } from '@/scheduling/shared/shift'
import { plannedSpan, utcMillis } from '@/scheduling/shared/shiftTimes'
import { shiftDateOf } from '../shifts/myShifts'

interface BreakWindow {
  /** "HH:mm", as the back end sends them. */
  start: string
  end: string
  source: 'slot' | 'window' | 'fixed'
}

/** The first pair of times in the break policy that has both ends. */
export function breakWindowOf({ break_policy: policy }: Shift): BreakWindow | undefined {
  const pairs = [
    { source: 'slot', start: policy?.generated_slot?.start, end: policy?.generated_slot?.end },
    { source: 'window', start: policy?.window_start, end: policy?.window_end },
    { source: 'fixed', start: policy?.start_time, end: policy?.end_time },
  ]
  return pairs.find((pair): pair is BreakWindow => Boolean(pair.start && pair.end))
}

/** The window's instants. On a night shift, a window that would be over before the shift starts lies on the next day. */
export function breakWindowSpan(shift: Shift, now: number): { start: number; end: number } | null {
  const window = breakWindowOf(shift)
  const date = shift.date ?? shiftDateOf(shift.clock_in, shift.timezone)
  if (!window || !date) return null

  const spanOn = (day: string) => plannedSpan(day, window.start, window.end, resolveTimezone(shift.timezone))
  const sameDay = spanOn(date)
  if (!sameDay || sameDay.end >= (utcMillis(shift.clock_in) ?? 0)) return sameDay

  const nextDay = spanOn(addDays(date, 1))
  const shiftEnd = utcMillis(shift.clock_out)
  // A running shift without an end is taken to last at most half a day more.
  const liesInShift = nextDay && nextDay.start <= (shiftEnd ?? now + 12 * 3_600_000)
  return liesInShift ? nextDay : sameDay
}
