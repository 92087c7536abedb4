/*
 * Checks the testimonial carousel in windows of a pretended width: how many positions it has, how
 * buttons and keys move between them, and what a single card shows. setWindow must run before the
 * section is drawn, since the width is answered through matchMedia. The dots serve as the measure
 * of both the number of positions and the current one.
 */
import { screen, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderSection } from '@/testing/renderSection'

const reviews = (count: number) => Array.from({ length: count }, (_, index) => ({ text: `Review ${index + 1}` }))
const dots = () => screen.queryAllByRole('button', { name: /^Go to testimonials slide/ })
/**
 * Counted from 1; without a current dot findIndex gives -1 and the result is 0.
 */
const current = () => dots().findIndex((dot) => dot.getAttribute('aria-current') === 'true') + 1

/** A window of this width, in which nothing moves by itself. */
function setWindow(width: number) {
  vi.spyOn(window, 'matchMedia').mockImplementation((query) => {
    // A query without a min-width yields NaN, and NaN <= width is false, so it does not match.
    // Reduced motion always matches, which keeps autoplay from changing the position during a
    // test.
    const matches = /reduced-motion/.test(query) || Number(query.match(/min-width:\s*(\d+)/)?.[1]) <= width
    return { matches, addEventListener() {}, removeEventListener() {} } as unknown as MediaQueryList
  })
}

// Positions are reviews less visible tiles plus one: 5 reviews with 3 in view have 3, and 6 with 5
// in view have 2, as a wish for 9 is cut to 5. In the last row the tablet shows 1, not 4, because
// the desktop shows 1. When all reviews fit there are no dots or arrows.
test.each([
  [1280, 5, undefined, 3],
  [700, 5, undefined, 4],
  [360, 5, undefined, 5],
  [1280, 2, undefined, 0],
  [1280, 6, { desktop: 9 }, 2],
  [700, 5, { desktop: 1, tablet: 4 }, 5],
])('in a window of %i px, %i reviews with %j have %i positions', async (width, count, perView, positions) => {
  setWindow(width)
  await renderSection('testimonialCarousel', { reviews: reviews(count), perView })
  expect(dots()).toHaveLength(positions)
  expect(screen.queryAllByRole('button', { name: /^Show/ })).toHaveLength(positions ? 2 : 0)
})

test('buttons and keys step around, and a shorter list keeps its last position', async () => {
  setWindow(1280)
  const { user, redraw } = await renderSection('testimonialCarousel', { reviews: reviews(5) })
  await user.click(screen.getByRole('button', { name: 'Show previous testimonials' }))
  expect(current()).toBe(3)
  // Four reviews with three in view leave two positions, so the third one falls back to the
  // second.
  redraw({ reviews: reviews(4) })
  expect(current()).toBe(2)
  await user.click(screen.getByRole('button', { name: 'Show next testimonials' }))
  expect(current()).toBe(1)
  // The focus is still on the clicked button, and two tabs lead past the first dot to the second.
  await user.tab()
  await user.tab()
  expect(dots()[1]).toHaveFocus()
  await user.keyboard('{Enter}')
  expect(current()).toBe(2)
})

test.each([
  [{ rating: 3.6, name: 'Ada', source: 'Hair', ago: 'today' }, '4 out of 5 stars', 'Ada', 'Hair • today'],
  [{ rating: 0.4, source: 'Hair' }, '5 out of 5 stars', 'Client', 'Hair'],
  [{ rating: 8, ago: 'today' }, '5 out of 5 stars', 'Client', 'today'],
])('the review %j shows its stars, name and origin', async (review, stars, name, origin) => {
  const { section } = await renderSection('testimonialCarousel', {
    reviews: [
      { ...review, text: 'Good' },
      { name: 'Silent', rating: 5 },
    ],
  })
  expect(within(section).getByRole('img', { name: stars })).toBeVisible()
  for (const text of [name, 'Good', origin]) expect(within(section).getByText(text)).toBeVisible()
  expect(within(section).queryByText('Silent')).toBeNull()
})
