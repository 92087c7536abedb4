/*
 * Gives one client a history of bookings and packages. Past visits are placed by counting days
 * back from today in Toronto, while the two coming ones take the first open time that the calendar
 * offers after a given day. Both ways end in the inner function add, which derives end, price and
 * payment from the service and lets the caller override any field. Packages are inserted last,
 * after the visits have looked up the one they draw on.
 */
import type { Booking } from '../../../business/bookings'
import { addBooking } from '../../../business/bookings'
import { calendar } from '../../../business/calendar'
import { type Account, SUNRISE_ID } from '../../../business/companies'
import type { Backend } from '../../../core/backend'
import { dayOf, daysLater, iso, minutes, zoneDay } from '../../../core/zoneDay'

/**
 * These numbers are row ids in the services table, and those on the next line are ids in staff, so
 * they depend on the order in which both tables are seeded.
 */
const [CUT, COLOUR, COLOUR_TALK, FACIAL, PILATES] = [1, 3, 7, 8, 12]
const [MAYA, SOFIA, AMIRA, JUN, PRIYA] = [1, 3, 4, 5, 6]

/** Visits of every kind: paid, from a package, cancelled, refunded, and two that are still to come. */
export function seedVisits(backend: Backend, client: Account) {
  const { store, now } = backend
  const today = dayOf(now().toMillis(), 'America/Toronto')
  // Counts calendar days in the zone of today, so the time on the clock stays as given across a
  // change to summer time. A negative number of days lies ahead.
  const ago = (days: number, time: string) => iso(zoneDay(daysLater(today.date, -days), today.zone).at(time))
  const serviceOf = (id: number) => store.table('services').get(id)

  function add(service_id: number, provider_id: number, start: string, more: Partial<Booking> = {}) {
    const service = serviceOf(service_id)
    // An unknown service does not stop the seed: it gives a visit of no length that costs nothing.
    const end = iso(Date.parse(start) + minutes(service?.duration ?? 0))
    const price = more.client_package_id ? 0 : (service?.base_price ?? 0)
    // The fields in more are spread last and win over the defaults. A visit still to come is
    // created now at the latest: one that starts in 17 days would otherwise be dated 8 days ahead.
    addBooking(backend, {
      company_id: SUNRISE_ID,
      account_id: client.id,
      client_name: `${client.first_name} ${client.last_name}`,
      client_email: client.email,
      service_id,
      provider_id,
      start,
      end,
      busy_until: end,
      status: 'completed',
      payment_status: more.client_package_id ? 'covered_by_package' : 'paid',
      price,
      paid: price + (more.tip ?? 0),
      token: `demo-clara-${service_id}-${start}`,
      created_at: iso(Math.min(backend.now().toMillis(), Date.parse(start) - minutes(9 * 24 * 60))),
      ...more,
    })
  }

  // Null when the client has no package yet. The two visits that name it then fall back to the
  // full price and count as paid.
  const pack = store.table('client_packages').find(({ account_id }) => account_id === client.id)?.id ?? null
  add(FACIAL, AMIRA, ago(6, '17:00'), { tip: 14 })
  add(PILATES, PRIYA, ago(11, '07:00'), { client_package_id: pack })
  add(PILATES, PRIYA, ago(18, '07:00'), { client_package_id: pack })
  add(FACIAL, AMIRA, ago(34, '12:00'), { status: 'cancelled', payment_status: 'refunded', paid: 0 })
  // The amount paid is written out because the default is price plus tip and knows nothing of the
  // discount.
  add(COLOUR, SOFIA, ago(47, '10:00'), { tip: 20, discount: 14.5, coupon_code: 'SUNRISE10', paid: 150.5 })
  add(CUT, JUN, ago(76, '16:30'), { status: 'cancelled', payment_status: 'unpaid', paid: 0 })
  add(CUT, JUN, ago(90, '16:30'))
  add(CUT, SOFIA, ago(140, '09:00'), { tip: 10 })

  const { openTimes } = calendar(backend)
  function ahead(service_id: number, provider_id: number, days: number, more: Partial<Booking>) {
    const provider = store.table('staff').get(provider_id)
    const from = today.start + minutes(days * 24 * 60)
    const services = store.table('services').list(({ id }) => id === service_id)
    // A time without start_utc parses to NaN, which is never greater than from, so it is passed
    // over.
    const free = provider && openTimes(services, provider).find(({ start_utc }) => Date.parse(start_utc ?? '') > from)
    // Without a provider or an open time the visit is silently left out.
    if (free?.start_utc) add(service_id, provider_id, free.start_utc, { status: 'booked', ...more })
  }
  ahead(COLOUR_TALK, MAYA, 17, { payment_status: 'unpaid' })
  ahead(COLOUR, SOFIA, 24, { payment_status: 'deposit_paid', paid: 43.5 })

  // Here days count forward, the opposite of ago: -40 becomes ago(40), a package that ran out 40
  // days back with 2 credits left. Null means that it does not expire.
  const owned = (package_id: number, remaining: number, days: number | null) =>
    store.table('client_packages').insert({
      company_id: SUNRISE_ID,
      account_id: client.id,
      package_id,
      remaining,
      expires_at: days === null ? null : ago(-days, '12:00'),
    })
  owned(3, 0, null)
  owned(2, 2, -40)
}
