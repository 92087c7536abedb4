/*
 * Serves a client's bookings: the list, one booking, cancelling, notes, payments and a PDF
 * invoice. Routes for a single booking go through ownBooking, except the payments list, which also
 * admits staff of the booking's company and so makes its own check. clientBooking turns a stored
 * row into what the client sees, and the invoice is built from that same view, so its figures come
 * from the same source as the JSON.
 */
import type { Context, Hono } from 'hono'
import type { ClientPortalBooking } from '@/booking/client/bookings/clientBooking'
import { moneyWords } from '@/booking/common/visitMoney'
import type { Booking } from '../../business/bookings'
import { currencyOf, paymentsOf, transactionView } from '../../business/bookings'
import { calendar } from '../../business/calendar'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { wallClock } from '../../core/zoneDay'
import { clientMoney, deskTransaction, isAwaitingPayment } from '../../services/front_desk/bookingViews'
import { clientMeetingLink } from '../../settings/data'
import { readJson } from '../bookingRoutes'
import { bookingMails } from '../mails'
import { invoicePdf } from './invoicePdf'
import { giveLongHistory } from './longHistory'
import { ownRecords } from './ownRecords'

export function clientBookingRoutes(app: Hono, backend: Backend) {
  const { store, outbox } = backend
  const bookings = store.table('bookings')
  const { zoneOf } = calendar(backend)
  const mails = bookingMails(backend)

  // Company, service and staff member are looked up for each booking. Where one is missing, its
  // fields become undefined and drop out of the JSON instead of failing the request.
  function clientBooking(booking: Booking): ClientPortalBooking {
    const company = store.table('companies').get(booking.company_id)
    const service = store.table('services').get(booking.service_id)
    const start = wallClock(Date.parse(booking.start), zoneOf(booking))
    // wallClock calls the time of whatever moment it is given start_time, so here that field holds
    // the end. Both calls use the booking's own zone.
    const end_time = wallClock(Date.parse(booking.end), zoneOf(booking)).start_time
    const { id, service_id, provider_id, status, price, discount, tip } = booking
    const ownRoom = service?.name === 'Colour talk' ? `https://meet.sunrise-studio.test/${id}` : null
    // For any status but booked this is false, and spreading false adds nothing: the link fields
    // are then absent, not null. Within a booked visit, payment_link is null unless a payment is
    // awaited.
    const links = status === 'booked' && {
      meeting_link: clientMeetingLink(backend, booking) ?? ownRoom,
      cancel_link: mails.link(booking, 'cancel-booking'),
      reschedule_link: mails.link(booking, 'appointment-reschedule'),
      payment_link: isAwaitingPayment(booking) ? mails.payLink(booking) : null,
    }
    // Later keys win over earlier ones, so service_amount and tip_amount replace any of the same
    // name from clientMoney. A price of 80 with a discount of 10 and a tip of 5 gives a
    // service_amount of 70 and a tip_amount of 5. A booking paid from a package shows "package"
    // whatever its stored payment status.
    return {
      id,
      ...start,
      end_time,
      local_date: start.date,
      local_start_time: start.start_time,
      local_end_time: end_time,
      start_utc: booking.start,
      service: service?.name,
      service_id,
      recruiter: store.table('staff').get(provider_id)?.full_name,
      recruiter_id: provider_id,
      status,
      payment_status: booking.client_package_id ? 'package' : booking.payment_status,
      currency: currencyOf(booking, company),
      ...clientMoney(backend, booking),
      service_amount: price - discount,
      tip_amount: tip,
      ...links,
      company_name: company?.name,
      company_slug: company?.slug,
      company_address: company && [company.address, company.city].filter(Boolean).join(', '),
      company_phone: company?.phone,
      company_email: company?.email,
    }
  }

  app.get('/api/client/bookings', (context) => {
    const { account, isOwn } = ownRecords(context, backend)
    // Must run before the list is read, so that any bookings it adds are in this same answer.
    giveLongHistory(account, backend)
    const latestFirst = bookings.list(isOwn).sort((a, b) => b.start.localeCompare(a.start))
    return context.json({ bookings: latestFirst.map(clientBooking) })
  })

  function ownBooking(context: Context): Booking {
    const booking = bookings.get(context.req.param('id') ?? '')
    return booking && ownRecords(context, backend).isOwn(booking) ? booking : refuse(404, 'There is no such booking.')
  }

  app.get('/api/client/bookings/:id', (context) => context.json(clientBooking(ownBooking(context))))

  // The client's own right to cancel is that of the link in the client's e-mail.
  app.post('/api/client/bookings/:id/cancel', (context) => {
    const booking = ownBooking(context)
    const slug = store.table('companies').get(booking.company_id)?.slug
    // Hands over to the public cancel route inside the same app, without going over the network,
    // and returns its response as it is. The new request carries none of the caller's headers,
    // only the booking's token, so ownership has to be settled above. Encoding keeps characters
    // such as + and & in the token intact.
    return app.request(`/public/${slug}/appointment/${booking.id}/cancel?token=${encodeURIComponent(booking.token)}`, {
      method: 'POST',
    })
  })

  app.post('/api/client/bookings/:id/note', async (context) => {
    const booking = ownBooking(context)
    const note = String((await readJson(context)).note ?? '')
    if (!note.trim()) refuse(400, 'The note is empty.')
    // The note is stored before the mail goes out, with its outer spaces kept: trimming serves
    // only the test for emptiness.
    store.table('booking_notes').insert({ booking_id: booking.id, note })
    const to = store.table('companies').get(booking.company_id)?.email ?? ''
    outbox.send({ to, subject: `Note from ${booking.client_name}`, text: note })
    return context.json({ ok: true })
  })

  app.get('/api/payments/list/:id', (context) => {
    const { account, isOwn } = ownRecords(context, backend)
    const booking = bookings.get(context.req.param('id'))
    // Anyone whose role is not client counts as staff, but only for bookings of their own company.
    // This comes first in choosing the view, so a staff member who is also the booking's client
    // gets the desk's version.
    const isStaff = account.role !== 'client' && account.company_id === booking?.company_id
    if (!booking || !(isStaff || isOwn(booking))) return refuse(404, 'Not found')
    const company = store.table('companies').get(booking.company_id)
    const view = isStaff ? deskTransaction : transactionView
    return context.json({
      transactions: paymentsOf(backend, booking).map((payment) => view(payment, currencyOf(booking, company))),
      appointment_timezone: company?.timezone,
      payment_status: booking.payment_status,
    })
  })

  app.get('/invoices/:id', (context) => {
    const booking = ownBooking(context)
    const shown = clientBooking(booking)
    const { date, start_time, service, recruiter, currency } = shown
    // Amounts are written with the currency code and two decimals: 70 in CAD becomes "CAD 70.00".
    const { rows } = moneyWords(shown, (amount) => `${currency} ${amount.toFixed(2)}`)
    const amounts = rows.map(({ label, text }) => `${label} ${text}`)
    const lines = [`Invoice ${booking.id}`, `${date} ${start_time}`, `${service} with ${recruiter}`, ...amounts]
    return context.body(invoicePdf(lines), 200, { 'Content-Type': 'application/pdf' })
  })
}
