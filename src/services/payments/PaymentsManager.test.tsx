/*
 * Runs the payments page against a sandbox backend and checks that no press, lost answer or stale
 * page moves money twice. Each test opens the page for one booking through the address, acts as a
 * user would, and then reads the ledger, which tells what was really booked whatever the screen
 * says. Ledger lines hold a kind and an amount in cents, so "refund tip 2000" is $20.00. Several
 * tests change the store behind the page's back to play a second desk.
 */
import { recordPayment } from '@sandbox/business/bookings'
import type { Sandbox } from '@sandbox/createSandbox'
import { chargesOf, refundFrom } from '@sandbox/services/front_desk/refunds'
import { DESK_BOOKING, DESK_NOW, deskLedger, smallDesk } from '@sandbox/services/front_desk/smallDesk'
import { fireEvent, screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp, type TestBackend } from '@/testing/renderApp'

/**
 * The query decides which dialog opens and with what in it; booking overrides fields of the seeded
 * one.
 */
const open = (query: string, booking = {}, prepare?: (sandbox: Sandbox) => void) =>
  renderApp(`/manager/payments?appointmentId=${DESK_BOOKING}&${query}`, {
    as: 'blank',
    now: DESK_NOW,
    prepare(sandbox) {
      // The desk is set up first, so that a test's own preparation finds the booking in place.
      smallDesk(sandbox, booking)
      prepare?.(sandbox)
    },
  })

test('a refund closes its dialog, so that another press gives back nothing more', async () => {
  const { user, backend } = await open('intent=refund', { payment_status: 'paid', tip: 20, paid: 100 })
  expect(await screen.findByText('Massage • $80.00')).toBeInTheDocument()
  // The address is emptied once it has been read, so that a reload does not open the dialog again.
  expect(location.search).toBe('')

  // What the bank refuses comes back as an answer like any other.
  backend.failNext('POST /api/payments/refund/*', 200, { refund_transaction: { type: 'refund', status: 'failed' } })
  // The first press meets the prepared failure: status 200, but a refund marked as failed. The
  // dialog must stay open for another try.
  await user.click(await screen.findByText('Tips only'))
  await user.click(screen.getByText('Issue refund', { selector: 'button' }))
  expect(await screen.findByText('The refund failed: no money went back.')).toBeVisible()
  // A double click stands for an impatient user; the ledger below must show one refund for it.
  await user.dblClick(screen.getByText('Issue refund', { selector: 'button' }))
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  await screen.findByText('Partially Refunded')
  // The first two entries are the seeded payments, $80.00 for the service and $20.00 as tip. What
  // follows is one refund, so neither the failed try nor the second click was booked.
  expect(deskLedger(backend).slice(2)).toEqual(['refund tip 2000'])

  await user.click(screen.getByText('Refund'))
  // The tip has already gone back, so $80.00 of the $100.00 is left and the tip stands at zero.
  await screen.findByText("We'll refund $80.00 and leave the $0.00 tip captured.")
  await user.click(screen.getByText('Issue refund', { selector: 'button' }))
  await screen.findByText('Refunded', { selector: 'li span' })
  // With all of it returned, the row no longer offers a refund.
  expect(screen.queryByText('Refund')).toBeNull()
  expect(deskLedger(backend).slice(2)).toEqual(['refund tip 2000', 'refund service 8000'])
})

const CHARGE = 'POST /api/manager/charge'

