/*
 * Fills the studio's calendar with made-up guests' visits for a range of days. For each provider
 * and day it works out how full the day should be, then takes seats in classes and lays single
 * appointments into the working hours. Each visit carries a share between 0 and 1, and insertVisit
 * derives status, payment, tip, client and booking date from it. Instants are in milliseconds
 * throughout, and chance is fed with ids and times.
 */
import { addBooking } from '../../business/bookings'
import { SUNRISE_ID } from '../../business/companies'
import { madeUpPerson } from '../../business/demo/names'
import { firstDayAway, weeklyHours } from '../../business/demo/sunriseTeam'
import { visitStatus } from '../../business/demo/visitStatus'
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
  // Luck below 0.2 gives one of the fixed regulars, chosen by share.
  const name = pick(CLIENTS, share)
  if (luck < 0.2)
    return { client_name: name, client_email: `${name.split(' ')[0]?.toLowerCase().replace('é', 'e')}@clients.test` }
  // The number picks a person from a window 420 wide that moves on by 0.6 a day. A year ago it
  // covers 0 to 419, today 219 to 638, so low numbers drop out and new ones appear. The power of
  // 1.5 makes the lower end of the window come up more often.
  const { full_name, email } = madeUpPerson(
    Math.floor(((luck - 0.2) / 0.8) ** 1.5 * 420 + (365 - daysAgo) * 0.6),
    'clients.test',
  )
  return { client_name: full_name, client_email: email }
}

interface Visit {
  service: StoredService
  start: number
  /** Where it stands among all visits, from 0 to 1: it decides on the client, the tip and so on. */
  share: number
}

type Day = ReturnType<typeof zoneDay>

/** The part of a day that is booked; the further ahead it lies, the emptier it still is. */
function fillOf(offset: number) {
  // Grows from 0.3 a year ago to nearly 0.75 at 31 days ago, where the next line takes over. Ahead
  // of today it falls, to 0.4 after 8 days and to 0 after 40; beyond that it is negative, and
  // nothing gets booked.
  if (offset < -30) return 0.3 + 0.45 * (1 + (offset + 30) / 335) ** 3
  return offset <= 0 ? 0.75 : 0.5 - offset / 80
}

const seatsTaken = (lessons: StoredService[], day: Day, fill: number, place: number[]): Visit[] =>
  lessons.flatMap((service) =>
    (service.class_times?.[day.weekday] ?? []).flatMap((time) => {
      // A class for 10 at a fill of 0.75 and a chance of 0.5 gets 3 guests. The factor 0.8 keeps
      // classes from filling up entirely.
      const length = Math.round(service.default_capacity * fill * chance(...place, service.id) * 0.8)
      return Array.from({ length }, (_, seat) => ({
        service,
        start: day.at(time),
        share: chance(...place, service.id, seat),
      }))
    }),
  )

/** Appointments one after another, with gaps between them. */
function appointmentsBetween(
  opening: number,
  closing: number,
  services: StoredService[],
  fill: number,
  place: number[],
) {
  const visits: Visit[] = []
  let start = opening
  while (start < closing) {
    const share = chance(...place, start / minutes(15))
    // The same numbers as for share, in another order, so that the choice of service is not tied
    // to whether the time is taken.
    const service = pick(services, chance(start / minutes(15), ...place))
    // Includes the pause after the treatment: 45 minutes and 10 of cooling make 55, and the next
    // start is 60 minutes on.
    const length = service.duration + (service.cooling_time ?? 0)
    // A visit that would run past closing is dropped, and the time passes as an hour's gap.
    const isTaken = share < fill && start + minutes(length) <= closing
    // Taken visits all have a share below fill, so dividing stretches them over 0 to 1 again: 0.2
    // at a fill of 0.5 becomes 0.4. Otherwise the thresholds in insertVisit would rarely be
    // reached on quiet days.
    if (isTaken) visits.push({ service, start, share: share / fill })
    // The next one begins on the half hour again.
    start += minutes(isTaken ? Math.ceil(length / 30) * 30 : 60)
  }
  return visits
}

function insertVisit(backend: Backend, provider_id: number, { service, start, share }: Visit) {
  const present = backend.now().toMillis()
  const end = start + minutes(service.duration)
  const status = visitStatus(share, end < present)
  // Free services stay unpaid. Of the visits that are still booked, those with a share up to 0.3
  // have not been paid yet.
  const isPaid = service.base_price > 0 && (status === 'completed' || (status === 'booked' && share > 0.3))
  // A service at 100 with a share of 0.7 brings a tip of 15.
  const tip = isPaid && share > 0.6 ? Math.round(service.base_price * 0.15) : 0
  // The client sees the end of the treatment, while busy_until adds the cooling time for the
  // provider. Booking took place 3 to 22 days before the start, or before today if the visit is
  // still ahead: a share of 0.5 gives 13 days.
  addBooking(backend, {
    company_id: SUNRISE_ID,
    service_id: service.id,
    provider_id,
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
    token: `demo-${provider_id}-${start / minutes(1)}-${Math.floor(share * 1e6)}`,
    created_at: iso(Math.min(start, present) - minutes(24 * 60 * (3 + Math.floor(share * 20)))),
  })
}

/** The visits of the days between two offsets from today. */
export function seedBookings(backend: Backend, firstDay: number, lastDay: number) {
  const { store, now } = backend
  const services = store.table('services').list(({ company_id }) => company_id === SUNRISE_ID)
  const today = dayOf(now().toMillis(), 'America/Toronto')

  function visitsOf({ id, service_ids }: StaffMember, offset: number): Visit[] {
    const day = zoneDay(daysLater(today.date, offset), today.zone)
    const fill = fillOf(offset)
    // Provider and day together, so that two providers, or two days of one, draw different
    // numbers.
    const place = [id, day.start / minutes(60)]
    const offered = services.filter((service) => service_ids.includes(service.id))
    const single = offered.filter(({ class_times }) => !class_times)
    // Someone who gives classes alone gets no hours here, which also keeps pick from being handed
    // an empty list.
    const hours = single.length ? (weeklyHours.get(id)?.[day.weekday] ?? []) : []
    return [
      ...seatsTaken(offered, day, fill, place),
      ...hours.flatMap(([from, until]) => appointmentsBetween(day.at(from), day.at(until), single, fill, place)),
    ]
  }

  for (const provider of store.table('staff').list((one) => one.company_id === SUNRISE_ID && isProvider(one))) {
    // Three days in a row stay empty for each provider: with 10 as the first, offsets 10, 11 and
    // 12. Both ends of the range given to seedBookings are included.
    const away = firstDayAway(provider.id)
    for (let offset = firstDay; offset <= lastDay; offset++)
      if (offset < away || offset >= away + 3)
        for (const visit of visitsOf(provider, offset)) insertVisit(backend, provider.id, visit)
  }
}
