/*
 * Tests the demo page at three levels: the settings reader on its own, the whole page without
 * settings, and the credentials card with a simulated clock. Only the last test replaces timers
 * and the clipboard.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { CredentialsCard } from './CredentialsCard'
import { readDemoSettings } from './demoSettings'

// Runs even when a test fails halfway, so fake timers cannot leak into a later test and stall its
// waiting.
afterEach(() => void vi.useRealTimers())

test('an account needs all three settings; an address of its own wins over the asset host', () => {
  // The password is a single blank, which is trimmed to nothing. That one gap is enough to drop
  // the whole account.
  const settings = readDemoSettings({
    VITE_DEMO_EMAIL: 'demo@example.com',
    VITE_DEMO_PASSWORD: ' ',
    VITE_DEMO_CODE: '1234',
    VITE_DEMO_ASSET_ORIGIN: 'https://assets.example.com/',
    VITE_DEMO_APK: 'https://example.com/staff.apk',
  })
  expect(settings.account).toBeUndefined()
  // The origin was given with a final slash, so this also proves that the slash is not doubled.
  expect(settings.videos[0]?.src).toBe('https://assets.example.com/assets/videos/manager-demo.mp4')
  expect(settings.appPackage).toBe('https://example.com/staff.apk')
})

test('a build without demo settings invites to nothing that it lacks', async () => {
  // Reads the real environment of the test run, so it holds only while no demo variables are set
  // there.
  await renderApp('/demo')
  expect(await screen.findByRole('heading', { name: 'See the manager dashboard at work' })).toBeVisible()
  // The missing parts are looked for only after the heading has appeared; earlier, an empty page
  // would pass as well.
  expect(screen.queryByText(/Demo credentials|quick start/)).toBeNull()
  expect(document.querySelector('video')).toBeNull()
  expect(screen.queryByText(/Go to login|Try the demo|walkthrough|APK/)).toBeNull()
})

test('"Copied" stays for its full time after the latest copy', async () => {
  vi.useFakeTimers()
  const writeText = vi.fn(async () => undefined)
  vi.stubGlobal('navigator', { clipboard: { writeText } })
  // The async `act` lets the awaited clipboard write finish, so the label has changed by the time
  // this resolves.
  const copy = (label: string) => act(async () => void fireEvent.click(screen.getByLabelText(`Copy ${label}`)))
  const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms))
  render(<CredentialsCard account={{ email: 'demo@example.com', password: 'open sesame', code: '1234' }} />)

  await copy('Email')
  await wait(1000)
  await copy('Password')
  // Now 2400 ms after the first copy but 1400 after the second. A timer left over from the first
  // would have cleared the mark at 1500.
  await wait(1400)
  expect(writeText).toHaveBeenLastCalledWith('open sesame')
  expect(screen.getByLabelText('Copied Password')).toBeInTheDocument()
  await wait(100)
  expect(screen.getByLabelText('Copy Password')).toBeInTheDocument()
})
