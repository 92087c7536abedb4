// Calendars of work stand on the business's clock, and shifts on their employees', wherever the reader is.
import { useMemo } from 'react'
import { statedWallTime } from '@/core/dates/statedTime'
import { resolveTimezone } from '@/core/dates/zones'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import type { EventCalendarProps } from '@/core/ui/calendar/EventCalendar'
import { Muted } from '@/core/ui/Muted'
import { defaultShiftZone } from './shiftTimes'

export const useBusinessZone = () => resolveTimezone(useCurrentUser().user?.company?.timezone)

/** For a calendar whose items stand at wall-clock times. UTC has no clock changes, so no time is lost or moved on the way. */
export function useWallClock(): Pick<EventCalendarProps, 'timeZone' | 'now'> {
  const zone = useBusinessZone()
  return useMemo(() => ({ timeZone: 'UTC', now: () => statedWallTime(new Date().toISOString(), zone) }), [zone])
}

/** Says whose clock a screen shows; empty when it is the reader's own. */
export function zoneNote(zones: readonly string[]): string {
  const [zone, ...others] = new Set(zones)
  if (others.length) return 'Times are in each employee’s own time zone.'
  return zone && zone !== defaultShiftZone ? `Times are in ${zone}.` : ''
}

/** Beside a calendar. Without zones of their own, its items stand on the business's clock. */
export function ClockNote({ zones = [] }: { zones?: readonly string[] }) {
  const businessZone = useBusinessZone()
  const note = zoneNote(zones.length ? zones : [businessZone])
  return note && <Muted variant="caption">{note}</Muted>
}
