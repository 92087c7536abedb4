/*
 * Writes and sends the mails that follow a booking or an order: confirmation, reminder, change,
 * cancellation, the request for a review, and what was bought. The returned methods assemble text
 * and links from the small helpers above them and pass the result to the outbox. Names of
 * companies, services and staff are looked up in the store at the moment of sending, so a mail
 * shows their current values. Links carry the booking's token, which lets the client open the
 * pages without signing in.
 */
import { DateTime } from 'luxon'
import { type Booking, currencyOf } from '../business/bookings'
import type { Backend } from '../core/backend'
import type { Mail } from '../core/outbox'
import type { OfTenant } from '../core/store'
import { canChargeCards } from '../services/connect/accounts'
import { clientMeetingLink, settingsOf } from '../settings/data'
import { reviewMail } from '../settings/reviewMail'
import type { StoredOrder } from './data'

/** The e-mails of the booking road, with links that open the tenant's pages. */
export function bookingMails(backend: Backend) {
  const { store, outbox, appOrigin } = backend
  const companyOf = ({ company_id }: OfTenant) => store.table('companies').get(company_id)

  /** The address of a page that knows the booking by its link token. */
  const link = (booking: Booking, page: string, site = `${appOrigin}/${companyOf(booking)?.slug}`) =>
    `${site}/${page}/${booking.id}?token=${encodeURIComponent(booking.token)}`

  // Same address as link, with the token under the name pi, which the payment-link route reads.
  // Only the first 'token=' is replaced, and that is the parameter's name.
  const payLink = (booking: Booking, site?: string) => link(booking, 'pay', site).replace('token=', 'pi=')

  // Shows the start in the company's time zone, with the zone's name in brackets so that clients
  // elsewhere are not misled. UTC is used if the company is not found.
  function when(booking: Booking): string {
    const zone = companyOf(booking)?.timezone ?? 'UTC'
    return DateTime.fromISO(booking.start, { zone }).setLocale('en').toFormat("cccc, d LLLL yyyy, h:mm a '('z')'")
  }
  const serviceName = ({ service_id }: Booking) => store.table('services').get(service_id)?.name ?? ''

  function describe(booking: Booking): string {
    const provider = store.table('staff').get(booking.provider_id)?.full_name
    return `${serviceName(booking)} with ${provider}\n${when(booking)}`
  }

  const send = (booking: Booking, subject: string, text: string, links: Mail['links']) =>
    outbox.send({ to: booking.client_email, subject: `${companyOf(booking)?.name}: ${subject}`, text, links })

  // Gives one link if the company includes video in its mails and the booking has a meeting link,
  // otherwise an empty list, so that callers can spread the result without a check.
  function videoLinks(booking: Booking): Mail['links'] {
    const href = settingsOf(backend, booking.company_id).video.include_in_emails && clientMeetingLink(backend, booking)
    return href ? [{ label: 'Join by video', href }] : []
  }

  const changes = (booking: Booking) => [
    { label: 'See your booking', href: link(booking, 'booking-confirmation') },
    { label: 'Choose another time', href: link(booking, 'appointment-reschedule') },
    { label: 'Cancel', href: link(booking, 'cancel-booking') },
    ...videoLinks(booking),
  ]

  const goodsOf = ({ id }: StoredOrder) => store.table('digital_goods').list(({ order_id }) => order_id === id)

  /** What guests need besides the links; clients with an account read it there. */
  const accessNotes = (order: StoredOrder) =>
    goodsOf(order).flatMap(({ title, access_instructions, access_code }) => {
      // Empty parts are dropped before joining. A good titled Guide with just the code AB12 gives
      // 'Guide: Access code: AB12'; one with neither part gives no line at all.
      const words = [access_instructions, access_code && `Access code: ${access_code}`].filter(Boolean)
      return words.length && !order.account_id ? [`${title}: ${words.join(' ')}`] : []
    })

  /** Clients with an account find their downloads there, also when a link is over. */
  function downloads(order: StoredOrder): Mail['links'] {
    const goods = goodsOf(order)
    const page = `${appOrigin}/${companyOf(order)?.slug}?page=my-bookings#bookings`
    // An account gets a single link to its own page however many goods were bought, and none if
    // there were no goods. Guests get one link for each good that has an address.
    if (order.account_id) return goods.length ? [{ label: 'Your download is under "Orders"', href: page }] : []
    return goods.flatMap(({ title, link: href }) => (href ? [{ label: `Download ${title}`, href }] : []))
  }

  return {
    link,
    payLink,

    // Sends one mail per booking, even when several were made together, because the links and the
    // payment belong to a single booking.
    confirmed(bookings: Booking[]) {
      for (const booking of bookings) {
        // A free booking may also be stored as 'unpaid', as the provider meetings are, so the
        // price is checked too. Otherwise its mail would ask for a payment of nothing.
        const isUnpaid = booking.payment_status === 'unpaid' && booking.price > 0
        const isPayable = isUnpaid && canChargeCards(backend, booking.company_id)
        const pay = { label: 'Pay now', href: payLink(booking) }
        send(booking, 'your booking', describe(booking), [...changes(booking), ...(isPayable ? [pay] : [])])
      }
    },
    /** The short links name no tenant; the back end knows it by the token. */
    reminded(booking: Booking) {
      const short = (action: string) =>
        `${appOrigin}/client/${action}?appt=${booking.id}&token=${encodeURIComponent(booking.token)}`
      send(booking, 'see you soon', describe(booking), [
        { label: 'Choose another time', href: short('reschedule') },
        { label: 'Cancel', href: short('cancel') },
      ])
    },
    moved: (booking: Booking) => send(booking, 'your new time', describe(booking), changes(booking)),
    // No links here: there is nothing left to move, cancel or join.
    cancelled: (booking: Booking) => send(booking, 'your booking is cancelled', describe(booking), []),
    visited(booking: Booking) {
      const company = companyOf(booking)
      // The company's review settings shape this mail, so it is not built with send. The
      // placeholders supply the values for the company's own wording, and standard carries a ready
      // subject and text. Only the first word of the client's name is passed as client_first.
      const mail = reviewMail(settingsOf(backend, booking.company_id).reviews, {
        placeholders: {
          client_first: booking.client_name.split(' ')[0] ?? '',
          service_name: serviceName(booking),
          date_local: when(booking),
          review_link: link(booking, 'review'),
          tip_link: link(booking, 'tip'),
        },
        currency: currencyOf(booking, company) ?? 'USD',
        standard: { subject: `${company?.name}: how was your visit?`, text: describe(booking) },
      })
      outbox.send({ to: booking.client_email, ...mail })
    },

    // Asks for just three fields, so a caller can use it without having a whole stored order.
    packagesSold({ company_id, client_email: to, items }: Pick<StoredOrder, 'company_id' | 'client_email' | 'items'>) {
      const company = store.table('companies').get(company_id)
      const text = items.map(({ name, quantity }) => `${quantity} × ${name}`).join('\n')
      const links = [{ label: 'Sign in to use your sessions', href: `${appOrigin}/login?site=${company?.slug}` }]
      outbox.send({ to, subject: `${company?.name}: your package`, text, links })
    },

    ordered(order: StoredOrder) {
      const lines = order.items.map(({ name, quantity }) => `${quantity} × ${name}`)
      const subject = `${companyOf(order)?.name}: your order #${order.id}`
      // The access notes follow the list of items; for a client with an account they are empty,
      // and the link from downloads leads to the orders instead.
      const text = [...lines, ...accessNotes(order)].join('\n')
      outbox.send({ to: order.client_email, subject, text, links: downloads(order) })
    },
  }
}
