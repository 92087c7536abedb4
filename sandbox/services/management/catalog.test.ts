/*
 * Drives the whole sandbox through its HTTP interface, as a manager who edits services, packages
 * and opening hours and as a visitor who books on the public site. Each test opens its own desk,
 * so no rows pass from one test to another. Within a test the order of calls matters, because each
 * expectation reads the state that the earlier requests left. The store is touched directly only
 * for what the tests take a shortcut to, or want to see behind the answers.
 */
import { expect, test } from 'vitest'
import type { Account } from '../../business/companies'
import { issueToken } from '../../core/session'
import { createSandbox } from '../../createSandbox'
import { DESK_NOW, MASSAGE, NINA, smallDesk } from '../front_desk/smallDesk'

/**
 * The prefix also decides who is asking: ask() sends the manager's token with a path only if it
 * does not start with this.
 */
const SITE = '/public/blank-studio'

/**
 * The clock stands still at DESK_NOW, so what the sandbox makes of a date does not depend on the
 * day the tests run.
 */
function openDesk() {
  const sandbox = createSandbox({ now: () => Date.parse(DESK_NOW) })
  smallDesk(sandbox)
  const manager = sandbox.store.table('accounts').find(({ email }) => email === 'blank@demo.test') as Account
  // The method follows from the body: POST with one, GET without. Anything else is named as the
  // third argument, which is why a DELETE passes undefined for the body.
  async function ask(path: string, body?: object, method = body ? 'POST' : 'GET') {
    const headers = {
      ...(body && { 'Content-Type': 'application/json' }),
      ...(!path.startsWith(SITE) && { Authorization: `Bearer ${issueToken(manager, sandbox)}` }),
    }
    // Without a body JSON.stringify gives undefined, and the request has none; a Request refuses a
    // GET that carries one.
    const answer = await sandbox.fetch(
      new Request(`http://sandbox${path}`, { method, headers, body: JSON.stringify(body) }),
    )
    // The status is not looked at, so a refusal comes back as an ordinary object and shows only
    // where a test compares the answer.
    return answer.json()
  }
  return { store: sandbox.store, ask }
}

test('a visitor books an employee’s published time on that employee’s own terms', async () => {
  const { store, ask } = openDesk()
  const date = '2031-03-04'
  const assignments: { id: number; recruiter: { id: number } }[] = await ask('/booking/employee-services')
  const terms = { price_override: 95, duration_override: 90, cooling_time_override: 10 }
  await ask(
    `/booking/employee-services/${assignments.find(({ recruiter }) => recruiter.id === NINA)?.id}`,
    terms,
    'PUT',
  )
  // The break leaves 09:00-11:00 and 13:00-14:00. A visit of 90 minutes fits the morning at 09:00
  // and at 09:30, where it ends just as the break starts; 10:00 would run into the break, and the
  // afternoon's 60 minutes are too short.
  await ask(`/api/manager/employees/${NINA}/set-recurring-availability`, {
    start_date: date,
    end_date: date,
    start_time: '09:00',
    end_time: '14:00',
    duration: 60,
    break_start_time: '11:00',
    break_end_time: '13:00',
  })

  expect(await ask(`${SITE}/artist/${NINA}/services`)).toMatchObject([{ base_price: 95, duration: 90 }])
  const day = await ask(`${SITE}/availability?artist_id=${NINA}&service_id=${MASSAGE}&date=${date}`)
  expect(day.slots).toMatchObject([{ start_time: '09:00', end_time: '10:30' }, { start_time: '09:30' }])

  const client = { client_name: 'Ida Voss', client_email: 'ida@example.test' }
  await ask(`${SITE}/book`, { ...client, service_id: MASSAGE, artist_id: NINA, date, start_time: '09:00' })
  const booking = store.table('bookings').find(({ client_email }) => client_email === client.client_email)
  expect(booking?.price).toBe(95)
  // The employee's 90 minutes and the 10 of cooling after them.
  expect(Date.parse(String(booking?.busy_until)) - Date.parse(String(booking?.start))).toBe(100 * 60_000)
})

