/*
 * Runs the whole application and checks the header: its menus, sign-out, settings shortcuts,
 * mobile drawer, workspace links and language choice. Most tests look inside the banner only,
 * because the page and the footer may hold links of the same name. What is loaded lazily or
 * depends on the session is awaited with `findBy` or `waitFor`.
 */
import { act, screen, waitFor, within } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import { marketingUrl } from '@/core/hosts/origins'
import { changeLanguage } from '@/core/i18n/changeLanguage'
import { browser } from '@/core/platform/browser'
import { renderApp } from '@/testing/renderApp'

/**
 * Looks the banner up afresh at each call, which matters after a language change may have redrawn
 * it.
 */
const header = async () => within(await screen.findByRole('banner'))

afterEach(() => changeLanguage('en'))

test('a menu opens and closes with its button, and Escape gives the focus back', async () => {
  const { user } = await renderApp('/about')
  const bar = await header()
  const product = bar.getByRole('button', { name: 'Product' })

  await user.click(product)
  expect(bar.getByRole('link', { name: /^Payroll/ })).toHaveAttribute('href', marketingUrl('/en/payroll'))
  await user.click(product)
  expect(bar.queryByRole('link', { name: /^Payroll/ })).toBeNull()

  // The focus is still on the button after the second click, so Enter opens the menu again and Tab
  // goes to its first link.
  await user.keyboard('{Enter}{Tab}')
  expect(bar.getByRole('link', { name: /^Features/ })).toHaveFocus()
  await user.keyboard('{Escape}')
  expect(bar.queryByRole('link', { name: /^Features/ })).toBeNull()
  expect(product).toHaveFocus()
})

// A page of the marketing site is opened again in place, while a page of the application gives way
// to the login.
test.each([
  ['/manager/dashboard', '/login'],
  ['/about', '/about'],
])('after a sign-out on %s %s is loaded anew', async (from, to) => {
  const { user } = await renderApp(from, { as: 'manager' })
  // A second token, to see that signing out removes the client's as well.
  localStorage.setItem('clientToken', 'another')
  await user.click((await header()).getByRole('button', { name: 'Logout' }))

  await waitFor(() => expect(browser.open).toHaveBeenCalledWith(to))
  expect(localStorage.getItem('token')).toBeNull()
  expect(localStorage.getItem('clientToken')).toBeNull()
  // The role is meant to outlive the sign-out, unlike the tokens.
  expect(localStorage.getItem('role')).toBe('manager')
})

test('only a signed-in visitor gets the settings shortcuts, and only in the application', async () => {
  await renderApp('/manager/dashboard?view=settings&tab=stripe', { as: 'manager' })
  const bar = await header()
  // The pill is found active through the query string, as the path alone does not name the tab.
  expect(bar.getByRole('link', { name: 'Stripe Hub' })).toHaveAttribute('aria-current', 'page')
  expect(bar.queryByRole('button', { name: 'Product' })).toBeNull()
})

test('the drawer holds what a narrow bar has no room for, and closes on a choice', async () => {
  const { user } = await renderApp('/about', { as: 'employee' })
  await user.click((await header()).getByRole('button', { name: 'Toggle navigation' }))
  const drawer = within(await screen.findByRole('dialog', { name: 'Menu' }))
  // One name from each source of rows: the menus of both buttons, the prices and the login, which
  // the drawer lists on the product site even for a signed-in user.
  for (const name of ['Workforce', 'Xero onboarding', 'Pricing', 'Login'])
    expect(drawer.getByRole('link', { name })).toBeVisible()
  await user.click(drawer.getByRole('link', { name: 'Employee Dashboard' }))
  // The drawer must close by itself, since moving to another page within the application does not
  // reload the header.
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  expect(window.location.pathname).toMatch(/^\/employee/)
})

test.each([
  ['employee', ['Employee Dashboard']],
  ['supervisor', ['Employee Dashboard', 'Manager Dashboard']],
  ['client', ['My Bookings']],
] as const)('the bar leads the %s only to what they may open', async (as, names) => {
  await renderApp('/about', { as })
  const bar = await header()
  // Waits for the last expected link, so that the list is complete before it is compared. For the
  // supervisor that is the manager link, which depends on the access flags.
  await bar.findByRole('link', { name: names.at(-1) })
  const ways = bar.getAllByRole('link').map(({ textContent }) => textContent)
  // Compares the order too, and fails on a link too many: a client must not see either dashboard.
  expect(ways.filter((name) => /Dashboard|My Bookings/.test(name ?? ''))).toEqual(names)
})

test('on an employee’s page the drawer holds the employee’s pages', async () => {
  const { user } = await renderApp('/employee/my-time', { as: 'employee' })
  await user.click((await header()).getByRole('button', { name: 'Toggle navigation' }))
  const drawer = within(await screen.findByRole('dialog', { name: 'Menu' }))
  expect(await drawer.findByRole('link', { name: 'My Payslips' })).toHaveAttribute('href', '/payroll/portal')
  // The settings rows belong to the manager's pages; here the workspace tabs take their place.
  expect(drawer.queryByText('Settings')).toBeNull()
})

test('choosing Farsi turns the page, and a language without texts here shows as English', async () => {
  const { user } = await renderApp('/about')
  const language = (await header()).getByRole('combobox', { name: 'Language' })
  await user.selectOptions(language, 'FA')
  await waitFor(() => expect(document.documentElement).toHaveAttribute('dir', 'rtl'))
  expect(localStorage.getItem('korvanta_lang')).toBe('fa')
  expect(await (await header()).findByRole('button', { name: 'محصول' })).toBeVisible()

  // The change comes from outside of any user event, so `act` lets React finish its updates before
  // the checks.
  await act(async () => changeLanguage('de-DE'))
  await waitFor(async () => expect((await header()).getByRole('combobox')).toHaveDisplayValue('EN'))
  // The document's language must match the texts in use, not the one that was asked for.
  expect(document.documentElement).toHaveAttribute('lang', 'en')
})
