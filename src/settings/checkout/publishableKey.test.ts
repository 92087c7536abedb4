/*
 * Pins the order of the key checks: a secret is refused even offline, where an empty key still
 * passes.
 */
import { expect, test } from 'vitest'
import { publishableKeyError } from './publishableKey'

test.each([
  ['', 'offline', undefined],
  ['', 'card_on_file', 'missing'],
  ['WHSEC_1', 'offline', 'secret'],
  ['pk_live_', 'pay_now', 'format'],
  ['pk_live_a', 'pay_now', undefined],
] as const)('the key "%s" in mode %s', (key, mode, error) => expect(publishableKeyError(key, mode)).toBe(error))
