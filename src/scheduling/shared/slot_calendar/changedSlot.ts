import { UserError } from '@/core/http/errorMessage'
import type { Change } from '@/core/ui/ask'
import { shortDay, type Timed, timesText, wallClock } from './slotDay'

interface Slot extends Timed {
  id: number | string
  availability_id?: number | null
  booked?: boolean
}

/** What would be done to it all the same. */
export const SLOT_DELETION: Change = { confirmLabel: 'Delete slot', isDangerous: true }

const storedId = ({ availability_id, id }: Slot) => availability_id ?? id

/** For `changedMeanwhile`: what is left of a free slot that a colleague has changed, or a client partly booked, since it was shown. */
export function changedSlot(shown: Slot, latest: readonly Slot[], question: Change = { confirmLabel: 'Save mine' }) {
  const parts = latest.filter((one) => !one.booked && storedId(one) === storedId(shown))
  if (!parts.length) throw new UserError('This slot is no longer free.')
  if (parts.some(({ startMs, endMs }) => startMs === shown.startMs && endMs === shown.endMs)) return null
  const times = parts.map((part) => `${shortDay(wallClock(part.startMs).slice(0, 10))}, ${timesText(part)}`)
  return { ...question, text: `Free by now: ${times.join('; ')}` }
}
