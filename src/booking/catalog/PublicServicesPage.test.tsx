/*
 * These tests drive the public services page through the rendered app: they open an address, act
 * as a visitor would, and check what is on screen, in the address, in the basket or in the
 * requests the back end saw. The helpers at the top read the headings of the service cards, so a
 * list is compared by its names and their order. Failures are planned either before rendering, for
 * the first requests, or just before the click that sends the request.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { beforeEach, expect, test, vi } from 'vitest'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { renderApp } from '@/testing/renderApp'
import { addProductToCart, readCart } from '../basket/cartStore'

const host = 'sunrise-studio.test'
const SLUG = 'sunrise-studio'
const FILTERED = `GET /public/${SLUG}/services`

// Answers kept by this API object outlive a test, so one test could otherwise be served from what
// another had read, and a planned failure would go unused.
beforeEach(() => publicSiteApi.invalidate())

const cards = async () => within(await screen.findByRole('list', { name: 'Services' })).findAllByRole('heading')
const names = async () => (await cards()).map(({ textContent }) => textContent)

test('visitors filter the services, and get all of them back at once', async () => {
  const { user, backend } = await renderApp('/services', { host })
  // Kept for the last step, where the list must come back with the same names in the same order.
  const all = await names()
  await user.click(screen.getByRole('button', { name: /^Uncategorized/ }))
  await waitFor(async () => expect(await names()).toEqual(['Wedding trial']))
  // The list can already be right before any answer, since known services are filtered in the
  // browser meanwhile. The request is therefore checked on its own.
  await waitFor(() => expect(backend.seen(FILTERED)[0]?.query).toEqual({ category: '__uncategorized__' }))

  await user.click(screen.getByRole('button', { name: 'All' }))
  await user.click(screen.getByRole('combobox', { name: 'Department' }))
  await user.click(await screen.findByRole('option', { name: 'Movement room' }))
  // A service's department is not known in the browser, so the full list stays until the answer
  // arrives; hence the wait.
  await waitFor(async () => expect(await names()).toEqual(['Morning Pilates', 'Evening yoga']))
  await user.click(screen.getByRole('button', { name: 'Clear filters' }))
  // There is no waiting for a request here, because clearing the filters goes back to the
  // catalogue already loaded.
  expect(await names()).toEqual(all)
  // One request for the category and one for the department; "All" and "Clear filters" send none.
  expect(backend.seen(FILTERED)).toHaveLength(2)
})

test('services that did not load are no empty list', async () => {
  const { user } = await renderApp('/services', {
    host,
    prepare: ({ faults }) => faults.failNext(`GET /api/public/${SLUG}/bootstrap`),
  })
  expect(await screen.findByText('Failed to load services. Please try again.')).toBeVisible()
  expect(screen.queryByText(/^No services/)).toBeNull()
  await user.click(screen.getByRole('button', { name: 'Try again' }))
  expect(await names()).toContain('Cut and finish')
})

test('filtered services and packages that did not load say so, each in its place', async () => {
  const { user, backend } = await renderApp('/services', {
    host,
    prepare: ({ faults, store }) => {
      // The separate request for packages goes out only when the opening answer holds none, so the
      // table is emptied to reach the failure planned below.
      for (const { id } of store.table('service_packages').list()) store.table('service_packages').remove(id)
      faults.failNext(`GET /public/${SLUG}/packages`)
    },
  })
  expect(await screen.findByText('Failed to load packages.')).toBeVisible()
  expect(screen.queryByText('No packages available right now.')).toBeNull()
  await user.click(screen.getByRole('button', { name: 'Try again' }))
  // The second try succeeds with an empty list, and only now may the page say that there are no
  // packages.
  expect(await screen.findByText('No packages available right now.')).toBeVisible()

  // Set only after the page has opened, so that the first filter chosen meets the failure.
  backend.failNext(FILTERED)
  await user.click(screen.getByRole('button', { name: /^Skin/ }))
  expect(await screen.findByText('Failed to load services. Please try again.')).toBeVisible()
  expect(screen.queryByText('No services match these filters.')).toBeNull()
})

test('a service opens in a dialog, and the chat assistant makes room for it', async () => {
  const hidden: unknown[] = []
  // Listening starts before the page is rendered, so that no event is missed and their order is
  // kept.
  const listen = (event: Event) => hidden.push((event as CustomEvent).detail)
  window.addEventListener('korvanta:chatbot-suppression', listen)
  const { user } = await renderApp('/services', { host })
  await user.click(await screen.findByRole('button', { name: 'View & Book Gloss' }))
  const frame = within(screen.getByRole('dialog', { name: 'Gloss' })).getByTitle('Service booking')
  const address = new URL(frame.getAttribute('src') ?? '')
  expect(address.pathname).toBe('/services/4')
  // The comparison is exact, so it also shows that no department_id is sent while no department is
  // chosen.
  expect(Object.fromEntries(address.searchParams)).toEqual({
    embed: '1',
    site: SLUG,
    primary: '#1976d2',
    text: 'light',
    mode: 'modal',
    dialog: '1',
  })
  await user.click(screen.getByRole('button', { name: 'Close' }))
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  // Exactly two events, first hiding and then showing; a repeated or missing one would fail.
  expect(hidden).toEqual([true, false].map((is) => ({ source: 'service-booking-modal', hidden: is })))
  window.removeEventListener('korvanta:chatbot-suppression', listen)
})

test('Back closes the booking and stays on the page; "×" closes it also once its frame has gone on', async () => {
  const { user } = await renderApp('/services', { host })
  const open = async () => {
    await user.click(await screen.findByRole('button', { name: 'View & Book Gloss' }))
    return screen.findByRole('dialog', { name: 'Gloss' })
  }
  const isClosed = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  // Watched only from here on, so scrolling while the page first opened does not count.
  const scroll = vi.spyOn(window, 'scrollTo')
  await open()
  expect(scroll).not.toHaveBeenCalled()
  // The browser goes back asynchronously, so the dialog's end has to be awaited.
  window.history.back()
  await isClosed()
  expect(window.location.pathname).toBe('/services')

  await open()
  // The frame's step is one of the tab's.
  window.history.pushState(window.history.state, '')
  // From here one step back only reaches the entry on which the dialog stood, yet the button must
  // still close it.
  await user.click(screen.getByRole('button', { name: 'Close' }))
  await isClosed()
})

test('inside a dialog of another website a service takes the whole window', async () => {
  // A plain object in place of the top window differs from window.self, as in a real frame, and
  // records the address written to it.
  const top = { location: { href: '' } }
  vi.spyOn(window, 'top', 'get').mockReturnValue(top as never)
  const { user } = await renderApp(`/${SLUG}/services?embed=1&mode=modal&dialog=1`)
  await user.click(await screen.findByRole('button', { name: 'View & Book Gloss' }))
  // The address is absolute and carries none of the embedding parameters, so the service opens as
  // an ordinary page.
  expect(top.location.href).toBe(`http://localhost:3000/${SLUG}/services/4`)
  expect(screen.queryByRole('dialog')).toBeNull()
  expect(document.body.style.background).toBe('transparent')
})

test('a package leads to the checkout, unless the basket holds something else', async () => {
  const product = { id: 1, name: 'Comb', price: 9 }
  addProductToCart(SLUG, product)
  const { user } = await renderApp('/services', { host })
  const buy = await screen.findByRole('button', { name: 'Buy package Early birds' })
  await user.click(buy)
  expect(screen.getByText('Complete your current checkout before purchasing a package.')).toBeVisible()
  expect(readCart(SLUG).map(({ type }) => type)).toEqual(['product'])

  // The basket is emptied behind the open page, so the same button must read it anew on the next
  // click.
  sessionStorage.clear()
  await user.click(buy)
  expect(window.location.pathname).toBe('/checkout')
  expect(readCart(SLUG)).toMatchObject([{ type: 'package', package_name: 'Early birds', quantity: 1 }])
})

test('a package is sold only for a service that takes its credits', async () => {
  const services = [
    { id: 1, name: 'Cut', allow_packages: false },
    { id: 2, name: 'Yoga', allow_packages: true },
  ]
  const packages = services.map(({ id, name }) => ({ id, name: `Five times ${name}`, service_id: id, session_qty: 5 }))
  vi.spyOn(publicSiteApi, 'getBootstrap').mockResolvedValue({ services, packages })
  await renderApp('/services', { host })
  // Only service 2 takes credits, so the package with service_id 1 is dropped and one of the two
  // remains.
  expect(await screen.findAllByRole('button', { name: /^Buy package/ })).toHaveLength(1)
  expect(screen.getByRole('button', { name: 'Buy package Five times Yoga' })).toBeVisible()
})

test('on the platform the services are a page of the tenant’s site', async () => {
  await renderApp(`/${SLUG}/services`)
  expect(await names()).toContain('Cut and finish')
  expect(window.location.pathname + window.location.search).toBe(`/${SLUG}?page=services-classic`)
})
