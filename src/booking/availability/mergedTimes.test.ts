import { DateTime } from 'luxon'
import { describe, expect, test } from 'vitest'
import { isSlotBookable, type PublicAvailabilitySlot } from '@/services/shared/slotRules'
import { bookingMoment, dayZone, mergeTimeSlots, type ProviderDay } from './mergedTimes'

const TORONTO = 'America/Toronto'
const nine = { start_utc: '2026-03-09T13:00:00Z', timezone: TORONTO }
const seats = (seats_left: number) => ({ ...nine, mode: 'group', seats_left })
const days = (...slots: PublicAvailabilitySlot[][]): ProviderDay[] =>
  slots.map((list, index) => ({ provider: { id: index + 1, full_name: `Provider ${index + 1}` }, slots: list }))

describe('times of several providers at one instant', () => {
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
    const times = mergeTimeSlots(days(...slots.map((slot) => [slot])), 12)
    expect(times).toMatchObject([{ key: '2026-03-09T13:00:00.000Z', providers: [{ id: 1 }, { id: 2 }], ...fields }])
    expect(isSlotBookable(times[0])).toBe(open)
  })

  test('a provider stands once under a time; times stand in order; what has no start is left out', () => {
    const later = { start_utc: '2026-03-09T13:30:00Z' }
    const times = mergeTimeSlots(days([later, nine, nine, { date: '2026-03-09' }], []), 12)
    expect(times.map(({ key, providers }) => [key.slice(11, 16), providers.length])).toEqual([
      ['13:00', 1],
      ['13:30', 1],
    ])
  })
})

test('a day is written in the zone of the business, which a busy range may lack', () => {
  const times = mergeTimeSlots(days([{ start_utc: '2026-03-09T12:00:00Z', type: 'booked' }, nine]), 12)
  expect(dayZone(times)).toBe(TORONTO)
})

test('a time is booked on the clock of the business, also on the day when that clock changes', () => {
  const slot = { start_utc: '2025-03-09T15:00:00Z', timezone: TORONTO }
  const [time] = mergeTimeSlots(days([slot]), 12)
  expect(time && bookingMoment(time, time.providers[0] as never)).toMatchObject({
    zone: TORONTO,
    date: '2025-03-09',
    time: '11:00',
  })
})

describe('a month of 20 providers with 40 times a day', () => {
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
    let best = Number.POSITIVE_INFINITY
    // Other tests run at the same time: the processor time of the best run tells what the work itself takes.
    for (let run = 0; run < 20 && best >= limit; run++) {
      const start = process.cpuUsage()
      const times = mergeTimeSlots(providerDays, 12)
      best = Math.min(best, process.cpuUsage(start).user / 1000)
      expect(times).toHaveLength(1200)
    }
    expect(best).toBeLessThan(limit)
  })
})
