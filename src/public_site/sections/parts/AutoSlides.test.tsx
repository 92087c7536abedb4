/*
 * Checks the slider behaviour of three section types through their rendered text: when they move
 * on, what the pointer does, and what reduced motion leaves possible. Each test renders a section,
 * pushes the faked interval clock forward with `wait` and asks `shown` which of the two texts is
 * visible.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { beforeEach, expect, test, vi } from 'vitest'
import { renderSection } from '@/testing/renderSection'

/**
 * The third quote is empty, and two of the logos have nothing to draw. They must not become
 * slides, or "One" would not follow "Two" directly.
 */
const quotes = ['One', 'Two', ''].map((quote, index) => ({ quote, author: `Author ${index + 1}` }))
const sliders = {
  testimonials: { items: quotes.slice(0, 2) },
  testimonialTiles: { testimonials: quotes, style: 'slider' },
  logoCarousel: { logos: ['One', 'Two', null, { caption: 'neither picture nor label' }] },
}

// Timers other than intervals stay real, so asynchronous rendering can still finish.
beforeEach(() => void vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] }))

const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms))
/**
 * Slides that are not current stay in the document, so finding a text proves nothing. The computed
 * visibility, inherited from the slide's box, decides.
 */
const shown = () => ['One', 'Two'].find((text) => isSeen(screen.getByText(new RegExp(`^“?${text}”?$`))))
const isSeen = (element: HTMLElement) => getComputedStyle(element).visibility !== 'hidden'

// The last three rows cover the limits: 500 is raised to 1500, 0 falls back to 4000 and 60,000 is
// cut to 12,000.
test.each([
  ['testimonials', {}, 6000],
  ['testimonialTiles', { intervalMs: 500 }, 1500],
  ['testimonialTiles', { intervalMs: 0 }, 4000],
  ['logoCarousel', { intervalMs: 60_000 }, 12_000],
] as const)('%s with %j moves on every so many ms', async (type, settings, interval) => {
  await renderSection(type, { ...sliders[type], ...settings })
  await wait(interval - 1)
  expect(shown()).toBe('One')
  await wait(1)
  expect(shown()).toBe('Two')
  await wait(interval)
  expect(shown()).toBe('One')
})

test.each([
  ['testimonials', 'Two'],
  ['logoCarousel', 'One'],
] as const)('under the pointer, %s shows "%s" after a while', async (type, text) => {
  const { section } = await renderSection(type, sliders[type])
  fireEvent.pointerEnter(section.querySelector('[aria-label$=" 1"]')?.parentElement?.parentElement as Element)
  await wait(7000)
  expect(shown()).toBe(text)
})

test('with less motion wanted, only a dot moves the slides', async () => {
  vi.spyOn(window, 'matchMedia').mockReturnValue({
    matches: true,
    addEventListener() {},
    removeEventListener() {},
  } as unknown as MediaQueryList)
  await renderSection('testimonialTiles', sliders.testimonialTiles)
  // Five moves at the 4000 ms fallback would end on "Two", so "One" means that nothing moved.
  await wait(20_000)
  expect(shown()).toBe('One')
  const dots = screen.getAllByRole('button', { name: /^Go to testimonial/ })
  expect(dots).toHaveLength(2)
  fireEvent.click(dots[1] as HTMLElement)
  expect(shown()).toBe('Two')
})
