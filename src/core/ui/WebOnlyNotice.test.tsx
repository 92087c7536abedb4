/*
 * Drives the notice through a refused copy, a successful one and the return to the address, under
 * fake timers and a stubbed clipboard.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { appOrigin } from '../hosts/origins'
import { WebOnlyNotice } from './WebOnlyNotice'

test('the address of the screen is shown, and copied when the clipboard allows it', async () => {
  vi.useFakeTimers()
  // Only the first call rejects, so the first click leaves the address standing and the second
  // reaches "Copied".
  const writeText = vi.fn().mockRejectedValueOnce(new Error('refused')).mockResolvedValue(undefined)
  vi.stubGlobal('navigator', { ...navigator, clipboard: { writeText } })
  const address = `${appOrigin}/manager/payments`
  // The async `act` lets the awaited clipboard promise settle and its state change render before
  // the next check.
  const copy = () => act(async () => fireEvent.click(screen.getByRole('button', { name: 'Copy web URL' })))

  render(<WebOnlyNotice title="Payments" webPath="manager/payments" />)
  expect(screen.getByRole('heading', { name: 'Payments' })).toBeVisible()
  await copy()
  expect(screen.getByRole('status')).toHaveTextContent(address)
  await copy()
  expect(writeText).toHaveBeenLastCalledWith(address)
  expect(screen.getByRole('status')).toHaveTextContent('Copied')
  // Matches the 2000 ms after which the notice resets `copied`.
  act(() => vi.advanceTimersByTime(2000))
  expect(screen.getByRole('status')).toHaveTextContent(address)

  vi.unstubAllGlobals()
  vi.useRealTimers()
})
