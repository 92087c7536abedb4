/*
 * Drives the whole meetings page through its visible controls against a simulated back end, at a
 * fixed time. The first test follows a deletion and the list of invited people, the second follows
 * who gets invited and what happens when an answer is lost. Both check the recorded requests
 * besides the screen, since one sent too early or twice need not show there.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { typeOver } from '@/testing/typeOver'

test('a meeting stays until its deletion is accepted, and whoever a filter hides stays named among the invited', async () => {
  const { user, backend } = await renderApp('/manager/meetings', { as: 'manager', now: '2026-03-10T16:00:00Z' })
  // Fails one deletion only, so the first confirmation shows the error and the second, in the same
  // open dialog, gets through.
  backend.failNext('DELETE /api/meetings/*')
  await user.click(await screen.findByLabelText('Delete Team huddle', {}, { timeout: 15_000 }))
  const question = within(await screen.findByRole('dialog'))
  // Opening the question must not send anything yet.
  expect(backend.seen('DELETE /api/meetings/*')).toEqual([])
  await user.click(question.getByText('Delete'))
  expect(await question.findByText('Failed to delete meeting')).toBeVisible()
  await user.click(question.getByText('Delete'))
  await waitFor(() => expect(screen.queryByText('Team huddle')).toBeNull())

  await user.click(screen.getByText('+ Create Meeting'))
  await user.click(await screen.findByLabelText('Employees'))
  // A choice made by hand marks `recruiter_ids` as dirty, so the next opening leaves it alone
  // instead of inviting the selected employee.
  await user.click(await screen.findByText('Sofia Marin'))
  await user.click(screen.getByText('Cancel'))
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  await user.click(screen.getByText('All departments'))
  // Changing the filter also drops the chosen employee, and the page falls back to the first one
  // of the new list.
  await user.click(screen.getByText(/^Treatment/))
  await waitFor(() => expect(screen.getByLabelText('Select Employee')).toHaveValue('Elias Berg'))
  expect(backend.seen('GET /manager/recruiters/2/availability')).not.toEqual([])
  await user.click(screen.getByText('+ Create Meeting'))
  const dialog = within(await screen.findByRole('dialog'))
  // Invited before the filter changed and no longer the selected employee, yet still named.
  expect(dialog.getByText('Maya Okafor')).toBeInTheDocument()
  await user.click(dialog.getByText('Save'))
  expect(await dialog.findByText('Please fill date, start & end')).toBeInTheDocument()
  // The date and times were left blank, so the refusal must come before any request.
  expect(backend.seen('POST /manager/add-meeting')).toEqual([])
})

test('a meeting invites whom the page shows, and one without an answer is not sent again unasked', async () => {
  const { user, backend } = await renderApp('/manager/meetings', { as: 'manager', now: '2026-03-10T16:00:00Z' })
  await user.click(await screen.findByLabelText('Select Employee'))
  await user.click(await screen.findByText('Theo Laurent'))
  async function fillIn(day: string) {
    await user.click(screen.getByText('+ Create Meeting'))
    await typeOver(user, await screen.findByLabelText('Date'), day)
    await typeOver(user, screen.getByLabelText('Start Time'), '7:00 PM')
    await typeOver(user, screen.getByLabelText('End Time'), '8:00 PM')
    await user.type(screen.getByLabelText('Invite Link'), 'zoom.us/j/5')
    await user.click(screen.getByText('Save'))
  }
  // The meeting can be found again although its answer is lost, so the page still reports success.
  backend.loseAnswer('POST /manager/add-meeting')
  await fillIn('3/14/2026')
  await screen.findByText(/: meeting created for Theo Laurent\.$/)
  // `toMatchObject` compares array lengths too, so this also proves that a single request went
  // out. The link was typed without a scheme and is sent with one.
  expect(backend.seen('POST /manager/add-meeting')).toMatchObject([
    { body: { recruiter_ids: [7], invite_link: 'https://zoom.us/j/5' } },
  ])

  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  // This time the outcome stays unknown, and the dialog remains open until it is cancelled.
  backend.dropNext('POST /manager/add-meeting')
  await fillIn('3/15/2026')
  await screen.findByText(/^No answer came/)
  await user.click(screen.getByText('Cancel'))
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  // The save action lives in the page, not in the dialog, so it still remembers the unanswered
  // request after reopening.
  await user.click(screen.getByText('+ Create Meeting'))
  await user.click(await screen.findByText('Save'))
  await screen.findByText('Do this again?')
  // One request for each of the two days; a third would mean that the last save was repeated
  // before anybody agreed.
  expect(backend.seen('POST /manager/add-meeting')).toHaveLength(2)
})
