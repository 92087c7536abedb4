import { addBooking } from '../../business/bookings'
import { SUNRISE_ID } from '../../business/companies'
import { madeUpPerson } from '../../business/demo/names'
import { firstDayAway, weeklyHours } from '../../business/demo/sunriseTeam'
import type { StaffMember } from '../../business/staff'
import { isProvider } from '../../business/staff'
import type { Backend } from '../../core/backend'
import { chance, pick } from '../../core/chance'
import { dayOf, daysLater, iso, minutes, zoneDay } from '../../core/zoneDay'
import type { StoredService } from '../data'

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

/** Regulars come all year; beside them a crowd of whom some have stopped coming and some are new. */
function clientOf(share: number, daysAgo: number, luck: number) {
  const name = pick(CLIENTS, share)
  if (luck < 0.2)
    return { client_name: name, client_email: `${name.split(' ')[0]?.toLowerCase().replace('é', 'e')}@clients.test` }
  const { full_name, email } = madeUpPerson(
    Math.floor(((luck - 0.2) / 0.8) ** 1.5 * 420 + (365 - daysAgo) * 0.6),
    'clients.test',
  )
  return { client_name: full_name, client_email: email }
}

/** The appointments of the days between two offsets from today; the further ahead a day lies, the emptier it still is. */
export function seedBookings(backend: Backend, firstDay: number, lastDay: number) {
  const { store, now } = backend
  const services = store.table('services').list(({ company_id }) => company_id === SUNRISE_ID)
  const present = now().toMillis()
  const today = dayOf(present, 'America/Toronto')

  const insert = (provider: StaffMember, service: StoredService, start: number, share: number) => {
    const end = start + minutes(service.duration)
    const isPast = end < present
    const status = share > 0.94 ? 'cancelled' : !isPast ? 'booked' : share > 0.91 ? 'no_show' : 'completed'
    const isPaid = service.base_price > 0 && (status === 'completed' || (status === 'booked' && share > 0.3))
    const tip = isPaid && share > 0.6 ? Math.round(service.base_price * 0.15) : 0
    addBooking(backend, {
      company_id: SUNRISE_ID,
      service_id: service.id,
      provider_id: provider.id,
      account_id: null,
      ...clientOf(share, (present - start) / minutes(24 * 60), chance(start / minutes(1), Math.floor(share * 1e6))),
      start: iso(start),
      end: iso(end),
      busy_until: iso(end + minutes(service.cooling_time ?? 0)),
      status,
      payment_status: isPaid ? 'paid' : 'unpaid',
      price: service.base_price,
      tip,
      paid: isPaid ? service.base_price + tip : 0,
      token: `demo-${provider.id}-${start / minutes(1)}-${Math.floor(share * 1e6)}`,
      created_at: iso(Math.min(start, present) - minutes(24 * 60 * (3 + Math.floor(share * 20)))),
    })
  }

  for (const provider of store
    .table('staff')
    .list((member) => member.company_id === SUNRISE_ID && isProvider(member))) {
    const offered = services.filter(({ id }) => provider.service_ids.includes(id))
    const single = offered.filter(({ class_times }) => !class_times)
    for (let offset = firstDay; offset <= lastDay; offset++) {
      const day = zoneDay(daysLater(today.date, offset), today.zone)
      if (offset >= firstDayAway(provider.id) && offset < firstDayAway(provider.id) + 3) continue
      const fill = offset < -30 ? 0.3 + 0.45 * (1 + (offset + 30) / 335) ** 3 : offset <= 0 ? 0.75 : 0.5 - offset / 80
      const place = [provider.id, day.start / minutes(60)]

      for (const lesson of offered)
        for (const time of lesson.class_times?.[day.weekday] ?? []) {
          const taken = Math.round(lesson.default_capacity * fill * chance(...place, lesson.id) * 0.8)
          for (let seat = 0; seat < taken; seat++)
            insert(provider, lesson, day.at(time), chance(...place, lesson.id, seat))
        }

      if (!single.length) continue
      for (const [from, until] of weeklyHours.get(provider.id)?.[day.weekday] ?? []) {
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
