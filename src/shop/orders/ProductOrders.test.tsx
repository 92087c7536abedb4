/*
 * Drives the orders screen as a user would, against a test back end, and checks what is shown,
 * what is stored and which requests were sent. Most tests open an order by its buyer's name and
 * work on its Actions tab. Failures and lost answers are set up for the next request to a route,
 * so they have to be arranged before the click that sends it. Writing straight to the store plays
 * the part of another desk.
 */
import { screen, waitFor, within } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { ProductOrders } from './ProductOrders'

/**
 * "View" is looked up within the buyer's own table row, so that another order's button cannot be
 * hit. The role selector does the same for the "Actions" tab.
 */
async function goToActions(user: UserEvent, buyer: string) {
  await user.click(within((await screen.findByText(buyer)).closest('tr') as HTMLElement).getByText('View'))
  await user.click(await screen.findByText('Actions', { selector: '[role=tab]' }))
}

async function openActions(buyer: string) {
  const { user, backend } = await renderControl(<ProductOrders />, { as: 'manager' })
  await goToActions(user, buyer)
  // A function, so that each call reads the table afresh; the path can be fixed at once, since it
  // needs only the order's id.
  const stored = () => backend.store.table('product_orders').find(({ client_name }) => client_name === buyer)
  return { user, backend, stored, path: `/inventory/product-orders/${stored()?.id}` }
}

test('a part refund with one unit restocked is made once: after a 500, a double click and a lost answer', async () => {
  const { user, backend, stored, path } = await openActions('Noor Haddad')
  const record = () => screen.getByText('Record refund', { selector: 'button' })
  await user.click(screen.getByText('Refund'))
  // The amount is still empty here, which stands for everything that is left, so the form asks
  // first. Cancelling must leave the order paid.
  await user.click(record())
  await screen.findByText(/^No amount is given, so all that is left goes back: /)
  await user.click(screen.getByText('Cancel'))
  expect(stored()?.payment_status).toBe('paid')
  await user.click(screen.getByLabelText('Amount'))
  await user.paste('24')
  await user.click(screen.getByText('Show advanced refund options'))
  const shampoo = within(screen.getByLabelText('Restock Everyday shampoo'))
  await user.click(shampoo.getByText('Everyday shampoo'))
  // The triple click selects the quantity already filled in, so that the paste replaces it instead
  // of adding a digit to it.
  await user.tripleClick(shampoo.getByLabelText('Quantity'))
  await user.paste('1')

  // A 200 answer can still carry a failed refund. That outcome is known, like the 500 after it, so
  // the button has to stay usable for another try.
  backend.failNext(`POST ${path}/refund`, 200, { refund_transaction: { status: 'failed' } })
  await user.click(record())
  await screen.findByText('The refund failed: no money went back.')
  backend.failNext(`POST ${path}/refund`, 500, { error: 'Stripe is down' })
  await user.click(record())
  await screen.findByText('Stripe is down')
  // The refund is carried out but its answer never arrives, so the screen can only say that it may
  // have gone through. The double click must not send a second one.
  backend.loseAnswer(`POST ${path}/refund`)
  await user.dblClick(record())
  await screen.findByText(/The refund may have gone through.*refunded so far: \D*24\.00/)
  screen.getByText('Restocked 1 unit(s)')
  expect(record()).toBeDisabled()
  expect(screen.getByLabelText('Amount')).toHaveValue('24')

  // Closing and reopening the order must not lift the lock; only the confirmation that somebody
  // has checked does.
  await user.click(screen.getByText('Close'))
  await goToActions(user, 'Noor Haddad')
  await user.click(screen.getByText('Refund'))
  expect(record()).toBeDisabled()
  await user.click(screen.getByText('I have checked'))
  expect(record()).toBeEnabled()
  // The list has to match in length too, so a single entry shows that neither the failed tries nor
  // the second click left a refund behind. The 24 typed is stored as 2400 cents.
  expect(stored()?.refunds).toMatchObject([{ amount_cents: 2400, provider: 'stripe' }])
  expect(backend.store.table('products').get(1)?.qty_on_hand).toBe(35)
})

