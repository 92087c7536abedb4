/*
 * Checks the draft's rules by calling functions directly, without rendering or requests: undo
 * history, sections, pages, site addresses and footer links. The tables list inputs beside the
 * expected results. Where a call must change nothing, `toBe` demands the very same object, since
 * equal content alone would not show that.
 */
import { describe, expect, test } from 'vitest'
import { defaultLegalLinks } from '@/public_site/shared/siteChrome'
import { labPageSections } from '@/public_site/shared/sitePages'
import type { SiteSection } from '@/public_site/shared/siteRecords'
import { draggedSpacing } from '../canvas/spacingDrag'
import { withLabPreset } from '../lab/withLabPreset'
import { canonicalPreviewUrl, liveSiteUrl } from '../state/siteAddresses'
import { chromeOf, withoutFooterItem } from './chrome'
import { recorded, redone, startHistory, undone } from './history'
import { copyOfPage, firstPageToOpen, readyPage } from './pageChanges'
import { copyOfSection, mergingProps, withChangedSection, withMovedSection } from './sectionChanges'
import { keyOf, sectionOf } from './sectionKeys'

describe('the history', () => {
  // The 101 changes push 0 to 100 into the past, and the limit drops the 0. The hundredth undo
  // reaches 1; the last one finds an empty past and returns the history as it is.
  test('keeps the last 100 steps', () => {
    let history = startHistory(0)
    for (let step = 1; step <= 101; step++) history = recorded(history, step)
    for (let step = 1; step <= 101; step++) history = undone(history)
    expect(history.present).toBe(1)
  })

  // After the undo, `{ a: 1 }` is present and `{ a: 2 }` waits in the future. An equal value in a
  // new object must not count as a change.
  test('loses its redo steps to a change, but not to a write that changes nothing', () => {
    const history = undone(recorded(startHistory({ a: 1 }), { a: 2 }))
    expect(redone(recorded(history, { a: 1 })).present).toEqual({ a: 2 })
    expect(recorded(history, { a: 3 }).future).toEqual([])
  })

  // Value 2 carries the same symbol as 1 and replaces it without a step of its own. Value 3 has
  // another symbol, so 2 is pushed and 1 is never stored.
  test('takes one drag as one step', () => {
    const [first, second] = [Symbol(), Symbol()]
    expect(recorded(recorded(recorded(startHistory(0), 1, first), 2, first), 3, second).past).toEqual([0, 2])
  })
})

describe('sections', () => {
  const look = { id: 'look', type: 'pageStyle', props: { btnRadius: 1 } }
  const hero = { id: 'hero', type: 'hero' }
  const faq = { id: 'faq', type: 'faq' }
  // Keys belong to section objects, not to ids. The tests can call `keyOf(hero)` because the page
  // still holds the objects it was built from.
  const page = readyPage({ content: { sections: [hero, look, faq], meta: { sectionSpacing: 3 } } })

  test('move past the hidden page style, and not past the ends', () => {
    expect(labPageSections(withMovedSection(page, keyOf(faq), 'up'))).toEqual([faq, look, hero])
    // `faq` is the last visible section and has no neighbor below.
    expect(withMovedSection(page, keyOf(faq), 'down')).toBe(page)
  })

  test('are found again after their id was changed', () => {
    const renamed = withChangedSection(page, keyOf(faq), (section) => ({ ...section, id: 'questions' }))
    expect(sectionOf(renamed, keyOf(faq))?.id).toBe('questions')
  })

  // Expecting `sectionSpacing` as well shows that the new look is merged into the meta and does
  // not replace it.
  test('a change of the page style section reaches its two copies and no other section', () => {
    const changed = withChangedSection(page, keyOf(look), mergingProps({ btnRadius: 9 }))
    expect(changed.content).toMatchObject({
      style: { btnRadius: 9 },
      meta: { pageStyle: { btnRadius: 9 }, sectionSpacing: 3 },
    })
    // The old key must still lead to the page style section after `withPageStyle` has processed
    // the page.
    expect(sectionOf(changed, keyOf(look))?.props).toEqual({ btnRadius: 9 })
    expect(labPageSections(changed)[0]).toBe(hero)
  })

  // A data source object keeps `url` and `pick` and loses its cache; a string is no record and
  // passes through whole.
  test.each([
    [
      { url: '/a', pick: 'items', cache: 1 },
      { url: '/a', pick: 'items' },
    ],
    ['{"url":"/a","cache":1}', '{"url":"/a","cache":1}'],
  ])('a copy of one with the data source %j', (dataSource, copied) => {
    const section = { id: 'a', type: 'faq', runtime: 1, props: { anchor: 'top', dataSource } } as SiteSection
    expect(copyOfSection(section)).toEqual({
      id: expect.stringMatching(/.{4}/),
      type: 'faq',
      props: { dataSource: copied },
    })
  })

  // This hero has no props, so each drag starts from the value used for an unset one. The last row
  // shows that a gutter stops at 0.
  test.each([
    ['spaceAbove', { x: 0, y: 100 }, 13],
    ['spaceBelow', { x: 0, y: 400 }, 40],
    ['gutterX', { x: 10, y: 0 }, 29],
    ['gutterX', { x: -60, y: 0 }, 0],
  ] as const)('a hero’s %s dragged by %j is %i', (prop, moved, value) => {
    expect(draggedSpacing(hero, prop, moved)).toBe(value)
  })

  // Only the hero's key is passed, so the other two sections must keep their props. The page's own
  // spacing of 3 gives way to 6 in each row.
  test.each([
    [{ density: 'compact' }, 12, undefined],
    [{ density: 'comfortable', defaultGutterX: 30 }, 30, undefined],
    [{ gutterX: 20, density: 'comfortable', heroHeight: '80', safeTop: false }, 20, { gutterX: 20, safeTop: false }],
  ])('the lab preset %j', (preset, defaultGutterX, heroProps) => {
    const tuned = withLabPreset({ ...page, layout: 'full' }, preset as never, [keyOf(hero)])
    expect(tuned.content.meta).toEqual({ layout: 'full', sectionSpacing: 6, defaultGutterX })
    expect(labPageSections(tuned).map(({ props }) => props)).toEqual([heroProps, look.props, undefined])
  })
})

