/*
 * Holds the state behind a team's availability calendar: the chosen date, the filter, the outcome
 * of the last action, and the entries, bookings and rights it queries. The entries are narrowed by
 * the filter first, and the day's list is then built from those that remain, together with the
 * bookings by id. A new date or filter clears the outcome, because it belongs to what was shown
 * before. A window event or a settled day change loads the entries again.
 */
import useEventCallback from '@mui/utils/useEventCallback'
import { useQuery } from '@tanstack/react-query'
import { useEffect, useMemo, useState } from 'react'
import { todayIn } from '@/core/dates/formatDate'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { managerBookingsQuery } from '@/services/shared/managerBookingsApi'
import { SLOTS_REFRESH_EVENT } from '@/services/shared/slotsRefresh'
import { useBusinessZone } from '../shared/businessClock'
import { loadAvailabilityPermissions } from '../shared/slot_calendar/availabilityRequests'
import { type BookingsById, calendarEntriesQuery, dayListOf, type TeamFilter, visibleEntries } from './calendarEntries'
import type { DayScope, Outcome } from './dayChanges'

const NO_FILTER: TeamFilter = { departmentId: null, employeeId: null, includeArchived: false, statuses: [] }

async function loadRights() {
  const request = apiClient.get<{ recruiter?: { is_manager?: boolean } } | null>('/recruiter/profile')
  // A profile that cannot be loaded counts as that of no manager, so the permissions below can
  // still grant something. A failure of those is not caught here and fails the query.
  const profile = await bodyOf(request).catch(() => null)
  const granted = await loadAvailabilityPermissions()
  const isManager = Boolean(profile?.recruiter?.is_manager)
  // Rights widen in steps: a manager may close and edit, whoever may close may also edit, and
  // can_edit_availability alone grants editing only.
  const canCloseSlots = isManager || Boolean(granted.can_close_slots)
  return { isManager, canCloseSlots, canEditSlots: canCloseSlots || Boolean(granted.can_edit_availability) }
}

/** What the team's availability page has loaded and chosen, and how its actions report back. */
export function useTeamCalendar() {
  const zone = useBusinessZone()
  const [date, setDate] = useState(() => todayIn(zone))
  const [filter, setFilter] = useState(NO_FILTER)
  const [outcome, report] = useState<Outcome>({})

  const entries = useQuery(calendarEntriesQuery(zone))
  const { data: bookingList, refetch: loadCalendarBookings } = useQuery(managerBookingsQuery)
  const { data: rights } = useQuery({ queryKey: ['team-availability-rights'], queryFn: loadRights })

  // A booking that was changed here has been taken anew by then.
  const reloadEntries = useEventCallback(() => void entries.refetch())
  // The callback keeps its identity between renders, so the listener is not replaced each time the
  // query result changes.
  useEffect(() => {
    window.addEventListener(SLOTS_REFRESH_EVENT, reloadEntries)
    return () => window.removeEventListener(SLOTS_REFRESH_EVENT, reloadEntries)
  }, [reloadEntries])

  // Keyed by text, so a lookup needs String(id). The map is empty until the list has loaded.
  const bookings: BookingsById = useMemo(
    () => new Map(bookingList?.bookings.map((booking) => [String(booking.id), booking])),
    [bookingList],
  )
  const visible = useMemo(() => visibleEntries(entries.data ?? [], filter), [entries.data, filter])
  const day: DayScope = useMemo(
    () => ({ date, employeeId: filter.employeeId, entries: dayListOf(visible, date, bookings) }),
    [visible, date, bookings, filter.employeeId],
  )

  return {
    entries,
    bookings,
    visible,
    day,
    setDate(next: string) {
      // This is the state setter and not a call of the method itself, whose name is not bound
      // inside its own body.
      setDate(next)
      // Choosing the same date again leaves the outcome on the screen.
      if (next !== date) report({})
    },
    filter,
    changeFilter(changes: Partial<TeamFilter>) {
      setFilter({ ...filter, ...changes })
      report({})
    },
    /** Only managers add hours. */
    canAddSlots: rights?.isManager ?? false,
    canCloseSlots: rights?.canCloseSlots ?? false,
    canEditSlots: rights?.canEditSlots ?? false,
    outcome,
    report,
    reloadEntries,
    reloadCalendar: () => void Promise.all([entries.refetch(), loadCalendarBookings()]),
    /** Reloads after a failure too: some of the day's slots may be gone by then. */
    changeDay: (change: Promise<Outcome>) => change.then(report).finally(reloadEntries),
  }
}

export type TeamCalendar = ReturnType<typeof useTeamCalendar>
