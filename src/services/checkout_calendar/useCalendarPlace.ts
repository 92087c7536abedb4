import { useCallback, useEffect, useState } from 'react'
import { addDays, todayIn } from '@/core/dates/formatDate'
import { sessionStore } from '@/core/storage'
import type { CalendarView, ShownRange } from '@/core/ui/calendar/EventCalendar'

interface Place {
  view: CalendarView
  /** Undefined while today is in view, so that the calendar opens at today tomorrow as well. */
  date?: string
}

const KEY = 'checkout_calendar_place'

/** A day by which the same days are found again, in any view. */
function dateOf({ from, to, view }: ShownRange): string | undefined {
  const today = todayIn()
  if (view !== 'dayGridMonth') return from <= today && today <= to ? undefined : from
  // The first rows may belong to the month before.
  const month = addDays(from, 14).slice(0, 7)
  return today.startsWith(month) ? undefined : `${month}-01`
}

/** Where the calendar stands. A card is charged on another page, from which one comes back to the same days. */
export function useCalendarPlace() {
  const [place, setPlace] = useState<Place>(() => sessionStore.getJson<Place>(KEY) ?? { view: 'dayGridMonth' })
  useEffect(() => void sessionStore.set(KEY, JSON.stringify(place)), [place])
  return {
    ...place,
    setView: (view: CalendarView) => setPlace({ ...place, view }),
    follow: useCallback((range: ShownRange) => setPlace(({ view }) => ({ view, date: dateOf(range) })), []),
  }
}
