/*
 * Runs the registration page inside the whole app against a fake backend and checks both what the
 * user sees and what was sent. The tests cover joining a tenant's site, registering as an owner,
 * refusals, differing passwords and a visitor who already has a session. They share the helpers
 * below, which fill in a complete form and find its button.
 */
import { screen, waitFor } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { chooseRole, fillIn, press } from './formSteps'

/**
 * Includes the query, so a comparison also proves that the site is carried along.
 */
const address = () => window.location.pathname + window.location.search
/**
 * A function, so that each call looks at the page as it is now. It finds the button only under its
 * idle label, not while it reads "Registering...".
 */
const submit = () => screen.getByRole('button', { name: 'Create account' })

/**
 * Leaves role and time zone alone, so a test that needs another role has to choose it itself.
 */
async function fillInAll(user: UserEvent, email: string) {
  await fillIn(user, {
    'First Name': 'Ida',
    'Last Name': 'Moss',
    Email: email,
    Phone: '+1 416 555 0199',
    Password: 'Abcdef1!',
    'Confirm Password': 'Abcdef1!',
  })
  // Matched by its beginning, so the rest of the label may vary.
  await user.click(screen.getByLabelText(/^I agree to the/))
}

// The clock is fixed so that the time of agreement in the request can be compared exactly.
test("a customer joins the tenant's site and is led to its sign-in", async () => {
  const { user, backend } = await renderApp('/register?site=sunrise-studio', { now: '2026-03-02T15:00:00Z' })
  await fillInAll(user, 'ida@new.test')
  await press(user, 'Create account')
  expect(await screen.findByText('Registration successful! You can now log in.')).toBeVisible()
  // The request is over by now; the button is still disabled because the account exists and the
  // page is about to leave.
  expect(submit()).toBeDisabled()
  // The page leaves after a delay, so the address has to be waited for.
  await waitFor(() => expect(address()).toBe('/login?site=sunrise-studio'))

  const [request] = backend.seen('POST /register')
  expect(request?.headers).not.toHaveProperty('x-company-id')
  expect(request?.body).toMatchObject({
    role: 'client',
    company_slug: 'sunrise-studio',
    agreed_to_terms: true,
    terms_version: '2025-11',
    terms_agreed_at: '2026-03-02T15:00:00.000Z',
  })
})

// The address names a site here as well, which shows that the role, not the address, keeps
// company_slug out of the request.
test('an owner names no site; a refusal is shown and what was typed stays', async () => {
  const { user, backend } = await renderApp('/register?site=sunrise-studio')
  await chooseRole(user, 'Business Owner')
  // The backend answers this email with a refusal, as the message below shows.
  await fillInAll(user, 'manager@demo.test')
  await press(user, 'Create account')
  expect(await screen.findByText('An account with this email already exists.')).toBeVisible()
  expect(backend.seen('POST /register')[0]?.body).not.toHaveProperty('company_slug')
  expect(screen.getByLabelText(/^First Name/)).toHaveValue('Ida')

  await chooseRole(user, 'Customer')
  // Forces the next answer, so that the wording for this error code can be checked apart from the
  // earlier refusal.
  backend.failNext('POST /register', 409, { error: 'account_exists' })
  await press(user, 'Create account')
  expect(await screen.findByText(/^You already have an account on the Korvanta platform/)).toBeVisible()
  expect(submit()).toBeEnabled()
})

test('passwords that differ are marked and keep the form from being sent', async () => {
  const { user } = await renderApp('/register')
  await fillInAll(user, 'ida@new.test')
  // Shows that the form was complete, so the differing password alone must be what disables the
  // button below.
  expect(submit()).toBeEnabled()
  await fillIn(user, { 'Confirm Password': 'x' })
  expect(screen.getByText('Passwords must match')).toBeVisible()
  expect(submit()).toBeDisabled()
})

test('a visitor with a working session is sent home', async () => {
  await renderApp('/register', { as: 'client' })
  await waitFor(() => expect(window.location.pathname).toBe('/dashboard'))
})