test('what another desk has refunded is named before more goes back, and before the order is packed', async () => {
  const { user, backend, stored, path } = await openActions('Noor Haddad')
  const { id, total_cents = 0 } = stored() ?? {}
  // Changes the order behind the open dialog, which goes on showing the older state. The refund
  // list is replaced, not extended, so the amounts are totals: 1200 and then 2400 means 24.00
  // refunded, not 36.00.
  const refundElsewhere = (amount_cents: number) => {
    const refund = { amount_cents, provider: 'stripe', created_at: '2026-01-01T00:00:00Z' } as const
    const payment_status = amount_cents === total_cents ? 'refunded' : 'partially_refunded'
    backend.store.table('product_orders').update(id as number, { payment_status, refunds: [refund] })
  }
  refundElsewhere(1200)
  await user.click(screen.getByText('Apply action'))
  await screen.findByText(/^\D*12\.00 of this order has been refunded by now/)
  await user.click(screen.getByText('Go back'))

  await user.click(screen.getByText('Refund'))
  await user.click(screen.getByLabelText('Amount'))
  await user.paste('24')
  // Falls between filling in the form and submitting it, so the form was right when typed and is
  // out of date when sent.
  refundElsewhere(2400)
  await user.click(screen.getByText('Record refund', { selector: 'button' }))
  await screen.findByText(/^\D*24\.00 of this order has been refunded by now/)
  await user.click(screen.getByText('Go back'))

  // With the whole total paid back the status becomes 'refunded', which brings a different
  // question from the one for a part refund.
  refundElsewhere(total_cents)
  await user.click(screen.getByText('Apply action'))
  await screen.findByText('Send a refunded order?')
  await user.click(screen.getByText('Go back'))
  // Every question was answered by going back, so neither a refund nor a fulfillment change may
  // have been sent.
  expect([...backend.seen(`POST ${path}/refund`), ...backend.seen(`PATCH ${path}/fulfillment`)]).toEqual([])
})

test('a label is bought once; one without an answer locks the card, and the next step keeps its tracking', async () => {
  const { user, backend, stored, path } = await openActions('Noor Haddad')
  // Each purchase needs a new quote, as the button stays disabled after a label was bought. It is
  // enabled again only once the rates have arrived, hence the wait.
  async function buy() {
    await user.click(screen.getByText('Refresh rates', { selector: 'button' }))
    await waitFor(() => expect(screen.getByText('Buy label')).toBeEnabled())
    await user.click(screen.getByText('Buy label'))
  }
  // The error code decides the text here: the card shows its own advice about stale rates, not the
  // 'Gone' from the answer.
  backend.failNext(`POST ${path}/shipping/buy`, 409, { error: 'rate_not_available', message: 'Gone' })
  await buy()
  await screen.findByText(/^Selected rate is stale/)

  await buy()
  await screen.findByText('Status: Label created')
  expect(screen.getByText('Buy label')).toBeDisabled()
  expect(screen.getByLabelText('Tracking company')).toHaveValue('Maple Post')

  const tracking = () => screen.getByLabelText<HTMLInputElement>('Tracking number').value
  // Kept for comparison, to tell below when the second label's number has replaced the first.
  const first = tracking()
  // This label is bought but the answer is lost, so both buying and fetching new rates have to be
  // locked.
  backend.loseAnswer(`POST ${path}/shipping/buy`)
  await buy()
  await screen.findByText(/The label may have been bought/)
  expect(screen.getByText('Buy label')).toBeDisabled()
  expect(screen.getByText('Refresh rates', { selector: 'button' })).toBeDisabled()

  // No click causes this change: the order is read again while the outcome is unknown, and that
  // brings in the new number. Going on before it arrives would test the step with the first
  // label's tracking.
  await waitFor(() => expect(tracking()).not.toBe(first))
  await user.click(screen.getByText('Apply action'))
  await screen.findByText('Fulfillment: Packed')
  const { tracking_number, latest_shipment } = backend.store.table('order_progress').get(stored()?.id) ?? {}
  expect(tracking_number).toBe(latest_shipment?.tracking_code)
})

