import { formatTime } from '@/core/dates/formatDate'
import { formatInZone } from '@/core/dates/formatInZone'
import { momentInZone } from '@/core/dates/zonedMoment'
import { isInsideApp, isSafeLink } from '@/core/safety/links'
import { bookingLocalParts, bookingStartInstant, type PortalBooking } from '@/public_site/shared/portalFormat'
import { siteAddress } from '@/public_site/shared/siteAddress'
import type { VisitMoney } from '../../common/visitMoney'

/** A booking as its own client sees it. Amounts are in major units of `currency`. */
export interface ClientPortalBooking extends PortalBooking, VisitMoney {
  id: number
  /** The zone of the local date and times, where the record tells it. */
  timezone?: string | null
  service?: string | null
  service_name?: string | null
  service_id?: number | null
  /** The provider's name. */
  recruiter?: string | null
  recruiter_name?: string | null
  recruiter_id?: number | null
  /** "booked", "completed", "cancelled", "unavailable" or another code. */
  status?: string | null
  payment_status_label?: string | null
  currency?: string | null
  service_amount?: number | null
  meeting_link?: string | null
  reschedule_link?: string | null
  cancel_link?: string | null
  company_name?: string | null
  company_slug?: string | null
  company_public_url?: string | null
  company_address?: string | null
  company_phone?: string | null
  company_email?: string | null
}

export const serviceOf = ({ service, service_name }: ClientPortalBooking) => service || service_name || ''
export const providerOf = ({ recruiter, recruiter_name }: ClientPortalBooking) => recruiter || recruiter_name || ''

const DATE = { weekday: 'short', month: 'short', day: 'numeric', year: 'numeric' } as const

const dateText = (date: string) => (/^\d{4}-\d\d-\d\d$/.test(date) ? formatInZone(date, 'UTC', DATE) : date)

/** The zone of a booking whose clock is not the reader's own. */
function otherZone(booking: ClientPortalBooking): string {
  const { date, start } = bookingLocalParts(booking)
  const here = booking.timezone && momentInZone(bookingStartInstant(booking)?.toISOString())
  return here && (here.date !== date || here.time !== start.slice(0, 5)) ? ` (${booking.timezone})` : ''
}

/** The booking's local date and times in words, with their zone where it matters; texts that are no dates stay as they are. */
export function shownTimes(booking: ClientPortalBooking) {
  const { date, start, end } = bookingLocalParts(booking)
  const times = [start, end].filter(Boolean).map((time) => formatTime(time))
  const zone = otherZone(booking)
  return {
    date: dateText(date),
    start: formatTime(start) + zone,
    end: formatTime(end),
    range: times.join(' - ') + zone,
  }
}

/** The earliest booking that is still to come; of two at the same moment the later one in the list. */
export function nextBooking(bookings: ClientPortalBooking[], now = Date.now()): ClientPortalBooking | undefined {
  let next: { booking: ClientPortalBooking; start: number } | undefined
  for (const booking of bookings) {
    const start = bookingStartInstant(booking)?.getTime()
    if (start === undefined || start < now || booking.status === 'cancelled') continue
    if (!next || start <= next.start) next = { booking, start }
  }
  return next?.booking
}

const PAYMENT_COLORS = { paid: 'success', package: 'info', refunded: 'warning', failed: 'error' } as const

export const clientPaymentColor = (status: unknown) =>
  PAYMENT_COLORS[String(status ?? '').toLowerCase() as keyof typeof PAYMENT_COLORS] ?? 'default'

/** The tenant's public site as the booking names it; empty when it names none that may be opened. */
export function companyHref({ company_public_url, company_slug }: ClientPortalBooking): string {
  const link = company_public_url || (company_slug ? siteAddress(company_slug).homeHref : '')
  return isSafeLink(link) && (isInsideApp(link) || /^https?:/i.test(link)) ? link : ''
}
