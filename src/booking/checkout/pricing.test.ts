// @vitest-environment jsdom
import { describe, expect, test } from 'vitest'
import { recordRequests } from '@/testing/recordRequests'
import type { CartLine } from '../basket/cartLine'
import { autoApplyClientPackages, type ClientPackage, usableClientPackages, withClientPackage } from './clientPackages'
import { checkCoupon, withCountedCoupons, withCouponChecks } from './coupons'
import {
  checkoutTotals,
  recomputePercentTip,
  serviceLineDue,
  toggleAddon,
  withPercentTip,
  withTipAmount,
} from './pricing'
import { productLine, serviceLine } from './testLines'

const wash = { id: 1, name: 'Wash', base_price: 20 }
const gloss = { id: 2, name: 'Gloss', base_price: 10 }
/**
 * Sets the flag and the coupon together, because a discount needs both. The fields may also
 * replace the code.
 */
const coupon = (fields: object) => ({ couponApplied: true, coupon: { code: 'SPRING', ...fields } })

// Each row gives the fields of a line that otherwise costs 100, then the discount and the total.
// With both add-ons it costs 130, so 10 percent is 13 and 117 remain. Ten percent of 24.95 is
// 2.495, rounded to 2.5 before it is subtracted. The fixed 50 is capped at the 30 that the line
// costs. Under a credit only the add-on's 20 remain, and the coupon is ignored.
test.each([
  ['add-ons and a percentage coupon', { addons: [wash, gloss], ...coupon({ discount_percent: 10 }) }, 13, 117],
  ['half a cent of discount', { price: 24.95, ...coupon({ discount_percent: 10 }) }, 2.5, 22.45],
  ['a fixed coupon larger than the line', { price: 30, ...coupon({ discount_fixed: 50 }) }, 30, 0],
  ['a coupon that was taken off', { ...coupon({ discount_fixed: 50 }), couponApplied: false }, 0, 100],
  [
    'a credit pays the service, not its add-ons',
    { client_package_id: 3, addons: [wash], ...coupon({ discount_fixed: 5 }) },
    0,
    20,
  ],
  ['a tip comes on top', { tip_amount: 15, ...coupon({ discount_percent: 10 }) }, 10, 105],
])('a service line: %s', (_, fields, discount, total) => {
  const lines = [serviceLine(fields)]
  expect(checkoutTotals(lines, { tipsOffered: true })).toMatchObject({ discount, total })
  // The line's own sum is worked out apart from the totals of the checkout, and the two must agree
  // to the cent.
  expect(serviceLineDue(lines[0] as never, true)).toBe(total)
})

// The tip of 15 stays on the line; the option alone keeps it out of the total.
test('tips that are not offered cost nothing, whatever the lines hold', () => {
  const lines = [serviceLine({ tip_amount: 15 })]
  expect(checkoutTotals(lines, { tipsOffered: false })).toMatchObject({ tips: 0, total: 100 })
})

// The two products cost 25 together. Where a rate has both amounts, the cents win: 750 adds 7.5,
// and the 99 is ignored.
test.each([
  [{ amount: 7.5 }, 32.5],
  [{ amount: 99, amount_cents: 750 }, 32.5],
  [{ amount: 0 }, 25],
  [null, 25],
])('two products with the shipping rate %j come to %s', (shippingRate, total) => {
  expect(checkoutTotals([productLine(2)], { tipsOffered: true, shippingRate }).total).toBe(total)
  // A basket with nothing to deliver pays no shipping, even when a rate is still set.
  expect(checkoutTotals([serviceLine()], { tipsOffered: true, shippingRate }).shipping).toBe(0)
})

test('a percentage tip follows the line and ignores the coupon and the package; an amount stays', () => {
  // 15 percent of the full 100, not of the 90 that the coupon leaves.
  const tipped = withPercentTip(serviceLine(coupon({ discount_percent: 10 })), 15)
  expect(tipped.tip_amount).toBe(15)
  // The add-on brings the line to 120 and the tip to 18. Toggling it a second time takes both
  // back.
  const withWash = toggleAddon(tipped, wash)
  expect(withWash).toMatchObject({ tip_amount: 18, addon_ids: [1], addons: [wash] })
  expect(toggleAddon(withWash, wash)).toMatchObject({ tip_amount: 15, addon_ids: [], addons: [] })
  // The credit brings the service to 0 for the client, yet the tip is still taken from the full
  // 120. Choosing a package also removes the coupon.
  expect(withClientPackage(withWash, 3)).toMatchObject({ tip_amount: 18, couponApplied: false, coupon: null })
  // A negative amount becomes 0. The line has also left percentage mode, so recomputing must not
  // bring the 15 back.
  expect(recomputePercentTip(withTipAmount(tipped, -4)).tip_amount).toBe(0)
})

