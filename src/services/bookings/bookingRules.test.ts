// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { startMillis } from '@/core/dates/startMillis'
import { setCurrentLanguage } from '@/core/i18n/currentLanguage'
import russianPayments from '@/core/i18n/resources/ru/manager.bookings.paymentStatus'
import russianStatuses from '@/core/i18n/resources/ru/manager.bookings.status'
import { amountLeft, amountOverpaid } from '../common/bookingPayment'
import { type AmountInput, buildAmounts } from './amountBuilder'
import { filterBookingRows, storedPageSize, toBookingRow } from './bookingRows'
import { noShowFeeAddress } from './paymentsAddress'

// Major units go in and cents come out. In the first row 100 and 20 make 12,000 cents, 15 percent
// of which is 1,800. In the last, 10 less 30 is -2,000 cents, so the tip of -400 and the total are
// both raised to 0.
test.each<[Partial<AmountInput>, number, number]>([
  [{ base: 100, extra: 20, tipChoice: '15' }, 1800, 13_800],
  [{ base: 0.125 }, 0, 13],
  [{ base: 10, tipChoice: 'custom', customTip: -5 }, 0, 1000],
  [{ base: 10, extra: -30, tipChoice: '20' }, 0, 0],
])('%j gives a tip of %i and a total of %i cents', (input, tip, total) => {
  const blank = { base: null, extra: null, tipChoice: '0', customTip: null } as const
  expect(buildAmounts({ ...blank, ...input })).toMatchObject({ tip, total })
})

// The custom tip needs its `tipChoice` beside it, since `buildAmounts` ignores that field under
// any other choice.
test.each<Partial<AmountInput>>([
  { extra: Number.NaN },
  { base: Number.NaN },
  { tipChoice: 'custom', customTip: Number.NaN },
])('a mistyped %j makes no amount at all', (slip) => {
  expect(buildAmounts({ base: 42.5, extra: null, tipChoice: '0', customTip: null, ...slip })).toBeNull()
})

// A `total_price` of 0 does not count as a price. In the second case the list price of 60 less the
// captured deposit of 43.5 leaves 16.5: the tip pays for no service, and the failed payment took
// nothing. In the third, 43.5 less 43.5 leaves null, not 0.
test("the booking's own amount comes before the list price, less what was captured", () => {
  const service = { base_price: 60 }
  const payments = [
    { type: 'deposit', status: 'captured', amount: 43.5 },
    { type: 'tip', status: 'captured', amount: 5 },
    { type: 'service', status: 'failed', amount: 16.5 },
  ]
  expect(amountLeft({ total_price: 0, amount: 45, service })).toBe(45)
  expect(amountLeft({ total_price: 0, service, payments, payment_status: 'deposit_paid' })).toBe(16.5)
  expect(amountLeft({ amount: 43.5, service, payments })).toBeNull()
})

// A known profile decides alone: 15 wins over the booking's 40, and a profile without a fee
// proposes nothing. Only an undefined profile lets the 40 through. A missing parameter reads as
// null.
test.each([
  [{ cancellation_fee: 15 }, 40, '15'],
  [{}, 40, null],
  [undefined, 40, '40'],
  [undefined, null, null],
])('the profile %j and a fee of %s on the booking propose %s', (profile, no_show_fee, amount) => {
  const address = noShowFeeAddress({ id: 1, no_show_fee }, profile)
  // The address is only a path, and `URL` needs an origin to parse it.
  expect(new URL(address, location.origin).searchParams.get('amount')).toBe(amount)
})

// Toronto is five hours behind UTC on 7 March and four on 8 March, so the same 14:30 is 19:30 and
// then 18:30 in UTC. The second row also has seconds in its time.
test.each([
  ['2026-03-07', '14:30', '2026-03-07T19:30Z'],
  ['2026-03-08', '14:30:00', '2026-03-08T18:30Z'],
])('%s %s in Toronto is %s, also on the day when the clocks change', (date, time, instant) => {
  expect(startMillis(date, time, 'America/Toronto')).toBe(Date.parse(instant))
})

// Visit 3 is a no-show and visit 4 costs 0, so their payment status is empty and neither search
// finds them, although 4 is stored as unpaid.
test('who looks for "paid" does not find the unpaid, nor among these a visit that is not owed', () => {
  const rows = [
    { id: 1, payment_status: 'paid' },
    { id: 2, amount: 80 },
    { id: 3, amount: 80, status: 'no_show' },
    { id: 4, amount: 0, payment_status: 'unpaid' },
  ].map((booking) => toBookingRow(booking))
  const found = (search: string) => filterBookingRows(rows, { departmentId: null, employeeId: null }, search)
  expect([found('paid'), found('unpaid')].map((some) => some.map(({ id }) => id))).toEqual([[1], [2]])
})

// "3 января" is searched as one phrase, or its 3 would also find visit 5 by the telephone number
// 333. "3 Анна" has the form of a day too, but no row holds that phrase, so its words are searched
// one by one and both visits match. English words go on working beside the Russian ones.
test.each([
  ['неявка', [3]],
  ['оплачено', [1]],
  ['Не оплачено', [2]],
  ['23 янв', [1]],
  ['23 января', [1]],
  ['23.1.2027', [1]],
  ['3 января', [4]],
  ['3 Анна', [4, 5]],
  ['Запись № 1', [1]],
  ['paid', [1]],
  ['no-show 2027-01-24', [3]],
])('on a Russian list, "%s" finds %j', (search, found) => {
  // Has to come before the rows are built: the statuses are passed in, but the dates in the search
  // text follow the current language.
  setCurrentLanguage('ru')
  const rows = [
    { id: 1, date: '2027-01-23', payment_status: 'paid' },
    { id: 2, date: '2027-01-24', amount: 80 },
    { id: 3, date: '2027-01-24', amount: 80, status: 'no_show' },
    { id: 4, date: '2027-01-03', client: { full_name: 'Анна', phone: '333' } },
    { id: 5, date: '2027-01-05', client: { full_name: 'Анна', phone: '333' } },
  ].map((booking) => toBookingRow(booking, russianStatuses, russianPayments))
  const shown = filterBookingRows(rows, { departmentId: null, employeeId: null }, search, russianPayments)
  expect(shown.map(({ id }) => id)).toEqual(found)
})

test.each([
  ['mb.pageSize', '100', 10],
  ['mb.pageSize', '50', 50],
  ['mb.pageSize.v2', '100', 100],
])('%s = %s opens pages of %i', (key, value, size) => {
  // The newer key wins over the older, so a value left from another case could decide this one.
  localStorage.clear()
  localStorage.setItem(key, value)
  expect(storedPageSize()).toBe(size)
})

// Two payments of 95 for a price of 95 leave 95 too much, and the refund brings that to 0. Without
// a known price nothing counts as overpaid.
test('what was paid above the price is known until it is refunded', () => {
  const paid = { type: 'service', status: 'captured', amount: 95 }
  const refund = { type: 'refund', status: 'refunded', amount: 95 }
  const overpaid = (payments: object[], amount?: number) => amountOverpaid({ amount, payments })
  expect([overpaid([paid, paid], 95), overpaid([paid, paid, refund], 95), overpaid([paid])]).toEqual([95, 0, 0])
})
