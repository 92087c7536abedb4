/*
 * Checks that the demo page's code completes the sign-in of the demo manager and of nobody else.
 * Each case starts its own sandbox with the same password, and both logins must succeed first, so
 * a 401 comes from the code.
 */
import { expect, test } from 'vitest'
import { createSandbox } from '../createSandbox'
import { demoAccountSettings } from './demoAccount'

const { VITE_DEMO_EMAIL, VITE_DEMO_PASSWORD: password, VITE_DEMO_CODE: otp } = demoAccountSettings('secret')

test.each([
  [VITE_DEMO_EMAIL, 'manager', 200],
  ['employee@demo.test', 'recruiter', 401],
])('the demo page’s code is answered for %s (%s) with %i', async (email, role, status) => {
  const sandbox = createSandbox({ password })
  const post = (path: string, body: object) =>
    sandbox.fetch(new Request(`http://localhost:5000${path}`, { method: 'POST', body: JSON.stringify(body) }))
  expect((await post('/login', { email, password, role })).status).toBe(200)
  expect((await post('/verify-otp', { email, otp })).status).toBe(status)
})
