// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest'
import { readPosition } from './geolocation'

afterEach(() => {
  // Takes the stubbed `navigator` and `Capacitor` away again, so that one test's device does not
  // leak into the next.
  vi.unstubAllGlobals()
  vi.useRealTimers()
})

test('a browser that never answers is given up after ten seconds', async () => {
  vi.useFakeTimers()
  // The stub has no `permissions`, so that query fails and counts as 'prompt'; the reading then
  // hangs in `getCurrentPosition` until the timer of `readPosition` ends it.
  vi.stubGlobal('navigator', { geolocation: { getCurrentPosition: () => undefined } })
  const reading = readPosition()
  await vi.advanceTimersByTimeAsync(10_000)
  expect(await reading).toEqual({ failure: 'timeout', delayMs: 10_000 })
})

const position = { coords: { latitude: 1, longitude: 2 } }

// Each row holds the state after the request, the plugin's reading and the expected result. The
// last one is granted and still ends as 'unavailable', because of the error's message.
test.each([
  ['granted', async () => position, { position, delayMs: expect.any(Number) }],
  ['prompt-with-rationale', async () => position, { failure: 'prompt' }],
  ['granted', () => Promise.reject(new Error('Location services are not enabled.')), { failure: 'unavailable' }],
])('the native shell asks for permission, and hears %s (%#)', async (location, getCurrentPosition, expected) => {
  const Geolocation = {
    checkPermissions: async () => ({ location: 'prompt' }),
    requestPermissions: async () => ({ location }),
    getCurrentPosition,
  }
  vi.stubGlobal('Capacitor', { isNativePlatform: true, Plugins: { Geolocation } })
  expect(await readPosition()).toEqual(expected)
})
