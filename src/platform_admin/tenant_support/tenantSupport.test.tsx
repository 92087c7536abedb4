/*
 * Runs the support pages in the whole app against a test backend, following a manager through
 * tickets, drafts and consent. The tests lean on visible text and labels, and look at the recorded
 * requests where what is sent matters as much as what is shown.
 */
import { act, screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { browser } from '@/core/platform/browser'
import { renderApp } from '@/testing/renderApp'

// Runs once with a website type and once with none: the banner has to appear for this ticket in
// both cases.
test.each(['website_design', null])('banner and draft belong to the selected ticket (%s)', async (type) => {
  const { user } = await renderApp('/manager/tickets', {
    as: 'manager',
    prepare: ({ store }) => void store.table('support_tickets').update(3, { type }),
  })
  await user.click(await screen.findByText('website • Website Design'))
  await user.click(await screen.findByText('Approve website access'))
  await waitFor(() =>
    expect(browser.open).toHaveBeenCalledWith(expect.stringContaining('/manager/support-consent?token=')),
  )
  // Leaves an unsent reply on the first ticket, so that the empty field further down proves it did
  // not move along.
  await user.type(screen.getByLabelText('Reply'), 'Hi')

  await user.click(screen.getByText('billing • Invoice address'))
  // Waiting for a message of the second thread comes first. The absence checks after it would
  // otherwise pass while that thread is still loading.
  expect(await screen.findByText('Got it, thank you!')).toBeVisible()
  expect(screen.queryByText('Approve website access')).toBeNull()
  expect(screen.getByLabelText('Reply')).toHaveValue('')
  expect(screen.getByLabelText('Reply')).toBeDisabled()
})

test('on a phone Back leads from a ticket to the list, and its half-written reply is still there', async () => {
  const { user } = await renderApp('/manager/tickets', { as: 'manager', width: 360 })
  await user.click(await screen.findByText('website • Website Design'))
  // Emptied first, so the value expected at the end comes from this test's typing alone.
  await user.clear(await screen.findByLabelText('Reply'))
  await user.type(screen.getByLabelText('Reply'), 'Two more things')
  act(() => window.history.back())
  // At this width the list is not rendered while a ticket is open, so finding its row again shows
  // that Back closed the ticket.
  await user.click(await screen.findByText('website • Website Design'))
  expect(await screen.findByLabelText('Reply')).toHaveValue('Two more things')
})

test('a half-described problem outlasts a look at the page that it is about', async () => {
  const { user } = await renderApp('/manager/tickets', { as: 'manager' })
  // The trailing space is deliberate: the draft has to come back exactly as typed.
  await user.type(await screen.findByLabelText(/^Describe the issue/), 'Payslip ')
  act(() => window.history.pushState({}, '', '/manager/invoices'))
  // pushState changes the address without firing popstate, so the event is sent by hand to make
  // the router follow.
  act(() => window.dispatchEvent(new PopStateEvent('popstate')))
  // The other page must have appeared before going back; otherwise the form might never have been
  // unmounted and the test would prove nothing about the draft.
  await screen.findByText('Billing & Invoices')
  act(() => window.history.back())
  expect(await screen.findByLabelText(/^Describe the issue/)).toHaveValue('Payslip ')
})

test('consent needs the box, and travels without the browser’s session', async () => {
  // Signed in on purpose: only with a session present do the missing headers at the end mean that
  // it was left out.
  const { user, backend } = await renderApp('/manager/support-consent?token=unknown', { as: 'manager' })
  await user.click(await screen.findByText('Approve access'))
  expect(await screen.findByText('Please check the box to continue.')).toBeVisible()

  await user.click(screen.getByLabelText('I agree and approve temporary support access.'))
  await user.click(screen.getByText('Approve access'))
  expect(await screen.findByText('This approval link is invalid.')).toBeVisible()
  const [request, ...more] = backend.seen('POST /api/support/sessions/approve-by-token')
  // One request in all, so the first click, made without the box, sent nothing.
  expect(more).toEqual([])
  expect(request?.body).toEqual({ token: 'unknown', consent: true, consent_version: 'v1' })
  expect(request?.headers).not.toHaveProperty('authorization')
  expect(request?.headers).not.toHaveProperty('x-company-id')
})

test('a new ticket needs a description, and opens once it is created', async () => {
  const { user, backend } = await renderApp('/manager/tickets', { as: 'blank' })
  expect(await screen.findByText('No tickets yet.')).toBeVisible()
  // Submits the empty form. The single request expected at the end shows that this attempt was
  // held back.
  await user.click(screen.getByText('Create Ticket'))
  await user.type(screen.getByLabelText(/^Describe the issue/), ' Help ')
  // The double click guards against a second ticket from its second half.
  await user.dblClick(screen.getByText('Create Ticket'))
  expect(await screen.findByRole('log')).toHaveTextContent('Help')
  // Exactly one request, with the spaces around "Help" trimmed and the empty sub subject left out.
  expect(backend.seen('POST /api/support/tickets').map(({ body }) => body)).toEqual([
    { subject: 'website', description: 'Help' },
  ])
})
