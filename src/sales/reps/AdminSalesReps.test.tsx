/*
 * Runs the admin's roster of sales reps against a simulated back end, through the rendered app.
 * The tests cover what is awkward about creating, pausing and deactivating a rep: an invitation
 * that fails, an answer that is lost, a record that must be sent whole, and the warnings before a
 * deactivation. Each test renders its own app and steers the back end before the step that
 * matters.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('a rep whose invitation fails is created all the same, and the page says so', async () => {
  const { user, backend } = await renderApp('/admin/sales/reps', { as: 'admin' })
  await user.click(await screen.findByText('Create Sales Rep'))
  await user.type(screen.getByLabelText(/^Full name/), 'Jo')
  // Enter submits the form with "jo", which has no @, so the dialog's own check refuses it.
  await user.type(screen.getByLabelText(/^Email/), 'jo{Enter}')
  expect(await screen.findByText('Please enter a valid email.')).toBeVisible()

  // Fails the invitation alone; the creation before it goes through.
  backend.failNext('POST */reset-password')
  await user.type(screen.getByLabelText(/^Email/), '@x.test{Enter}')
  expect(await screen.findByText('Rep created, but no invite email was sent.')).toBeVisible()
  // The total includes the new rep, so the roster was loaded again. One of the five is hidden
  // because "Active only" starts switched on.
  expect(await screen.findByText('Showing 4 of 5')).toBeVisible()
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
})

test('pausing an AI rep sends its whole record', async () => {
  const { user, backend } = await renderApp('/admin/sales/reps', { as: 'admin' })
  const card = within(await screen.findByLabelText('Nova (AI caller)'))
  await user.click(card.getByText('Pause AI'))
  expect(await card.findByText('AI paused')).toBeVisible()
  // Every editable field is sent, though the click changed only `ai_sdr_paused`.
  expect(backend.seen('PATCH /platform-admin/sales/reps/3').map(({ body }) => body)).toEqual([
    { full_name: 'Nova (AI caller)', email: 'nova@demo.test', phone: '', is_ai_agent: true, ai_sdr_paused: true },
  ])
})

test('a rep who had the address before is not taken for the new one, and gets no password link', async () => {
  const { user, backend } = await renderApp('/admin/sales/reps', { as: 'admin' })
  await user.click(await screen.findByText('Create Sales Rep'))
  await user.type(screen.getByLabelText(/^Full name/), 'Jo')
  // This address already belongs to the AI rep on the roster.
  await user.type(screen.getByLabelText(/^Email/), 'nova@demo.test')
  // With the answer lost, the page must find out for itself whether the rep was created, and a
  // match by address alone would pick the wrong one.
  backend.dropNext('POST /platform-admin/sales/reps')
  await user.keyboard('{Enter}')
  expect(await screen.findByText(/^No answer came/)).toBeVisible()
  // A link sent here would have gone to a rep who was there before.
  expect(backend.seen('POST */reset-password')).toEqual([])
})

test('deactivating a rep says which leads and callers depend on them', async () => {
  const { user } = await renderApp('/admin/sales/reps', {
    as: 'admin',
    // Makes one department ring rep 1 alone, so that the second warning has something to name.
    // `void` drops whatever the update returns.
    prepare: ({ store }) =>
      void store.table('inbound_departments').update(1, { ring_strategy: 'fixed_rep', fixed_rep_id: 1 }),
  })
  await user.click(within(await screen.findByLabelText('Remy Castillo')).getByText('Deactivate'))
  expect(await screen.findByText(/their \d+ open leads .* Calls to Sales ring only for them/)).toBeVisible()
})
