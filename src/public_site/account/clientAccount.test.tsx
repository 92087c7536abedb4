/*
 * Runs the client sign-in and sign-up flows through the rendered app against a test back end. Most
 * tests open a dialog from the bookings page of a tenant, while the last three use the card on the
 * tenant's own domain. Each prepares special answers just before the click that triggers them,
 * then checks what the client sees, what was stored or which page was opened. Together they pin
 * down the code step, the order of the form checks and the recovery from a half-finished
 * registration.
 */
import { screen, waitFor, within } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'
import { expect, test } from 'vitest'
import { browser } from '@/core/platform/browser'
import { renderApp } from '@/testing/renderApp'

/**
 * Serves both as the page where the dialogs open and as the page expected after signing in, so a
 * client lands where they started.
 */
const MY_BOOKINGS = '/sunrise-studio?page=my-bookings'

async function openDialog(button: 'Login' | 'Sign Up') {
  const app = await renderApp(MY_BOOKINGS)
  const card = await screen.findByText('Please sign in to view your bookings and manage appointments.')
  // The search is limited to the parent of the message, so a button of the same name elsewhere on
  // the page is not clicked.
  await app.user.click(within(card.parentElement as HTMLElement).getByRole('button', { name: button }))
  return { ...app, dialog: within(await screen.findByRole('dialog')) }
}

async function fill(user: UserEvent, form: ReturnType<typeof within>, values: Record<string, string>) {
  // Required inputs get an asterisk after their label, so only the start is matched. The ^ also
  // keeps 'Password' from matching 'Confirm Password'.
  for (const [label, value] of Object.entries(values))
    await user.type(form.getByLabelText(new RegExp(`^${label}`)), value)
}

test('a client signs in on the site, whoever was signed in before', async () => {
  // Stands for what an earlier session left behind; the test expects it to be gone after the
  // client signs in.
  localStorage.setItem('company_id', '77')
  const { user, backend, dialog } = await openDialog('Login')
  await fill(user, dialog, { Email: 'client@demo.test', Password: 'wrong' })
  await user.click(dialog.getByRole('button', { name: 'Login' }))
  expect(await dialog.findByText('Invalid email or password.')).toBeVisible()

  // Typing adds to what is in the field, so without clearing it the password would become
  // 'wrongdemo-password'.
  await user.clear(dialog.getByLabelText(/^Password/))
  await fill(user, dialog, { Password: 'demo-password' })
  await user.click(dialog.getByRole('button', { name: 'Login' }))
  await waitFor(() => expect(browser.open).toHaveBeenCalledWith(MY_BOOKINGS))
  expect(localStorage.getItem('token')).toBeTruthy()
  expect([localStorage.getItem('role'), localStorage.getItem('company_id')]).toEqual(['client', null])
  // The last login request is taken because the rejected attempt sent one as well.
  expect(backend.seen('POST /login').at(-1)?.body).toMatchObject({ role: 'client', company_slug: 'sunrise-studio' })
})

test('the back end may want a code from the mailbox first', async () => {
  const { user, backend, dialog } = await openDialog('Login')
  // Despite the name of the helper, this is a status 200 answer: a message without a token is what
  // makes the form ask for a code.
  backend.failNext('POST /login', 200, { message: 'We sent a code.' })
  await fill(user, dialog, { Email: 'client@demo.test', Password: 'demo-password' })
  await user.click(dialog.getByRole('button', { name: 'Login' }))
  await user.type(await dialog.findByLabelText(/^One-time Passcode/), '123456')
  // Set before the click, because the same Login button now sends the code; the token 'abc' can
  // then be traced into storage.
  backend.failNext('POST /verify-otp', 200, { access_token: 'abc' })
  await user.click(dialog.getByRole('button', { name: 'Login' }))
  await waitFor(() => expect(localStorage.getItem('token')).toBe('abc'))
})

test('a new client registers and is signed in; a known address is told so', async () => {
  const { user, backend, dialog } = await openDialog('Sign Up')
  const submit = () => user.click(dialog.getByRole('button', { name: 'Sign Up' }))
  // The empty form is refused before any request, which is why the text can be looked up without
  // waiting.
  await submit()
  expect(dialog.getByText('All fields are required.')).toBeVisible()
  const name = { 'First Name': 'Nia', 'Last Name': 'Roy', Email: 'nia@example.test', Phone: '1' }
  await fill(user, dialog, { ...name, Password: 'Secret-1', 'Confirm Password': 'Secret-2' })
  await submit()
  expect(dialog.getByText('Passwords do not match.')).toBeVisible()
  // Turns 'Secret-2' into 'Secret-1', so the passwords match and the next check, the agreement, is
  // reached.
  await user.type(dialog.getByLabelText(/^Confirm Password/), '{Backspace}1')
  await submit()
  expect(dialog.getByText(/^You must accept the Korvanta User Agreement/)).toBeVisible()

  await user.click(dialog.getByRole('checkbox'))
  // Affects the next registration only; the second submit below goes through and creates the
  // account.
  backend.failNext('POST /register', 409, { error: 'account_exists' })
  await submit()
  expect(await dialog.findByText(/^You already have an account/)).toBeVisible()
  // This hint sits among the dialog's actions and depends on isKnown, separately from the error
  // text above.
  expect(dialog.getByText(/^Please log in to continue\. If you don’t/)).toBeVisible()

  await submit()
  await waitFor(() => expect(browser.open).toHaveBeenCalledWith(MY_BOOKINGS))
  expect(backend.store.table('accounts').find(({ email }) => email === 'nia@example.test')).toMatchObject({
    role: 'client',
    company_id: 1,
  })
})

