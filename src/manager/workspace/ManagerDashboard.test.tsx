import { act, screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { setWindowWidth } from '@/testing/windowWidth'

const menu = async () => within(await screen.findByLabelText('manager navigation'))
const title = (name: string) => screen.findByText(name, { selector: 'h1' })

test('a header shows its group’s own view and leaves the address; an entry goes to its address', async () => {
  const { user } = await renderApp('/manager/Tax', { as: 'manager' })
  await title('Tax')
  const employees = (await menu()).getByLabelText('Employee')
  await user.click(employees)
  await title('Employee Management')
  expect(location.pathname).toBe('/manager/Tax')
  expect(employees).toHaveAttribute('aria-expanded', 'false')

  await user.click(employees)
  await user.click((await menu()).getByLabelText('Add team member'))
  await title('Add Team Member')
  expect(location.pathname).toBe('/manager/add-member')
  expect(localStorage.getItem('manager_selected_view')).toBe('add-member')
})

test('an address opens its view again after another was shown in its place', async () => {
  const { user } = await renderApp('/manager/recent-bookings', { as: 'manager' })
  await title('Recent Bookings')
  await user.click((await menu()).getByLabelText('Employee'))
  await title('Employee Management')
  await user.click((await menu()).getByLabelText('Overview'))
  await user.click((await menu()).getByLabelText('Recent Bookings'))
  expect(await title('Recent Bookings')).toBeVisible()
})

test('staff keep the view they asked for while their flags are on the way', async () => {
  let release = () => {}
  await renderApp('/manager/Tax', {
    as: 'payroll',
    prepare: ({ faults }) => (release = faults.holdNext('GET /auth/me')),
  })
  await screen.findByLabelText('Loading your workspace')
  release()
  expect(await title('Tax')).toBeVisible()
})

test('a view that is not allowed gives way to the first that is, whatever role was stored', async () => {
  const { backend } = await renderApp('/manager/Tax', { as: 'hr' })
  localStorage.setItem('role', 'manager')
  await screen.findByText('Elias Berg')
  expect(screen.queryByText('Launch Add Member')).toBeNull()
  expect(location.pathname).toBe('/manager/Tax')
  expect(backend.seen('GET /manager/candidates/conversion-requests')).toEqual([])
})

test('the landing of staff holds only what they may open', async () => {
  const { user, backend } = await renderApp('/manager/dashboard', { as: 'hr' })
  await user.click(await screen.findByText('Elias Berg'))
  expect(screen.getByText('Role: Employee')).toBeVisible()
  expect(within(screen.getByRole('main')).queryByText(/^(Website|Master Calendar|Reset Password)$/)).toBeNull()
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
  expect(screen.getByText('Good afternoon')).toBeVisible()
  act(() => setWindowWidth(1300))
  await title('Employee Management')
  act(() => setWindowWidth(1000))
  await waitFor(() => expect(screen.getByLabelText('Workspace menu')).toBeVisible())
  expect(await title('Employee Management')).toBeVisible()
})
