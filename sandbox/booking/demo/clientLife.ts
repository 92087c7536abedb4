/*
 * Gives the demo client a history that looks recent whenever it is seeded, as its dates are
 * counted from today. Without that client's account it does nothing. The services, staff and open
 * slots have to exist already, because prices, lengths and the next free time are read from them.
 * The bookings come before the mails, which are written about them.
 */
import { addBooking } from '../../business/bookings'
import { calendar } from '../../business/calendar'
import { SUNRISE_ID } from '../../business/companies'
import type { Backend } from '../../core/backend'
import { dayOf, daysLater, iso, minutes, zoneDay } from '../../core/zoneDay'
import { bookingMails } from '../mails'

/** What the demo client has done so far: visits, packages and one parcel. */
export function seedClientLife(backend: Backend) {
  const { store, now } = backend
  const client = store.table('accounts').find(({ email }) => email === 'client@demo.test')
  if (!client) return
  const account_id = client.id
  const names = { client_name: `${client.first_name} ${client.last_name}`, client_email: client.email }
  const today = dayOf(now().toMillis(), 'America/Toronto')
  // A wall clock time in Toronto, so many days from today; negative days lie in the past.
  const at = (days: number, time: string) => iso(zoneDay(daysLater(today.date, days), today.zone).at(time))
  const { openTimes } = calendar(backend)

  // Length and price come from the service: a cut at 08:00 lasts 60 minutes, ends at 09:00 and
  // costs 68. A past visit is completed and paid in full, a coming one booked and unpaid. The
  // token holds the service and past or next, so a second past visit for the same service would
  // get the same token.
  const add = (service_id: number, provider_id: number, start: string, isPast: boolean) => {
    const service = store.table('services').get(service_id)
    const end = iso(Date.parse(start) + minutes(service?.duration ?? 0))
    const price = service?.base_price ?? 0
    return addBooking(backend, {
      company_id: SUNRISE_ID,
      account_id,
      ...names,
      service_id,
      provider_id,
      start,
      end,
      busy_until: end,
      status: isPast ? 'completed' : 'booked',
      payment_status: isPast ? 'paid' : 'unpaid',
      price,
      paid: isPast ? price : 0,
      token: `demo-clara-${service_id}-${isPast ? 'past' : 'next'}`,
      created_at: at(-9, '12:00'),
    })
  }

  const lastVisit = add(1, 5, at(-2, '08:00'), true)
  add(10, 2, at(-23, '08:30'), true)
  const massage = store.table('services').list(({ id }) => id === 10)
  const elias = store.table('staff').get(2)
  // Takes the first opening in the list that starts more than 72 hours after the beginning of
  // today. An entry without a start parses to NaN, which fails the comparison and is passed over.
  const next =
    elias &&
    openTimes(massage, elias).find(({ start_utc }) => Date.parse(start_utc ?? '') > today.start + minutes(3 * 24 * 60))
  const nextVisit = next?.start_utc && add(10, 2, next.start_utc, false)

  const owned = (package_id: number, remaining: number, days: number) =>
    store.table('client_packages').insert({
      company_id: SUNRISE_ID,
      account_id,
      package_id,
      remaining,
      expires_at: at(days, '12:00'),
    })
  // Seven of the ten sessions of Early birds are left. The package below still has one of three
  // but ended twelve days ago, which shows an expired one.
  owned(1, 7, 120)
  owned(4, 1, -12)

  // The unit price is in dollars, the totals in cents: 2 × 24 is 4800, and with 1250 and 787 that
  // makes 6837. Change them together.
  store.table('product_orders').insert({
    company_id: SUNRISE_ID,
    account_id,
    ...names,
    status: 'fulfilled',
    payment_status: 'paid',
    session_id: 'demo-order',
    items: [{ product_id: 1, name: 'Everyday shampoo', quantity: 2, unit_price: 24 }],
    shipping_cents: 1250,
    tax_cents: 787,
    total_cents: 6837,
    currency: 'CAD',
    delivery_method: 'shipping',
    shipping: {
      name: names.client_name,
      address1: '12 Maple Street',
      city: 'Toronto',
      region: 'ON',
      postal_code: 'M5V 2T6',
      country: 'CA',
    },
    created_at: at(-20, '12:00'),
  })

  const mails = bookingMails(backend)
  mails.visited(lastVisit)
  // Without a free time there is no coming visit to confirm or to remind of.
  if (!nextVisit) return
  mails.confirmed([nextVisit])
  mails.reminded(nextVisit)
}
