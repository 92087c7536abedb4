/*
 * Pins down the money rules behind the payments screens on plain objects, without rendering
 * anything. Lists of transactions built by `moved` go through the totals, the refund and charge
 * requests, the proposed amounts, and the rows with their summary and filters. Inputs are in major
 * units, whereas refundable sums and the `_cents` fields are in cents. Tables of cases carry most
 * of the rules, so a new edge case is usually one more line in a table.
 */
import { expect, test } from 'vitest'
import { setCurrentLanguage } from '@/core/i18n/currentLanguage'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import farsi from '@/core/i18n/resources/fa/manager.payments'
import russian from '@/core/i18n/resources/ru/manager.payments'
import chinese from '@/core/i18n/resources/zh/manager.payments'
import type { ManagerBooking } from '../shared/managerBooking'
import type { PaymentTransaction } from '../shared/paymentTransaction'
import { cardLabel, chargeRequest, proposedAmount, withAmount } from './charge'
import {
  filterPaymentRows,
  isChargeable,
  isRefundable,
  paymentSummary,
  toPaymentRow,
  toPaymentRows,
} from './paymentRows'
import { blankRefund, type RefundForm, refundRequest } from './refundForm'
import { collectedTotals, refundableCents } from './transactions'

/**
 * Builds a captured transaction; `more` is spread last, so it can replace the status as well as
 * add fields.
 */
const moved = (type: string, amount: number | string, more: PaymentTransaction = {}) => ({
  type,
  amount,
  status: 'captured',
  ...more,
})
/**
 * 80 of service and 20 of tips, the base of several cases. The capitals in the second entry check
 * that type and status are matched regardless of case.
 */
const paid = [moved('service', 80), moved('Tip', 20, { status: 'Captured' })]

// The last two columns are service and tips in cents. The refund of -90 shows that the sign is
// ignored: it uses up the 80 of service, then takes 10 from the tips and leaves 1000. A tip refund
// of 30 works the other way round, taking 20 from the tips and 10 from the service.
test.each<[string, PaymentTransaction[], number, number]>([
  ['a tip refund comes off the tips', [...paid, moved('refund', 20, { metadata: { bucket: 'tip' } })], 8000, 0],
  ['any other off the service first', [...paid, moved('refund', -90)], 0, 1000],
  ['a failed refund counts nowhere', [...paid, moved('refund', 50, { status: 'failed' })], 8000, 2000],
  ['a tip refund beyond the tips', [...paid, moved('refund', 30, { bucket: 'tip' })], 7000, 0],
  ['cents add up', [moved('deposit', 0.1), moved('balance', '0.2'), moved('service', 'x')], 30, 0],
  ['pending money stands in', [moved('balance', 30, { status: 'pending' })], 3000, 0],
])('what is left to refund: %s', (_case, transactions, service, tips) => {
  expect(refundableCents(collectedTotals(transactions))).toEqual({ service, tips })
})

test('the last tip is the latest, the later in the list on a tie, and one without a time', () => {
  const at = (day: string, amount: number) => moved('tip', amount, { timestamp: `2026-03-${day}T10:00:00Z` })
  expect(collectedTotals([at('02', 1), at('02', 2), at('01', 3)]).lastTip).toBe(2)
  // A tip without a time counts as later than a dated one.
  expect(collectedTotals([at('02', 1), moved('tip', 4)]).lastTip).toBe(4)
})

/**
 * The default limits equal what `paid` leaves to refund. No texts are passed, so refusals come in
 * the default English wording.
 */
const requestOf = (form: Partial<RefundForm>, left = { service: 8000, tips: 2000 }) =>
  refundRequest({ ...blankRefund('auto'), ...form }, left, 'EUR')

