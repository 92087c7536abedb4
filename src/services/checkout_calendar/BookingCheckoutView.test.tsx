/*
 * Drives the checkout page as a user would, in the rendered app over a sandbox backend, and then
 * checks the ledger that the backend is left with. Tests start from one stored booking for a
 * massage that costs 80.00 unless overridden. Payments made behind the page's back go straight to
 * the backend, so the open dialog still holds older figures until an action makes it look again.
 * Ledger lines and recorded payments count in cents, the fields on the page in whole currency
 * units.
 */
import { type Booking, recordPayment } from '@sandbox/business/bookings'
import type { Backend } from '@sandbox/core/backend'
import { DESK_BOOKING, DESK_NOW, deskLedger, smallDesk } from '@sandbox/services/front_desk/smallDesk'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { readKioskToken } from '@/booking/shared/kioskMoney'
import { browser } from '@/core/platform/browser'
import { chooseDeviceCode } from '@/core/session/handedOver'
import { renderApp } from '@/testing/renderApp'

/**
 * The third argument adds history to the stored booking while the sandbox is being prepared,
 * whereas a test that wants a change behind an open dialog makes it after this returns.
 */
async function openBooking(as: string, booking = {}, happened?: (backend: Backend, booking: Booking) => void) {
  const visit = await renderApp('/manager/booking-checkout', {
    as,
    now: DESK_NOW,
    prepare(sandbox) {
      const stored = smallDesk(sandbox, booking)
      happened?.(sandbox, stored)
    },
  })
  // The event's text ends with the service name, which is how the booking is found in the
  // calendar. Queries on the returned dialog stay within it; the steps opened over it are looked
  // up on the whole screen.
  await visit.user.click(await screen.findByText(/• Massage$/))
  return { ...visit, dialog: within(await screen.findByRole('dialog')) }
}

/** What the device asks the client for, and whether it still knows the staff. */
async function handedOver() {
  // The page is opened only after asynchronous work, so the call has to be awaited before its
  // argument is read.
  await waitFor(() => expect(browser.open).toHaveBeenCalled())
  // The address is /kiosk/pay/ followed by the encoded token. Stripping the prefix and decoding
  // the rest gives the amounts that the device was handed.
  const [page = ''] = vi.mocked(browser.open).mock.lastCall ?? []
  return {
    ...readKioskToken(decodeURIComponent(page.replace('/kiosk/pay/', ''))),
    token: localStorage.getItem('token'),
  }
}

test('an extra and a tip go with the booking to the saved-card charge', async () => {
  const { user, backend, dialog } = await openBooking('blank')
  // With the currency sign the text does not count as an amount, so no way of paying may be
  // started from it.
  await user.type(dialog.getByLabelText('Extra amount'), '$20')
  for (const way of ['Charge saved card', 'Create payment link', 'Start kiosk checkout', 'Mark paid'])
    expect(dialog.getByText(way)).toBeDisabled()
  await user.clear(dialog.getByLabelText('Extra amount'))
  await user.type(dialog.getByLabelText('Extra amount'), '20')
  // The tip is reckoned on price and extra together: 15% of 80 + 20 is 15, which makes 115.
  await user.click(dialog.getByText('15%'))
  expect(dialog.getByText('Total: 115.00 USD')).toBeVisible()
  expect(dialog.getByText(/^In a payment link the tip counts as part of the price/)).toBeVisible()
  expect(dialog.getByText(/^The device leaves out the tip entered above/)).toBeVisible()
  await user.click(dialog.getByText('Charge saved card'))
  expect(await screen.findByLabelText('Amount (USD)')).toHaveValue('115.00')
  await user.click(screen.getByText(/^Charge \$/))
  await screen.findByText(/Captured \$115.00 \(Tip \$15.00\)/)
  // The extra has no line of its own: 80 + 20 is recorded as service, and only the 15 as tip.
  expect(deskLedger(backend)).toEqual(['service 10000', 'tip 1500'])
})

