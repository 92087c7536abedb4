/*
 * Checks the two page rules together: the slug found for a path is fed into the question whether
 * the platform's header and footer frame that page.
 */
import { expect, test } from 'vitest'
import { pageTenantSlug, showsSiteChrome } from './pageRules'

const onWeb = { host: 'primary', isEmbed: false, isNative: false } as const

// A row holds a path, its expected slug and whether it has the chrome. Broken escapes, as in
// '/%E0%A4%A/x', must yield the raw text in lower case instead of throwing.
test.each([
  ['/', '', false],
  ['/features', '', true],
  ['/manager/payments', '', true],
  ['/Admin/login', '', true],
  ['/admin/tickets/3', '', false],
  ['/admin/CompanyProfile', '', true],
  ['/login', '', false],
  ['/Sunrise-Studio/services', 'sunrise-studio', false],
  ['/features/', '', true],
  ['/compare/vagaro', '', true],
  ['/blog/fix-scheduling-chaos', '', true],
  ['/resources/services', 'resources', false],
  ['/kiosk/success', 'kiosk', false],
  ['/%E0%A4%A/x', '%e0%a4%a', false],
])('%s', (pathname, expectedSlug, hasChrome) => {
  const tenantSlug = pageTenantSlug(pathname, 'primary', '')
  expect(tenantSlug).toBe(expectedSlug)
  expect(showsSiteChrome({ pathname, tenantSlug, ...onWeb })).toBe(hasChrome)
})

test('on a tenant’s domain every page is that tenant’s', () => {
  expect(pageTenantSlug('/about', 'custom', 'bella')).toBe('bella')
  expect(showsSiteChrome({ ...onWeb, host: 'custom', pathname: '/about', tenantSlug: 'bella' })).toBe(false)
  expect(showsSiteChrome({ ...onWeb, host: 'custom', pathname: '/', tenantSlug: '' }), 'nobody’s').toBe(true)
})

test('the portal of a tenant’s client stands in the tenant’s site alone', () => {
  const page = { pathname: '/dashboard', tenantSlug: '', ...onWeb }
  expect(showsSiteChrome({ ...page, search: '?site=bella' })).toBe(false)
  // A missing site and an empty one count alike: the page names no tenant, so the platform's
  // chrome stays.
  expect([showsSiteChrome(page), showsSiteChrome({ ...page, search: '?site=' })]).toEqual([true, true])
})
