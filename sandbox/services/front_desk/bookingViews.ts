/*
 * Works out what a booking still owes and how the desk sees it. The tests for settled, part-paid
 * and owed all build on amountDue, so they agree with each other. bookingViews gathers the
 * tenant's rows into maps and returns a function that turns one booking into a row of the desk's
 * list, with its payments in the desk's words. Bookings hold amounts in whole currency units,
 * payments in cents.
 */
import type { ManagerBooking } from '@/services/shared/managerBooking'
import { cardHolders } from '../../booking/client_portal/savedCards'
import { type Booking, currencyOf, type Payment, paymentsOf, totalOf, transactionView } from '../../business/bookings'
import type { StaffRequest } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { byId, groupBy, round, sum } from '../../core/lists'
import { wallClock } from '../../core/zoneDay'

/** The desk's screens speak of money that was "captured" where the client's say "paid". */
export function deskTransaction(payment: Payment, currency: string | undefined) {
  const view = transactionView(payment, currency)
  return { ...view, status: view.status === 'paid' ? 'captured' : view.status }
}

/**
 * Returned money is not asked for again: a total of 100 with 60 paid and 40 returned leaves 0. An
 * overpaid booking gives 0 as well, never a negative amount.
 */
export const amountDue = (booking: Booking) =>
  round(Math.max(0, totalOf(booking) - booking.paid - (booking.returned ?? 0)))

export const takesPlace = ({ status }: Booking) => status !== 'cancelled' && status !== 'no_show'

/** What the client still has to pay. A visit that does not take place is not owed. */
export const owed = (booking: Booking) => (takesPlace(booking) ? amountDue(booking) : 0)

/** What the client reads of it. */
export const clientMoney = (backend: Backend, booking: Booking) => ({
  amount_paid: booking.paid,
  amount_refunded: sum(paymentsOf(backend, booking), (one) => (one.type === 'refund' ? one.amount_cents : 0)) / 100,
  amount_due: owed(booking),
})

/**
 * The status alone does not settle it: a booking marked 'paid' that still has a rest is open.
 */
export const isSettled = (booking: Booking) => booking.payment_status === 'paid' && !amountDue(booking)

/** A payment may have left a rest. */
export const statusOfPaid = (booking: Booking) => (amountDue(booking) ? 'deposit_paid' : 'paid')

/** The client must pay before the visit is certain. */
export const isAwaitingPayment = ({ awaits_payment, status, payment_status }: Booking) =>
  Boolean(awaits_payment) && status === 'booked' && payment_status === 'unpaid'

/**
 * A card on file replaces only 'unpaid'; a deposit or a refund stays visible even when the client
 * has a card.
 */
function paymentStatusOf({ payment_status }: Booking, hasCard: boolean) {
  if (payment_status === 'covered_by_package') return 'paid'
  return payment_status === 'unpaid' && hasCard ? 'card_on_file' : payment_status
}

/** Looks everything up once, since a tenant has thousands of bookings. */
export function bookingViews(backend: Backend, { rows, company }: Pick<StaffRequest, 'rows' | 'company'>) {
  const { timezone } = company
  const services = byId(rows('services'))
  const staff = byId(rows('staff'))
  const clients = byId(rows('clients'))
  const ledger = groupBy(rows('payments'), ({ booking_id }) => booking_id)
  const cardsOf = cardHolders(backend, company.id)
  // Bookings often share a start or an end, so each instant is converted once. The instant can be
  // the whole key because all rows use the company's one timezone.
  const clocks = new Map<string, ReturnType<typeof wallClock>>()

  function clockAt(instant: string) {
    const clock = clocks.get(instant) ?? wallClock(Date.parse(instant), timezone)
    clocks.set(instant, clock)
    return clock
  }

  return (booking: Booking): ManagerBooking => {
    const service = services.get(booking.service_id)
    const provider = staff.get(booking.provider_id)
    // A booking without a client_id looks up 0. Name and email come from the booking, so they show
    // even when no client is found; id and phone are then undefined.
    const client = clients.get(booking.client_id ?? 0)
    const [start, end] = [clockAt(booking.start), clockAt(booking.end)]
    const hasCard = cardsOf({ account_id: booking.account_id, email: booking.client_email }).length > 0
    const currency = currencyOf(booking, company)
    // The tip is left out: a total of 112 with a tip of 12 shows as 100.
    const amount = round(totalOf(booking) - booking.tip)
    // 'pending' exists only in this view; the stored status stays 'booked'. Both clocks carry
    // their time as start_time, which is why end_time reads end.start_time. A booking without
    // payments has payments undefined, not an empty list.
    return {
      id: booking.id,
      status: isAwaitingPayment(booking) ? 'pending' : booking.status,
      date: start.date,
      start_time: start.start_time,
      end_time: end.start_time,
      local_date: start.date,
      local_start_time: start.start_time,
      local_end_time: end.start_time,
      timezone,
      appointment_timezone: timezone,
      client: { id: client?.id, full_name: booking.client_name, email: booking.client_email, phone: client?.phone },
      service: service && {
        id: service.id,
        name: service.name,
        // Where a visit has no amount, the desk asks for this: nothing for a free one.
        base_price: amount && (booking.service_price || service.base_price),
        booking_mode: service.booking_mode,
      },
      recruiter: provider && { id: provider.id, full_name: provider.full_name, department_id: provider.department_id },
      payment_status: paymentStatusOf(booking, hasCard),
      card_on_file: hasCard,
      amount,
      currency,
      manager_note: booking.manager_note,
      payments: ledger.get(booking.id)?.map((payment) => {
        const view = deskTransaction(payment, currency)
        // Picking the fields by name keeps whatever else the transaction view holds out of the
        // answer.
        const { type, bucket, status, amount, forgiven, method, provider_ref, timestamp } = view
        return { type, bucket, status, amount, forgiven, method, provider_ref, timestamp }
      }),
    }
  }
}
