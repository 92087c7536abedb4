// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { helpSearchCatalog } from './helpArticles'
import { searchHelp } from './helpSearch'
import { articlesFrom } from './siteMap'

const titles = (query: string) => searchHelp(query, helpSearchCatalog).map(({ title }) => title)

test('a search finds words, their synonyms and near misses, the best first', () => {
  // Both articles score 12: two exact words, the built-in path, the title and a keyword. The
  // alphabet then puts "Korvanta" before "Xero".
  expect(titles('xero').slice(0, 2)).toEqual(['Korvanta vs Xero', 'Xero & QuickBooks onboarding guide'])
  // Found through its keyword "seo", which is two edits away from "xero".
  expect(titles('xero')).toContain('Website builder tips')
  expect(titles('qb')).toContain('Xero & QuickBooks onboarding guide')
  expect(titles('domain')[0]).toBe('Custom domain walkthrough')
  // Every plain object inherits a "constructor", so a careless lookup in the synonyms would find a
  // function here and fail to spread it.
  expect(titles('constructor')).toEqual([])
  // An empty text is contained in every title, so blank queries must end before the bonuses.
  expect(titles('  ')).toEqual([])
})

const siteMap = (...addresses: string[]) =>
  `<urlset>${addresses.map((address) => `<url><loc>${address}</loc></url>`).join('')}</urlset>`

test('the site map adds the public pages, and its words win over the built-in ones', () => {
  const articles = articlesFrom(
    siteMap(
      'https://k.test/compare/big-rival',
      'https://k.test/booking/salon',
      'https://k.test/features',
      'https://k.test/client/bookings',
      '/relative',
    ),
  )
  const at = (to: string) => articles.find((article) => article.to === to)
  expect(at('/compare/big-rival')?.title).toBe('Korvanta vs Big Rival')
  expect(at('/booking/salon')).toMatchObject({ title: 'Booking · Salon', keywords: ['booking', 'salon'] })
  expect(at('/features')?.title).toBe('Platform features')
  // The first lies in the signed-in area, and the second is not a full address.
  expect([at('/client/bookings'), at('/relative')]).toEqual([undefined, undefined])
  // Only two paths are new; "/features" replaces its built-in article.
  expect(articles).toHaveLength(helpSearchCatalog.length + 2)
})

test('an answer that is no site map leaves the built-in articles', () => {
  expect(articlesFrom('<!doctype html><title>Korvanta</title><p>Hello')).toHaveLength(helpSearchCatalog.length)
})
