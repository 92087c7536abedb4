/*
 * Sorts candidates by how many shifts they have in each ISO week of a range. Shifts are first
 * tallied per employee and week, and the groups are then read from those tallies. The groups
 * overlap: `belowTarget` holds both the partial and the unscheduled candidates.
 */
import { dayIn } from '@/core/dates/formatDate'
import type { Shift } from '../shared/shift'
import type { PlanningRange } from '../shared/smartShiftRecords'
import { daysOf, suggestionWeekKey } from './planningRange'

type Placed = Pick<Shift, 'recruiter_id' | 'date' | 'clock_in'>

/**
 * The stored date wins; otherwise the day is taken from the clock-in time. Without either, the
 * empty string matches no day of the range.
 */
const dayOfShift = ({ date, clock_in }: Placed) => date?.slice(0, 10) || (clock_in ? dayIn(new Date(clock_in)) : '')

/** Who among the candidates has how much to do in a range, by their ids. `target` is in shifts a week. */
export function rangeHealth(candidateIds: number[], shifts: readonly Placed[], range: PlanningRange, target: number) {
  const weekOfDay = new Map(daysOf(range).map((day) => [day, suggestionWeekKey(day)]))
  const weeks = [...new Set(weekOfDay.values())]
  const counts = new Map<string, number>()
  for (const shift of shifts) {
    // A shift outside the range has no week and is tallied under "undefined", a key that is never
    // read.
    const key = `${shift.recruiter_id} ${weekOfDay.get(dayOfShift(shift))}`
    counts.set(key, (counts.get(key) ?? 0) + 1)
  }

  const weekly = (id: number) => weeks.map((week) => counts.get(`${id} ${week}`) ?? 0)
  const hasShifts = (id: number) => weekly(id).some(Boolean)
  // `every` is true for an empty list, so without the length check an invalid range would make
  // everybody full. Each week must reach the target: with a target of 5, counts of 5 and 4 are
  // only partial.
  const isFull = (id: number) => weeks.length > 0 && weekly(id).every((count) => count >= target)
  const belowTarget = candidateIds.filter((id) => !isFull(id))
  return {
    scheduled: candidateIds.filter(hasShifts),
    full: candidateIds.filter(isFull),
    partial: belowTarget.filter(hasShifts),
    belowTarget,
    unscheduled: candidateIds.filter((id) => !hasShifts(id)),
  }
}