test('a client who declines the tip at the card is charged, and recorded, the price alone', async () => {
  const { user, backend, dialog } = await openBooking('blank')
  // 15% of 80 is 12, so the charge would open at 92.00 before it is overwritten.
  await user.click(dialog.getByText('15%'))
  await user.click(dialog.getByText('Charge saved card'))
  // The triple click selects the whole proposed amount, so that the paste replaces it instead of
  // adding to it.
  await user.tripleClick(await screen.findByLabelText('Amount (USD)'))
  await user.paste('80')
  await user.click(screen.getByText(/^Charge \$/))
  await screen.findByText(/Captured \$80.00/)
  // An amount equal to the price leaves nothing over for a tip, so no tip line appears although
  // one was chosen.
  expect(deskLedger(backend)).toEqual(['service 8000'])
})

// The proposal is what was paid above the present price: 80 - 60 gives 20.00, and 80 - 0 gives all
// 80.00.
test.each([
  [60, '20.00'],
  [0, '80.00'],
])('of 80 paid for a visit that now costs %s, the refund proposes %s', async (price, above) => {
  const { user, backend, dialog } = await openBooking('blank', { payment_status: 'paid', paid: 80, price })
  await user.click(dialog.getByText('Refund'))
  expect(await screen.findByLabelText('Service amount')).toHaveValue(above)
  await user.click(screen.getByText('Issue refund', { selector: 'button' }))
  // Dropping the point turns the shown amount into the ledger's cents: 20.00 becomes 2000.
  const refund = `refund service ${above.replace('.', '')}`
  await waitFor(() => expect(deskLedger(backend)).toEqual(['service 8000', refund]))
})

const deposit = { payment_status: 'deposit_paid', paid: 20 }

/** The rest was paid in cash, and then the visit became cheaper. */
function paidForMore(backend: Backend, booking: Booking) {
  // The payment comes before the price change: 20 as deposit and 60 by hand make 80, and against
  // the new price of 30 that is 50 too much.
  recordPayment(backend, booking, { type: 'service', amount_cents: 6000, provider: 'manual' })
  backend.store.table('bookings').update(booking.id, { price: 30 })
}

test('what another desk has refunded by now is not proposed again', async () => {
  // Paid 80 for a price of 40, so the dialog opens with 40 to give back.
  const paidTwice = { payment_status: 'paid', paid: 80, price: 40 } as const
  const { user, backend, dialog } = await openBooking('blank', paidTwice)
  const booking = backend.store.table('bookings').get(DESK_BOOKING) as Booking
  // Recorded on the backend after the dialog was opened, so the page still offers the refund. The
  // click has to find out that 80 - 40 now matches the price.
  recordPayment(backend, booking, { type: 'refund', bucket: 'service', amount_cents: 4000 })
  await user.click(dialog.getByText('Refund'))
  await dialog.findByText(/payments have changed meanwhile/)
  // With nothing left above the price, the button goes, so the same 40 cannot be given back twice.
  expect(dialog.queryByText('Refund')).toBeNull()
})

test('more than the card has paid is proposed as an offline refund', async () => {
  const { user, dialog } = await openBooking('blank', deposit, paidForMore)
  await user.click(dialog.getByText('Refund'))
  // The 50 that is too much exceeds the deposit of 20, so the manual field is filled with the
  // whole of it.
  expect(await screen.findByLabelText(/^Manual refund amount/)).toHaveValue('50.00')
})

test('a visit that was marked paid in place of another, and refunded, is still to be paid', async () => {
  const { user, dialog } = await openBooking('blank', {}, (sandbox, booking) => {
    recordPayment(sandbox, booking, { type: 'service', amount_cents: 8000, provider: 'manual' })
    // The two refunds, 30 and 50, add up to the 80 paid. The net is nothing, so the full price is
    // due again.
    for (const amount_cents of [3000, 5000]) recordPayment(sandbox, booking, { type: 'refund', amount_cents })
  })
  expect(dialog.getByText('Total: 80.00 USD')).toBeVisible()
  // No device code was chosen beforehand, so the kiosk asks for one first. Tests that call
  // chooseDeviceCode skip this step.
  await user.click(dialog.getByText('Start kiosk checkout'))
  await user.type(screen.getByRole('textbox', { name: 'Code' }), '4711')
  await user.click(screen.getByText('Start'))
  // The staff's token must be gone from storage by the time the device is handed to the client.
  expect(await handedOver()).toMatchObject({ base: 8000, extra: 0, token: null })
})

