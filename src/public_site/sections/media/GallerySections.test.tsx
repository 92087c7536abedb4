/*
 * Renders the gallery, video gallery, carousel and video story through renderSection and checks
 * what a visitor would meet. The cases cover cropping, lightbox rules, when videos start alone,
 * the moving carousel and the choice between frame and player. Several of them redraw the same
 * section with other settings to check that it follows the change.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderSection } from '@/testing/renderSection'

/**
 * The empty record in the middle has no address, so two pictures remain and b.jpg becomes the
 * second.
 */
const images = [{ url: 'https://cdn.test/a.jpg', alt: 'A room' }, {}, 'https://cdn.test/b.jpg']
const openPicture = () => screen.getByRole('dialog').querySelector('img')?.src

test('a gallery crops its pictures to the shape of the tiles, and shows none from JSON text', async () => {
  const { section, redraw } = await renderSection('gallery', { images, tileAspectRatio: '4/3' })
  // The query string holds the crop: 800 divided by 4/3 is 600.
  const pictures = [...section.querySelectorAll('img')].map(({ src, alt }) => [alt, new URL(src).search])
  expect(pictures).toEqual([
    ['A room', '?auto=format%2Ccompress&fit=crop&w=800&h=600'],
    ['', '?auto=format%2Ccompress&fit=crop&w=800&h=600'],
  ])
  // No lightbox was enabled, so the tiles are plain pictures and not buttons.
  expect(screen.queryByRole('button')).toBeNull()
  redraw({ images: JSON.stringify(images) })
  expect(section.querySelector('img')).toBeNull()
})

test('the lightbox follows its rules', async () => {
  const { user } = await renderSection('gallery', {
    images,
    lightbox: { enabled: true, loop: false, closeOnBackdrop: false },
  })
  await user.click(screen.getByRole('button', { name: 'Enlarge picture 1: A room' }))
  await screen.findByRole('dialog')
  // With loop off, going back from the first picture must not wrap to the last.
  await user.click(screen.getByRole('button', { name: 'Previous' }))
  expect(openPicture()).toContain('a.jpg')
  await user.click(screen.getByRole('button', { name: 'Next' }))
  expect(openPicture()).toContain('b.jpg')
  // A click on the dialog's container counts as a click on the backdrop, which these settings
  // ignore.
  await user.click(document.querySelector('.MuiDialog-container') as Element)
  expect(screen.getByRole('dialog')).toBeInTheDocument()
  // Escape still closes it, as closeOnBackdrop covers the click alone.
  await user.keyboard('{Escape}')
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
})

/**
 * The markup in the caption lets the button name below prove that it is reduced to plain text.
 */
const video = { videoUrl: 'https://cdn.test/a.mp4', poster: 'https://cdn.test/a.jpg', caption: '<b>Film</b>' }

// Columns after the title: the connection reported by the browser, a piece of the media query that
// must fail, and whether the tile plays alone.
test.each([
  ['on a desktop', {}, '', true],
  ['on a phone', {}, 'min-width:600px', false],
  ['when data is to be saved', { saveData: true }, '', false],
  ['on a slow connection', { effectiveType: 'slow-2g' }, '', false],
])('%s, videos of a gallery start by themselves or wait for a click', async (_, connection, unmet, starts) => {
  // The spread copies own properties only, and userAgent is a getter on the prototype, so it is
  // added by hand.
  vi.stubGlobal('navigator', { ...navigator, userAgent: navigator.userAgent, connection })
  // Kept before the spy replaces it, so that the mock can pass other queries on without calling
  // itself.
  const { matchMedia } = window
  vi.spyOn(window, 'matchMedia').mockImplementation((query) =>
    unmet && query.includes(unmet) ? { ...matchMedia(query), matches: false } : matchMedia(query),
  )
  const { section, user } = await renderSection('videoGallery', { videos: [video], lightboxEnabled: true })
  const tile = section.querySelector('video') as HTMLVideoElement
  expect(tile.autoplay).toBe(starts)
  expect(tile.poster).toContain('a.jpg')
  // The tile has been checked by now, so the real navigator can return before the click.
  vi.unstubAllGlobals()
  await user.click(screen.getByRole('button', { name: 'Play video 1: Film' }))
  // The large player starts by itself in all four cases, since the visitor has asked for it.
  expect((await screen.findByRole('dialog')).querySelector('video')).toMatchObject({ controls: true, autoplay: true })
})

test('a carousel shows one picture at a time, from JSON text too', async () => {
  // Just the interval is faked; timeouts stay real for whatever else awaits them.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
  const pictures = ['/a.jpg', '/b.jpg', '/c.jpg']
  const { section, redraw } = await renderSection('galleryCarousel', { images: JSON.stringify(pictures) })
  // Hidden pictures stay in the document, so the test goes by computed visibility and not by
  // presence.
  const shown = () =>
    [...section.querySelectorAll('img')]
      .filter((picture) => getComputedStyle(picture).visibility !== 'hidden')
      .map((picture) => new URL(picture.src).pathname)
  expect(shown()).toEqual(['/a.jpg'])
  // One full period of the carousel's timer.
  await act(() => vi.advanceTimersByTimeAsync(4000))
  expect(shown()).toEqual(['/b.jpg'])
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('Slide 2')
  fireEvent.click(screen.getByRole('button', { name: 'Next slide' }))
  fireEvent.click(screen.getByRole('button', { name: 'Next slide' }))
  // Two clicks lead from index 1 to 2 and then around to 0.
  expect(shown()).toEqual(['/a.jpg'])
  fireEvent.click(screen.getByRole('tab', { name: 'Slide 3' }))
  expect(shown()).toEqual(['/c.jpg'])

  // The step is still 2 here, and one remaining picture must bring it back to 0.
  redraw({ images: pictures.slice(0, 1) })
  expect(shown()).toEqual(['/a.jpg'])
  expect(screen.queryByRole('button')).toBeNull()
  expect(screen.queryByRole('tab')).toBeNull()
})

test('a video story plays a provider’s video in its frame and a file in a player', async () => {
  const { section, redraw } = await renderSection('videoStorySplit', {
    title: 'Our <i>story</i>',
    videoUrl: 'https://www.youtube.com/watch?v=abc',
  })
  expect(screen.getByTitle('Our story')).toHaveAttribute('src', 'https://www.youtube.com/embed/abc')
  // The provider's name stands in the path and not in the host, so this must count as a file.
  redraw({ videoUrl: 'https://cdn.test/youtube.com/a.mp4', poster: '/a.jpg' })
  expect(section.querySelector('iframe')).toBeNull()
  expect(section.querySelector('video')).toMatchObject({ controls: true, poster: expect.stringContaining('/a.jpg') })
})
