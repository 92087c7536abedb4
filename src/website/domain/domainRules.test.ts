/*
 * Tests the domain rules from typed names and times up to the setup steps. The cases on state
 * start from the back end's answers: `stateAfter` lays them over `defaultDomainState`, and the
 * result goes on to `domainVerdicts` and `domainSetupSteps`. A change in `applyDomainPayload` can
 * therefore fail cases about verdicts and steps too.
 */
import { describe, expect, test } from 'vitest'
import { domainSettingsTexts } from '@/core/i18n/resources/en/management.domainSettings'
import { domainReportTexts } from '@/core/i18n/resources/en/management.website.domain'
import { applyDomainPayload } from './applyDomainPayload'
import { type CustomDomainState, defaultDomainState } from './customDomainState'
import { domainSetupSteps } from './diagnostics/domainSetupSteps'
import { domainVerdicts } from './diagnostics/domainVerdicts'
import { formatDomainTimestamp, formatWait, normalizeDomainInput } from './domainFormats'
import type { DomainStatus } from './domainStatus'

/**
 * A fixed clock, handed to `applyDomainPayload`, lets the cases expect exact times.
 */
const NOW = Date.parse('2026-03-02T15:00:00Z')
/**
 * The base that many cases spread and then override. Its time has no offset, which the first merge
 * case expects to be read as UTC.
 */
const VERIFIED = { status: 'verified_dns', domain: 'www.a.test', verified_at: '2026-03-01T10:00:00' }

/**
 * The answers arrive one second apart. In the case of the repeated wait, the second comes at NOW +
 * 1000 and asks for 9 seconds, which gives NOW + 10_000; the empty third answer must leave that
 * alone.
 */
const stateAfter = (...answers: DomainStatus[]) =>
  answers.reduce((state, answer, index) => applyDomainPayload(state, answer, NOW + index * 1000), defaultDomainState)

test.each([
  ['  HTTPS://WWW.Salon.Test/book?x=1 ', 'salon.test'],
  ['www.www.salon.test.', 'www.salon.test'],
  ['salon.test:8080', 'salon.test'],
  ['salon۲.test', 'salon2.test'],
  ['salon.test/book', 'salon.test/book'],
  ['www.', ''],
])('"%s" is the domain "%s"', (typed, domain) => {
  expect(normalizeDomainInput(typed)).toBe(domain)
})

test('waits and times that cannot be read are told in words', () => {
  const { waits } = domainSettingsTexts.english
  // 125 seconds are 2 minutes and 5 seconds, while 60 leave no rest and show minutes alone. Null
  // and -3 both come down to 0, which gives the empty text.
  expect([null, -3, 59, 60, 125].map((left) => formatWait(waits, left))).toEqual(['', '', '59s', '1m', '2m 5s'])
  // 'soon' is no date and comes back unchanged; the word for empty values is for null.
  expect([null, 'soon'].map((value) => formatDomainTimestamp(value, 'Never'))).toEqual(['Never', 'soon'])
})

describe('an answer laid over the state', () => {
  const records = { TXT: { host: '_k', value: 'token' } }
  // A row holds the rule, the answers in order of arrival and the fields expected after the last
  // one.
  test.each<[string, DomainStatus[], Partial<CustomDomainState>]>([
    ['a time without an offset is UTC', [VERIFIED], { verifiedAt: new Date('2026-03-01T10:00:00Z') }],
    [
      'null empties, silence keeps',
      [{ ssl_status: 'error', ssl_error: 'x' }, { ssl_error: null }],
      { sslStatus: 'error', sslError: null },
    ],
    ['the CDN empties too', [{ ssl_error: 'x', cloudflare: { ssl_error: null } }], { sslError: null }],
    [
      'DNS comes in three shapes',
      [{ dns: { txt: { ok: true }, cname: false, cname_ok: true } }],
      { dnsTxtOk: true, dnsCnameOk: false },
    ],
    ['no DNS check is no result', [{ dns: { txt_ok: true } }, { dns: null }], { dnsTxtOk: null }],
    ['the token follows the records', [{ instructions: records }, { instructions: {} }], { verificationToken: null }],
    ['a named token wins', [{ instructions: records, verificationToken: 'own' }], { verificationToken: 'own' }],
    [
      'the canonical host is the domain',
      [{ domain: 'a.test', domain_details: { canonical: 'www.a.test' } }],
      { domain: 'www.a.test' },
    ],
    [
      'a record wins only where it has a value',
      [{ root_redirect_state: 'missing', root_redirect_ok: true, root_redirect: { state: '', ok: false } }],
      { rootRedirectState: 'missing', rootRedirectOk: false },
    ],
    ['half an ownership record is none', [{ ownership_verification: { name: 'n' } }], { ownershipVerification: null }],
    ['the first answer is the first check', [{ status: 'pending_dns' }, {}], { lastChecked: new Date(NOW) }],
    [
      'the same wait starts anew',
      [{ next_retry_seconds: 9 }, { next_retry_seconds: 9 }, {}],
      { nextRetryAt: NOW + 10_000 },
    ],
  ])('%s', (_, answers, expected) => {
    // `toMatchObject` compares just the fields that a row lists, so a change to another field goes
    // unnoticed here.
    expect(stateAfter(...answers)).toMatchObject(expected)
  })

  // `toEqual` compares the whole state, so a leftover that differs from the default fails the
  // test, the notification choice included.
  test('"none" forgets everything', () => {
    expect(stateAfter({ ...VERIFIED, notify_email_enabled: true }, { domain_status: 'none' })).toEqual(
      defaultDomainState,
    )
  })
})

