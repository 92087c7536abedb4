// @vitest-environment jsdom
import { render } from '@testing-library/react'
import { createElement } from 'react'
import { afterEach, expect, test, vi } from 'vitest'
import { SeoHead } from '@/core/ui/SeoHead'
import { mayBeTenantPage } from './bootSteps'
import { tenantMetaBootstrap } from './tenantSharingTags'

// Each row is judged against the primary host korvanta.test. A foreign host is enough by itself,
// so bella.test passes even with a platform path such as /about. On the primary host the first
// segment decides, except that /public counts only with a second segment: /public/bella/jobs does,
// bare /public does not.
test.each([
  ['korvanta.test', '/', false],
  ['www.korvanta.test', '/manager/dashboard', false],
  ['korvanta.test', '/bella', true],
  ['korvanta.test', '/public', false],
  ['korvanta.test', '/public/bella/jobs', true],
  ['bella.test', '/about', true],
])('%s%s may be a tenant’s: %s', (host, path, expected) => {
  expect(mayBeTenantPage(host, path, 'korvanta.test')).toBe(expected)
})

const meta = (key: string) => document.head.querySelector(`meta[name="${key}"], meta[property="${key}"]`)

afterEach(() => {
  vi.unstubAllGlobals()
  // The bootstrap writes straight into the head, so its tags would otherwise be found by the next
  // test.
  document.head.innerHTML = ''
})

test('a tenant’s domain gets the tenant’s sharing tags', async () => {
  document.head.innerHTML = '<meta property="og:title" content="Korvanta">'
  // Answers are looked up by the exact path, query included, so a changed request finds none here.
  const answers: Record<string, unknown> = {
    '/public/tenant': { ok: true, slug: 'bella' },
    '/api/public/bella/website?fields=preview': {
      title: 'Bella',
      preview: { hero: { heading: 'Hello', image: '/media/hero.jpg' } },
    },
  }
  vi.stubGlobal('fetch', async (path: string) => Response.json(answers[path]))
  // A URL object has the hostname, origin and protocol that the bootstrap reads from the location.
  vi.stubGlobal('location', new URL('https://bella.test/'))
  await tenantMetaBootstrap('korvanta.test')
  expect(document.title).toBe('Bella')
  expect(meta('og:title')).toHaveAttribute('content', 'Bella')
  // The platform's tag has to be rewritten in place; a second one would leave both titles in the
  // head.
  expect(document.head.querySelectorAll('[property="og:title"]')).toHaveLength(1)
  // The preview has no subheading, so the description falls back to the heading.
  expect(meta('description')).toHaveAttribute('content', 'Hello')
  expect(meta('og:image')).toHaveAttribute('content', 'https://bella.test/media/hero.jpg')
})

test('a late preview leaves a page alone that has described itself', async () => {
  vi.stubGlobal('fetch', async (path: string) => {
    if (path === '/public/tenant') return Response.json({ ok: true, slug: 'bella' })
    // Renders the screen after the tenant lookup and before the preview's answer, the gap in which
    // the application can overtake the bootstrap.
    render(createElement(SeoHead, { title: 'About — Bella', description: 'Who we are' }))
    return Response.json({ title: 'Bella' })
  })
  vi.stubGlobal('location', new URL('https://bella.test/?page=about'))
  await tenantMetaBootstrap('korvanta.test')
  expect([document.title, meta('description')?.getAttribute('content')]).toEqual(['About — Bella', 'Who we are'])
})
