import { queryOptions } from '@tanstack/react-query'
import { readTimestamp } from '@/core/dates/formatInZone'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { toList } from '@/core/toList'
import { type AvailabilitySlot, meetingTitle } from '@/scheduling/shared/availabilitySlots'
import { byStart, overlap, type Timed } from '@/scheduling/shared/slot_calendar/crowdedDays'
import { startMillis } from '@/services/shared/startMillis'
import type { MeetingBlock } from '../meetings/meetingBlocks'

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

export const isOwnSlot = (item: CalendarItem): item is CalendarSlot => 'tz' in item

export const KINDS = {
  available: { label: 'Available', tone: 'success' },
  booked: { label: 'Reserved', tone: 'error' },
  appointment: { label: 'Client Booking', tone: 'primary' },
  candidate: { label: 'Candidate Booking', tone: 'secondary' },
  meeting: { label: 'Meeting', tone: 'info' },
  leave: { label: 'Leave', tone: 'grey' },
} as const

function kindAndTitle(slot: StoredSlot): Pick<CalendarSlot, 'kind' | 'title'> {
  if (!slot.booked) return { kind: 'available', title: 'Available' }
  if (slot.created_by_manager) return { kind: 'meeting', title: meetingTitle(slot) }
  return { kind: 'booked', title: slot.service_name ?? '' }
}

export function toCalendarSlot(slot: StoredSlot, userZone: string): CalendarSlot {
  const tz = slot.timezone || userZone
  const startHH = slot.start_time?.slice(0, 5) ?? ''
  const endHH = slot.end_time?.slice(0, 5) ?? ''
  const startMs = startMillis(slot.date, startHH, tz)
  const endMs = startMillis(slot.date, endHH, tz) || startMs
  return { ...slot, ...kindAndTitle(slot), tz, startHH, endHH, startMs, endMs }
}

const OVERLAY_TITLES: Record<Overlay['kind'], (block: Block) => string | undefined> = {
  appointment: ({ service_name, candidate_name }) => service_name || candidate_name,
  candidate: ({ candidate_name }) => candidate_name,
  leave: ({ type }) => type && `Leave: ${type}`,
}

type Blocks = Partial<Record<`${Overlay['kind']}_blocks`, Block[]>>

const overlaysOf = (blocks: Blocks | null, kind: Overlay['kind']) =>
  toList(blocks?.[`${kind}_blocks`]).flatMap((block): Overlay[] => {
    const startMs = readTimestamp(block.start)?.getTime()
    if (startMs === undefined) return []
    const endMs = readTimestamp(block.end)?.getTime() ?? startMs
    return [{ ...block, kind, title: OVERLAY_TITLES[kind](block) || KINDS[kind].label, startMs, endMs }]
  })

export function toOverlays(blocks: Blocks | null): Overlay[] {
  const bookings = [...overlaysOf(blocks, 'appointment'), ...overlaysOf(blocks, 'candidate')]
  const isAlone = (booking: Overlay) => !bookings.some((other) => other !== booking && overlap(booking, other))
  return [...bookings.map((booking) => ({ ...booking, isAlone: isAlone(booking) })), ...overlaysOf(blocks, 'leave')]
}

async function loadAvailabilityCalendar(userZone: string) {
  const params = { view: 'fragments' }
  const [calendar, blocks] = await Promise.all([
    bodyOf(apiClient.get<{ events?: StoredSlot[] } | null>('/recruiter/calendar', { params })),
    bodyOf(apiClient.get<Blocks | null>('/my-availability')),
  ])
  const slots = toList(calendar?.events)
    .filter(({ type }) => type === 'availability')
    .map((slot) => toCalendarSlot(slot, userZone))
  return { slots: slots.sort(byStart), overlays: toOverlays(blocks) }
}

export const ownCalendarQuery = (userZone: string) =>
  queryOptions({
    queryKey: ['own-availability', userZone],
    queryFn: () => loadAvailabilityCalendar(userZone),
    // Comparing thousands of slots with the last answer's costs more than it saves.
    structuralSharing: false,
  })
