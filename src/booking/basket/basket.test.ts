// @vitest-environment jsdom
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { type CartLine, cartLineTotal, serviceCartLine, wholeQuantity } from './cartLine'
import {
  addPackageToCart,
  addProductToCart,
  addServiceToCart,
  persistCart,
  readCart,
  removeFromCart,
} from './cartStore'
import { formatHold, holdCountdown, withHolds } from './holds'
import { assertCartTypeCompatible, MixedCartError, mixedCartText } from './oneKind'

/**
 * `delivery_allow_pickup` is false on purpose: the line must keep it and not turn it into null,
 * which stands for a product that says nothing.
 */
const shampoo = { id: 4, name: 'Shampoo', price: 12.5, delivery_allow_pickup: false }
const tenVisits = { id: 9, name: 'Ten visits', service_id: 1, session_qty: 10, price: 400, expires_in: null }
const haircut = { id: 1, name: 'Haircut', base_price: 50 }
const ada = { id: 7, full_name: 'Ada' }
/**
 * The id is built from service, date and time, so `at('09:00')` is "1-2026-03-04-09:00", which the
 * tests below compare with.
 */
const at = (start_time: string) => serviceCartLine(haircut, ada, { date: '2026-03-04', start_time })

/**
 * Reads the raw storage past `readCart`, so that nothing is completed or filtered on the way.
 */
const stored = () => JSON.parse(sessionStorage.getItem('booking_cart') ?? '[]')
const quantities = (lines: CartLine[]) => lines.map(({ id, quantity }) => `${id} x${quantity}`)

// Broken texts and refused writes warn on purpose. `void` matters: Vitest would take a returned
// function, which the spy is, for a cleanup and call it.
beforeEach(() => void vi.spyOn(console, 'warn').mockImplementation(() => undefined))

describe('what is stored', () => {
  // Null stores nothing at all. The object is valid JSON but no array, and the last text is an
  // array whose entries are both dropped because neither is an object.
  test.each([[null], ['{"id":"1"}'], ['[broken'], ['[null, 5]']])('%s is an empty basket', (text) => {
    if (text) sessionStorage.setItem('booking_cart', text)
    expect(readCart('acme')).toEqual([])
  })

  test('a line of an older version is completed', () => {
    // Without a type the line is read as a service; "20" becomes the number 20, and quantity 0
    // becomes 1.
    persistCart('acme', [{ id: 'old', price: '20', quantity: 0 } as unknown as CartLine])
    expect(readCart('acme')).toMatchObject([{ type: 'service', price: 20, quantity: 1, addons: [], addon_ids: [] }])
  })

  test('every tenant has a basket of its own; a line without a tenant belongs to the one that looks', () => {
    // Written directly, because `persistCart` would stamp a tenant on the line.
    sessionStorage.setItem('booking_cart', JSON.stringify([{ ...at('09:00'), id: 'old' }]))
    expect(readCart('acme')).toHaveLength(1)
    // The capital letter shows that slugs are compared normalized. This addition also rewrites the
    // old line with the tenant, so from here on it is no longer everybody's.
    addServiceToCart('Acme', at('10:00'))
    addProductToCart('other', shampoo)
    expect(quantities(readCart('acme'))).toEqual(['old x1', '1-2026-03-04-10:00 x1'])
    persistCart('acme', [])
    expect(quantities(readCart('other'))).toEqual(['product-4 x1'])
    persistCart('other', [])
    // The last line gone removes the key itself instead of leaving an empty list.
    expect(sessionStorage.getItem('booking_cart')).toBeNull()
  })

  test('what the browser refuses to store lasts as long as the page', () => {
    // The spy sits on the prototype, where jsdom's storage finds its methods.
    const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
      throw new Error('full')
    })
    expect(quantities(addProductToCart('acme', shampoo))).toEqual(['product-4 x1'])
    // Reaches 2 only if the first addition can be read back although it was not stored.
    expect(quantities(addProductToCart('acme', shampoo))).toEqual(['product-4 x2'])
    full.mockRestore()
    // With storage working again, the removal must also end what was kept in memory.
    removeFromCart('acme', 'product-4')
    expect(readCart('acme')).toEqual([])
  })
})

