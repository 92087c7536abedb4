/*
 * Imports the module for its `focusin` listener, then disables and enables a focused button to see
 * where the focus ends up.
 */
import { render, screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import './lostFocus'

test('a button that waited has its focus again, unless the user has gone on', async () => {
  render(
    <main>
      <button type="button">Load</button>
      <input aria-label="Note" />
    </main>,
  )
  const load = screen.getByRole<HTMLButtonElement>('button')
  const sleep = () => {
    load.focus()
    load.disabled = true
    load.blur()
  }
  sleep()
  load.disabled = false
  await waitFor(() => expect(load).toHaveFocus())

  sleep()
  screen.getByLabelText('Note').focus()
  load.disabled = false
  // Mutation observers report in microtasks, so by this timeout a wrongly restored focus would
  // already show.
  await new Promise((resolve) => setTimeout(resolve))
  expect(screen.getByLabelText('Note')).toHaveFocus()
})
