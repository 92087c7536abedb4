// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { apiBaseUrl } from '@/core/http/apiClient'
import { siteAddress } from '../shared/siteAddress'
import { siteFavicon } from '../shared/siteBrand'
import { pageMetadata } from './pageMetadata'

/**
 * A path without a host, so that the base address put before it shows in the results.
 */
const picture = '/api/website/media/file/1/picture.png'
const site = { post: null, siteTitle: 'Acme', logo: '', address: siteAddress('acme'), origin: 'https://korv.test' }

test('pictures of the media library are named where they lie, for browser tabs and shared links', () => {
  const { head } = pageMetadata({ ...site, page: null, seo: { ogImage: picture }, sections: [] })
  expect([head.og.image, siteFavicon({ favicon_url: picture }, '')]).toEqual(Array(2).fill(`${apiBaseUrl}${picture}`))
})

test('a built-in screen is described by what its owner wrote on the page', () => {
  const page = {
    slug: 'services-classic',
    content: { sections: [{ type: 'hero', props: { subheading: 'Cuts & more' } }] },
  }
  // The sections handed over are empty, so the words come from the page's own content; the plain &
  // must come through unchanged.
  expect(pageMetadata({ ...site, page, seo: {}, sections: [] }).head.description).toBe('Cuts & more')
})

test('the site’s own titles are those of its home page alone', () => {
  const seo = { metaTitle: 'Hair in Toronto', ogTitle: 'Come in' }
  const titles = (page: { slug: string; title?: string; is_homepage?: boolean }) => {
    const { head } = pageMetadata({ ...site, page, seo, sections: [] })
    return [head.title, head.og.title]
  }
  // On the home page metaTitle goes before the page's own title, so "Start — Acme" does not
  // appear.
  expect(titles({ slug: 'start', title: 'Start', is_homepage: true })).toEqual(['Hair in Toronto', 'Come in'])
  // An inner page with a title is named after it, and the shared title follows because ogTitle is
  // held back there.
  expect(titles({ slug: 'team', title: 'Team' })).toEqual(Array(2).fill('Team — Acme'))
  // Without a title there is nothing to put before "— Acme", so metaTitle serves as the fallback
  // for both.
  expect(titles({ slug: 'team' })).toEqual(Array(2).fill('Hair in Toronto'))
})

test('a page without keywords or a picture of its own takes the site’s, and the hero before the logo', () => {
  const described = { ...site, logo: 'https://a.test/logo.png', heroImage: 'https://a.test/hero.jpg', sections: [] }
  const head = (seo_keywords: string) =>
    pageMetadata({ ...described, page: { slug: 'team', seo_keywords }, seo: { metaKeywords: 'hair' } }).head
  // An empty string counts as missing: '' gives the site's "hair", while "stylists" stands.
  expect([head('').meta.keywords, head('stylists').meta.keywords]).toEqual(['hair', 'stylists'])
  expect(head('').og.image).toBe('https://a.test/hero.jpg')
})
