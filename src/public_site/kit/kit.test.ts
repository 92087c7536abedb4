// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { apiBaseUrl } from '@/core/http/apiClient'
import { buildSettings } from '@/core/settings'
import { hexToRgba, rewriteCtaColors } from './colors'
import { columnCounts } from './columns'
import { parseJsonArray, parseRecords } from './lists'
import { normalizeLogoItem } from './logoItem'
import { buildImageCdnUrl } from './pictures'
import { normalizeSectionMaxWidth } from './sectionWidth'
import { stableStringify } from './stableStringify'
import { toYoutubeEmbedUrl, videoSource } from './videoAddress'

const here = window.location.origin

// A parameter replaces one of the same name where it stands in the address, so fit=x becomes
// fit=max ahead of b=1. An empty string or null for auto or fit keeps that default out. Text that
// begins with neither a slash nor http(s):// is taken as a key, so the javascript text ends up as
// a path under the CDN.
test.each([
  ['photos/a.jpg', { w: 900 }, 'https://cdn.test/photos/a.jpg?auto=format%2Ccompress&fit=crop&w=900'],
  ['//example.test/a.jpg', {}, 'http://example.test/a.jpg?auto=format%2Ccompress&fit=crop'],
  [
    'https://example.test/a?fit=x&b=1',
    { fit: 'max', auto: ['a', 'b'] },
    'https://example.test/a?fit=max&b=1&auto=a%2Cb',
  ],
  ['/pictures/a.svg', { auto: '', fit: null }, `${here}/pictures/a.svg`],
  ['/api/website/media/a.jpg', { auto: '', fit: null }, `${apiBaseUrl}/api/website/media/a.jpg`],
  ['javascript:alert(1)', { auto: '', fit: null }, 'https://cdn.test/javascript:alert(1)'],
  ['', {}, ''],
  [null, {}, ''],
])('the picture %j with %j comes from %j', (picture, params, url) => {
  const { imageCdnUrl } = buildSettings
  // The slash at the end must not be doubled when a key is joined on. The settings object is
  // shared, hence the old value is put back afterwards.
  buildSettings.imageCdnUrl = 'https://cdn.test/'
  expect(buildImageCdnUrl(picture, params)).toBe(url)
  buildSettings.imageCdnUrl = imageCdnUrl
})

const player = (id: string) => `https://www.youtube.com/embed/${id}`

// The second column is the result of toYoutubeEmbedUrl alone. A shorts link has no v= part, so it
// passes that step unchanged and only videoSource turns it into /embed/. The host is matched from
// the start of the text, so youtube.com in the path of another host changes nothing.
test.each([
  [' https://www.youtube.com/watch?t=1&v=abc&x=1 ', player('abc'), { frame: player('abc') }],
  ['youtu.be/abc?t=1', player('abc'), { frame: player('abc') }],
  [player('abc'), player('abc'), { frame: player('abc') }],
  ['https://youtube.com/shorts/abc', 'https://youtube.com/shorts/abc', { frame: 'https://youtube.com/embed/abc' }],
  ['https://vimeo.com/123/k1', 'https://vimeo.com/123/k1', { frame: 'https://player.vimeo.com/video/123?h=k1' }],
  ['https://example.test/a.mp4?v=2', 'https://example.test/a.mp4?v=2', { file: 'https://example.test/a.mp4?v=2' }],
  ['https://evil.test/youtube.com/', 'https://evil.test/youtube.com/', { file: 'https://evil.test/youtube.com/' }],
  ['javascript:alert("https://youtu.be/a")', 'javascript:alert("https://youtu.be/a")', { file: '' }],
  [undefined, '', { file: '' }],
])('the video %j is embedded as %j and shown from %j', (address, embedded, source) => {
  expect(toYoutubeEmbedUrl(address)).toBe(embedded)
  expect(videoSource(address)).toEqual(source)
})

// Short colours have each digit doubled: #abc is aa, bb, cc, thus 170, 187, 204. Opacity is held
// between 0 and 1, and one that is not a number counts as 1.
test.each([
  ['#abc', 2, 'rgba(170, 187, 204, 1)'],
  [' 0A0b0C ', -1, 'rgba(10, 11, 12, 0)'],
  ['#000', 'half', 'rgba(0, 0, 0, 1)'],
  ['red', 0.5, 'red'],
  ['', 0.5, undefined],
])('%j at %j is %j', (color, alpha, rgba) => {
  expect(hexToRgba(color, alpha)).toBe(rgba)
})

test('buttons in style overrides take the colours of buttons', () => {
  const heading = 'var(--page-heading-color, #000)'
  const styles = {
    color: heading,
    '& .zig-cta': { color: heading, border: `1px solid ${heading}`, '&:hover': [{ color: heading }, 7] },
  }
  // Only styles below .zig-cta change. The same heading variable turns into the button's text
  // colour under color, but into its ground colour inside border.
  expect(rewriteCtaColors(styles)).toEqual({
    color: heading,
    '& .zig-cta': {
      color: 'var(--page-btn-color, #fff)',
      border: '1px solid var(--page-btn-bg, var(--korv-primary))',
      '&:hover': [{ color: 'var(--page-btn-color, #fff)' }, 7],
    },
  })
})

test('lists are read from what is stored', () => {
  const list = [{ a: 1 }, null, 'b', [2]]
  expect(parseJsonArray(list)).toBe(list)
  expect(parseRecords(JSON.stringify(list))).toEqual([{ a: 1 }])
  expect([{}, '{}', '[', 7, null].map(parseJsonArray)).toEqual([[], [], [], [], []])
})

test('a logo is read whatever its fields are called', () => {
  expect(normalizeLogoItem('Acme')).toEqual({ label: 'Acme', src: null })
  // An empty label counts as given and hides name, whereas an empty src is passed over for image.
  expect(
    normalizeLogoItem({ label: '', name: 'Acme', src: '', image: 'a.png', featured: 1, features: '["x"]' }),
  ).toMatchObject({
    label: '',
    src: 'a.png',
    caption: '',
    highlight: true,
    features: ['x'],
  })
  expect([null, 7, ['a']].map(normalizeLogoItem)).toEqual([null, null, null])
})

test('widths, columns and cache keys', () => {
  // LG gives lg only as the fallback for unknown values; case is not ignored.
  expect(['sm', 'LG', 'full', false, true, undefined].map(normalizeSectionMaxWidth)).toEqual([
    'sm',
    'lg',
    false,
    false,
    'lg',
    'lg',
  ])
  expect(columnCounts({})).toEqual({ xs: 1, sm: 2, md: 3 })
  // Defaults fill in only for missing settings, so an md of 0 takes the 2 of sm, not 3.
  expect(columnCounts({ columnsXs: 0, columnsSm: '2', columnsMd: 0 })).toEqual({ xs: 1, sm: 2, md: 2 })
  expect(stableStringify({ b: 1, a: [true, null, 'x'], c: new Date() })).toBe('{a:[true,,x],b:1,c:}')
})
