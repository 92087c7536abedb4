/*
 * Pins down the slot rules that the picker and its calendar rely on. A table runs each slot
 * through the four seat and label functions at once, so that a change to one rule shows its effect
 * on the others. The remaining tests cover the keys of held times, the dates that a calendar marks
 * and the matching of services.
 */
import { expect, test } from 'vitest'
import {
  cartHasSlot,
  cartSlotKey,
  isGroupSlotFull,
  isOfService,
  isSlotBookable,
  openDates,
  type PublicAvailabilitySlot,
  seatsLeft,
  seatsLeftLabel,
} from './slotRules'

const group = (fields: PublicAvailabilitySlot): PublicAvailabilitySlot => ({ mode: 'group', ...fields })

// Seats are counted from `seats_left` only if it is a real number. The text "2" is passed over, so
// 4 - 6 gives -2, raised to 0, whereas a numeric -1 stays as it is. A null counts as 0, but an
// absent field makes the count undefined, and then `booked` decides.
test.each<[PublicAvailabilitySlot | undefined, number | undefined, boolean, boolean, string]>([
  [undefined, undefined, false, false, ''],
  [{ mode: 'one_to_one', status: 'available', booked: false }, undefined, true, false, ''],
  [{ booked: true }, undefined, false, false, ''],
  [{ seats_left: 0 }, 0, true, false, ''],
  [group({ type: 'booked', seats_left: 5 }), 5, false, false, ' • 5 left'],
  [{ status: 'unavailable' }, undefined, false, false, ''],
  [{ type: 'available', origin: 'shift' }, undefined, false, false, ''],
  [group({ seats_left: 2, booked: true }), 2, true, false, ' • 2 left'],
  [group({ seats_left: 0 }), 0, false, true, ' • 0 left'],
  [group({ seats_left: -1 }), -1, false, true, ' • -1 left'],
  [group({ seats_left: '2', capacity: 4, booked_count: 6 }), 0, false, true, ' • 0 left'],
  [group({ capacity: ' 4 ', booked_count: '1' }), 3, true, false, ' • 3 left'],
  [group({ capacity: null, booked_count: null }), 0, false, true, ' • 0 left'],
  [group({ capacity: 4 }), undefined, true, false, ''],
  [group({ booked: true }), undefined, false, false, ''],
])('%j has %s seats; bookable: %s, full: %s, label "%s"', (slot, seats, bookable, full, label) => {
  expect([seatsLeft(slot), isSlotBookable(slot), isGroupSlotFull(slot), seatsLeftLabel(slot)]).toEqual([
    seats,
    bookable,
    full,
    label,
  ])
})

test('a held time is found by service and employee in this order', () => {
  const held = new Set([cartSlotKey(5, 7, '2025-03-07', '09:00')])
  expect(cartHasSlot(held, '5', 7, '2025-03-07', '09:00')).toBe(true)
  // Swapping the ids gives a key that starts with "7|5" instead of "5|7", so it must not match.
  expect(cartHasSlot(held, 7, 5, '2025-03-07', '09:00')).toBe(false)
  expect(cartHasSlot(undefined, 5, 7, '2025-03-07', '09:00')).toBe(false)
})

test('a calendar marks only dates on which something of its service is free', () => {
  const slots = [
    { date: '2026-03-01', type: 'booked' },
    { date: '2026-03-02', type: 'booked' },
    { date: '2026-03-02', type: 'available' },
    group({ date: '2026-03-03', seats_left: 0 }),
    { type: 'available' },
  ]
  // The second of March has a booked and a free time, and one free time is enough. The free slot
  // without a date adds nothing.
  expect([...openDates(slots)]).toEqual(['2026-03-02'])
  const named = [{}, { service_id: 5 }, { serviceId: 5 }, { serviceId: 7 }]
  expect(named.map((slot) => isOfService(slot, '5'))).toEqual([true, true, true, false])
})
