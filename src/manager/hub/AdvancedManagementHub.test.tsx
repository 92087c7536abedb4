/*
 * Drives the hub page through the rendered app against a backend whose answers can be held or
 * replaced. The tests cover the provider buttons, the difference between an unreachable and an
 * unfinished account, and the full-page state of a dialog. Replacements are set for the next
 * request of a route, so each must be in place before the click or render that sends it.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { browser } from '@/core/platform/browser'
import { renderApp } from '@/testing/renderApp'
import { watchNewTab } from '@/testing/watchNewTab'

const HUB = '/manager/advanced-management'

test('the dashboard’s tab opens within the click, and closes again when no link comes', async () => {
  const { user, backend } = await renderApp(HUB, { as: 'manager', width: 360 })
  await screen.findByText('Charges enabled - payouts enabled')
  const { tab, shown } = watchNewTab()
  // Holding the answer keeps the request under way, so that the labels and disabled buttons in
  // between can be checked.
  const release = backend.holdNext('POST /connect/dashboard-login')
  // Two quick clicks must still open a single tab.
  await user.dblClick(screen.getByText('Open Stripe dashboard'))
  expect(window.open).toHaveBeenCalledOnce()
  expect(await screen.findByText('Opening...')).toBeEnabled()
  expect(screen.getByText('Resume onboarding')).toBeDisabled()
  release()
  await waitFor(() => expect(shown()).toMatch(/\/dashboard$/))
  expect(tab.opener).toBeNull()

  // Status 200 with a `javascript:` address counts as no link, so the tab opened beforehand has to
  // be closed.
  backend.failNext('POST /connect/dashboard-login', 200, { url: 'javascript:alert(1)' })
  await user.click(await screen.findByText('Open Stripe dashboard'))
  await screen.findByText('Stripe did not return a link. Try again in a moment.')
  expect(tab.close).toHaveBeenCalledOnce()
})

test('a failed reading is no verdict on the account, but a refusal for unfinished onboarding is', async () => {
  const { user, backend } = await renderApp(HUB, {
    as: 'manager',
    // The status is requested as the page renders, so this fault must be set beforehand.
    prepare: ({ faults }) => faults.failNext('GET /connect/status'),
  })
  await screen.findByText('Unable to reach Stripe Connect.')
  expect(screen.queryByText('Stripe Connect charges disabled')).toBeNull()
  backend.failNext('GET /connect/status', 412)
  await user.click(screen.getByText('Try again'))
  await screen.findByText('Stripe Connect charges disabled')

  backend.failNext('POST /connect/start', 200, { account_link: 'https://provider.test/begin' })
  await user.click(screen.getByText('Finish Stripe setup'))
  await waitFor(() => expect(vi.mocked(browser.open).mock.calls).toEqual([['https://provider.test/begin']]))
})

test('a dialog that was closed in full page comes back windowed', async () => {
  const { user } = await renderApp(HUB, { as: 'manager' })
  await user.click(await screen.findByText('Promotions'))
  // A function, because the dialog is a new element after it is reopened.
  const dialog = () => within(screen.getByRole('dialog', { name: 'Promotions' }))
  await user.click(dialog().getByLabelText('Open full page'))
  expect(dialog().queryByText('Close')).toBeNull()
  await user.click(dialog().getByLabelText('close'))
  await user.click(screen.getByText('Promotions'))
  expect(dialog().getByText('Close')).toBeVisible()
})
