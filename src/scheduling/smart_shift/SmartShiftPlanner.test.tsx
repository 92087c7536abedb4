/*
 * Drives the planner through its buttons and messages, then checks the requests that the test back
 * end saw and the rows left in its tables. Two of the tests start from openAsBlank, which yields a
 * company whose one member is a manager; the other two pass their own staff ids. Failures and
 * delays are queued on the back end just before the step that should meet them, so the order of
 * those lines matters.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { SmartShiftPlanner } from './SmartShiftPlanner'

async function openAsBlank() {
  // The one member of this team is its manager.
  const team = { recruiters: [], departments: [] }
  // The browser's zone differs on purpose from the America/Toronto awaited below, so a planner
  // that read the browser's zone would fail here.
  const abroad = { timezone: 'Asia/Tokyo', now: '2026-03-16T08:00:00Z' }
  const app = await renderControl(<SmartShiftPlanner {...team} />, { as: 'blank', ...abroad })
  await screen.findByText('Timezone auto-detected: America/Toronto')
  const company = app.backend.store.table('accounts').list(({ email }) => email === 'blank@demo.test')[0]?.company_id
  const recruiters = app.backend.store.table('staff').list(({ company_id }) => company_id === company)
  // The new key mounts a fresh planner, so no state from the render without recruiters carries
  // over.
  app.rerender(<SmartShiftPlanner key="signed in" {...team} recruiters={recruiters} />)
  // A function, because the table must be read after the planner has acted and not when the page
  // opens.
  const shifts = () => app.backend.store.table('shifts').list(({ company_id }) => company_id === company)
  return { ...app, shifts, press: (text: string) => app.user.click(screen.getByText(text)) }
}

test('availability is seeded, a week is suggested, and the chosen days become shifts, once', async () => {
  const { user, backend, shifts, press } = await openAsBlank()
  await press('Generate Suggestions')
  // The sole employee is a manager, so the pool is empty until managers are included.
  await screen.findByText('No eligible employees in current filter.')
  await press('Include managers in candidate pool')
  await press('Seed default availability')
  await screen.findByText('Default availability seeded. Created 5 rules, skipped 0 duplicates.')
  // Seeding again must leave existing availability alone: 0 rules are created and the one employee
  // is reported as kept.
  await press('Seed default availability')
  await screen.findByText(/Created 0 rules, skipped 0 duplicates. 1 employee with availability on file kept theirs.$/)
  await press('Generate Suggestions')
  await screen.findByText('Generated 5 suggestions.')
  // Unticks Wednesday, which leaves 4 of the 5 suggestions selected.
  await user.click(screen.getByLabelText(/Wed, Mar 18/))

  // Takes managers out of the pool again while their 4 suggestions stay selected. Hiding them must
  // not drop them from the count, and applying must be refused before any request goes out.
  await press('Include managers in candidate pool')
  await press('Hide manager suggestions')
  await press('Apply Selected (4, 4 of them hidden by the filters)')
  await screen.findByText(/^Manager-only run blocked/)
  expect(backend.seen('POST */apply')).toHaveLength(0)

  await press('Include managers in candidate pool')
  // Makes loading the run's details fail after the apply, to show that this failure does not hide
  // the success message.
  backend.failNext('GET /api/smart-shifts/runs/*', 500, {}, 2)
  // Holding the answer keeps the apply pending during both clicks of the double click; a second
  // request would show up as extra shifts below.
  const release = backend.holdNext('POST */apply')
  await user.dblClick(screen.getByText(/^Apply Selected \(4/))
  release()
  await screen.findByText('Failed to load run details.')
  expect(screen.getByText('Applied 4 shift(s), failed 0.')).toBeVisible()
  // The exact text without a count means that the selection is empty again.
  expect(screen.getByText('Apply Selected')).toBeDisabled()
  expect(shifts().map(({ date }) => date.slice(8))).toEqual(['16', '17', '19', '20'])
  // 09:00 in Toronto is 13:00 UTC on this date, as daylight time is 4 hours behind. Read as Tokyo
  // time it would have been midnight UTC.
  expect(shifts()[0]?.start).toBe('2026-03-16T13:00:00.000Z')
  await screen.findByText('Fully scheduled: 1')
})

test('whoever is chosen is not planned while the page shows another department', async () => {
  const [chosen, other] = [{ id: 2 }, { id: 3 }]
  const team = { recruiters: [chosen], departments: [] }
  const { user, backend, rerender } = await renderControl(<SmartShiftPlanner {...team} />, { as: 'manager' })
  await user.click(screen.getByText('Select non-managers only'))
  // Employee 2 is still the stored choice, but the page now offers employee 3 alone.
  rerender(<SmartShiftPlanner {...team} recruiters={[other]} />)
  await user.click(screen.getByText('Generate Suggestions'))
  await screen.findByText(/^Generated \d/)
  // An array inside toMatchObject must match in full, so this also proves that employee 2 was not
  // sent along.
  expect(backend.seen('POST */suggest')[0]?.body).toMatchObject({ filters: { include_recruiter_ids: [other.id] } })
})

test('loads that failed read neither as a visible tab, nor as no availability, nor as no runs', async () => {
  // Renders an empty element first, because the failures must be queued before the planner sends
  // its first reads.
  const { user, backend, rerender } = await renderControl(<div />, { as: 'blank' })
  for (const path of ['policy', 'exceptions', 'runs']) backend.failNext(`GET /api/smart-shifts/${path}`)
  rerender(<SmartShiftPlanner recruiters={[{ id: 99 }]} departments={[]} />)
  const policyFailure = await screen.findByText('Failed to load Smart Shift policy.')
  await screen.findByText('Failed to load who has Smart Shift availability.')
  await screen.findByText('Failed to load runs.')
  await user.click(await screen.findByText('View unscheduled'))
  // Missing data must not be worded as a fact, neither as a person without availability nor as a
  // count of 0.
  expect(screen.queryByText(/No availability submitted|0 total runs/)).toBeNull()

  const policy = screen.getByLabelText('Hide employee availability tab')
  expect(policy).toBeDisabled()
  // Several alerts offer the same button text, so the search is narrowed to the surroundings of
  // the policy message.
  await user.click(within(policyFailure.parentElement ?? policyFailure).getByText('Try again'))
  await waitFor(() => expect(policy).toBeEnabled())
})

test('when one of two deletes fails, the other run is gone and the failure is said', async () => {
  const { user, backend, press } = await openAsBlank()
  await press('Include managers in candidate pool')
  // Waiting for each total makes sure that the first run is finished and listed before the next
  // click.
  for (const total of ['1 total run', '2 total runs']) {
    await press('Generate Suggestions')
    await screen.findByText(total)
  }
  await press('Runs history')
  await user.click(screen.getByLabelText('Select all'))
  await press('Delete selected runs')
  backend.failNext('DELETE /api/smart-shifts/runs/*')
  const question = within(screen.getByRole('dialog'))
  await user.click(question.getByText('Delete'))
  await question.findByText('Failed to delete selected runs.')
  await screen.findByText('1 total run')
  // The dialog stays open after the failure, and a second press deletes the run that was left.
  await user.click(question.getByText('Delete'))
  await waitFor(() => expect(backend.store.table('smart_shift_runs').list()).toEqual([]))
})
