import { queryOptions } from '@tanstack/react-query'
import { readTimestamp } from '@/core/dates/formatInZone'
import { viewerTimezone } from '@/core/dates/zonedMoment'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import { toList } from '@/core/toList'
import { startInstant } from '@/services/shared/bookingTimes'
import { isServiceLine, type ServiceLine } from '../basket/cartLine'
import { readCart } from '../basket/cartStore'
import { publicPath } from './publicPath'
import type { PublicAvailabilitySlot } from './slot_picker/slotRules'

/** The free and the taken times of one provider on one day. */
export interface AvailabilityAnswer {
  slots?: PublicAvailabilitySlot[]
  /** The older name of `slots`. */
  times?: PublicAvailabilitySlot[]
  /** Ranges in which the provider is busy. */
  booked?: PublicAvailabilitySlot[]
  /** Minutes. */
  service_duration?: number
}

export interface SlotQuestion {
  slug: string
  serviceId: number | string
  providerId: number | string
  /** "yyyy-MM-dd" */
  date: string
  departmentId?: number | string | null
  /** The length of the service in minutes, for answers that do not tell it. */
  duration?: number | null
  /** What chosen add-ons add to that length. */
  addonMinutes?: number
  /** The line of the basket that gets another time, and leaves its present one. */
  lineId?: string
  /** The same for a visit that is booked: the back end also knows how long it takes with its add-ons. */
  moving?: { appointment_id: string; token: string }
}

const timeOf = (timestamp: string | null | undefined) =>
  (timestamp && readTimestamp(timestamp)?.getTime()) || Number.NaN

const startOf = (slot: PublicAvailabilitySlot) => timeOf(slot.start_utc || (slot.timezone ? startInstant(slot) : null))

const slotKey = ({ start_utc, date, start_time, timezone }: PublicAvailabilitySlot) =>
  start_utc || [date, start_time, timezone ?? ''].join('-')

const asBooked = (slot: PublicAvailabilitySlot): PublicAvailabilitySlot => ({ ...slot, type: 'booked' })

/** The times of an answer, with those marked as booked during which the provider is busy, and the busy ranges themselves. */
export function readAvailability(
  answer: AvailabilityAnswer | null,
  duration?: number | null,
  addonMinutes = 0,
): PublicAvailabilitySlot[] {
  const slots = listIn<PublicAvailabilitySlot>(answer, 'slots', 'times')
  const booked = toList(answer?.booked)
  const length = Math.max(0, Number(answer?.service_duration || duration) || 0) * 60_000
  const busy = booked.map(({ start_utc, end_utc }) => [timeOf(start_utc), timeOf(end_utc)] as const)
  const endOf = (slot: PublicAvailabilitySlot) => (slot.end_utc ? timeOf(slot.end_utc) : startOf(slot) + length)

  const readSlot = (slot: PublicAvailabilitySlot) => {
    if (slot.mode === 'group' && Number.isFinite(slot.seats_left) && Number(slot.seats_left) > 0) return slot
    const end = endOf(slot) + addonMinutes * 60_000
    if (busy.some(([from, to]) => startOf(slot) < to && end > from)) return asBooked(slot)
    // How long the provider works, only their other times tell.
    const isWorked = !addonMinutes || [...slots, ...booked].some((one) => startOf(one) <= end && end <= endOf(one))
    return isWorked ? slot : []
  }
  const times = new Map(slots.flatMap(readSlot).map((slot) => [slotKey(slot), slot]))
  for (const range of booked) if (!times.has(slotKey(range))) times.set(slotKey(range), asBooked(range))
  return [...times.values()]
}

/** What the visitor already holds with this provider on this day and will keep; the back end leaves room for it. */
function heldTimes({ slug, serviceId, providerId, date, lineId }: SlotQuestion): string {
  /** Whoever comes back to the service mostly wants another time for it. */
  const givesWay = ({ id, service_id, is_kept }: ServiceLine) =>
    lineId ? id === lineId : String(service_id) === String(serviceId) && !is_kept
  const held = readCart(slug)
    .filter(isServiceLine)
    .filter((line) => !givesWay(line) && line.date === date && String(line.artist_id) === String(providerId))
    .map(({ artist_id, service_id, start_time, addon_ids, addons }) => ({
      artist_id,
      service_id,
      date,
      start_time,
      addon_ids: addon_ids.length ? addon_ids : addons.flatMap(({ id }) => id || []),
    }))
  return JSON.stringify(held)
}

/**
 * One provider's times on one day. A second address is asked when the first gives none. Rejects when nobody could say:
 * that is not an empty day.
 */
export async function loadProviderSlots(
  question: SlotQuestion,
  signal?: AbortSignal,
): Promise<PublicAvailabilitySlot[]> {
  const { slug, serviceId, providerId, date, departmentId, duration, addonMinutes } = question
  const common = {
    service_id: serviceId,
    date,
    timezone: viewerTimezone(),
    explicit_only: 1,
    respect_rows: 1,
    department_id: departmentId || undefined,
    cart: heldTimes(question),
    ...question.moving,
  }
  const ask = async (path: string, params: object) => {
    const options = { params, signal, noAuth: true, noCompanyHeader: true }
    return readAvailability(await bodyOf(apiClient.get<AvailabilityAnswer>(path, options)), duration, addonMinutes)
  }
  const first = await ask(publicPath(slug, 'availability'), { artist_id: providerId, ...common }).catch(() => null)
  if (first?.length) return first
  signal?.throwIfAborted()
  try {
    return await ask(publicPath(slug, 'artists', providerId, 'availability'), common)
  } catch (error) {
    if (first && !signal?.aborted) return first
    throw error
  }
}

let visits = 0

/** Names one opening of a page: what it has loaded is not shown to the next, which may follow a booking. */
export const newVisit = (): number => ++visits

/** The same as a query. A page keeps each day for a minute, so that going back to one shows it at once. */
export const providerSlotsQuery = (visit: number, question: SlotQuestion) => {
  const { slug, serviceId, providerId, date, departmentId, addonMinutes } = question
  return queryOptions({
    queryKey: [
      'provider-slots',
      visit,
      slug,
      String(serviceId),
      String(providerId),
      date,
      departmentId || '',
      addonMinutes || 0,
    ],
    queryFn: ({ signal }) => loadProviderSlots(question, signal),
    staleTime: 60_000,
    gcTime: 60_000,
    retryOnMount: true,
    // A page stays open longer than its first times are still to come.
    refetchInterval: 60_000,
    refetchOnWindowFocus: true,
  })
}
