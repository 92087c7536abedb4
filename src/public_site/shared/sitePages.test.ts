/*
 * Pins the rules by which stored pages become editable ones and by which their menu title, layout,
 * look and section ids are rewritten. Each test hands a plain page object to the helpers and
 * compares what comes back. Several also look at object identity or at the input afterwards,
 * because the helpers return copies rather than change the page they get.
 */
import { expect, test } from 'vitest'
import {
  ensureSectionIds,
  labPageSections,
  normalizePage,
  pageStyleOf,
  withFollowingMenu,
  withLabSectionIds,
  withPageLayout,
  withPageStyleSection,
} from './sitePages'

// The presence of the key `sort_order` decides, not its value: null turns into 0 and `order: 5` is
// never consulted.
test.each([
  [{ order: '3' }, { sort_order: 3 }],
  [{ sort_order: null, order: 5 }, { sort_order: 0 }],
  [
    { show_in_menu: null, published: null, is_homepage: null },
    { show_in_menu: true, published: true, is_homepage: false },
  ],
  [
    { title: 'Team', slug: 'team ' },
    { menu_title: '', slug: 'team' },
  ],
  [{ content: 'x' }, { content: { sections: [] } }],
  [{ layout: 'full' }, { layout: 'full' }],
])('a stored page %o becomes one with %o', (stored, expected) => {
  expect(normalizePage({ ...stored, invented: 1 })).toMatchObject(expected)
  expect(normalizePage({ ...stored, invented: 1 })).not.toHaveProperty('invented')
})

test.each([
  ['follows', { menu_title: 'Kids yoga' }, {}, ''],
  ['is its own', { menu_title: 'Kids' }, {}, 'Kids'],
  ['is new as well', { menu_title: 'Kids yoga' }, { menu_title: 'Young' }, 'Young'],
  ['is the home page’s', { menu_title: 'Kids yoga', is_homepage: true }, {}, 'Kids yoga'],
])('the menu title of a renamed page: %s', (_, fields, edits, menuTitle) => {
  const stored = normalizePage({ title: 'Kids yoga', ...fields })
  expect(withFollowingMenu({ ...stored, title: 'Children', ...edits }, stored).menu_title).toBe(menuTitle)
  // `toBe` compares identity: a page whose title has not changed comes back as the same object.
  expect(withFollowingMenu(stored, stored)).toBe(stored)
})

test('the page’s own layout wins over the copy in its content, and both places then agree', () => {
  const page = { slug: 'a', layout: 'full', content: { meta: { layout: 'boxed', kept: 1 } } }
  expect(withPageLayout(page)).toMatchObject({ layout: 'full', content: { meta: { layout: 'full', kept: 1 } } })
  expect(withPageLayout({ slug: 'a' })).toMatchObject({ layout: 'boxed', content: { meta: { layout: 'boxed' } } })
})

test('a new look takes the old one’s place, or the first', () => {
  const dressed = {
    slug: 'a',
    content: { sections: [{ type: 'hero' }, { id: 'old', type: 'pageStyle', props: { btnRadius: 1 }, sx: { py: 3 } }] },
  }
  const changed = withPageStyleSection(dressed, { btnRadius: 2 })
  // The old section keeps its index, id and `sx`; only `props` is replaced, as a whole.
  expect(labPageSections(changed)[1]).toEqual({ id: 'old', type: 'pageStyle', props: { btnRadius: 2 }, sx: { py: 3 } })
  expect(pageStyleOf(dressed)).toEqual({ btnRadius: 1 })

  const first = withPageStyleSection({ slug: 'a', content: { sections: [{ type: 'hero' }] } }, { btnRadius: 2 })
  // Without a former look the section goes in front, with a fresh id of eight characters.
  expect(labPageSections(first)[0]).toMatchObject({ id: expect.stringMatching(/^[\w-]{8}$/), sx: { py: 0 } })
})

test('sections without an id get one of their own, and the others keep theirs', () => {
  const page = { slug: 'a', content: { sections: [{ id: 'mine', type: 'hero' }, { type: 'faq' }, { type: 'faq' }] } }
  const ids = labPageSections(ensureSectionIds(page)).map(({ id }) => id)
  expect(ids[0]).toBe('mine')
  expect(new Set(ids).size).toBe(3)
  // The 2 is the zero-based index, which keeps the two `faq` sections apart even within one
  // millisecond.
  expect(labPageSections(withLabSectionIds(page))[2]?.id).toMatch(/^faq-2-/)
})
