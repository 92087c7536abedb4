// A day of a large business has hundreds of shifts. Nobody can read them side by side and the calendar takes seconds
// to lay them out, so it is given those that fit, and a count of the rest.
import { addDays } from '@/core/dates/formatDate'
import type { CalendarView, ShownRange } from '@/core/ui/calendar/EventCalendar'
import { isoWallDate } from '../shared/shiftTimes'
import { inLanes } from './inLanes'
import { byStart, type PlacedShift } from './placedShift'

/** As many as leave room for a name, on a wide screen and on a phone's. */
const LANES = { wide: { week: 4, day: 12 }, phone: { week: 1, day: 4 } }
/** Up to so many, a month's cell folds them behind the calendar's own link. */
const MOST_IN_A_CELL = 12
const BESIDE_THE_COUNT = 2

export interface CalendarDay {
  date: string
  /** All that start on it, the earliest first. */
  shifts: PlacedShift[]
  drawn: PlacedShift[]
}

const runsInto = (earlier: PlacedShift, next: PlacedShift) => earlier.end > next.start

function fitting(shifts: PlacedShift[], view: CalendarView, screen: keyof typeof LANES) {
  if (view !== 'dayGridMonth') return inLanes(shifts, LANES[screen][view === 'timeGridDay' ? 'day' : 'week'], runsInto)
  return shifts.length > MOST_IN_A_CELL ? shifts.slice(0, BESIDE_THE_COUNT) : shifts
}

/** The shown days that have shifts. The shift with `keptId` is drawn however full its day is. */
export function fitToView(
  shifts: readonly PlacedShift[],
  { from, to, view }: ShownRange,
  keptId?: number,
  screen: keyof typeof LANES = 'wide',
): CalendarDay[] {
  const after = addDays(to, 1)
  const byDate = new Map<string, PlacedShift[]>()
  for (const placed of shifts) {
    if (!placed.start || placed.start >= after || (placed.end || placed.start) < from) continue
    const date = isoWallDate(placed.start)
    const day = byDate.get(date)
    if (day) day.push(placed)
    else byDate.set(date, [placed])
  }
  return [...byDate].map(([date, all]) => {
    const kept = all.filter(({ shift }) => shift.id === keptId)
    return { date, shifts: all.sort(byStart), drawn: [...new Set([...fitting(all, view, screen), ...kept])] }
  })
}
