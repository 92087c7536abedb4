// The four steps of a shift, and how one is sent so that it is recorded once or plainly said not to be.
import { dayIn } from '@/core/dates/formatDate'
import { errorStatus, isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import type { Shift } from '@/scheduling/shared/shift'
import { utcMillis } from '@/scheduling/shared/shiftTimes'
import type { LocationEvidence } from '@/time/shared/punchLocations'
import { formatShiftTime } from '../shifts/myShifts'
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

/** An earlier try of one's own is younger. */
const OWN_TRY_MS = 5 * 60_000

/** Whoever works on after a manager has ended the shift would not be paid for it. */
function refuseEarlierEnd({ clock_out, timezone }: Shift) {
  if (Date.now() - (utcMillis(clock_out) ?? 0) < OWN_TRY_MS) return
  const text = `You were clocked out at ${formatShiftTime(clock_out, timezone)} already. If you worked longer, tell your manager.`
  throw new UserError(text, { cause: { response: { status: 409 } } })
}

/** Undefined when the back end cannot be asked. */
async function wasTaken(step: ClockStep, { id, date = dayIn(Date.now()) }: Shift): Promise<boolean | undefined> {
  const shifts = await listMyShifts({ from: date, to: date }).catch(() => undefined)
  const taken = shifts?.find((shift) => shift.id === id && CLOCK_STEPS[step].isTaken(shift))
  if (taken && step === 'out') refuseEarlierEnd(taken)
  return shifts && Boolean(taken)
}

/** Sends a step. When its answer is lost, or it conflicts with an earlier try, the shift itself tells what happened. */
export async function recordStep(step: ClockStep, shift: Shift, evidence: LocationEvidence): Promise<ClockAnswer> {
  try {
    return await CLOCK_STEPS[step].send(shift.id, evidence)
  } catch (error) {
    const isUnknown = isOutcomeUnknown(error)
    if (!isUnknown && errorStatus(error) !== 409) throw error
    const isTaken = await wasTaken(step, shift)
    if (isTaken) return {}
    if (!isUnknown) throw error
    throw new UserError(
      isTaken === false
        ? `${stepFailureText(step)} Nothing was recorded; please try again.`
        : 'The connection was lost before this could be confirmed. Please try again: it will not be recorded twice.',
    )
  }
}
