// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { localStore } from '../storage'
import { tenantSlug } from './tenantSlug'

// Rows after the first drop the winning source of an earlier one, so together they fix the
// precedence; a blank route slug counts as none.
test.each([
  ['the given tenant, as on its own domain', { slugOverride: 'own', routeSlug: 'route', search: '?site=query' }, 'own'],
  ['the route', { routeSlug: ' route ', search: '?site=query' }, 'route'],
  ['the query', { routeSlug: ' ', search: '?site=query' }, 'query'],
  ['the site visited last', {}, 'stored'],
  ['no word that cannot be a tenant', { routeSlug: 'checkout', search: '?site=a/b' }, 'stored'],
])('the tenant comes from %s', (_, sources, slug) => {
  // Stored for every row, so the first three also prove that their source beats it.
  localStore.set('site', 'stored')
  expect(tenantSlug(sources)).toBe(slug)
})
