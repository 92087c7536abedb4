import { DateTime } from 'luxon'
import { formatSlotDate } from './formatSlotDate'

/** A time that an employee keeps for an interview. Its date and times are those of a wall clock in its zone. */
export interface InterviewSlot {
  id: number | string
  /** "yyyy-MM-dd" */
  date: string
  /** "HH:mm", sometimes with seconds. */
  start_time: string
  end_time: string
  /** The zone of its list when absent. */
  timezone?: string | null
  booked?: boolean
}

interface SlotDay {
  date: string
  slots: InterviewSlot[]
}

const instant = (date: string, time: string, zone: string) => DateTime.fromISO(`${date}T${time}`, { zone })

/** A wall-clock time of `fromZone` as "HH:mm" in `zone`; the time as it came when it cannot be read. */
function formatHourMinuteInZone(date: string, time: string, zone: string, fromZone = zone): string {
  const moment = instant(date, time, fromZone || 'UTC').setZone(zone || 'UTC')
  return moment.toISOTime()?.slice(0, 5) ?? time
}

export const zoneOfSlot = (slot: InterviewSlot, listZone: string) => slot.timezone || listZone || 'UTC'

/** A slot's start and end on the clock of `shownZone`. */
export const slotTimes = (slot: InterviewSlot, listZone: string, shownZone = listZone) =>
  [slot.start_time, slot.end_time].map((time) =>
    formatHourMinuteInZone(slot.date, time, shownZone, zoneOfSlot(slot, listZone)),
  )

/** The day on which a slot begins for somebody in `shownZone`. */
export const slotDateIn = (slot: InterviewSlot, listZone: string, shownZone: string) =>
  instant(slot.date, slot.start_time, zoneOfSlot(slot, listZone)).setZone(shownZone).toISODate() ?? slot.date

export const describeSelection = (slot: InterviewSlot, listZone: string) =>
  `Selected: ${[formatSlotDate(slot.date), ...slotTimes(slot, listZone)].join(' — ')}`

/** The slots that have not begun, earliest first. */
export function upcomingSlots(slots: InterviewSlot[], listZone: string, now = Date.now()): InterviewSlot[] {
  return slots
    .filter((slot) => slot?.date && slot.start_time)
    .map((slot) => ({ slot, start: startOf(slot, listZone) }))
    .filter(({ start }) => start >= now)
    .sort((a, b) => a.start - b.start)
    .map(({ slot }) => slot)
}

/** A zone that this browser does not know must not hide every slot. */
function startOf(slot: InterviewSlot, listZone: string): number {
  const start = instant(slot.date, slot.start_time, zoneOfSlot(slot, listZone))
  return (start.isValid ? start : instant(slot.date, slot.start_time, 'UTC')).toMillis()
}

/** Earliest day first; within a day the slots keep their order. */
export function groupSlotsByDay(slots: InterviewSlot[]): SlotDay[] {
  const days = new Map<string, InterviewSlot[]>()
  for (const slot of slots) days.set(slot.date, [...(days.get(slot.date) ?? []), slot])
  return [...days].map(([date, ofDay]) => ({ date, slots: ofDay })).sort((a, b) => a.date.localeCompare(b.date))
}
