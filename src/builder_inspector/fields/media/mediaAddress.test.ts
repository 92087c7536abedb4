// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { apiBaseUrl } from '@/core/http/apiClient'
import { absoluteMediaAddress, storedMediaSource } from './mediaAddress'

// Blank text stays empty, and an address with a scheme is only trimmed. Leading slashes collapse
// to one, so `//media/a.jpg` does not name a host called `media`.
test.each([
  ['  ', ''],
  [' https://example.com/a b.jpg ', 'https://example.com/a b.jpg'],
  ['media/a.jpg', `${window.location.origin}/media/a.jpg`],
  ['//media/a.jpg', `${window.location.origin}/media/a.jpg`],
  ['/api/website/media/file/1/a.jpg', `${apiBaseUrl}/api/website/media/file/1/a.jpg`],
])('%j is stored as %j', (typed, stored) => {
  expect(absoluteMediaAddress(typed)).toBe(stored)
})

// `javascript:` counts as a scheme, so `safeMediaUrl` gets the text unchanged.
test('a script is never previewed', () => {
  expect(storedMediaSource('javascript:alert(1)')).toBe('')
})
