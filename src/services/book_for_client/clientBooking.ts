// A booking that the desk takes for a caller, with its payment link.
import { queryOptions } from '@tanstack/react-query'
import type { ChosenSlot } from '@/booking/shared/slot_picker/AvailabilitySlotPicker'
import { apiClient } from '@/core/http/apiClient'
import { errorMessage, errorStatus, isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { paymentLinkTexts } from '@/core/i18n/resources/en/manager.paymentLinks'
import { latinDigits } from '@/core/latinDigits'
import { toCents } from '@/core/money/cents'
import { formatMoney } from '@/core/money/formatMoney'
import { companyProfileApi } from '@/settings/shared/companyProfile'
import { companySettingsApi } from '@/settings/shared/companySettingsApi'
import { bookingCurrency } from '../bookings/amountBuilder'
import { baseAmount } from '../common/bookingPayment'
import type { CreatedLink } from '../payment_links/manualPayment'
import { createPaymentLink } from '../payment_links/paymentLinksApi'
import { visitTime } from '../shared/changedBooking'
import { bookingStatusCode, type ManagerBooking } from '../shared/managerBooking'
import { listManagerBookings, readBooking } from '../shared/managerBookingsApi'

/**
 * Ids and slot are null until chosen; `bookForClient` refuses to send while one of them is.
 */
export interface ClientBookingForm {
  serviceId: number | null
  employeeId: number | null
  slot: ChosenSlot | null
  name: string
  email: string
  phone: string
  requirePayment: boolean
  /**
   * Counts only while `requirePayment` is false; with payment required no link is made here, even
   * if this is true.
   */
  createLink: boolean
}

/** What is cleared for the next caller; the service and the payment options stay. */
export const NEXT_CALLER = { employeeId: null, slot: null, name: '', email: '', phone: '' }

/**
 * The form plus what the page knows at the moment of sending.
 */
interface ClientBooking extends ClientBookingForm {
  slug: string
  /**
   * Without a name the visit text leaves the service out, and the link's description says
   * "Service".
   */
  serviceName?: string
  /** As the page was loaded, in major units. */
  price: number
}

export interface BookingOutcome {
  /** Whose visit it is, and when. */
  visit?: string
  /**
   * Both values mean that the booking exists. A booking that was not made is thrown as an error
   * and does not become an outcome.
   */
  severity: 'success' | 'warning'
  text: string
  appointmentId?: number
  /**
   * Set together with `appointmentId`, and only when the link has an address to open.
   */
  link?: CreatedLink
}

/**
 * Settings come first and the profile second. Failed settings count as having no slug, and so does
 * a blank one, since trimming makes it empty; a failing profile request rejects, as nothing is
 * left to ask.
 */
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
  try {
    // Reads the booking back because its price may differ from the page's: with 92.50 on screen
    // and 95 stored, the link asks for 9500 cents.
    const stored = await readBooking(appointmentId)
    const price = stored && baseAmount(stored)
    // A price of 0 ends here as well, before a link is requested.
    if (!price) return warning('Booking created, but this service has no price to invoice.')
    const currency = bookingCurrency(stored)
    const link = await createPaymentLink({
      appointment_id: appointmentId,
      amount_cents: toCents(price),
      currency,
      client_email: booking.email.trim(),
      client_name: booking.name.trim(),
      description: `Booking #${appointmentId} • ${booking.serviceName || 'Service'}`,
    })
    if (!link.url) return warning(`Booking created! ${paymentLinkTexts.english.link.missing}`)
    const text = `Booking created and hosted payment link is ready. It asks for ${formatMoney(price, currency)}.`
    return { severity: 'success', text, appointmentId, link }
  } catch (error) {
    // With no answer the link may exist all the same, so these words differ from those for a
    // certain failure.
    if (isOutcomeUnknown(error))
      return warning(`Booking created, but no answer came about its link. ${paymentLinkTexts.english.link.unknown}`)
    // The fallback is empty, so an error without words of its own would leave a space at the end,
    // which `trim` removes.
    return warning(`Booking created, but payment link creation failed. ${errorMessage(error, '')}`.trim())
  }
}

