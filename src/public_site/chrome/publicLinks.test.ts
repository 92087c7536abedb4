import { expect, test } from 'vitest'
import { resolvePublicHref, rewriteLinksDeep } from './publicLinks'

test.each([
  ['/?page=services', '/acme?page=services-classic', '/?page=services'],
  ['?page=about', '/acme?page=about', '/?page=about'],
  ['/?page=Home', '/acme', '/'],
  ['/?page=', '/acme', '/'],
  ['/reviews/', '/acme?page=reviews', '/reviews'],
  ['/reviews/7', '/acme?page=reviews', '/reviews'],
  ['review', '/acme?page=reviews', '/reviews'],
  ['/reviewers', '/acme?page=reviewers', '/?page=reviewers'],
  ['/book/3', '/acme/book/3', '/book/3'],
  ['services', '/acme/services', '/services'],
  ['/book?service=3', '/acme/book?service=3', '/book?service=3'],
  ['/products/8', '/acme/products/8', '/products/8'],
  ['/products', '/acme?page=products', '/?page=products'],
  ['/booking', '/acme?page=booking', '/?page=booking'],
  ['about', '/acme?page=about', '/?page=about'],
  ['/contact?topic=hair', '/acme?page=contact&topic=hair', '/?page=contact&topic=hair'],
  ['/home', '/acme?page=home', '/'],
  ['/', '/acme?page=', '/'],
  ['#team', '#team', '#team'],
  ['HTTPS://example.test/', 'HTTPS://example.test/', 'HTTPS://example.test/'],
  ['//example.test', '//example.test', '//example.test'],
  ['tel:123', 'tel:123', 'tel:123'],
  ['', '', ''],
  [7, 7, 7],
  [undefined, undefined, undefined],
])('%j leads to %j, and to %j on a custom domain', (link, withSlug, onDomain) => {
  const pages = [{ slug: 'home' }, { slug: 'about' }]
  expect(resolvePublicHref(' acme ', link, pages)).toBe(withSlug)
  expect(resolvePublicHref('', link, pages)).toBe(onDomain)
})

test('without a page of that name, "/home" is a page like any other', () => {
  expect(resolvePublicHref('', '/home')).toBe('/?page=home')
})

test('every link of a section is mapped, at any depth, and nothing else', () => {
  const settings = {
    title: 'link',
    buttonLink: 'a',
    link: 7,
    items: [{ href: 'b', CTALINK: 'c', url: 'd', deeper: { link: 'e' } }, null, 'f'],
    plans: '[{"ctaLink":"g"}]',
    note: '[not a list]',
    linkedin: 'h',
    deep: '<a href="/r/">r</a> <a href="/services/1">s</a> <a href="/media/t.pdf">t</a>',
    body: '<p><a rel="x" href="i">i</a> <a href="/j">j</a> <a href="/{{slug}}">k</a> <a href="?page=l&amp;m=1">l</a> <a href="/">n</a> <a href="/o#p">o</a> <a href="/?page=q">q</a></p>',
  }
  const before = structuredClone(settings)
  expect(rewriteLinksDeep(settings, (link) => `>${link}`)).toEqual({
    title: 'link',
    buttonLink: '>a',
    link: 7,
    items: [{ href: '>b', CTALINK: '>c', url: 'd', deeper: { link: '>e' } }, null, 'f'],
    plans: '[{"ctaLink":">g"}]',
    note: '[not a list]',
    linkedin: '>h',
    deep: '<a href=">/r/">r</a> <a href=">/services/1">s</a> <a href="/media/t.pdf">t</a>',
    body: '<p><a rel="x" href=">i">i</a> <a href=">/j">j</a> <a href="/{{slug}}">k</a> <a href="?page=l&amp;m=1">l</a> <a href=">/">n</a> <a href=">/o#p">o</a> <a href=">/?page=q">q</a></p>',
  })
  expect(settings).toEqual(before)
  expect(rewriteLinksDeep(null, String)).toBeNull()
})
