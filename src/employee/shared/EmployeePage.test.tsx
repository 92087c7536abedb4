/*
 * Checks the frame around the workspace pages for three kinds of visit: HR access, an employee
 * without it, and a phone. The first two render a small sample page inside EmployeePage, while the
 * last runs the whole app, since it follows links from the home page into My Time.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { clearSession } from '@/core/session/storedSession'
import { renderApp } from '@/testing/renderApp'
import { renderControl } from '@/testing/renderControl'
import { EmployeePage } from './EmployeePage'

/**
 * The tab is an HR-only one, so the access rule decides whether the content "Candidates" may
 * appear.
 */
const invitations = (
  <EmployeePage tab="invitations" title="Invitations">
    Candidates
  </EmployeePage>
)

const labelsOf = (role: string) => screen.getAllByRole(role).map(({ textContent }) => textContent)

test('HR sees every tab, under the prefix in use; the access is remembered until the sign-out', async () => {
  const { user } = await renderControl(invitations, { as: 'hr', path: '/recruiter/invitations' })
  await user.click(await screen.findByText('More: Invitations'))
  // Compares the whole list, so a missing, added or reordered entry fails the test.
  expect(labelsOf('menuitem')).toEqual([
    'My Payslips',
    'Invitations',
    'Meetings',
    'Google Calendar',
    'Candidate Search',
    'Booking Link',
    'Job Postings',
  ])
  await user.click(screen.getByText('Meetings'))
  // The page was opened under /recruiter, and moving to another tab must not switch to /employee.
  expect(window.location.pathname).toBe('/recruiter/upcoming-meetings')

  // HR access is stored apart from the manager role: here the one is true and the other false.
  expect(JSON.parse(localStorage.getItem('recruiterTabsAccess') ?? '')).toMatchObject({
    isManager: false,
    allowHrAccess: true,
  })
  clearSession()
  expect(localStorage.getItem('recruiterTabsAccess')).toBeNull()
})

test('an employee without HR access never sees an HR page, and is sent to My Time', async () => {
  await renderControl(invitations, { as: 'employee', path: '/employee/invitations' })
  // Checked before the redirect is awaited, so the content must be absent while the access is
  // still being settled, too.
  expect(screen.queryByText('Candidates')).toBeNull()
  await waitFor(() => expect(window.location.pathname).toBe('/employee/my-time'))
})

test('the home page greets by name on a phone, whose menu leaves out the HR pages', async () => {
  // Toronto is at UTC-4 in May, so 22:00Z is 18:00 there, which calls for the evening greeting.
  const evening = { now: '2026-05-06T22:00:00Z', timezone: 'America/Toronto' }
  const { user } = await renderApp('/employee/home', { as: 'employee', width: 360, ...evening })
  expect(await screen.findByText('Elias Berg')).toBeVisible()
  expect(screen.getByText('Good evening')).toBeVisible()
  expect(screen.getByText('Availability')).toHaveAttribute('href', '/employee/my-time?open=availability')

  await user.click(screen.getByLabelText('Open employee workspace menu'))
  expect(screen.getByText('Google Calendar')).toBeVisible()
  expect(screen.queryByText('Invitations')).toBeNull()
  await user.click(screen.getByLabelText('Close employee workspace menu'))

  await user.click(screen.getByText('Time Off'))
  expect(await screen.findByText('Request time off')).toBeVisible()
  await user.keyboard('{Escape}')
  // The drawer's open state lives in the address, so closing it with Escape has to leave no query
  // string behind.
  await waitFor(() => expect(window.location.search).toBe(''))
})
