import { addShift } from '@sandbox/business/schedule'
import { screen, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('closing the full screen leads to the day list, which holds a shift on the day on which the viewer sees it start', async () => {
  const { user } = await renderApp('/manager/available-shifts-fullscreen', {
    as: 'manager',
    now: '2026-06-10T19:00:00Z',
    prepare(sandbox) {
      const start = new Date(2026, 5, 10, 23, 30)
      const end = new Date(2026, 5, 11, 4, 0)
      const times = { date: '2026-06-11', timezone: 'Asia/Tokyo', start: start.toJSON(), end: end.toJSON() }
      addShift(sandbox, { company_id: 1, recruiter_id: 3, ...times })
    },
  })
  await user.click(within(await screen.findByRole('dialog')).getByText('Close'))
  await screen.findByText('Available Shifts (Assigned)')
  expect(await screen.findByText(/^23:30–04:00 • Sofia .* \(assigned\)$/)).toBeVisible()
  // A reload must not open the full screen again.
  expect(window.location.pathname).toBe('/manager/available-shifts')
})
