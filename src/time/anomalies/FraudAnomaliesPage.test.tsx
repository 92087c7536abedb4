/*
 * Opens the fraud page on a sandbox with one odd punch, then lets the next load fail.
 */
import { addShift } from '@sandbox/business/schedule'
import { screen, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('a punch from elsewhere is scored, and stays in sight when the next load fails', async () => {
  const { user, backend } = await renderApp('/manager/time-tracking-fraud', {
    as: 'manager',
    now: '2026-05-06T14:02:00Z',
    // Runs before the page opens, so the first load finds the shift. 22:00 UTC is 18:00 in
    // Toronto, still 5 May.
    prepare(sandbox) {
      const [start, end] = ['2026-05-05T22:00:00.000Z', '2026-05-05T23:00:00.000Z']
      const planned = { company_id: 1, recruiter_id: 3, date: '2026-05-05', timezone: 'America/Toronto', start, end }
      addShift(sandbox, { ...planned, punch_in: { at: start, ip: '192.0.2.7', device: 'Lynx', place: null } })
    },
  })
  const events = within(await screen.findByLabelText('Anomaly events', { selector: 'table' }))
  // The row's text has no gaps: score 100, then the labels of three chips.
  expect(events.getByText('192.0.2.7').closest('tr')).toHaveTextContent('100New deviceNew locationOutside trusted IP')

  // Set only after the first load, so it meets the request that "Last week" causes.
  backend.failNext('GET /manager/time-entries/anomalies')
  await user.click(screen.getByText('Last week'))
  expect(await screen.findByText('Failed to load anomalies.')).toBeVisible()
  // `events` is bound to the first table's element, so that very table must still be in the page.
  expect(events.getByText('192.0.2.7')).toBeVisible()
})
