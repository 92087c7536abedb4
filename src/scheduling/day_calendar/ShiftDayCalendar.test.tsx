/*
 * Opens the full-screen calendar as a manager whose own zone differs from the shift's, closes it
 * and checks the page behind. The shift must be listed by the day and times of its own zone.
 */
import { addShift } from '@sandbox/business/schedule'
import { screen, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('closing the full screen leads to the day list, where Saturday’s visit is Saturday’s also for a reader in Berlin', async () => {
  const { user } = await renderApp('/manager/available-shifts-fullscreen', {
    as: 'manager',
    now: '2026-06-13T19:00:00Z',
    timezone: 'Europe/Berlin',
    prepare(sandbox) {
      // In Toronto this is Saturday 18:30 to 21:00, four hours behind UTC; in Berlin, two hours
      // ahead, it starts on Sunday at 00:30.
      const times = { date: '2026-06-13', start: '2026-06-13T22:30:00.000Z', end: '2026-06-14T01:00:00.000Z' }
      addShift(sandbox, { company_id: 1, recruiter_id: 3, timezone: 'America/Toronto', ...times })
    },
  })
  await user.click(within(await screen.findByRole('dialog')).getByText('Close'))
  await screen.findByText('Available Shifts (Assigned)')
  expect(await screen.findByText(/^18:30–21:00 • Sofia .* \(assigned\)$/)).toBeVisible()
  expect(screen.getByText(/^Sat, Jun 13 —/)).toBeVisible()
  expect(screen.getByText('Times are in America/Toronto.')).toBeVisible()
  // A reload must not open the full screen again.
  expect(window.location.pathname).toBe('/manager/available-shifts')
})