describe('package credits', () => {
  // A fixed present keeps the expiry rows independent of the day on which the tests run.
  const now = Date.parse('2026-03-02T15:00:00Z')
  // Fields replace whole properties, so a row with an empty template really has no service id
  // there.
  const owned = (fields: Partial<ClientPackage> = {}): ClientPackage => ({
    id: 5,
    remaining: 2,
    template: { service_id: 12 },
    ...fields,
  })

  // The rows around 14:30 mark the edges of the booking window: a start at the very time of the
  // appointment still admits it, one a minute later does not. An expiry that cannot be parsed
  // counts as none.
  test.each<[string, Partial<ClientPackage>, boolean]>([
    ['of the service', {}, true],
    ['that names its service elsewhere', { template: {}, package_template: { service_id: 12 } }, true],
    ['that names it last of all', { template: null, service_id: 12 }, true],
    ['of another service', { template: { service_id: 13 } }, false],
    ['without credits', { remaining: 0 }, false],
    ['past its expiry', { expires_at: '2026-03-01T00:00:00Z' }, false],
    ['past its expiry in the other spelling', { expiresAt: '2026-03-01T00:00:00Z' }, false],
    ['with an expiry that nobody can read', { expires_at: 'soon' }, true],
    ['for appointments from then on', { booking_window_start: '2026-03-04T14:30:00Z' }, true],
    ['for later appointments', { booking_window_start: '2026-03-04T14:31:00Z' }, false],
    ['for earlier appointments', { template: { service_id: 12, booking_window_end: '2026-03-04T14:29:00Z' } }, false],
  ])('a package %s', (_, fields, isUsable) => {
    // The line has its service id as text while the packages have a number, so the match must not
    // depend on the type.
    expect(usableClientPackages([owned(fields)], serviceLine({ service_id: '12' as never }), now)).toHaveLength(
      isUsable ? 1 : 0,
    )
  })

  const credits = (lines: CartLine[]) =>
    lines.map((line) => (line as { client_package_id?: number }).client_package_id ?? null)

  // The last column holds the package id that each line ends up with, or null. In the first row
  // two credits meet three lines, so the third stays unpaid.
  test.each<[string, CartLine[], ClientPackage[], (number | null)[]]>([
    ['two credits pay for the first two lines', [serviceLine(), serviceLine(), serviceLine()], [owned()], [5, 5, null]],
    ['whoever chose to pay, pays', [serviceLine({ package_auto_opt_out: true }), serviceLine()], [owned()], [null, 5]],
    [
      'a line keeps the package that was chosen',
      [serviceLine({ client_package_id: 6 })],
      [owned(), owned({ id: 6 })],
      [6],
    ],
    ['a guest has no credits', [serviceLine({ client_package_id: 5 })], [], [null]],
    ["another client's credit is replaced", [serviceLine({ client_package_id: 4 })], [owned()], [5]],
    ['a service that takes no packages', [serviceLine({ allow_packages: false })], [owned()], [null]],
  ])('%s', (_, lines, packages, expected) => {
    const assigned = autoApplyClientPackages(lines, packages, now)
    expect(credits(assigned)).toEqual(expected)
    // A second run must hand back the very same array, not an equal copy: the first result is
    // already settled.
    expect(autoApplyClientPackages(assigned, packages, now)).toBe(assigned)
  })
})

describe('a coupon code', () => {
  const massage = serviceLine()
  // Carries an older code, which shows whether a check replaces it, removes it or leaves it alone.
  const facial = serviceLine({ id: 'facial', service_id: 13, ...coupon({ code: 'OLD' }) })
  const covered = serviceLine({ id: 'covered', client_package_id: 5 })
  const codes = (lines: CartLine[]) => lines.map((line) => (line as { coupon?: { code: string } }).coupon?.code ?? null)

  // The numbers are answers by service id. Here 404 means a successful response that calls the
  // code invalid, and only 500 is a failed request. A refusal clears the older code, while a
  // failure leaves it in place. One service that takes the code is enough for no error, unless
  // another check failed.
  test.each([
    ['that one service takes', { 12: 200, 13: 404 }, ['SPRING', null], ''],
    ['that no service takes', { 12: 404, 13: 404 }, [null, null], 'This code cannot be used'],
    ['whose check fails for one line', { 12: 200, 13: 500 }, ['SPRING', 'OLD'], 'Failed to validate coupon'],
    ['whose check fails altogether', { 12: 500, 13: 500 }, [null, 'OLD'], 'Failed to validate coupon'],
  ])('%s', async (_, answers, expected, error) => {
    const requests = recordRequests(async () => {
      // The answer depends on the service named in the newest recorded request.
      const { service_id = 12 } = (requests.at(-1)?.body ?? {}) as { service_id?: 12 | 13 }
      if (answers[service_id] === 500) return { status: 500 }
      const valid = answers[service_id] === 200
      return { status: 200, data: { valid, coupon: valid ? { code: 'SPRING', discount_percent: 10 } : undefined } }
    })
    const checks = await checkCoupon('SPRING', [massage, facial, covered, productLine()])
    // Four lines lead to two requests: neither the line paid by a credit nor the product is asked
    // about.
    expect(requests).toHaveLength(2)
    const merged = withCouponChecks([massage, facial], checks)
    expect(codes(merged.lines)).toEqual(expected)
    expect(merged.error).toBe(error)
  })

  test('counts once the services that are paid for come to its minimum', () => {
    const first = serviceLine(coupon({ discount_fixed: 15, min_order_value: 200 }))
    const discount = (...lines: CartLine[]) =>
      checkoutTotals(withCountedCoupons(lines), { tipsOffered: false }).discount
    // The covered line adds nothing towards the minimum, so 100 falls short of 200. With the
    // facial the sum is exactly 200, which is enough.
    expect([discount(first, covered), discount(first, facial)]).toEqual([0, 15])
  })

  test('is merged into the lines as they are now', async () => {
    recordRequests(() => ({ status: 200, data: { valid: true, coupon: { code: 'SPRING', discount_percent: 10 } } }))
    const checks = await checkCoupon('SPRING', [massage])
    // The check was made before these edits. Merging must keep the package and the add-on, and
    // must not apply the coupon beside the credit.
    const { lines } = withCouponChecks([withClientPackage(massage, 5), toggleAddon(facial, wash)], checks)
    expect(lines).toMatchObject([{ couponApplied: false, client_package_id: 5 }, { addons: [wash] }])
  })
})
