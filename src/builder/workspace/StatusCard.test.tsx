/*
 * Drives the status card through outcomes set on a real builder, and counts the buttons that offer
 * to take something back.
 */
import { act, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { hostedStartUp } from '../operations/startUps'
import type { Outcome } from '../state/builderState'
import { createBuilder } from '../state/createBuilder'
import { BuilderContext } from '../state/useBuilder'
import { StatusCard } from './StatusCard'

test('looks stay on offer to be taken back after a save, the latest first, until the site is loaded anew', async () => {
  const builder = createBuilder(1, hostedStartUp)
  const { user } = await renderControl(
    <BuilderContext value={builder}>
      <StatusCard />
    </BuilderContext>,
  )
  const tell = (outcome: Outcome) => act(() => builder.set({ outcome }))
  const takeBack = vi.fn(() => builder.set({ outcome: { message: 'The former look is back.' } }))
  const offered = () => screen.queryAllByText('Take it back').length

  // The second look covers the first one's offer, and the footer's removal shows its own beside
  // it, which makes two buttons.
  tell({ message: 'First look', takeBack, staysOnOffer: true })
  tell({ message: 'Second look', takeBack, staysOnOffer: true })
  tell({ message: 'Removed from the footer', takeBack })
  expect(offered()).toBe(2)
  // This outcome brings no offer and replaces the footer's, so one button is left, that of the
  // second look.
  tell({ message: 'Saved' })
  expect(offered()).toBe(1)
  // Taking back the second look uncovers the first, hence this order.
  for (const look of ['Second look', 'First look']) {
    expect(screen.getByText(look)).toBeInTheDocument()
    await user.click(screen.getByText('Take it back'))
    expect(screen.queryByText(look)).toBeNull()
    expect(screen.getByText('The former look is back.')).toBeInTheDocument()
  }
  expect(takeBack).toHaveBeenCalledTimes(2)
  expect(offered()).toBe(0)

  tell({ message: 'New look', takeBack, staysOnOffer: true })
  // A new load count makes the card disregard the offers gathered under the old one.
  act(() => builder.set(({ loadCount }) => ({ loadCount: loadCount + 1, outcome: {} })))
  expect(offered()).toBe(0)
})
