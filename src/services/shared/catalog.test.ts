/*
 * Checks how coupons sent under differing field names are read into one form, and how the services
 * they apply to are put into words.
 */
import { expect, test } from 'vitest'
import { describeCouponServices, normalizeCoupon } from './catalog'

// Expected objects name only the fields a row is about, but their arrays must match in full. The
// first array found wins, so `services: 'all'` is passed over for `service_ids`, and an explicit
// `is_active: false` beats `active: true`.
test.each([
  [{ applicable_service_ids: [1], services: [{ id: 2 }] }, { applicable_service_ids: [1] }],
  [{ applies_to_services: [{ id: 3 }, { id: 5 }] }, { applicable_service_ids: [3, 5] }],
  [{ applies_to_services: [3, 5] }, { applicable_service_ids: [3, 5] }],
  [{ services: [{ id: 4 }] }, { applicable_service_ids: [4] }],
  [{ services: 'all', service_ids: [6] }, { applicable_service_ids: [6] }],
  [{}, { applicable_service_ids: [], code: '', min_order_value: 0, valid_to: null, is_active: false }],
  [
    { usage_count: 4, expires: '2026-01-01' },
    { used_count: 4, valid_to: '2026-01-01' },
  ],
  [{ active: true }, { is_active: true }],
  [{ active: true, is_active: false }, { is_active: false }],
  [
    { discount_percent: '10', note: 'kept' },
    { discount_percent: 10, note: 'kept' },
  ],
])('the coupon %j is read as %j', (raw, read) => {
  expect(normalizeCoupon(raw)).toMatchObject(read)
})

// Ids match as text, so '1' finds service 1. An id without a service stays visible as '#7'.
test.each([
  [[], 'All Services'],
  [undefined, 'All Services'],
  [[7], '#7'],
  [['1', 2], 'Cut, Color'],
])('a coupon for the services %j applies to: %s', (ids, text) => {
  const services = [
    { id: 1, name: 'Cut' },
    { id: 2, name: 'Color' },
  ]
  expect(describeCouponServices(ids, services)).toBe(text)
})
