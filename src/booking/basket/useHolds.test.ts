// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react'
import { useEffect } from 'react'
import { beforeEach, expect, test, vi } from 'vitest'
import { recordRequests } from '@/testing/recordRequests'
import { productLine, serviceLine } from '../checkout/testLines'
import type { CartLine } from './cartLine'
import { persistCart, readCart } from './cartStore'
import { useHolds } from './useHolds'

/**
 * Backdates the start of the hold: with the ten minutes used below, 598 seconds leave 2 and 900
 * leave none.
 */
const heldFor = (seconds: number, id = 'held') =>
  serviceLine({ id, hold_started_at: new Date(Date.now() - seconds * 1000).toISOString() })

// The clock is faked before any line is built, so `heldFor` and the hook count from the same
// moment and the remaining times come out exact.
beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-03-02T15:00:00Z') })
  sessionStorage.setItem('checkout_pending_checkout_id', '8')
})

/**
 * The basket is stored before the hook renders, because the hook reads its lines from there.
 * `isPaused` travels as a prop so that a rerender can change it.
 */
function holds(lines: CartLine[], isPaused = false) {
  persistCart('acme', lines)
  const requests = recordRequests(() => ({ status: 200, data: { released: true } }))
  const onExpired = vi.fn()
  const hook = renderHook((props) => useHolds('acme', 10, { ...props, onExpired }), { initialProps: { isPaused } })
  const wait = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1000))
  return { ...hook, requests, onExpired, wait }
}
const ids = () => readCart('acme').map(({ id }) => id)

// The holds have 2 and 5 seconds left. After the first runs out a service line remains, so nothing
// is released; after the second the basket is empty and one request goes out.
test('a time leaves the basket when its hold runs out, and the last one frees the started checkout', async () => {
  const { result, requests, onExpired, wait } = holds([heldFor(598), heldFor(595, 'later')])
  expect(result.current.overall).toBe(2000)
  await wait(2)
  expect([ids(), onExpired.mock.calls.length, requests.length]).toEqual([['later'], 1, 0])
  await wait(3)
  expect([ids(), onExpired.mock.calls.length, requests.length]).toEqual([[], 2, 1])
  expect(result.current.overall).toBeNull()
})

// This effect is declared before those of the hook, so it runs first. The render saw a hold of 900
// seconds as expired, but `drop` reads the basket again and finds the same id freshly held.
test('a time that is chosen again after its hold ran out stays', () => {
  persistCart('acme', [heldFor(900)])
  const onExpired = vi.fn()
  renderHook(() => {
    useEffect(() => persistCart('acme', [heldFor(0)]), [])
    return useHolds('acme', 10, { onExpired })
  })
  expect([ids(), onExpired.mock.calls.length]).toEqual([['held'], 0])
})

// The 2 seconds left pass during the pause without effect. Resuming ticks at once, so the line
// goes without another second of waiting.
test('no hold runs out while the basket is being submitted', async () => {
  const { rerender, onExpired, wait } = holds([heldFor(598)], true)
  await wait(60)
  expect([ids(), onExpired.mock.calls.length]).toEqual([['held'], 0])
  rerender({ isPaused: false })
  await wait(0)
  expect([ids(), onExpired.mock.calls.length]).toEqual([[], 1])
})

// The missing start is stamped with the present time, which gives the full 600,000 milliseconds.
test('a time without a hold gets one, products never do', async () => {
  const { result } = holds([serviceLine({ hold_started_at: undefined })])
  expect(result.current.overall).toBe(600_000)
  persistCart('acme', [productLine()])
  expect(holds(readCart('acme')).result.current.overall).toBeNull()
})
