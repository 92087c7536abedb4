/*
 * Renders the logo section with stored settings and checks what a visitor gets in its layouts. The
 * first two tests share one list of logos, which mixes spellings and shapes of entries, so a
 * change to that list affects both.
 */
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderSection } from '@/testing/renderSection'

/**
 * The first entry uses other field names than the layouts read, such as name, price and cta, and
 * keeps its features as JSON text. The second is a bare name, and the third has nothing that would
 * let it stay.
 */
const logos = [
  {
    image: '/tidal.png',
    name: 'Tidal',
    price: '$9',
    features: '["One","Two"]',
    cta: 'Book',
    href: '/book',
    shape: 'CIRCLE',
  },
  'Juniper',
  { description: 'neither picture, label nor caption' },
]

// Three entries make two cards. An unknown or missing variant falls back to the grid, which has no
// element of the card class.
test.each([
  ['cards', '.logo-cloud-card', 2],
  ['CARDS', '.logo-cloud-card', 2],
  ['wall', '.logo-cloud-card', 0],
  [undefined, '.logo-cloud-card', 0],
])('the variant %s shows every logo that has something to show', async (variant, selector, count) => {
  const { section } = await renderSection('logoCloud', { logos, variant })
  expect(section.querySelectorAll(selector)).toHaveLength(count)
  expect(screen.getByRole('img', { name: 'Tidal' })).toBeVisible()
  expect(screen.getByText('Juniper')).toBeVisible()
  expect(screen.queryByText(/neither/)).toBeNull()
})

test('a card tells its offer in order, in the shape of its own', async () => {
  const { section } = await renderSection('logoCloud', {
    logos,
    variant: 'cards',
    imageShape: 'square',
    cardRadius: 'round',
  })
  const [card] = section.querySelectorAll('.logo-cloud-card')
  expect(card).toHaveTextContent('Tidal$9OneTwoBook')
  expect(screen.getByRole('link', { name: 'Book' })).toHaveAttribute('href', '/book')
  // Square and circle are both 224 px wide, so the corner is what proves that the logo's own shape
  // beat the section's.
  expect(screen.getByRole('img')).toHaveStyle({ width: '224px', borderRadius: '50%' })
})

test('badges carry their caption, and a style of their own that cannot leave them', async () => {
  await renderSection('logoCloud', {
    variant: 'badges',
    logos: [{ label: 'Vegan', caption: 'since 2019' }],
    badgeStyle: { fontSize: '30px', color: 'red;}*{--pwned:1' },
  })
  expect(screen.getByText('Vegan')).toHaveStyle({ fontSize: '30px' })
  expect(screen.getByText('since 2019')).toBeVisible()
  // The color value would close its rule and open another one if it were written out as it stands.
  // Styles land in the head, so that is where its trace would be found.
  expect(document.head.textContent).not.toContain('--pwned')
})

test('tabs are links, and stand there without logos too', async () => {
  const tabs = [
    'All',
    { name: 'Local', to: '/local' },
    { href: '/lost' },
    { title: 'Bad', link: 'javascript:alert(1)' },
  ]
  await renderSection('logoCloud', { title: 'Partners', tabs })
  const links = screen.getAllByRole('link').map((link) => [link.textContent, link.getAttribute('href')])
  // The entry without a name is dropped, and a tab with no address or with a script for one leads
  // to '#'.
  expect(links).toEqual([
    ['All', '#'],
    ['Local', '/local'],
    ['Bad', '#'],
  ])
  expect(screen.getByRole('heading', { name: 'Partners' })).toBeVisible()
})
