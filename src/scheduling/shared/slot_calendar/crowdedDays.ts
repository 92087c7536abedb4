// A team has hundreds of slots a day. Nobody can read them side by side and the calendar takes seconds to lay them
// out, so a month or a week is given those that fit, and a count of the rest.
import { addDays } from '@/core/dates/formatDate'
import type { CalendarView, ShownRange } from '@/core/ui/calendar/EventCalendar'
import { inLanes } from '../../calendar/inLanes'
import { type Timed, wallClock } from './slotDay'

interface CrowdedDay<Item> {
  date: string
  drawn: Item[]
  hiddenCount: number
}

const MOST_IN_A_CELL = 4
const LANES_IN_A_WEEK = 3

export const byStart = (a: Timed, b: Timed) => a.startMs - b.startMs
export const overlap = (a: Timed, b: Timed) => a.startMs < b.endMs && b.startMs < a.endMs

function fitting<Item extends Timed>(items: Item[], view: CalendarView) {
  if (view === 'dayGridMonth') return items.slice(0, MOST_IN_A_CELL)
  return view === 'timeGridWeek' ? inLanes(items, LANES_IN_A_WEEK, overlap) : items
}

/** The shown days, each with the items that start on it or run into the range on it. */
export function crowdedDays<Item extends Timed>(items: readonly Item[], { from, to, view }: ShownRange) {
  const [first, after] = [Date.parse(from), Date.parse(addDays(to, 1))]
  const byDate = new Map<string, Item[]>()
  for (const item of items) {
    const isShown = item.startMs < after && (item.startMs >= first || item.endMs > first)
    if (!isShown) continue
    const date = wallClock(Math.max(first, item.startMs)).slice(0, 10)
    const day = byDate.get(date)
    if (day) day.push(item)
    else byDate.set(date, [item])
  }
  return [...byDate].map(([date, all]): CrowdedDay<Item> => {
    const drawn = fitting(all.sort(byStart), view)
    return { date, drawn, hiddenCount: all.length - drawn.length }
  })
}
