/*
 * Tests the login page through the whole app against a sandbox back end. They cover password and
 * code, redirects, failures, sessions that already exist or are refused, the device code, and what
 * remains in storage or on screen afterwards. Most cases render the app at an address, fill in the
 * form with the helpers, and then check the address, the requests seen and the stored keys. Faults
 * are queued on the back end just before the request that should meet them.
 */
import type { Sandbox } from '@sandbox/createSandbox'
import { DESK_NOW, smallDesk } from '@sandbox/services/front_desk/smallDesk'
import { fireEvent, screen, waitFor } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'
import { expect, test, vi } from 'vitest'
import { chooseDeviceCode, putSessionAway, takeSessionBack } from '@/core/session/handedOver'
import { renderApp, type TestBackend } from '@/testing/renderApp'
import { chooseRole, fillIn, press } from './formSteps'

const password = 'demo-password'
/**
 * Includes the query, so a test that compares the whole string also fails on a stray or missing
 * parameter.
 */
const address = () => window.location.pathname + window.location.search

/**
 * Without a role the preselected one is sent, which some tests rely on.
 */
async function submitPassword(user: UserEvent, email: string, role?: string) {
  await fillIn(user, { Email: email, Password: password })
  if (role) await chooseRole(user, role)
  await press(user, 'Sign In')
}

/**
 * Waits for the code field first, since the mail exists only after the password has been accepted.
 */
async function submitCode(user: UserEvent, backend: TestBackend, email: string) {
  await screen.findByLabelText(/^One-time Passcode/)
  // As it is copied from a mail that shows it in two groups.
  const code = backend.outbox.to(email)[0]?.code?.replace(/^.../, ' $& ')
  // A code of 123456 is entered as " 123 456", so these tests also show that spaces are tolerated.
  // If no mail was sent, the field stays empty and the sign-in fails.
  await fillIn(user, { 'One-time Passcode': code ?? '' })
  await press(user, 'Verify OTP')
}

test('an owner signs in with password and code, untouched by an earlier session', async () => {
  // Left over from another company. It must not reach the login request as a header, which is
  // checked further down.
  localStorage.setItem('company_id', '99')
  const { user, backend } = await renderApp('/login?site=sunrise-studio', { timezone: 'America/Vancouver' })
  await submitPassword(user, 'manager@demo.test')
  // The first attempt goes out with the preselected role and is refused, and the message names the
  // role to choose.
  expect(await screen.findByRole('alert')).toHaveTextContent('another role. Choose “Business Owner” as your role.')
  await chooseRole(user, 'Business Owner')
  await press(user, 'Sign In')
  expect(await screen.findByRole('button', { name: 'Resend available in 45s' })).toBeDisabled()
  expect(screen.getByRole('status')).toHaveTextContent('We sent a one-time code to your email.')
  await submitCode(user, backend, 'manager@demo.test')
  await waitFor(() => expect(address()).toBe('/manager/dashboard?view=CompanyProfile&company_id=1'))

  // The last request is taken because the refused attempt was sent to the same address before it.
  const login = backend.seen('POST /login').at(-1)
  expect(login?.headers).not.toHaveProperty('x-company-id')
  expect(login?.body).toEqual({
    email: 'manager@demo.test',
    password,
    role: 'manager',
    timezone: expect.any(String),
    remember_device: false,
  })
  // The old company id 99 has been replaced by the one that belongs to the account.
  expect(localStorage).toMatchObject({ role: 'manager', company_id: '1', site: 'sunrise-studio' })
  expect(localStorage.getItem('token')).toBeTruthy()
})

// No code step is expected here: the password alone leads to the decoded next address, with its
// own query intact.
test("a client of a tenant's site is signed in at once and goes where they came from", async () => {
  const { user, backend } = await renderApp('/login?site=sunrise-studio&next=%2Fclient%2Fbookings%3Fa%3D1')
  await submitPassword(user, 'client@demo.test')
  await waitFor(() => expect(address()).toBe('/client/bookings?a=1'))
  expect(backend.seen('POST /login')[0]?.body).toMatchObject({ role: 'client', company_slug: 'sunrise-studio' })
})

