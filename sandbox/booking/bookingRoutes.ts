/*
 * Serves the booking endpoints that a visitor uses through a business's public pages or a link in
 * an e-mail: booking, confirmation, cancelling, moving and checking a link. Both booking routes go
 * through `once` and then `bookAll`, which names the buyer, checks the wanted appointments and
 * only then stores them as unpaid. The confirmation, cancel and reschedule routes start from
 * `linked`, which matches id, tenant and token before anything is shown or changed. The helpers
 * for bodies, repeated requests and buyers are exported because the checkout routes need the same
 * rules.
 */
import type { Context, Hono } from 'hono'
import type { BatchAnswer, ServiceResult } from '@/booking/checkout/sending/directBooking'
import type { BookedLine, PublicBookingConfirmation } from '@/booking/confirmation/bookingRecords'
import { formatMoney } from '@/core/money/formatMoney'
import type { Booking } from '../business/bookings'
import { currencyOf, totalOf } from '../business/bookings'
import { calendar, wantedFrom } from '../business/calendar'
import type { Backend } from '../core/backend'
import { sum } from '../core/lists'
import { accountOf, refuse } from '../core/session'
import { companyBySlug } from '../core/tenants'
import { iso, wallClock } from '../core/zoneDay'
import { clientMoney, isAwaitingPayment, takesPlace } from '../services/front_desk/bookingViews'
import { chargesOf, refundFrom } from '../services/front_desk/refunds'
import { permitSelfService } from '../settings/selfService'
import { booker } from './booker'
import { bookingMails } from './mails'
import { siteBase } from './siteBase'

type Body = Record<string, unknown>

export const readJson = async (context: Context): Promise<Body> => {
  const body: unknown = await context.req.json().catch(() => null)
  return body && typeof body === 'object' ? (body as Body) : refuse(400, 'The request has no readable body.')
}

/** Carries a request out once, however often it arrives with the same key. */
export function byKey() {
  // The answers live in memory, one map for each call of `byKey`, so a key used for a booking is
  // unknown to the checkout routes.
  const answered = new Map<string, { request: string; body: object }>()
  return async (context: Context, act: (body: Body) => object) => {
    const body = await readJson(context)
    const key = context.req.header('Idempotency-Key')
    // Without the header there is nothing to look up or store, and the request is carried out each
    // time it arrives.
    const known = key && answered.get(key)
    // The path is part of the comparison, so the same key and body sent to another business, or to
    // the batch route instead of the single one, gets a 422 and not the stored answer.
    const request = JSON.stringify([context.req.path, body])
    if (known && known.request !== request) refuse(422, 'This key belongs to another request.')
    if (known) return context.json(known.body, 201)
    // `act` must answer synchronously: with no await between the lookup and the store, a second
    // request with the same key cannot slip in between. If `act` refuses, nothing is stored and
    // the key can be used again.
    const answer = act(body)
    if (key) answered.set(key, { request, body: answer })
    return context.json(answer, 201)
  }
}

/** Who buys: the name and address given, and the account whose token the request carries. */
export function buyerOf(context: Context, backend: Backend, { client_name, client_email }: Body) {
  const company = companyBySlug(context, backend)
  const email = String(client_email ?? '').trim()
  if (!client_name || !/^\S+@\S+\.\S+$/.test(email)) refuse(400, 'Please enter your name and e-mail address.')
  const account = accountOf(context, backend)
  // Only a client's account is tied to the booking. A signed-in staff member books like a guest,
  // with a null account, and the address comes from the body in either case.
  const account_id = account?.role === 'client' ? account.id : null
  return { company_id: company.id, account_id, client_name: String(client_name), client_email: email }
}

