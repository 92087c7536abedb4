/*
 * Pins down the time zone arithmetic of the slot helpers: which slots are still to come, how they
 * fall into days, and which times a reader sees. Fixed instants and named zones keep the results
 * independent of the machine that runs them.
 */
import { expect, test } from 'vitest'
import { describeSlotChoice } from '../intake/slot_step/describeSlotChoice'
import { groupSlotsByDay, type InterviewSlot, slotTimes, upcomingSlots } from './interviewSlot'

const TORONTO = 'America/Toronto'
const slot = (id: number, date: string, start_time: string, timezone?: string): InterviewSlot => ({
  id,
  date,
  start_time,
  end_time: '23:00',
  timezone,
})

test('a slot is over by the clock of its own zone, else of its list', () => {
  // Toronto is four hours behind UTC in June, so 13:00 UTC is 09:00 there.
  const nineInToronto = Date.parse('2027-06-01T13:00:00Z')
  const slots = [
    slot(1, '2027-06-02', '08:00'),
    slot(2, '2027-06-01', '08:59'),
    slot(3, '2027-06-01', '09:00:00'),
    slot(4, '2027-06-01', '12:00', 'Europe/Berlin'),
    slot(5, '2027-06-01', '08:00', 'America/Vancouver'),
    slot(6, '', '10:00'),
  ]
  const days = groupSlotsByDay(upcomingSlots(slots, TORONTO, nineInToronto))
  // Slot 2 began a minute ago, and slot 3 begins at this very moment and still counts. Slot 4
  // began at 10:00 UTC, while slot 5 begins at 15:00 UTC. Slot 6 has no date and is dropped.
  expect(days.map((day) => day.slots.map(({ id }) => id))).toEqual([[3, 5], [1]])
})

// The last two rows cannot be converted, one for its unknown zone and one for its unreadable date,
// so the time comes back as given.
test.each([
  [slot(1, '2027-06-01', '09:30:00'), TORONTO, '09:30'],
  [slot(1, '2027-06-01', '09:30', 'America/Vancouver'), TORONTO, '12:30'],
  [slot(1, '2027-06-01', '09:30'), 'Nowhere/Land', '09:30'],
  [slot(1, 'soon', '9.30'), TORONTO, '9.30'],
])('%j in %s starts at %s', (given, zone, start) => expect(slotTimes(given, zone)[0]).toBe(start))

// 09:30 in Toronto is 13:30 UTC, hence 15:30 in Berlin and 01:30 the next day in Auckland, where
// the date is named too. The candidate's own zone adds nothing, nor does a half-typed one.
test.each([
  [TORONTO, ''],
  ['Europe/Ber', ''],
  ['Europe/Berlin', ' · 15:30 to 05:00 (Europe/Berlin)'],
  ['Pacific/Auckland', ' · Wednesday, June 2, 2027, 01:30 to 15:00 (Pacific/Auckland)'],
])('for a candidate in %s', (zone, theirs) => {
  expect(describeSlotChoice(slot(1, '2027-06-01', '09:30'), TORONTO, zone)).toBe(
    `Tuesday, June 1, 2027 — 09:30 to 23:00 (America/Toronto)${theirs}`,
  )
})
