import { act, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { hostedStartUp } from '../operations/startUps'
import type { Outcome } from '../state/builderState'
import { createBuilder } from '../state/createBuilder'
import { BuilderContext } from '../state/useBuilder'
import { StatusCard } from './StatusCard'

test('what can be taken back stays on offer after a save, until it is taken or the site is loaded anew', async () => {
  const builder = createBuilder(1, hostedStartUp)
  const { user } = await renderControl(
    <BuilderContext value={builder}>
      <StatusCard />
    </BuilderContext>,
  )
  const tell = (outcome: Outcome) => act(() => builder.set({ outcome }))
  const takeBack = vi.fn(() => builder.set({ outcome: { message: 'The former look is back.' } }))
  const offered = () => screen.queryAllByText('Take it back').length

  tell({ message: 'New look', takeBack })
  expect(offered()).toBe(1)
  tell({ message: 'Saved' })
  expect(screen.getByText('New look')).toBeInTheDocument()
  await user.click(screen.getByText('Take it back'))
  expect(takeBack).toHaveBeenCalledOnce()
  expect(screen.getByText('The former look is back.')).toBeInTheDocument()
  expect(offered()).toBe(0)

  tell({ message: 'New look', takeBack })
  act(() => builder.set(({ loadCount }) => ({ loadCount: loadCount + 1, outcome: {} })))
  expect(offered()).toBe(0)
})