describe('pages', () => {
  // The used slug differs from the first candidate only in case and still counts as taken, hence
  // the `-2`. With neither slug nor title, the word "page" steps in.
  test.each([
    [
      { slug: 'team', is_homepage: true },
      { slug: 'duplicatedteam-2', title: 'Duplicated team', is_homepage: false, published: false },
    ],
    [
      { slug: 'Spring Sale!', seo_title: 'Sale' },
      { slug: 'duplicatedspring-sale', seo_title: 'Duplicated Sale', og_title: '' },
    ],
    [{ canonical_path: '/x' }, { slug: 'duplicatedpage', menu_title: '', canonical_path: '' }],
  ])('the copy of %j', (source, copy) => {
    expect(copyOfPage(readyPage(source), ['DuplicatedTeam'])).toMatchObject(copy)
  })

  // The slug is compared in lower case, and this rule comes before the one for `sort_order`.
  test('without a homepage, the one called home opens first', () => {
    expect(firstPageToOpen([{ slug: 'a' }, { slug: 'HOME', sort_order: 2 }].map(readyPage))?.slug).toBe('HOME')
  })

  test.each([
    [{ canonical_path: '/contact' }, 'https://a.test/', 'https://a.test/contact'],
    [{ canonical_path: 'contact' }, 'https://a.test', 'https://a.test/contact'],
    [{ canonical_path: 'https://b.test/x' }, 'https://a.test', 'https://b.test/x'],
    [{ slug: 'our team' }, 'https://a.test?site=a', 'https://a.test?site=a&page=our%20team'],
    [{ slug: 'Home' }, 'https://a.test', 'https://a.test'],
    [{ slug: 'team' }, '', ''],
  ])('%j under "%s" is listed as "%s"', (page, base, address) => {
    expect(canonicalPreviewUrl(readyPage(page), base)).toBe(address)
  })

  // The custom domain is used once it is verified; until then the address is the app's origin with
  // the company slug.
  test.each([
    ['pending_dns', 'https://app.test/acme'],
    ['verified', 'https://acme.test'],
  ])('with a domain that is %s, the live site opens at %s', (domain_status, address) => {
    const settings = { custom_domain: 'acme.test', domain_status }
    expect(liveSiteUrl({ settings, companySlug: 'acme' }, 1, 'https://app.test')).toBe(address)
  })
})

// Empty settings carry no links of their own, so the removal has to start from the fallback list.
// Starting from the empty list, there would be nothing to remove.
test('removing one of a footer’s fallback links stores the others', () => {
  const { footer } = withoutFooterItem(chromeOf({}), { type: 'legal', index: 1 })
  expect(footer.legal_links).toEqual(defaultLegalLinks().toSpliced(1, 1))
})
