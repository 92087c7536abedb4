// Which shift the clock belongs to, what can be done with it, and how long it has been worked.
import { dayIn } from '@/core/dates/formatDate'
import type { Shift } from '@/scheduling/shared/shift'
import { utcMillis } from '@/scheduling/shared/shiftTimes'

const ACTIVE = ['in_progress', 'assigned', 'accepted', 'pending']

export const isActiveStatus = (status?: string | null) => ACTIVE.includes(status ?? '')

/** About how early a shift can be clocked into, and how late out of: only the back end knows exactly. */
const LEEWAY_MS = 60 * 60_000

/** Where two shifts touch, many clock into the second before they leave the first. */
const HANDOVER_SECONDS = 5 * 60

/** Whether a later shift was worked while this one ran on: clocked out now, it would be paid for that time, too. */
export const isOvertaken = (shift: Shift, shifts: readonly Shift[], now: number) =>
  clockStateOf(shift).isRunning &&
  shifts.some(
    (later) =>
      clockStateOf(later).isClockedIn &&
      (utcMillis(later.clock_in) ?? 0) > (utcMillis(shift.clock_in) ?? 0) &&
      computeWorkedSeconds(later, now) > HANDOVER_SECONDS,
  )

/**
 * The chosen shift; else the one that spans now, one that is still running, or today's first. One whose clock-out was
 * forgotten gives way to the next, and does not come back after it. A chosen one that has ended gives way, too.
 */
export function pickCurrentShift(shifts: readonly Shift[], now: number, chosenId?: number): Shift | undefined {
  const candidates = shifts.flatMap((shift) => {
    const start = utcMillis(shift.clock_in)
    const end = utcMillis(shift.clock_out) ?? (shift.status === 'in_progress' ? start : null)
    return start === null || end === null || isOvertaken(shift, shifts, now) ? [] : [{ shift, start, end }]
  })
  const active = candidates.filter(({ shift }) => isActiveStatus(shift.status))
  const latestFirst = [...active].sort((a, b) => b.start - a.start)
  const earliestFirst = [...active].sort((a, b) => a.start - b.start)
  const isToday = ({ start }: { start: number }) => dayIn(start) === dayIn(now)
  const running = latestFirst.filter(({ shift }) => shift.status === 'in_progress')
  const isChosen = ({ shift }: { shift: Shift }) => shift.id === chosenId
  const picked =
    active.find(isChosen) ??
    latestFirst.find(({ start, end }) => start <= now && now <= end) ??
    running.find(({ end }) => now <= end + LEEWAY_MS) ??
    earliestFirst.find(({ start }) => now < start && start <= now + LEEWAY_MS) ??
    running[0] ??
    earliestFirst.find(isToday) ??
    candidates.find(isChosen)
  return picked?.shift
}

export function clockStateOf(shift?: Shift) {
  const isClockedIn = shift?.clock_source === 'clock'
  const isRunning = isClockedIn && shift.status === 'in_progress'
  return {
    isClockedIn,
    isRunning,
    isClockedOut: isClockedIn && (shift.status === 'completed' || shift.status === 'approved'),
    isOnBreak: Boolean(shift?.break_start && !shift.break_end),
    canClockIn: Boolean(shift && !isClockedIn && !shift.is_locked),
    canClockOut: isRunning && !shift.is_locked,
  }
}

/** The exact minutes of the break that is under way; 0 without one. */
export function runningBreakMinutes(shift: Shift, now: number): number {
  const start = shift.break_end ? null : utcMillis(shift.break_start)
  return start === null ? 0 : Math.max(0, now - start) / 60_000
}

/** From the clock-in to the clock-out, or to now while the shift runs, less its breaks. */
export function computeWorkedSeconds(shift: Shift, now: number): number {
  const start = utcMillis(shift.clock_in)
  const end = clockStateOf(shift).isRunning ? now : utcMillis(shift.clock_out)
  if (start === null || end === null) return 0
  const breakMinutes = (shift.break_minutes ?? 0) + runningBreakMinutes(shift, now)
  return Math.max(0, (end - start) / 1000 - breakMinutes * 60)
}

/** "07:30:00" */
export const formatClockDuration = (seconds: number) =>
  [seconds / 3600, (seconds % 3600) / 60, seconds % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':')
