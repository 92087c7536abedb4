// The four steps of a shift, and how one is sent so that it is recorded once or plainly said not to be.
import { dayIn } from '@/core/dates/formatDate'
import { isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import type { Shift } from '@/scheduling/shared/shift'
import type { LocationEvidence } from '@/time/shared/punchLocations'
import { listMyShifts } from '../shifts/myShiftsApi'
import { type ClockAnswer, clockIn, clockOut, endBreak, startBreak } from '../timeClockApi'
import { clockStateOf, runningBreakMinutes } from './currentShift'

export type ClockStep = 'in' | 'out' | 'break-start' | 'break-end'

interface StepRule {
  send: (shiftId: number, evidence: LocationEvidence) => Promise<ClockAnswer>
  /** Punches carry location evidence; breaks do not. */
  isPunch: boolean
  successText: string
  /** Whether a shift shows that the step was taken. */
  isTaken: (shift: Shift) => boolean
  /** What it changes, so that the next button stands even when the reload after it fails. */
  changes: (shift: Shift, at: string) => Partial<Shift>
}

export const CLOCK_STEPS: Record<ClockStep, StepRule> = {
  in: {
    send: clockIn,
    isPunch: true,
    successText: 'Clock-in recorded.',
    isTaken: (shift) => clockStateOf(shift).isRunning,
    changes: (_, at) => ({
      clock_source: 'clock',
      status: 'in_progress',
      clock_in: at,
      break_minutes: 0,
      break_start: null,
      break_end: null,
    }),
  },
  out: {
    send: clockOut,
    isPunch: true,
    successText: 'Clock-out recorded.',
    isTaken: (shift) => clockStateOf(shift).isClockedOut,
    changes: (_, at) => ({ status: 'completed', clock_out: at }),
  },
  'break-start': {
    send: startBreak,
    isPunch: false,
    successText: 'Break started.',
    isTaken: (shift) => clockStateOf(shift).isOnBreak,
    changes: (_, at) => ({ break_start: at, break_end: null }),
  },
  'break-end': {
    send: endBreak,
    isPunch: false,
    successText: 'Break ended.',
    isTaken: (shift) => clockStateOf(shift).isRunning && !clockStateOf(shift).isOnBreak,
    changes: (shift, at) => ({
      break_end: at,
      break_minutes: (shift.break_minutes ?? 0) + Math.round(runningBreakMinutes(shift, Date.parse(at))),
    }),
  },
}

export const stepFailureText = (step?: ClockStep) =>
  step && !CLOCK_STEPS[step].isPunch ? 'Unable to record break.' : 'Unable to record time.'

/** Sends a step. When its answer is lost, the shift itself tells what happened. */
export async function recordStep(step: ClockStep, shift: Shift, evidence: LocationEvidence): Promise<ClockAnswer> {
  const { send, isTaken } = CLOCK_STEPS[step]
  try {
    return await send(shift.id, evidence)
  } catch (error) {
    if (!isOutcomeUnknown(error)) throw error
    const date = shift.date ?? dayIn(Date.now())
    const stored = await listMyShifts({ from: date, to: date }).catch(() => undefined)
    if (stored?.some((one) => one.id === shift.id && isTaken(one))) return {}
    throw new UserError(
      stored
        ? `${stepFailureText(step)} Nothing was recorded; please try again.`
        : 'The connection was lost before this could be confirmed. Please try again: it will not be recorded twice.',
    )
  }
}
