/*
 * Checks the tenant and user helpers, along with the domain diagnosis functions they share with
 * the website area, as plain functions without rendering. Each table row pairs an input with its
 * expected result, and the rows sit on the limits where the result changes.
 */
import { expect, test } from 'vitest'
import { appOrigin } from '@/core/hosts/origins'
import { canRetrySsl, dnsResult } from '@/website/shared/domainDiagnosis'
import { formatTenantMoney, tenantPublicUrl } from './tenantRecord'
import { formatSeenAgo, isActiveUser, userDetails, userRiskHints } from './tenantUser'

/**
 * A fixed noon in UTC that is passed in as the current time, so the expected ages don't depend on
 * when the tests run.
 */
const NOW = Date.parse('2026-03-10T12:00:00Z')

// Covers both sides of a full minute. A timestamp without a zone counts as UTC (10:30 is 90
// minutes before noon, so "1h"), 47 hours round down to "1d", and a future moment is held at "0s".
test.each([
  ['2026-03-10T11:59:01Z', '59s ago'],
  ['2026-03-10T11:59:00Z', '1m ago'],
  ['2026-03-10 10:30:00', '1h ago'],
  ['2026-03-08T13:00:00Z', '1d ago'],
  ['2026-03-11T00:00:00Z', '0s ago'],
  ['soon', '—'],
  [null, '—'],
])('seen at %s is %s', (timestamp, age) => expect(formatSeenAgo(timestamp, NOW)).toBe(age))

// Exactly 7 days is not yet stale, while 8 days is. Countries are compared without regard to case,
// so "ca" matches "CA".
test.each([
  ['2026-03-03T12:00:00Z', 'ca', []],
  ['2026-03-02T12:00:00Z', 'CA', ['stale user (8d)']],
  ['2026-03-02T12:00:00Z', 'US', ['stale user (8d)', 'location change hint']],
])('last seen at %s in %s: %j', (timestamp, country, hints) => {
  expect(userRiskHints({ id: 1, last_risk_geo: { country: 'CA' }, last_seen: { timestamp, country } }, NOW)).toEqual(
    hints,
  )
})

test('a user without a sign-in record is told from the profile and the risk checks', () => {
  const [login, geo] = userDetails({
    id: 1,
    last_login_at: '2026-03-01',
    last_risk_geo: { country: 'CA', at: '2026-03-02' },
  })
  expect(login).toBe('Last login: 2026-03-01 • Outcome: — • Source: profile_last_login_at • IP: —')
  expect(geo).toBe('Geo: CA, —, — • Seen: 2026-03-02')
  expect(isActiveUser({ id: 1, status: 'ACTIVE' })).toBe(true)
  expect(isActiveUser({ id: 1, status: 'active', archived_at: '2026-03-01' })).toBe(false)
})

// A pending domain falls back to the platform address, where the slash in the slug must be encoded
// to remain one path segment.
test.each([
  [{ custom_domain: 'spa.test', domain_status: 'pending_dns' }, `${appOrigin}/a%2Fb`],
  [{ custom_domain: 'http://spa.test', domain_status: 'verified' }, 'https://spa.test'],
  [{ custom_domain: 'spa.test', domain_status: 'ssl_active' }, 'https://spa.test'],
])('the public address of %o is %s', (website, address) => {
  expect(tenantPublicUrl({ id: 1, slug: 'a/b', website })).toBe(address)
})

test('amounts are in the tenant’s currency, else in US dollars', () => {
  expect(formatTenantMoney(12.5, { id: 1, currency: 'EUR', payments_diag: { display_currency: 'CAD' } })).toBe(
    'CA$12.50',
  )
  expect(formatTenantMoney(undefined, { id: 1 })).toBe('$0.00')
})

test('a diagnosis is read in each of its forms', () => {
  // The first form contradicts itself on purpose: the nested result has to win over the flat
  // txt_ok. The empty form must give undefined, not false.
  const forms = [{ txt: { ok: false }, txt_ok: true }, { txt: true }, { txt_ok: true }, {}]
  expect(forms.map((dns) => dnsResult({ dns }, 'txt'))).toEqual([false, true, true, undefined])
  const failed = { cdn_provider: 'cloudflare', ssl_status: 'error' }
  expect(canRetrySsl({ ...failed, status: 'verified' })).toBe(true)
  // When both fields are present, status decides over domain_status.
  expect(canRetrySsl({ ...failed, status: 'pending_dns', domain_status: 'verified' })).toBe(false)
})
