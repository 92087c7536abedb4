// @vitest-environment jsdom
import { expect, test, vi } from 'vitest'
import { localStore, sessionStore } from '../storage'
import { clearSession, DEVICE_CODE_KEY, goOnAsGuest, PAYROLL_TEMPLATES, storeSession } from './storedSession'

const stored = () => Object.fromEntries(Object.entries(localStorage))

// The old token makes `storeSession` clear the belongings too. `company_id` is missing at the end
// because the new session removed it, not the sign-out, which would keep it.
test('a new session leaves nothing of the earlier account, and signing out keeps what outlives it', () => {
  // The second key is found by its beginning, whatever follows the prefix.
  const leavings = ['checkout_product_delivery_prefill', `${PAYROLL_TEMPLATES}1-7-2026-06`]
  for (const key of ['token', 'clientToken', 'role', 'company_id', ...leavings]) localStore.set(key, 'old')
  expect(storeSession({ token: 'new', role: 'client', timezone: 'Asia/Tokyo', site: 'bella' })).toBe(true)
  expect(stored()).toEqual({ token: 'new', role: 'client', timezone: 'Asia/Tokyo', site: 'bella' })
  clearSession()
  expect(stored()).toEqual({ timezone: 'Asia/Tokyo', site: 'bella' })
})

// This holds only while no token is stored: `storeSession` clears belongings when it replaces a
// session.
test('a guest who signs in keeps what they have typed into a checkout', () => {
  localStore.set('checkout_product_delivery_prefill', '{}')
  sessionStore.set('checkout_draft', '{}')
  storeSession({ token: 'new', role: 'client' })
  expect([stored().checkout_product_delivery_prefill, sessionStore.get('checkout_draft')]).toEqual(['{}', '{}'])
})

// Going on as a guest leaves the basket; signing out also removes it and every session key that
// begins with "checkout_".
test('the basket outlives a session that has run out, and nothing of a purchase a sign-out', () => {
  for (const key of ['booking_cart', 'checkout_bought', 'checkout_stripe_session_id', 'other'])
    sessionStore.set(key, '1')
  localStore.set(DEVICE_CODE_KEY, '{}')
  goOnAsGuest()
  expect(sessionStore.get('booking_cart')).toBe('1')
  expect(stored(), 'its code would bring the same session back').toEqual({})
  clearSession()
  expect(Object.keys(sessionStorage)).toEqual(['other'])
})

test('a full storage keeps nobody half signed in', () => {
  localStore.set('token', 'old')
  // The prototype is shared by both storages, so each write fails, while removing still works.
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError')
  })
  expect(storeSession({ token: 'new', role: 'client' })).toBe(false)
  // The old token must go as well, or the earlier account would remain signed in after a failed
  // sign-in.
  expect(stored()).toEqual({})
})
