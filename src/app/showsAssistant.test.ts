/*
 * Checks the assistant's visibility row by row, each with a page that differs from a plain
 * platform page in the given fields only.
 */
import { expect, test } from 'vitest'
import { showsAssistant } from './showsAssistant'

// The booking and payment rows have a tenant that wants the assistant, so only their path can turn
// it off. With a tenant slug isEnabled alone decides, which is why "/features/" read as a tenant
// gives false although "/features" gives true.
test.each<[string, Partial<Parameters<typeof showsAssistant>[0]>, boolean]>([
  ['a marketing page', { pathname: '/features' }, true],
  [
    'the same with a slash at its end, which reads as a tenant',
    { pathname: '/features/', tenantSlug: 'features' },
    false,
  ],
  ['a page behind the sign-in', { pathname: '/manager/dashboard', isEnabled: true }, false],
  ['a tenant that wants it', { pathname: '/sunrise/services', tenantSlug: 'sunrise', isEnabled: true }, true],
  ['a tenant that does not', { pathname: '/sunrise/services', tenantSlug: 'sunrise' }, false],
  ['the home page of a tenant’s own domain', { pathname: '/', tenantSlug: 'sunrise' }, false],
  ['a domain that belongs to nobody', { pathname: '/' }, true],
  ['a page inside another website', { pathname: '/features', isEmbed: true }, false],
  ['the native shell', { pathname: '/features', isNative: true }, false],
  ...[
    '/booking-confirmation/7',
    '/sunrise/booking-confirmation/7',
    '/client/booking-confirmation/7',
    '/checkout/return',
    '/sunrise/checkout/return',
    '/pay/7',
    '/sunrise/pay/7',
  ].map(
    (pathname) => [pathname, { pathname, tenantSlug: 'sunrise', isEnabled: true }, false] as [string, object, boolean],
  ),
])('%s', (_name, page, isShown) => {
  // The row is spread after these defaults and overrides them; a row without isEnabled therefore
  // stands for a tenant that has not asked for the assistant.
  const usual = { tenantSlug: '', isEmbed: false, isNative: false, isEnabled: false }
  expect(showsAssistant({ pathname: '/', ...usual, ...page })).toBe(isShown)
})
