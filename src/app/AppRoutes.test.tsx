/*
 * Starts the whole app at a path, sometimes as a given role or on a given host, and checks where
 * the visitor ends up: a redirect, an error page, the marketing site or the screen itself. The
 * address tests cover the way to the login and back; the host tests cover domains with no tenant
 * or one that fails to load. The last test follows the keyboard focus.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { browser } from '@/core/platform/browser'
import { renderApp } from '@/testing/renderApp'

/**
 * Leaves out the fragment, so a "#a" can only show up in an expected address when it is encoded
 * inside next.
 */
const address = () => window.location.pathname + window.location.search

// The wanted page travels in next as one encoded value: ?view=team#a becomes %3Fview%3Dteam%23a.
// Without the encoding, its fragment would be cut off from the login address.
test.each([
  [
    'a guarded page without a session',
    '/manager/dashboard?view=team#a',
    '/login?next=%2Fmanager%2Fdashboard%3Fview%3Dteam%23a',
  ],
  ['a payslip that an e-mail links to', '/payroll/download/5', '/login?next=%2Fpayroll%2Fdownload%2F5'],
  ['the short form of registration', '/signup', '/register'],
  ['the native shortcuts on the web', '/app/today', '/login?next=%2Fapp%2Ftoday'],
])('%s leads on', async (_name, path, target) => {
  await renderApp(path)
  // Redirects happen after the first render, so the address has to be waited for.
  await waitFor(() => expect(address()).toBe(target))
})

test('a path that nothing takes says so', async () => {
  await renderApp('/manager/no/such/page', { as: 'manager' })
  expect(await screen.findByText('Page Not Found')).toBeVisible()
  expect(await screen.findByRole('button', { name: 'Logout' })).toBeVisible()
})

test('the pricing page stands on the marketing site', async () => {
  await renderApp('/pricing')
  // The marketing site is another origin, so the app leaves through the browser wrapper rather
  // than the router, and the test can watch that call.
  await waitFor(() => expect(browser.replace).toHaveBeenCalledWith('http://localhost:5000/en/pricing?from=app'))
})

test('a domain that belongs to nobody has no marketing site', async () => {
  await renderApp('/', { host: 'nobody.test' })
  expect(await screen.findByText('Page Not Found')).toBeVisible()
})

test('a domain whose tenant cannot be found out says so and tries again', async () => {
  const { user, backend } = await renderApp('/', {
    host: 'sunrise-studio.test',
    prepare: ({ faults }) => faults.failNext('GET /public/tenant', 502),
  })
  expect(await screen.findByText('This site could not be loaded')).toBeVisible()
  // No footer either: without the tenant, it is not known whose frame to show.
  expect(screen.queryByRole('contentinfo')).toBeNull()
  await user.click(screen.getByRole('button', { name: 'Try again' }))
  await waitFor(() => expect(screen.queryByText('This site could not be loaded')).toBeNull())
  // One failed request and one from the button; the app must not have repeated the failed one by
  // itself.
  expect(backend.seen('GET /public/tenant')).toHaveLength(2)
})

test('a page that is embedded with the name of a color stands', async () => {
  // A named color is not a hex value, and the embed theme must cope with it instead of breaking
  // the page.
  await renderApp('/login?embed=1&primary=red')
  expect(await screen.findByRole('button', { name: 'Sign In' })).toBeVisible()
})

test('the keyboard may skip the menus, and reads on at the title of a page whose link is gone', async () => {
  const { user } = await renderApp('/dashboard', { as: 'client' })
  const link = await screen.findByRole('link', { name: 'Payment Methods' })
  // The first stop of the Tab key is the skip link, and Enter on it moves the focus to the main
  // area.
  await user.tab()
  await user.keyboard('{Enter}')
  expect(screen.getByRole('main')).toHaveFocus()
  link.focus()
  await user.keyboard('{Enter}')
  // The followed link disappears with the old page, so the focus moves to the new title instead of
  // falling back to the body.
  await waitFor(() => expect(screen.getByRole('heading', { level: 1, name: 'Payment Methods' })).toHaveFocus())
})
