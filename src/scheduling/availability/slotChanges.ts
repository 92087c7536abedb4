import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { type DayAction, dayActionTimes, firstAccepted, isSoundRange, removesSlot } from '../shared/dayActions'
import type { CalendarEntry, DayEntry } from './calendarEntries'

export interface SlotTimes {
  date: string
  start_time: string
  end_time: string
}

const availabilityIdOf = (entry: CalendarEntry) => entry.availability_id ?? /^avail-(\d+)/.exec(String(entry.id))?.[1]
const managerPaths = (end: string | number) => [`/manager/availability/${end}`, `/api/manager/availability/${end}`]

async function sendForSlot(entry: CalendarEntry, send: (path: string) => Promise<unknown>, failureText: string) {
  const id = availabilityIdOf(entry)
  if (!id || !(await firstAccepted([...managerPaths(id), `/availability/${id}`], send)))
    throw new UserError(failureText)
}

export const updateAvailabilitySlot = (entry: CalendarEntry, times: SlotTimes) =>
  sendForSlot(entry, (path) => apiClient.put(path, times), 'Failed to update slot.')

export const deleteAvailabilitySlot = (entry: CalendarEntry, failureText = 'Failed to delete slot.') =>
  sendForSlot(entry, (path) => apiClient.delete(path), failureText)

export interface DayScope {
  date: string
  entries: DayEntry[]
  employeeId: number | ''
}

export const targetsOf = ({ entries, employeeId }: DayScope) =>
  employeeId ? [employeeId] : [...new Set(entries.map(({ recruiter_id }) => recruiter_id))]

/** Gives the summary. When the back end accepts the action for nobody, the free slots are deleted one by one. */
export async function applyDayAction(action: DayAction, scope: DayScope, texts: { label: string; failure: string }) {
  if (action.mode === 'keep-range' && !isSoundRange(action.first, action.second))
    throw new UserError('Start time must be earlier than end time.')
  const targets = targetsOf(scope)
  let [changed, kept, accepted] = [0, 0, 0]
  for (const recruiter_id of targets) {
    const date = scope.entries.find((entry) => entry.recruiter_id === recruiter_id)?.localDate ?? scope.date
    const body = { recruiter_id, date, ...dayActionTimes(action) }
    const answer = await firstAccepted(managerPaths(action.mode), (path) =>
      apiClient.post<{ deleted?: number; skipped_booked?: number } | null>(path, body),
    )
    if (answer) accepted += 1
    changed += answer?.data?.deleted ?? 0
    kept += answer?.data?.skipped_booked ?? 0
  }
  if (!accepted) {
    const removed = scope.entries.filter(
      (entry) => !entry.booked && availabilityIdOf(entry) && removesSlot(action, entry.startHH),
    )
    for (const entry of removed) await deleteAvailabilitySlot(entry, texts.failure)
    changed = removed.length
  }
  const count = accepted || targets.length
  const parts = [
    `${texts.label}: ${changed} free slot(s) changed`,
    kept && `${kept} booked slot(s) kept`,
    count && `across ${count} employee(s)`,
  ]
  const summary = `${parts.filter(Boolean).join(', ')}.`
  if (count < targets.length) throw new UserError(`${texts.failure} ${summary}`)
  return summary
}
