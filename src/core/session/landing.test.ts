// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { localStore } from '../storage'
import { appendQueryParams, postLoginPath, safeNextPath } from './landing'
import { roleHomePath } from './roles'

// A role that is not known, or no user at all, ends at the manager's dashboard. "checkout" is not
// accepted as a site, so the stored one is used.
test.each([
  [{ role: 'owner' }, '', '/manager/dashboard'],
  [{ role: 'recruiter' }, '', '/employee'],
  [{ role: 'client' }, '', '/dashboard?site=stored'],
  [{ role: 'client' }, '?site=two%20words', '/dashboard?site=two%20words'],
  [{ role: 'client' }, '?site=checkout', '/dashboard?site=stored'],
  [{ role: 'pilot' }, '', '/manager/dashboard'],
  [null, '', '/manager/dashboard'],
])('%j with the query "%s" goes to %s', (user, searchParams, path) => {
  localStore.set('site', 'stored')
  expect(postLoginPath({ user, searchParams })).toBe(path)
})

// Unlike `postLoginPath`, which sends an employee to "/employee", this leads on to
// "/employee/my-time".
test.each([
  ['RECRUITER', '/employee/my-time'],
  ['employee', '/employee/my-time'],
  ['client', '/dashboard'],
  ['manager', '/manager/dashboard'],
  ['', '/manager/dashboard'],
])('%s is at home in %s', (role, path) => expect(roleHomePath(role)).toBe(path))

// Only null, undefined and an empty text are left out; 0 and false are values. The query goes
// before the fragment, or it would become part of it.
test.each([
  ['/a', { view: 'CompanyProfile', company_id: '' }, '/a?view=CompanyProfile'],
  ['/a?b=1', { c: 'x y', d: 0, e: false }, '/a?b=1&c=x+y&d=0&e=false'],
  ['/a#top', { b: 1 }, '/a?b=1#top'],
  ['/a', { b: null, c: undefined }, '/a'],
])('%s with %j is %s', (path, params, result) => expect(appendQueryParams(path, params)).toBe(result))

// The tab gets past the pattern, but URL parsing drops it and reads "//evil.test", another origin.
test.each([
  ['/manager/payroll?tab=2#x', true],
  ['//evil.test', false],
  ['/\\evil.test', false],
  ['/\t/evil.test', false],
  ['https://evil.test', false],
  ['javascript:alert(1)', false],
  ['', false],
])('%j is followed after sign-in: %s', (next, isSafe) => expect(safeNextPath(next)).toBe(isSafe ? next : ''))
