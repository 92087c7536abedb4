// @vitest-environment jsdom
import { QueryClient } from '@tanstack/react-query'
import { expect, test } from 'vitest'
import { recordRequests } from '@/testing/recordRequests'
import { derivePaymentStatus, paymentStatusLabel } from '../common/bookingPayment'
import { bookingRowTint, bookingStatusLabel, type ManagerBooking } from './managerBooking'
import { listManagerBookings, managerBookingsQuery, readIntoList } from './managerBookingsApi'

/**
 * These payments have no type or amount, so in the rows that use them the label has to follow from
 * statuses and flags.
 */
const payments = (...statuses: string[]) => statuses.map((status) => ({ status }))

/**
 * The same deposit settles a price of 43.5 but leaves 101.5 open of 145, hence "Paid" in one row
 * and "Partly paid" in others.
 */
const deposit = { type: 'deposit', status: 'captured', amount: 43.5 }
/**
 * A tip does not count towards the price: a booking with a card on file and only this payment
 * still reads "Card on file".
 */
const tip = { type: 'tip', status: 'captured', amount: 10 }

test.each<[Partial<ManagerBooking>, string]>([
  [{}, 'Unpaid'],
  [{ card_on_file: true }, 'Card on file'],
  [{ payment_status: 'pending', payments: payments('SUCCEEDED') }, 'Paid'],
  [{ product_order: { paid: true } }, 'Paid'],
  [{ paid: true, payments: payments('partially_refunded', 'refunded') }, 'Partially refunded'],
  [{ payments: payments('failed', 'succeeded', 'refunded') }, 'Refunded'],
  [{ payment_status: 'unpaid', payments: payments('failed') }, 'Failed'],
  [{ payment_status: 'requires_capture' }, 'Requires Capture'],
  [{ payment_status: 'deposit_paid', paid: true, amount: 145, payments: [deposit] }, 'Partly paid'],
  [{ payment_status: 'deposit_paid', amount: 43.5, payments: [deposit] }, 'Paid'],
  [{ payment_status: 'pending', amount: 145, payments: [deposit] }, 'Partly paid'],
  [
    { payment_status: 'paid', payments: [deposit, { type: 'refund', status: 'refunded', amount: 10 }] },
    'Partially refunded',
  ],
  [{ payment_status: 'paid', paid: true, amount: 145, payments: [deposit] }, 'Partly paid'],
  [{ payment_status: 'paid', status: 'no-show', amount: 145, payments: [deposit] }, 'Paid'],
  [{ payment_status: 'paid', amount: 145, payments: [] }, 'Paid'],
  [{ payment_status: 'covered_by_package', amount: 145, payments: [deposit] }, 'Paid'],
  [{ payment_status: 'card_on_file', payments: [tip] }, 'Card on file'],
  [{ payment_status: 'deposit_paid', amount: 0, payments: [tip] }, 'Paid'],
])('the payment of %j reads "%s"', (booking, label) => {
  expect(paymentStatusLabel(derivePaymentStatus(booking).status)).toBe(label)
})

test('both spellings of a no-show are one status, and unknown codes still get words', () => {
  // The empty string is falsy, so it gets the code 'unknown' before a label is looked up.
  expect(['No-Show', 'rescheduled', ''].map((status) => bookingStatusLabel(status))).toEqual([
    'No-show',
    'Rescheduled',
    'Unknown',
  ])
  // The tints are keyed by `no_show`, so this is found only because the status is normalized
  // first.
  expect(bookingRowTint('No-Show')).toBeDefined()
})

// The inner arrays are argument lists: one answer is a bare array whose `appointment_id` has to
// become `id`, the other an object with `bookings`.
test.each([[[{ appointment_id: 4 }]], [{ bookings: [{ id: 4 }] }]])('bookings are read from %j', async (data) => {
  recordRequests(() => ({ status: 200, data }))
  expect((await listManagerBookings()).bookings).toMatchObject([{ id: 4 }])
})

test('a list that was asked for before a payment, and comes after it, does not take the payment back', async () => {
  const stored = { id: 4, status: 'booked', payment_status: 'unpaid' }
  // The copy keeps the list's answer at 'unpaid' when `stored` changes below.
  const before = [{ ...stored }, { id: 5, status: 'booked' }]
  let deliver = () => {}
  const delivered = new Promise<void>((resolve) => {
    deliver = resolve
  })
  const requests = recordRequests(async (line) => {
    if (line.endsWith('/details')) return { status: 200, data: { ...stored } }
    await delivered
    return { status: 200, data: before }
  })
  const client = new QueryClient()
  // Not awaited: the list's request has to be pending while the booking is read twice.
  const list = client.fetchQuery(managerBookingsQuery)
  await readIntoList(client, 4)
  stored.payment_status = 'paid'
  // Nothing is cached yet, so both reads wait for the list and are laid over it in the order they
  // were made; the paid one comes last.
  await readIntoList(client, 4)
  deliver()
  await list
  const shown = client.getQueryData(managerBookingsQuery.queryKey)?.bookings
  expect(shown).toMatchObject([{ id: 4, payment_status: 'paid' }, { id: 5 }])
  // One list and two readings of details: the list is not requested again.
  expect(requests).toHaveLength(3)
})
