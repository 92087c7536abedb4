/*
 * Renders the upcoming meetings page for an HR user with one interview and one client visit.
 */
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('an interview leads to its candidate; a client’s visit, which has none, does not', async () => {
  // The start is a day after the set clock, so both meetings pass the page's default From date.
  const block = (candidate_email: string) => ({ candidate_email, start: '2026-05-07T14:00:00Z' })
  await renderApp('/employee/upcoming-meetings', {
    as: 'hr',
    now: '2026-05-06T14:00:00Z',
    prepare: ({ faults }) =>
      faults.failNext('GET /my-availability', 200, {
        candidate_blocks: [block('lena@example.test')],
        appointment_blocks: [block('client@example.test')],
      }),
  })
  // A second match would make findByText fail, so this also shows that the client's row has no
  // such button. The @ is written as %40 in the path.
  expect(await screen.findByText('View Candidate')).toHaveAttribute('href', '/recruiter/candidates/lena%40example.test')
  expect(screen.getAllByText(/client@example\.test/)[0]).toBeVisible()
})