test('a charge that fails says so in its dialog, and one without an answer is not sent again unchecked', async () => {
  const address = 'intent=collect&amount=95.00&extra=5.00&tip=10.00&currency=cad'
  // The failure has to be in place before the page opens, as the details are requested while the
  // dialog loads.
  const { user, backend } = await open(address, {}, ({ faults }) => faults.failNext('GET *details', 500))
  await user.click(await screen.findByText('Try again'))
  const dialog = within(await screen.findByRole('dialog'))
  // The address asks for cad, yet the dialog charges in USD; the request body below confirms it.
  expect(await dialog.findByLabelText('Amount (USD)')).toHaveValue('95.00')
  const button = dialog.getByRole('button', { name: 'Charge $95.00' })

  // The lost answer has to come last. The loop presses the same button each time, and the first
  // three failures leave it usable while that one locks it.
  const faults: [(backend: TestBackend) => void, RegExp][] = [
    [({ failNext }) => failNext(CHARGE, 500), /^Charge failed/],
    [({ failNext }) => failNext(CHARGE, 409, { error: 'Try later' }), /^Try later/],
    [({ failNext }) => failNext(CHARGE, 412, { onboarding_url: 'https://pay.test' }), /^Finish Stripe setup/],
    [({ loseAnswer }) => loseAnswer(CHARGE), /may have been charged/],
  ]
  for (const [fail, message] of faults) {
    fail(backend)
    await user.click(button)
    await dialog.findByText(message)
  }
  expect(button).toBeDisabled()
  // The charge was booked although its answer was lost: 95.00 less the tip of 10.00 gives 85.00
  // for the service, with the extra 5.00 inside it. A single pair of entries shows that the three
  // earlier failures took nothing.
  expect(dialog.getByText('Balance captured:').nextSibling).toHaveTextContent('$85.00')
  expect(deskLedger(backend)).toEqual(['service 8500', 'tip 1000'])
  expect(backend.seen(CHARGE).at(-1)?.body).toMatchObject({
    amount_override_cents: 9500,
    extra_amount_cents: 500,
    tip_amount_cents: 1000,
    currency: 'usd',
  })
  // Saying so is what unlocks the button, without another request.
  await user.click(dialog.getByText('I have checked'))
  await waitFor(() => expect(button).toBeEnabled())
})

test('a card is charged for a visit that was paid, cancelled or priced anew meanwhile only after a yes', async () => {
  const { user, backend } = await open('')
  expect(await screen.findByLabelText('Amount (USD)')).toHaveValue('80.00')
  const bookings = backend.store.table('bookings')
  const booking = bookings.get(DESK_BOOKING)
  // Booked in the store alone, so the open page still believes in an unpaid visit at $80.00.
  if (booking) recordPayment(backend, booking, { type: 'service', amount_cents: 3000 })
  bookings.update(DESK_BOOKING, { status: 'cancelled', start: '2026-03-03T19:30:00.000Z', price: 95 })
  await user.click(screen.getByText(/^Charge \$/))
  const question = await screen.findByText(/^Pia Holm • Massage • Monday, Mar 2/)
  // The question has to name what is new: the price, the status and the $30.00 already taken.
  expect(question).toHaveTextContent(/now Massage for \$95.00/)
  expect(question).toHaveTextContent(/now "Cancelled".*after refunds: \$30.00/)
  await user.click(screen.getByText('Go back'))
  await waitFor(() => expect(screen.getByText('Charge')).toBeEnabled())
  // Going back charges nothing; the one entry is the payment from the other desk.
  expect(deskLedger(backend)).toEqual(['service 3000'])

  // The triple click selects the old amount, so that the paste replaces it.
  await user.tripleClick(screen.getByLabelText('Amount (USD)'))
  await user.paste('12')
  await user.click(screen.getByText('Charge $12.00'))
  // The changes have been shown by now, and the new amount of 12 goes through as 1200 cents.
  await waitFor(() => expect(deskLedger(backend)).toEqual(['service 3000', 'service 1200']))
})

test('what was paid in cash is not asked back from the card', async () => {
  const { user, backend } = await open('intent=refund', { payment_status: 'deposit_paid', paid: 40 })
  const booking = backend.store.table('bookings').get(DESK_BOOKING)
  // The manual provider marks this half as cash, next to a deposit of the same size by card.
  if (booking) recordPayment(backend, booking, { type: 'service', amount_cents: 4000, provider: 'manual' })
  // The page was loaded before the cash was recorded, so it has to be refreshed to see it.
  await user.click(await screen.findByText('Close'))
  await user.click(screen.getByText('Refresh'))
  await user.click(await screen.findByText('Refund'))
  await screen.findByText('Left to refund: $40.00 by card, $40.00 paid offline.')
  await user.click(screen.getByText('Issue refund', { selector: 'button' }))
  // Of the $80.00 paid, 4000 cents go back to the card, and the cash is not part of that refund.
  await waitFor(() => expect(deskLedger(backend)).toEqual(['deposit 4000', 'service 4000', 'refund service 4000']))

  await user.click(await screen.findByText('Refund'))
  // The cash is returned by hand and entered as a manual amount; the two halves together make the
  // booking refunded.
  await user.type(await screen.findByLabelText('Manual refund amount (USD)'), '40')
  await user.click(screen.getByText('Issue refund', { selector: 'button' }))
  await screen.findByText('Refunded', { selector: 'li span' })
})