export function bookingRoutes(app: Hono, backend: Backend) {
  const { store } = backend
  const bookings = store.table('bookings')
  const { checkAppointments, book, dueCents, rulesOf, withoutSmallCoupons } = booker(backend)
  const { conflict, span, zoneOf } = calendar(backend)
  const mails = bookingMails(backend)
  const once = byKey()

  // The checks come before `book`, so a refusal in one of them leaves the whole batch unbooked.
  function bookAll(context: Context, body: Body, items: Body[]): Booking[] {
    const buyer = buyerOf(context, backend, body)
    const company = companyBySlug(context, backend)
    const wanted = withoutSmallCoupons(
      company.id,
      items.map((item) => wantedFrom(item, company.timezone)),
    )
    if (!wanted.length) refuse(400, 'Nothing to book.')
    checkAppointments(buyer, wanted)
    // Adds up the cents due over the whole batch, so one priced appointment sends all of them to
    // online payment: 0 and 4000 give 4000 and a 403. A batch with nothing due passes even where
    // online payment is switched on.
    const due = wanted.reduce((total, one) => total + dueCents(company.id, one), 0)
    if (due > 0 && rulesOf(company.id).enable_stripe_payments) refuse(403, 'Please pay online to book this.')
    return book(buyer, wanted, 'unpaid')
  }

  const providerOf = ({ provider_id }: Booking) => store.table('staff').get(provider_id)
  const serviceOf = ({ service_id }: Booking) => store.table('services').get(service_id)
  /** An instant of a booking on the clock of the business. */
  const clockOf = (booking: Booking, edge: 'start' | 'end') => wallClock(Date.parse(booking[edge]), zoneOf(booking))

  app.post('/public/:slug/book', (context) =>
    once(context, (body): ServiceResult => {
      // The body serves both as the buyer's data and as the only item. The cast relies on one
      // booking coming back for one item.
      const [booking] = bookAll(context, body, [body]) as [Booking]
      const start = clockOf(booking, 'start')
      return {
        success: true,
        appointment_id: booking.id,
        cancel_token: booking.token,
        service_name: serviceOf(booking)?.name,
        artist_name: providerOf(booking)?.full_name,
        ...start,
        start_local: `${start.date} ${start.start_time}`,
        end_local: clockOf(booking, 'end').start_time,
        tip_amount: booking.tip,
        payment_status: booking.payment_status,
        paid_via: booking.client_package_id ? 'package' : null,
      }
    }),
  )

  app.post('/public/:slug/book-batch', (context) =>
    once(context, (body): BatchAnswer => {
      // Anything but an array counts as an empty list, which `bookAll` refuses with a 400.
      const made = bookAll(context, body, Array.isArray(body.items) ? body.items : [])
      return { success: true, appointment_ids: made.map(({ id }) => id), payment_status: made[0]?.payment_status }
    }),
  )

  /** The booking that a link opens. */
  function linked(context: Context): Booking {
    const company = companyBySlug(context, backend)
    const booking = bookings.get(context.req.param('id') ?? '')
    const token = context.req.query('token')
    // An unknown id, another tenant's booking and a wrong token get the same 404, so the answer
    // does not tell which ids exist.
    if (!booking || booking.company_id !== company.id || booking.token !== token)
      refuse(404, 'This link is not valid. Please use the one in your latest e-mail.')
    return booking
  }

  // Amounts come from the booking itself, while the names and `base_price` are read from the
  // current service and staff records. If such a record is gone, those fields are undefined and
  // the line is still shown. Note that `id` is the service's id here; the booking's own is
  // `appointment_id`.
  function line(booking: Booking): BookedLine {
    const provider = providerOf(booking)
    const service = serviceOf(booking)
    const when = clockOf(booking, 'start')
    const { price, discount, tip, addons } = booking
    return {
      id: booking.service_id,
      service_id: booking.service_id,
      appointment_id: booking.id,
      name: service?.name,
      service_name: service?.name,
      provider_name: provider?.full_name,
      recruiter: { id: provider?.id, full_name: provider?.full_name },
      ...when,
      time: when.start_time,
      tz: when.timezone,
      status: booking.status,
      payment_status: booking.payment_status,
      ...clientMoney(backend, booking),
      paid_via: booking.client_package_id ? 'package' : null,
      base_price: service?.base_price,
      pricing: { subtotal: price, discount, total: totalOf(booking) },
      tip_amount: tip,
      addons,
    }
  }

  function confirmation(context: Context): PublicBookingConfirmation {
    const booking = linked(context)
    const company = companyBySlug(context, backend)
    const site = siteBase(context, backend, company)
    const currency = currencyOf(booking, company)
    const { cancellation_window_hours, max_cancels_per_month, cancellation_fee } = rulesOf(booking.company_id)
    // A null link tells the page not to offer that step: moving needs the status `booked`, and
    // paying needs a booking that awaits payment.
    const links = {
      cancel_link: mails.link(booking, 'cancel-booking', site),
      reschedule_link: booking.status === 'booked' ? mails.link(booking, 'appointment-reschedule', site) : null,
      payment_link: isAwaitingPayment(booking) ? mails.payLink(booking, site) : null,
    }
    const policy = { cancellation_window_hours, max_cancels_per_month, cancellation_fee }
    const shared = {
      company: {
        name: company.name,
        phone: company.phone,
        currency,
        country_code: company.country_code,
      },
      ...policy,
    }
    // A group with a single member falls through to the form for one booking below.
    const together = booking.group ? bookings.list(({ group }) => group === booking.group) : []
    if (together.length > 1) {
      // The appointment that the link names comes first.
      const all = [booking, ...together.filter(({ id }) => id !== booking.id)]
      // The totals count only the appointments that still take place, unless none does. With
      // prices 50 and 30 of which only the first takes place, the subtotal is 50; if neither does,
      // it is 80 and not 0.
      const kept = all.filter(takesPlace)
      const counted = kept.length ? kept : all
      return {
        ...shared,
        ...links,
        services: all.map(line),
        subtotal: sum(counted, ({ price }) => price),
        discount_total: sum(counted, ({ discount }) => discount),
        tip_total: sum(counted, ({ tip }) => tip),
        total: sum(counted, totalOf),
        payment_status: counted[0]?.payment_status,
      }
    }
    // The line's `id` names the service, so it is dropped here and `booking.id` takes its place
    // below.
    const { pricing, appointment_id: _, id: __, ...about } = line(booking)
    const service = { id: booking.service_id, name: about.name ?? '', base_price: booking.price }
    const appointment = {
      ...about,
      id: booking.id,
      service: { ...service, recruiter: about.recruiter ?? undefined },
      recruiter_id: booking.provider_id,
      discount_amount: booking.discount,
      total: totalOf(booking),
      currency,
      ...links,
    }
    // The appointment's fields go out twice, at the top level and under `appointment`. `shared` is
    // spread last, so it wins where names coincide.
    return { ...appointment, appointment, ...shared }
  }

  // Two prefixes times two names make four addresses with the same answer.
  for (const base of ['/public/:slug', '/api/public/:slug'])
    for (const name of ['appointment', 'appointment-reschedule'])
      app.get(`${base}/${name}/:id`, (context) => context.json(confirmation(context)))

  function cancel(booking: Booking) {
    if (booking.status !== 'booked') refuse(409, 'This booking can no longer be cancelled.')
    // The attempt is counted at once, because no check further down in this function refuses.
    // Rescheduling has to wait for its clash check before it counts.
    permitSelfService(backend, booking, 'cancel').count()
    // A card gets its money back by itself; what the desk took in cash, only the desk can give back.
    const charges = chargesOf(backend, booking).filter(({ provider }) => provider === 'stripe')
    // Tip and service are refunded one after the other, and the infinite amount means that no
    // limit is set from here.
    for (const bucket of ['tip', 'service'] as const)
      refundFrom(backend, booking, charges, { bucket, cents: Number.POSITIVE_INFINITY })
    // Read again after the refunds, to learn what is left of the payment. With 80 paid before and
    // 20 left, the message announces a refund of 60 and sends the client to the desk for the other
    // 20.
    const kept = bookings.get(booking.id)?.paid ?? 0
    const currency = currencyOf(booking, store.table('companies').get(booking.company_id))
    const owned = booking.client_package_id && store.table('client_packages').get(booking.client_package_id)
    // A booking paid from a package puts one session back instead of money.
    if (owned) store.table('client_packages').update(owned.id, { remaining: owned.remaining + 1 })
    mails.cancelled(bookings.update(booking.id, { status: 'cancelled' }) as Booking)
    // Sentences that do not apply are false or empty and get filtered out, so an unpaid booking
    // without a package yields an empty message.
    const words = [
      owned && 'Your package has its credit back.',
      booking.paid > kept &&
        `We are refunding ${formatMoney(booking.paid - kept, currency)}. Your bank may take a few days.`,
      kept > 0 && `You paid ${formatMoney(kept, currency)} at our front desk: please ask there to have it back.`,
    ]
    return { ok: true, message: words.filter(Boolean).join(' ') }
  }
  app.post('/public/:slug/appointment/:id/cancel', (context) => {
    return context.json(cancel(linked(context)))
  })

  app.post('/public/:slug/appointment/:id/reschedule', async (context) => {
    const booking = linked(context)
    const { date, start_time } = await readJson(context)
    if (booking.status !== 'booked') refuse(409, 'This booking can no longer be moved.')
    // The permit is obtained before the new time is looked at, but counted only after the clash
    // check, so a try at a taken time does not use up one of the client's moves.
    const permit = permitSelfService(backend, booking, 'reschedule')
    const { service_id, provider_id: artist_id, addon_ids } = booking
    // Service, provider and add-ons come from the stored booking; the request decides only date
    // and time, read in the booking's own zone.
    const wanted = wantedFrom({ service_id, artist_id, addon_ids, date, start_time }, zoneOf(booking))
    // The booking's own id is passed along so that it does not clash with itself, as when it moves
    // by a few minutes within its old slot.
    const clash = conflict(wanted, [], booking.id)
    if (clash) refuse(409, clash)
    permit.count()
    // Start, end and busy time are derived together and must be stored together. The token is left
    // alone, so links sent earlier still match.
    const { start, end, busyUntil } = span(wanted)
    mails.moved(
      bookings.update(booking.id, { start: iso(start), end: iso(end), busy_until: iso(busyUntil) }) as Booking,
    )
    return context.json({ ok: true })
  })

  app.get('/public/postservice/verify', (context) => {
    const { appointment_id = '', token, t } = context.req.query()
    const booking = bookings.get(appointment_id)
    const slug = booking && store.table('companies').get(booking.company_id)?.slug
    // The token may arrive as `token` or as `t`, and an empty `token` falls back to `t`. A failed
    // check is an ordinary answer with `ok: false`, not an error status.
    if (!booking || booking.token !== (token || t))
      return context.json({ ok: false, error: 'Expired or invalid link.' })
    return context.json({ ok: true, slug })
  })
}
