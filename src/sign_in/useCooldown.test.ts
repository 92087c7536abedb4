// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { useCooldown } from './useCooldown'

test('counts down by the second and rests at 0', () => {
  vi.useFakeTimers()
  const { result } = renderHook(() => useCooldown(2))
  // Nothing is left to wait for before the first start, so no timer may run.
  expect(vi.getTimerCount()).toBe(0)
  act(() => result.current[1]())
  const seen = [result.current[0]]
  // Each second needs its own `act`, since the next timer is set only after a render. The third
  // one shows that 0 stays 0.
  for (let second = 0; second < 3; second++) {
    act(() => void vi.advanceTimersByTime(1000))
    seen.push(result.current[0])
  }
  expect(seen).toEqual([2, 1, 0, 0])
  expect(vi.getTimerCount()).toBe(0)
})
