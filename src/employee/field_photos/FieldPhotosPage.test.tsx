/*
 * Walks through the employee's photo page against a fake back end: first a blocked photo that must
 * not open, then a session deletion that fails halfway and is repeated in the same dialog.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('a blocked photo does not open, and a half-failed deletion can be finished', async () => {
  const { user, backend } = await renderApp('/employee/field-photos', { as: 'colleague', now: '2026-05-06T14:02:00Z' })
  await user.click(await screen.findByLabelText('Open blocked-scan-front-desk.svg'))
  await screen.findByLabelText('Close')
  expect(screen.getByText(/^This photo was blocked/)).toBeVisible()
  expect(screen.queryByRole('dialog')).toBeNull()

  // One deletion of the session fails while the other goes through.
  backend.failNext('DELETE /employee/field-photos/*')
  await user.click(screen.getByText('Delete session'))
  const question = within(screen.getByRole('dialog'))
  await user.click(question.getByText('Delete'))
  expect(await question.findByText('Unable to delete photo.')).toBeVisible()
  // The list is loaded again even after the failure, so the session no longer counts two photos.
  await waitFor(() => expect(screen.queryAllByText('2 photos')).toHaveLength(0))
  // The repeat asks for both photos again, and the one already gone does not count as a failure.
  await user.click(question.getByText('Delete'))
  await waitFor(() => expect(screen.getAllByText('Open')).toHaveLength(1))
  expect(screen.queryByRole('dialog')).toBeNull()
})
