/*
 * Gives one employee a calendar of open slots, books some of them and sends out direct
 * invitations. Slots are made relative to today, so the demo has past and coming interviews
 * whenever it is seeded. Tokens tie a booking to the invitation or intake through which it was
 * made.
 */
import { SUNRISE_ID } from '../../business/companies'
import type { Backend } from '../../core/backend'
import { dayOf, daysLater, minutes, zoneDay } from '../../core/zoneDay'
import { inDays } from '../candidates'
import { addInterview, inviteToInterview } from '../interviews'
import { person } from './people'
import { demoTokens, HIRING_STAFF_ID } from './tokens'

const ZONE = 'America/Toronto'
const OFFICE_DAYS = [1, 2, 4]
const STARTS = ['09:30', '10:30', '11:30', '13:00', '14:00']
const hers = { company_id: SUNRISE_ID, recruiter_id: HIRING_STAFF_ID }

/** Half hours on the office days of the last week and the next three; a few of them are taken. */
export function seedInterviews(backend: Backend) {
  const today = dayOf(backend.now().toMillis(), ZONE).date
  // Index 0 is a week ago, 7 is today and 28 is three weeks ahead. An office day yields five
  // slots, such as 09:30 to 10:00.
  const slots = Array.from({ length: 29 }, (_, index) => zoneDay(daysLater(today, index - 7), ZONE))
    .filter(({ weekday }) => OFFICE_DAYS.includes(weekday))
    .flatMap((day) =>
      STARTS.map((start_time) => ({
        date: day.date,
        start_time,
        end_time: day.clock(day.at(start_time) + minutes(30)),
      })),
    )
    .map((times) => backend.store.table('availability_slots').insert({ ...hers, ...times }))
  // Today is left out, so these interviews are still to come at any hour.
  const ahead = slots.filter(({ date }) => date > today)

  // The positions count slots, five to a day: `slots[1]` is 10:30 on the first office day,
  // `ahead[6]` is 10:30 on the second one to come.
  const interviews = [
    [slots[1], 'Lena Moreau', 'Senior Stylist', 'past-interview-1'],
    [slots[3], 'Camille Roy', 'Senior Stylist', 'past-interview-2'],
    [ahead[2], 'Marcus Reid', 'Senior Stylist', demoTokens.bookedInterview],
    [ahead[6], 'Bianca Ferri', 'Front Desk Coordinator', 'coming-interview'],
    [ahead[8], 'Felix Brandt', 'Barber', demoTokens.bookedIntake],
  ] as const
  for (const [slot, name, candidate_position, token] of interviews) {
    const { email: candidate_email, phone: candidate_phone } = person(name)
    if (slot)
      addInterview(backend, slot, { candidate_name: name, candidate_email, candidate_phone, candidate_position }, token)
  }

  // The last number is the days left; -1 makes an invitation that has already run out. One token
  // also appears among the bookings above, which makes that invitation a used one.
  const invitations = [
    ['Rosa Lind', demoTokens.interview, 14],
    ['Emil Novak', demoTokens.secondInterview, 14],
    ['Marcus Reid', demoTokens.bookedInterview, 9],
    ['Devon Clarke', demoTokens.expiredInterview, -1],
  ] as const
  for (const [candidate_name, token, daysLeft] of invitations)
    inviteToInterview(backend, {
      ...hers,
      token,
      candidate_name,
      candidate_email: person(candidate_name).email,
      expires_at: inDays(backend, daysLeft),
    })
}