// The full refund adds up both limits, 8000 + 2000, and a blank reason is left out. In the second
// case 12.346 rounds to 1235 cents and the tip of 5 is dropped because tips are excluded.
test.each<[Partial<RefundForm>, object]>([
  [{ reason: '  ' }, { auto: true, amount_cents: 10_000, include_tips: true }],
  [
    { scope: 'custom', includeTips: false, service: 12.346, tip: 5 },
    { auto: true, amount_cents: 1235, service_refund_cents: 1235, include_tips: false },
  ],
  [
    { scope: 'custom', service: 10 },
    { auto: true, amount_cents: 1000, service_refund_cents: 1000, include_tips: false },
  ],
  [
    { provider: 'manual', manual: 15, reason: ' Late ', refundPlatformFee: true },
    { auto: false, amount_cents: 1500, reason: 'Late', note: 'Late', refund_platform_fee: true },
  ],
])('the refund %j', (form, request) => {
  // `toEqual` treats a key set to undefined like a missing one, so this does not tell the two
  // apart.
  expect(requestOf(form)).toEqual({ currency: 'EUR', ...request })
})

// One cent too much is enough: 80.01 is 8001 against 8000. A tip that is not a number refuses the
// whole refund, even beside a valid service amount, instead of counting as zero.
test.each<[Partial<RefundForm>, string]>([
  [{ scope: 'custom', service: Number.NaN }, 'Enter a service or tip amount to refund.'],
  [{ scope: 'custom', service: 80.01, tip: 1 }, 'Service amount exceeds remaining captured balance.'],
  [{ scope: 'custom', service: 10, tip: Number.NaN }, 'Enter a service or tip amount to refund.'],
  [{ scope: 'custom', tip: 20.01 }, 'Tip amount exceeds remaining captured tips.'],
  [{ provider: 'manual', manual: -1 }, 'Enter a valid amount for manual refunds.'],
])('the refund %j is refused', (form, message) => {
  expect(() => requestOf(form)).toThrow(message)
})

test('a plain charge names no override, and a no-show is offered the fee', () => {
  const booking = { id: 7, status: 'No-Show', client: { id: 3 } }
  // In floating point 1.005 * 100 falls just short of 100.5, so plain rounding would give 100
  // cents; 101 is expected.
  const request = chargeRequest(booking, { cardId: 'pm_1', amount: 1.005, currency: 'CAD' })
  expect(request).toMatchObject({ amount_cents: 101, tip_amount: 0, currency: 'cad', reason: 'manager_charge' })
  // The override fields are added only for the intent `collect`, which this charge does not have.
  expect(request).not.toHaveProperty('amount_override')
  expect(() => chargeRequest(booking, { cardId: 'pm_1', amount: Number.NaN, currency: 'CAD' })).toThrow('valid amount')
  expect(proposedAmount(booking, 25)).toBe(25)
  // Pending money goes before the fee, so 40 is proposed and not 25.
  expect(proposedAmount({ ...booking, payments: [moved('balance', 40, { status: 'pending' })] }, 25)).toBe(40)
  // The visit was not missed, so the fee is ignored and the rest of the price is proposed: 145 -
  // 43.5 = 101.5.
  expect(proposedAmount({ id: 7, amount: 145, payments: [moved('deposit', 43.5)] }, 25)).toBe(101.5)
  // Nothing owed gives null, not 0.
  expect(proposedAmount({ id: 7, amount: 145, payment_status: 'paid' }, 25)).toBeNull()
  expect(cardLabel({ id: 'pm_1' })).toBe('CARD  ????  exp ??/????')
})

// Without an intent the prefilled fee is reduced by what is already held for it. A refund makes it
// due again, and in the last case the deposit of 10 counts while the tip of 5 does not, leaving
// 15.
test.each<[PaymentTransaction[], number]>([
  [[], 25],
  [[moved('no_show', 25)], 0],
  [[moved('no_show', 25), moved('refund', 25)], 25],
  [[moved('deposit', 10), moved('tip', 5)], 15],
])('of a no-show fee of 25 after %j, %i is proposed', (payments, left) => {
  // A result of 0 must survive here: falling through to the other proposals would ask for a fee
  // that is already paid.
  expect(proposedAmount({ id: 7, payments }, 25, { amount: 25 })).toBe(left)
})