/**
 * The fields by which a stored booking is recognised. The object passed in also has slug, phone
 * and payment choice, and `create` posts it whole.
 */
interface NewBooking {
  artist_id: number
  service_id: number
  date: string
  start_time: string
  client_name: string
  client_email: string
}

/** A family shares an address, and may share a class. */
const isMade =
  (booking: NewBooking) =>
  ({ status, date, start_time, recruiter, service, client }: ManagerBooking) =>
    bookingStatusCode(status) !== 'cancelled' &&
    date === booking.date &&
    start_time === booking.start_time &&
    recruiter?.id === booking.artist_id &&
    service?.id === booking.service_id &&
    client?.full_name === booking.client_name &&
    client.email?.toLowerCase() === booking.client_email.toLowerCase()

/** What the back end says of a time that somebody else has. */
const TAKEN = 'Slot already booked'

/**
 * Resolves to its id. One whose answer was lost is looked up, so that its payment link can follow; so is one whose time is taken:
 * over a bad line a browser sends a request twice by itself, and is told of the second.
 */
async function create(booking: NewBooking): Promise<number | undefined> {
  try {
    const answer = await bodyOf(apiClient.post<{ appointment_id?: number } | null>('/api/manager/book-client', booking))
    // An answer without an id still counts as a booking made; the caller then skips the link.
    return answer?.appointment_id
  } catch (error) {
    // Other failures are certain, so there is nothing to look up and they go on unchanged.
    if (!isOutcomeUnknown(error) && errorStatus(error) !== 409) throw error
    // A failed lookup proves nothing either way, so it is treated as not found and the first error
    // is the one reported.
    const stored = await listManagerBookings().catch(() => null)
    const made = stored?.bookings.find(isMade(booking))
    // Found means that the booking stands, even if the answer was a 409: the request that was
    // refused came after one that succeeded.
    if (made) return made.id
    // A 409 with other words has another reason and keeps its own message. One without words falls
    // back to TAKEN and is taken as a lost slot.
    if (errorStatus(error) !== 409 || errorMessage(error, TAKEN) !== TAKEN) throw error
    // The cause keeps the 409 within reach, by which the form reopens the picker and BookingResult
    // shows a warning.
    throw new UserError('That time was just taken. Choose another available slot.', { cause: error })
  }
}

/**
 * Checks the form, makes the booking, then makes the link. The order matters: the link needs the
 * id, and once `create` has resolved, a failing link may only lower the outcome to a warning,
 * because an error would suggest that nothing was booked.
 */
export async function bookForClient(booking: ClientBooking): Promise<BookingOutcome> {
  const { serviceId, employeeId, slot, requirePayment } = booking
  // Checked before a request goes out; spaces alone do not count as a name or address.
  if (!booking.name.trim() || !booking.email.trim()) throw new UserError('Name & email required')
  if (!serviceId || !employeeId || !slot) throw new UserError('Select service, employee, date & slot')
  const request = {
    company_slug: booking.slug,
    artist_id: employeeId,
    service_id: serviceId,
    date: slot.date,
    start_time: slot.start_time,
    client_name: booking.name.trim(),
    client_email: booking.email.trim(),
    client_phone: latinDigits(booking.phone),
    require_payment: requirePayment,
  }
  const id = await create(request)
  // Reads like "Ravi Shah • Massage • Wednesday, Mar 4, 2026, 11:00 AM"; a missing service name is
  // left out with its separator.
  const visit = [request.client_name, booking.serviceName, visitTime(slot)].filter(Boolean).join(' • ')
  if (!requirePayment && booking.createLink && id) return { visit, ...(await invoice(id, booking)) }
  const started = 'Payment required flow started. The client has been sent the way to pay by e-mail.'
  // With a price of 0 there is nothing to pay, so even a booking that requires payment reads
  // "Booking created!".
  return { visit, severity: 'success', text: requirePayment && booking.price > 0 ? started : 'Booking created!' }
}
