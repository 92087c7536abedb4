/*
 * Checks missingIn by altering a complete registration and comparing the names that it returns.
 */
import { expect, test } from 'vitest'
import { missingIn, newRegistration } from './registration'

/**
 * Passes all the checks as it stands, so whatever a test gets back comes from its own change.
 */
const filled = {
  ...newRegistration(false),
  firstName: 'Ida',
  lastName: 'Moss',
  email: 'ida@x.test',
  phone: '1',
  password: 'Abcdef1!',
  confirmation: 'Abcdef1!',
  hasAgreed: true,
}

// Letters are judged by A-Z and a-z alone: a space or an é counts as a symbol, and Ä is no
// capital.
test.each([
  ['Abcdef1!', ''],
  ['Abcdef1 ', ''],
  ['Äbcdefg1', 'a capital letter'],
  ['Abcdefé1', ''],
  ['Abcdefg1', 'a symbol'],
  ['Abcde1!', 'at least 8 characters'],
  ['abcdef1!', 'a capital letter'],
  ['ABCDEF1!', 'a small letter'],
  ['Abcdefg!', 'a number'],
])('the password "%s" lacks: %s', (password, missing) =>
  expect(missingIn({ ...filled, password, confirmation: password })).toEqual(
    missing ? [`${missing} in the password`] : [],
  ),
)

// In the last row the empty password is named once, without its rules, and two empty texts agree.
test.each([
  [{ phone: '' }, ['phone']],
  [{ confirmation: 'Abcdef1?' }, ['the same password again']],
  [{ timezone: 'Mars/Base' }, ['timezone']],
  [{ password: '', confirmation: '', hasAgreed: false }, ['password', 'your agreement']],
])('with %j the form lacks %j', (change, missing) => expect(missingIn({ ...filled, ...change })).toEqual(missing))
