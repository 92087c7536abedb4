import { DateTime } from 'luxon'
import { formatDate, formatTime } from '@/core/dates/formatDate'
import { readTimestamp } from '@/core/dates/formatInZone'
import { toZonedIso } from '@/core/dates/timezoneUtils'
import { isKnownTimezone, resolveTimezone } from '@/core/dates/zones'

export interface MeetingBlock {
  id?: number
  start?: string
  end?: string
  date?: string
  start_time?: string
  end_time?: string
  timezone?: string
  candidate_name?: string
  candidate_email?: string
  candidate_phone?: string
  candidate_position?: string
  meeting_link?: string
  cancellation_token?: string
  status?: string
}

export interface Meeting extends MeetingBlock {
  startIso: string
  endIso?: string
  startDate: Date
}

/** A zone that nobody knows gives way to the browser's. */
const zoneOf = ({ timezone }: MeetingBlock) => (isKnownTimezone(timezone) ? timezone : undefined)

/** The blocks whose start can be read, earliest first. A date with a time is the wall clock of the block's zone. */
export function normalizeMeetingBlocks(blocks?: MeetingBlock[] | null): Meeting[] {
  return (blocks ?? [])
    .flatMap((block) => {
      const onDay = (time?: string) => toZonedIso(block.date, time, zoneOf(block)) ?? undefined
      const startIso = block.start || onDay(block.start_time) || ''
      const startDate = readTimestamp(startIso)
      return startDate ? [{ ...block, startIso, endIso: block.end || onDay(block.end_time), startDate }] : []
    })
    .sort((a, b) => a.startDate.getTime() - b.startDate.getTime())
}

/** Written in the very zone that it names. */
export function formatMeetingTimeRange(meeting: Meeting): string {
  const zone = resolveTimezone(zoneOf(meeting))
  const times = [meeting.startDate, readTimestamp(meeting.endIso)].filter(Boolean).map((time) => formatTime(time, zone))
  return `${formatDate(meeting.startDate, zone)}, ${times.join(' – ')}${meeting.timezone ? ` (${zone})` : ''}`
}

/** Both days are included and counted in the browser's zone; an empty one sets no bound. */
export const meetingsBetween = (meetings: Meeting[], from: string, to: string) =>
  meetings.filter(({ startDate }) => {
    const day = DateTime.fromJSDate(startDate).toISODate() ?? ''
    return day >= from && (!to || day <= to)
  })
