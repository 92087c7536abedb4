/*
 * Runs the whole app on payment, tip and review links against the sandbox back end, and checks
 * both what the client reads and which requests were made. Nearly all tests start with openLink,
 * which books visit 9000 and hands back helpers to press buttons and read the booking. Counting
 * the requests seen under CHARGE is how the tests prove that a card was not charged twice. Faults
 * are set on the back end just before the step that should meet them, as each one waits for the
 * next matching request.
 */
import type { StoredPayment } from '@sandbox/booking/links/data'
import { type Booking, recordPayment } from '@sandbox/business/bookings'
import type { Sandbox } from '@sandbox/createSandbox'
import { cleanup, render, screen, waitFor, within } from '@testing-library/react'
import { describe, expect, onTestFinished, test, vi } from 'vitest'
import { App } from '@/app/App'
import { browser } from '@/core/platform/browser'
import { sessionStore } from '@/core/storage'
import { bookGuestFacial } from '@/testing/guestFacial'
import { renderApp } from '@/testing/renderApp'

const SITE = '/sunrise-studio'
const PAY = `${SITE}/pay/9000?pi=secret`
const TIP = `${SITE}/tip/9000?token=secret`
const REVIEW = `${SITE}/review/9000?t=secret`

const CHARGE = 'POST /card-payments/confirm'
const PAYMENT_REPORT = 'POST /api/payments/confirm'
const TIP_REPORT = 'POST /public/sunrise-studio/feedback/tip-record'

/**
 * The visit ends at 16:00 UTC on 1 March and is completed; the usual clock of openLink stands at 2
 * March, so a tip or a review is due.
 */
const bookFacial = (sandbox: Sandbox) =>
  bookGuestFacial(sandbox, {
    start: '2026-03-01T15:00:00.000Z',
    end: '2026-03-01T16:00:00.000Z',
    status: 'completed',
    created_at: '2026-02-20T15:00:00.000Z',
  })

/**
 * Opens a link in a sandbox that already holds the visit. A test may pass its own clock or host,
 * which replace the defaults because options are spread after them.
 */
async function openLink(path: string, { prepare, ...options }: Parameters<typeof renderApp>[1] = {}) {
  const opened = await renderApp(path, {
    now: '2026-03-02T15:00:00Z',
    ...options,
    // The facial is booked first, so that a test's own prepare can already find and change booking
    // 9000.
    prepare(sandbox) {
      bookFacial(sandbox)
      prepare?.(sandbox)
    },
  })
  const { user, backend } = opened
  return {
    ...opened,
    // A function rather than a value: each call reads the row afresh, so an assertion sees what
    // the last step has written.
    booking: () => backend.store.table('bookings').get(9000),
    // Waits for the button to appear, so tests can press through several steps without waiting in
    // between.
    press: async (name: string) => user.click(await screen.findByRole('button', { name })),
  }
}

/** A payment that the card has made and nobody has reported. */
const charged =
  (kind: StoredPayment['kind'], amount_cents: number) =>
  ({ store }: Sandbox) => {
    // The state between charge and report: the money has moved, but is_recorded is false and the
    // booking knows nothing of it. The page has to find this payment and report it instead of
    // charging again.
    store.table('card_payments').insert({
      payment_id: 'pi_made',
      client_secret: 'pi_made_secret',
      booking_id: 9000,
      kind,
      amount_cents,
      status: 'succeeded',
      is_recorded: false,
      return_url: '',
    })
  }

