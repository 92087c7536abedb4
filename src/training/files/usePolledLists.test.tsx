/*
 * Tests the polling of lists against a fake clock and a mocked query function. Each test opens the
 * hook on page 1 with a scan running, then changes what the next call answers and moves the time
 * on. Checked are when polling ends, which failures are told to the user, and which of two
 * overlapping answers wins.
 */
import { QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createQueryClient } from '@/core/http/queryClient'
import { usePolledLists } from './usePolledLists'

interface Lists {
  scan: string
}

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

/**
 * Moves the clock inside act, so that timers, promises and the renders they cause are done before
 * the next check.
 */
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds))
/**
 * One second between looks while scanning, false otherwise.
 */
const pollAfter = ({ scan }: Lists) => scan === 'scanning' && 1000

async function open() {
  const queryFn = vi.fn(async (): Promise<Lists> => ({ scan: 'scanning' }))
  const client = createQueryClient()
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  )
  // The page number is the query key, so a rerender with another number asks for a new page.
  const hook = renderHook((page) => usePolledLists({ queryKey: [page], queryFn }, { pollAfter }), {
    wrapper,
    initialProps: 1,
  })
  // Lets the first load finish, so every test starts with one call made and its data shown.
  await pass(10)
  return { queryFn, ...hook }
}

test('it looks again until the scan is over', async () => {
  const { queryFn, result } = await open()
  await pass(2000)
  queryFn.mockResolvedValue({ scan: 'clean' })
  await pass(1100)
  await pass(5000)
  expect(result.current.data).toEqual({ scan: 'clean' })
  // One call on opening, two looks that still find the scan running, and a third that finds it
  // over. The 5 seconds after that add none.
  expect(queryFn).toHaveBeenCalledTimes(4)
})

test('a quiet failure is not said and ends the polling; a failed page says so beside the last lists', async () => {
  const { queryFn, result, rerender } = await open()
  queryFn.mockRejectedValue(new Error('Offline'))
  await pass(5000)
  // The opening call and one failed look; in 5 seconds there was time for more, so the failure
  // stopped the polling.
  expect(queryFn).toHaveBeenCalledTimes(2)
  expect(result.current.error).toBeNull()

  rerender(2)
  await pass(10)
  // A page that the user asked for does report its failure, while the lists of page 1 remain as
  // data.
  expect(result.current).toMatchObject({ data: { scan: 'scanning' }, error: { message: 'Offline' } })
})

test('a slow quiet answer does not replace a newer one', async () => {
  const { queryFn, result } = await open()
  let answerLate = (_: Lists) => {}
  // Only the next look gets this promise, which stays open until answerLate is called.
  queryFn.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)))
  await pass(1000)
  queryFn.mockResolvedValue({ scan: 'clean' })
  void result.current.refetch()
  await pass(10)
  // The look that began first answers last; its "scanning" is out of date and must not undo
  // "clean".
  answerLate({ scan: 'scanning' })
  await pass(10)
  expect(result.current.data).toEqual({ scan: 'clean' })
})
