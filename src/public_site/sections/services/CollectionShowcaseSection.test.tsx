/*
 * Checks the showcase section from its stored settings to what a visitor sees: how many tiles fit,
 * how they move, which icon a perk gets and which parts stay away when they have no content. Tiles
 * out of sight are expected to sit inside an inert element, which is how the tests tell them from
 * the shown ones.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderSection } from '@/testing/renderSection'
import { tilesPerView } from '../parts/perView'

const items = ['One', 'Two', 'Three', 'Four'].map((title) => ({ title, link: `/${title}` }))
const shown = () =>
  screen
    .queryAllByRole('heading')
    .filter((heading) => !heading.closest('[inert]'))
    .map(({ textContent }) => textContent)

// With 4 as the upper bound, 9 becomes 4 and 0 becomes 1, a tablet count of 3 comes down to 2
// beside a desktop count of 2, and the phone count stays 1 even when '4' is stored.
test.each([
  [undefined, { xs: 1, sm: 2, md: 3 }],
  [
    { desktop: 2, tablet: 3 },
    { xs: 1, sm: 2, md: 2 },
  ],
  [
    { desktop: 9, tablet: 0, mobile: '4' },
    { xs: 1, sm: 1, md: 4 },
  ],
])('%j shows %j tiles at once', (perView, expected) => {
  expect(tilesPerView(perView, 4)).toEqual(expected)
})

test('tiles come into sight one by one, by themselves or by hand', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
  const { redraw } = await renderSection('collectionShowcase', { items, intervalMs: 100, showDots: true })
  expect(shown()).toEqual(['One', 'Two', 'Three'])
  // The stored 100 ms is raised to the section's minimum of 1500, so nothing moves at 1499 and the
  // first step comes one millisecond later.
  await act(() => vi.advanceTimersByTimeAsync(1499))
  expect(shown()).toEqual(['One', 'Two', 'Three'])
  await act(() => vi.advanceTimersByTimeAsync(1))
  expect(shown()).toEqual(['Two', 'Three', 'Four'])
  // Four tiles, three at a time, give two positions; going on from the second leads back to the
  // first.
  fireEvent.click(screen.getByRole('button', { name: 'Show next' }))
  expect(shown()).toEqual(['One', 'Two', 'Three'])
  fireEvent.click(screen.getByRole('button', { name: 'Go to slide 2' }))

  // The row stands at its second position here. Three tiles all fit, so it has to return to the
  // start and drop its arrows and dots.
  redraw({ items: items.slice(0, 3), showDots: true })
  expect(shown()).toEqual(['One', 'Two', 'Three'])
  expect(screen.queryByRole('button')).toBeNull()
})

test('icons of perks follow the first rule that fits', async () => {
  // 'Fast support' fits two rules and gets the speed icon because that rule comes first. The empty
  // word falls back to the star, and the sixth perk, which has an icon but no text, is left out.
  const icons = ['Free shipping', 'Fast support', 'HELP', '', 'Diamond']
  const { section } = await renderSection('collectionShowcase', {
    perks: [...icons.map((icon) => ({ icon, title: 'Perk' })), { icon: 'fast' }],
  })
  expect([...section.querySelectorAll('svg')].map((icon) => icon.dataset.testid)).toEqual([
    'LocalShippingOutlinedIcon',
    'SpeedIcon',
    'SupportAgentIcon',
    'StarBorderIcon',
    'DiamondOutlinedIcon',
  ])
})

test('a button text alone makes the closing band, and a title alone nothing', async () => {
  const { section, redraw } = await renderSection('collectionShowcase', { ctaButtonText: '<b>Go</b>' })
  expect(section).toHaveTextContent(/^Go$/)
  expect(screen.getByRole('link', { name: 'Go' })).toBeInTheDocument()
  // None of these counts as content: the body has no words, and the item has a link but neither
  // title nor picture.
  redraw({ title: 'Title', copyBody: '<p> </p>', items: [{ link: '/x' }] })
  expect(section).toHaveTextContent(/^$/)
})
