import { expect, test } from 'vitest'
import { publishableKeyError } from './publishableKey'

test.each([
  ['', 'offline', /^$/],
  ['', 'card_on_file', /is required/],
  ['WHSEC_1', 'offline', /not a secret/],
  ['pk_live_', 'pay_now', /format/],
  ['pk_live_a', 'pay_now', /^$/],
] as const)('the key "%s" in mode %s', (key, mode, error) => expect(publishableKeyError(key, mode)).toMatch(error))