describe('paying for an appointment', () => {
  test('a refused card can be replaced by another, and a double click charges it once', async () => {
    const { user, backend, booking, press } = await openLink(PAY)
    await press('Refused')
    await press('Pay now')
    expect(await screen.findByText('Your card was declined.')).toBeVisible()
    expect(screen.getByLabelText('Card number')).toHaveValue('4000 0000 0000 0002')
    await press('Accepted')
    await user.dblClick(screen.getByRole('button', { name: 'Pay now' }))
    expect(await screen.findByText('Payment received. Your appointment is confirmed.')).toBeVisible()
    // One charge for the refused card and one for the accepted card; the second click of the
    // double click must add none.
    expect(backend.seen(CHARGE)).toHaveLength(2)
    expect(backend.seen(PAYMENT_REPORT)).toMatchObject([{ body: { appointment_id: 9000, amount: 95 } }])
    expect(booking()).toMatchObject({ paid: 95, payment_status: 'paid' })
    expect(screen.getByRole('link', { name: 'My bookings' })).toHaveAttribute('href', `${SITE}?page=my-bookings`)
  })

  test('what was paid at the desk meanwhile is not charged again', async () => {
    const { backend, press } = await openLink(PAY)
    await press('Accepted')
    // Paid after the form was opened, so what the page loaded is out of date. The button has to
    // ask the back end again before it charges.
    backend.store.table('bookings').update(9000, { paid: 95, payment_status: 'paid' })
    await press('Pay now')
    expect(await screen.findByText(/already been paid. Your card was not charged/)).toBeVisible()
    expect(backend.seen(CHARGE)).toHaveLength(0)
  })

  test('a visit that was moved meanwhile shows its new time before it is paid', async () => {
    // The clock is set before the visit here, so that it is still to come and a move to 4 March
    // makes sense.
    const { backend, press } = await openLink(PAY, { now: '2026-02-28T15:00:00Z' })
    await press('Accepted')
    backend.store.table('bookings').update(9000, { start: '2026-03-04T16:00:00.000Z', end: '2026-03-04T17:00:00.000Z' })
    await press('Pay now')
    expect(await screen.findByText(/was moved, so your card was not charged/)).toBeVisible()
    expect(screen.getByText(/4 Mar 2026/)).toBeVisible()
    expect(backend.seen(CHARGE)).toHaveLength(0)
    // The first press only showed the new time. Pressing again accepts it, and now the payment
    // goes through.
    await press('Pay now')
    expect(await screen.findByText(/^Payment received/)).toBeVisible()
  })

  test('what was given back is not asked for again', async () => {
    await openLink(PAY, {
      prepare(sandbox) {
        const booking = sandbox.store.table('bookings').get(9000) as Booking
        // 9500 cents paid less 2000 given back leaves 7500, which is below the price. The page
        // must still treat the visit as paid and not ask for the 2000 again.
        recordPayment(sandbox, booking, { type: 'service', amount_cents: 9500 })
        recordPayment(sandbox, booking, { type: 'refund', bucket: 'service', amount_cents: 2000 })
      },
    })
    expect(await screen.findByText(/^Payment received/)).toBeVisible()
    expect(screen.queryByRole('button', { name: 'Pay now' })).toBeNull()
  })

  test.each([500, 409, 0])('after a report that fails with %s, only the report is sent again', async (status) => {
    const { backend, press } = await openLink(PAY)
    // The status 0 stands for an answer that never arrives; the other two are answers that refuse
    // the report.
    if (status) backend.failNext(PAYMENT_REPORT, status, { error: 'Out of order.' })
    else backend.loseAnswer(PAYMENT_REPORT)
    await press('Accepted')
    await press('Pay now')
    expect(await screen.findByText('Your card was charged')).toBeVisible()
    expect(screen.queryByRole('button', { name: 'Pay now' })).toBeNull()
    await press('Try again')
    expect(await screen.findByText(/Payment received/)).toBeVisible()
    // Trying again repeats the report alone, so the number of charges stays at one.
    expect(backend.seen(CHARGE)).toHaveLength(1)
  })

  test('a charge whose answer got lost counts as made', async () => {
    const { backend, press } = await openLink(PAY)
    // The charge is made but its answer does not reach the page, which has to look the payment up
    // instead of taking the silence for a failure.
    backend.loseAnswer(CHARGE)
    await press('Accepted')
    await press('Pay now')
    expect(await screen.findByText(/Payment received/)).toBeVisible()
    expect(backend.seen(CHARGE)).toHaveLength(1)
  })

  test('nobody is told that a card was or was not charged while nobody knows', async () => {
    const { backend, press, booking } = await openLink(PAY)
    await press('Accepted')
    backend.loseAnswer(CHARGE)
    // The look-up after the lost answer fails as well, so the page has no way to know the outcome
    // and must say just that.
    backend.dropNext('POST /card-payments/read')
    await press('Pay now')
    expect(await screen.findByText(/could not hear whether your card was charged/)).toBeVisible()
    await press('Pay now')
    expect(await screen.findByText(/Payment received/)).toBeVisible()
    // The second press ends with 95 paid, the price once, although the first press had already
    // sent a charge.
    expect(booking()).toMatchObject({ paid: 95 })
  })

  test.each(['a bank’s page', 'a reload', 'another device'])(
    'a payment that was made before %s is reported',
    async (way) => {
      // What the address carries after a bank's page has sent the client back, added behind the
      // link's own pi.
      const answer = '&payment_intent=pi_made&payment_intent_client_secret=pi_made_secret&redirect_status=succeeded'
      // After a reload the secret comes from session storage. For another device neither the
      // storage nor the address names the payment, so it has to be found through the link itself.
      if (way === 'a reload')
        sessionStore.set(`card_payment:${SITE}/pay/9000`, JSON.stringify({ account: 'a', secret: 'pi_made_secret' }))
      const { backend } = await openLink(way.includes('bank') ? PAY + answer : PAY, { prepare: charged('price', 9500) })
      expect(await screen.findByText(/Payment received/)).toBeVisible()
      expect([backend.seen(PAYMENT_REPORT).length, backend.seen(CHARGE).length]).toEqual([1, 0])
      // The parameters of the return are taken out of the address while pi stays, so the link
      // still works when the page is loaded again.
      expect(window.location.search).toBe('?pi=secret')
    },
  )

  test('a card that asks the bank leads there, and back to this very page', async () => {
    const { backend, press } = await openLink(PAY)
    await press('Asks your bank')
    await press('Pay now')
    await waitFor(() => expect(browser.open).toHaveBeenCalledWith(expect.stringContaining('/card-confirmation/pi_')))
    const [request] = backend.seen(CHARGE)
    // The return address keeps the link's path and pi and adds the account, which the page needs
    // to look the payment up after the bank.
    expect(request?.body).toMatchObject({ return_url: `http://localhost:3000${PAY}&payment_account=acct_sandbox` })
  })

  test('the provider’s own library charges the card on the tenant’s account', async () => {
    const payment = { id: 'pi_real', status: 'succeeded', amount: 9500 }
    // Stands in for the library's card form. It reports ready as soon as somebody listens, so the
    // pay button need not wait for a frame to load.
    const fields = {
      on: (event: string, tell: () => void) => event === 'ready' && tell(),
      mount: vi.fn(),
      destroy: vi.fn(),
    }
    const elements = { create: () => fields, submit: async () => ({}) }
    const library = {
      elements: vi.fn(() => elements),
      // The look-up says that no card has been charged yet, which lets the payment go on to
      // confirmPayment. Answering succeeded here would skip the step under test.
      retrievePaymentIntent: async () => ({ paymentIntent: { ...payment, status: 'requires_payment_method' } }),
      confirmPayment: vi.fn(async () => ({ paymentIntent: payment })),
    }
    const open = vi.fn(() => library)
    vi.stubGlobal('Stripe', open)
    // Switches the app from the sandbox's card form to the provider's library, which is found as
    // the global Stripe stubbed above.
    vi.stubEnv('VITE_PAYMENTS', 'provider')
    onTestFinished(() => void vi.unstubAllEnvs())
    const { press } = await openLink(PAY, {
      prepare({ faults }) {
        const prepared = { stripe_account_id: 'acct_real', client_secret: 'pi_real_secret', amount_cents: 9500 }
        // With status 200 the fault helper serves to put a fixed answer in place of the sandbox's
        // own, here one that names a tenant's account.
        faults.failNext('GET /public/sunrise-studio/payment-link/9000', 200, prepared, 2)
        faults.failNext(PAYMENT_REPORT, 200, { ok: true })
      },
    })
    await press('Pay now')
    expect(await screen.findByText(/Payment received/)).toBeVisible()
    expect(open).toHaveBeenCalledWith('pk_test_sandbox', { stripeAccount: 'acct_real' })
    // With if_required the library leaves the page only for cards that need it; this one answers
    // in place.
    expect(library.confirmPayment).toHaveBeenCalledWith(expect.objectContaining({ elements, redirect: 'if_required' }))
  })

  // Upper case PAID counts as paid. A status of succeeded does not outweigh a pending
  // payment_status, a secret without an account cannot be charged, and an empty record has a
  // message of its own.
  test.each([
    [{ payment_status: 'PAID' }, /Payment received/],
    [{ payment_status: 'pending', status: 'succeeded' }, /not available/],
    [{ client_secret: 'pi_1_secret_1' }, /not available/],
    [null, 'Payment details not found.'],
  ])('a record with %o', async (record, text) => {
    await openLink(PAY, {
      prepare: ({ faults }) => faults.failNext('GET /public/sunrise-studio/payment-link/9000', 200, record),
    })
    expect(await screen.findByText(text)).toBeVisible()
  })
})