test('who may not refund is sent to a manager', async () => {
  const { dialog } = await openBooking('nina@desk.test', deposit, paidForMore)
  // The surplus is the same 50 as for a manager, but this user is only told of it and gets no
  // button.
  await dialog.findByText(/^\$50.00 more was paid than this visit costs. Ask a manager to refund it/)
  expect(dialog.queryByText('Refund')).toBeNull()
})

test('a part is asked for at the kiosk, and an offline payment says that it records more', async () => {
  await chooseDeviceCode('4711')
  const { user, dialog } = await openBooking('blank')
  // A negative extra asks for less than is owed: 80 - 10 is 70.
  await user.type(dialog.getByLabelText('Extra amount'), '-10')
  await user.click(dialog.getByText('Mark paid'))
  // Marking as paid settles the whole debt whatever the extra says, so the step announces 80.00
  // and not 70.00.
  await screen.findByText(/^All that is owed, \$80.00, is recorded/)
  await user.click(screen.getByText('Cancel'))
  await user.click(dialog.getByText('Start kiosk checkout'))
  // The reduction travels beside the full base and is not subtracted from it.
  expect(await handedOver()).toMatchObject({ base: 8000, extra: -1000 })
})

test('nothing is due for a gift, and what the desk types for it all the same is what the kiosk asks for', async () => {
  await chooseDeviceCode('4711')
  // A discount of 80 on a price of 80 leaves no debt, and the base field can then be typed into.
  const { user, dialog } = await openBooking('blank', { discount: 80 })
  expect(dialog.getByText(/^Nothing is due/)).toBeVisible()
  await user.type(dialog.getByLabelText('Base amount'), '50')
  await user.type(dialog.getByLabelText('Extra amount'), '12')
  await user.click(dialog.getByText('Start kiosk checkout'))
  // Without a debt there is no base to settle, so both typed amounts go over as extra: 50 + 12 is
  // 6200 cents.
  expect(await handedOver()).toMatchObject({ base: 0, extra: 6200 })
})

test('whoever pays half by card, over a payment link, still owes the other half in cash', async () => {
  const { user, backend, dialog } = await openBooking('blank')
  await user.type(dialog.getByLabelText('Extra amount'), '-40')
  expect(dialog.getByLabelText('Extra amount')).toHaveAccessibleDescription(/The rest stays owed/)
  await user.click(dialog.getByText('Create payment link'))
  const address = (await dialog.findByLabelText<HTMLInputElement>('Hosted payment link')).value
  // Pays on the hosted page itself, past the open dialog, which still counts on the full 80.
  await backend.fetch(new Request(address, { method: 'POST', body: new URLSearchParams({ action: 'pay' }) }))

  await user.click(dialog.getByText('Mark paid'))
  await user.click(await screen.findByText('Confirm paid'))
  // A second confirmation comes up because 40 was paid since the dialog read the booking. Only the
  // remaining 40 is then recorded.
  await user.click(await screen.findByText('Record the payment'))
  await waitFor(() => expect(deskLedger(backend)).toEqual(['service 4000', 'service 4000']))
})

test('a link over another amount does not stand beside the new total', async () => {
  const { user, backend, dialog } = await openBooking('blank')
  await user.click(dialog.getByText('Create payment link'))
  await dialog.findByText('Copy link')
  await user.type(dialog.getByLabelText('Extra amount'), '15')
  // The link was made for 80, so it is withdrawn from view as soon as the total becomes 95.
  expect(dialog.queryByText('Copy link')).toBeNull()
  await user.click(dialog.getByText('Create payment link'))
  await dialog.findByText('Copy link')
  // The bodies show that the second click made a new link over 9500 and did not bring back the one
  // over 8000.
  const sent = backend.seen('POST /api/manager/manual-payments').map(({ body }) => body)
  expect(sent).toMatchObject([{ amount_cents: 8000 }, { amount_cents: 9500 }])
})

