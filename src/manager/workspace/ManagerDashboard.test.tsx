/*
 * Drives the whole manager workspace through the rendered app, signed in as different accounts,
 * and checks menu, address, headings and requests together. Most cases rest on two rules of
 * ManagerDashboard: the account's flags decide which views may be shown, and a view that may not
 * be shown is replaced without changing the address. The window's width decides between the menu
 * column and the drawer, and for a manager also whether the home page stays.
 */
import { act, screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { setWindowWidth } from '@/testing/windowWidth'

/**
 * Waits for the navigation and looks it up anew at each call, so a test never holds on to one that
 * has been replaced.
 */
const menu = async () => within(await screen.findByLabelText('manager navigation'))
/**
 * Limited to h1, since the menu shows many of the same words.
 */
const title = (name: string) => screen.findByText(name, { selector: 'h1' })

test('a header opens its group and goes to the group’s own view; a second click closes it', async () => {
  const { user } = await renderApp('/manager/Tax', { as: 'manager' })
  await title('Tax')
  const employees = (await menu()).getByLabelText('Employee')
  await user.click(employees)
  await title('Employee Management')
  expect(location.pathname).toBe('/manager/employee-management')
  await user.click((await menu()).getByLabelText('Add team member'))
  await title('Add Team Member')
  expect(location.pathname).toBe('/manager/add-member')
  // ManagerDashboard stores the current view in an effect whenever it changes.
  expect(localStorage.getItem('manager_selected_view')).toBe('add-member')

  // From add-member this click changes the view, so it leaves the group open. The next click is
  // already on the header's own view and therefore folds it.
  await user.click(employees)
  await title('Employee Management')
  expect(employees).toHaveAttribute('aria-expanded', 'true')
  await user.click(employees)
  expect(employees).toHaveAttribute('aria-expanded', 'false')
})

test('a new business finds its name, its first steps, and the way from the interviews to its clients’ bookings', async () => {
  const { user } = await renderApp('/manager/dashboard?view=CompanyProfile', { as: 'blank' })
  expect(await screen.findByText('Getting started')).toHaveAttribute('href', '/manager/onboarding')
  expect((await menu()).getByText('Blank Studio')).toBeVisible()
  await user.click((await menu()).getByLabelText('Overview'))
  await user.click((await menu()).getByLabelText('Recent Bookings'))
  // This account has no bookings, so the table shows its empty text, and the link inside that text
  // is what gets clicked.
  await user.click(await screen.findByText('Manager Bookings'))
  expect(await screen.findByRole('dialog', { name: 'Manager Bookings' })).toBeVisible()
})

test('staff keep the view they asked for while their flags are on the way', async () => {
  // Does nothing until prepare swaps in the function that lets the held request go.
  let release = () => {}
  await renderApp('/manager/Tax', {
    as: 'payroll',
    prepare: ({ faults }) => (release = faults.holdNext('GET /auth/me')),
  })
  // Without the flags, the first allowed view could wrongly replace the one asked for; loading
  // rows must stand there until they arrive.
  await screen.findByLabelText('Loading your workspace')
  release()
  expect(await title('Tax')).toBeVisible()
})

test('a view that is not allowed gives way to the first that is, whatever role was stored', async () => {
  const { backend } = await renderApp('/manager/Tax', { as: 'hr' })
  // Writing a stronger role into storage must change nothing, because rights come from the
  // account.
  localStorage.setItem('role', 'manager')
  await screen.findByText('Elias Berg')
  expect(screen.queryByText('Launch Add Member')).toBeNull()
  // The replacement is drawn in place, without navigation, so the address still names the view
  // asked for.
  expect(location.pathname).toBe('/manager/Tax')
  expect(backend.seen('GET /manager/candidates/conversion-requests')).toEqual([])
})

test('whoever has none of the rights is told, and led to their own pages', async () => {
  await renderApp('/manager/dashboard', { as: 'employee' })
  expect(await screen.findByText('Go to your own pages')).toHaveAttribute('href', '/employee')
})

test.each([
  ['/manager/add-recruiter', 'hr'],
  ['/manager/payroll/retirement', 'hr'],
  ['/manager/service-management', 'supervisor'],
  ['/admin/CompanyProfile', 'employee'],
])('%s, which the menu of %s hides, says at once who may use it', async (path, as) => {
  await renderApp(path, { as })
  expect(await screen.findByText('Your account has no access to this page.')).toBeVisible()
  expect(screen.getByText('Go to your own pages')).toHaveAttribute('href', '/employee')
})

test('the landing of staff holds only what they may open', async () => {
  const { user, backend } = await renderApp('/manager/dashboard', { as: 'hr' })
  await user.click(await screen.findByText('Elias Berg'))
  expect(screen.getByText('Role: Employee')).toBeVisible()
  expect(within(screen.getByRole('main')).queryByText(/^(Website|Master Calendar|Reset Password)$/)).toBeNull()
  // Hiding a section is not enough: the request behind it must not be sent either.
  expect(backend.seen('GET /manager/activity-feed')).toEqual([])
})

test('a manager’s phone opens at home; a wide window moves on to the employees, for good', async () => {
  await renderApp('/manager/dashboard', {
    as: 'manager',
    width: 360,
    now: '2026-03-10T16:00:00Z',
    timezone: 'America/Toronto',
  })
  expect(await screen.findByText('Maya Okafor')).toBeVisible()
  // 16:00 UTC is 12:00 in Toronto under daylight time, the start of the afternoon.
  expect(screen.getByText('Good afternoon')).toBeVisible()
  act(() => setWindowWidth(1300))
  await title('Employee Management')
  // The window is narrow again, but the move away from home was recorded for this location, so the
  // employees stay.
  act(() => setWindowWidth(1000))
  await waitFor(() => expect(screen.getByLabelText('Workspace menu')).toBeVisible())
  expect(await title('Employee Management')).toBeVisible()
})

test('a phone’s menu unfolds its groups, and closes over the page that was chosen', async () => {
  const { user } = await renderApp('/manager/tickets', { as: 'manager', width: 360 })
  await user.click(await screen.findByLabelText('Workspace menu'))
  const menu = within(await screen.findByRole('dialog', { name: 'Workspace menu' }))
  // In the drawer the header is a button that only unfolds. Its own view is reached through the
  // link of the same name in the list below, which is why the address has not changed yet.
  await user.click(menu.getByRole('button', { name: 'Employee' }))
  expect(location.pathname).toBe('/manager/tickets')
  await user.click(menu.getByRole('link', { name: 'Employee' }))
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  expect(await title('Employee Management')).toBeVisible()
})
