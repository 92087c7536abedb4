// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { detectVideoProvider, videoEmbedUrl, youtubeThumbnailUrl } from './videoLinks'

// The expected addresses are those of the providers' own players, so the setting is fixed here and
// does not depend on the machine's environment.
beforeEach(() => void vi.stubEnv('VITE_VIDEO_PLAYERS', 'provider'))
afterEach(() => void vi.unstubAllEnvs())

/**
 * The one player address that the short, mobile and "shorts" forms of the link must all lead to.
 */
const YOUTUBE = 'https://www.youtube.com/embed/a-B_1'

// A row without a third entry expects its link back unchanged. That holds for "../../redirect",
// whose dots and slashes are not allowed in a video id: the host is still recognised as YouTube,
// but no player address is built. Lookalike hosts must not pass for the provider whose name they
// contain.
test.each<[link: string, provider: string, embedded?: string]>([
  ['https://youtu.be/a-B_1?t=3', 'YouTube', YOUTUBE],
  ['https://m.youtube.com/watch?v=a-B_1', 'YouTube', YOUTUBE],
  ['https://www.youtube.com/shorts/a-B_1', 'YouTube', YOUTUBE],
  ['https://www.youtube.com/watch?v=../../redirect', 'YouTube'],
  ['https://youtu.be/', 'YouTube'],
  ['https://vimeo.com/channels/7/123/ab12cd?from=youtube.com', 'Vimeo', 'https://player.vimeo.com/video/123?h=ab12cd'],
  ['https://vimeo.com/123/about', 'Vimeo', 'https://player.vimeo.com/video/123'],
  ['https://player.vimeo.com/video/123?badge=0&h=12ab', 'Vimeo', 'https://player.vimeo.com/video/123?h=12ab'],
  ['https://www.loom.com/share/x', 'Loom', 'https://www.loom.com/embed/x'],
  ['https://drive.google.com/file/d/x/view', 'Drive', 'https://drive.google.com/file/d/x/preview'],
  ['https://www.youtube.com.evil.test/watch?v=a-B_1', 'youtube.com.evil.test'],
  ['https://notvimeo.com/123', 'notvimeo.com'],
  ['no address', ''],
])('%s is on "%s"', (link, provider, embedded = link) => {
  expect([detectVideoProvider(link), videoEmbedUrl(link)]).toEqual([provider, embedded])
  // A still image is expected exactly where a YouTube id was found; other providers, and YouTube
  // links without a usable id, give an empty text.
  expect(youtubeThumbnailUrl(link)).toBe(embedded === YOUTUBE ? 'https://img.youtube.com/vi/a-B_1/hqdefault.jpg' : '')
})
