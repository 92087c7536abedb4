/*
 * Checks that `useIsLeft` turns true once Suspense hides a screen behind its fallback, although
 * the screen has not been unmounted for good.
 */
import { act, render, screen } from '@testing-library/react'
import { lazy, Suspense } from 'react'
import { expect, test } from 'vitest'
import { useIsLeft } from './useIsLeft'

const Checkout = ({ tell }: { tell: (isLeft: { current: boolean }) => void }) => {
  tell(useIsLeft())
  return 'Checkout'
}
/**
 * This promise never settles, so the fallback stays and the test sees the state between two
 * screens.
 */
const Next = lazy(() => new Promise<never>(() => undefined))

test('a screen has been left as soon as the next one loads', async () => {
  let isLeft = { current: false }
  const tell = (told: typeof isLeft) => {
    isLeft = told
  }
  const page = (isNext: boolean) => (
    <Suspense fallback="Loading">{isNext ? <Next /> : <Checkout tell={tell} />}</Suspense>
  )
  const { rerender } = render(page(false))
  expect(isLeft.current).toBe(false)
  await act(async () => rerender(page(true)))
  expect(screen.getByText('Loading')).toBeVisible()
  expect(isLeft.current).toBe(true)
})