test('a refund that another desk has made meanwhile is not made again unseen', async () => {
  const { user, backend } = await open('intent=refund', { payment_status: 'paid', paid: 80 })
  await screen.findByText(/^We'll refund \$80.00/)
  const booking = backend.store.table('bookings').get(DESK_BOOKING)
  // Another desk gives back $10.00 while this dialog still offers $80.00.
  if (booking) refundFrom(backend, booking, chargesOf(backend, booking), { bucket: 'service', cents: 1000 })
  await user.click(screen.getByText('Issue refund', { selector: 'button' }))
  // The search is narrowed to the dialog with the question, as the refund dialog is open as well.
  const question = within((await screen.findByText(/after refunds: \$70.00/)).closest('[role=dialog]') as HTMLElement)
  expect(deskLedger(backend)).toEqual(['service 8000', 'refund service 1000'])
  // The last button is the one that agrees.
  await user.click(question.getAllByRole('button').at(-1) as HTMLElement)
  await waitFor(() => expect(deskLedger(backend)).toHaveLength(3))
  // What is sent is the remainder, 8000 less 1000, and not the amount first shown.
  expect(deskLedger(backend)[2]).toBe('refund service 7000')
})

function goTo(address: string) {
  // The browser fires no popstate for pushState, so the event is sent by hand to let the router
  // notice.
  history.pushState(null, '', address)
  fireEvent.popState(window)
}

test('a charge that was still under way at a reload blocks the next, and shows when it lands', async () => {
  const { user, backend } = await open('amount=30')
  // Keeps the charge hanging until release is called.
  const release = backend.holdNext(CHARGE)
  await screen.findByLabelText('Amount (USD)')
  await user.click(screen.getByText(/^Charge \$/))
  await waitFor(() => expect(backend.seen(CHARGE)).toHaveLength(1))

  // Like a reload, leaving the page forgets all but what the browser stores.
  goTo('/manager/attendance-summaries')
  await screen.findByText('No summaries yet.')
  goTo(`/manager/payments?appointmentId=${DESK_BOOKING}`)
  await screen.findByText(/may have been charged/)
  await screen.findByLabelText('Amount (USD)')
  // The second visit must know of the pending charge from storage alone, and keep the button
  // locked.
  expect(screen.getByText(/^Charge \$/)).toBeDisabled()

  release()
  await waitFor(() => expect(screen.getByText('Balance captured:').nextSibling).toHaveTextContent('$30.00'))
  // The balance shows the money, but the lock stays until somebody confirms having checked.
  expect(screen.getByText(/^Charge \$/)).toBeDisabled()
  expect(deskLedger(backend)).toEqual(['service 3000'])
})

test('a refund without an answer stays in question when its dialog is opened again', async () => {
  const { user, backend } = await open('intent=refund', { payment_status: 'paid', paid: 80 })
  const issue = () => screen.getByText('Issue refund', { selector: 'button' })
  // Here the refund never takes effect, unlike the charge with the lost answer: the ledger at the
  // end holds one refund, from the second try.
  backend.dropNext(`POST /api/payments/refund/${DESK_BOOKING}`)
  await screen.findByText('Collected totals')
  await user.click(issue())
  await screen.findByText(/may have been issued/)
  await user.click(screen.getByText('Close'))

  await user.click(screen.getByText('Refund'))
  await screen.findByText('Collected totals')
  // Closing the dialog must not clear the doubt, or reopening it would be a way around the check.
  expect(issue()).toBeDisabled()
  await user.click(screen.getByText('I have checked'))
  await user.click(issue())
  await screen.findByText('Refunded $80.00.')
  expect(deskLedger(backend)).toEqual(['service 8000', 'refund service 8000'])
})
