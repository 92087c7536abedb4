/*
 * Checks the headline rule on its own, then the whole status page at two moments around the end of
 * the maintenance.
 */
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { statusHeadline } from './statusTables'

test('one component that is not operational takes the good news back', () => {
  expect(statusHeadline([{ status: 'Operational' }, { status: 'Maintenance' }], 'All is well')).toBe('Status Update')
})

// The limit, midnight at -05:00, is 05:00 UTC on October 21, so the first moment falls before it
// and the second seven hours after.
test.each([
  ['2025-10-20T20:00:00Z', 'Next planned maintenance'],
  ['2025-10-21T12:00:00Z', 'No maintenance is planned.'],
])('at %s the page says "%s"', async (now, text) => {
  await renderApp('/status', { now })
  expect(await screen.findByText(text)).toBeVisible()
  expect(screen.getByText('All Systems Operational')).toBeVisible()
})
