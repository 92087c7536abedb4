/*
 * Lets the browser's Back arrive while a question is open, on a page with unsaved work, and checks
 * that the guard's own question takes over.
 */
import { act, render, screen } from '@testing-library/react'
import { MemoryRouter } from 'react-router'
import { expect, test, vi } from 'vitest'
import { choose, openQuestion } from './ask'
import { OpenQuestion } from './OpenQuestion'
import { useUnsavedGuard } from './useLeaveGuard'

function EditedForm() {
  useUnsavedGuard(() => true)
  return <OpenQuestion />
}

test('Back leaves an open question, and asks about unsaved work in its place', async () => {
  // The guard subscribes when it mounts, so the stub has to be in place before `render`.
  const navigation = new EventTarget()
  vi.stubGlobal('navigation', navigation)
  render(<EditedForm />, { wrapper: MemoryRouter })
  const chosen = choose({ title: 'Somebody else has changed this too', text: '', confirmLabel: 'Save mine' })
  const destination = { key: 'before', sameDocument: true, url: '/before' }
  const back = Object.assign(new Event('navigate', { cancelable: true }), { navigationType: 'traverse', destination })
  act(() => void navigation.dispatchEvent(back))
  expect(await chosen).toBeUndefined()
  await screen.findByText('Leave without saving?')
  // Dismissing settles the guard's question too, which it is still awaiting.
  openQuestion.dismiss()
  vi.unstubAllGlobals()
})
