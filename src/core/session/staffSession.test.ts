// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { localStore } from '../storage'
import { isStaffSession } from './staffSession'

// Case does not matter in the role, and a staff role counts only together with a token.
test.each([
  ['token', 'Owner', true],
  ['token', 'recruiter', true],
  ['token', 'client', false],
  ['token', '', false],
  ['', 'manager', false],
])('with the token "%s" and the role "%s": %s', (token, role, staff) => {
  localStore.set('token', token)
  localStore.set('role', role)
  expect(isStaffSession()).toBe(staff)
})
