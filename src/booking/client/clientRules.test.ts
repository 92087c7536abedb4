// @vitest-environment jsdom
import { expect, test } from 'vitest'
import type { ClientPackage } from '../checkout/clientPackages'
import { canChange } from '../common/canChange'
import { averageRating } from '../reviews/reviews'
import { type ClientPortalBooking, companyHref, nextBooking, shownTimes } from './bookings/clientBooking'
import { roleFromToken } from './clientRole'
import { clientLoginLink, siteSlugParams } from './clientSite'
import { trackingOf, withFreshLink } from './orders/clientOrder'
import { creditsText, packageState } from './packageTexts'

/**
 * Header and signature are mere fillers here, as `roleFromToken` works with the payload alone.
 */
const token = (payload: object) => `x.${btoa(JSON.stringify(payload))}.y`

// An identity that starts with `client:` wins over the role beside it. An identity that is no
// text, such as 7, leaves the token without a role even if it names one.
test.each([
  [token({ identity: 'client:7', role: 'manager' }), 'client'],
  [token({ role: 'manager' }), 'manager'],
  [token({}), null],
  [token({ identity: 7, role: 'manager' }), null],
  ['nonsense', null],
  [null, null],
])('the token %s names the role %s', (stored, role) => expect(roleFromToken(stored)).toBe(role))

test('only what can be a tenant becomes part of requests and links', () => {
  expect([siteSlugParams('acme'), siteSlugParams('a/b')]).toEqual([{ slug: 'acme' }, {}])
  // The space becomes `%20`, not the `+` that `URLSearchParams` writes. A real plus sign is
  // already `%2B` by then, so the replacement touches spaces only.
  expect(clientLoginLink('a b', '/client/bookings?x=1')).toBe('/login?site=a%20b&next=%2Fclient%2Fbookings%3Fx%3D1')
  expect(clientLoginLink(null)).toBe('/login')
})

/**
 * Handed to the functions under test, so that the results do not depend on the day of the run.
 */
const now = Date.parse('2026-03-02T15:00:00Z')
const at = (id: number, start_utc: string, status = 'booked'): ClientPortalBooking => ({ id, start_utc, status })

// A start equal to `now` still counts, one a minute earlier does not. Only "cancelled" rules a
// booking out, and at equal starts `<=` lets id 2 replace id 1.
test.each([
  ['one that starts right now', [at(1, '2026-03-02T16:00:00Z'), at(2, '2026-03-02T15:00:00Z')], 2],
  [
    'none that is over or cancelled',
    [at(1, '2026-03-02T14:59:00Z'), at(2, '2026-03-03T10:00:00Z', 'cancelled')],
    undefined,
  ],
  ['one whose provider is unavailable', [at(1, '2026-03-03T10:00:00Z', 'unavailable')], 1],
  ['the later in the list of two at once', [at(1, '2026-03-03T10:00:00Z'), at(2, '2026-03-03T10:00:00Z')], 2],
])('the next booking can be %s', (_which, bookings, id) => expect(nextBooking(bookings, now)?.id).toBe(id))

// A missing status counts as changeable, and the capitalised spelling with one "l" is recognised
// as a cancellation.
test.each([
  ['booked', true],
  ['completed', false],
  ['no_show', false],
  ['unavailable', false],
  ['Canceled', false],
  [undefined, true],
])('a booking with the status %s can be changed: %s', (status, can) => expect(canChange({ status })).toBe(can))

test('a booking is shown on its own clock, and texts that are no dates as they are', () => {
  // The two dates differ on purpose: March 2 must be shown, so `local_date` goes before `date`.
  // There is no `timezone`, hence no zone after the times.
  const booking = { id: 1, date: '2026-03-03', local_date: '2026-03-02', local_start_time: '19:30', end_time: 'late' }
  expect(shownTimes(booking)).toMatchObject({ date: 'Mon, Mar 2, 2026', start: '7:30 PM', end: 'late' })
})