describe('adding', () => {
  // The one piece already there is added to the cleaned quantity: 2.7 is cut to 2 and makes 3,
  // while 0, -3 and "many" each count as 1 and make 2.
  test.each([
    [1, 2],
    ['3', 4],
    [0, 2],
    [-3, 2],
    ['many', 2],
    [2.7, 3],
  ])('a product that is there once, with quantity %s, makes %i', (quantity, total) => {
    addProductToCart('acme', shampoo)
    // The new price of 99 is ignored, since adding to a present line changes its quantity only.
    addProductToCart('acme', { ...shampoo, price: 99 }, quantity)
    expect(readCart('acme')).toMatchObject([
      { quantity: total, price: 12.5, image: null, delivery_allow_pickup: false },
    ])
  })

  test('a package bought twice costs twice its price', () => {
    addPackageToCart('acme', tenVisits)
    addPackageToCart('acme', tenVisits)
    expect(readCart('acme').map(cartLineTotal)).toEqual([800])
  })

  test('a time chosen again stands last, and takes the place of the choice before', () => {
    addServiceToCart('acme', at('09:00'))
    addServiceToCart('acme', at('10:00'))
    addServiceToCart('acme', at('09:00'))
    expect(readCart('acme').map(({ id }) => id)).toEqual(['1-2026-03-04-10:00', '1-2026-03-04-09:00'])
    // The third argument names the line to replace, so 09:00 goes although the new id differs from
    // it.
    addServiceToCart('acme', at('11:00'), '1-2026-03-04-09:00')
    expect(readCart('acme').map(({ id }) => id)).toEqual(['1-2026-03-04-10:00', '1-2026-03-04-11:00'])
  })

  test('kinds never mix, and a refusal changes nothing', () => {
    addServiceToCart('acme', at('09:00'))
    const before = stored()
    expect(() => addProductToCart('acme', shampoo)).toThrow(MixedCartError)
    expect(() => addPackageToCart('acme', tenVisits)).toThrow(MixedCartError)
    // The check throws inside the change, before `persistCart` runs, so not even `added_at`
    // differs.
    expect(stored()).toEqual(before)
    expect(() => addProductToCart('other', shampoo)).not.toThrow()
  })
})

test.each([
  [['service'], ''],
  [['service', 'product'], 'Services and retail products must be checked out separately.'],
  [['package', 'service', 'service'], 'Services and packages must be checked out separately.'],
  [['package', 'product'], 'Packages and retail products must be checked out separately.'],
  [['product', 'package', 'service'], 'Services, packages and retail products must be checked out separately.'],
] as const)('a basket of %j says "%s"', (types, text) => {
  const lines = types.map((type) => ({ type }))
  // For a single kind `text &&` leaves the empty string, so no closing sentence is expected
  // either.
  expect(mixedCartText(lines)).toBe(text && `${text} Please complete one checkout before starting another.`)
  if (text) expect(() => assertCartTypeCompatible(types[0], lines)).toThrow(text)
})

test('add-ons count in the figure of a service, coupons and tips do not', () => {
  const addons = [
    { id: 1, name: 'Wash', base_price: 10 },
    { id: 2, name: 'Gloss', base_price: 5.5 },
    { id: 3, name: 'Tea' },
  ]
  // 50 + 10 + 5.5 = 65.5; the tea has no price and counts as 0, and the tip of 9 is left out.
  expect(cartLineTotal({ ...at('09:00'), addons, tip_amount: 9, coupon: { code: 'X' } })).toBe(65.5)
})

// Null and the empty string convert to 0 and are raised to 1; infinity and undefined are not
// finite and fall back to 1.
test.each([[Number.POSITIVE_INFINITY], [null], [undefined], ['']])('%s is a quantity of 1', (value) => {
  expect(wholeQuantity(value)).toBe(1)
})

describe('holds', () => {
  // A fixed moment is handed to the functions, so the results do not depend on the real clock.
  const now = Date.parse('2026-03-02T15:00:00Z')
  // Negative seconds put the start into the future, as after a clock was set back.
  const heldFor = (id: string, seconds: number): CartLine => ({
    ...at('09:00'),
    id,
    hold_started_at: new Date(now - seconds * 1000).toISOString(),
  })
  // The explicit undefined overrides the start that `serviceCartLine` sets.
  const unheld = { ...at('09:00'), id: 'unheld', hold_started_at: undefined }

  // Ten minutes are 600 seconds: 598 used leave 2000 ms, and exactly 600 used already count as run
  // out.
  test.each([
    ['the shortest hold counts', [heldFor('a', 598), heldFor('b', 60)], 10, 2000, []],
    ['one that has run out does not', [heldFor('a', 600), heldFor('b', 60)], 10, 540_000, ['a']],
    ['all have run out', [heldFor('a', 700)], 10, 0, ['a']],
    ['a clock set back gives no more than the whole hold', [heldFor('a', -30)], 90, 5_400_000, []],
    ['a line without a start never runs out', [unheld], 10, null, []],
    ['a tenant without holds', [heldFor('a', 700)], null, null, []],
  ])('%s', (_, lines, minutes, overall, expired) => {
    expect(holdCountdown(lines, minutes, now)).toMatchObject({ overall, expired })
  })

  test('a hold begins once', () => {
    const lines = withHolds([unheld, heldFor('a', 5)], new Date(now))
    // The line without a start gets the full 600 seconds from `now`, while the other keeps its own
    // start and has 595 left.
    expect(holdCountdown(lines, 10, now).perItem).toEqual({ unheld: 600_000, a: 595_000 })
    // When no line lacks a start, the very same array comes back, so a caller can tell by identity
    // that nothing changed.
    expect(withHolds(lines)).toBe(lines)
  })

  // Seconds are rounded up, so 1 ms still reads 00:01, and minutes run past 60 instead of turning
  // into hours.
  test.each([
    [5_400_000, '90:00'],
    [1999, '00:02'],
    [1, '00:01'],
  ])('%i ms are written %s', (left, text) => {
    expect(formatHold(left)).toBe(text)
  })
})
