/*
 * Lists a client's saved cards, charges one of them for a booking, and refunds what a booking's
 * charges still hold. Both money routes first load the booking through deskBooking, run their
 * refusals, and only then write to the ledger, so a refused request leaves no movement behind.
 * Movements that share a provider_ref form one charge, which is what a later refund draws on.
 */
import { randomUUID } from 'node:crypto'
import type { Hono } from 'hono'
import { formatCents } from '@/core/money/formatMoney'
import type { ManagerChargeRequest, SavedCard } from '@/services/payments/charge'
import type { RefundRequest } from '@/services/payments/refundForm'
import { cardHolders } from '../../booking/client_portal/savedCards'
import { type Booking, currencyOf, recordPayment } from '../../business/bookings'
import { type StaffRequest, staffRoutes } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { sum } from '../../core/lists'
import { refuse } from '../../core/session'
import { deskTransaction, isSettled } from './bookingViews'
import { deskBooking, deskRoutes, positiveCents, requireCardPayments } from './desk'
import { chargesOf, refundFrom } from './refunds'
import { recordSale } from './sales'

/** The card that its bank always refuses. */
export const DECLINED_LAST4 = '0002'

/** Charges of saved cards, and refunds. */
export function moneyRoutes(app: Hono, backend: Backend) {
  const desk = deskRoutes(app, backend)

  function cardsOfClient({ find, rows, company }: Pick<StaffRequest, 'find' | 'rows' | 'company'>, id: unknown) {
    const client = find('clients', id)
    // A client record without an account may still have bookings made while signed in; the first
    // of these lends its account, so that the cards saved there are found as well.
    const signedIn = rows('bookings', (booking: Booking) => booking.client_id === client.id && booking.account_id)[0]
    const cardsOf = cardHolders(backend, company.id)
    return cardsOf({ account_id: client.account_id ?? signedIn?.account_id ?? null, email: client.email })
  }

  desk.get('/api/manager/clients/:id/payment-methods', (request) => ({
    payment_methods: cardsOfClient(request, request.params.id).map(
      ({ id, brand, last4, exp_month, exp_year }): SavedCard => ({
        id: `pm_${id}`,
        card: { brand, last4, exp_month, exp_year },
      }),
    ),
  }))

  desk.post<ManagerChargeRequest>('/api/manager/charge', (request) => {
    const { body, company } = request
    const booking = deskBooking(request, body.appointment_id)
    requireCardPayments(backend, company.id)
    // Searching only the cards of the booking's client keeps a card of somebody else from being
    // charged, even when its id is known. The prefix must match the one given out by the list
    // above.
    const card =
      cardsOfClient(request, booking.client_id).find(({ id }) => `pm_${id}` === body.payment_method_id) ??
      refuse(404, 'This card is no longer on file.')
    const cents = positiveCents(body.amount_cents)
    // The tip is part of the amount, not added to it: 5000 cents with a tip of 800 are entered as
    // 4200 for the service and 800 as the tip. A negative tip counts as none.
    const tip = Math.max(0, body.tip_amount_cents ?? 0)
    const currency = currencyOf(booking, company)
    if (body.currency !== currency?.toLowerCase()) refuse(400, `This booking is billed in ${currency}.`)
    if (tip > cents) refuse(400, 'The tip cannot be more than the amount.')
    // Only a charge with an override is stopped on a settled booking. Any other goes on to
    // recordSale, which raises the price by what a service charge brings above the amount due.
    if (body.amount_override_cents && isSettled(booking)) refuse(409, 'This booking is already paid.')
    if (card.last4 === DECLINED_LAST4) refuse(402, 'The card was declined.')

    // Service and tip are entered with the same provider_ref, so chargesOf later sees them as one
    // charge with two buckets.
    const movement = {
      provider_ref: `pi_desk_${randomUUID().slice(0, 8)}`,
      method: `${card.brand} •••• ${card.last4}`,
      note: body.reason === 'manager_charge' ? undefined : body.reason,
    }
    const type = booking.status === 'no_show' ? 'no_show' : 'service'
    // The tip bypasses recordSale, since it must neither raise the price nor count towards the
    // payment status that is set there.
    recordSale(backend, booking, { ...movement, type, amount_cents: cents - tip })
    recordPayment(backend, booking, { ...movement, type: 'tip', amount_cents: tip })
    return { message: `Charged ${formatCents(cents, currency)}.` }
  })

  // Refunds name only can_manage_shifts, without the right to collect one's own payments that
  // charging also lists.
  staffRoutes(app, backend, 'can_manage_shifts').post<RefundRequest>('/api/payments/refund/:id', (request) => {
    const { body, company } = request
    const booking = deskBooking(request)
    const cents = positiveCents(body.amount_cents)
    if (body.auto) requireCardPayments(backend, company.id)
    const all = chargesOf(backend, booking)
    if (!sum(all, ({ held }) => held.service + held.tip)) refuse(409, 'Already fully refunded.')

    const byCard = all.filter(({ provider }) => provider === 'stripe')
    // A manual refund uses up money taken outside Stripe before it touches card charges; an
    // automatic one can reach card charges only. Within each group the latest charge stays first.
    const charges = body.auto ? byCard : [...all.filter(({ provider }) => provider !== 'stripe'), ...byCard]
    const heldService = sum(charges, ({ held }) => held.service)
    const heldTip = body.auto && !body.include_tips ? 0 : sum(charges, ({ held }) => held.tip)
    // Unless the request names the tip's share, the service is refunded first and only the excess
    // comes from tips: with 8000 held for the service and 1000 as tips, 8500 splits into 8000 and
    // 500. An automatic refund without include_tips holds no tips to draw on, so the same request
    // is refused.
    const tip = body.tip_refund_cents ?? Math.max(0, cents - heldService)
    if (tip > heldTip || cents - tip > heldService)
      refuse(
        400,
        charges.length < all.length
          ? 'Money that was taken offline can only be refunded manually.'
          : 'This is more than is left to refund.',
      )

    // refundFrom spreads these fields last, so they replace the provider of the original charge: a
    // card charge paid back by hand is entered as manual.
    const fields = { note: body.note, provider: body.auto ? 'stripe' : 'manual' } as const
    const [first] = [
      ...refundFrom(backend, booking, charges, { ...fields, bucket: 'service', cents: cents - tip }),
      ...refundFrom(backend, booking, charges, { ...fields, bucket: 'tip', cents: tip }),
    ]
    const currency = currencyOf(booking, company)
    return {
      message: `Refunded ${formatCents(cents, currency)}.`,
      refund_transaction: first && deskTransaction(first, currency),
    }
  })
}
