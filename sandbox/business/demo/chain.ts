/*
 * Fills the large tenant with departments, services, staff, shifts, slots, leave and visits. The
 * order matters: staff are given the ids of departments and services, and the later steps take the
 * staff list, with visits also looking up the services their provider offers. Values follow from
 * loop indexes, record ids and draws made with them, while dates are counted from the backend's
 * present, so past and coming records lie around the current day.
 */
import type { Backend } from '../../core/backend'
import { chance, pick } from '../../core/chance'
import { dayOf, daysLater, iso, minutes, zoneDay } from '../../core/zoneDay'
import { addBooking, clientFor } from '../bookings'
import { CHAIN_ID } from '../companies'
import { addLeave } from '../schedule'
import { hire, type StaffMember } from '../staff'
import { madeUpPerson } from './names'
import { seedShift } from './schedule'
import { visitStatus } from './visitStatus'

/**
 * Slots are stored here as local clock text and read by the calendar in the company's own time
 * zone, so the two zones must agree.
 */
const ZONE = 'America/Toronto'
const company_id = CHAIN_ID
const PLACES = [
  'Harbor',
  'Lakeside',
  'Midtown',
  'Old Mill',
  'Parkview',
  'Riverside',
  'Union',
  'Uptown',
  'Westgate',
  'York',
]
const TRADES = ['Salon', 'Spa', 'Clinic']
const TREATMENTS = ['Cut', 'Color', 'Facial', 'Massage', 'Manicure', 'Consultation']
const LEVELS = ['Express', 'Classic', 'Signature', 'Deluxe', 'Junior']

const times = <T>(count: number, make: (index: number) => T) => Array.from({ length: count }, (_, index) => make(index))

/** 500 employees in 30 departments with 3,000 assignments, 11,000 shifts a month, 10,000 clients and as many bookings. */
export function seedChain(backend: Backend) {
  const { store } = backend
  const departments = PLACES.flatMap((place) =>
    TRADES.map((trade) =>
      store.table('departments').insert({ company_id, name: `${place} ${trade}`, description: '' }),
    ),
  )
  // Rank and kind set length and price: the signature massage has rank 2 and kind 3, which gives
  // 30 minutes and 40 + 30 + 15 = 85.
  const services = LEVELS.flatMap((level, rank) =>
    TREATMENTS.map((category, kind) =>
      store.table('services').insert({
        company_id,
        name: `${level} ${category.toLowerCase()}`,
        category,
        duration: 30 + (kind % 3) * 15,
        base_price: 40 + rank * 15 + kind * 5,
        description: '',
        booking_mode: 'one_to_one',
        default_capacity: 1,
        allow_packages: false,
        cooling_time: 0,
        is_active: true,
        images: [],
        department_id: null,
      }),
    ),
  )
  // Steps of 5 through the 30 services give six different ones, one of each treatment: for `n` = 0
  // the indexes are 0, 5, 10, 15, 20 and 25. The hire month stays between 1 and 9, which the fixed
  // leading zero needs.
  const staff = times(499, (n) =>
    hire(backend, {
      ...madeUpPerson(n, 'harbor-chain.test'),
      company_id,
      role: 'Therapist',
      department_id: departments[n % departments.length]?.id ?? null,
      hire_date: `20${18 + (n % 7)}-0${1 + (n % 9)}-15`,
      hourly_rate: 20 + (n % 15),
      service_ids: times(6, (k) => services[(n + k * 5) % services.length]?.id ?? 0),
    }),
  )
  seedWork(backend, staff)
  seedLeave(backend, staff)
  seedVisits(backend, staff)
}

