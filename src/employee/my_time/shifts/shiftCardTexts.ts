/*
 * Words the break and the length of a shift for its card. Both functions return null when the
 * shift lacks a start or an end, and the card then leaves the line out.
 */
import type { Shift } from '@/scheduling/shared/shift'
import { utcMillis } from '@/scheduling/shared/shiftTimes'
import { breakWindowOf } from '../breaks/breakWindow'
import { formatShiftTime } from './myShifts'

/** What a shift's card says of its break, and where that comes from. */
export function breakLineOf(shift: Shift): { text: string; hint: string } | null {
  const { clock_in, clock_out, break_start, break_end, break_minutes, timezone } = shift
  if (!clock_in || !clock_out) return null
  // A break whose pay is not stated reads as unpaid.
  const pay = shift.break_paid === true ? 'paid' : 'unpaid'
  if (break_start && break_end) {
    const times = `${formatShiftTime(break_start, timezone)}–${formatShiftTime(break_end, timezone)}`
    return { text: `Break window: ${times} (${pay})`, hint: 'Policy: scheduled window' }
  }
  // Reached when the shift has no complete break times of its own; bare minutes are the last
  // resort.
  const window = breakWindowOf(shift)
  if (window) {
    const hint = window.source === 'slot' ? 'Policy: auto window' : 'Policy: policy window'
    return { text: `Break window: ${window.start}–${window.end}`, hint }
  }
  return break_minutes ? { text: `Break: ${break_minutes}m (${pay})`, hint: 'Policy: minutes only' } : null
}

export function shiftDurationLabel({
  clock_in,
  clock_out,
  override_hours,
  break_minutes,
  break_paid,
}: Shift): string | null {
  const start = utcMillis(clock_in)
  const end = utcMillis(clock_out)
  if (start === null || end === null) return null
  // An override replaces the computed length, but still needs both times to be readable.
  if (override_hours) return `⏱️ ${override_hours}h (override)`
  // A span of 510 minutes gives "8h 30m"; an end before the start gives "0h 0m". An unpaid break
  // is mentioned, not subtracted.
  const minutes = Math.max(0, Math.floor((end - start) / 60_000))
  const label = `⏱️ ${Math.floor(minutes / 60)}h ${minutes % 60}m`
  return break_minutes && !break_paid ? `${label} with the unpaid break` : label
}
