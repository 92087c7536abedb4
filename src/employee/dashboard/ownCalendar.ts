/*
 * Loads what fills the employee's calendar and brings it into two shapes: own slots, which can be
 * changed, and overlays, which are only shown. `ownCalendarQuery` is the way in; it fetches both
 * sources together, then names each entry and places it on the clock of a zone. The slots come
 * back sorted by start. `KINDS` gives the label and tone for either shape, and its labels also
 * serve as titles where an overlay has none.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { keptFresh } from '@/core/http/keptFresh'
import { bodyOf } from '@/core/http/requestParts'
import { toList } from '@/core/toList'
import { type AvailabilitySlot, meetingTitle } from '@/scheduling/shared/availabilitySlots'
import { byStart, overlap } from '@/scheduling/shared/slot_calendar/crowdedDays'
import { placeOnClock, type Timed } from '@/scheduling/shared/slot_calendar/slotDay'
import type { MeetingBlock } from '../meetings/meetingBlocks'

/**
 * Only the id and the date are certain; the code below has a fallback for the other fields it
 * reads.
 */
export interface StoredSlot extends Partial<Omit<AvailabilitySlot, 'id'>> {
  id: number | string
  availability_id?: number | null
  type?: string
  date: string
  service_name?: string
}

/** An own slot; `startHH` and `endHH` are the wall clock of its zone `tz`. */
export interface CalendarSlot extends StoredSlot, Timed {
  kind: 'available' | 'booked' | 'meeting'
  title: string
  tz: string
  startHH: string
  endHH: string
}

interface Block extends MeetingBlock {
  /** Of leave. */
  type?: string
  appointment_id?: number
  service_name?: string
  service_duration_minutes?: number
  service_price?: number | null
  payment_status?: string
  paid_amount?: number | null
  notes?: string
}

/** What else fills the employee's time: shown, never changed here. */
export interface Overlay extends Block, Timed {
  kind: 'appointment' | 'candidate' | 'leave'
  title: string
  /** No other booking shares its time, so it may take its day's whole width. */
  isAlone?: boolean
}

export type CalendarItem = CalendarSlot | Overlay

/**
 * `toCalendarSlot` sets `tz` on each slot, while the type of an overlay has only `timezone`.
 * Giving overlays a `tz` would make them pass for own slots.
 */
export const isOwnSlot = (item: CalendarItem): item is CalendarSlot => 'tz' in item

export const KINDS = {
  available: { label: 'Available', tone: 'success' },
  booked: { label: 'Reserved', tone: 'error' },
  appointment: { label: 'Client Booking', tone: 'primary' },
  candidate: { label: 'Candidate Booking', tone: 'secondary' },
  meeting: { label: 'Meeting', tone: 'info' },
  leave: { label: 'Leave', tone: 'grey' },
} as const

/**
 * The order matters: a slot that is not booked is available even if a manager created it. A booked
 * one without a service gets an empty title, which the calendar replaces with its label.
 */
function kindAndTitle(slot: StoredSlot): Pick<CalendarSlot, 'kind' | 'title'> {
  if (!slot.booked) return { kind: 'available', title: 'Available' }
  if (slot.created_by_manager) return { kind: 'meeting', title: meetingTitle(slot) }
  return { kind: 'booked', title: slot.service_name ?? '' }
}

/**
 * The derived fields follow the spread, so they win over stored ones of the same name. Times are
 * cut to minutes, 09:00:00 to 09:00, and a missing time becomes ''.
 */
const toCalendarSlot = (slot: StoredSlot, zone: string): CalendarSlot => ({
  ...slot,
  ...kindAndTitle(slot),
  ...placeOnClock(slot, zone),
  tz: slot.timezone || zone,
  startHH: slot.start_time?.slice(0, 5) ?? '',
  endHH: slot.end_time?.slice(0, 5) ?? '',
})

/**
 * An empty result makes `toOverlays` use the label of the kind. A leave of type Vacation is titled
 * "Leave: Vacation", one without a type just "Leave".
 */
const OVERLAY_TITLES: Record<Overlay['kind'], (block: Block) => string | undefined> = {
  appointment: ({ service_name, candidate_name }) => service_name || candidate_name,
  candidate: ({ candidate_name }) => candidate_name,
  leave: ({ type }) => type && `Leave: ${type}`,
}

type Blocks = Partial<Record<`${Overlay['kind']}_blocks`, Block[]>>

/**
 * The kind also names the list to read: `leave` is found under `leave_blocks`. A block that has no
 * usable start is dropped before overlaps are looked for, so it cannot crowd another booking.
 */
function toOverlays(blocks: Blocks | null, zone: string): Overlay[] {
  const overlaysOf = (kind: Overlay['kind']) =>
    toList(blocks?.[`${kind}_blocks`])
      .map((block) => ({
        ...block,
        ...placeOnClock(block, block.timezone || zone),
        kind,
        title: OVERLAY_TITLES[kind](block) || KINDS[kind].label,
      }))
      .filter(({ startMs }) => startMs)
  const bookings: Overlay[] = [...overlaysOf('appointment'), ...overlaysOf('candidate')]
  // Leaves itself out by identity, so it has to be given objects from `bookings` and not copies.
  // Bookings at 10:00–11:00 and 10:30–11:30 are both not alone. Leave does not count, so a booking
  // during a leave can still be alone.
  const isAlone = (booking: Overlay) => !bookings.some((other) => other !== booking && overlap(booking, other))
  return [...bookings.map((booking) => ({ ...booking, isAlone: isAlone(booking) })), ...overlaysOf('leave')]
}

async function loadAvailabilityCalendar(zone: string) {
  const params = { view: 'fragments' }
  // The requests run side by side, and if either fails the whole load fails; slots are never
  // returned without their overlays.
  const [calendar, blocks] = await Promise.all([
    bodyOf(apiClient.get<{ events?: StoredSlot[] } | null>('/recruiter/calendar', { params })),
    bodyOf(apiClient.get<Blocks | null>('/my-availability')),
  ])
  const slots = toList(calendar?.events)
    .filter(({ type }) => type === 'availability')
    .map((slot) => toCalendarSlot(slot, zone))
  // Sorting in place is harmless, as `map` has just made this array. The recurring form counts on
  // the order when it looks for the last open day.
  return { slots: slots.sort(byStart), overlays: toOverlays(blocks, zone) }
}

/**
 * The zone belongs in the key because the placed times depend on it; without it, one zone's answer
 * would be shown for another.
 */
export const ownCalendarQuery = (zone: string) =>
  queryOptions({
    queryKey: ['own-availability', zone],
    queryFn: () => loadAvailabilityCalendar(zone),
    // Clients book at any time, and the desk gives their visits to somebody else.
    ...keptFresh,
    // Comparing thousands of slots with the last answer's costs more than it saves.
    structuralSharing: false,
  })
