/*
 * Checks that an address leads to the right player, and to just one.
 */
import { expect, test } from 'vitest'
import { renderSection } from '@/testing/renderSection'

test.each([
  ['https://www.youtube.com/watch?v=abc', 'iframe', 'https://www.youtube.com/embed/abc'],
  ['https://cdn.test/youtube.com/film.mp4', 'video', 'https://cdn.test/youtube.com/film.mp4'],
  [undefined, 'video', null],
])('the video %s plays in the %s', async (url, player, source) => {
  const { section } = await renderSection('video', { url, poster: '/poster.png' })
  expect(section.querySelectorAll('iframe, video')).toHaveLength(1)
  // Reads the attribute itself, so a player without src gives null, while a missing player gives
  // undefined and fails the last case.
  expect(section.querySelector(player)?.getAttribute('src')).toBe(source)
})
