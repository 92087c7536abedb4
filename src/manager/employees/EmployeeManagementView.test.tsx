/*
 * Drives the manager's pages as a user would and checks both what they show and what reached the
 * backend. The backend of renderApp can refuse, hold or lose an answer, which brings about the
 * moments between a click and its result. Such a disturbance has to be set up before the click
 * that sends the request. Several tests end on the recorded requests or the stored rows, since a
 * message alone would not prove what was saved.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { savedFiles } from '@/testing/savedFiles'

const PATH = '/manager/employee-management'
/**
 * Reduces recorded requests to their payloads, so that a comparison does not depend on anything
 * else in the record.
 */
const bodies = (requests: { body: unknown }[]) => requests.map(({ body }) => body)

test('full HR access replaces limited access at once, and both come back when it is refused', async () => {
  const { user, backend } = await renderApp(PATH, {
    as: 'manager',
    // Employee 2 starts with limited access, so the refused change has a state to come back to
    // that differs from both switches being off.
    prepare: ({ store }) => store.table('staff').update(2, { can_manage_onboarding_limited: true }),
  })
  // The controls arrive after the card is opened, so the first switch is awaited; the second is
  // drawn with it and can be read at once.
  await user.click(await screen.findByText('Elias Berg'))
  const full = await screen.findByLabelText('HR onboarding access')
  const limited = screen.getByLabelText('Limited HR onboarding access')
  // Refuses a single request: the same click further down goes through.
  backend.failNext('PATCH /manager/recruiters/2')
  await user.click(full)
  await screen.findByText('Failed to update onboarding access.')
  // The return of the old value is what has to be awaited. Both switches are set back together, so
  // the other one is checked without waiting.
  await waitFor(() => expect(limited).toBeChecked())
  expect(full).not.toBeChecked()

  // With the answer held back, the new values can only come from the page itself. Full access is
  // on, limited access is off and cannot be switched while full access stands.
  const release = backend.holdNext('PATCH /manager/recruiters/2')
  await user.click(full)
  expect(full).toBeChecked()
  expect(limited).not.toBeChecked()
  expect(limited).toBeDisabled()

  // What was saved stays, even when the reload after it fails.
  backend.failNext('GET /manager/recruiters')
  // Released only now, because the reload follows the saved change and its failure has to be in
  // place by then.
  release()
  await screen.findByText('Onboarding access updated.')
  await screen.findByText('Failed to fetch employees.')
  expect(full).toBeChecked()
  // Takes the latest request, whatever the refused first click left in the record. One payload
  // carries both flags, so the two cannot be saved apart.
  expect(bodies(backend.seen('PATCH /manager/recruiters/2')).at(-1)).toEqual({
    can_manage_onboarding: true,
    can_manage_onboarding_limited: false,
  })
})

test('an employee is archived after a question that outlasts a failure, and restored', async () => {
  const { user, backend } = await renderApp(PATH, { as: 'manager' })
  await user.click(await screen.findByText('Nora Feld'))
  await user.click(await screen.findByText('Archive'))
  // The card behind the dialog has a button with the same text, so the search is kept to the
  // dialog.
  const dialog = within(screen.getByRole('dialog'))
  // The button is disabled while the coming work loads, and a click before that would do nothing.
  await waitFor(() => expect(dialog.getByText('Archive')).toBeEnabled())
  backend.failNext('PATCH /manager/recruiters/11/archive')
  await user.click(dialog.getByText('Archive'))
  await dialog.findByText('Archive failed.')
  await user.click(dialog.getByText('Archive'))
  // Archived employees are left out of the list until the switch below is on, so the name
  // disappears.
  await waitFor(() => expect(screen.queryByText('Nora Feld')).toBeNull())

  await user.click(screen.getByLabelText('Show archived employees'))
  await user.click(await screen.findByText('Nora Feld'))
  await user.click(await screen.findByText('Restore'))
  await screen.findByText(/^Employee restored\. .* open to clients again\.$/)
  expect(backend.store.table('staff').get(11)?.status).toBe('active')
})

test('archiving names the visits that lie ahead, and a manager is warned before leaving the role', async () => {
  const { user, backend } = await renderApp(PATH, { as: 'manager' })
  await user.click(await screen.findByText('Elias Berg'))
  await user.click(await screen.findByText('Archive'))
  const dialog = within(screen.getByRole('dialog'))
  // Any number will do, as the count depends on the sample data and the current day.
  await dialog.findByText(/^\d+ booked visits$/)
  expect(dialog.getByText('Reassign or cancel them')).toHaveAttribute('href', expect.stringMatching(/employee=2$/))
  await user.click(dialog.getByText('Cancel'))

  await user.click(screen.getByText('Maya Okafor'))
  // The first card is still open, so two role fields are expected once the second card's controls
  // have loaded.
  await waitFor(() => expect(screen.getAllByLabelText('Role')).toHaveLength(2))
  // Maya's card has to stand before the other one. The warning appears only for the signed-in
  // user's own record, so the other field would save the role at once.
  await user.click(screen.getAllByLabelText('Role')[0] as HTMLElement)
  await user.click(screen.getByText('Employee', { selector: '[role=option]' }))
  await screen.findByText(/only another manager can give it back/)
  await user.click(screen.getByText('Cancel'))
  // Covers both cancelled questions: neither the archiving nor the change of role may have sent
  // anything.
  expect(backend.seen('PATCH /manager/recruiters/*')).toEqual([])
})

