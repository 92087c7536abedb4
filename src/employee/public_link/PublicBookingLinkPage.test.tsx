/*
 * Replaces the booking link while the answer to that request is lost, and expects the page to find
 * the new link by itself.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('a link is replaced after a question, and no longer offered even when the answer is lost', async () => {
  const { user, backend } = await renderApp('/employee/public-link', { as: 'manager' })
  const link = await screen.findByDisplayValue(/\/sunrise-studio\/meet\/meet-maya$/, {}, { timeout: 15_000 })
  backend.loseAnswer('POST /api/recruiters/1/public-link/rotate')
  await user.click(screen.getByText('Generate new link'))
  await screen.findByText('The present link stops working at once, wherever you have shared it.')
  // Opening the question alone must change nothing.
  expect(link).toHaveDisplayValue(/meet-maya$/)
  await user.click(within(screen.getByRole('dialog')).getByText('Generate new link'))
  // The new token is 36 characters of hex digits and hyphens, the length of a UUID.
  await waitFor(() => expect(link).toHaveDisplayValue(/\/meet\/[\da-f-]{36}$/))
})
