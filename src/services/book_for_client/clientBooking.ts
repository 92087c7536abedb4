// A booking that the desk takes for a caller, with its payment link.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { errorMessage, isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { toCents } from '@/core/money/cents'
import { companyProfileApi } from '@/settings/shared/companyProfile'
import { companySettingsApi } from '@/settings/shared/companySettingsApi'
import { type CreatedLink, LINK_UNKNOWN, NO_LINK_WARNING } from '../payment_links/manualPayment'
import { createPaymentLink } from '../payment_links/paymentLinksApi'
import type { ChosenSlot } from '../shared/SlotPicker'

export interface ClientBookingForm {
  serviceId: number | null
  employeeId: number | null
  slot: ChosenSlot | null
  name: string
  email: string
  phone: string
  requirePayment: boolean
  createLink: boolean
}

/** What is cleared for the next caller; the service and the payment options stay. */
export const NEXT_CALLER = { employeeId: null, slot: null, name: '', email: '', phone: '' }

export interface ClientBooking extends ClientBookingForm {
  slug: string
  serviceName?: string
  /** In major units. */
  price: number
  currency: string
}

export interface BookingOutcome {
  severity: 'success' | 'warning'
  text: string
  appointmentId?: number
  link?: CreatedLink
}

async function loadSlug(): Promise<string> {
  const settings = await companySettingsApi.get().catch(() => null)
  const slug = settings?.slug?.trim() || (await companyProfileApi.get()).slug?.trim()
  if (!slug) throw new UserError('Company slug is missing. Set it in company profile before booking.')
  return slug
}

export const bookingSlugQuery = queryOptions({ queryKey: ['booking-slug'], queryFn: loadSlug })

/** Never fails: the booking stands, whatever becomes of its link. */
async function invoice(appointmentId: number, booking: ClientBooking): Promise<BookingOutcome> {
  const warning = (text: string): BookingOutcome => ({ severity: 'warning', text })
  if (toCents(booking.price) <= 0) return warning('Booking created, but this service has no price to invoice.')
  try {
    const link = await createPaymentLink({
      appointment_id: appointmentId,
      amount_cents: toCents(booking.price),
      currency: booking.currency,
      client_email: booking.email.trim(),
      client_name: booking.name.trim(),
      description: `Booking #${appointmentId} • ${booking.serviceName || 'Service'}`,
    })
    if (!link.url) return warning(`Booking created! ${NO_LINK_WARNING}`)
    return { severity: 'success', text: 'Booking created and hosted payment link is ready.', appointmentId, link }
  } catch (error) {
    if (isOutcomeUnknown(error)) return warning(`Booking created, but no answer came about its link. ${LINK_UNKNOWN}`)
    return warning(`Booking created, but payment link creation failed. ${errorMessage(error, '')}`.trim())
  }
}

export async function bookForClient(booking: ClientBooking): Promise<BookingOutcome> {
  const { serviceId, employeeId, slot, requirePayment } = booking
  if (!booking.name.trim() || !booking.email.trim()) throw new UserError('Name & email required')
  if (!serviceId || !employeeId || !slot) throw new UserError('Select service, employee, date & slot')
  const answer = await bodyOf(
    apiClient.post<{ appointment_id?: number } | null>('/api/manager/book-client', {
      company_slug: booking.slug,
      artist_id: employeeId,
      service_id: serviceId,
      date: slot.date,
      start_time: slot.start_time,
      client_name: booking.name.trim(),
      client_email: booking.email.trim(),
      client_phone: booking.phone,
      require_payment: requirePayment,
    }),
  )
  if (!requirePayment && booking.createLink && answer?.appointment_id) return invoice(answer.appointment_id, booking)
  return { severity: 'success', text: requirePayment ? 'Payment required flow started.' : 'Booking created!' }
}