test('a step keeps what another desk has written about the parcel meanwhile', async () => {
  const { user, backend, stored } = await openActions('Noor Haddad')
  const { id = 0 } = stored() ?? {}
  const progress = () => backend.store.table('order_progress').get(id)
  // The notes and the tracking number live in two tables. Existing progress is spread over the
  // default 'processing', so that status counts only when there is no row yet, and the new
  // tracking number comes last so that it wins.
  const writeElsewhere = (fulfillment_notes: string, tracking_number: string) => {
    backend.store.table('product_orders').update(id, { fulfillment_notes })
    backend.store
      .table('order_progress')
      .insert({ fulfillment_status: 'processing', ...progress(), id, tracking_number })
  }
  writeElsewhere('Wrapped twice', 'LOCAL-1')
  // Only the company is typed. The notes and the number on screen are older than the stored ones,
  // and the step must not write them back.
  await user.click(screen.getByLabelText('Tracking company'))
  await user.paste('Bike courier')
  await user.click(screen.getByText('Apply action'))
  await screen.findByText('Fulfillment: Packed')
  expect(stored()?.fulfillment_notes).toBe('Wrapped twice')
  expect(progress()).toMatchObject({ tracking_company: 'Bike courier', tracking_number: 'LOCAL-1' })

  // The second round starts from a stored row, so the company saved in the first one has to
  // survive as well.
  writeElsewhere('Lost, sent again', 'LOCAL-2')
  await user.click(screen.getByText('Apply action'))
  await screen.findByText('Fulfillment: In transit')
  expect(stored()?.fulfillment_notes).toBe('Lost, sent again')
  expect(progress()).toMatchObject({ tracking_company: 'Bike courier', tracking_number: 'LOCAL-2' })
})

test('a parcel that is sent again under another number does not keep the lost one’s link', async () => {
  const { user, backend, stored } = await openActions('Noor Haddad')
  // Clearing also puts the focus in the field, and that is where the paste goes.
  const fill = async (label: string, text: string) => {
    await user.clear(screen.getByLabelText(label))
    await user.paste(text)
  }
  const take = async (shown: string) => {
    await user.click(screen.getByText('Apply action'))
    await screen.findByText(`Fulfillment: ${shown}`)
  }
  await fill('Tracking URL', 'https://bike.test/1')
  await fill('Tracking number', 'BIKE-1')
  await take('Packed')
  expect(screen.getByText('Open tracking link')).toHaveAttribute('href', 'https://bike.test/1')

  // Only the number changes, while the link saved for BIKE-1 is still there. Keeping it would send
  // the buyer's parcel page to the lost parcel.
  await fill('Tracking number', 'BIKE-2')
  await take('In transit')
  expect(backend.store.table('order_progress').get(stored()?.id)).toMatchObject({ tracking_number: 'BIKE-2' })
  expect(screen.queryByText('Open tracking link')).toBeNull()
})

test('nothing is proposed for a delivered order, and going back asks', async () => {
  const { user, backend, path } = await openActions('Lucia Romero')
  // No next action is preselected for a delivered order, so applying without a choice has to stop
  // at the required field.
  await user.click(screen.getByText('Apply action'))
  await screen.findByText('Required.')
  await user.click(screen.getByLabelText(/^Next action/, { selector: '[role=combobox]' }))
  await user.click(await screen.findByText('Reset to pending'))
  await user.click(screen.getByText('Apply action'))
  await screen.findByText('Set this order back to pending?')
  await user.click(screen.getByText('Cancel'))
  expect(backend.seen(`PATCH ${path}/fulfillment`)).toEqual([])
})

