/*
 * Checks how the panel picks its active tab, what becomes of a tab's content when the user leaves
 * it, and what is shown when no tab remains.
 */
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { TabbedPanel } from './TabbedPanel'

/**
 * The null entry is dropped before numbering, so the labels are "Tab 1", "Two" and "Three".
 */
const tabs = [
  null,
  { content: <input aria-label="Note" /> },
  { label: 'Two', content: <input aria-label="Note" /> },
  { label: 'Three' },
]
const active = () => screen.getByRole('tab', { selected: true }).textContent

test('the default tab is clamped, and moves the panel only when it changes', async () => {
  const { user, rerender } = await renderControl(<TabbedPanel tabs={tabs} defaultIndex={7} />)
  expect(screen.getByText('No content.')).toBeVisible()
  await user.click(screen.getByText('Tab 1'))
  rerender(<TabbedPanel tabs={tabs} defaultIndex={7} />)
  expect(active()).toBe('Tab 1')
  rerender(<TabbedPanel tabs={tabs} defaultIndex={2} />)
  expect(active()).toBe('Three')
  // Two tabs remain, so the held index 2 is clamped to 1.
  rerender(<TabbedPanel tabs={tabs.slice(0, 3)} defaultIndex={2} />)
  expect(active()).toBe('Two')
})

test('leaving a tab discards its content', async () => {
  const { user } = await renderControl(<TabbedPanel tabs={tabs} />)
  await user.type(screen.getByLabelText('Note'), 'a')
  await user.click(screen.getByText('Two'))
  // Both tabs hold the same kind of input in the same place, so React would carry the "a" over if
  // the content had no key.
  expect(screen.getByLabelText('Note')).toHaveValue('')
})

test('without tabs the children stand alone', async () => {
  await renderControl(<TabbedPanel tabs={[false]}>Only this</TabbedPanel>)
  expect(screen.getByText('Only this')).toBeVisible()
  expect(screen.queryByRole('tablist')).toBeNull()
})
