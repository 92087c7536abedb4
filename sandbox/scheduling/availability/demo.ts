/*
 * Fills the sandbox's calendars with demo slots: two weeks of staff meetings for one company and a
 * very full calendar for the chain's manager. All dates are counted from the backend's own clock,
 * so the data stays around its present day.
 */
import { CHAIN_ID, SUNRISE_ID } from '../../business/companies'
import type { Backend } from '../../core/backend'
import { dayOf, daysLater } from '../../core/zoneDay'
import { clockOf } from './slots'

const ZONE = 'America/Toronto'

/** Before the studio opens, so that they take no time from clients. `weekday` 1 is Monday. */
const WEEKLY_MEETINGS = [
  { weekday: 2, staff: [1, 2, 3], meeting_title: 'Team huddle', location: 'Front desk' },
  {
    weekday: 4,
    staff: [1, 2],
    meeting_title: 'Supplier call',
    meeting_link: 'https://meet.example.test/supplier-call',
    attendees: [{ name: 'Noor Haddad', email: 'noor@colourworks.test' }],
  },
]

export function seedMeetings({ store, now }: Backend) {
  const today = dayOf(now().toMillis(), ZONE)
  // Back to the Sunday that begins this week. Wednesday is 3 and goes back three days; Sunday is
  // 7, and 7 % 7 leaves it where it is.
  const sunday = daysLater(today.date, -(today.weekday % 7))
  store.seedOnUse(['availability_slots'], () => {
    for (const week of [0, 1])
      for (const { weekday, staff, ...meeting } of WEEKLY_MEETINGS) {
        const date = daysLater(sunday, 7 * week + weekday)
        const slot = { ...meeting, company_id: SUNRISE_ID, date, start_time: '07:30', end_time: '08:00' }
        // All employees of one meeting share its key, and deleting a meeting goes by that key. It
        // is built from the date alone, so two meetings on one weekday would become one.
        const mark = { meeting_key: `demo-${date}`, booked: true, created_by_manager: true }
        for (const recruiter_id of staff) store.table('availability_slots').insert({ ...slot, ...mark, recruiter_id })
      }
  })
}

/** The chain's manager sees somebody every twenty minutes: 8,000 slots on one calendar. */
export function seedBusyManager({ store, now }: Backend) {
  const manager = store.table('staff').find(({ company_id, is_manager }) => company_id === CHAIN_ID && is_manager)
  if (!manager) return
  const today = dayOf(now().toMillis(), ZONE).date
  // 320 days of 25 slots each; the last slot of a day runs from 17:00 to 17:20.
  for (let offset = -285; offset < 35; offset++)
    for (let start = 9 * 60; start < 17 * 60 + 20; start += 20)
      store.table('availability_slots').insert({
        company_id: CHAIN_ID,
        recruiter_id: manager.id,
        date: daysLater(today, offset),
        start_time: clockOf(start),
        end_time: clockOf(start + 20),
      })
}
