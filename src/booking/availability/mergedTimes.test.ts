/*
 * Checks how mergeTimeSlots folds the slots of several providers into one entry per start instant,
 * and how dayZone and momentOf then write such an entry on the business's clock. Most cases build
 * their input with the days helper, which turns each list of slots into one provider. The last
 * group runs the merge on a month's worth of slots and limits its processor time.
 */
import { DateTime } from 'luxon'
import { describe, expect, test } from 'vitest'
import { isSlotBookable, type PublicAvailabilitySlot } from '../shared/slot_picker/slotRules'
import { dayZone, mergeTimeSlots, momentOf, type ProviderDay } from './mergedTimes'

const TORONTO = 'America/Toronto'
const nine = { start_utc: '2026-03-09T13:00:00Z', timezone: TORONTO }
const seats = (seats_left: number) => ({ ...nine, mode: 'group', seats_left })
/**
 * Ids count from 1 in the order of the lists, so expectations can name providers by position.
 */
const days = (...slots: PublicAvailabilitySlot[][]): ProviderDay[] =>
  slots.map((list, index) => ({ provider: { id: index + 1, full_name: `Provider ${index + 1}` }, slots: list }))

describe('times of several providers at one instant', () => {
  // The third element holds what the merged time must show; open is checked through isSlotBookable
  // and the rest against the fields. A full session next to a free provider expects seats_left to
  // be undefined, since the 0 of the full one would make the whole time look full, while the mode
  // stays "group" once any provider has a group session.
  test.each<[string, PublicAvailabilitySlot[], { open: boolean; seats_left?: number; mode?: string }]>([
    ['both free', [nine, nine], { open: true }],
    ['one taken', [nine, { ...nine, type: 'booked' }], { open: true }],
    ['the first taken', [{ ...nine, type: 'booked' }, nine], { open: true }],
    [
      'both taken',
      [
        { ...nine, booked: true },
        { ...nine, type: 'unavailable' },
      ],
      { open: false },
    ],
    ['sessions with seats', [seats(3), seats(5)], { open: true, seats_left: 5, mode: 'group' }],
    ['one full session', [seats(0), seats(2)], { open: true, seats_left: 2 }],
    ['a full session and somebody free', [seats(0), nine], { open: true, mode: 'group', seats_left: undefined }],
    ['full sessions', [seats(0), seats(0)], { open: false, seats_left: 0 }],
    ['one written in another way', [nine, { ...nine, start_utc: '2026-03-09T09:00:00-04:00' }], { open: true }],
    ['one without an instant', [nine, { date: '2026-03-09', start_time: '09:00', timezone: TORONTO }], { open: true }],
  ])('%s', (_, slots, { open, ...fields }) => {
    // Each slot goes to a provider of its own, so two slots at one instant must give one time with
    // two providers.
    const times = mergeTimeSlots(days(...slots.map((slot) => [slot])))
    expect(times).toMatchObject([{ key: '2026-03-09T13:00:00.000Z', providers: [{ id: 1 }, { id: 2 }], ...fields }])
    expect(isSlotBookable(times[0])).toBe(open)
  })

  // The second nine is dropped because provider 1 already stands under that instant, and the slot
  // with only a date yields no instant. The empty list of provider 2 adds nothing.
  test('a provider stands once under a time; times stand in order; what has no start is left out', () => {
    const later = { start_utc: '2026-03-09T13:30:00Z' }
    const times = mergeTimeSlots(days([later, nine, nine, { date: '2026-03-09' }], []))
    expect(times.map(({ key, providers }) => [key.slice(11, 16), providers.length])).toEqual([
      ['13:00', 1],
      ['13:30', 1],
    ])
  })
})

test('a day is written in the zone of the business, which a busy range may lack', () => {
  // The busy range is earlier and thus first in the merged list, so dayZone has to look past its
  // empty zone to find Toronto.
  const times = mergeTimeSlots(days([{ start_utc: '2026-03-09T12:00:00Z', type: 'booked' }, nine]))
  expect(dayZone(times, [])).toBe(TORONTO)
})

test.each([
  ['worked out from the instant, also when that clock changes', {}, '2025-03-09 11:00'],
  // As of a back end that knows of a change of the zone's rules, and a browser that does not.
  ['as it is told', { date: '2025-03-09', start_time: '12:00' }, '2025-03-09 12:00'],
])('a time is shown and booked on the clock of the business: %s', (_, told, shown) => {
  // Toronto's clocks change on this day, after which 15:00 UTC is 11:00. The second row tells
  // 12:00 instead: the slot is still merged by its instant, but the told time is what gets shown.
  const slot = { start_utc: '2025-03-09T15:00:00Z', timezone: TORONTO, ...told }
  // The other one's clock is in another zone, and only there of any use.
  const elsewhere = {
    start_utc: slot.start_utc,
    timezone: 'America/Vancouver',
    date: '2025-03-09',
    start_time: '08:00',
  }
  // The provider from the other zone comes first, so taking the first told time without comparing
  // zones would give 08:00.
  const [time] = mergeTimeSlots(days([elsewhere], [slot]))
  const moment = time && momentOf(time, TORONTO)
  expect(`${moment?.date} ${moment?.time}`).toBe(shown)
  expect(moment?.clock).toMatch(shown.includes('12') ? /^12:00.PM$/ : /^11:00.AM$/)
})

describe('a month of 20 providers with 40 times a day', () => {
  // Index 41 is the second day at 08:15. The month includes 8 March, a day of 23 hours in Toronto,
  // for which beginningOfDay gives no number and each wall-clock start takes the slower way
  // through toZonedIso.
  const month = (slotAt: (start: DateTime) => PublicAvailabilitySlot) => {
    const first = DateTime.fromISO('2026-03-01T08:00', { zone: TORONTO })
    const starts = Array.from({ length: 30 * 40 }, (_, index) =>
      first.plus({ days: Math.floor(index / 40), minutes: (index % 40) * 15 }),
    )
    return days(...Array.from({ length: 20 }, () => starts.map(slotAt)))
  }

  test.each([
    ['by instants', month((start) => ({ start_utc: start.toUTC().toISO(), timezone: TORONTO, type: 'available' }))],
    [
      'by wall-clock times',
      month((start) => ({ date: start.toISODate() ?? '', start_time: start.toFormat('HH:mm'), timezone: TORONTO })),
    ],
  ])('merges in under 50 ms, %s', (_, providerDays) => {
    const limit = 50
    // Up to 20 runs are made, but the loop ends with the first one below the limit.
    let best = Number.POSITIVE_INFINITY
    // Other tests run at the same time: the processor time of the best run tells what the work itself takes.
    for (let run = 0; run < 20 && best >= limit; run++) {
      const start = process.cpuUsage()
      const times = mergeTimeSlots(providerDays)
      // cpuUsage counts microseconds, so dividing by 1000 gives milliseconds. It is read before
      // the expectation, whose own cost stays out of the measure.
      best = Math.min(best, process.cpuUsage(start).user / 1000)
      expect(times).toHaveLength(1200)
    }
    expect(best).toBeLessThan(limit)
  })
})
