import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import type { CancelAnswer } from '../common/cancelAnswer'
import { isBlankAnswer } from '../common/isBlankAnswer'
import { publicPath } from '../shared/publicPath'
import type { PublicBookingConfirmation } from './bookingRecords'

/** What an e-mailed link names: an appointment, and the token that opens it without a session. */
export interface AppointmentLink {
  slug: string
  bookingId: string
  token: string
}

export interface LinkCheck {
  ok?: boolean
  slug?: string | null
  error?: string | null
}

/** One movement of money, as a booking's payment history lists it. */
export interface BookingPayment {
  id?: number | string
  type?: string | null
  /** Major units. */
  amount?: number | string | null
  currency?: string | null
  status?: string | null
  method?: string | null
  /** The day in words; the three times tell it where it is missing. */
  date?: string | null
  timestamp?: string | null
  created_at?: string | null
  updated_at?: string | null
}

async function read({ slug, bookingId, token }: AppointmentLink, page = 'appointment', prefix = '') {
  const path = `${prefix}${publicPath(slug, page, bookingId)}`
  const body = await bodyOf(apiClient.get<PublicBookingConfirmation | null>(path, { params: { token } }))
  if (!body || isBlankAnswer(body)) throw new Error('The booking has no details.')
  return body
}

/** A back end may know a booking that can be moved at another address only. */
async function readForMove(link: AppointmentLink): Promise<PublicBookingConfirmation> {
  let failure: unknown
  for (const prefix of ['', '/api'])
    for (const page of ['appointment', 'appointment-reschedule'])
      try {
        return await read(link, page, prefix)
      } catch (error) {
        failure = error
      }
  throw failure
}

export const appointmentLinkApi = {
  read: (link: AppointmentLink) => read(link),
  readForMove,

  cancel: async ({ slug, bookingId, token }: AppointmentLink) =>
    bodyOf(
      apiClient.post<CancelAnswer>(publicPath(slug, 'appointment', bookingId, 'cancel'), undefined, {
        params: { token },
      }),
    ),
  move: async ({ slug, bookingId, token }: AppointmentLink, to: { date: string; start_time: string }) =>
    bodyOf(apiClient.post(publicPath(slug, 'appointment', bookingId, 'reschedule'), to, { params: { token } })),

  /** Finds whose appointment a short link is about. */
  check: (appointment_id: string, token: string, action: string) =>
    bodyOf(
      apiClient.get<LinkCheck | null>('/public/postservice/verify', { params: { appointment_id, token, action } }),
    ),
}

/** The payments of a booking, for who is signed in. */
export const bookingPaymentsQuery = (bookingId: string) =>
  queryOptions({
    queryKey: ['booking-payments', bookingId],
    async queryFn() {
      const path = `/api/payments/list/${encodeURIComponent(bookingId)}`
      return listIn<BookingPayment>(await bodyOf(apiClient.get(path)), 'transactions')
    },
  })

/** A booking as its link shows it. */
export const linkedBookingQuery = (link: AppointmentLink) =>
  queryOptions({
    queryKey: ['linked-booking', link],
    queryFn: () => read(link),
    enabled: Boolean(link.slug && link.bookingId && link.token),
  })