test('a paid download that was not there stands out, and is marked delivered once it was sent by hand', async () => {
  const { user, backend } = await renderControl(<ProductOrders />, {
    as: 'manager',
    // Blanking the delivery method puts this paid order into the state under test, with nothing
    // for the buyer to download.
    prepare({ store }) {
      const orders = store.table('product_orders')
      const id = orders.find(({ client_name }) => client_name === 'Jonas Berg')?.id ?? 0
      orders.update(id, { delivery_method: null })
    },
  })
  await goToActions(user, 'Jonas Berg')
  screen.getByText(/^The buyer has paid and has nothing to download/)
  await user.click(screen.getByText('Apply action'))
  await waitFor(() => expect(screen.queryByText(/nothing to download/)).toBeNull())
  expect(backend.store.table('product_orders').find(({ client_name }) => client_name === 'Jonas Berg')?.status).toBe(
    'delivered',
  )
})

test('an inventory issue blocks the order until the stock is corrected', async () => {
  const { user, backend } = await openActions('Amara Okafor')
  expect(screen.queryByText('Apply action')).toBeNull()
  await user.click(screen.getByText('Retry after stock correction'))
  // The failed retry also brings the dialog back to its first tab, where the financials are, so
  // the Actions tab has to be opened again below.
  await screen.findByText('There is still not enough stock.')
  await screen.findByText('Financials')

  // Three pieces are enough for this order, which takes two: 3 - 2 leaves the 1 checked at the
  // end.
  backend.store.table('products').update(5, { qty_on_hand: 3 })
  await user.click(screen.getByText('Actions', { selector: '[role=tab]' }))
  await user.click(screen.getByText('Retry after stock correction'))
  await screen.findByText(/^Inventory committed •/)
  expect(backend.store.table('products').get(5)?.qty_on_hand).toBe(1)
})

test('an order without stock is refunded when its whole amount was agreed to', async () => {
  const { user, stored } = await openActions('Amara Okafor')
  await user.click(screen.getByText('Refund customer'))
  // The question has to name the full amount, and cancelling it must leave the order paid. Only
  // the second round agrees.
  await screen.findByText(/^All of the order is paid back: .*133\.11\./)
  await user.click(screen.getByText('Cancel'))
  expect(stored()?.payment_status).toBe('paid')

  await user.click(screen.getByText('Refund customer'))
  await user.click(await screen.findByText('Refund all'))
  await waitFor(() => expect(stored()?.payment_status).toBe('refunded'))
})

test('an import takes the good rows, quoted commas and all, and names the bad ones', async () => {
  const { user, backend } = await renderControl(<ProductOrders />, { as: 'manager' })
  const progress = backend.store.table('order_progress')
  // Order 2 starts with another parcel's number and link. As the import brings a new number
  // without a link, the old link has to be emptied.
  const lost = { tracking_number: 'MP0', tracking_url: 'https://post.test/MP0' }
  progress.insert({ id: 2, fulfillment_status: 'packed', ...lost })
  // Rows are counted with the header as row 1, so '1e1' is row 3. The header mixes spaces and
  // capitals, the company has a comma inside quotes, and 7.30002E+15 is a number whose digits were
  // cut. Row 5, with an order id alone, is neither imported nor reported.
  const rows = [
    ' ORDER_ID ,Status,tracking_company,tracking_number',
    '2,IN_TRANSIT,"Érable, Poste",MP1',
    '1e1,packed',
    '999,packed',
    '3',
    '9,packed',
    '3,in_transit,,7.30002E+15',
    '13,in_transit',
  ]
  // Writes one byte for each character, so É becomes the single byte 201 and not the two bytes of
  // UTF-8. The import has to read such a file without spoiling the name.
  await user.upload(
    screen.getByLabelText('Import CSV'),
    // As Excel saves it by itself.
    new File([Uint8Array.from(rows.join('\r\n'), (letter) => letter.charCodeAt(0))], 'tracking.csv', {
      type: 'text/csv',
    }),
  )
  expect(await screen.findByText('Imported 1 fulfillment update.')).toHaveTextContent(
    /Row 3: Missing order_id columnRow 4: Not found\.Row 6: Order 9 has been refunded\..*Row 7: .*the tracking number of order 3 into 7.*Row 8: Tracking number is required/,
  )
  expect(progress.get(2)).toMatchObject({
    fulfillment_status: 'in_transit',
    tracking_company: 'Érable, Poste',
    tracking_url: '',
  })
})
