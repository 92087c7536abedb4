/*
 * Runs the console through renderApp against a test backend that records requests and can be told
 * to fail the next one. The tests cover signing in, the check of a stored session, the headers
 * that the client sends, and the reset of a password. Faults have to be set before the step that
 * triggers the request, since each one is meant for the next matching call.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { browser } from '@/core/platform/browser'
import { renderApp } from '@/testing/renderApp'
import { platformAdminApi } from '../shared/platformAdminApi'

test('without a session the console leads to its sign-in and back, and never uses a tenant’s session', async () => {
  const { user, backend } = await renderApp('/admin/tickets', { as: 'manager' })
  await user.type(await screen.findByLabelText(/^Email/), 'agent@demo.test')
  await user.type(screen.getByLabelText(/^Password/), 'wrong{Enter}')
  expect(await screen.findByText('Invalid email or password.')).toBeVisible()

  await user.clear(screen.getByLabelText(/^Password/))
  await user.type(screen.getByLabelText(/^Password/), 'demo-password{Enter}')
  // The address may stand in more than one place on the page, so the first match is enough.
  expect((await screen.findAllByText('agent@demo.test'))[0]).toBeVisible()
  expect(await screen.findByRole('heading', { name: 'Tickets' })).toBeVisible()
  // An agent does not manage staff, so the flagged Team entry must be absent from the menu.
  expect(within(screen.getByLabelText('Pages')).queryByText('Team')).toBeNull()
  // Checks the requests of the whole test, the refused sign-in included. The tenant's token lies
  // under "token" and the console's under "platformAdminToken", so a mix-up of the two would show
  // here.
  for (const { headers } of backend.seen('* /platform-admin/*')) {
    expect(headers.authorization).not.toBe(`Bearer ${localStorage.getItem('token')}`)
    expect(headers['x-company-id']).toBeUndefined()
  }
})

test('a session outlasts a failed check, but not a refused one', async () => {
  const { user, backend } = await renderApp('/admin', {
    as: 'admin',
    // The session is checked while the app starts, before the test gets hold of the backend, so
    // this fault has to be set in advance.
    prepare: ({ faults }) => faults.dropNext('GET /platform-admin/auth/me'),
  })
  expect(await screen.findByText('Unable to check your session.')).toBeVisible()
  // A dropped connection says nothing about the token, so it stays and "Try again" can use it.
  expect(localStorage.getItem('platformAdminToken')).not.toBeNull()

  // A 401 is a real refusal: the token goes, and the page asked for travels along encoded,
  // "/admin" as "%2Fadmin".
  backend.failNext('GET /platform-admin/auth/me', 401)
  await user.click(screen.getByText('Try again'))
  await waitFor(() => expect(browser.replace).toHaveBeenCalledWith('/admin/login?next=%2Fadmin'))
  expect(localStorage.getItem('platformAdminToken')).toBeNull()
})

test('the client drops a company header and marks a disabled account', async () => {
  const { backend } = await renderApp('/admin/login', { as: 'admin' })
  backend.failNext('GET /platform-admin/tickets', 403, { error_code: 'USER_DISABLED' })
  await expect(platformAdminApi.get('/tickets', { headers: { 'X-Company-Id': 1 } })).rejects.toMatchObject({
    normalized: { code: 'USER_DISABLED', message: 'Account access denied.', status: 403 },
  })
  expect(backend.seen('GET /platform-admin/tickets')[0]?.headers['x-company-id']).toBeUndefined()
})

test('a new password is checked in order, and sent once', async () => {
  const { user, backend } = await renderApp('/admin/reset-password?token=abc')
  await user.type(await screen.findByLabelText('New password'), 'seven77{Enter}')
  expect(await screen.findByText('Password must be at least 8 characters.')).toBeVisible()
  // Typing adds to what is there: "seven77" has 7 characters and fails, "seven778" has 8 and
  // passes. The confirmation is still empty, so the next check fails instead.
  await user.type(screen.getByLabelText('New password'), '8{Enter}')
  expect(await screen.findByText('Passwords do not match.')).toBeVisible()

  // Despite its name, failNext serves here to give a successful reply with an empty body.
  backend.failNext('POST /platform-admin/auth/reset', 200, {})
  // The second Enter must not send a second request; the exact list below also proves that the two
  // failed checks sent none.
  await user.type(screen.getByLabelText('Confirm password'), 'seven778{Enter}{Enter}')
  await waitFor(() => expect(screen.getByText(/^Password updated/)).toBeVisible())
  expect(backend.seen('POST /platform-admin/auth/reset').map(({ body }) => body)).toEqual([
    { token: 'abc', new_password: 'seven778' },
  ])
})
