import { expect, test } from 'vitest'
import { isComplete, isStrongPassword, newRegistration } from './registration'

test.each([
  ['Abcdef1!', true],
  ['Abcdef1 ', true],
  ['Äbcdefg1', false],
  ['Abcdefé1', true],
  ['Abcdefg1', false],
  ['Abcde1!', false],
  ['abcdef1!', false],
  ['ABCDEF1!', false],
  ['Abcdefg!', false],
])('the password "%s" is strong enough: %s', (password, isStrong) => expect(isStrongPassword(password)).toBe(isStrong))

const filled = {
  ...newRegistration(),
  firstName: 'Ida',
  lastName: 'Moss',
  email: 'ida@x.test',
  phone: '1',
  password: 'Abcdef1!',
  confirmation: 'Abcdef1!',
  hasAgreed: true,
}

test.each([
  [{}, true],
  [{ phone: '' }, false],
  [{ confirmation: 'Abcdef1?' }, false],
  [{ timezone: 'Mars/Base' }, false],
  [{ hasAgreed: false }, false],
])('with %j the form can be sent: %s', (change, isReady) => expect(isComplete({ ...filled, ...change })).toBe(isReady))