test('a package’s booking window is read in the zone in which it was typed', async () => {
  const window = { booking_window_start: '2031-04-01T09:30', booking_window_timezone: 'America/Toronto' }
  // Toronto is four hours behind UTC in April, so 09:30 becomes 13:30. The end was not given and
  // must stay null.
  expect(await openDesk().ask('/booking/packages', { service_id: MASSAGE, ...window })).toMatchObject({
    booking_window_start: '2031-04-01T13:30:00.000Z',
    booking_window_end: null,
  })
})

test('a package is sold until it or its service is deleted, and only where its credits can be used', async () => {
  const { store, ask } = openDesk()
  const five = await ask('/booking/packages', { name: 'Five', service_id: MASSAGE })
  await ask('/booking/packages', { name: 'Ten', service_id: MASSAGE })
  const sold = async () => (await ask(`${SITE}/packages`)).map(({ name }: { name: string }) => name)
  // Both packages exist by now, but their service does not allow packages yet.
  expect(await sold()).toEqual([])
  store.table('services').update(MASSAGE, { allow_packages: true })
  expect(await sold()).toEqual(['Five', 'Ten'])
  await ask(`/booking/packages/${five.id}`, undefined, 'DELETE')
  // The deleted package leaves the site's list and the manager's list alike, while its row stays
  // in the store.
  expect([await sold(), (await ask('/booking/packages')).length]).toEqual([['Ten'], 1])
  // The credits that were bought name it.
  expect(store.table('service_packages').get(five.id)?.name).toBe('Five')
  // The package Ten was never deleted itself; it goes off sale with its service.
  await ask(`/booking/services/${MASSAGE}`, undefined, 'DELETE')
  expect(await sold()).toEqual([])
  expect(await ask(`${SITE}/service/${MASSAGE}`)).toEqual({ error: 'This service is no longer offered.' })
})

test('a day of opening hours is shortened around its bookings', async () => {
  const { store, ask } = openDesk()
  const date = '2031-03-04'
  const day = { recruiter_id: NINA, date }
  // The duration equals the nine hours from start to end, so the day begins as one stretch that
  // the booking at 12:00 then splits.
  await ask('/set-daily-availability', { ...day, start_time: '09:00', end_time: '18:00', duration: 9 * 60 })
  const client = { client_name: 'Ida Voss', client_email: 'ida@example.test' }
  await ask(`${SITE}/book`, { ...client, service_id: MASSAGE, artist_id: NINA, date, start_time: '12:00' })

  const free = async () => {
    const { events }: { events: Record<string, unknown>[] } = await ask('/manager/calendar')
    return events.filter((event) => event.date === date && !event.booked)
  }
  const hours = async () => (await free()).map(({ start_time, end_time }) => `${start_time}-${end_time}`)
  expect(await hours()).toEqual(['09:00-12:00', '13:00-18:00'])
  // Of the two free stretches only 13:00-18:00 reaches past 17:00, hence a count of 1.
  expect(await ask('/manager/availability/close-after', { ...day, from_time: '17:00' })).toMatchObject({ deleted: 1 })
  await ask('/manager/availability/keep-range', { ...day, start_time: '10:00', end_time: '17:00' })
  expect(await hours()).toEqual(['10:00-12:00', '13:00-17:00'])

  // The second free stretch, after the morning. The same id serves the DELETE below, so changing
  // the hours must keep it.
  const afternoon = (await free())[1]?.availability_id
  await ask(`/manager/availability/${afternoon}`, { date, start_time: '14:00', end_time: '16:00' }, 'PUT')
  expect(await hours()).toEqual(['10:00-12:00', '14:00-16:00'])
  await ask(`/manager/availability/${afternoon}`, undefined, 'DELETE')
  expect(await hours()).toEqual(['10:00-12:00'])
  // All the changes above went around the visit, which must still stand.
  expect(store.table('bookings').find(({ client_email }) => client_email === client.client_email)?.status).toBe(
    'booked',
  )
})

