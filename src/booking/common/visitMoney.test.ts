/*
 * Pins down the amounts and the note that `moneyWords` gives for a visit. `wordsOf` flattens its
 * result into one line of rows and the note, so a case fits in a table row. Rows are compared
 * exactly, in their order; notes only by pattern, where `/^$/` demands that there is none.
 */
import { expect, test } from 'vitest'
import { moneyWords, type VisitMoney } from './visitMoney'

/**
 * `more` hands on the optional flags in their order; a test that leaves them out gets the defaults
 * of `moneyWords`.
 */
const wordsOf = (money: VisitMoney, ...more: boolean[]) => {
  const { rows, note } = moneyWords(money, (amount) => amount.toFixed(2), ...more)
  return [rows.map(({ label, text }) => `${label} ${text}`).join(', '), note]
}

// The amount paid comes without what was refunded, and the row adds it back: 84.30 + 40.00 reads
// "Amount paid 124.30". A payment that is no more than the tip leaves the due amount "before tax",
// while a deposit of 37.29 does not.
test.each<[string, VisitMoney, string, RegExp]>([
  [
    'to be paid there',
    { amount_due: 110 },
    'Amount due before tax 110.00',
    /^No online payment .* pay at the appointment/,
  ],
  [
    'to be paid first',
    { amount_due: 110, payment_link: '/pay' },
    'Amount due 110.00',
    /confirmed as soon as you have paid/,
  ],
  [
    'of a saved card',
    { payment_status: 'card_on_file', amount_due: 110 },
    'Amount due before tax 110.00',
    /card has been/,
  ],
  [
    'with a tip alone',
    { amount_paid: 10, tip_amount: 10, amount_due: 110 },
    'Amount paid 10.00, Amount due before tax 110.00',
    /^Please/,
  ],
  ['paid', { payment_status: 'paid', amount_paid: 124.3, amount_due: 0 }, 'Amount paid 124.30', /^$/],
  ['with a deposit', { amount_paid: 37.29, amount_due: 87.01 }, 'Amount paid 37.29, Amount due 87.01', /^Please/],
  [
    'refunded in part',
    { amount_paid: 84.3, amount_refunded: 40, amount_due: 0 },
    'Amount paid 124.30, Refunded 40.00',
    /^$/,
  ],
  ['owed again', { amount_refunded: 9, amount_due: 9 }, 'Amount paid 9.00, Refunded 9.00, Amount due 9.00', /^Please/],
  ['over and not paid', { status: 'completed', amount_due: 110 }, 'Amount due before tax 110.00', /^$/],
  ['missed', { status: 'no_show', payment_status: 'unpaid', total: 110 }, 'Amount due 0.00', /^$/],
  ['missed, with a fee to pay', { status: 'no-show', amount_due: 30 }, 'Amount due before tax 30.00', /^$/],
  [
    'missed, with a fee',
    { payment_status: 'paid', total: 110, amount_paid: 30, amount_due: 0 },
    'Amount paid 30.00',
    /^$/,
  ],
  [
    'of a package',
    { payment_status: 'package', amount_due: 0 },
    'Covered by package 0.00',
    /^This booking was covered/,
  ],
  [
    'of a package, with more',
    { payment_status: 'package', amount_due: 20 },
    'Amount due before tax 20.00',
    /not what was added/,
  ],
])('a visit %s', (_case, money, rows, note) => {
  expect(wordsOf(money, true)).toEqual([rows, expect.stringMatching(note)])
})

// With a total alone, the status has to tell whether the 90.00 is paid or due. "deposit_paid" and
// "refunded" do not say how much, so the row stays a plain "Total".
test.each([
  ['succeeded', 'Amount paid 90.00', /^$/],
  ['covered_by_package', 'Covered by package 0.00', /package credits/],
  ['card_on_file', 'Amount due 90.00', /card has been stored/],
  ['unpaid', 'Amount due 90.00', /pay at the appointment/],
  ['deposit_paid', 'Total 90.00', /rest is due/],
  ['refunded', 'Total 90.00', /^$/],
  ['', 'Total 90.00', /^$/],
])('where no amounts are named, the payment status "%s" reads %s', (payment_status, rows, note) => {
  expect(wordsOf({ payment_status, total: 90 })).toEqual([rows, expect.stringMatching(note)])
})

test('a list of facts also names zeros', () => {
  // The second flag adds the zero rows, even for a paid amount that was not given.
  expect(wordsOf({ amount_due: 0 }, true, true)[0]).toBe('Amount paid 0.00, Amount due 0.00')
  // A package visit gets no "Amount paid" row, and here no "Covered by package" either.
  expect(wordsOf({ payment_status: 'package', amount_due: 0 }, true, true)[0]).toBe('Amount due 0.00')
})
