import type { Backend } from '../../core/backend'
import { SUNRISE_ID } from '../../sign_in/data'
import type { Booking, Provider, StoredService } from '../data'
import { dayOf, daysLater, iso, minutes, zoneDay } from '../zoneDay'

const CLIENTS = [
  'Hannah Weiss',
  'Marcus Dube',
  'Leila Karimi',
  'Owen Price',
  'Beatriz Sousa',
  'Noah Tremblay',
  'Ines Duarte',
  'Samuel Boateng',
  'Yuki Mori',
  'Clémence Roy',
  'Tariq Aziz',
  'Greta Lund',
  'Paolo Ricci',
  'Ada Nowak',
  'Kofi Mensah',
  'Mei Chen',
]

/** A number from 0 to 1 that follows from its place, so that every start shows the same bookings. */
function chance(...place: number[]): number {
  const mixed = place.reduce((seed, part) => Math.imul(seed ^ part, 0x9e3779b1) ^ (seed >>> 13), 0x51ed270b)
  return ((mixed ^ (mixed >>> 15)) >>> 0) / 4294967296
}

const pick = <T>(list: readonly T[], share: number) => list[Math.floor(share * list.length)] as T

/** A month of appointments either side of today; the further ahead a day lies, the emptier it still is. */
export function seedBookings({ store, now }: Backend) {
  const bookings = store.table('bookings')
  const services = store.table('services').list(({ company_id }) => company_id === SUNRISE_ID)
  const present = now().toMillis()
  const today = dayOf(present, 'America/Toronto')

  const insert = (provider: Provider, service: StoredService, start: number, share: number) => {
    const end = start + minutes(service.duration)
    const name = pick(CLIENTS, share)
    const isPast = end < present
    const status = share > 0.94 ? 'cancelled' : isPast ? 'completed' : 'booked'
    const isPaid = status !== 'cancelled' && service.base_price > 0 && (isPast || share > 0.3)
    const booking: Omit<Booking, 'id'> = {
      company_id: SUNRISE_ID,
      service_id: service.id,
      provider_id: provider.id,
      account_id: null,
      client_name: name,
      client_email: `${name.split(' ')[0]?.toLowerCase().replace('é', 'e')}@clients.test`,
      start: iso(start),
      end: iso(end),
      busy_until: iso(end + minutes(service.cooling_time ?? 0)),
      status,
      payment_status: isPaid ? 'paid' : 'unpaid',
      client_package_id: null,
      addon_ids: [],
      coupon_code: null,
      price: service.base_price,
      discount: 0,
      tip: isPaid && share > 0.6 ? Math.round(service.base_price * 0.15) : 0,
      paid: isPaid ? service.base_price : 0,
      token: `demo-${provider.id}-${start / minutes(1)}-${Math.floor(share * 1e6)}`,
      group: null,
      created_at: iso(start - minutes(24 * 60 * (3 + Math.floor(share * 20)))),
    }
    bookings.insert(booking)
  }

  for (const provider of store.table('providers').list(({ company_id }) => company_id === SUNRISE_ID)) {
    const offered = services.filter(({ id }) => provider.service_ids.includes(id))
    const single = offered.filter(({ class_times }) => !class_times)
    for (let offset = -30; offset <= 30; offset++) {
      const day = zoneDay(daysLater(today.date, offset), today.zone)
      if (provider.days_off.includes(day.date)) continue
      const fill = offset <= 0 ? 0.75 : 0.5 - offset / 80
      const place = [provider.id, day.start / minutes(60)]

      for (const lesson of offered)
        for (const time of lesson.class_times?.[day.weekday] ?? []) {
          const taken = Math.round(lesson.default_capacity * fill * chance(...place, lesson.id) * 0.8)
          for (let seat = 0; seat < taken; seat++)
            insert(provider, lesson, day.at(time), chance(...place, lesson.id, seat))
        }

      if (!single.length) continue
      for (const [from, until] of provider.hours[day.weekday] ?? []) {
        const closing = day.at(until)
        let start = day.at(from)
        while (start < closing) {
          const share = chance(...place, start / minutes(15))
          const service = pick(single, chance(start / minutes(15), ...place))
          const length = service.duration + (service.cooling_time ?? 0)
          const isTaken = share < fill && start + minutes(length) <= closing
          if (isTaken) insert(provider, service, start, share / fill)
          // The next one begins on the half hour again.
          start += minutes(isTaken ? Math.ceil(length / 30) * 30 : 60)
        }
      }
    }
  }
}
