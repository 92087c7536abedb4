// @vitest-environment jsdom
import { expect, test, vi } from 'vitest'
import { announce } from './announce'

test('what is said last is heard in full, also soon after something else', () => {
  vi.useFakeTimers()
  announce('Bookings')
  vi.advanceTimersByTime(850)
  announce('Payments')
  // At 1350 ms "Payments", written at 950, is still there: the removal at 1000 took out only the
  // text node of "Bookings".
  vi.advanceTimersByTime(500)
  expect(document.body).toHaveTextContent('Payments')
  vi.advanceTimersByTime(1000)
  expect(document.body).toHaveTextContent(/^$/)
  vi.useRealTimers()
})