test('after a part was paid over a link, no other way takes the amounts from before it', async () => {
  await chooseDeviceCode('4711')
  const { user, backend, dialog } = await openBooking('blank')
  await user.type(dialog.getByLabelText('Extra amount'), '-50')
  const ways = ['Start kiosk checkout', 'Create payment link', 'Charge saved card']
  // Each round pays 10 more behind the dialog and then tries another way. The base must fall to
  // 70, 60 and 50, and the way must stop instead of using the older amount.
  for (const [place, way] of ways.entries()) {
    const booking = backend.store.table('bookings').get(DESK_BOOKING) as Booking
    recordPayment(backend, booking, { type: 'deposit', amount_cents: 1000 })
    await user.click(dialog.getByText(way))
    await waitFor(() => expect(dialog.getByLabelText('Base amount')).toHaveValue(`${70 - place * 10}.00`))
    // The -50 was typed against the first debt, so it is dropped with it.
    expect(dialog.getByLabelText('Extra amount')).toHaveValue('')
    // Each way keeps its own notice, so they add up to one, two and three.
    await waitFor(() => expect(dialog.getAllByText(/payments have changed meanwhile/)).toHaveLength(place + 1))
  }
  // None of the three stopped attempts may have sent a request that changes anything.
  expect(backend.seen('POST /api/manager/*')).toEqual([])

  await user.click(dialog.getByText('Charge saved card'))
  await user.click(await screen.findByText(/^Charge \$/))
  // 80.00 is the three deposits of 10 together with the 50 charged now; the ledger holds the
  // charge alone as 5000.
  await screen.findByText(/Captured \$80.00/)
  expect(deskLedger(backend)).toEqual(['deposit 1000', 'deposit 1000', 'deposit 1000', 'service 5000'])
})

test('somebody who collects only their own payments takes the rest after a deposit in cash', async () => {
  const { user, backend, dialog } = await openBooking('nina@desk.test', { payment_status: 'deposit_paid', paid: 24 })
  expect(screen.getByText('Showing only your bookings.')).toBeInTheDocument()
  // 80 less the deposit of 24 leaves 56.
  expect(dialog.getByLabelText('Base amount')).toHaveValue('56.00')
  await user.click(dialog.getByText('Mark paid'))
  // The second click of the pair must not record the cash again, hence a single service line
  // below.
  await user.dblClick(screen.getByText('Confirm paid'))
  await waitFor(() => expect(screen.queryByText('Collect Payment')).toBeNull())
  expect(deskLedger(backend)).toEqual(['deposit 2400', 'service 5600'])
  // The staff fields give way to the notice for this user, so the list behind them is not
  // requested.
  expect(backend.seen('GET /manager/recruiters')).toEqual([])
})

test('a payment link asks for the rest and ends with the debt; only a fee that stays open is named beside the cash', async () => {
  const { user, backend, dialog } = await openBooking('blank')
  await user.click(dialog.getByText('Create payment link'))
  const address = (await dialog.findByLabelText<HTMLInputElement>('Hosted payment link')).value
  // Fetches the same address anew each time, so the amount shown follows the debt and not the
  // moment the link was made.
  const page = async () => (await backend.fetch(new Request(address))).text()
  expect(await page()).toContain('Pay $80.00')
  const booking = backend.store.table('bookings').get(DESK_BOOKING)
  // 80 - 24 leaves 56, and the existing link now asks for that.
  if (booking) recordPayment(backend, booking, { type: 'deposit', amount_cents: 2400 })
  expect(await page()).toContain('Pay $56.00')

  const [link] = backend.store.table('payment_links').list(({ appointment_id }) => appointment_id === DESK_BOOKING)
  // Copies the first link into a no-show fee with its own id and amount. The fee is not part of
  // the visit's price, so paying the visit does not end it.
  if (link) backend.store.table('payment_links').insert({ ...link, id: 90_001, reason: 'no_show', amount_cents: 2500 })
  await user.click(dialog.getByText('Mark paid'))
  await screen.findByText(/^A payment link over \$25.00 stays open for this booking/)
  // The link for the visit itself closes once the cash settles the debt, so naming it would only
  // mislead the desk.
  expect(screen.queryByText(/link over \$56.00/)).toBeNull()
  await user.click(screen.getByText('Confirm paid'))
  // The deposit of 24 came in unseen by the dialog, so it is named before the remaining 56 is
  // recorded.
  await screen.findByText(/Paid for it by now, after refunds: \$24.00/)
  await user.click(screen.getByText('Record the payment'))
  await waitFor(() => expect(deskLedger(backend)).toEqual(['deposit 2400', 'service 5600']))
  expect(await page()).toContain('withdrawn')
})

