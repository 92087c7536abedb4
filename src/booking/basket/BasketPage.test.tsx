/*
 * Drives the basket page through the whole app, starting from a cart written with persistCart
 * before rendering. The tests cover the return from an abandoned payment, editing lines, the split
 * between services and products, and the checkout dialog above the basket. One table on
 * opaqueColor stands apart and needs no page.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { serviceLine } from '../checkout/testLines'
import { productCartLine } from './cartLine'
import { persistCart, readCart } from './cartStore'
import { opaqueColor } from './opaqueColor'

const SLUG = 'sunrise-studio'
const CANCEL = `POST /public/${SLUG}/checkout/cancel`
const shampoo = productCartLine({ id: 1, name: 'Everyday shampoo', price: 24 }, 2)
const options = { now: '2026-03-02T15:00:00Z', timezone: 'America/Toronto' }
/**
 * The hold starts at the very moment the app takes as now, so it has only just begun when the page
 * opens.
 */
const hold = { hold_started_at: options.now }

test.each([
  ['rgba(10, 20, 30, 0.5)', 'rgb(10, 20, 30)'],
  ['hsla(120, 50%, 50%, 0.3)', 'hsl(120, 50%, 50%)'],
  ['#abcd', '#aabbcc'],
  ['#11223344', '#112233'],
  [' TRANSPARENT ', undefined],
  ['#abc', '#abc'],
  ['rgb(1, 2, 3)', 'rgb(1, 2, 3)'],
  [null, undefined],
])('the opaque form of %s is %s', (color, opaque) => {
  // Alpha is dropped, not blended: #abcd loses its last digit and is doubled to #aabbcc.
  // "transparent" has no opaque form, whatever its case or surrounding spaces, and colours without
  // alpha come back as written.
  expect(opaqueColor(color)).toBe(opaque)
})

test.each([
  ['given back', 200, { released: true }, 'Checkout cancelled. Your items are still in the basket.'],
  ['kept by mistake', 500, {}, /^We attempted to release your pending checkout/],
  ['unknown', 0, {}, 'Checkout session already cleared.'],
])('back from a payment page that was given up, its reservation %s', async (_, status, answer, text) => {
  persistCart(SLUG, [serviceLine(hold)])
  // Status 0 stands for a visitor with no pending checkout stored, for whom no cancel request may
  // be sent.
  if (status) sessionStorage.setItem('checkout_pending_checkout_id', '7')
  const { backend } = await renderApp(`/${SLUG}/basket?canceled=1&embed=0`, {
    ...options,
    // failNext sets the next answer to the cancel request, here also for the successful case with
    // status 200.
    prepare: ({ faults }) => status && faults.failNext(CANCEL, status, answer),
  })
  expect(await screen.findByText(text)).toBeVisible()
  expect(screen.getByRole('heading', { name: 'Massage' })).toBeVisible()
  // Only the canceled parameter is removed from the address; embed has to survive.
  await waitFor(() => expect(window.location.search).toBe('?embed=0'))
  expect(backend.seen(CANCEL)).toHaveLength(status ? 1 : 0)
})

test('quantities and lines change at once, and the sums with them', async () => {
  persistCart(SLUG, [shampoo])
  const { user } = await renderApp(`/${SLUG}/basket`, options)
  const quantity = await screen.findByLabelText('Quantity of Everyday shampoo')
  await user.clear(quantity)
  // Emptying the field leaves 1 in the basket, neither the former 2 nor something that is no
  // number. Typing 3 afterwards gives 3, not 13, so the sum is 3 × 24 = 72.
  expect(readCart(SLUG)).toMatchObject([{ quantity: 1 }])
  await user.type(quantity, '3')
  expect(within(screen.getByRole('region', { name: 'Order summary' })).getAllByText('CA$72.00')).toHaveLength(2)
  await user.click(screen.getByRole('button', { name: 'Remove Everyday shampoo' }))
  expect(await screen.findByText('Your basket is empty.')).toBeVisible()
  expect(screen.getByRole('link', { name: 'Browse products' })).toHaveAttribute('href', `/${SLUG}?page=products`)
})

test('services and products are not checked out together', async () => {
  persistCart(SLUG, [serviceLine(hold), shampoo])
  await renderApp(`/${SLUG}/basket`, options)
  expect(await screen.findByText(/^Services and retail products must be checked out separately/)).toBeVisible()
  // The page offers two buttons for the checkout, and both have to be blocked.
  for (const name of ['Proceed to checkout', 'Checkout']) expect(screen.getByRole('button', { name })).toBeDisabled()
})

test('the checkout opens above the basket, what it changes shows there, and "Back" closes it', async () => {
  persistCart(SLUG, [serviceLine({ ...hold, date: '2026-03-06', start_time: '12:00' })])
  const { user } = await renderApp(`/${SLUG}?page=basket`, options)
  await user.click(await screen.findByRole('button', { name: 'Proceed to checkout' }))
  const dialog = within(await screen.findByRole('dialog', { name: 'Checkout' }))
  await user.type(await dialog.findByLabelText(/^Your name/), 'Hannah')
  await user.click(dialog.getByRole('button', { name: 'Back' }))
  // The first dialog must be gone before the next is opened, or the later search could find the
  // one that is closing.
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  await user.click(screen.getByRole('button', { name: 'Checkout' }))
  const again = within(await screen.findByRole('dialog', { name: 'Checkout' }))
  // The typed name outlives the closed dialog, even though the other button opens it this time.
  expect(await again.findByLabelText(/^Your name/)).toHaveValue('Hannah')
  await user.click(again.getByRole('button', { name: 'Remove Massage' }))
  await user.click(again.getByRole('button', { name: 'Close' }))
  // Removing the line inside the dialog changes the same cart, so the basket beneath is empty once
  // the dialog closes.
  expect(await screen.findByText('Your basket is empty.')).toBeVisible()
})
