/*
 * Sends changes of single availability slots, and day actions for one employee, to the back end.
 * Each request has several candidate paths, which go to firstAccepted together with a function
 * that sends to one path. A slot without a usable id sends nothing. A failed update throws an
 * error for the user, while a failed deletion is reported as false.
 */
import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { pathSegment } from '@/core/http/requestParts'
import { type DayAction, dayActionTimes, firstAccepted } from '../shared/dayActions'
import type { CalendarEntry, DayEntry } from './calendarEntries'

export interface SlotTimes {
  date: string
  start_time: string
  end_time: string
}

export const timesOf = ({ localDate, startHH, endHH }: DayEntry): SlotTimes => ({
  date: localDate,
  start_time: startHH,
  end_time: endHH,
})

/** An entry without it can be neither edited nor deleted. */
export function availabilityIdOf({ availability_id, id }: CalendarEntry): number | undefined {
  // The pattern is open at its end, so "avail-42-x" gives 42 as well; an id of any other form
  // gives no digits.
  const digits = /^avail-(\d+)/.exec(String(id))?.[1]
  return availability_id ?? (digits ? Number(digits) : undefined)
}

const managerPaths = (end: string) => [`/manager/availability/${end}`, `/api/manager/availability/${end}`]

async function sendForSlot(entry: CalendarEntry, send: (path: string) => Promise<unknown>): Promise<boolean> {
  const id = availabilityIdOf(entry)
  // Compared with undefined and not tested for truth, since 0 would count as an id.
  if (id === undefined) return false
  const segment = pathSegment(id)
  return Boolean(await firstAccepted([...managerPaths(segment), `/availability/${segment}`], send))
}

export async function updateAvailabilitySlot(entry: CalendarEntry, times: SlotTimes) {
  const isUpdated = await sendForSlot(entry, (path) => apiClient.put(path, times))
  if (!isUpdated) throw new UserError('Failed to update slot.')
}

/** False when no path accepted it. */
export const deleteAvailabilitySlot = (entry: CalendarEntry) => sendForSlot(entry, (path) => apiClient.delete(path))

export interface DayTarget {
  recruiter_id: number | string | undefined
  date: string
}

/** What the back end did for one employee; null when no path accepted the action. */
export async function requestDayAction(action: DayAction, target: DayTarget) {
  const body = { ...target, ...dayActionTimes(action) }
  const answer = await firstAccepted(managerPaths(action.mode), (path) =>
    apiClient.post<{ deleted?: number; skipped_booked?: number } | null>(path, body),
  )
  // Null stays null, so a caller can tell a refused action from an accepted one that changed
  // nothing, which gives 0 and 0.
  return answer && { changed: answer.data?.deleted ?? 0, kept: answer.data?.skipped_booked ?? 0 }
}
