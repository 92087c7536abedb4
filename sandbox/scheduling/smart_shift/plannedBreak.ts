/*
 * Turns the break strategy of a coverage row into a break request with clock times in the shift's
 * zone. Length and pay are set in every case; the other strategies add a policy.
 */
import { iso, minutes } from '../../core/zoneDay'
import type { BreakRequest, Span } from '../shiftPlanning'
import { clockOf } from '../shiftPlanning'
import type { StoredSuggestion } from './data'

/** A coverage row names only a strategy: a fixed break begins in the middle of the shift, a window is its middle half. */
export function plannedBreak({ start, end, timezone }: Span, asked: StoredSuggestion['break_policy']): BreakRequest {
  const { strategy, minutes: length_minutes, paid } = asked
  const manual = { break_minutes: length_minutes, break_paid: paid }
  // A break of no length has no place in the shift, so it is treated like a manual one.
  if (strategy === 'manual' || !length_minutes) return manual

  // Works on instants, so a night shift needs no extra care. For 09:00 to 17:00 and 30 minutes, a
  // fixed break runs from 13:00 to 13:30 and a window from 11:00 to 15:00.
  const clockAt = (share: number, later = 0) =>
    clockOf(iso(Date.parse(start) + share * (Date.parse(end) - Date.parse(start)) + minutes(later)), timezone)
  if (strategy === 'fixed_time') {
    const [start_time, end_time] = [clockAt(0.5), clockAt(0.5, length_minutes)]
    const break_policy = { mode: 'fixed' as const, start_time, end_time, length_minutes, paid }
    return { ...manual, break_start: start_time, break_end: end_time, break_policy }
  }
  const window = { window_start: clockAt(0.25), window_end: clockAt(0.75), length_minutes, paid }
  // Any strategy left over becomes a stagger with the same window.
  return { ...manual, break_policy: { mode: strategy === 'window' ? 'window' : 'stagger', ...window } }
}
