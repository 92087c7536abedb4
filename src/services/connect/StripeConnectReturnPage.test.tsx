/*
 * Drives the page to which Stripe onboarding returns, through the rendered app and a test backend,
 * and checks the reading of a status answer directly. The first test is one sequence in which the
 * steps build on the state left before them, from not connected to able to charge.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { watchNewTab } from '@/testing/watchNewTab'
import { readStripeConnectStatus } from '../shared/stripeConnect'

const PATH = '/settings/payments/stripe/return'

test('an account without a dashboard gets its onboarding instead, and the page follows its state', async () => {
  const { user, backend } = await renderApp(PATH, { as: 'blank' })
  await screen.findByText('Not connected yet — start onboarding from Settings.')
  // Watching starts before the click, so that `shown()` can tell which address the click opened.
  const { shown } = watchNewTab()
  await user.click(screen.getByText('Open Stripe Dashboard'))
  await screen.findByText('Stripe needs: business_profile.url, external_account, tos_acceptance.date')
  expect(shown()).toMatch(/\/onboarding$/)

  // The call itself succeeds with an empty body, so the page has to notice on its own that the
  // address is absent.
  backend.failNext('POST /connect/refresh-link', 200, {})
  await user.click(screen.getByText('Finish onboarding'))
  await screen.findByText('Stripe did not return a redirect URL.')

  const body = new URLSearchParams({ action: 'ready' })
  // Posts the form straight to the onboarding address. The rendered page shows the new state after
  // the click on refresh below.
  const answer = await backend.fetch(new Request(String(shown()), { method: 'POST', body }))
  expect(answer.headers.get('Location')).toContain(PATH)
  await user.click(screen.getByText('Refresh status'))
  await screen.findByText(/Charges are enabled/)
  expect(await screen.findByText('Checkout & Payments')).toHaveAttribute('href', expect.stringMatching(/tab=checkout$/))
  await waitFor(() => expect(screen.queryByText(/redirect URL/)).toBeNull())
  expect(screen.getByText('Update details')).toBeEnabled()
})

test('without a session the page asks for one', async () => {
  await renderApp('/settings/payments/stripe/refresh')
  expect(await screen.findByText('Please sign in as a manager to continue.')).toBeVisible()
})

test('an account that can charge counts as connected unless the answer denies it', () => {
  const answers = [{ charges_enabled: true }, { charges_enabled: true, connected: false }, {}, null]
  // An explicit `connected: false` outweighs `charges_enabled`, and an empty or null answer reads
  // as not connected.
  expect(answers.map((answer) => readStripeConnectStatus(answer).connected)).toEqual([true, false, false, false])
})
