/*
 * Checks the opening banners at two levels. Picture placement and text colors are tested as plain
 * functions, while the veil and the carousel are rendered through renderSection and read from the
 * document. The carousel tests replace the interval functions, so slides move when wait advances
 * the clock.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderSection } from '@/testing/renderSection'
import { bannerColors } from './bannerColors'
import { picturePosition } from './bannerPlacement'

// A percent replaces the height in the words and keeps a side: 'Left' with 150 is lowercased and
// clamped to 'left 100%', while 'bottom' with '25' names no side and becomes 'center 25%'. An
// empty percent leaves the position as stored.
test.each([
  [undefined, undefined, undefined],
  ['top', '', 'top'],
  ['Left', 150, 'left 100%'],
  ['bottom', '25', 'center 25%'],
  ['right', -3, 'right 0%'],
])('a picture placed at %j and %j percent is at "%s"', (position, percent, expected) => {
  expect(picturePosition(position, percent)).toBe(expected)
})

// An overlay of 0 must stay 0 and not become the usual 0.35, and 7 ends up fully opaque.
// Brightness 0 would black out the picture, so no filter is expected.
test.each([
  [{}, 'rgba(0, 0, 0, 0.35)'],
  [{ overlay: 0, overlayColor: '#abc' }, 'rgba(170, 187, 204, 0)'],
  [{ overlay: 7, overlayColor: 'red' }, 'rgb(255, 0, 0)'],
])('a hero with %j has a veil of %s over its picture', async (settings, veil) => {
  const { section } = await renderSection('hero', { image: '/a.jpg', brightness: 0, heading: 'Hello', ...settings })
  const picture = section.querySelector('img') as HTMLElement
  // With no film stored, the veil directly follows the picture.
  expect(getComputedStyle(picture.nextElementSibling as Element).background).toBe(veil)
  expect(getComputedStyle(picture).filter).toBe('none')
})

const cream = { headingColor: '#f5efe3', bodyColor: 'rgba(245,239,227,0.8)', backgroundColor: '#111113' }
const brown = { headingColor: '#4f3422', bodyColor: 'rgba(79,52,34,0.76)', backgroundColor: '#fffaf2' }
/**
 * The gradient's first color has opacity 0.85 and the second 0, so the first decides the ground.
 * Over the middle tone the red channel goes from 128 to about 172 under the veil and to about 243
 * under the gradient.
 */
const paleVeil = {
  overlayColor: '#fffaf4',
  overlayGradient: 'linear-gradient(90deg, rgba(255,250,244,0.85), #fffaf400)',
}
// An ink of undefined means that bannerColors returned no colors and the page's own stay. Black at
// 0.35 over #808080 gives a gray of about 83, on which cream can be read and brown cannot. A var()
// reference cannot be measured and so counts as readable.
test.each([
  ['light texts under a pale veil', cream, paleVeil, true, '#0f172a'],
  ['light texts under a dark veil', cream, {}, true, undefined],
  ['dark texts under a pale veil', brown, paleVeil, true, undefined],
  ['dark texts under a dark veil', brown, {}, true, '#ffffff'],
  ['light texts on the dark page itself', cream, {}, false, undefined],
  ['colors that only the browser knows', { headingColor: 'var(--x)' }, paleVeil, true, undefined],
])('%s stay readable', (_, style, veils, hasPicture, ink) => {
  expect(bannerColors(style, veils, hasPicture)['--page-hero-heading-color']).toBe(ink)
})

const slides = ['One', 'Two', 'Three'].map((heading) => ({ heading, ctaText: `Go to ${heading}`, ctaLink: '/x' }))
/**
 * Role queries skip hidden elements, so the mounted texts of the other slides do not appear here.
 */
const shown = () => screen.getAllByRole('heading').map((heading) => heading.textContent)
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms))

test('slides move on at their own pace, whichever was chosen by hand, and no faster than every second', async () => {
  // Timers other than intervals stay real.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
  await renderSection('heroCarousel', { slides: JSON.stringify(slides), intervalMs: 200 })
  await wait(999)
  expect(shown()).toEqual(['One'])
  fireEvent.click(screen.getByRole('button', { name: 'Go to slide 3' }))
  expect(shown()).toEqual(['Three'])
  // The links of hidden slides must be out of reach as well, not just out of sight.
  expect(screen.getAllByRole('link').map((link) => link.textContent)).toEqual(['Go to Three'])
  // This millisecond completes the first second, which shows that the click at 999 ms did not
  // restart the timer.
  await wait(1)
  expect(shown()).toEqual(['One'])
})

test('slides that stand still can be chosen, and a shortened list still shows one', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
  const { redraw } = await renderSection('heroCarousel', { slides, autoplay: false })
  await wait(60_000)
  expect(shown()).toEqual(['One'])
  fireEvent.click(screen.getByRole('button', { name: 'Go to slide 2' }))
  expect(shown()).toEqual(['Two'])
  // The counter still holds 1 after the list shrinks to one slide, and 1 % 1 = 0 brings back the
  // first.
  redraw({ slides: slides.slice(0, 1), autoplay: false })
  expect(shown()).toEqual(['One'])
  expect(screen.queryByRole('button')).toBeNull()
})
