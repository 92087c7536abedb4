// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { useAutoAdvance } from './useAutoAdvance'

test('slides move on by themselves, and rest for a full interval after a choice or a look', () => {
  vi.useFakeTimers()
  const { result, rerender } = renderHook(({ count }) => useAutoAdvance(count, 1000), { initialProps: { count: 3 } })
  const wait = (ms: number) => act(() => vi.advanceTimersByTime(ms))
  const index = () => result.current[0]

  wait(1000)
  expect(index()).toBe(1)
  // The choice comes 900 ms into the interval and starts it anew, so another 900 ms change nothing
  // and the last 100 complete it. From slide 2 of 3 the next is (2 + 1) % 3 = 0.
  wait(900)
  act(() => result.current[1](2))
  wait(900)
  expect(index()).toBe(2)
  wait(100)
  expect(index()).toBe(0)

  act(() => result.current[2](true))
  wait(5000)
  expect(index()).toBe(0)
  act(() => result.current[2](false))
  wait(999)
  expect(index()).toBe(0)
  wait(1)
  expect(index()).toBe(1)

  // A single slide gets no timer, and the index stays where it was.
  rerender({ count: 1 })
  wait(5000)
  expect(index()).toBe(1)
})
