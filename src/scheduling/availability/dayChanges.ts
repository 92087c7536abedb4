// Closing a day, or a part of it, for every employee who is in view.
import type { ReactNode } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { type DayAction, type DayTimes, isSoundRange, removesSlot } from '../shared/dayActions'
import { joined, shortDay } from '../shared/slot_calendar/slotDay'
import type { DayEntry } from './calendarEntries'
import { availabilityIdOf, type DayTarget, deleteAvailabilitySlot, requestDayAction } from './slotChanges'

/** What the page shows of the selected day. */
export interface DayScope {
  date: string
  entries: DayEntry[]
  employeeId: number | null
}

/** What the page's two message lines say after an action. */
export interface Outcome {
  success?: ReactNode
  error?: string
  /** The failure of which `error` tells. */
  cause?: unknown
}

interface Tally {
  changed: number
  kept: number
  /** Those for whom the action was carried out. */
  employees: number
}

export const DAY_FAILURE = 'Failed to update day availability.'
export const WINDOW_FAILURE = 'Failed to update available window.'

function summarizeAvailabilityChange(label: string, date: string, { changed, kept, employees }: Tally) {
  const parts = [
    `${label}: ${changed} free slot(s) changed`,
    kept > 0 && `${kept} booked slot(s) kept`,
    employees > 0 && `across ${employees} employee(s)`,
  ]
  return `${joined(', ', parts)} on ${shortDay(date)}.`
}

export const employeeIdsOf = ({ entries, employeeId }: DayScope) =>
  employeeId ? [employeeId] : [...new Set(entries.map(({ recruiter_id }) => recruiter_id))]

const entriesOf = (entries: DayEntry[], id: DayTarget['recruiter_id']) =>
  entries.filter(({ recruiter_id }) => String(recruiter_id) === String(id))

/** In the order of their ids. Each one's own clock has the date that is selected, wherever the manager stands. */
const targetsOf = (scope: DayScope): DayTarget[] =>
  employeeIdsOf(scope)
    .sort((a, b) => Number(a) - Number(b))
    .map((id) => ({ recruiter_id: String(id), date: scope.date }))

async function askBackEnd(action: DayAction, targets: DayTarget[]): Promise<Tally> {
  const tally = { changed: 0, kept: 0, employees: 0 }
  for (const target of targets) {
    const answer = await requestDayAction(action, target)
    if (!answer) continue
    tally.changed += answer.changed
    tally.kept += answer.kept
    tally.employees += 1
  }
  return tally
}

async function deleteOneByOne(action: DayAction, targets: DayTarget[], entries: DayEntry[]): Promise<Tally> {
  const tally = { changed: 0, kept: 0, employees: 0 }
  for (const { recruiter_id } of targets) {
    const matching = entriesOf(entries, recruiter_id).filter(
      (entry) => !entry.booked && availabilityIdOf(entry) !== undefined && removesSlot(action, entry.startHH),
    )
    // The free parts on either side of a booking are one stored slot.
    const slots = new Map(matching.map((entry) => [availabilityIdOf(entry), entry]))
    let deleted = 0
    for (const entry of slots.values()) {
      if (!(await deleteAvailabilitySlot(entry))) break
      deleted += 1
    }
    tally.changed += deleted
    if (deleted === slots.size) tally.employees += 1
  }
  return tally
}

interface DayChange {
  action: DayAction
  targets?: DayTarget[]
  label: string
  failure: string
}

/** When the back end accepts the action for nobody, the free slots are deleted here. Throws when that fails for all. */
async function changeDay(
  scope: DayScope,
  { action, targets = targetsOf(scope), label, failure }: DayChange,
): Promise<Outcome> {
  const answered = await askBackEnd(action, targets)
  const tally = answered.employees ? answered : await deleteOneByOne(action, targets, scope.entries)
  if (targets.length && !tally.employees) throw new UserError(failure)
  const success = summarizeAvailabilityChange(label, scope.date, tally)
  return tally.employees < targets.length ? { success, error: failure } : { success }
}

function requireSoundRange({ first, second }: DayTimes) {
  if (!isSoundRange(first, second)) throw new UserError('Start time must be earlier than end time.')
}

export const closeWholeDay = (scope: DayScope) =>
  changeDay(scope, {
    action: { mode: 'close-day', first: '', second: '' },
    label: 'Close day applied',
    failure: DAY_FAILURE,
  })

export async function applyManagerDayAction(action: DayAction, scope: DayScope) {
  if (action.mode === 'keep-range') requireSoundRange(action)
  const targets = employeeIdsOf(scope).map((recruiter_id) => ({ recruiter_id, date: scope.date }))
  return changeDay(scope, { action, targets, label: 'Day availability updated', failure: DAY_FAILURE })
}

export async function applyAvailableWindow(times: DayTimes, scope: DayScope) {
  requireSoundRange(times)
  const free = { ...scope, entries: scope.entries.filter(({ booked }) => !booked) }
  if (!employeeIdsOf(free).length) throw new UserError('No employees selected/visible for this day.')
  const action = { mode: 'keep-range', ...times } as const
  return changeDay(free, { action, label: 'Available window updated', failure: WINDOW_FAILURE })
}
