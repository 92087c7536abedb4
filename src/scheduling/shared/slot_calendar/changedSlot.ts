import { UserError } from '@/core/http/errorMessage'
import type { StepQuestion } from '@/core/ui/ask'
import { joined, shortDay, type Timed, timesText, wallClock } from './slotDay'

export interface FreeSlot extends Timed {
  id: number | string
  recruiter_id?: number
  recruiter_name?: string
  recruiter?: string
  service_name?: string
  availability_id?: number | null
  booked?: boolean
}

const DELETION: StepQuestion = { confirmLabel: 'Delete slot', isDangerous: true }

/** "Wed, May 1, 09:00–09:30" */
const slotWhen = (slot: Timed) => `${shortDay(wallClock(slot.startMs).slice(0, 10))}, ${timesText(slot)}`

/** Whose it is, where that is told, and when. */
export const slotText = (slot: FreeSlot) => joined(', ', [slot.recruiter_name || slot.recruiter, slotWhen(slot)])

const storedId = ({ availability_id, id }: FreeSlot) => availability_id ?? id

/** For `findDone` of a deletion. */
export const isGone = (slot: FreeSlot, latest: readonly FreeSlot[]) =>
  !latest.some((one) => storedId(one) === storedId(slot))

/** For `questionBefore`: what is left of a free slot that a colleague has changed, or a client partly booked, meanwhile. */
export function changedSlot(
  shown: FreeSlot,
  latest: readonly FreeSlot[],
  question: StepQuestion = { confirmLabel: 'Save mine' },
) {
  const parts = latest.filter((one) => !one.booked && storedId(one) === storedId(shown))
  if (!parts.length) throw new UserError('This slot is no longer free.')
  if (parts.some(({ startMs, endMs }) => startMs === shown.startMs && endMs === shown.endMs)) return null
  return { ...question, text: `Free by now: ${parts.map(slotWhen).join('; ')}` }
}

/** A slot of one service is made elsewhere. */
export const isAddable = ({ service_name }: FreeSlot, mayAdd: boolean) => mayAdd && !service_name

/** Asked before a free slot goes that has changed, or that the user could not add again. */
export const deletionQuestion = (slot: FreeSlot, latest: readonly FreeSlot[], mayAdd: boolean) =>
  changedSlot(slot, latest, DELETION) ??
  (isAddable(slot, mayAdd)
    ? null
    : {
        ...DELETION,
        title: 'Delete these bookable hours?',
        text: `${slotText(slot)}\nYou cannot add them again here.`,
      })