function seedWork(backend: Backend, staff: StaffMember[]) {
  const present = backend.now().toMillis()
  const today = dayOf(present, ZONE).date
  for (let offset = -35; offset <= 35; offset++) {
    const day = zoneDay(daysLater(today, offset), ZONE)
    for (const { id } of staff) {
      // Gives everybody two neighbouring days off a week, shifted by id so that they are not the
      // same for all.
      if ((day.weekday + id) % 7 < 2) continue
      const hour = 7 + (id % 6)
      seedShift(
        backend,
        present,
        { company_id, recruiter_id: id, location: '' },
        day,
        day.at(`${hour}:00`),
        day.at(`${hour + 8}:00`),
      )
      // Shifts go back 35 days but slots only 7, and only staff with an even id get any.
      if (offset < -7 || id % 2) continue
      // From 9 this publishes 09:00 to 11:00, 11:00 to 13:00 and 15:00 to 17:00. The calendar
      // joins the first two and leaves a gap of two hours.
      for (const from of [hour, hour + 2, hour + 6]) {
        // The way through `at` and `clock` replaces text such as `7:00`, which would sort after
        // `10:00` where slots are ordered as strings.
        const [start_time, end_time] = [day.clock(day.at(`${from}:00`)), day.clock(day.at(`${from + 2}:00`))]
        backend.store
          .table('availability_slots')
          .insert({ company_id, recruiter_id: id, date: day.date, start_time, end_time })
      }
    }
  }
}

function seedLeave(backend: Backend, staff: StaffMember[]) {
  const today = dayOf(backend.now().toMillis(), ZONE).date
  for (const { id } of staff)
    for (const turn of [0, 1, 2]) {
      // With a draw from 0 up to 1, the turns fall 330 to 221 days ago, 200 to 91 days ago, and
      // from 70 days ago to 39 ahead. They cannot meet, and only the last can still be undecided.
      const offset = Math.floor(chance(id, turn) * 110) - 330 + turn * 130
      const decision = offset > 0 ? {} : ({ status: 'approved', approved_hours: 8, payroll_ready: true } as const)
      const leave_type = pick(['vacation', 'sick', 'personal'], chance(turn, id))
      addLeave(backend, {
        company_id,
        recruiter_id: id,
        leave_type,
        start_date: daysLater(today, offset),
        requested_hours: 8,
        ...decision,
      })
    }
}

function seedVisits(backend: Backend, staff: StaffMember[]) {
  const present = backend.now().toMillis()
  const today = dayOf(present, ZONE).date
  const clients = times(10_000, (n) => {
    // Starts at 500 because the staff used the numbers 0 to 498.
    const { full_name, email, phone } = madeUpPerson(n + 500, 'clients.test')
    return clientFor(backend, {
      company_id,
      full_name,
      email,
      phone,
      created_at: iso(present - minutes(24 * 60 * 400)),
    })
  })
  for (let n = 0; n < 10_000; n++) {
    const provider = staff[n % staff.length] as StaffMember
    const service = backend.store.table('services').get(pick(provider.service_ids, chance(n, 1)))
    // Squaring pulls the draw down, 0.5 to 0.25, so some clients return far more often than
    // others.
    const client = pick(clients, chance(n, 2) ** 2)
    if (!service) continue
    // Runs from 334 days ago to 30 ahead: `n` = 1000 gives 270 - 334, so 64 days ago at 9:00.
    // Clients were created 400 days ago, before their earliest visit.
    const start = zoneDay(daysLater(today, (n % 365) - 334), ZONE).at(`${9 + (n % 8)}:00`)
    const end = start + minutes(service.duration)
    const luck = chance(n, 3)
    const status = visitStatus(luck, end <= present)
    const tip = status === 'completed' && luck < 0.4 ? 10 : 0
    // `created_at` is six days before the visit but capped at the present; a visit 30 days ahead
    // would otherwise be created 24 days from now. `busy_until` can equal `end` because these
    // services have no cooling time.
    addBooking(backend, {
      company_id,
      service_id: service.id,
      provider_id: provider.id,
      account_id: null,
      client_name: client.full_name,
      client_email: client.email,
      start: iso(start),
      end: iso(end),
      busy_until: iso(end),
      status,
      payment_status: status === 'completed' ? 'paid' : 'unpaid',
      price: service.base_price,
      tip,
      paid: status === 'completed' ? service.base_price + tip : 0,
      token: `demo-chain-${n}`,
      created_at: iso(Math.min(present, start - minutes(24 * 60 * 6))),
    })
  }
}