// The next address asks for the employee area, but the forced password change comes before it.
test('a temporary password must be replaced first, whatever was to be opened next', async () => {
  const { user, backend } = await renderApp('/login?next=%2Femployee')
  await submitPassword(user, 'newcomer@demo.test', 'Employee')
  await submitCode(user, backend, 'newcomer@demo.test')
  // The temporary password is carried over, so it needn't be typed again.
  expect(await screen.findByLabelText(/^Current Temporary Password/)).toHaveValue(password)
  expect(address()).toBe('/reset-password/temp')
  // History state is kept by the browser beyond this page, so the password has to be passed on by
  // other means.
  expect(JSON.stringify(window.history.state)).not.toContain(password)

  await fillIn(user, { 'New Password': 'quiet-harbour', 'Confirm New Password': 'quiet-harbour' })
  await press(user, 'Set Password')
  expect(await screen.findByText('Password updated successfully.')).toBeVisible()
  expect(backend.store.table('accounts').find(({ email }) => email === 'newcomer@demo.test')).toMatchObject({
    password: 'quiet-harbour',
    must_change_password: false,
  })
})

// Each row gives a name, a fault to queue and the text expected in the alert. An HTML page with
// status 200 counts as no answer, just like a dropped connection, and a known error code takes
// precedence over the server's own message.
test.each<[string, (backend: TestBackend) => void, string]>([
  ['a refusal', (backend) => backend.failNext('POST /login', 401, { error: 'Invalid email.' }), 'Invalid email.'],
  [
    'a disabled company',
    (backend) => backend.failNext('POST /login', 403, { code: 'TENANT_DISABLED', message: 'No' }),
    'This tenant account is disabled.',
  ],
  ['no connection', (backend) => backend.dropNext('POST /login'), 'No answer came.'],
  ['a page instead of an answer', (backend) => backend.failNext('POST /login', 200, '<html>'), 'No answer came.'],
])('%s is announced, and what was typed stays', async (_, fail, text) => {
  // The reason in the address already produces an alert before anything is submitted.
  const { user, backend } = await renderApp('/login?reason=Blocked')
  expect(await screen.findByRole('alert')).toHaveTextContent('Please sign in to continue.')
  fail(backend)
  await submitPassword(user, 'manager@demo.test')
  // Waits for the text and not just for an alert, since the earlier one would satisfy a plain
  // search at once.
  await waitFor(() => expect(screen.getByRole('alert')).toHaveTextContent(text))
  expect(screen.getByLabelText(/^Email/)).toHaveValue('manager@demo.test')
  expect(screen.getByLabelText(/^Password/)).toHaveValue(password)
  expect(localStorage.getItem('token')).toBeNull()
})

test('a code without a session, and a browser that keeps none, sign nobody in', async () => {
  const { user, backend } = await renderApp('/login')
  await submitPassword(user, 'manager@demo.test')
  // The answer succeeds but has no token, so it must not count as a sign-in.
  backend.failNext('POST /verify-otp', 200, { company_id: 1 })
  await submitCode(user, backend, 'manager@demo.test')
  expect(await screen.findByText('OTP verification failed.')).toBeVisible()
  // Nothing of the incomplete answer may be stored, not even the role.
  expect(localStorage.getItem('role')).toBeNull()

  // Replaced on the prototype, because that covers each storage object the app could write to.
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError')
  })
  // The code is still in the field from the failed attempt, so pressing the button is enough.
  await press(user, 'Verify OTP')
  expect(await screen.findByText(/does not let this site store data/)).toBeVisible()
  expect(address()).toBe('/login')
})

// First the session is put away and brought back through the form, after one wrong code. Then it
// is put away again and lost by too many wrong codes.
test('after a client has paid on the device, staff go on with its code; a few wrong ones end the session', async () => {
  localStorage.setItem('token', 'T0KEN')
  await chooseDeviceCode('4711')
  await putSessionAway('/kiosk/pay/a.b')
  // Neither the token nor the code may be readable in storage while the client has the device.
  expect(JSON.stringify(localStorage)).not.toMatch(/T0KEN|4711/)
  const { user } = await renderApp('/login?next=%2Fkiosk%2Fsuccess')
  expect(screen.getByText('Back to the payment')).toHaveAttribute('href', '/kiosk/pay/a.b')
  for (const code of ['1174', '4711']) {
    // Checked before each attempt, so the second round also proves that the wrong code restored
    // nothing.
    expect(localStorage.getItem('token')).toBeNull()
    await user.type(screen.getByLabelText('Code of this device'), code)
    await user.click(screen.getByText('Go on'))
    // Waits for the refusal, so that the next code isn't typed while the first is still being
    // checked.
    if (code === '1174') await screen.findByText('This is not the code.')
  }
  await waitFor(() => expect(address()).toBe('/kiosk/success'))
  expect(localStorage.getItem('token')).toBe('T0KEN')

  await putSessionAway('/kiosk/pay/a.b')
  // Five wrong codes come first, and then even the right one fails, because the session is gone by
  // then. The calls must run one after another for the tries to add up.
  for (const code of ['1', '2', '3', '4', '5', '4711']) expect(await takeSessionBack(code)).toBe(false)
})