// The starting charge is 95 with a tip of 13. Paying 90 is 5 less, so the tip drops to 8; paying
// 70 is 25 less, which uses up the tip of 13 and then the extra of 12. A higher amount changes
// neither part, and a negative extra is left alone.
test.each([
  ['what was prepared', 12, 95, { extra: 12, tip: 13 }],
  ['with tax added to it', 12, 107.35, { extra: 12, tip: 13 }],
  ['without the tip', 12, 82, { extra: 12, tip: 0 }],
  ['with a smaller tip', 12, 90, { extra: 12, tip: 8 }],
  ['without tip and extra', 12, 70, { extra: 0, tip: 0 }],
  ['a part of the price', 12, 40, { extra: 0, tip: 0 }],
  ['with a discount, without the tip', -12, 82, { extra: -12, tip: 0 }],
])('a prepared charge is changed to %s', (_case, extra, amount, parts) => {
  expect(withAmount({ amount: 95, extra, tip: 13 }, amount)).toEqual({ amount, ...parts })
})

/**
 * The total includes the tip: paid, it reads as $60.00 captured with $10.00 of it as tip.
 */
const order = { total: 60, tip: 10 }
const ofPayment = (provider_ref: string, amount: number, day: string) =>
  moved('service', amount, { provider_ref, timestamp: `2026-03-${day}T10:00:00Z` })

// Captured stays gross, with refunds listed beside it. The paid order stands in for the
// transactions of 100 instead of being added to them, and two payments with different references
// both count.
test.each<[Partial<ManagerBooking>, string]>([
  [{ payments: [ofPayment('b', 50, '02'), ofPayment('a', 60, '01')] }, 'Captured $110.00'],
  [{ amount: 145, payments: [moved('deposit', 43.5)] }, 'Captured $43.50 | Owed $101.50'],
  [
    { payments: [moved('deposit', 23.05, { method: 'Visa' }), moved('service', 53.79, { method: 'Cash' })] },
    'Captured $76.84 | Visa $23.05 | Cash $53.79',
  ],
  [{ payments: [moved('service', 40, { status: 'pending' })] }, 'No captures | Pending $40.00'],
  [{ payments: [...paid, moved('refund', 20)] }, 'Captured $100.00 (Tip $20.00) | Refunded $20.00'],
  [{ payments: paid, product_order: { ...order, paid: true } }, 'Captured $60.00 (Tip $10.00)'],
  [{ product_order: { ...order, status: 'pending' } }, 'No captures | Pending $60.00'],
])('the payments of %j read "%s"', (booking, summary) => {
  expect(paymentSummary(toPaymentRow({ id: 1, ...booking }), 'USD')).toBe(summary)
})

test('what is held after a refund and a new fee can be refunded', () => {
  const payments = [moved('service', 80), moved('refund', 80, { status: 'refunded' })]
  const isHeld = (more: PaymentTransaction[]) => isRefundable(toPaymentRow({ id: 1, payments: [...payments, ...more] }))
  // The first 80 has gone back in full, so only the fee of 25 makes the booking refundable again.
  expect([isHeld([]), isHeld([moved('no_show', 25)])]).toEqual([false, true])
})

// Booking 30 leads because it has a payment, although 40 has a later date; the three without
// payments follow by date, latest first.
test('the latest activity comes first and unpaid bookings last, narrowed by status and by "#id"', () => {
  const rows = toPaymentRows([
    { id: 40, date: '2026-04-01', start_time: '09:00' },
    { id: 12, status: 'no-show', date: '2026-03-01', start_time: '09:00' },
    { id: 30, payment_status: 'partially_refunded', payments: [ofPayment('a', 30, '03')] },
    { id: 31, payment_status: 'refunded', date: '2026-03-02', start_time: '09:00' },
  ])
  const ids = (...filter: [Parameters<typeof filterPaymentRows>[1], string]) =>
    filterPaymentRows(rows, ...filter).map(({ booking }) => booking.id)
  // The refunded filter includes partial refunds, and the no-show filter accepts the hyphenated
  // spelling. The search ignores the space before "#12" and also reads Persian digits.
  expect([ids('all', ''), ids('refunded', ''), ids('no_show', ''), ids('all', ' #12'), ids('all', 'شماره ۱۲')]).toEqual(
    [[30, 40, 31, 12], [30, 31], [12], [12], [12]],
  )
})

