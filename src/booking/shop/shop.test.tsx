/*
 * Checks the shop from the visitor's side. A table first tries stockOf by itself; the later tests
 * render the app at an address, act through roles and labels, and look at the page, the requests
 * the sandbox backend has seen, or the stored cart. Faults and earlier cart lines are set up
 * before the page asks for anything, since the first load already depends on them.
 */
import type { Sandbox } from '@sandbox/createSandbox'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { addProductToCart, persistCart, readCart } from '../basket/cartStore'
import { serviceLine } from '../checkout/testLines'
import { stockOf } from './stock'

const SLUG = 'sunrise-studio'
/**
 * The tests of a single product put its id behind this.
 */
const LIST = `GET /public/${SLUG}/products`
/**
 * Taken from the clock, so that the hold has just begun whenever the tests run; a fixed date would
 * grow old.
 */
const hold = { hold_started_at: new Date().toISOString() }

// Rows on both sides of the limits. Zero on hand is still "not counted" without track_stock. Two
// left is low under the default of three, and five is low under a threshold of ten. Three left
// with a threshold of two is in stock, because the product's own threshold replaces the default.
test.each([
  [{ qty_on_hand: 0 }, 'not counted'],
  [{ track_stock: true }, 'sold out'],
  [{ track_stock: true, qty_on_hand: 2 }, 'low'],
  [{ track_stock: true, qty_on_hand: 5, low_stock_threshold: 10 }, 'low'],
  [{ track_stock: true, qty_on_hand: 5 }, 'in stock'],
  [{ track_stock: true, qty_on_hand: 3, low_stock_threshold: 2 }, 'in stock'],
])('%j is %s', (product, state) => {
  expect(stockOf(product).state).toBe(state)
})

/**
 * Climbs from the heading to its list item, so that later queries see one card and not its
 * neighbours.
 */
const card = async (name: string) => within((await screen.findByRole('heading', { name })).closest('li') as HTMLElement)

test('visitors search the shop, which asks once for what they typed', async () => {
  const { user, backend } = await renderApp(`/${SLUG}/products`)
  // The text stands twice in the card, and getByText would throw on two matches.
  expect((await card('Boar brush')).getAllByText('Only 2 left')).toHaveLength(2)
  expect((await card('Night jar')).getByRole('button', { name: /^Add/ })).toBeDisabled()
  // Opening the page has already asked for the list, so just the requests after this count are
  // compared.
  const before = backend.seen(LIST).length
  await user.type(screen.getByLabelText('Search products'), 'sham')
  await waitFor(() => expect(screen.queryByRole('heading', { name: 'Boar brush' })).toBeNull())
  // The old cards go as soon as typing starts, before an answer is there. This wait makes sure the
  // new list has arrived.
  await card('Everyday shampoo')
  // Four keystrokes make one request, as the array must match in length. The untouched sort,
  // "featured", goes out as "newest".
  expect(backend.seen(LIST).slice(before)).toMatchObject([{ query: { q: 'sham', sort: 'newest', stock: 'all' } }])

  // Typing goes on behind the present text, so the search becomes "shamxyz".
  await user.type(screen.getByLabelText('Search products'), 'xyz')
  expect(await screen.findByText('No products match these filters.')).toBeVisible()
  await user.click(screen.getAllByRole('button', { name: 'Clear filters' })[0] as HTMLElement)
  await card('Boar brush')
})

test('a failed list says so and can be asked for again', async () => {
  const { user } = await renderApp(`/${SLUG}/products`, {
    // The catalog asks this address twice when it opens: for the filtered products and for the
    // full list behind the categories.
    prepare: ({ faults }) => faults.failNext(LIST, 500, {}, 2),
  })
  expect(await screen.findByText('Unable to load products')).toBeVisible()
  expect(screen.queryByText('No products match these filters.')).toBeNull()
  await user.click(screen.getByRole('button', { name: 'Try again' }))
  await card('Boar brush')
})

test('products are added one by one, and the embedded page stays embedded', async () => {
  const { user } = await renderApp(`/${SLUG}/products?embed=1&primary=%23aa3300`)
  const add = (await card('Harbour candle')).getByRole('button', { name: /^Add/ })
  await user.click(add)
  await user.click(add)
  expect(await screen.findByText('Harbour candle added to basket (2)')).toBeVisible()
  // The colour's # must stay encoded as %23; a bare one would start the fragment and cut the query
  // short.
  const embed = 'embed=1&primary=%23aa3300'
  expect(screen.getByRole('link', { name: 'View Basket' })).toHaveAttribute('href', `/${SLUG}?page=basket&${embed}`)
  await user.click((await card('Harbour candle')).getByRole('link', { name: /^Details/ }))
  expect(await screen.findByRole('heading', { level: 1, name: 'Harbour candle' })).toBeVisible()
  expect(window.location.search).toBe(`?${embed}`)
})

test("a product's page on the tenant's own domain", async () => {
  // Two are in the cart beforehand, so the five found below shows that quantities add up: 2 + 3.
  addProductToCart(SLUG, { id: 3, name: 'Boar brush', price: 48 }, 2)
  const { user } = await renderApp('/products/3', { host: 'sunrise-studio.test' })
  const quantity = await screen.findByLabelText('Quantity')
  await user.clear(quantity)
  // Enter submits the form without a click on its button.
  await user.type(quantity, '3{Enter}')
  expect(await screen.findByText('Boar brush added to basket')).toBeVisible()
  expect(readCart(SLUG)).toMatchObject([{ product_id: 3, quantity: 5 }])
  expect(screen.getByRole('link', { name: 'Go to basket' })).toHaveAttribute('href', '/basket?page=basket')
})

test('a product waits while a service is being booked', async () => {
  // With a service in the cart, adding a product is refused, and the single line at the end shows
  // that the cart was left as it was.
  persistCart(SLUG, [serviceLine(hold)])
  const { user } = await renderApp(`/${SLUG}/products/1`)
  await user.click(await screen.findByRole('button', { name: 'Add to basket' }))
  expect(await screen.findByText(/^Please finish booking your service/)).toBeVisible()
  expect(readCart(SLUG)).toHaveLength(1)
})

test.each([
  [404, 'Product not found'],
  [500, 'Unable to load this product right now.'],
])('a product whose request ends with %i', async (status, text) => {
  const fail = ({ faults }: Sandbox) => faults.failNext(`${LIST}/1`, status, {})
  await renderApp(`/${SLUG}/products/1`, { prepare: fail })
  expect(await screen.findByText(text)).toBeVisible()
  // The way back is there after either status, not just for a missing product.
  expect(screen.getByRole('link', { name: 'Back to products' })).toHaveAttribute('href', `/${SLUG}?page=products`)
})