// The visitor lands on the dashboard here, although the address names another page to open next.
test('a visitor with a working session never sees the form', async () => {
  await renderApp('/login?next=%2Fmanager%2Fpayroll', { as: 'manager' })
  await waitFor(() => expect(address()).toBe('/manager/dashboard'))
  expect(screen.queryByLabelText(/^Email/)).not.toBeInTheDocument()
})

// Only a clear refusal removes the stored tokens. With status 503 the session may still be valid,
// so both are kept.
test.each([
  ['refused', { status: 401, kept: null }],
  ['out of reach', { status: 503, kept: 'T' }],
])('with a session that is %s the form shows', async (_, { status, kept }) => {
  localStorage.setItem('token', 'T')
  localStorage.setItem('clientToken', 'T')
  // The fault is set while the sandbox is prepared, so the very first session check already meets
  // it.
  await renderApp('/login', { prepare: ({ faults }) => faults.failNext('GET *me', status, {}, 3) })
  expect(await screen.findByLabelText(/^Email/)).toHaveFocus()
  await waitFor(() =>
    expect([localStorage.getItem('token'), localStorage.getItem('clientToken')]).toEqual([kept, kept]),
  )
})

// Differs from the refused case above by the opener and the "returns" parameter: with them the
// token stays in storage, although the server has refused it.
test('while other tabs wait for a new session, the refused one stays where they look for it', async () => {
  vi.stubGlobal('opener', window)
  localStorage.setItem('token', 'T')
  await renderApp('/login?returns=1', { prepare: ({ faults }) => faults.failNext('GET *me', 401, {}, 3) })
  expect(await screen.findByLabelText(/^Email/)).toHaveFocus()
  expect(localStorage.getItem('token')).toBe('T')
})

// The session is valid here, yet the form must show, because the waiting page may need a different
// account.
test('where a page waits for its own account, another one that is signed in is not led home', async () => {
  vi.stubGlobal('opener', window)
  await renderApp('/login?returns=1', { as: 'chain' })
  expect(await screen.findByLabelText(/^Email/)).toHaveFocus()
})

/**
 * pushState fires no event of its own, so popstate is sent by hand to make the router read the new
 * address. The app isn't rendered again, so whatever it keeps in memory survives the move.
 */
function goTo(path: string) {
  window.history.pushState(null, '', path)
  fireEvent.popState(window)
}

// Both accounts use the same tab without a reload, so data cached for the first could show up for
// the second.
test('whoever signs in after a refused session sees nothing that the tab has read for it', async () => {
  const checkout = '/manager/booking-checkout'
  const prepare = (sandbox: Sandbox) => void smallDesk(sandbox)
  const { user, backend } = await renderApp(checkout, { as: 'blank', now: DESK_NOW, prepare })
  // Proves that the first account's booking was really on screen. Without this the check for its
  // absence at the end would prove little.
  await screen.findByText(/• Massage$/)
  backend.failNext('GET *me', 401, {}, 3)
  goTo('/login')
  await submitPassword(user, 'manager@demo.test')
  await submitCode(user, backend, 'manager@demo.test')
  await waitFor(() => expect(address()).toContain('company_id=1'))

  // Holding back the new answer leaves the page with only what it already has, which is when rows
  // from the earlier account would show.
  backend.holdNext('GET /api/manager/bookings')
  goTo(checkout)
  // Waits until the page is up and loading, so the check below doesn't pass merely because nothing
  // has been drawn yet.
  await screen.findByText('Refreshing...')
  expect(screen.queryByText(/• Massage$/)).toBeNull()
})

test('a customer sees the detected time zone, and one that nobody knows is not sent', async () => {
  const { user, backend } = await renderApp('/login')
  const zone = await screen.findByRole<HTMLInputElement>('combobox', { name: 'Timezone' })
  // Read before the field is overwritten, as it is the value to compare with at the end.
  const detected = zone.value
  await fillIn(user, { Timezone: 'Mars/Base' })
  await submitPassword(user, 'client@demo.test', 'Customer')
  await screen.findByLabelText(/^One-time Passcode/)
  const sent = backend.seen('POST /login')[0]?.body as { timezone: string } | undefined
  // The field shows the zone's identifier in brackets, so a sent "America/Vancouver" must appear
  // as "(America/Vancouver)". This shows that the detected zone was sent in place of the invented
  // one.
  expect(detected).toContain(`(${sent?.timezone})`)
})