test('only a visit that is owed by now is called unpaid, and is found by its day', () => {
  const undone = [moved('service', 80), moved('refund', 80, { status: 'refunded', forgiven: 0 })]
  // Years this far apart keep one visit past and the other to come, whenever the test is run.
  const [past, coming] = [
    { date: '2020-03-01', start_time: '09:00' },
    { date: '2999-03-01', start_time: '09:00' },
  ]
  // Each booking differs from a plain unpaid visit in one respect or a few: no saved card, a
  // future date, another status, a price of zero, or how its payment ended.
  const rows = toPaymentRows([
    { id: 1, status: 'completed', amount: 80, ...past },
    { id: 2, status: 'booked', amount: 80, card_on_file: true, ...past },
    { id: 3, status: 'booked', amount: 80, ...coming },
    { id: 4, status: 'cancelled', amount: 80, card_on_file: true, ...past },
    { id: 5, status: 'no_show', amount: 80, card_on_file: true, ...past },
    { id: 6, status: 'completed', amount: 0, ...past },
    ...['failed', 'processing', 'refunded'].map((status, index) => {
      const payments = status === 'refunded' ? undone : [moved('service', 80, { status })]
      // Gives ids 7 for failed, 8 for processing and 9 for refunded; the expected lists below
      // depend on this order.
      return { id: 7 + index, status: 'completed', amount: 80, card_on_file: true, payments, ...past }
    }),
    {
      id: 10,
      status: 'no_show',
      amount: 80,
      card_on_file: true,
      payments: [moved('no_show', 25, { status: 'failed' })],
    },
  ])
  // Sorted by id because the order of the rows is not what is tested here.
  const idsOf = (some: typeof rows) => some.map(({ booking }) => booking.id).sort((a, b) => a - b)
  // A declined card pays nothing, and what came back before the visit is owed again.
  expect(idsOf(filterPaymentRows(rows, 'unpaid', ''))).toEqual([1, 2, 7, 9])
  expect(idsOf(filterPaymentRows(rows, 'all', '2999-03-01'))).toEqual([3])
  // Being chargeable differs from being unpaid: 1 is owed but has no saved card, while the
  // no-shows 5 and 10 can be charged without being called unpaid. With the payment of 8 still
  // processing, it is neither.
  expect(idsOf(rows.filter(isChargeable))).toEqual([2, 5, 7, 9, 10])
})

// Every word of the search has to match, the method as well as the day, in the language and date
// style of the screen.
test.each([
  ['en', paymentTexts.english, 'cash 2027-01-04'],
  ['ru', russian, 'наличные 4 янв'],
  ['ru', russian, 'наличные 4.1.2027'],
  ['fa', farsi, 'نقد ۴ ژانویه'],
  ['zh', chinese, '现金 2027/1/4'],
])('in "%s", the till is closed by method and day, as the clock of the business had it', (language, texts, search) => {
  // Set before the rows are built and searched, so each case has its own language and does not
  // rely on the one before.
  setCurrentLanguage(language)
  const at = (id: number, method: string, timestamp: string) => ({
    id,
    timezone: 'America/Toronto',
    payments: [moved('service', 80, { method, timestamp })],
  })
  // Toronto is five hours behind UTC in January. The first payment falls on 4 January at 20:00
  // there, although its timestamp says the 5th. The second has the right day but another method,
  // and the third is cash from the evening of the 3rd, so only the first may be found.
  const bookings = [
    at(1, 'Cash', '2027-01-05T01:00:00Z'),
    at(2, 'Terminal', '2027-01-04T15:00:00Z'),
    at(3, 'Cash', '2027-01-04T01:00:00Z'),
  ]
  expect(filterPaymentRows(toPaymentRows(bookings, texts), 'all', search).map(({ booking }) => booking.id)).toEqual([1])
})
