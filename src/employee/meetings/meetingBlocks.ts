import { DateTime } from 'luxon'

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

/** A text without an offset is wall time of the zone; a zone that nobody knows gives way to the browser's. */
function inZone(text: string, zone?: string) {
  const time = DateTime.fromISO(text, { zone: zone || undefined })
  return time.isValid ? time : DateTime.fromISO(text)
}

/** The blocks whose start can be read, earliest first. */
export function normalizeMeetingBlocks(blocks?: MeetingBlock[] | null): Meeting[] {
  return (blocks ?? [])
    .flatMap((block) => {
      const onDay = (time?: string) => (block.date && time ? `${block.date}T${time}` : undefined)
      const startIso = block.start || onDay(block.start_time) || ''
      const start = inZone(startIso, block.timezone)
      const endIso = block.end || onDay(block.end_time)
      return start.isValid ? [{ ...block, startIso, endIso, startDate: start.toJSDate() }] : []
    })
    .sort((a, b) => a.startDate.getTime() - b.startDate.getTime())
}

export function formatMeetingTimeRange({ startIso, endIso = '', timezone }: Meeting): string {
  const start = inZone(startIso, timezone)
  const end = inZone(endIso, timezone)
  const times = [start, end].filter((time) => time.isValid).map((time) => time.toLocaleString(DateTime.TIME_SIMPLE))
  return `${start.toLocaleString(DateTime.DATE_MED)}, ${times.join(' – ')}${timezone ? ` (${start.zoneName})` : ''}`
}

/** Both days are included and counted in the browser's zone; an empty one sets no bound. */
export const meetingsBetween = (meetings: Meeting[], from: string, to: string) =>
  meetings.filter(({ startDate }) => {
    const day = DateTime.fromJSDate(startDate).toISODate() ?? ''
    return day >= from && (!to || day <= to)
  })
