/*
 * Serves the desk's list of bookings and the actions on a single one, and takes bookings by phone.
 * The actions load their booking through deskBooking and write through request.change. Marking as
 * paid first brings card payments up to date, and only then works out the amount to record. A
 * phone booking passes its checks on client, slot and card payments before anything is added, and
 * ends with the confirmation mail.
 */
import { randomUUID } from 'node:crypto'
import type { Hono } from 'hono'
import { cardPayments } from '../../booking/links/cardPayments'
import { kioskPayments } from '../../booking/links/kioskPayments'
import { bookingMails } from '../../booking/mails'
import { addBooking, type Booking, clientFor, recordPayment, totalOf } from '../../business/bookings'
import { calendar, wantedFrom } from '../../business/calendar'
import { asGivenBy } from '../../business/serviceTerms'
import { staffRoutes } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { toCents } from '../../core/lists'
import { refuse } from '../../core/session'
import { iso } from '../../core/zoneDay'
import { requestReview } from '../../settings/reviews'
import { amountDue, bookingViews, isSettled, statusOfPaid } from './bookingViews'
import { deskBooking, deskRoutes, handles, requireCardPayments } from './desk'

/**
 * The keys are what a request may send, the values what the payment records. A method without an
 * entry here is refused.
 */
const OFFLINE_METHODS: Record<string, string> = {
  cash: 'Cash',
  terminal: 'Terminal',
  etransfer: 'E-transfer',
  other: 'Other',
}

/** The list of bookings, their statuses, and bookings that are taken by phone. */
export function bookingRoutes(app: Hono, backend: Backend) {
  const desk = deskRoutes(app, backend)
  const mails = bookingMails(backend)
  const { conflict, span } = calendar(backend)

  // Newest first, with the higher id first among bookings created at the same instant.
  // bookingViews runs once for the whole list, and the function it returns maps each row.
  desk.get('/api/manager/bookings', (request) =>
    request
      .rows('bookings', (booking) => handles(request.me, booking))
      .sort((a, b) => Date.parse(b.created_at) - Date.parse(a.created_at) || b.id - a.id)
      .map(bookingViews(backend, request)),
  )

  // Money stays where it is: a refund is a decision of its own.
  desk.post('/api/manager/bookings/:id/cancel', (request) => {
    const { id, status, client_package_id } = deskBooking(request)
    // Without this early return, a second cancel would give the package another visit back and
    // send the mail again.
    if (status === 'cancelled') return
    const owned = client_package_id && request.find('client_packages', client_package_id)
    if (owned) request.change('client_packages', owned.id, { remaining: owned.remaining + 1 })
    mails.cancelled(request.change('bookings', id, { status: 'cancelled' }))
  })

  // The keys become the last part of each route's path. 'mark-show' takes a no-show back to
  // 'booked'.
  const statuses: Record<string, Booking['status']> = {
    'no-show': 'no_show',
    'mark-show': 'booked',
    complete: 'completed',
  }
  for (const [action, status] of Object.entries(statuses))
    desk.post(`/api/manager/bookings/:id/${action}`, (request) => {
      const booking = deskBooking(request)
      if (booking.status === 'cancelled') refuse(409, 'This booking is cancelled.')
      // The fee of a no-show who comes after all is a part of the price.
      const isFeePaid = booking.status === 'no_show' && status === 'booked' && booking.payment_status === 'paid'
      // With a total of 100 and a paid fee of 30, 70 is still due and the status becomes
      // 'deposit_paid'. A fee that covers the total leaves it 'paid'.
      const payment_status = isFeePaid ? statusOfPaid(booking) : booking.payment_status
      const changed = request.change('bookings', booking.id, { status, payment_status })
      // Completing a booking that is already completed asks for no second review.
      if (status === 'completed' && booking.status !== status) requestReview(backend, changed)
    })

  desk.post<{ method: string; note: string }>('/api/manager/bookings/:id/mark-paid', (request) => {
    // A card may have paid while the desk still showed the amount as open.
    cardPayments(backend).recordMade(deskBooking(request))
    if (!kioskPayments(backend).settleAll(deskBooking(request)))
      refuse(409, 'The client has just paid by card, and the bank is confirming it. Please wait a moment.')
    // Loaded afresh, since the two steps above may have recorded a card payment. The check for a
    // settled booking and the amount both rest on it.
    const booking = deskBooking(request)
    const method = OFFLINE_METHODS[request.body.method ?? ''] ?? refuse(400, 'Choose how the client paid.')
    if (isSettled(booking)) refuse(409, 'This booking is already paid.')
    // With nothing due, the client pays after all what was refunded.
    const amount_cents = toCents(amountDue(booking) || totalOf(booking) - booking.paid)
    recordPayment(backend, booking, {
      type: 'service',
      amount_cents,
      provider: 'manual',
      method,
      note: request.body.note,
    })
    // The amount was everything still open, so the status is 'paid' and not 'deposit_paid'.
    request.change('bookings', booking.id, { payment_status: 'paid' })
  })

  staffRoutes(app, backend).post('/api/manager/book-client', ({ body, company, find, change, now }) => {
    const client_name = String(body.client_name ?? '').trim()
    const email = String(body.client_email ?? '').trim()
    // The pattern asks for text, an at sign, and a dot with text on both sides, all without
    // spaces.
    if (!client_name || !/^\S+@\S+\.\S+$/.test(email)) refuse(400, 'A name and a valid email are required.')
    const wanted = wantedFrom(body, company.timezone)
    const service = find('services', wanted.service_id)
    const price = asGivenBy(service, find('staff', wanted.provider_id)).base_price
    const provider = find('staff', wanted.provider_id)
    const clash = conflict(wanted)
    // A clash that lists conflicting entries gets a fixed text; any other clash is passed on as
    // the answer itself.
    if (clash) refuse(409, clash.conflicts?.length ? 'Slot already booked' : clash)
    // Stands before clientFor and addBooking, so that a refusal leaves neither a client nor a
    // booking behind.
    if (body.require_payment) requireCardPayments(backend, company.id)

    const account = backend.store
      .table('accounts')
      .find((row) => row.role === 'client' && row.email === email.toLowerCase())
    const client = clientFor(backend, { company_id: company.id, full_name: client_name, email })
    if (body.client_phone) change('clients', client.id, { phone: String(body.client_phone) })
    const { start, end, busyUntil } = span(wanted)
    // A free booking awaits no payment even if the desk asked for one. Where awaits_payment is
    // set, isAwaitingPayment has the list show the booking as 'pending' until something is paid.
    const booking = addBooking(backend, {
      company_id: company.id,
      service_id: service.id,
      provider_id: provider.id,
      account_id: account?.id ?? null,
      client_name,
      client_email: client.email,
      start: iso(start),
      end: iso(end),
      busy_until: iso(busyUntil),
      status: 'booked',
      payment_status: 'unpaid',
      awaits_payment: Boolean(body.require_payment) && price > 0,
      price,
      token: randomUUID(),
      created_at: now,
    })
    mails.confirmed([booking])
    return { appointment_id: booking.id }
  })
}
