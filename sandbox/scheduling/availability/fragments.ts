// Bookings stand in their own table, so a calendar's picture of a day is worked out: what is taken, and what is left.
import type { StoredService } from '../../booking/data'
import type { Booking } from '../../business/bookings'
import type { AvailabilitySlot } from '../../business/schedule'
import type { StaffRequest } from '../../business/staffRoutes'
import { groupBy } from '../../core/lists'
import { dayOf, iso, type ZoneDay, zoneDay } from '../../core/zoneDay'

type Tenant = Pick<StaffRequest, 'rows' | 'company' | 'add' | 'change'>

export interface WallTimes {
  recruiter_id: number
  date: string
  start_time: string
  end_time: string
}

/** The bookings that begin together: one, or a class. */
export interface Reservation extends WallTimes {
  bookings: [Booking, ...Booking[]]
}

/** A stored slot with what nothing has taken of it. A class with a booking is listed as that booking. */
export interface OpenSlot {
  slot: AvailabilitySlot
  free?: WallTimes
}

const dayKey = ({ recruiter_id, date }: WallTimes) => `${recruiter_id} ${date}`

export const overlaps = (a: WallTimes, b: WallTimes) => a.start_time < b.end_time && b.start_time < a.end_time

function reservations({ rows, company }: Tenant, employeeId: number | undefined, from: string): Reservation[] {
  const since = iso(zoneDay(from, company.timezone).start)
  const standing = rows(
    'bookings',
    ({ provider_id, status, start }) =>
      status !== 'cancelled' && start >= since && (!employeeId || provider_id === employeeId),
  )
  // Finding an instant's day is slow, and many bookings begin at the same one.
  const days = new Map<string, ZoneDay>()
  return [...groupBy(standing, ({ provider_id, start }) => `${provider_id} ${start}`).values()].map((group) => {
    const bookings = group as Reservation['bookings']
    const { provider_id, start, end } = bookings[0]
    const day = days.get(start) ?? dayOf(Date.parse(start), company.timezone)
    days.set(start, day)
    const [start_time, end_time] = [day.clock(Date.parse(start)), day.clock(Date.parse(end))]
    return { recruiter_id: provider_id, date: day.date, start_time, end_time, bookings }
  })
}

export const without = <Times extends WallTimes>(part: Times, taken: WallTimes): Times[] =>
  overlaps(part, taken)
    ? [
        { ...part, end_time: taken.start_time },
        { ...part, start_time: taken.end_time },
      ].filter(({ start_time, end_time }) => start_time < end_time)
    : [part]

interface Extent {
  /** Everybody's without it. */
  employeeId?: number
  from: string
  to?: string
}

/** The time of a range of days: clients' `reserved` times, the slots `held` by meetings and interviews, and the `open` ones. */
export function fragments(tenant: Tenant, { employeeId, from, to = '9999' }: Extent) {
  const slots = tenant.rows(
    'availability_slots',
    ({ recruiter_id, date }) => (!employeeId || recruiter_id === employeeId) && date >= from && date <= to,
  )
  const reserved = reservations(tenant, employeeId, from).filter(({ date }) => date <= to)
  const held = slots.filter(({ booked }) => booked)
  const withCooling = (one: Reservation) => ({
    ...one,
    end_time: zoneDay(one.date, tenant.company.timezone).clock(Date.parse(one.bookings[0].busy_until)),
  })
  const takenOn = groupBy<WallTimes, string>([...reserved.map(withCooling), ...held], dayKey)

  /** A slot that is booked in between is stored as several from then on: each free part can be shortened or closed alone. */
  function opened(slot: AvailabilitySlot): OpenSlot[] {
    const { recruiter_id, date, start_time, end_time } = slot
    const whole: WallTimes = { recruiter_id, date, start_time, end_time }
    const taken = takenOn.get(dayKey(slot)) ?? []
    if (slot.mode === 'group')
      return [{ slot, free: taken.some((one) => one.start_time === start_time) ? undefined : whole }]
    const parts = taken.reduce((left, one) => left.flatMap((part) => without(part, one)), [whole])
    const [free, next] = parts
    if (!next) return [{ slot, free }]
    const { start_time: cut } = next
    const rest = tenant.add('availability_slots', { ...slot, start_time: cut })
    return [{ slot: tenant.change('availability_slots', slot.id, { end_time: cut }), free }, ...opened(rest)]
  }
  return { reserved, held, open: slots.filter(({ booked }) => !booked).flatMap(opened) }
}

export const fragmentsOfDay = (tenant: Tenant, employeeId: number, date: string) =>
  fragments(tenant, { employeeId, from: date, to: date })

/** The free time as calendars list it. */
export const freeEntries = (open: OpenSlot[], services: Map<number, StoredService>) =>
  open.flatMap(({ slot: { id, service_id, mode }, free }) => {
    if (!free) return []
    const service = services.get(service_id ?? 0)
    const capacity = service?.default_capacity
    return {
      ...free,
      id: `avail-${id}`,
      availability_id: id,
      booked: false,
      ...(service && { service_name: service.name }),
      ...(mode === 'group' && { mode, capacity, booked_count: 0, seats_left: capacity }),
    }
  })