test('cancelling the question for a reason rejects nobody; an approved candidate joins the team once', async () => {
  const { user, backend } = await renderApp(PATH, { as: 'manager' })
  // Picked by its state and not by name, so the test holds for whichever candidate is pending in
  // the sample data.
  const candidate = backend.store.table('candidates').find((row) => row.conversion_status === 'pending')
  const row = within((await screen.findByText(String(candidate?.name))).closest('tr') as HTMLElement)
  await user.click(row.getByText('Reject'))
  await user.click(screen.getByText('Cancel'))
  expect(backend.seen(`POST /manager/candidates/${candidate?.id}/reject-conversion`)).toEqual([])

  // The second click of the pair must not send a second approval, which the count below proves.
  await user.dblClick(row.getByText('Approve'))
  // This is the description line of an employee's card, so the list has been read again after the
  // approval.
  await screen.findByText(`${candidate?.email} • America/Toronto`)
  expect(backend.seen(`POST /manager/candidates/${candidate?.id}/approve-conversion`)).toHaveLength(1)
  // The backend gives out the employee's id on approval, so the expected link is built from the
  // stored row.
  const hired = backend.store.table('candidates').get(Number(candidate?.id))?.employee_recruiter_id
  expect(await screen.findByText('Open the profile')).toHaveAttribute(
    'href',
    `/manager/employee-profiles?employee_id=${hired}`,
  )
})

test('the question before a rejected candidate is made an employee', async () => {
  const { user, backend } = await renderApp(PATH, { as: 'manager' })
  const candidates = backend.store.table('candidates')
  const { id = 0, name } = candidates.find((row) => row.conversion_status === 'pending') ?? {}
  // Changed after the page has opened, so the question has to rest on what is read at the click.
  candidates.update(id, { status: 'Rejected' })
  await user.click(await screen.findByLabelText(`Approve ${name}`))
  await user.click(within(await screen.findByRole('dialog')).getByText('Go back'))
  expect(backend.seen(`POST /manager/candidates/${id}/approve-conversion`)).toEqual([])

  await user.click(screen.getByLabelText(`Approve ${name}`))
  // The approval is carried out but its answer never arrives. The page has to find out from the
  // list of employees that it was done, and report success.
  backend.loseAnswer('POST /manager/candidates/*/approve-conversion')
  await user.click(await screen.findByText('Approve all the same'))
  await screen.findByText(new RegExp(`^Conversion approved. ${name}`))
  expect(candidates.get(id)?.conversion_status).toBe('approved')
})

test('a comparison outlives a failure and its view, and is saved on as many pages as it needs', async () => {
  const { user, backend } = await renderApp('/manager/overview', { as: 'manager' })
  await user.click(await screen.findByText('Compare Employees'))
  await user.click(await screen.findByLabelText('Select Employees'))
  await user.click(await screen.findByText('Sofia Marin (colleague@demo.test)'))
  await user.click(screen.getByText('Compare', { selector: 'button' }))
  await screen.findByText('Sofia Marin', { selector: 'h3' })
  backend.failNext('GET /manager/recruiters/compare')
  await user.click(screen.getByText('Compare', { selector: 'button' }))
  await screen.findByText('Failed to load employee stats.')

  const menu = within(screen.getByLabelText('manager navigation'))
  await user.click(menu.getByLabelText('Employee'))
  // Clearing the filter also empties the choice of compared employees. That is why the comparison
  // is still drawn on return, while the chosen option is gone.
  await user.click(await screen.findByText('Clear filter'))
  await user.click(menu.getByLabelText('Overview'))
  await user.click(await screen.findByText('Compare Employees'))
  await screen.findByText('Sofia Marin', { selector: 'h3' })
  expect(screen.queryByText('Sofia Marin (colleague@demo.test)')).toBeNull()

  // Bookings equal the id, running from 0 to 59, so finding "59 bookings" in the PDF shows that
  // the last employee was printed too.
  const many = Array.from({ length: 60 }, (_, id) => ({
    id,
    first_name: `No. ${id}`,
    total_bookings: id,
    conversion_rate: 5,
  }))
  // Used with status 200 and a body, this gives a prepared answer in place of a failure.
  backend.failNext('GET /manager/recruiters/compare', 200, many)
  await user.click(screen.getByText('Compare', { selector: 'button' }))
  await screen.findByText('No. 59', { selector: 'h3' })
  await user.click(screen.getByText('Export PDF'))
  await waitFor(() => expect(savedFiles()[0]?.name).toBe('employee-comparison.pdf'))
  const pdf = (await savedFiles()[0]?.blob.text()) ?? ''
  expect(pdf).toContain('59 bookings')
  expect(pdf).toMatch(/Last 14 Days, until \w+ \d+, \d{4}/)
  // The word boundary keeps "/Type /Pages", the parent node of the page tree, out of the count.
  // More than two matches means three pages or more.
  expect(pdf.match(/\/Type \/Page\b/g)?.length).toBeGreaterThan(2)

  await user.click(screen.getByLabelText('Time Range (days)'))
  await user.click(await screen.findByText('Last 7 Days'))
  // The comparison was made for 14 days, so it may no longer be offered for saving once 7 are
  // chosen.
  expect(screen.queryByText('Export PDF')).toBeNull()
})
