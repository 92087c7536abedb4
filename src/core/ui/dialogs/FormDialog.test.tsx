/*
 * Checks how FormDialog lets go of a form: while a save is pending it asks before closing, and
 * while a long text is being written it holds back the page's unloading.
 */
import { fireEvent, screen, within } from '@testing-library/react'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { FormDialog } from './FormDialog'

test('a form whose save gets no answer is left after a question, which goes with the answer', async () => {
  const onClose = vi.fn()
  const form = (isPending: boolean) => (
    <FormDialog
      title="Time off"
      action={{ isPending, error: null }}
      failureText=""
      onSubmit={vi.fn()}
      onClose={onClose}
    />
  )
  const { user, rerender } = await renderControl(form(true))
  // Looked up anew at each call, since the question comes and goes between renders.
  const question = () => screen.queryByRole('dialog', { name: 'Close before the answer has come?' })
  await user.click(await screen.findByText('Cancel'))
  expect(question()).toBeVisible()
  rerender(form(false))
  expect(question()).toBeNull()
  // A second save must not bring back the question that was asked during the first.
  rerender(form(true))
  expect(question()).toBeNull()

  // The cross stays usable during a save and asks just as "Cancel" does; only the question's own
  // "Close" reaches onClose.
  await user.click(screen.getByLabelText('Close dialog'))
  expect(onClose).not.toHaveBeenCalled()
  await user.click(within(question() as HTMLElement).getByText('Close'))
  expect(onClose).toHaveBeenCalledOnce()
})

/** Stays mounted while closed. */
function NoticeDialog() {
  const [isOpen, setIsOpen] = useState(true)
  const action = { isPending: false, error: null }
  const close = () => setIsOpen(false)
  return (
    <FormDialog open={isOpen} title="Notice" action={action} failureText="" onSubmit={close} onClose={close}>
      <textarea aria-label="Text" />
    </FormDialog>
  )
}

test('a page is not left unasked while a long text is written in a dialog', async () => {
  const { user } = await renderControl(<NoticeDialog />)
  // fireEvent gives false once a handler has called preventDefault, so true means that the page
  // may go without a question.
  const leave = () => fireEvent(window, new Event('beforeunload', { cancelable: true }))
  expect(leave()).toBe(true)
  await user.type(await screen.findByLabelText('Text'), 'We close at noon.')
  expect(leave()).toBe(false)
  // Saving only sets open to false. The dialog is still mounted and has seen typing, yet it must
  // no longer hold the page.
  await user.click(screen.getByText('Save'))
  expect(leave()).toBe(true)
})
