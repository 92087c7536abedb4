import { DateTime } from 'luxon'
import { readTimestamp } from '@/core/dates/formatInZone'
import { toZonedIso } from '@/core/dates/timezoneUtils'
import { viewerTimezone, type ZonedMoment } from '@/core/dates/zonedMoment'
import { appointmentMoment } from '@/services/shared/bookingTimes'
import { type PublicProvider, providerName } from '../shared/publicService'
import { isSlotBookable, type PublicAvailabilitySlot, seatsLeft } from '../shared/slot_picker/slotRules'

/** A provider who offers a start time, or would if it were not taken. */
export interface TimeProvider {
  id: number | string
  full_name: string
  profile_image_url: string
  mode: string
  seats_left?: number
  type: 'available' | 'booked'
  /** The zone in which the business writes this time, and in which it is booked; empty when nobody told. */
  timezone: string
  /** The start on that zone's clock, as far as the back end tells it. */
  date?: string
  start_time?: string
}

/** One start instant of a day with everybody who offers it. */
export interface MergedTimeSlot {
  /** The start instant; also names the time on the page. */
  key: string
  start_utc: string
  type: 'available' | 'booked'
  mode: string
  /** The most seats that one provider has left. */
  seats_left?: number
  providers: TimeProvider[]
}

export interface ProviderDay {
  provider: PublicProvider
  slots: PublicAvailabilitySlot[]
}

const HOUR = 3_600_000

/** The function with its answers remembered: the providers of a day share most of their start times. */
function remembering(answer: (question: string) => number) {
  const known = new Map<string, number>()
  return (question: string): number => {
    const found = known.get(question)
    if (found !== undefined) return found
    const fresh = answer(question)
    known.set(question, fresh)
    return fresh
  }
}

/** When a "yyyy-MM-dd zone" day begins; not a number on a day when the zone's clocks change. */
function beginningOfDay(day: string): number {
  const [date = '', zone] = day.split(' ')
  const start = DateTime.fromISO(date, { zone })
  return start.plus({ days: 1 }).toMillis() - start.toMillis() === 24 * HOUR ? start.toMillis() : Number.NaN
}

/** Reads the start instants of many slots. To find a wall-clock time in its zone is slow, so it is done once a day. */
function instantReader() {
  const dayOf = remembering(beginningOfDay)
  const instantOf = remembering((start) => {
    const [, date = '', time = '', hours, minutes, zone] = start.match(/^(\S+) ((\d\d):(\d\d)) (\S+)$/) ?? []
    const instant = zone ? dayOf(`${date} ${zone}`) + Number(hours) * HOUR + (Number(minutes) * HOUR) / 60 : Number.NaN
    if (!Number.isNaN(instant)) return instant
    return readTimestamp(zone ? toZonedIso(date, time, zone) : start)?.getTime() ?? Number.NaN
  })
  return ({ start_utc, date, start_time, timezone }: PublicAvailabilitySlot): number =>
    instantOf(start_utc || `${date} ${start_time} ${timezone || 'UTC'}`)
}

const offerOf = (provider: PublicProvider, slot: PublicAvailabilitySlot): TimeProvider => ({
  id: provider.id,
  full_name: providerName(provider),
  profile_image_url: provider.profile_image_url || slot.profile_image_url || '',
  mode: slot.mode ?? 'one_to_one',
  seats_left: seatsLeft(slot),
  type: isSlotBookable(slot) ? 'available' : 'booked',
  timezone: slot.timezone || '',
  date: slot.date,
  start_time: slot.start_time,
})

/** Turns the times of every provider into one list in which each start instant stands once, in order of time. */
export function mergeTimeSlots(days: ProviderDay[]): MergedTimeSlot[] {
  const instantOf = instantReader()
  const times = new Map<number, MergedTimeSlot>()
  for (const { provider, slots } of days)
    for (const slot of slots) {
      const instant = instantOf(slot)
      if (Number.isNaN(instant)) continue
      const time = times.get(instant)
      if (time) addOffer(time, offerOf(provider, slot))
      else times.set(instant, newTime(instant, offerOf(provider, slot)))
    }
  return [...times].sort(([a], [b]) => a - b).map(([, time]) => time)
}

function newTime(instant: number, offer: TimeProvider): MergedTimeSlot {
  const start_utc = new Date(instant).toISOString()
  const { type, mode, seats_left } = offer
  return { key: start_utc, start_utc, type, mode, seats_left, providers: [offer] }
}

function addOffer(time: MergedTimeSlot, offer: TimeProvider) {
  if (time.providers.some(({ id }) => id === offer.id)) return
  time.providers.push(offer)
  if (offer.mode === 'group') time.mode = 'group'
  if (offer.type === 'booked') return
  // Seats of a full session say nothing about a time that somebody else still offers.
  const seats = time.type === 'available' ? [time.seats_left, offer.seats_left] : [offer.seats_left]
  const counted = seats.filter((count) => count !== undefined)
  time.type = 'available'
  time.seats_left = counted.length ? Math.max(...counted) : undefined
}

/** The one zone in which all times of a day are written: the business's own, as far as its times or its people name one. */
export const dayZone = (times: MergedTimeSlot[], people: PublicProvider[]): string =>
  [...times.flatMap(({ providers }) => providers), ...people].find(({ timezone }) => timezone)?.timezone ||
  viewerTimezone()

export const openTimes = (times: MergedTimeSlot[]): MergedTimeSlot[] => times.filter(isSlotBookable)

/** When a time begins on a zone's clock. Whoever offers it there tells it. */
export function momentOf({ start_utc, providers }: MergedTimeSlot, zone: string): ZonedMoment | null {
  const told = providers.find(({ timezone, date, start_time }) => timezone === zone && date && start_time)
  return appointmentMoment({ start_utc, timezone: zone, date: told?.date, start_time: told?.start_time })
}

/** The start as it is booked: on the clock of the one who gives the service. */
export function slotOf(time: MergedTimeSlot, { timezone }: TimeProvider) {
  const moment = momentOf(time, timezone || 'UTC')
  return moment && { date: moment.date, start_time: moment.time, timezone: moment.zone }
}
