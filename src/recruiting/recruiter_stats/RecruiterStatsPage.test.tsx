/*
 * Drives the statistics page as a manager against a fake back end. It covers how a goal's target
 * is cleaned before saving, how one outcome replaces another, what stays visible when the chart
 * fails, and what the delete dialog says before anything is sent.
 */
import { screen, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('a goal is saved with a whole target, and a failure takes the place of the last success', async () => {
  const { user, backend } = await renderApp('/recruiter-stats/9', { as: 'manager' })
  const goal = within(await screen.findByLabelText('Fill the stylist pipeline'))
  await user.clear(goal.getByLabelText('Target'))
  await user.paste('12 people')
  // "12 people" is no number, so the draft holds NaN and saving is disabled. Further down, 12.7 is
  // sent as 12.
  expect(goal.getByText('Save')).toBeDisabled()
  await user.clear(goal.getByLabelText('Target'))
  await user.paste('12.7')
  await user.click(goal.getByText('Save'))
  await screen.findByText('Goal updated.')
  expect(backend.seen('PUT /manager/goals/*')[0]?.body).toMatchObject({ target: 12, recruiter_id: 9 })

  backend.failNext('DELETE /manager/goals/*')
  await user.click(goal.getByText('Delete'))
  expect(await screen.findByText('Failed to delete goal.')).toBeVisible()
  expect(screen.queryByText('Goal updated.')).toBeNull()
  // The failed deletion must leave the row in place.
  expect(goal.getByLabelText('Goal Name')).toBeVisible()
})

test('a chart that fails leaves the profile, and the bookings are not asked for', async () => {
  const { backend } = await renderApp('/recruiter-stats/9', {
    as: 'manager',
    // The fault is set before the page renders, since the chart is requested during loading.
    prepare: ({ faults }) => faults.failNext('GET */chart'),
  })
  expect(await screen.findByText('Failed to load recruiter stats.')).toBeVisible()
  expect(screen.getByText("Hana Petrova's Profile")).toBeVisible()
  // Bookings wait for a successful chart, so their request must never have gone out.
  expect(backend.seen('GET /manager/recruiter-stats/9')).toEqual([])
})

test.each([
  [2, /^\d+ booked visits$/],
  [9, /^\d+ interviews$/],
])('deleting employee %i names what lies ahead', async (id, work) => {
  const { user, backend } = await renderApp(`/recruiter-stats/${id}`, { as: 'manager' })
  await user.click(await screen.findByText('Delete Recruiter'))
  const question = within(await screen.findByRole('dialog'))
  await question.findByText(work)
  await user.click(question.getByText('Cancel'))
  // Cancelling must send no deletion.
  expect(backend.seen('DELETE /manager/recruiters/*')).toEqual([])
})
