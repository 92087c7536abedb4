import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { pathSegment } from '@/core/http/requestParts'
import {
  type DayAction,
  dayActionTimes,
  firstAccepted,
  isSoundRange,
  removesSlot,
} from '@/scheduling/shared/dayActions'
import type { CalendarSlot, StoredSlot } from './ownCalendar'

export const DAY_FAILURE = 'Failed to update availability.'

const pathsTo = (end: string) =>
  ['/employee', '/api/employee', '/manager', '/api/manager'].map((prefix) => `${prefix}/availability/${end}`)

function resolveSlotId({ availability_id, id }: StoredSlot): number | undefined {
  const own = typeof id === 'number' ? id : Number(/^avail-(\d+)$/.exec(id)?.[1])
  return availability_id ?? (Number.isFinite(own) ? own : undefined)
}

/** False when it has no id, or no path accepted it. */
export async function deleteAvailabilitySlot(slot: StoredSlot): Promise<boolean> {
  const id = resolveSlotId(slot)
  if (id === undefined) return false
  return Boolean(await firstAccepted(pathsTo(pathSegment(id)), (path) => apiClient.delete(path)))
}

/** When no path accepts the action, the matching free slots are deleted one by one. */
export async function applyDayAvailabilityAction(action: DayAction, date: string, slots: CalendarSlot[]) {
  if (action.mode === 'keep-range' && !isSoundRange(action.first, action.second))
    throw new UserError('Start must be earlier than end.')
  const body = { date, recruiter_id: slots[0]?.recruiter_id, ...dayActionTimes(action) }
  if (await firstAccepted(pathsTo(action.mode), (path) => apiClient.post(path, body))) return

  const matching = slots.filter((slot) => !slot.booked && removesSlot(action, slot.startHH))
  // The free parts on either side of a booking are one stored slot.
  const distinct = new Map(matching.map((slot) => [resolveSlotId(slot), slot]))
  const outcomes: boolean[] = []
  for (const slot of distinct.values()) outcomes.push(await deleteAvailabilitySlot(slot))
  if (outcomes.includes(false)) throw new UserError(DAY_FAILURE)
}
