import { momentInZone, viewerTimezone } from '@/core/dates/zonedMoment'
import { startInstant } from '@/services/shared/bookingTimes'
import { isSlotBookable, type PublicAvailabilitySlot, seatsLeftLabel } from '../shared/slot_picker/slotRules'

/** Free times as the back end lists them: with the provider's zone, or as a bare list. */
export type MeetAvailability =
  { slots?: PublicAvailabilitySlot[] | null; timezone?: string | null } | PublicAvailabilitySlot[] | null

/** A free time on the visitor's own clock. */
export interface MeetTime {
  slot: PublicAvailabilitySlot
  /** The instant, in milliseconds. */
  start: number
  /** "yyyy-MM-dd" where the visitor is, which may be another day than the provider's. */
  date: string
  clock: string
  /** The clock, with the free seats of a group. */
  label: string
}

export function providerZone(answer: MeetAvailability): string {
  const named = Array.isArray(answer) ? null : answer?.timezone
  return named || viewerTimezone() || 'UTC'
}

/** The times that can still be booked, in their order. */
export function meetTimes(answer: MeetAvailability, now: number): MeetTime[] {
  const slots = Array.isArray(answer) ? answer : answer?.slots
  const zone = providerZone(answer)
  const times = (Array.isArray(slots) ? slots : []).filter(isSlotBookable).flatMap((slot): MeetTime[] => {
    const { date, start_time } = slot
    const timezone = slot.timezone || zone
    // A visitor in the provider's zone reads the time as it is told; elsewhere its instant tells it best.
    const start_utc = timezone === viewerTimezone() ? null : slot.start_utc
    const instant = startInstant({ start_utc, date, start_time: start_time || '00:00', timezone })
    const local = momentInZone(instant)
    const start = Date.parse(instant ?? '')
    if (!local || start < now) return []
    const { date: day, clock } = local
    return [{ slot, start, date: day, clock, label: clock + seatsLeftLabel(slot) }]
  })
  // A time that is free for several services is one time to the visitor.
  const distinct = new Map(times.map((time) => [`${time.start} ${time.label}`, time]))
  return [...distinct.values()].sort((a, b) => a.start - b.start)
}

/** Whether somebody's booking of one time takes the other one too. */
export const isTakenWith = (time: MeetTime, booked: MeetTime) =>
  time.start === booked.start && time.slot.mode !== 'group' && booked.slot.mode !== 'group'