test('the dialog learns of a cash payment whose answer was lost, and takes no second one', async () => {
  const { user, backend, dialog } = await openBooking('blank')
  // The page gets no answer to this request, so it cannot tell by itself whether the cash was
  // recorded and has to read the booking again.
  backend.loseAnswer('POST /api/manager/bookings/*/mark-paid')
  await user.click(dialog.getByText('Mark paid'))
  await user.click(screen.getByText('Confirm paid'))
  await screen.findByText(/may have been recorded.*now "Paid"/)
  await user.click(screen.getByText('I have checked'))
  // Once the booking reads as paid, neither the same step nor another way may take the money a
  // second time.
  expect(screen.getByText('Confirm paid')).toBeDisabled()
  expect(dialog.getByText('Charge saved card')).toBeDisabled()
})

test('a tip that the client leaves by a link before paying leaves the price to be collected', async () => {
  const { user, backend, dialog } = await openBooking('blank', { status: 'completed' }, (sandbox, stored) =>
    recordPayment(sandbox, stored, { type: 'tip', amount_cents: 1000 }),
  )
  expect(dialog.getByText('Card on file', { selector: '.MuiChip-label' })).toBeVisible()
  await user.click(dialog.getByText('Charge saved card'))
  // The tip of 10 does not count towards the price, so 80.00 is still proposed and not 70.00.
  expect(await screen.findByLabelText('Amount (USD)')).toHaveValue('80.00')
  await user.click(screen.getByText(/^Charge \$/))
  await waitFor(() => expect(deskLedger(backend)).toEqual(['tip 1000', 'service 8000']))
})

test('after a paid visit was changed to a dearer service, the difference is collected', async () => {
  const { user, backend, dialog } = await openBooking('blank', { payment_status: 'paid', paid: 80, price: 150 })
  // The stored status still says paid, but 80 of 150 is covered, so the chip goes by the amounts
  // and 70 is asked for.
  expect(dialog.getByText('Partly paid')).toBeVisible()
  expect(dialog.getByLabelText('Base amount')).toHaveValue('70.00')
  await user.click(dialog.getByText('Mark paid'))
  await screen.findByText('$70.00, Pia Holm • Massage • Monday, Mar 2, 2026, 2:30 PM (America/Toronto)')
  await user.click(screen.getByText('Confirm paid'))
  await waitFor(() => expect(deskLedger(backend)).toEqual(['service 8000', 'service 7000']))
})

// What is asked for depends on the price at the time of the refund. At 60, the 20 was surplus, so
// returning to 80 leaves 20 owed. At 80 it was a gift, so nothing is asked for, yet cash can still
// be recorded. A refunded deposit leaves the full 80.
test.each([
  { reason: 'a change to a cheaper service, and back', paid: 80, price: 60, base: '20.00', amount: '20.00' },
  { reason: 'goodwill', paid: 80, price: 80, base: '', amount: '20.00' },
  { reason: 'a deposit on the wrong card', paid: 20, price: 80, base: '80.00', amount: '80.00' },
])(
  'after a refund of 20 for $reason, "$base" is asked for, and cash is recorded',
  async ({ paid, price, base, amount }) => {
    const booking = { payment_status: paid === 80 ? 'paid' : 'deposit_paid', paid }
    const { user, backend, dialog } = await openBooking('blank', booking, (sandbox, stored) => {
      const bookings = sandbox.store.table('bookings')
      // The price is set before the refund and put back after it; in any other order the first
      // case would look like goodwill.
      bookings.update(stored.id, { price })
      recordPayment(sandbox, stored, { type: 'refund', bucket: 'service', amount_cents: 2000 })
      bookings.update(stored.id, { price: 80 })
    })
    expect(dialog.getByLabelText('Base amount')).toHaveValue(base)
    await user.click(dialog.getByText('Mark paid'))
    await screen.findByText(`$${amount}, Pia Holm • Massage • Monday, Mar 2, 2026, 2:30 PM (America/Toronto)`)
    await user.click(screen.getByText('Confirm paid'))
    const cents = amount.replace('.', '')
    // The first line is the original payment, which differs between the cases, so it is left out.
    await waitFor(() => expect(deskLedger(backend).slice(1)).toEqual(['refund service 2000', `service ${cents}`]))
  },
)
