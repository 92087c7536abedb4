/*
 * Checks that `OpenQuestion` turns to `window.confirm` when the dialog's module does not arrive,
 * and that the browser's answer settles the promise from `ask`.
 */
import { act, render } from '@testing-library/react'
import { MemoryRouter } from 'react-router'
import { expect, test, vi } from 'vitest'
import { ask } from './ask'
import { OpenQuestion } from './OpenQuestion'

// An import that never settles keeps the Suspense fallback mounted until its timer fires.
vi.mock('./QuestionDialog', () => new Promise(() => {}))

test('a question whose code takes too long is asked by the browser', async () => {
  const confirm = vi.spyOn(window, 'confirm').mockReturnValue(true)
  render(<OpenQuestion />, { wrapper: MemoryRouter })
  let answer: Promise<boolean> | undefined
  act(() => {
    answer = ask({ title: 'Clock Out', text: 'Are you sure?', confirmLabel: 'Clock Out' })
  })
  expect(confirm).not.toHaveBeenCalled()
  expect(await answer).toBe(true)
  expect(confirm).toHaveBeenCalledWith('Clock Out\n\nAre you sure?')
})
