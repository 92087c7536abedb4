/*
 * Plays the card provider for the sandbox, from preparing a payment to counting it for the
 * booking. A prepared row waits for a card; the confirm route makes it succeeded, or sends the
 * browser to the bank's page, which settles it. Success alone does not touch the booking: that
 * happens when the payment is reported or when recordMade looks for payments nobody reported. Both
 * halves work on the same card_payments table, where status says whether the card was charged and
 * is_recorded whether the booking knows.
 */
import { randomUUID } from 'node:crypto'
import type { Context, Hono } from 'hono'
import { formatCents } from '@/core/money/formatMoney'
import type { Booking } from '../../business/bookings'
import { currencyOf, recordPayment } from '../../business/bookings'
import type { Backend } from '../../core/backend'
import { toCents } from '../../core/lists'
import { refuse } from '../../core/session'
import { owed } from '../../services/front_desk/bookingViews'
import { readJson } from '../bookingRoutes'
import type { StoredPayment } from './data'
import { outsidePage } from './outsidePage'

/** The connected account that the payment provider's library acts for. */
const ACCOUNT = 'acct_sandbox'
const DECLINED = 'Your card was declined.'
/**
 * The keys are the kinds of payment, so that the confirm route can look up the text by
 * payment.kind.
 */
const WITHDRAWN = {
  price: 'This appointment has been paid in the meantime. Your card was not charged.',
  tip: 'You have already left a tip for this visit. Your card was not charged.',
}

/** The payments of one back end: prepared here, completed by the browser, and counted once. */
export function cardPayments(backend: Backend) {
  const { store } = backend
  const payments = store.table('card_payments')
  const bookings = store.table('bookings')

  /** Counts a payment once, however often it is reported. */
  function record(payment: StoredPayment) {
    // A payment whose booking is gone stays unrecorded.
    const booking = bookings.get(payment.booking_id)
    if (payment.is_recorded || !booking) return
    // Marked before the amount is passed on: if recordPayment fails, the payment is left out
    // rather than counted again by the next report.
    payments.update(payment.id, { is_recorded: true })
    recordPayment(backend, booking, {
      type: payment.kind === 'tip' ? 'tip' : 'service',
      amount_cents: payment.amount_cents,
      provider_ref: payment.payment_id,
    })
  }

  return {
    /** Counts what a client has paid and whose page has not reported it yet. */
    recordMade: ({ id }: Booking) =>
      payments.list(({ booking_id, status }) => booking_id === id && status === 'succeeded').forEach(record),

    /** Prepares a payment. One that is still open for the same amount is used again, so that it can be made once only. */
    prepare(booking: Booking, kind: StoredPayment['kind'], amount: number) {
      // Rounding removes the dust of floating point: 1.1 × 100 gives 110.00000000000001, which has
      // to become 110 to match an open row.
      const amount_cents = Math.round(amount * 100)
      // Open means not recorded, so a payment that has succeeded but was not reported is found as
      // well, and confirming it again is refused. Another amount gets a new row and the older one
      // stays; isWithdrawn stops that one once less is owed than it asks for.
      const open = payments.find(
        (row) =>
          row.booking_id === booking.id && row.kind === kind && row.amount_cents === amount_cents && !row.is_recorded,
      )
      const payment_id = `pi_sandbox_${randomUUID().replaceAll('-', '')}`
      const { client_secret } =
        open ??
        payments.insert({
          payment_id,
          client_secret: `${payment_id}_secret_${randomUUID()}`,
          booking_id: booking.id,
          kind,
          amount_cents,
          status: 'requires_payment_method',
          is_recorded: false,
          return_url: '',
        })
      return { client_secret, stripe_account_id: ACCOUNT }
    },

    // Looks at the status and not at is_recorded, so a tip counts from the moment the card is
    // charged, even before it is reported.
    hasTip: ({ id }: Booking) =>
      Boolean(
        payments.find(({ booking_id, kind, status }) => booking_id === id && kind === 'tip' && status === 'succeeded'),
      ),

    report(paymentId: unknown, kind: StoredPayment['kind']) {
      // The kind has to match too, so a tip cannot be reported as the price. Reporting the same
      // payment twice answers ok both times, as record ignores the second.
      const payment = payments.find((row) => row.payment_id === paymentId && row.kind === kind)
      if (!payment || !bookings.get(payment.booking_id)) return refuse(404, 'There is no such payment.')
      if (payment.status !== 'succeeded') refuse(409, 'This payment has not been made.')
      record(payment)
      return { ok: true }
    },
  }
}

