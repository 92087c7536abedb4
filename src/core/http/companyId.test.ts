// @vitest-environment jsdom
import { beforeEach, expect, test } from 'vitest'
import { decodeJwtPayload } from '../session/jwtPayload'
import { localStore } from '../storage'
import { getCompanyId, setCompanyId } from './companyId'

/**
 * Builds a token whose middle part is the payload in the URL-safe base64 of a JWT: padding is cut,
 * `+` becomes `-` and `/` becomes `_`.
 */
const tokenOf = (payload: unknown) =>
  `head.${btoa(JSON.stringify(payload)).replace(/=+$/, '').replaceAll('+', '-').replaceAll('/', '_')}.signature`

// The tests share one page, and a query left over from an earlier one would win over the stored id
// and the token.
beforeEach(() => window.history.replaceState(null, '', '/'))

// `abc` still wins over `cid`, because `||` skips only a missing or empty value; `asId` then makes
// it null and the stored 3 answers.
test.each([
  ['?company_id=12&cid=5', 12],
  ['?cid=5', 5],
  ['?company_id=abc&cid=5', 3],
  ['?company_id=0', 3],
])('with %s the company is %i', (query, id) => {
  localStore.set('company_id', '3')
  window.history.replaceState(null, '', `/${query}`)
  expect(getCompanyId()).toBe(id)
  expect(getCompanyId({ allowQuery: false })).toBe(3)
})

// A `company_id` of 0 is not nullish, so `??` stops there and `companyId: 5` is not tried.
// `devDefault: null` keeps the last resort from hiding that null.
test.each([
  [{ company: { id: '12' } }, 12],
  [{ companyId: 5, cid: 6 }, 5],
  [{ cid: 6 }, 6],
  [{ company_id: 0, companyId: 5 }, null],
  [{}, null],
])('a token with %j speaks for company %s', (payload, id) => {
  localStore.set('token', tokenOf(payload))
  expect(getCompanyId({ devDefault: null })).toBe(id)
})

test("on a developer's machine company 1 is the last resort", () => {
  expect(getCompanyId()).toBe(1)
  expect(getCompanyId({ devDefault: 9 })).toBe(9)
})

// The bad values come after `'7'`, which shows that they are ignored and do not erase what is
// stored.
test('only a positive number is stored', () => {
  for (const id of ['7', 0, -3, 'x', null]) setCompanyId(id)
  expect(localStore.get('company_id')).toBe('7')
})

test.each(['', 'no dot', 'a.%%%.c', 'a.bm90IGpzb24.c', null])('%j is no token that can be read', (token) =>
  expect(decodeJwtPayload(token)).toEqual({}),
)
