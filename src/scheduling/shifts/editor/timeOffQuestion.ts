import { formatDate } from '@/core/dates/formatDate'
import type { Question } from '@/core/ui/ask'
import { activeLeave } from '@/leave/shared/activeLeave'
import { leaveTypeLabel } from '@/leave/shared/leaveTypes'
import { visitsBesideShift } from '@/services/shared/bookedVisits'
import { placeShift, timesOf } from '../../calendar/placedShift'
import { type DecoratedShift, entryLocalDate, reloadDecorated } from '../../common/decorateShift'
import { visitsInShift } from '../../common/visitsBooked'
import { defaultShiftZone, shiftSpan } from '../../shared/shiftTimes'

async function leaveOnDay(shift: DecoratedShift): Promise<string[]> {
  const date = entryLocalDate(shift)
  const found = await activeLeave(shift.recruiter_id ?? 0, date, date).catch(() => null)
  if (!found) return ['It could not be checked whether there is leave on this day already.']
  // Leave from another shift of the day takes none of this one's hours.
  const leaves = found.filter(({ shift_id }) => !shift_id || shift_id === shift.id)
  if (!leaves.length) return []
  const lines = leaves.map(({ leave_type, status, start_date, end_date }) => {
    const days = [...new Set([start_date, end_date])].map((day) => day && formatDate(day)).filter(Boolean)
    return `${leaveTypeLabel(leave_type)}, ${days.join(' – ')} (${status})`
  })
  return [
    'There is leave on this day already:',
    ...lines,
    'Time off for this shift comes on top of it, so that its hours count twice. Decide a pending request under “Leaves”; a shift within approved leave only needs to be deleted.',
  ]
}

/** Asked before a shift becomes time off; null when it has the hours shown, and neither leave nor a visit stands in its way. */
export async function timeOffQuestion(shown: DecoratedShift): Promise<Partial<Question> | null> {
  const shift = await reloadDecorated(shown)
  const [hours, hoursShown] = [shift, shown].map((one) => timesOf(placeShift(one)))
  const zone = shift.timezone || defaultShiftZone
  const found = await Promise.all([
    leaveOnDay(shift),
    visitsInShift(shift),
    visitsBesideShift(shift.recruiter_id, entryLocalDate(shift), zone, shiftSpan(shift)),
  ])
  const lines = found.flat()
  if (hours !== hoursShown) lines.unshift(`This shift is now ${hours}. Check the approved hours.`)
  const question = { title: 'Mark this shift as time off?', confirmLabel: 'Mark as time off' }
  return lines.length ? { ...question, text: lines.join('\n') } : null
}
