// @vitest-environment jsdom
import { expect, test, vi } from 'vitest'
import { appOrigin, linkOrigin } from './origins'

test("a link that is sent on never names the native shell's own address", () => {
  vi.stubGlobal('location', { origin: 'https://bella.example', protocol: 'https:' })
  expect(linkOrigin()).toBe('https://bella.example')
  // The location stays as it was, so the shell alone moves the answer from the page's origin to
  // `appOrigin`.
  vi.stubGlobal('Capacitor', { isNativePlatform: () => true })
  expect(linkOrigin()).toBe(appOrigin)
})
