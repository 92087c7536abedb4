/*
 * Plays two visits to the calendar page against a fake back end: one by an employee who is not
 * connected and meets a failed load and a failed connect, and one by a connected colleague who
 * picks a calendar, tests it and disconnects.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { browser } from '@/core/platform/browser'
import { renderApp } from '@/testing/renderApp'

test('a failed load does not read as a missing setup, and connecting leaves for the consent page', async () => {
  // Connecting leaves the app, so the browser call is replaced by a stub that records the address.
  const leave = vi.spyOn(browser, 'open').mockImplementation(() => {})
  const { user, backend } = await renderApp('/employee/my-calendar', {
    as: 'employee',
    // The status is requested as soon as the page renders, so this failure has to be set up
    // beforehand.
    prepare: ({ faults }) => faults.failNext('GET /employee/integrations/google-calendar/status'),
  })
  const retry = await screen.findByText('Try again')
  expect(screen.queryByText(/not configured yet/)).toBeNull()
  await user.click(retry)
  // The answer succeeds but carries no url, which connectMyGoogleCalendar refuses. The second
  // click gets the ordinary answer.
  backend.failNext('POST */google-calendar/connect', 200, {})
  await user.click(await screen.findByText('Connect Google Calendar'))
  expect(await screen.findByText('Unable to start Google Calendar connection.')).toBeVisible()
  await user.click(screen.getByText('Connect Google Calendar'))
  await waitFor(() => expect(leave).toHaveBeenCalledWith(expect.stringContaining('/calendar-provider/')))
})

test('a connected employee chooses a calendar, learns that it refuses bookings, and disconnects', async () => {
  const { user, backend } = await renderApp('/recruiter/my-calendar', { as: 'colleague' })
  await user.click(await screen.findByText('Appointments'))
  await user.click(screen.getByText('Public holidays'))
  await screen.findByText('Selected calendar updated.')
  // The calendar's name is sent along with its id.
  expect(backend.seen('POST */google-calendar/settings')[0]?.body).toEqual({
    selected_calendar_id: 'holidays',
    selected_calendar_name: 'Public holidays',
  })
  await user.click(screen.getByText('Test access'))
  expect(await screen.findByText('The selected calendar is read-only.')).toBeVisible()
  await user.click(screen.getByText('Disconnect'))
  expect(await screen.findByText('Not connected')).toBeVisible()
})
