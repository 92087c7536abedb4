/*
 * Opens a lazily loaded dialog from a page with a text field, with the first load made to fail,
 * and checks that the typed text survives and a second opening works.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { Suspense, useState } from 'react'
import { expect, test, vi } from 'vitest'
import { lazyDialog } from './lazyDialog'

const load = vi.fn(async () => () => <p>The dialog</p>)
const Dialog = lazyDialog<{ onClose: () => void }>(load)

function Page() {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <input aria-label="Review" />
      <button type="button" onClick={() => setIsOpen(true)}>
        Open
      </button>
      <Suspense>{isOpen && <Dialog onClose={() => setIsOpen(false)} />}</Suspense>
    </>
  )
}

test('a dialog whose code does not come leaves what was typed, and opens at the next try', async () => {
  // Rejects one call; the next falls back to the loader above and delivers the dialog.
  load.mockRejectedValueOnce(new TypeError('Failed to fetch dynamically imported module'))
  const user = userEvent.setup()
  render(<Page />)
  await user.type(screen.getByLabelText('Review'), 'Lovely.')
  await user.click(screen.getByText('Open'))
  expect(await screen.findByRole('alert')).toHaveTextContent('This could not be opened.')
  expect(screen.getByLabelText('Review')).toHaveValue('Lovely.')
  // This step is needed: closing the notice is what prepares a new attempt, since `lazy` keeps the
  // result of its first load.
  await user.click(screen.getByText('Close'))
  await user.click(screen.getByText('Open'))
  expect(await screen.findByText('The dialog')).toBeVisible()
})
