import { useEffect, useState } from 'react'
import { toList } from '@/core/toList'
import type { ShiftAttestation } from '@/time/shared/attestations'
import type { CurrentShift } from '../clock/useCurrentShift'
import { getPendingAttestations } from '../timeClockApi'

const WORKED = ['in_progress', 'completed', 'approved']

/** A finished shift stops being the current one, but its questions must outlast a reload or a lost answer. */
const shiftToAskAbout = ({ shift, justEnded }: CurrentShift) =>
  WORKED.includes(shift?.status ?? '') ? shift : justEnded

/** The questions that the employee still has to answer, first to last. */
export function useAttestationQueue(current: CurrentShift) {
  const [asked, setAsked] = useState<{ shiftId?: number; questions: ShiftAttestation[] }>({ questions: [] })
  // A look-up that was slower than the employee must not bring an answered question back.
  const [answeredIds, setAnsweredIds] = useState<number[]>([])
  const { id, status } = shiftToAskAbout(current) ?? {}

  useEffect(() => {
    if (!id || !status) return
    getPendingAttestations(id).then(
      (answer) =>
        setAsked((queued) =>
          queued.questions.length ? queued : { shiftId: id, questions: toList(answer?.pending_attestations) },
        ),
      // The next punch or visit asks again.
      () => undefined,
    )
  }, [id, status])

  return {
    shiftId: asked.shiftId,
    queue: asked.questions.filter((attestation) => !answeredIds.includes(attestation.id)),
    open(shiftId: number, pending?: ShiftAttestation[]) {
      if (toList(pending).length) setAsked({ shiftId, questions: toList(pending) })
    },
    moveOn(answeredId: number, pending: ShiftAttestation[]) {
      setAnsweredIds((ids) => [...ids, answeredId].filter((one) => !pending.some((next) => next.id === one)))
      setAsked({ ...asked, questions: pending })
    },
    clear: () => setAsked({ questions: [] }),
  }
}
