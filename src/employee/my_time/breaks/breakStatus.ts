// The break of the current shift at one moment: its figures, and what the card says about them.
import type { AlertColor } from '@mui/material/Alert'
import type { Shift } from '@/scheduling/shared/shift'
import { utcMillis } from '@/scheduling/shared/shiftTimes'
import type { EntryChip } from '@/time/shared/timeEntryChips'
import { clockStateOf, runningBreakMinutes } from '../clock/currentShift'
import { shiftTimelineOf } from '../clock/shiftTimeline'
import { breakWindowSpan } from './breakWindow'

const MINUTE = 60_000
/**
 * The target for a first break when the policy requires no minutes.
 */
const DEFAULT_TARGET_MINUTES = 15
/**
 * A shift of at least this length needs the required break. Without a window, the same length
 * counted from the clock-in is also the moment when a missing break becomes overdue.
 */
const LONG_SHIFT_MINUTES = 360

export function formatMinutes(minutes: unknown, compact = false): string {
  const value = Number(minutes)
  // Written as a negation so that NaN, from text or undefined, ends up here together with zero and
  // negative values.
  if (!(value > 0)) return compact ? '0m' : '0 min'
  if (value < 1) return compact ? '<1m' : 'Less than 1 min'
  return `${Math.round(value)}${compact ? 'm' : ' min'}`
}

/**
 * Gathers the figures that the notices, chips and buttons share, so that they are computed once
 * and for one `now`. Callers pass a fresh `now` to move the countdowns on; nothing here reads the
 * system clock.
 */
export function breakStatusOf(shift: Shift, requiredMinutes: number, now: number) {
  const { isRunning, isOnBreak } = clockStateOf(shift)
  const span = breakWindowSpan(shift, now)
  const recorded = shift.break_minutes ?? 0
  const running = runningBreakMinutes(shift, now)
  // Minutes already recorded count towards the target: 30 required and 20 recorded leave 10. With
  // nothing required, an earlier break stands in for the requirement and leaves 0, so a further
  // break gets no countdown.
  const remainingTarget = Math.max(0, (requiredMinutes || recorded || DEFAULT_TARGET_MINUTES) - recorded)
  // Without a timeline the length counts as 0, so no break is demanded of a shift that cannot be
  // measured.
  const isLongShift = (shiftTimelineOf(shift, now)?.totalMinutes ?? 0) >= LONG_SHIFT_MINUTES
  // Both ends of the window are inclusive for starting a break, and a shift without a window
  // allows one at any time while it runs. Ending a break does not depend on the window, so a break
  // that outlasts it can still be closed.
  return {
    shift,
    now,
    span,
    isOnBreak,
    running,
    logged: recorded + running,
    remainingTarget,
    /** Null unless a break with a target is under way. */
    minutesLeft: isOnBreak && remainingTarget > 0 ? Math.max(0, Math.round(remainingTarget - running)) : null,
    /** From then on a break that is missing is overdue. */
    dueAt: span?.end ?? (utcMillis(shift.clock_in) ?? 0) + LONG_SHIFT_MINUTES * MINUTE,
    /** Null when the shift needs no break. */
    deficit: requiredMinutes > 0 && isLongShift ? Math.max(0, requiredMinutes - recorded - running) : null,
    canStartBreak: isRunning && !isOnBreak && (!span || (span.start <= now && now <= span.end)),
    canEndBreak: isRunning && isOnBreak,
  }
}

export type BreakStatus = ReturnType<typeof breakStatusOf>

interface BreakNotice {
  severity: AlertColor
  text: string
}

/**
 * `minutes` is already rounded, so 0 covers the last half minute before the opening. 90 gives the
 * clock time, 60 and below a countdown, and 5 and below a warning.
 */
function openingNotice(minutes: number, opensAt: string): BreakNotice {
  if (minutes === 0) return { severity: 'warning', text: 'Break window opening now.' }
  if (minutes > 60) return { severity: 'info', text: `Break window begins at ${opensAt}` }
  return { severity: minutes <= 5 ? 'warning' : 'info', text: `Break opens in ${minutes}m` }
}

export function breakNoticeOf(status: BreakStatus, opensAt: string): BreakNotice | null {
  const { shift, now, span, isOnBreak, minutesLeft } = status
  if (!span) return null
  // A running break comes before the window's own texts; otherwise somebody on a break would be
  // told that the window is closing.
  if (isOnBreak) {
    if (minutesLeft === null) return null
    return minutesLeft === 0
      ? { severity: 'warning', text: 'Break has exceeded the planned duration.' }
      : { severity: 'info', text: `Wrap break in ${minutesLeft}m to stay on schedule.` }
  }
  if (now < span.start) return openingNotice(Math.round((span.start - now) / MINUTE), opensAt)
  if (now <= span.end) {
    // At 12:27 a window until 12:30 has 3 minutes left, which is an error; at 12:10 it has 20,
    // which is a warning.
    const minutes = Math.round((span.end - now) / MINUTE)
    return { severity: minutes <= 5 ? 'error' : 'warning', text: `Break window closes in ${minutes}m` }
  }
  // Either break time is proof enough that a break was begun, so the window does not count as
  // missed.
  if (shift.break_start || shift.break_end) return null
  return { severity: 'error', text: 'Break window missed — manager will be notified.' }
}

/** How the break under way stands against its target. */
export function breakTargetChip({ minutesLeft, remainingTarget, running }: BreakStatus): EntryChip | null {
  if (minutesLeft === null) return null
  if (minutesLeft > 0) return { color: 'warning', label: `Break target · ${minutesLeft}m remaining` }
  // A target of 10 with 12 minutes running reads "2m over".
  return { color: 'error', label: `Break overdue · ${formatMinutes(Math.abs(remainingTarget - running), true)} over` }
}

/** Whether the breaks so far meet what the policy requires of a long shift. */
export function breakComplianceChip(status: BreakStatus, isPhone = false): EntryChip | null {
  const { deficit, logged, now, dueAt, shift } = status
  if (deficit === null) return null
  if (deficit > 0) {
    const required = `${formatMinutes(deficit, true)} required`
    // Once the shift no longer runs, the missing minutes cannot be made up, so the deadline stops
    // mattering. The same test holds before a clock-in, which is why the card shows this chip from
    // the clock-in on.
    const isOverdue = now > dueAt || !clockStateOf(shift).isRunning
    return isOverdue
      ? { color: 'error', label: `Break overdue · ${required}` }
      : { color: 'default', label: `Break · ${required}` }
  }
  const taken = `${formatMinutes(logged, true)} logged`
  return { color: 'success', label: isPhone ? `Break compliant (${taken})` : `Break compliant · ${taken}` }
}

/** The latest break, running or ended; null before the first. */
export function breakProgressOf({ shift, now, remainingTarget, minutesLeft }: BreakStatus) {
  const start = utcMillis(shift.break_start)
  if (start === null) return null
  const end = utcMillis(shift.break_end)
  // At least one minute, because the share below divides by it and the remaining target can be 0.
  // Ten minutes into a break with a target of 15 give a share of about 0.67.
  const totalMinutes = Math.max(1, end === null ? remainingTarget : (end - start) / MINUTE)
  const countdown = minutesLeft ? `${minutesLeft}m remaining` : 'Wrap up now'
  return {
    isActive: end === null,
    share: end === null ? Math.min(1, Math.max(0, (now - start) / MINUTE / totalMinutes)) : 1,
    label: minutesLeft === null ? `${Math.round(totalMinutes)}m logged` : countdown,
  }
}
