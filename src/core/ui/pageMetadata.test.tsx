/*
 * Checks what the two components write into the document: `SeoHead` into the head, through
 * mounting, changing and unmounting, and `JsonLd` into a script element. The tests read the real
 * DOM, so they also catch tags that are doubled or left behind.
 */
import { render } from '@testing-library/react'
import { beforeEach, expect, test, vi } from 'vitest'
import { marketingOrigin } from '../hosts/origins'
import { JsonLd } from './JsonLd'
import { SeoHead } from './SeoHead'

/**
 * Finds a tag by either attribute, as Open Graph tags use `property` and the others `name`.
 */
const content = (key: string) =>
  document.head.querySelector(`meta[name="${key}"], meta[property="${key}"]`)?.getAttribute('content')
const canonical = () => document.head.querySelector('link[rel="canonical"]')?.getAttribute('href')

// Starts each test from the same head and address; otherwise the canonical link that one test puts
// back would reach the next. The slashes at the end of both path and query are there for the
// canonical address below.
beforeEach(() => {
  document.head.innerHTML = '<title>Korvanta</title><meta property="og:title" content="Shell">'
  window.history.replaceState(null, '', '/blog/?tag=news/')
})

test('a screen is described while it is shown', () => {
  const og = { image: 'https://acme.test/a.jpg', type: '' }
  const { rerender, unmount } = render(<SeoHead title="Blog" robots="noindex" og={og} meta={{ author: 'Ada' }} />)
  expect(document.title).toBe('Blog')
  // The path loses its closing slash, while the one in the query stays.
  expect(canonical()).toBe('http://localhost:3000/blog?tag=news/')
  // The shell already has an `og:title`, so a second one beside it would fail here.
  expect(document.head.querySelectorAll('meta[property="og:title"]')).toHaveLength(1)
  expect(
    ['og:title', 'og:url', 'og:image', 'og:type', 'twitter:card', 'twitter:image', 'robots', 'author'].map(content),
  ).toEqual(['Blog', canonical(), og.image, undefined, 'summary_large_image', og.image, 'noindex', 'Ada'])
  expect(content('description')).toMatch(/^Korvanta helps service businesses/)

  rerender(<SeoHead title="Post" description="News" canonical="https://acme.test/post" />)
  expect([document.title, content('description'), canonical()]).toEqual(['Post', 'News', 'https://acme.test/post'])
  // Values missing from the new props do not linger: `robots` goes, and the image returns to the
  // default.
  expect([content('robots'), content('og:image')]).toEqual([undefined, `${marketingOrigin}/og/default.jpg`])

  unmount()
  expect(document.title).toBe('Korvanta')
  // The shell's own `og:title` is not put back either, unlike the document title.
  expect(document.head.querySelectorAll('meta, link')).toHaveLength(0)
})

test.each([
  ['https://acme.test/', 'https://acme.test/'],
  ['', undefined],
])('a canonical link to "%s" is %s again afterwards', (before, after) => {
  document.head.insertAdjacentHTML('beforeend', `<link rel="canonical" href="${before}">`)
  render(<SeoHead canonical="https://acme.test/post" />).unmount()
  expect(canonical()).toBe(after)
})

test('structured data cannot end its own element', () => {
  const { container } = render(<JsonLd data={{ name: '</script><b>Acme' }} />)
  const text = container.querySelector('script[type="application/ld+json"]')?.textContent ?? ''
  // Each `<` is written as a JSON escape, so the HTML parser sees no closing tag, yet `JSON.parse`
  // gives the same text back.
  expect(text).toBe('{\n  "name": "\\u003c/script>\\u003cb>Acme"\n}')
  expect(JSON.parse(text)).toEqual({ name: '</script><b>Acme' })
})

test('data that cannot be written is left out with a warning', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  const circle: Record<string, unknown> = {}
  // An object that contains itself makes `JSON.stringify` throw a TypeError.
  circle.self = circle
  const { container, rerender } = render(<JsonLd data={circle} />)
  expect(container).toBeEmptyDOMElement()
  expect(warn).toHaveBeenCalledWith('JsonLd: unable to stringify data', expect.any(TypeError))
  rerender(<JsonLd data="" />)
  expect(container).toBeEmptyDOMElement()
})