test('a registration whose answer was lost signs the new client in', async () => {
  const { user, backend, dialog } = await openDialog('Sign Up')
  const name = { 'First Name': 'Nia', 'Last Name': 'Roy', Email: 'nia@example.test', Phone: '1' }
  await fill(user, dialog, { ...name, Password: 'Secret-1', 'Confirm Password': 'Secret-1' })
  await user.click(dialog.getByRole('checkbox'))
  // The form cannot tell whether the account was made, so it tries to sign in with the same
  // credentials; reaching the bookings page shows that it was.
  backend.loseAnswer('POST /register')
  await user.click(dialog.getByRole('button', { name: 'Sign Up' }))
  await waitFor(() => expect(browser.open).toHaveBeenCalledWith(MY_BOOKINGS))
})

test('an account that was made stays made when signing in fails', async () => {
  const { user, backend, dialog } = await openDialog('Sign Up')
  const name = { 'First Name': 'Nia', 'Last Name': 'Roy', Email: 'nia@example.test', Phone: '1' }
  await fill(user, dialog, { ...name, Password: 'Secret-1', 'Confirm Password': 'Secret-1' })
  await user.click(dialog.getByRole('checkbox'))
  // Registration itself succeeds here and only the login after it fails, so the message must not
  // suggest that the account is missing.
  backend.failNext('POST /login', 500)
  await user.click(dialog.getByRole('button', { name: 'Sign Up' }))
  expect(await dialog.findByText('Registration succeeded but login failed.')).toBeVisible()
})

test('a forgotten password is replaced by mail', async () => {
  const { user, backend, dialog } = await openDialog('Login')
  await user.click(dialog.getByRole('button', { name: 'Forgot password?' }))
  // Found by its title, because the login dialog stays open underneath.
  const reset = within(await screen.findByRole('dialog', { name: 'Reset Password' }))
  // Nothing has been typed in the login dialog, so no known address fills the field and the empty
  // check applies.
  await user.click(reset.getByRole('button', { name: 'Send reset email' }))
  expect(reset.getByText('Email is required.')).toBeVisible()
  await fill(user, reset, { Email: 'client@demo.test' })
  await user.click(reset.getByRole('button', { name: 'Send reset email' }))
  expect(await reset.findByRole('status')).toBeVisible()
  expect(backend.outbox.to('client@demo.test')[0]?.subject).toBe('Reset your password')
})

test('on the tenant’s own domain the card says why it asks, and leads back to where the client was', async () => {
  const host = 'sunrise-studio.test'
  // The query holds the reason 'Call us', yet the card shows its own wording; next decodes to
  // /basket, the page expected after login.
  const { user } = await renderApp('/login?reason=Call%20us&next=%2Fbasket', { host })
  expect(await screen.findByText('Please sign in to continue.')).toBeVisible()
  const main = within(screen.getByRole('main'))
  await fill(user, main, { Email: 'client@demo.test', Password: 'demo-password' })
  await user.click(main.getByRole('button', { name: 'Login' }))
  await waitFor(() => expect(browser.open).toHaveBeenCalledWith('/basket'))
  // The session keeps the tenant's slug, not the host name the client visited.
  expect(localStorage.getItem('site')).toBe('sunrise-studio')
})

test('the card asks for the agreement before anything else', async () => {
  const { user } = await renderApp('/register', { host: 'sunrise-studio.test' })
  await user.click(await screen.findByRole('tab', { name: 'Sign Up' }))
  // All fields are still empty at this point, so seeing the agreement message proves that it is
  // checked first; the dialog checks in the opposite order.
  await user.click(screen.getByRole('button', { name: 'Create account' }))
  expect(screen.getByText(/^You must accept the Korvanta User Agreement/)).toBeVisible()
  await user.click(screen.getByRole('checkbox'))
  await user.click(screen.getByRole('button', { name: 'Create account' }))
  expect(screen.getByText('All fields are required.')).toBeVisible()
})

test('whoever gave the card another address than meant can begin again', async () => {
  const { user, backend } = await renderApp('/login', { host: 'sunrise-studio.test' })
  backend.failNext('POST /login', 200, { message: 'We sent a code.' })
  // The card's inputs are not marked as required, so the plain label matches exactly. No password
  // is typed, since the login tab sends blank values too.
  await user.type(await screen.findByLabelText('Email'), 'wrong@example.test')
  await user.click(screen.getByRole('button', { name: 'Login' }))
  expect(await screen.findByLabelText(/^One-time Passcode/)).toBeVisible()
  // Changing tabs drops the pending code step, so going to Sign Up and back brings the login
  // fields into view again.
  await user.click(screen.getByRole('tab', { name: 'Sign Up' }))
  await user.click(screen.getByRole('tab', { name: 'Login' }))
  // The address is still there to be corrected, because both tabs share one set of fields that a
  // change of tab does not reset.
  expect(screen.getByLabelText('Email')).toHaveValue('wrong@example.test')
})
