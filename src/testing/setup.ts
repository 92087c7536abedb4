import '@testing-library/jest-dom/vitest'
import { cleanup, configure } from '@testing-library/react'
import { afterEach, vi } from 'vitest'
import type { sendWithProgress } from '@/core/http/sendWithProgress'

// A busy machine may take seconds to load a screen's code.
configure({ asyncUtilTimeout: 12_000 })

// Uploads that tell their progress go past `fetch`, where the tests' back end listens.
vi.mock('@/core/http/sendWithProgress', () => ({
  sendWithProgress: ((url, outgoing, onProgress) => {
    onProgress({ loaded: 1, total: 1 })
    return fetch(new Request(url, outgoing))
  }) satisfies typeof sendWithProgress,
}))

// What the pages use of the browser and the test page lacks.
window.scrollTo = () => undefined
Element.prototype.scrollIntoView = () => undefined
globalThis.CSS ??= {} as typeof CSS
CSS.supports ??= () => true
CSS.escape ??= (text) => text
window.matchMedia ??= (query) => {
  // Screens are tested as on a desktop, 1280 pixels wide, unless a test says otherwise.
  const min = Number(query.match(/min-width:\s*([\d.]+)px/)?.[1] ?? 0)
  const max = Number(query.match(/max-width:\s*([\d.]+)px/)?.[1] ?? Number.POSITIVE_INFINITY)
  const matches = /width/.test(query) && min <= 1280 && max >= 1280
  const nothing = () => undefined
  return { matches, media: query, onchange: null, addEventListener: nothing, removeEventListener: nothing } as never
}
class SilentObserver {
  observe() {}
  unobserve() {}
  disconnect() {}
  takeRecords() {
    return []
  }
}
globalThis.ResizeObserver ??= SilentObserver as never
globalThis.IntersectionObserver ??= SilentObserver as never

afterEach(() => {
  cleanup()
  vi.useRealTimers()
  localStorage.clear()
  sessionStorage.clear()
})
