// Runs before every test file that has a page: empties the page, and adds what screens use of a browser and jsdom lacks.
import '@testing-library/jest-dom/vitest'
import { readFileSync } from 'node:fs'
import { cleanup } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { afterEach, expect, vi } from 'vitest'
import type { sendWithProgress } from '@/core/http/sendWithProgress'
import { openAddress } from './page/address'
import { installFiles } from './page/files'
import { installStyles } from './page/styles'
import { installWaiting } from './page/waiting'
import { forgetSavedFiles, installDownloads } from './savedFiles'
import { DESKTOP_WIDTH, installMatchMedia } from './windowWidth'

// Uploads that tell their progress go past `fetch`, where the tests' back end listens.
vi.mock('@/core/http/sendWithProgress', () => ({
  sendWithProgress: ((url, outgoing, onProgress) => {
    // Progress is told once, as complete, before the request leaves, so a test sees no steps in
    // between.
    onProgress({ loaded: 1, total: 1 })
    return fetch(new Request(url, outgoing))
  }) satisfies typeof sendWithProgress,
}))

/**
 * Never calls back, so whatever waits for a size or for coming into view gets no news.
 */
class SilentObserver {
  observe() {}
  unobserve() {}
  disconnect() {}
  takeRecords() {
    return []
  }
}

/**
 * The test file's own text decides how many style rules are installed. Only words in that file
 * count, not those in a helper that it imports.
 */
const testSource = readFileSync(expect.getState().testPath ?? '', 'utf8')
installStyles(/toHaveStyle|getComputedStyle|styleSheets/.test(testSource) ? 'all' : 'visibility')
// Unmounts what is still mounted before its nodes are taken away below.
cleanup()
for (const element of [document.documentElement, document.head, document.body])
  for (const name of element.getAttributeNames()) element.removeAttribute(name)
document.head.replaceChildren()
document.body.replaceChildren()
openAddress('/')

installWaiting()
installMatchMedia()
installDownloads()
await installFiles()
// Brings `navigator.clipboard`.
userEvent.setup()
/**
 * Read after the setup above, which puts the clipboard there; `afterEach` empties it through this
 * reference.
 */
const { clipboard } = navigator
window.scrollTo = () => undefined
Element.prototype.scrollIntoView = () => undefined
globalThis.CSS ??= {} as typeof CSS
CSS.supports ??= () => true
CSS.escape ??= (text) => text
// Assigned outright, unlike the `CSS` members above, so an observer left by an earlier file does
// not stay.
globalThis.ResizeObserver = SilentObserver as never
globalThis.IntersectionObserver = SilentObserver as never

afterEach(async () => {
  cleanup()
  localStorage.clear()
  sessionStorage.clear()
  // No resize event is sent, and none is needed, as `cleanup` has already unmounted the
  // components.
  window.innerWidth = DESKTOP_WIDTH
  forgetSavedFiles()
  // Writing an empty list leaves nothing for the next test to paste.
  await clipboard.write([])
})