test('hours that were deleted and taken back are offered at the same times as before', async () => {
  const { ask } = openDesk()
  const day = { recruiter_id: NINA, date: '2031-03-04' }
  // With cooling, the time taken by a visit is longer than the visit, which is what could shift
  // the times offered around it.
  await ask(`/booking/services/${MASSAGE}`, { cooling_time: 10 }, 'PATCH')
  await ask('/set-daily-availability', { ...day, start_time: '09:00', end_time: '18:00', duration: 9 * 60 })
  const client = { client_name: 'Ida Voss', client_email: 'ida@example.test' }
  await ask(`${SITE}/book`, { ...client, ...day, service_id: MASSAGE, artist_id: NINA, start_time: '12:00' })
  const offered = async () =>
    (await ask(`${SITE}/artists/${NINA}/availability?service_id=${MASSAGE}&date=${day.date}`)).slots
  const before = await offered()

  const { events }: { events: Record<string, unknown>[] } = await ask('/manager/calendar')
  const morning = events.find(({ date, booked }) => date === day.date && !booked)
  await ask(`/manager/availability/${morning?.availability_id}`, undefined, 'DELETE')
  // Shows that the deletion took effect; otherwise the last comparison would hold without proving
  // anything.
  expect((await offered()).length).toBeLessThan(before.length)
  // Only the three hours before the visit are given back, not the day that was first entered.
  await ask('/set-daily-availability', { ...day, start_time: '09:00', end_time: '12:00', duration: 3 * 60 })
  expect(await offered()).toEqual(before)
})

test('a closed day takes no more clients into its classes', async () => {
  const { ask } = openDesk()
  const [date, start_time] = ['2031-03-04', '18:00']
  await ask(`/booking/services/${MASSAGE}`, { booking_mode: 'group', default_capacity: 4 }, 'PATCH')
  // No capacity is sent, so the class gets the service's default of 4, as the first expectation
  // shows.
  await ask(`/api/manager/employees/${NINA}/add-service-slot`, { service_id: MASSAGE, date, start_time })
  const client = { client_name: 'Ida Voss', client_email: 'ida@example.test' }
  await ask(`${SITE}/book`, { ...client, service_id: MASSAGE, artist_id: NINA, date, start_time })

  const seats = async () => {
    const { events }: { events: Record<string, unknown>[] } = await ask('/manager/calendar')
    return events.filter((event) => event.date === date).map((event) => [event.booked_count, event.capacity])
  }
  const classes = async () =>
    (await ask(`${SITE}/artists/${NINA}/availability?service_id=${MASSAGE}&date=${date}`)).slots
  expect([await seats(), (await classes()).length]).toEqual([[[1, 4]], 1])
  // The class stays for the client who is in it, but its capacity falls from 4 to the 1 seat
  // taken, so it is no longer offered.
  await ask('/manager/availability/close-day', { recruiter_id: NINA, date })
  expect([await seats(), await classes()]).toEqual([[[1, 1]], []])
})

test('a visit that was free stays free when its service gets a price', async () => {
  const { ask } = openDesk()
  await ask(`/booking/services/${MASSAGE}`, { base_price: 0 }, 'PATCH')
  const client = { client_name: 'Ida Voss', client_email: 'ida@example.test' }
  const time = { recruiter_id: NINA, date: '2031-03-04', start_time: '09:00', end_time: '10:00', duration: 60 }
  await ask('/set-daily-availability', time)
  await ask(`${SITE}/book`, { ...client, ...time, service_id: MASSAGE, artist_id: NINA })
  // The visit was booked at 0. Code that took a price of 0 for a missing one would now answer 20.
  await ask(`/booking/services/${MASSAGE}`, { base_price: 20 }, 'PATCH')
  const bookings: { client: { email: string } }[] = await ask('/api/manager/bookings')
  expect(bookings.find(({ client: { email } }) => email === client.client_email)).toMatchObject({
    amount: 0,
    service: { base_price: 0 },
  })
})
