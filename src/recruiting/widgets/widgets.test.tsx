/*
 * Renders the manager dashboard against a sandbox back end and checks what a person sees when a
 * request fails. A failed load has to look different from an empty list, and a refused note has to
 * survive in the form until it is stored.
 */
import type { Sandbox } from '@sandbox/createSandbox'
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('team activity that failed to load is not taken for a quiet week', async () => {
  // The fault has to be set before the app renders, as the first request goes out on load. It hits
  // one request, so "Try again" succeeds.
  const prepare = ({ faults }: Sandbox) => faults.failNext('GET /manager/activity-summary', 500, { error: 'Internal' })
  const { user } = await renderApp('/manager/dashboard?view=team-activity', { as: 'manager', prepare })
  await screen.findByText('Failed to fetch team activity')
  expect(screen.queryByText('No team activity to show.')).toBeNull()
  await user.click(screen.getByText('Try again'))
  expect(await screen.findByText('Hana Petrova')).toBeVisible()
})

test('a refused note stays as typed, and is stored once', async () => {
  const { user, backend } = await renderApp('/manager/dashboard?view=feedback-notes', { as: 'manager' })
  await user.type(await screen.findByLabelText('Feedback Note'), 'Steady{Enter}')
  await screen.findByText('Candidate ID and note are required')
  backend.failNext('POST /recruiter/candidate-feedback', 500, { error: 'Internal' })
  await user.type(screen.getByLabelText('Candidate ID'), '1{Enter}')
  await screen.findByText('Failed to add feedback')

  // Nothing is typed again: both fields must have outlived the failure for this to store the note.
  await user.dblClick(screen.getByText('Add Feedback'))
  await screen.findByText('Steady', { selector: 'td' })
  expect(backend.store.table('candidate_feedback').list(({ note }) => note === 'Steady')).toHaveLength(1)
})