// The last row covers both ways to a state: 'odd' is not in the table, so the observed address
// decides and gives 'wrong_target', while the named 'missing' of the edge route is taken as it is.
test.each<[DomainStatus, string, string]>([
  [{}, 'missing', 'manual_required'],
  [{ root_redirect_error: 'timeout', worker_route_error: 'timeout' }, 'could_not_check', 'could_not_check'],
  [
    { root_redirect: { observed_location: 'https://WWW.a.test/?x', expected_target: 'https://www.a.test' } },
    'detected',
    'manual_required',
  ],
  [
    { root_redirect: { state: 'odd', observed_location: 'https://b.test' }, worker_route: { state: 'missing' } },
    'wrong_target',
    'missing',
  ],
])('%j leaves the root redirect %s and the edge route %s', (answer, root, route) => {
  const { rootRedirect, workerRoute } = domainVerdicts(stateAfter(answer))
  expect([rootRedirect.state, workerRoute.state]).toEqual([root, route])
})

// The first two rows show a failure by the status or by the error text alone. The others lack one
// condition: a failure, a verification time, or the provider.
test.each<[DomainStatus, boolean]>([
  [{ ...VERIFIED, cdn_provider: 'cloudflare', status: 'ssl_failed' }, true],
  [{ ...VERIFIED, cdn_provider: 'cloudflare', cloudflare: { ssl_error: 'x' } }, true],
  [{ ...VERIFIED, cdn_provider: 'cloudflare', ssl_status: 'pending' }, false],
  [{ ...VERIFIED, cdn_provider: 'cloudflare', ssl_status: 'error', verified_at: null }, false],
  [{ ...VERIFIED, ssl_status: 'error' }, false],
])('with %j, "Retry SSL" is offered: %s', (answer, isOffered) => {
  expect(domainVerdicts(stateAfter(answer)).isSslRetryOffered).toBe(isOffered)
})

describe('the setup steps', () => {
  function stepsOf(answer: DomainStatus) {
    const state = stateAfter(answer)
    // The typed name fills `requestedDomain` but not `domainOnRecord`, which is why the first step
    // must still be pending when the status is 'none'.
    const verdicts = domainVerdicts(state, 'only-typed.test')
    return domainSetupSteps({
      state,
      verdicts,
      texts: domainSettingsTexts.english,
      report: domainReportTexts.english,
      companySlug: 'a',
    })
  }

  // The words follow the order of the steps: saved, DNS, hostname, SSL, bootstrap, edge route,
  // root. In the third row the TXT record alone completes DNS, and verification without a
  // bootstrap gives a warning. In the last row verification and an ok bootstrap confirm the host,
  // so DNS, hostname and SSL are done without results of their own.
  test.each<[DomainStatus, string]>([
    [{ status: 'none' }, 'pending pending pending pending pending pending pending'],
    [{ status: 'pending_dns', domain: 'a.test' }, 'done warning pending pending pending pending pending'],
    [
      { ...VERIFIED, dns: { txt: true }, cloudflare: { hostname_status: 'error', ssl_status: 'error' } },
      'done done error error warning pending pending',
    ],
    [
      { ...VERIFIED, bootstrap: { ok: true }, worker_route_state: 'missing', root_redirect_state: 'wrong_target' },
      'done done done done done warning warning',
    ],
  ])('of %j are %s', (answer, states) => {
    expect(stepsOf(answer).map(({ state }) => state)).toEqual(states.split(' '))
  })

  test('say so when a live host outweighs their own checks', () => {
    // Skips the first step and takes the next three, the ones that pass through `check`. The SSL
    // error shows that a confirmed host outweighs a reported failure as well as a result that is
    // absent.
    const [, ...checks] = stepsOf({ ...VERIFIED, connection_summary: 'connected', ssl_status: 'error' })
    for (const { detail } of checks.slice(0, 3)) expect(detail).toMatch(/^Live host is confirmed\./)
  })
})
