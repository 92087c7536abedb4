/*
 * Checks how a host name is cleaned, judged and sorted into platform or tenant, and the site
 * address built from it. The other functions rely on `normalizeHost`, so its cases come first.
 */
import { expect, test } from 'vitest'
import { buildTenantSiteUrl, classifyHost, isValidHostname, normalizeHost } from './hosts'

test.each([
  [' Bella.Example. ', 'bella.example'],
  ['bella.example:8080', 'bella.example'],
  ['[2001:DB8::1]:443', '2001:db8::1'],
  [undefined, ''],
])('the host name of %j is "%s"', (host, name) => expect(normalizeHost(host)).toBe(name))

// A label may have 63 characters and a whole name 253: 25 times 10 plus 4 makes 254, one too many.
test.each([
  ['localhost', true],
  ['a-b.example', true],
  [`${'a'.repeat(63)}.example`, true],
  [`${'a'.repeat(64)}.example`, false],
  [`${'abcdefghi.'.repeat(25)}abcd`, false],
  ['-a.example', false],
  ['a..example', false],
  ['a_b.example', false],
  ['[::1]', false],
  ['', false],
])('%s is a host name: %s', (host, isValid) => expect(isValidHostname(host)).toBe(isValid))

// "notkorvanta.example" ends in the primary host's letters but lacks the dot before them, so it is
// no subdomain.
test.each([
  ['korvanta.example', 'primary'],
  ['www.korvanta.example:443', 'primary'],
  ['notkorvanta.example', 'custom'],
  ['bella.example', 'custom'],
  ['app.localhost:3000', 'primary'],
  ['[::1]:3000', 'primary'],
  ['', 'unknown'],
])('%s is a host of the kind "%s"', (host, kind) => expect(classifyHost(host, 'korvanta.example')).toBe(kind))

test('without a primary host every host but the local ones is custom', () => {
  // The empty text has to be passed: leaving the argument out would take `primaryHost` from the
  // build settings.
  expect(classifyHost('korvanta.example', '')).toBe('custom')
})

// A base that cannot be parsed gives way to the primary host, and without a slug the base is not
// used at all.
test.each([
  [{ customDomain: 'Bella.example', slug: 'bella' }, 'https://bella.example'],
  [{ customDomain: 'not a domain', slug: '/bella/', protocol: 'http:' }, 'http://korvanta.example/bella'],
  [{ slug: 'bella', frontendBase: 'https://app.example:8443/sites/' }, 'https://app.example:8443/sites/bella'],
  [{ slug: 'bella', frontendBase: 'app.example' }, 'https://app.example/bella'],
  [{ slug: 'bella', frontendBase: 'http://%' }, 'https://korvanta.example/bella'],
  [{ frontendBase: 'https://app.example' }, 'https://korvanta.example'],
])('the site of %j is at %s', (site, address) =>
  expect(buildTenantSiteUrl({ primaryHost: 'korvanta.example', ...site })).toBe(address),
)
