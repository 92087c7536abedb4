// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { type RefundDraft, refundBody, refundDraftOf, refundProblem } from '../order_detail/refundDraft'
import { nextFulfillmentAction } from './fulfillment'
import { normalizeProductOrder, shippingCents } from './orderPayment'
import { ordersCsv } from './ordersCsv'
import { readOrderTime } from './orderTime'
import type { ProductOrder, ProductOrderAnswer } from './productOrder'

// In the third row 1999 cents become 19.99, and a tax of 1.005 must round to 101 cents although
// 1.005 * 100 falls just under 100.5 in floating point. In the fourth, the succeeded payment turns
// "failed" into "paid", so the label "Declined" is dropped. In the fifth, "Refunded" and
// "refunded" count as the same status, so the label stays. The last two rows show that a refunded
// order without a fulfillment status reads as cancelled, while one already delivered keeps its
// status.
test.each<[Partial<ProductOrderAnswer>, Partial<ProductOrder>]>([
  [{}, { payment_status: 'pending', total_amount: undefined }],
  [
    { card_on_file: true, total: 0 },
    { payment_status: 'card_on_file', total_amount: 0 },
  ],
  [
    { stripe_total_cents: 1999, stripe_tax: 1.005 },
    { total_amount: 19.99, stripe_tax_cents: 101 },
  ],
  [
    { payment_status: 'failed', payment_status_label: 'Declined', payments: [{ status: 'succeeded' }] },
    { payment_status: 'paid', payment_status_label: undefined },
  ],
  [
    { payment_status: 'Refunded', payment_status_label: 'Paid back', payments: [{ status: 'captured' }] },
    { payment_status: 'refunded', payment_status_label: 'Paid back', fulfillment_status: 'cancelled' },
  ],
  [{ payment_status: 'refunded', fulfillment_status: 'delivered' }, { fulfillment_status: 'delivered' }],
])('the order %j is read as %j', (answer, read) => {
  expect(normalizeProductOrder({ id: 1, ...answer })).toMatchObject(read)
})

// Two items at 14.50 make 2900 cents of goods, so 3880 leaves 980 for shipping. An unknown
// subtotal must stay undefined and not turn into 0.
test.each([
  [3880, 980],
  [2900, 0],
  [undefined, undefined],
])('of a payment of %s cents for goods of 2900, %s are for the shipping', (stripe_subtotal_cents, cents) => {
  const items = [1, 2].map((id) => ({ id, total_price: 14.5 }))
  expect(shippingCents({ id: 1, stripe_subtotal_cents, items })).toBe(cents)
})

// A null method counts as pickup, and methods match in any letter case. A status that does not
// belong to the method, such as in_transit for pickup or ready_for_pickup for shipping, leads back
// to pack.
test.each([
  [null, 'packed', 'deliver'],
  ['pickup', 'in_transit', 'pack'],
  ['SHIPPING', 'packed', 'ship'],
  ['shipping', 'ready_for_pickup', 'pack'],
  ['local_delivery', 'in_transit', 'deliver'],
  ['shipping', 'fulfilled', ''],
])('by %s, what follows %s is %s', (delivery_method, fulfillment_status, action) => {
  expect(nextFulfillmentAction({ delivery_method, fulfillment_status })).toBe(action)
})

// Toronto is four hours behind UTC on that day, so 09:00 there is 13:00 UTC. An unknown zone falls
// back to UTC, and an offset written in the value outweighs the company's zone.
test.each([
  ['2026-03-10 09:00:00', 'America/Toronto', '2026-03-10T13:00:00.000Z'],
  ['2026-03-10 09:00:00', 'Nowhere', '2026-03-10T09:00:00.000Z'],
  ['2026-03-10T09:00:00+01:00', 'America/Toronto', '2026-03-10T08:00:00.000Z'],
  ['soon', '', undefined],
])('%s of a company in %s is %s', (value, zone, instant) => {
  expect(readOrderTime(value, zone)?.toUTC().toISO()).toBe(instant)
})

test('the export quotes every field, and no name can run as a formula', () => {
  const order = normalizeProductOrder({
    id: 7,
    client_name: '=Ida "V", jr',
    total: 1200,
    fulfillment_status: 'in_transit',
  })
  // Dropping the header must leave exactly one element, so the file may not end in a line break.
  // Inner quotes are doubled, the leading apostrophe keeps a spreadsheet from reading the name as
  // a formula, and the quotes around $1,200.00 keep its comma from splitting the field.
  expect(ordersCsv([order], 'USD').split('\r\n').slice(1)).toEqual([
    `"7","","'=Ida ""V"", jr","","$1,200.00","USD","Pending","In Transit",""`,
  ])
})

const paid: ProductOrder = {
  id: 1,
  payment_intent_id: 'pi_1',
  inventory_committed: true,
  items: [1, 2].map((id) => ({ id, product_id: id * 10, quantity: 2, product_track_stock: true })),
}
/**
 * Shared by the refund tests below, which spread it into new objects and leave it unchanged.
 */
const draft = refundDraftOf(paid, 'CAD')
const INVALID = 'Enter a valid refund amount'
const TOO_MUCH = 'Refund amount exceeds remaining balance'

// A null amount asks for a full refund, which passes in auto mode but not with auto off. 1500
// cents less 500 refunded leaves 10.00, so 10.01 is too much. An outstanding amount of 0 outweighs
// the total of 1500, and with no figures at all there is no upper limit to check.
test.each<[Partial<RefundDraft>, Partial<ProductOrder>, string | undefined]>([
  [{ amount: null }, { outstanding_amount: 10 }, undefined],
  [{ amount: null, auto: false }, {}, INVALID],
  [{ amount: 0.004 }, {}, INVALID],
  [{ amount: -5 }, {}, INVALID],
  [{ amount: Number.NaN }, {}, INVALID],
  [{ amount: 10.00005 }, { outstanding_amount: 10 }, undefined],
  [{ amount: 10.01 }, { total_cents: 1500, refunded_cents: 500 }, TOO_MUCH],
  [{ amount: null }, { outstanding_amount: 0, total_cents: 1500 }, TOO_MUCH],
  [{ amount: 999 }, {}, undefined],
])('the refund %o of %j: %s', (typed, figures, problem) => {
  expect(refundProblem({ ...draft, ...typed }, { ...paid, ...figures })).toBe(problem)
})

test('a refund restocks only chosen units of stock that was taken off', () => {
  // Both lines are selected, but the quantities come out as 1 and 0, so the second must be missing
  // from the restocked items.
  const items = draft.items.map((line, index) => ({ ...line, selected: true, quantity: 1 - index }))
  // With auto off, the blank provider becomes "manual", 12.345 rounds to 1235 cents and the
  // reverse transfer is left out of the body.
  const manual = { ...draft, items, auto: false, provider: ' ', amount: 12.345, reverseTransfer: true }
  expect(refundBody(manual, paid, 'CAD')).toEqual({
    currency: 'CAD',
    amount_cents: 1235,
    provider: 'manual',
    restock_items: [{ order_item_id: 1, product_id: 10, quantity: 1 }],
  })
  const mistyped = items.map((line) => ({ ...line, quantity: Number.NaN }))
  expect(refundProblem({ ...manual, items: mistyped }, paid)).toBe('Enter how many pieces to restock')
  // The units are chosen, yet nothing is restocked, because this order never took stock off.
  expect(refundBody({ ...draft, items }, { ...paid, inventory_committed: false }, 'CAD')).toEqual({
    currency: 'CAD',
    auto: true,
  })
})
