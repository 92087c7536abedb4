import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { errorMessage, errorStatus } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { ask } from '@/core/ui/ask'
import { askBeforeSignOut } from '@/core/ui/leaveQuestions'
import type { Shift } from '@/scheduling/shared/shift'
import type { ShiftAttestation } from '@/time/shared/attestations'
import { saySuccess } from '../../frame/messages'
import { breakStatusOf } from '../breaks/breakStatus'
import { formatShiftTime } from '../shifts/myShifts'
import { allMyShiftQueries } from '../shifts/myShiftsApi'
import { allMyTimeQueries } from '../timeClockApi'
import { CLOCK_STEPS, type ClockStep, recordStep, stepFailureText } from './clockSteps'
import { captureLocationEvidence, type LocationState } from './locationEvidence'
import type { CurrentShift } from './useCurrentShift'

/** A step keeps the buttons disabled at least this long, or the second half of a double tap would land on its opposite. */
const DOUBLE_TAP_MS = 500

/** The back end has answered, and will answer the same again; a session that is over says nothing about the shift. */
function isRefusal(error: unknown) {
  const status = errorStatus(error) ?? 0
  return status >= 400 && status < 500 && status !== 401
}

/** A break that somebody forgot to end takes hours off their pay, and one taken by clocking out ends the shift. */
function breakText(shift: Shift, now: number) {
  const { isOnBreak, canStartBreak } = breakStatusOf(shift, 0, now)
  if (canStartBreak) return 'This ends your shift. For lunch, press “Start Break” instead.'
  if (!isOnBreak) return 'This ends your shift. For lunch, stay clocked in and tell your manager.'
  const since = formatShiftTime(shift.break_start, shift.timezone)
  return `You are still on the break that began at ${since}, and all of it counts as break. If you went back to work earlier, tell your manager.`
}

/**
 * A step counts from when it is sent, and a phone sleeps in its pocket: `left` aborts once nobody stands there any more. Who
 * signs out for the next colleague waits until the step is recorded, and is asked when it was not.
 */
function beforeLeaving(step: ClockStep, record: (left: AbortSignal) => Promise<void>): Promise<void> {
  const leaving = new AbortController()
  const leave = () => leaving.abort()
  document.addEventListener('visibilitychange', leave)
  const recorded = record(leaving.signal)
  const forgetQuestion = askBeforeSignOut(() => {
    leave()
    return recorded.then(
      () => true,
      (error) =>
        ask({
          title: 'Log out all the same?',
          text: errorMessage(error, stepFailureText(step)),
          confirmLabel: 'Log out',
          cancelLabel: 'Stay',
        }),
    )
  })
  return recorded.finally(() => {
    document.removeEventListener('visibilitychange', leave)
    forgetQuestion()
  })
}

/** Punches and breaks of the current shift, one at a time. */
export function useClock(
  { shift: current, shifts, now }: CurrentShift,
  name: string,
  onAttestations: (shiftId: number, pending?: ShiftAttestation[]) => void,
) {
  const client = useQueryClient()
  const [location, setLocation] = useState<LocationState>()
  const [refusedToLeave, setRefusedToLeave] = useState<Shift['id']>()

  function showTaken(step: ClockStep, id: number) {
    const now = new Date().toISOString()
    client.setQueriesData<Shift[]>(allMyShiftQueries, (listed) =>
      listed?.map((shift) => (shift.id === id ? { ...shift, ...CLOCK_STEPS[step].changes(shift, now) } : shift)),
    )
  }

  const recording = useAction({
    mutationFn: ({ step, shift }: { step: ClockStep; shift: Shift }) =>
      beforeLeaving(step, async (left) => {
        const { isPunch, successText } = CLOCK_STEPS[step]
        const doubleTapOver = new Promise((resolve) => setTimeout(resolve, DOUBLE_TAP_MS))
        if (isPunch) setLocation(undefined)
        const evidence = isPunch ? await captureLocationEvidence(client, () => setLocation('capturing'), left) : {}
        if (evidence.location) setLocation('sending')
        const answer = await recordStep(step, shift, evidence)
        saySuccess(successText)
        if (isPunch) setLocation(evidence.location?.permission_state)
        showTaken(step, shift.id)
        onAttestations(shift.id, answer?.pending_attestations)
        await doubleTapOver
      }),
    invalidates: [allMyTimeQueries],
    onError(error, { step, shift }) {
      if (CLOCK_STEPS[step].isPunch) setLocation(undefined)
      if (step === 'out' && isRefusal(error)) setRefusedToLeave(shift.id)
    },
  })

  // A later load may show that a step whose answer was lost did arrive; "try again" would then undo it.
  const { step: triedStep, shift: triedShift } = recording.variables ?? {}
  const reloaded = shifts.find(({ id }) => id === triedShift?.id)
  const hasArrived = triedStep && reloaded && CLOCK_STEPS[triedStep].isTaken(reloaded)

  return {
    location,
    /** The step that is under way. */
    busyStep: recording.isPending ? triedStep : undefined,
    failure: recording.error && !hasArrived ? { error: recording.error, step: triedStep } : undefined,
    dismissFailure: recording.reset,
    /** The shift whose clock-out was refused. */
    refusedToLeave,
    async take(step: ClockStep, shift = current) {
      if (!shift) return
      const question = {
        title: `Clock Out ${name}`.trim(),
        text: `Are you sure you want to clock out? Make sure you’ve finished your tasks.\n${breakText(shift, now)}`,
        confirmLabel: 'Clock Out',
      }
      if (step !== 'out' || (await ask(question))) recording.run({ step, shift })
    },
  }
}

export type Clock = ReturnType<typeof useClock>
