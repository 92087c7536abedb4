import { DateTime, IANAZone } from 'luxon'

const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE

/** One date on the wall clock of a zone, between times of day and instants in milliseconds. */
export interface ZoneDay {
  date: string
  zone: string
  /** 1 is Monday. */
  weekday: number
  start: number
  end: number
  /** The instant of a time of day. */
  at: (time: string) => number
  /** The time of day at an instant. */
  clock: (instant: number) => string
}

const twoDigits = (value: number) => String(value).padStart(2, '0')
const known = new Map<string, ZoneDay>()

/** Finding a zone's clock is slow, and demo data asks for thousands of times: each day is looked up once. */
export function zoneDay(date: string, zone: string): ZoneDay {
  const key = `${date} ${zone}`
  const found = known.get(key)
  if (found) return found
  const midnight = DateTime.fromISO(date, { zone }).startOf('day')
  const start = midnight.toMillis()
  const end = midnight.plus({ days: 1 }).toMillis()
  const changesClocks = end - start !== DAY
  const day: ZoneDay = {
    date,
    zone,
    weekday: midnight.weekday,
    start,
    end,
    at(time) {
      const [hour = 0, minute = 0] = time.split(':').map(Number)
      return changesClocks ? midnight.set({ hour, minute }).toMillis() : start + (hour * 60 + minute) * MINUTE
    },
    clock(instant) {
      if (changesClocks) return DateTime.fromMillis(instant, { zone }).toISOTime()?.slice(0, 5) ?? ''
      const minutes = Math.floor((instant - start) / MINUTE)
      return `${twoDigits(Math.floor(minutes / 60) % 24)}:${twoDigits(minutes % 60)}`
    },
  }
  known.set(key, day)
  return day
}

export const dayOf = (instant: number, zone: string): ZoneDay =>
  zoneDay(DateTime.fromMillis(instant, { zone }).toISODate() ?? '', zone)

export const daysLater = (date: string, days: number): string =>
  new Date(Date.parse(date) + days * DAY).toISOString().slice(0, 10)

export const isWeekday = (date: string): boolean => ![0, 6].includes(new Date(date).getUTCDay())

export const mondayOf = (date: string): string => daysLater(date, -((new Date(date).getUTCDay() + 6) % 7))

/** One way of writing instants, so that their texts compare like the instants. */
export const iso = (instant: number): string => new Date(instant).toISOString()

/** The fields by which records tell a time of the business. */
export function wallClock(instant: number, zone: string) {
  const day = dayOf(instant, zone)
  return { date: day.date, start_time: day.clock(instant), timezone: zone }
}

export const minutes = (count: number): number => count * MINUTE

const HALF_HOUR = minutes(30)
const offsets = new Map<string, number>()

/** How far a zone's clock is ahead of UTC, in minutes. Clocks change on the half hour, so one look-up serves it. */
function offsetAt(moment: number, zone: string): number {
  const key = `${Math.floor(moment / HALF_HOUR)} ${zone}`
  const found = offsets.get(key) ?? IANAZone.create(zone).offset(moment)
  offsets.set(key, found)
  return found
}

/** An instant as records tell it, with its zone's offset, since a browser may know other rules for the zone: "…T09:00:00.000-05:00". */
export function stated<Instant extends string | null | undefined>(instant: Instant, zone: string): Instant | string {
  if (!instant) return instant
  const moment = Date.parse(instant)
  const offset = offsetAt(moment, zone)
  const [hours, rest] = [Math.floor(Math.abs(offset) / 60), Math.abs(offset) % 60]
  const reading = new Date(moment + minutes(offset)).toISOString().slice(0, -1)
  return `${reading}${offset < 0 ? '-' : '+'}${twoDigits(hours)}:${twoDigits(rest)}`
}
