import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import type { Shift } from '@/scheduling/shared/shift'
import type { ShiftAttestation } from '@/time/shared/attestations'
import { saySuccess } from '../../frame/messages'
import { allMyTimeQueries } from '../../shared/timeClockApi'
import { allMyShiftQueries } from '../shifts/myShiftsApi'
import { CLOCK_STEPS, type ClockStep, recordStep } from './clockSteps'
import { captureLocationEvidence, type LocationState } from './locationEvidence'

/** Punches and breaks of the current shift, one at a time. */
export function useClock(current: Shift | undefined, onAttestations: (pending?: ShiftAttestation[]) => void) {
  const client = useQueryClient()
  const [location, setLocation] = useState<LocationState>()
  const [shiftToLeave, setShiftToLeave] = useState<Shift>()

  function showTaken(step: ClockStep, id: number) {
    const at = new Date().toISOString()
    client.setQueriesData<Shift[]>(allMyShiftQueries, (shifts) =>
      shifts?.map((shift) => (shift.id === id ? { ...shift, ...CLOCK_STEPS[step].changes(shift, at) } : shift)),
    )
  }

  const recording = useAction({
    async mutationFn({ step, shift }: { step: ClockStep; shift: Shift }) {
      const { isPunch, successText } = CLOCK_STEPS[step]
      if (isPunch) setLocation(undefined)
      const evidence = isPunch ? await captureLocationEvidence(client, () => setLocation('capturing')) : {}
      const answer = await recordStep(step, shift, evidence)
      saySuccess(successText)
      if (isPunch) setLocation(evidence.location?.permission_state)
      showTaken(step, shift.id)
      onAttestations(answer?.pending_attestations)
    },
    invalidates: [allMyTimeQueries],
    onError: () => setLocation((state) => (state === 'capturing' ? undefined : state)),
  })

  return {
    location,
    /** The step that is under way. */
    busyStep: recording.isPending ? recording.variables?.step : undefined,
    failure: recording.error && { error: recording.error, step: recording.variables?.step },
    dismissFailure: recording.reset,
    take(step: ClockStep) {
      if (step === 'out') setShiftToLeave(current)
      else if (current) recording.run({ step, shift: current })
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
