/*
 * Tests how a reset link is asked for and how a new password is set. A table checks resetMode by
 * itself; the other tests open a page with renderApp, drive it through the shared form steps and
 * compare the texts on screen with the requests listed by backend.seen. An empty list there shows
 * that the form refused before anything was sent.
 */
import { screen, waitFor } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { fillIn, press } from './formSteps'
import { resetMode } from './resetMode'

const address = () => window.location.pathname + window.location.search

/**
 * Labels are matched from their beginning, so 'New Password' does not also find 'Confirm New
 * Password'. Without a third argument both inputs get the same text.
 */
async function setPassword(user: UserEvent, password: string, confirmation = password) {
  await fillIn(user, { 'New Password': password, 'Confirm New Password': confirmation })
  await press(user, 'Reset Password')
}

// The columns are path, query, token from the path and expected mode. A token in the query wins
// over one in the path, as in the third row, and a missing type becomes 'client'. In the fifth row
// 'temp' arrives as the path token but still counts as the marker of a temporary password.
test.each([
  ['/reset-password', '?token=A&type=recruiter', '', { kind: 'token', token: 'A', type: 'recruiter' }],
  ['/reset-password/B', '', 'B', { kind: 'token', token: 'B', type: 'client' }],
  ['/reset-password/B', '?token=A', 'B', { kind: 'token', token: 'A', type: 'client' }],
  ['/reset-password/temp', '?token=A', '', { kind: 'token', token: 'A', type: 'client' }],
  ['/reset-password/temp', '', 'temp', { kind: 'temporary' }],
  ['/reset-password', '', '', { kind: 'change' }],
])('%s%s sets a new password as %j', (path, query, pathToken, mode) =>
  expect(resetMode(path, new URLSearchParams(query), pathToken)).toEqual(mode),
)

test('a reset link is asked for by e-mail', async () => {
  const { user, backend } = await renderApp('/forgot-password?site=sunrise-studio')
  await press(user, 'Send reset email')
  expect(await screen.findByText('Email is required')).toBeVisible()
  expect(backend.seen('POST /forgot-password')).toEqual([])

  await fillIn(user, { Email: 'employee@demo.test' })
  // Here failNext scripts a success without a message, which makes the form fall back on its own
  // text. The second request gets the back end's usual answer.
  backend.failNext('POST /forgot-password', 200, {})
  await press(user, 'Send reset email')
  expect(await screen.findByText('Reset email sent.')).toBeVisible()
  await press(user, 'Send reset email')
  expect(await screen.findByText(/a reset link is on its way/)).toBeVisible()
  // Index 1 is the second request that was sent; the attempt with an empty address never became
  // one.
  expect(backend.seen('POST /forgot-password')[1]?.body).toEqual({
    email: 'employee@demo.test',
    company_slug: 'sunrise-studio',
  })
})

test('a reset link that has expired says so; passwords must agree', async () => {
  // The page is opened with a manager's session on purpose: the checks below show that a reset by
  // link goes to the recruiter endpoint without that session's authorization header.
  const { user, backend } = await renderApp('/reset-password?token=gone&type=recruiter', { as: 'manager' })
  await setPassword(user, 'one', 'two')
  expect(await screen.findByText('Passwords do not match.')).toBeVisible()
  await setPassword(user, 'one')
  expect(await screen.findByText('This reset link has expired.')).toBeVisible()
  expect(screen.getByRole('link', { name: 'Ask for a new reset link' })).toBeVisible()
  const [request] = backend.seen('POST /recruiter/reset-password')
  expect(request?.headers).not.toHaveProperty('authorization')
  expect(request?.body).toEqual({ token: 'gone', password: 'one' })
})

test('a signed-in user changes the password and goes home', async () => {
  const { user, backend } = await renderApp('/reset-password', { as: 'client' })
  await setPassword(user, 'quiet-harbour')
  expect(await screen.findByText('Password updated successfully.')).toBeVisible()
  expect(backend.seen('POST /change-password')[0]?.body).toEqual({ new_password: 'quiet-harbour' })
  // The address may change only after the success text has appeared, so it is polled.
  await waitFor(() => expect(address()).toBe('/dashboard'))
})

test('without a session or a link there is nothing to change', async () => {
  await renderApp('/reset-password')
  expect(await screen.findByRole('alert')).toHaveTextContent('sign in first or ask for a reset link')
  // The alert has been awaited by now, so the page has settled; queryBy is needed because the
  // other lookups throw when nothing is found.
  expect(screen.queryByLabelText(/^New Password/)).not.toBeInTheDocument()
})

test('nothing is sent for somebody who has signed out in another tab', async () => {
  const { user, backend } = await renderApp('/reset-password', { as: 'client' })
  // The form has to be there before the token goes, or the page would open without a session and
  // show no inputs to fill.
  await screen.findByLabelText(/^New Password/)
  localStorage.removeItem('token')
  await setPassword(user, 'quiet-harbour')
  expect(await screen.findByRole('alert')).toHaveTextContent('sign in first')
  expect(backend.seen('POST /change-password')).toEqual([])
})
