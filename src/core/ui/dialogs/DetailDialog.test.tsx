/*
 * Checks when `DetailDialog` closes and when it submits: clicks beside it, Escape, Enter in a
 * field, nested dialogs and a half-typed time. The handlers are mocks that change nothing, so a
 * dialog stays mounted after `onClose` and one test can go on counting calls.
 */
import { fireEvent, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { TimeField } from '../../dates/TimeField'
import { dateTexts } from '../../i18n/resources/en/kit.dates'
import { DetailDialog } from './DetailDialog'

// Runs once with a submit handler and once without, as the rule must hold for both kinds of panel.
test.each([vi.fn(), undefined])('a click beside a panel closes it only while nothing was typed', async (onSubmit) => {
  const onClose = vi.fn()
  await renderControl(
    <DetailDialog title="New question" onClose={onClose} onSubmit={onSubmit}>
      <input type="search" aria-label="Search" />
      <input aria-label="Question" />
    </DetailDialog>,
  )
  // Text in a search field does not count as typed work, so the first click beside the panel still
  // closes it.
  await userEvent.type(await screen.findByLabelText('Search'), 'Monday')
  const field = await screen.findByLabelText('Question')
  const beside = document.querySelector('.MuiDialog-container') as Element
  // Material UI closes on a backdrop click only if the press began there too, hence the
  // `mouseDown` before the `click`.
  const clickBeside = () => {
    fireEvent.mouseDown(beside)
    fireEvent.click(beside)
  }
  clickBeside()
  expect(onClose).toHaveBeenCalledTimes(1)
  await userEvent.type(field, 'Who opens on Mondays?')
  clickBeside()
  expect(onClose).toHaveBeenCalledTimes(1)
  // Escape is a deliberate way out and closes even with text typed: the count goes from 1 to 2.
  await userEvent.keyboard('{Escape}')
  expect(onClose).toHaveBeenCalledTimes(2)
})

test('Enter after a subject does not send a letter that is still to be written', async () => {
  const [send, add] = [vi.fn(), vi.fn()]
  await renderControl(
    <DetailDialog title="New e-mail" onClose={vi.fn()} onSubmit={send} actions={<button type="submit">Send</button>}>
      <input aria-label="Subject" />
      <textarea aria-label="Message" />
      <DetailDialog title="New recipient" onClose={vi.fn()} onSubmit={add} actions={<button type="submit">Add</button>}>
        <input aria-label="Name" />
      </DetailDialog>
    </DetailDialog>,
  )
  // React passes a submit event up the component tree, even through a portal, so the inner
  // dialog's Enter could also reach the outer form. The later check that `send` was not called
  // covers this as well.
  await userEvent.type(await screen.findByLabelText('Name'), 'Nadia{Enter}')
  expect(add).toHaveBeenCalledOnce()
  await userEvent.type(await screen.findByLabelText('Subject'), 'Closed on Monday{Enter}')
  expect(send).not.toHaveBeenCalled()
  // The button still sends, so only Enter is held back while the form has a message area.
  await userEvent.click(screen.getByText('Send'))
  expect(send).toHaveBeenCalledOnce()
})

function ShiftDialog({ save }: { save: () => void }) {
  const [breakStart, setBreakStart] = useState('')
  return (
    <DetailDialog title="New shift" onClose={vi.fn()} onSubmit={save} actions={<button type="submit">Save</button>}>
      <TimeField label="Break start" value={breakStart} onChange={({ target }) => setBreakStart(target.value)} />
    </DetailDialog>
  )
}

test('a form waits for a time of which a part is missing, which would count as none', async () => {
  const save = vi.fn()
  await renderControl(<ShiftDialog save={save} />)
  const field = await screen.findByLabelText('Break start')
  // The minutes lack a digit, so `save` must wait and the field must say why.
  await userEvent.type(field, '12:3')
  await userEvent.click(screen.getByText('Save'))
  expect(screen.getByText(dateTexts.english.incomplete)).toBeVisible()
  expect(save).not.toHaveBeenCalled()

  // The last digit completes 12:30, and the same button now saves.
  await userEvent.type(field, '0')
  await userEvent.click(screen.getByText('Save'))
  expect(save).toHaveBeenCalledOnce()
})
