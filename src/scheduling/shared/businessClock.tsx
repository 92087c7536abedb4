// Calendars of work stand on the business's clock, and shifts on their employees', wherever the reader is.
import { useMemo } from 'react'
import { statedWallTime } from '@/core/dates/statedTime'
import { resolveTimezone } from '@/core/dates/zones'
import { fill } from '@/core/i18n/section'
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
export function zoneNote(zones: readonly string[], text = 'Times are in {{zone}}.'): string {
  const [zone, ...others] = new Set(zones)
  if (others.length) return 'Times are in each employee’s own time zone.'
  return zone && zone !== defaultShiftZone ? fill(text, { zone }) : ''
}

interface NoteProps {
  zones?: readonly string[]
  /** In the words of a translated screen. */
  text?: string
}

/** Beside a calendar. Without zones of their own, its items stand on the business's clock. */
export function ClockNote({ zones = [], text }: NoteProps) {
  const businessZone = useBusinessZone()
  const note = zoneNote(zones.length ? zones : [businessZone], text)
  return note && <Muted variant="caption">{note}</Muted>
}
