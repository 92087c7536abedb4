/*
 * Checks where a page's style is read from, and what a page that the owner did not write borrows
 * from the others. The table goes through the places in a page's record, and the second block runs
 * the whole choice for services and reviews.
 */
import { describe, expect, test } from 'vitest'
import type { SitePage } from '../shared/siteRecords'
import { extractPageStyle, framedPageStyle } from './framedPageStyle'

const styled = (slug: string, style: object, more: Partial<SitePage> = {}): SitePage => ({
  slug,
  content: { sections: [{ type: 'pageStyle', props: { ...style } }] },
  ...more,
})

// An empty page_style still wins over a filled section, because being set is enough there. An
// empty section counts as nothing, so the search goes on.
test.each<[string, SitePage | null, object | null]>([
  ['no page', null, null],
  ['its own field, also when it is empty', styled('a', { bodyColor: 'red' }, { page_style: {} }), {}],
  ['its first section of that kind', styled('a', { bodyColor: 'red' }), { bodyColor: 'red' }],
  ['its details', { slug: 'a', content: { meta: { pageStyle: { bodyColor: 'red' } } } }, { bodyColor: 'red' }],
  ['nothing', styled('a', {}), null],
])('the style of a page: %s', (_, page, style) => expect(extractPageStyle(page)).toEqual(style))

describe('the look of a page that the owner did not write', () => {
  const home = styled('home', { bodyColor: '#eeeeee', backgroundColor: '#111111' }, { is_homepage: true })
  const treatments = styled('treatments', { btnBg: '#facc15', backgroundColor: '#fff7ed' })

  test('services look like the site’s own services page, with labels that can be read', () => {
    const { background, vars } = framedPageStyle([home, treatments], { services_page_slug: 'Treatments' }, '__services')
    expect(background).toEqual({ backgroundColor: '#fff7ed' })
    expect(vars).toMatchObject({ '--page-btn-bg': '#facc15', '--page-btn-color': '#0f172a' })
  })

  test.each(['services-classic', '__reviews'])('%s without a page of its own takes the home page’s colours', (key) => {
    // The home page lends its text colors but not its #111111 background, which is taken only from
    // a page of the same kind.
    const { background, vars } = framedPageStyle([home], {}, key)
    expect(background).toBeUndefined()
    expect(vars).toMatchObject({ '--page-body-color': '#eeeeee', '--page-card-text': '#eeeeee' })
  })
})