describe('a tip', () => {
  test('is paid and recorded once, in the currency of the visit', async () => {
    const { user, backend, booking, press } = await openLink(TIP)
    const amount = await screen.findByLabelText('Custom amount (CAD)')
    const offers = within(screen.getByRole('group', { name: 'Choose an amount' })).getAllByRole('button')
    expect(offers.map(({ textContent }) => textContent)).toEqual(['CA$3.00', 'CA$5.00', 'CA$10.00'])
    await user.clear(amount)
    // Less than half a cent: 0.004 is 0.4 cents and rounds to 0, so it is refused although the
    // number typed is above zero.
    await user.type(amount, '0.004')
    await press('Continue to Payment')
    expect(await screen.findByText('Tip must be greater than 0.')).toBeVisible()
    await user.clear(amount)
    // A comma works as the decimal sign, so this is 12.50, or 1250 cents. The failed request that
    // follows must leave the text as it was typed.
    await user.type(amount, '12,50')
    backend.failNext('POST /public/sunrise-studio/feedback/tip-intent', 500)
    await press('Continue to Payment')
    expect(await screen.findByText('Failed to create payment intent.')).toBeVisible()
    expect(amount).toHaveValue('12,50')
    await press('Continue to Payment')
    await press('Accepted')
    expect(screen.getByText('CA$12.50')).toBeVisible()
    // The card is charged by now and only the recording is refused, so trying again must not lead
    // back to the card form.
    backend.failNext(TIP_REPORT, 409, {})
    await press('Pay Tip')
    expect(await screen.findByText(/Failed to record tip/)).toBeVisible()
    await press('Try again')
    expect(await screen.findByText('Thanks! Your tip was recorded.')).toBeVisible()
    expect(backend.seen(CHARGE)).toHaveLength(1)
    expect(booking()).toMatchObject({ tip: 12.5, paid: 12.5 })
  })

  test('that was charged before a reload is recorded, whatever its link says', async () => {
    // The stored secret is that of the payment inserted below, which is how the page recognises it
    // after the reload. Its 500 cents end up as a tip of 5.
    sessionStore.set(`card_payment:${SITE}/tip/9000`, JSON.stringify({ account: 'a', secret: 'pi_made_secret' }))
    const { booking } = await openLink(TIP, { prepare: charged('tip', 500) })
    expect(await screen.findByText('Thanks! Your tip was recorded.')).toBeVisible()
    expect(booking()).toMatchObject({ tip: 5 })
  })

  test('that is being charged when the page is loaded again is waited for', async () => {
    const { backend, press } = await openLink(TIP)
    await press('Continue to Payment')
    await press('Accepted')
    // Holds the charge open until release is called, so that the reload falls between the request
    // and its answer.
    const release = backend.holdNext(CHARGE)
    await press('Pay Tip')
    // Unmounting and rendering again plays the reload. The address and the session storage stay as
    // they were, and the page picks up the charge under way from there.
    cleanup()
    render(<App />)
    expect(await screen.findByText('Checking your payment…')).toBeVisible()
    release()
    expect(await screen.findByText('Thanks! Your tip was recorded.')).toBeVisible()
    expect(backend.seen(CHARGE)).toHaveLength(1)
  })

  test('that the bank is still working on is not asked for again', async () => {
    const { backend, press } = await openLink(TIP)
    const payment = { id: 'pi_slow', status: 'processing', amount: 500 }
    await press('Continue to Payment')
    await press('Accepted')
    backend.failNext(CHARGE, 200, payment)
    await press('Pay Tip')
    expect(await screen.findByText('Payment status: processing')).toBeVisible()
    // This refusal carries the payment along. The alert must tell its status, processing, and not
    // the error text.
    backend.failNext(CHARGE, 409, { error: 'Not now.', payment })
    await press('Pay Tip')
    await waitFor(() => expect(backend.seen(CHARGE)).toHaveLength(2))
    expect(await screen.findByRole('alert')).toHaveTextContent('Payment status: processing')
    cleanup()
    // After the reload the page reads the payment instead of charging, and is told that the bank
    // is still at work.
    backend.failNext('POST /card-payments/read', 200, payment)
    render(<App />)
    expect(await screen.findByText(/no need to pay again/)).toBeVisible()
  })

  test.each([
    ['Accepted', /^You have already paid a tip of CA\$3\.00 in another window/],
    ['Asks your bank', /being paid in another window/],
  ])('that two tabs have prepared is charged once, with the first card "%s"', async (card, said) => {
    const { user, backend, press } = await openLink(TIP)
    await press('Continue to Payment')
    await press(card)
    // Taken before the second app is rendered, because from then on the document holds two buttons
    // of that name.
    const firstButton = screen.getByRole('button', { name: 'Pay Tip' })
    // Two apps in one document play the two tabs; queries on the second are kept within its own
    // container.
    const second = within(render(<App />).container)
    // The second tab chooses CA$10.00 while the first keeps CA$3.00, so the message quoted in the
    // table can only mean the first tab's payment.
    for (const name of ['CA$10.00', 'Continue to Payment', 'Accepted'])
      await user.click(await second.findByRole('button', { name }))

    await user.click(firstButton)
    // Waits until the first payment has moved on from its initial status. Pressing the second
    // button sooner would test a race instead of a tip that is already taken.
    await waitFor(() =>
      expect(
        backend.store.table('card_payments').list(({ status }) => status !== 'requires_payment_method'),
      ).toHaveLength(1),
    )
    await user.click(second.getByRole('button', { name: 'Pay Tip' }))
    expect(await second.findByText(said)).toBeVisible()
    expect(backend.seen(CHARGE)).toHaveLength(1)
  })

  test('that was left from another device meanwhile is not charged again', async () => {
    const { backend, booking, press } = await openLink(TIP)
    await press('Continue to Payment')
    await press('Accepted')
    // Inserted after the card form has opened, as if another device had paid meanwhile. Pressing
    // the button must discover it before charging.
    charged('tip', 2000)(backend)
    await press('Pay Tip')
    expect(await screen.findByText(/already left a tip.*not charged/)).toBeVisible()
    expect(booking()).toMatchObject({ paid: 0 })
  })

  test('is not asked for a second time', async () => {
    await openLink(TIP, { prepare: charged('tip', 500) })
    expect(await screen.findByText(/already left a tip/)).toBeVisible()
    expect(screen.queryByRole('button', { name: 'Continue to Payment' })).toBeNull()
  })

  test('shows programs no card form', async () => {
    // The page recognises a headless browser by its user agent and shows a sentence where the card
    // form would be.
    vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue('Mozilla/5.0 HeadlessChrome/140')
    const { press } = await openLink(TIP)
    await press('Continue to Payment')
    expect(await screen.findByText('Payment form is available in the live app.')).toBeVisible()
  })
})

