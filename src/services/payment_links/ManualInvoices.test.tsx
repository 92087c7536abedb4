/*
 * Follows manual invoices from creation to payment and refund against a sandbox desk with a fixed
 * clock. The first case loses an answer and lets a second refund come in between; the second
 * checks the question about a booking that belongs to someone else. The ledger and the requests
 * seen by the backend prove what was really sent, apart from what the screen says.
 */
import { recordPayment } from '@sandbox/business/bookings'
import { referenceOf } from '@sandbox/services/front_desk/linkMoney'
import { DESK_BOOKING, DESK_NOW, deskLedger, smallDesk } from '@sandbox/services/front_desk/smallDesk'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { ManualInvoices } from './ManualInvoices'

test('a link whose answer was lost shows in the list, and once paid is refunded in part', async () => {
  const { user, backend } = await renderControl(<ManualInvoices />, {
    as: 'blank',
    now: DESK_NOW,
    prepare: (sandbox) => void smallDesk(sandbox),
  })
  await screen.findByText('No manual invoices yet.')
  await user.click(screen.getByLabelText('Client'))
  await user.click(await screen.findByText('Pia Holm (pia@desk.test)'))
  await user.type(screen.getByLabelText('Amount'), '30')
  await user.type(screen.getByLabelText(/^Attach to booking/), `#${DESK_BOOKING}`)
  // The backend creates the link but its answer never arrives. The list must then show the
  // invoice, and the button must stay disabled, or a second click could create it twice.
  backend.loseAnswer('POST /api/manager/manual-payments')
  await user.click(screen.getByText('Create & Get Payment Link'))
  await screen.findByText('Pending/Open: 1')
  expect(screen.getByText(/may have been created/)).toBeVisible()
  expect(screen.getByText('Create & Get Payment Link')).toBeDisabled()

  await user.click(screen.getByLabelText(/^Copy link of invoice/))
  const payment = {
    method: 'POST',
    body: 'action=pay',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
  }
  // Pays as the client would, by posting to the copied address, outside the rendered screen; that
  // is why the list has to be reloaded next.
  await backend.fetch(new Request(await navigator.clipboard.readText(), payment))
  await user.click(screen.getByLabelText('Reload'))
  await user.click(await screen.findByText('Refund'))
  await user.type(screen.getByLabelText('Refund amount (USD)'), '1o')
  await user.click(screen.getByText('Issue refund'))
  await screen.findByText('Enter a valid amount.')
  await user.type(screen.getByLabelText('Refund amount (USD)'), '10')
  const booking = backend.store.table('bookings').get(DESK_BOOKING)
  const [link] = backend.store.table('payment_links').list(({ appointment_id }) => appointment_id === DESK_BOOKING)
  const refund = { type: 'refund', bucket: 'service', amount_cents: 500 } as const
  // Records a refund of 500 cents behind the open dialog, which still knows the invoice as not
  // refunded.
  if (booking && link) recordPayment(backend, booking, { ...refund, provider_ref: referenceOf(link) })
  await user.click(screen.getByText('Issue refund'))
  const words = await screen.findByText(/\$5.00 of \$30.00 has been refunded by now/)
  // The question is open and the 10 dollars have not been sent: only the deposit and the refund
  // made elsewhere are booked.
  expect(deskLedger(backend)).toEqual(['deposit 3000', 'refund service 500'])
  // The last button of the question is the one that goes ahead.
  await user.click(
    within(words.closest('[role=dialog]') as HTMLElement)
      .getAllByRole('button')
      .at(-1) as HTMLElement,
  )
  await screen.findByText('partial refund')
  // Of 3000 cents, 500 + 1000 have gone back, so 1500 are left and a further refund stays
  // possible.
  expect(screen.getByLabelText(/^Refund invoice/)).toBeEnabled()
  await waitFor(() =>
    expect(deskLedger(backend)).toEqual(['deposit 3000', 'refund service 500', 'refund service 1000']),
  )
})

test('a link for one client is tied to the visit of another only after a yes', async () => {
  const { user, backend } = await renderControl(<ManualInvoices />, {
    as: 'blank',
    now: DESK_NOW,
    prepare: (sandbox) => void smallDesk(sandbox),
  })
  await user.click(await screen.findByLabelText('Client type'))
  await user.click(await screen.findByText('New client (email only)'))
  await user.click(screen.getByText('Create & Get Payment Link'))
  // Sending the empty form marks both required fields, and the email turns valid as soon as it is
  // filled in.
  await waitFor(() => expect(screen.getByLabelText('Amount')).toBeInvalid())
  expect(screen.getByLabelText('Client email')).toBeInvalid()
  await user.type(screen.getByLabelText('Client email'), 'ravi@desk.test')
  expect(screen.getByLabelText('Client email')).toBeValid()
  await user.type(screen.getByLabelText('Amount'), '30')
  await user.type(screen.getByLabelText(/^Attach to booking/), `#${DESK_BOOKING}`)
  await user.click(screen.getByText('Create & Get Payment Link'))
  await screen.findByText(/^Pia Holm • Massage • Monday, Mar 2, 2026/)
  await user.click(screen.getByText('Go back'))
  // Going back must leave nothing sent.
  expect(backend.seen('POST /api/manager/manual-payments')).toEqual([])
  // With no booking attached there is nothing to ask, and the link is created at once.
  await user.clear(screen.getByLabelText(/^Attach to booking/))
  await user.click(screen.getByText('Create & Get Payment Link'))
  await screen.findByText('Pending/Open: 1')
  await screen.findByText(/^Invoice #/)
  // Starting on the next invoice takes away the result of the last one, so its link is not
  // mistaken for the new one.
  await user.type(screen.getByLabelText('Amount'), '0')
  expect(screen.queryByText(/^Invoice #/)).toBeNull()
})
