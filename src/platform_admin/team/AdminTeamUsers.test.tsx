/*
 * Tests the Team page against the recording backend: loading and saving coverage, the questions
 * asked before open tickets lose their agent, and the view of somebody without permission. Each
 * user's card is found by its e-mail address, which is the accessible name of the group. The
 * recorded requests show what was sent, and also that nothing was sent while a question was still
 * open.
 */
import { screen, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('coverage is saved only after it has loaded', async () => {
  const { user, backend } = await renderApp('/admin/team', { as: 'admin' })
  const card = within(await screen.findByLabelText('agent@demo.test'))
  expect(card.getByText(/Not loaded/)).toBeVisible()
  // Set before the click because opening the dialog is what loads the coverage; the card had asked
  // for nothing, hence "Not loaded".
  backend.failNext('GET /platform-admin/team/coverage/*')
  await user.click(await card.findByText('Edit coverage'))
  const dialog = within(await screen.findByRole('dialog'))
  expect(await dialog.findByText('Failed to load coverage.')).toBeVisible()
  // With nothing loaded, saving could replace the stored coverage with an empty list.
  expect(dialog.getByText('Save')).toBeDisabled()

  await user.click(dialog.getByText('Try again'))
  await user.click(await dialog.findByText('Select all'))
  // "Select all" has ticked every subject, so this click takes Payroll away and the other four are
  // sent.
  await user.click(dialog.getByLabelText('Payroll'))
  await user.click(dialog.getByText('Save'))
  expect(await card.findByText('Billing')).toBeVisible()
  expect(backend.seen('PUT /platform-admin/team/coverage/*')).toMatchObject([
    { body: { subjects: ['website', 'booking', 'billing', 'general'] } },
  ])
})

test('two who edit one agent’s coverage keep each other’s changes', async () => {
  const { user, backend } = await renderApp('/admin/team', { as: 'admin' })
  const card = within(await screen.findByLabelText('agent@demo.test'))
  await user.click(await card.findByText('Edit coverage'))
  await user.click(await screen.findByLabelText('Billing'))
  const accounts = backend.store.table('accounts')
  // Plays the second editor by changing the stored row while the dialog still shows the older
  // coverage.
  accounts.update(accounts.find(({ email }) => email === 'agent@demo.test')?.id ?? 0, {
    coverage: ['website', 'payroll'],
  })
  await user.click(screen.getByText('Save'))
  await card.findByText('Payroll')
  // The store now holds website and payroll, and this dialog added billing. Sending the dialog's
  // own list would have lost payroll, so the request must carry the other person's change and this
  // one together.
  expect(backend.seen('PUT /platform-admin/team/coverage/*')).toMatchObject([
    { body: { subjects: ['website', 'billing', 'payroll'] } },
  ])
})

test('whose tickets would wait for nobody is deactivated only after a question', async () => {
  const { user, backend } = await renderApp('/admin/team', { as: 'admin' })
  const card = within(await screen.findByLabelText('agent@demo.test'))
  await user.click(await card.findByText('Deactivate'))
  expect(await screen.findByText(/will answer their 1 open ticket until/)).toBeVisible()
  await user.click(screen.getByText('Go back'))
  // Going back must leave the account alone, so no PATCH may have been sent.
  expect(backend.seen('PATCH /platform-admin/team/users/*')).toEqual([])

  // This account has no open tickets to count, so the click deactivates it without a question.
  await user.click(within(screen.getByLabelText('operations@demo.test')).getByText('Deactivate'))
  expect(await screen.findByText('User deactivated.')).toBeVisible()
})

test('a subject of which an agent has open tickets is taken from them only after a question', async () => {
  const { user, backend } = await renderApp('/admin/team', { as: 'admin' })
  const card = within(await screen.findByLabelText('agent@demo.test'))
  await user.click(await card.findByText('Edit coverage'))
  // Clearing drops every loaded subject, among them the one with the agent's open ticket.
  await user.click(await screen.findByText('Clear'))
  await user.click(screen.getByText('Save'))
  expect(await screen.findByText(/would no longer see 1 open ticket of their own/)).toBeVisible()
  // The question comes before the save, so nothing may have been sent yet.
  expect(backend.seen('PUT /platform-admin/team/coverage/*')).toEqual([])
})

test('a support agent is told that the page is not theirs', async () => {
  await renderApp('/admin/team', { as: 'agent' })
  expect(await screen.findByText('You don’t have permission to view Team management.')).toBeVisible()
})