/** The payment provider's own end of the card form, and the bank's page that some cards ask for. */
export function cardRoutes(app: Hono, backend: Backend) {
  const { store, apiOrigin } = backend
  const payments = store.table('card_payments')
  const { hasTip } = cardPayments(backend)

  const bySecret = (secret: unknown) =>
    payments.find(({ client_secret }) => client_secret === secret) ?? refuse(404, 'There is no such payment.')
  /** What was paid otherwise is not asked for any more. */
  function isWithdrawn({ kind, booking_id, amount_cents }: StoredPayment) {
    // A price is withdrawn when less is owed than it asks for: with 50 still owed, 5000 cents, a
    // payment of 6800 is stopped. A tip is withdrawn once another has been made, and either kind
    // when its booking is gone.
    const booking = store.table('bookings').get(booking_id)
    if (!booking) return true
    return kind === 'tip' ? hasTip(booking) : toCents(owed(booking)) < amount_cents
  }
  // Only these three fields go to the browser; the secret, the booking and the return address stay
  // here.
  const shown = ({ payment_id: id, status, amount_cents: amount }: StoredPayment) => ({ id, status, amount })

  app.post('/card-payments/read', async (context) => context.json(shown(bySecret((await readJson(context)).secret))))

  app.post('/card-payments/confirm', async (context) => {
    const { secret, card, return_url } = await readJson(context)
    const payment = bySecret(secret)
    // This has to come before the check for withdrawal. A tip that succeeded makes hasTip true by
    // itself, so the client would otherwise read that another tip had been left.
    if (payment.status === 'succeeded')
      return refuse(409, { error: 'This payment has already been made.', payment: shown(payment) })
    if (isWithdrawn(payment)) return refuse(409, { error: WITHDRAWN[payment.kind], payment: shown(payment) })
    if (card === 'refused') return refuse(409, { error: DECLINED, payment: shown(payment) })
    // One card value asks for the bank's page and gets its address in the answer. Values other
    // than that and 'refused' succeed at once.
    const status = card === 'confirmed_elsewhere' ? 'requires_action' : 'succeeded'
    // The return address is kept because the bank's page, a separate request, needs it to send the
    // browser back.
    const changed = payments.update(payment.id, { status, return_url: String(return_url) }) as StoredPayment
    const url = `${apiOrigin}/card-confirmation/${payment.payment_id}`
    return context.json({ ...shown(changed), ...(status === 'requires_action' && { url }) })
  })

  const named = (context: Context) =>
    payments.find(({ payment_id }) => payment_id === context.req.param('id')) ??
    refuse(404, 'There is no such payment.')

  app.get('/card-confirmation/:id', (context) => {
    const { amount_cents, booking_id } = named(context)
    const booking = store.table('bookings').get(booking_id)
    const company = store.table('companies').get(booking?.company_id ?? 0)
    const amount = formatCents(amount_cents, booking && currencyOf(booking, company))
    return context.html(
      outsidePage('Your bank', `${company?.name} asks for ${amount}.`, { pay: `Confirm ${amount}`, refuse: 'Refuse' }),
    )
  })
  app.post('/card-confirmation/:id', async (context) => {
    const payment = named(context)
    const { action } = await context.req.parseBody()
    // Checked again here, since the booking may have been paid in another way while the bank's
    // page was open.
    const isPaying = action === 'pay' && !isWithdrawn(payment)
    const status = isPaying ? 'succeeded' : 'requires_payment_method'
    // Only a payment that waits for the bank changes, so sending the form again cannot undo one
    // that succeeded. A refusal puts it back to the start, where another card can be tried.
    if (payment.status === 'requires_action') payments.update(payment.id, { status })
    // Setting the parameters on a parsed address keeps a query that the return page already has.
    const address = new URL(payment.return_url)
    address.searchParams.set('payment_intent', payment.payment_id)
    address.searchParams.set('payment_intent_client_secret', payment.client_secret)
    address.searchParams.set('redirect_status', isPaying ? 'succeeded' : 'failed')
    // With 303 the browser fetches the next page with GET and does not post the form again.
    return context.redirect(address.href, 303)
  })
}
