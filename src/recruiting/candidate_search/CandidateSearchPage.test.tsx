/*
 * Drives the candidate search through the whole app as an HR user against a fake back end. One run
 * goes from typing to a result, into a profile, back again and then into a failing search, so each
 * step depends on the state left by the one before.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

const SEARCH = 'GET /manager/candidate-search'

test('only the button searches, and a failed search shows nobody from the one before', async () => {
  const { user, backend } = await renderApp('/employee/candidate-search', { as: 'hr' })
  await user.type(await screen.findByLabelText('Name or email'), 'lena')
  // Typing alone must not send anything; the count is taken before the first click.
  expect(backend.seen(SEARCH)).toHaveLength(0)
  await user.click(screen.getByText('Search', { selector: 'button' }))
  expect(await screen.findByLabelText('View Lena Moreau')).toHaveAttribute(
    'href',
    '/employee/candidates/lena.moreau%40example.test',
  )
  expect(screen.queryByText('Marcus Reid')).toBeNull()

  await user.click(screen.getByLabelText('View Lena Moreau'))
  await waitFor(() => expect(screen.queryByText('Candidate Search')).toBeNull())
  // Back must restore the results and the typed text, which the page can only take from the
  // history entry.
  window.history.back()
  expect(await screen.findByLabelText('View Lena Moreau')).toBeVisible()
  expect(screen.getByLabelText('Name or email')).toHaveValue('lena')

  // The filters are unchanged here, so this also proves that a repeated search really reaches the
  // back end.
  backend.failNext(SEARCH, 500, { error: 'Internal' })
  await user.click(screen.getByText('Search', { selector: 'button' }))
  await screen.findByText('Unable to load candidate results.')
  expect(screen.queryByText('Lena Moreau')).toBeNull()
})