// A slug alone leads to a path inside the app, while an address with another scheme than http or
// https gives no link.
test.each([
  [{ company_public_url: 'https://acme.test' }, 'https://acme.test'],
  [{ company_slug: 'acme' }, '/acme'],
  [{ company_public_url: 'javascript:alert(1)' }, ''],
  [{}, ''],
])('the company of %j is found at "%s"', (booking, href) => expect(companyHref({ id: 1, ...booking })).toBe(href))

const pack = (remaining: number, session_qty: number | null, expires_at: string | null = null): ClientPackage => ({
  id: 1,
  remaining,
  expires_at,
  template: { session_qty },
})

// Three of five is begun, five of five untouched. Without a pack size nobody can tell whether it
// was begun, so it counts as active. An expiry before `now` goes before "In Use".
test.each([
  [pack(3, 5), '3 left of 5-session pack', 'In Use'],
  [pack(5, 5), '5 left of 5-session pack', 'Active'],
  [pack(3, null), '3 left', 'Active'],
  [pack(0, 5), '0 left of 5-session pack', 'Exhausted'],
  [pack(3, 5, '2026-03-01'), '3 left of 5-session pack', 'Expired'],
])('the package %j has %s and is %s', (owned, credits, label) => {
  expect([creditsText(owned), packageState(owned, undefined, now).label]).toEqual([credits, label])
})

test('credits for a service that the business has deleted, or that takes none any more, are not called usable', () => {
  const owned = { id: 1, remaining: 3, template: { session_qty: 5, service_id: 7 } }
  const state = (id: number, allow_packages: boolean) => packageState(owned, [{ id, name: 'Cut', allow_packages }])
  // In the list with id 8 the package's service 7 is gone; in the last one it is there but takes
  // no packages.
  expect(state(7, true).label).toBe('In Use')
  for (const { label } of [state(8, true), state(7, false)]) expect(label).toMatch(/^Not offered now/)
})

test('the order itself tells status and link of a parcel, the shipment its carrier and code', () => {
  const latest_shipment = {
    carrier: 'Maple Post',
    tracking_code: 'M1',
    tracking_url: 'https://a.test',
    status: 'packed',
  }
  const own = { tracking_company: 'Other', tracking_url_public: 'https://b.test' }
  // Without a tracking number of its own the order takes carrier and code from the shipment,
  // though it names another carrier. Its status is trimmed and put into words.
  expect(trackingOf({ id: 1, latest_shipment, ...own, tracking_status: ' ON_HOLD ' })).toMatchObject({
    carrier: 'Maple Post',
    code: 'M1',
    link: 'https://b.test',
    statusText: 'On Hold',
  })
  // Lost, and sent again without a new label.
  expect(trackingOf({ id: 1, latest_shipment, ...own, tracking_number: 'X' })).toMatchObject({
    carrier: 'Other',
    code: 'X',
    link: 'https://b.test',
    statusText: '',
  })
  // The order has a new code but still the shipment's old address, which belongs to parcel M1, so
  // no link is given for X.
  const { tracking_url } = latest_shipment
  const resent = { latest_shipment, tracking_number: 'X', tracking_url, tracking_url_public: tracking_url }
  expect(trackingOf({ id: 1, ...resent })).toMatchObject({ code: 'X', link: '' })
  expect(trackingOf({ id: 1, latest_shipment: {} })).toBeNull()
})

test('a digital good keeps its earlier link when there is no new one', () => {
  const good = { id: 1, public_access_url: 'https://old.test', can_open: false, deny_message: 'No.' }
  // The earlier link is enough to open the good, although the record said `can_open: false`;
  // without any link it stays closed.
  expect(withFreshLink(good, '', '')).toMatchObject({ public_access_url: 'https://old.test', can_open: true })
  expect(withFreshLink({ id: 1 }, '', '')).toMatchObject({ can_open: false })
})

test('a rating that is none counts as 0', () => {
  // The missing rating also counts in the divisor: (4 + 0) / 2 = 2.
  expect(
    averageRating([
      { id: 1, rating: 4 },
      { id: 2, rating: null },
    ]),
  ).toBe(2)
  // An empty list must not end in 0 / 0, which is `NaN`.
  expect(averageRating([])).toBe(0)
})
