import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import type { Shift } from '@/scheduling/shared/shift'
import type { ShiftAttestation } from '@/time/shared/attestations'
import { saySuccess } from '../../frame/messages'
import { allMyShiftQueries } from '../shifts/myShiftsApi'
import { allMyTimeQueries } from '../timeClockApi'
import { CLOCK_STEPS, type ClockStep, recordStep } from './clockSteps'
import { captureLocationEvidence, type LocationState } from './locationEvidence'
import type { CurrentShift } from './useCurrentShift'

/** A step keeps the buttons disabled at least this long, or the second half of a double tap would land on its opposite. */
const DOUBLE_TAP_MS = 500

/** Punches and breaks of the current shift, one at a time. */
export function useClock(
  { shift: current, shifts }: CurrentShift,
  onAttestations: (pending?: ShiftAttestation[]) => void,
) {
  const client = useQueryClient()
  const [location, setLocation] = useState<LocationState>()
  const [shiftToLeave, setShiftToLeave] = useState<Shift>()

  function showTaken(step: ClockStep, id: number) {
    const at = new Date().toISOString()
    client.setQueriesData<Shift[]>(allMyShiftQueries, (listed) =>
      listed?.map((shift) => (shift.id === id ? { ...shift, ...CLOCK_STEPS[step].changes(shift, at) } : shift)),
    )
  }

  const recording = useAction({
    async mutationFn({ step, shift }: { step: ClockStep; shift: Shift }) {
      const { isPunch, successText } = CLOCK_STEPS[step]
      const doubleTapOver = new Promise((resolve) => setTimeout(resolve, DOUBLE_TAP_MS))
      if (isPunch) setLocation(undefined)
      const evidence = isPunch ? await captureLocationEvidence(client, () => setLocation('capturing')) : {}
      const answer = await recordStep(step, shift, evidence)
      saySuccess(successText)
      if (isPunch) setLocation(evidence.location?.permission_state)
      showTaken(step, shift.id)
      onAttestations(answer?.pending_attestations)
      await doubleTapOver
    },
    invalidates: [allMyTimeQueries],
    onError: () => setLocation((state) => (state === 'capturing' ? undefined : state)),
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
    take(step: ClockStep, shift = current) {
      if (step === 'out') setShiftToLeave(shift)
      else if (shift) recording.run({ step, shift })
    },
    /** Set while the question before a clock-out is open. */
    clockOutQuestion: shiftToLeave && {
      onClose: () => setShiftToLeave(undefined),
      onConfirm() {
        setShiftToLeave(undefined)
        recording.run({ step: 'out', shift: shiftToLeave })
      },
    },
  }
}

export type Clock = ReturnType<typeof useClock>
