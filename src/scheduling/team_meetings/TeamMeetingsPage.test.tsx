import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('a meeting stays until its deletion is accepted, and whoever a filter hides stays named among the invited', async () => {
  const { user, backend } = await renderApp('/manager/meetings', { as: 'manager', now: '2026-03-10T16:00:00Z' })
  backend.failNext('DELETE /api/meetings/*')
  await user.click(await screen.findByLabelText('Delete Team huddle', {}, { timeout: 15_000 }))
  const question = within(await screen.findByRole('dialog'))
  expect(backend.seen('DELETE /api/meetings/*')).toEqual([])
  await user.click(question.getByText('Delete'))
  expect(await question.findByText('Failed to delete meeting')).toBeVisible()
  await user.click(question.getByText('Delete'))
  await waitFor(() => expect(screen.queryByText('Team huddle')).toBeNull())

  await user.click(screen.getByText('All departments'))
  await user.click(screen.getByText(/^Treatment/))
  await waitFor(() => expect(screen.getByLabelText('Select Employee')).toHaveValue('Elias Berg'))
  expect(backend.seen('GET /manager/recruiters/2/availability')).not.toEqual([])
  await user.click(screen.getByText('+ Create Meeting'))
  const dialog = within(await screen.findByRole('dialog'))
  expect(dialog.getByText('Maya Okafor')).toBeInTheDocument()
  await user.click(dialog.getByText('Save'))
  expect(await dialog.findByText('Please fill date, start & end')).toBeInTheDocument()
  expect(backend.seen('POST /manager/add-meeting')).toEqual([])
})
