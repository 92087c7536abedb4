/*
 * Books appointments without a payment page and words the refusal when a time is taken. A booking
 * becomes a request name and body, which is posted under the caller's idempotency key, and the
 * answer is brought to one list of results whether one appointment or several were asked for. An
 * answer that names no appointment is thrown as an error of its own, so that callers can tell an
 * uncertain outcome from a refusal.
 */
import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import type { ServiceLine } from '../../basket/cartLine'
import { spanText } from '../../common/spanText'
import { publicPath } from '../../shared/publicPath'
import { requestedTip } from '../pricing'
import { lineCouponCode } from './checkoutPayload'
import { idempotencyHeader } from './idempotencyKey'

export interface DirectBooking {
  lines: ServiceLine[]
  client: { name: string; email: string }
  tipsOffered: boolean
  /**
   * In the request only its sign matters, and only for a batch: zero or less sets `allow_unpaid`.
   */
  total: number
}

/** One booked appointment, as the confirmation shows it. */
export interface ServiceResult {
  success?: boolean
  appointment_id?: number | string | null
  id?: number | string | null
  cancel_token?: string | null
  service_name?: string | null
  artist_name?: string | null
  start_local?: string | null
  end_local?: string | null
  date?: string | null
  start_time?: string | null
  timezone?: string | null
  tip_amount?: number | null
  payment_status?: string | null
  paid_via?: string | null
}

/** The answer for several appointments: their ids in the order of the request. */
export interface BatchAnswer {
  success?: boolean
  error?: string
  appointment_ids?: (number | string | null)[]
  payment_status?: string | null
}

/** Why a time cannot be booked; times are wall-clock texts of the business. */
export interface BookingConflict {
  error?: string
  requested_start_local?: string
  requested_end_local?: string
  cooling_minutes_applied?: number
  conflicts?: { source?: string; busy_start_local?: string; busy_end_local?: string }[]
}

/**
 * Both request shapes take these fields from here, so a single booking and a batch name a time
 * alike.
 */
const timeFields = ({ service_id, artist_id, date, start_time }: ServiceLine) => ({
  service_id,
  artist_id,
  date,
  start_time,
})

/**
 * An empty package id becomes undefined, which JSON leaves out of the body; the `cart` copy of a
 * single booking sends null for a missing one instead.
 */
const choiceFields = (line: ServiceLine, tipsOffered: boolean) => ({
  client_package_id: line.client_package_id || undefined,
  coupon_code: lineCouponCode(line),
  tip_amount: requestedTip(line, tipsOffered),
})

/** One appointment has a request of its own; several are made together or not at all. */
export function directBookingRequest({ lines, client, tipsOffered, total }: DirectBooking) {
  // The result must depend on the booking alone, fields in a fixed order: `submitCheckout.ts`
  // compares its JSON text to tell whether an unanswered submit is the same as the new one.
  const [first, ...others] = lines
  const names = { client_name: client.name, client_email: client.email }
  if (first && !others.length)
    return {
      name: 'book',
      body: {
        ...timeFields(first),
        addon_ids: first.addon_ids,
        ...names,
        ...choiceFields(first, tipsOffered),
        cart: lines.map((line) => ({
          ...timeFields(line),
          addon_ids: line.addon_ids,
          client_package_id: line.client_package_id ?? null,
        })),
      },
    }
  // An empty list of lines also ends up here, with no items. With a total of 0 `allow_unpaid` is
  // true; with 25 it is undefined and so is not sent.
  return {
    name: 'book-batch',
    body: {
      ...names,
      allow_unpaid: total <= 0 || undefined,
      send_email: true,
      items: lines.map((line) => ({
        ...timeFields(line),
        addon_ids: line.addon_ids,
        ...choiceFields(line, tipsOffered),
      })),
    },
  }
}

/**
 * Ids are matched to lines by position, so the request must keep the order of `lines`. For two
 * lines and the ids [7], the second result has a null id but still shows its own service and time.
 */
function batchResults({ lines, tipsOffered }: DirectBooking, answer: BatchAnswer): ServiceResult[] {
  return lines.map((line, index) => ({
    appointment_id: answer.appointment_ids?.[index] ?? null,
    service_name: line.service_name || 'Service',
    artist_name: line.artist_name || 'Provider',
    date: line.date,
    start_time: line.start_time,
    timezone: line.timezone,
    tip_amount: requestedTip(line, tipsOffered),
    payment_status: answer.payment_status ?? null,
    paid_via: line.client_package_id ? 'package' : null,
  }))
}

/** The answer was a success by its status, and names no appointment: it may not be the back end's at all. */
export class UnnamedBooking extends Error {}

/** Books service lines without a payment. Rejects when they were not booked, or when nobody knows. */
export async function bookDirectly(slug: string, booking: DirectBooking, key: string): Promise<ServiceResult[]> {
  const { name, body } = directBookingRequest(booking)
  const options = { headers: idempotencyHeader(key) }
  const answer =
    (await bodyOf(apiClient.post<(ServiceResult & BatchAnswer) | null>(publicPath(slug, name), body, options))) ?? {}
  // Only an explicit false is a refusal; an answer without `success` goes on to the check for ids.
  if (answer.success === false) throw new UserError(answer.error || 'Booking failed')
  const results = name === 'book' ? [answer] : batchResults(booking, answer)
  // One id is enough for the whole list. An empty body has become {} by now and fails here, which
  // `isAnswerLost` counts as unknown, so the submit stays noted and can be repeated under its key.
  if (!results.some(({ appointment_id, id }) => appointment_id || id)) throw new UnnamedBooking()
  return results
}

/** Which times clash, in paragraphs. */
export function conflictText(conflict: BookingConflict): string {
  const { error, requested_start_local: start, requested_end_local: end, cooling_minutes_applied: cooling } = conflict
  const busy = (conflict.conflicts ?? []).map(
    ({ source, busy_start_local, busy_end_local }) =>
      `  ${source || 'busy'}: ${spanText(busy_start_local, busy_end_local)}`,
  )
  // Missing parts, and a cooling time of 0, are filtered out. Blank lines part the paragraphs,
  // while the clashes stay together under their heading.
  return [
    error || 'Selected time is no longer available.',
    start && end && `Requested: ${spanText(start, end)}`,
    cooling && `Includes ${cooling} min cooling`,
    busy.length && ['Conflicts:', ...busy].join('\n'),
  ]
    .filter(Boolean)
    .join('\n\n')
}