describe('a review', () => {
  test('keeps what was typed until it is sent, and leads on within the tenant’s own domain', async () => {
    // On the tenant's own domain the path has no slug in front, and the links checked at the end
    // must leave it out too.
    const { user, backend, press } = await openLink('/review/9000?t=secret', { host: 'sunrise-studio.test' })
    await user.type(await screen.findByLabelText('Comment (optional)'), '  Lovely.  ')
    screen.getByRole('radio', { name: '4 Stars' }).click()
    // The request gets no answer, so the page cannot tell whether the review was stored. Sending
    // it again therefore needs the extra press on Do it again.
    backend.dropNext('POST /public/sunrise-studio/feedback/review')
    await press('Submit review')
    expect(await screen.findByText(/may or may not have been done/)).toBeVisible()
    await press('Submit review')
    await press('Do it again')
    expect(await screen.findByText('Thanks! Your review was submitted.')).toBeVisible()
    // Matching against a list of one also proves that there is no second review. The spaces around
    // the comment are gone.
    expect(backend.store.table('visit_reviews').list(({ booking_id }) => booking_id === 9000)).toMatchObject([
      { rating: 4, comment: 'Lovely.' },
    ])
    expect(screen.getByRole('link', { name: 'Leave a Tip' })).toHaveAttribute('href', '/tip/9000?token=secret')
    expect(screen.getByRole('link', { name: 'Back to sunrise-studio' })).toHaveAttribute('href', '/')
  })

  test('a link that has expired says so', async () => {
    await openLink(REVIEW.replace('secret', 'guess'))
    expect(await screen.findByText('Expired or invalid link.')).toBeVisible()
  })
})
