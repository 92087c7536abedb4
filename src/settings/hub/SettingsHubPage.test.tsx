/*
 * Runs the settings pages in the whole app against a sandbox backend, whose faults and held
 * requests the tests control. Most tests open a tab, act as a manager would and then compare three
 * things: what is on the screen, which requests were sent and what the sandbox has stored. They
 * centre on saving without losing or overwriting anything, on the question asked before unsaved
 * input is dropped, and on the way addresses lead to tabs. Waiting for a message or an enabled
 * button before the next step matters throughout, since the saves are asynchronous.
 */
import { SUNRISE_ID } from '@sandbox/business/companies'
import { timePolicyOf } from '@sandbox/business/timeRecords'
import type { Backend } from '@sandbox/core/backend'
import { setAccountStage } from '@sandbox/services/connect/accounts'
import { changeCheckoutRules, checkoutRulesOf, settingsOf } from '@sandbox/settings/data'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { browser } from '@/core/platform/browser'
import { renderApp } from '@/testing/renderApp'

/**
 * `prepare` receives the sandbox backend, for tests that need other stored data than it starts
 * with.
 */
const open = (tab: string, prepare?: (backend: Backend) => void) =>
  renderApp(`/manager/settings?tab=${tab}`, { as: 'manager', prepare })

/**
 * Each row holds the page below `/manager/`, the path that is both loaded and saved, the save
 * button and the message after saving. `ARTIST` is in capitals because the names in an address are
 * matched without regard to case.
 */
const FORMS = [
  ['settings?tab=workspace', '/settings', 'Save changes', 'Workspace settings saved.'],
  ['settings?tab=workspace', '/admin/time-tracking-settings', 'Save policy', 'Time tracking policy saved.'],
  ['settings?tab=workspace', '/admin/booking-reminder-policy', 'Save reminders', 'Reminder settings saved.'],
  ['settings?tab=profession', '/settings', 'Save Company Default Industry', 'Default profession updated.'],
  [
    'settings?tab=reviews-tips',
    '/admin/review-tip-settings',
    'Save review & tip settings',
    'Review & tip settings saved.',
  ],
  ['settings?tab=ARTIST', '/admin/availability-permissions', 'Save all settings', 'Settings saved.'],
  ['settings?tab=client', '/admin/client-video-policy', 'Save', 'Settings saved.'],
  ['settings?tab=payments', '/admin/company-profile', 'Save Stripe Settings', 'Stripe payment settings saved.'],
  ['CompanyProfile', '/admin/company-profile', 'Save Company Profile', 'Company profile saved successfully.'],
] as const

/**
 * Everything that the forms in the table above could alter, gathered for a comparison before and
 * after the save.
 */
const storedSettings = (backend: Backend) => [
  backend.store.table('companies').get(SUNRISE_ID),
  checkoutRulesOf(backend, SUNRISE_ID),
  settingsOf(backend, SUNRISE_ID),
  timePolicyOf(backend, SUNRISE_ID),
]

test.each(FORMS)(
  '%s: %s cannot be saved unloaded, and an untouched save changes nothing',
  async (page, path, button, saved) => {
    const { user, backend } = await renderApp(`/manager/${page}`, {
      as: 'manager',
      prepare(sandbox) {
        // Moves a stored value away from its starting one, so that a form that sent its own
        // defaults would be caught by the comparison at the end.
        changeCheckoutRules(sandbox, SUNRISE_ID, { allow_card_on_file: true })
        sandbox.faults.failNext(`GET ${path}`)
      },
    })
    const before = storedSettings(backend)
    const retry = await screen.findByText(/^(Try again|Retry loading)/)
    // Without loaded data there must be no save button, or a save could write empty fields over
    // the stored ones.
    expect(screen.queryByText(button)).toBeNull()

    await user.click(retry)
    await user.click(await screen.findByText(button))
    // The message has to come first: compared any earlier, the records could be equal merely
    // because the save had not arrived yet.
    expect(await screen.findByText(saved)).toBeVisible()
    expect(storedSettings(backend)).toEqual(before)
  },
)

test('a typed policy outlasts a refusal, and its save holds although the reload fails', async () => {
  const { user, backend } = await open('workspace')
  // An emptied field is sent as 0, as the last request body below shows.
  await user.clear(await screen.findByLabelText('Max cancels / month'))
  await user.type(screen.getByLabelText('Free-cancel window (h)'), '240')

  backend.failNext('POST /settings', 400, { error: 'Not today.' })
  await user.click(screen.getByText('Save changes'))
  expect(await screen.findByText('Not today.')).toBeVisible()

  // The save is held back so that the failure of the reload can be arranged while it is under way.
  // Arranged later, it could miss the reload.
  const release = backend.holdNext('POST /settings')
  await user.click(screen.getByText('Save changes'))
  // The refused save counts too, so the held one is the second.
  await waitFor(() => expect(backend.seen('POST /settings')).toHaveLength(2))
  backend.failNext('GET /settings')
  release()
  // Both texts must appear: the save went through, and only the reload after it failed.
  expect(await screen.findByText('Workspace settings saved.')).toBeVisible()
  expect(await screen.findByText('Try again')).toBeVisible()
  // The 240 typed before the refusal is still sent, together with settings that nobody touched.
  expect(backend.seen('POST /settings').at(-1)?.body).toMatchObject({
    cancellation_window_hours: 240,
    max_cancels_per_month: 0,
    workspace_name: 'Sunrise Studio',
    text_theme: 'light',
  })
  expect(backend.seen('GET /embed-snippet')).toHaveLength(2)
})

test('a second save of the policy leaves alone what somebody else has changed since the first', async () => {
  const { user, backend } = await open('workspace')
  await user.type(await screen.findByLabelText('Free-cancel window (h)'), '240')
  await user.click(screen.getByText('Save changes'))
  // The first save must have reached the store before the other person's change is made, or it
  // would overwrite the 72 set next.
  await waitFor(() => expect(checkoutRulesOf(backend, SUNRISE_ID).cancellation_window_hours).toBe(240))
  // Written straight into the sandbox, so the open page does not learn of it.
  changeCheckoutRules(backend, SUNRISE_ID, { cancellation_window_hours: 72 })
  await user.type(screen.getByLabelText('Max cancels / month'), '30')
  await waitFor(() => expect(screen.getByText('Save changes')).toBeEnabled())
  await user.click(screen.getByText('Save changes'))
  await waitFor(() => expect(checkoutRulesOf(backend, SUNRISE_ID).max_cancels_per_month).toBe(30))
  // Had the second save sent the form's 240 again, the 72 would be gone.
  expect(checkoutRulesOf(backend, SUNRISE_ID).cancellation_window_hours).toBe(72)
})

// Each row gives the tab, the field's label, the text for each round, the button, the path and
// what the last request must contain. The presets typed as `3, 6`, for example, must arrive as the
// numbers 3 and 6.
test.each([
  ['workspace', 'Max cancels / month', ['', '4'], 'Save changes', '/settings', { max_cancels_per_month: 4 }],
  [
    'reviews',
    /^Tip presets/,
    ['3, 5', '3, 6'],
    'Save review & tip settings',
    '/admin/review-tip-settings',
    { tip_presets: [3, 6] },
  ],
] as const)(
  '%s: who saves twice is not asked about their own first save',
  async (tab, label, texts, button, path, sent) => {
    const { user, backend } = await open(tab)
    for (const [index, text] of texts.entries()) {
      await user.clear(await screen.findByLabelText(label))
      // Pasting goes to the focused element, which is the field that `clear` has just emptied.
      await user.paste(text)
      await user.click(screen.getByText(button))
      // Round 0 expects one request and round 1 expects two. A question put between the rounds
      // would hold the second request back, and the wait would fail.
      await waitFor(() => expect(backend.seen(`POST ${path}`)).toHaveLength(index + 1))
      await waitFor(() => expect(screen.getByText(button)).toBeEnabled())
    }
    expect(backend.seen(`POST ${path}`).at(-1)?.body).toMatchObject(sent)
  },
)

test('what was typed into several cards is left after one question', async () => {
  const { user } = await open('workspace')
  // Finds the tab only once it is selected, so that awaiting it proves that the switch took place.
  const chosen = (tab: string) => screen.findByRole('tab', { name: tab, selected: true })
  // Two different cards now hold unsaved input, yet a single question must cover both.
  await user.type(await screen.findByLabelText('Max cancels / month'), '0')
  await user.type(await screen.findByLabelText('Minutes before start'), '0')
  // One of these changes the tab and the other leaves the settings altogether; both have to ask,
  // and `Keep editing` must keep the input, or the next round would not ask again.
  for (const leave of ['Embed', 'Logout']) {
    await user.click(screen.getByText(leave))
    expect(await screen.findByText('Leave without saving?')).toBeVisible()
    await user.click(screen.getByText('Keep editing'))
    // The dialog may take a moment to close, and the next click has to wait for that.
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  }
  await user.click(screen.getByText('Embed'))
  await user.click(await screen.findByText('Leave'))
  expect(await chosen('Embed')).toBeVisible()
  expect(screen.queryByRole('dialog')).toBeNull()
  // The input was dropped with the tab, so moving on raises no further question.
  await user.click(screen.getByText('Profession'))
  expect(await chosen('Profession')).toBeVisible()
})

test('the checkout tab keeps a stored secret and an unsaved currency to itself', async () => {
  // A secret key is stored in the field meant for the publishable one. The page must show a
  // shortened publishable key instead, and the save below must send that one.
  const { user, backend } = await open('stripe-hub', (sandbox) =>
    changeCheckoutRules(sandbox, SUNRISE_ID, { stripe_publishable_key: 'sk_live_secret' }),
  )
  expect(await screen.findByText('pk_test_sand…dbox')).toBeVisible()
  await user.click(screen.getAllByText('Open Checkout & Payments')[0] as HTMLElement)
  await user.click(await screen.findByLabelText('Card on file'))
  await user.click(screen.getByLabelText('Tax country'))
  await user.click(screen.getByText('United States'))
  // Choosing the country changes the currency within the form only; what the browser has stored
  // stays at CAD until the save succeeds.
  expect(screen.getByLabelText('Display currency')).toHaveTextContent('USD')
  expect(localStorage.getItem('company_currency')).toBe('CAD')

  await user.click(screen.getByText('Save Stripe Settings'))
  await screen.findByText('Stripe payment settings saved.')
  // `toEqual` compares the whole body, so a field too many fails the test as much as a wrong
  // value.
  expect(backend.seen('POST /admin/company-profile')[0]?.body).toEqual({
    enable_stripe_payments: false,
    allow_card_on_file: true,
    stripe_publishable_key: 'pk_test_sandbox',
    booking_hold_minutes: 15,
    prices_include_tax: false,
    charge_currency_mode: 'LOCALIZED',
    tax_country_code: 'US',
    tax_region_code: '',
    display_currency: 'USD',
    logo_url: '',
  })
  expect(localStorage.getItem('company_currency')).toBe('USD')
})

test('a closed card-payment account is reset, after a failure that stays in the dialog, and onboarding begins anew', async () => {
  // Replaced so that nothing is really opened and the address can be checked afterwards.
  const leave = vi.spyOn(browser, 'open').mockImplementation(() => {})
  const { user, backend } = await open('payments', (sandbox) => setAccountStage(sandbox, SUNRISE_ID, 'closed'))
  // An unsaved change, made so that the link to the other tab has to ask before leaving.
  await user.click(await screen.findByLabelText('Card on file'))
  await screen.findByText(/^Your business cannot take cards yet/)
  // Narrowed to the alert, because a link in the header bears the same words.
  await user.click(screen.getByText('Stripe Hub', { selector: '[role=alert] *' }))
  await user.click(await screen.findByText('Leave'))
  await user.click(await screen.findByText('Reset & Reconnect Stripe'))
  const dialog = within(screen.getByRole('dialog'))
  backend.failNext('POST /connect/reset', 409, { error: 'A payout is under way.' })
  await user.click(dialog.getByText('Reset & Reconnect'))
  expect(await dialog.findByText('A payout is under way.')).toBeVisible()

  // Clicked through the same `dialog` as before, which works only if the failure has left it open.
  await user.click(dialog.getByText('Reset & Reconnect'))
  await waitFor(() => expect(leave).toHaveBeenCalledWith(expect.stringContaining('/onboarding')))
  expect(await screen.findByText('Pending requirements')).toBeVisible()
})

test('a manager moves a colleague to a calendar that takes bookings and retries those that failed', async () => {
  const { user, backend } = await open('google')
  await user.click(await screen.findByLabelText('Staff calendar owner'))
  // The owner is found by the email in the option's label, read from the sandbox's staff table.
  await user.click(screen.getByText(new RegExp(`· ${backend.store.table('staff').get(4)?.email}`)))
  expect(await screen.findByText('2 Google Calendar sync items need attention.')).toBeVisible()

  // The colleague's own selection has to be loaded before another calendar is picked.
  await waitFor(() => expect(screen.getByLabelText('Selected calendar')).toHaveTextContent('Public holidays'))
  await user.click(screen.getByLabelText('Selected calendar'))
  await user.click(screen.getByText('Personal · Primary'))
  await screen.findByText('Google Calendar settings updated.')
  await user.click(screen.getByText('Retry'))
  expect(await screen.findByText('Retry complete: 2 synced, 0 still failed.')).toBeVisible()

  // `Refresh` becomes enabled once the running requests are done; counted earlier, a late calendar
  // request would spoil the comparison below.
  await waitFor(() => expect(screen.getByText('Refresh')).toBeEnabled())
  const listings = () => backend.seen('GET /integrations/google-calendar/calendars').length
  const listingsBefore = listings()
  await user.click(screen.getByText('Disconnect'))
  expect(await screen.findByText('Connect my Google Calendar')).toBeDisabled()
  // A disconnected account has no calendars to list, so the new status must not set off another
  // request for them.
  expect(listings()).toBe(listingsBefore)
})

test('a link in the header opens the tab that it names, whatever was opened since', async () => {
  const { user } = await renderApp('/manager/dashboard?view=settings&tab=stripe-hub', { as: 'manager' })
  const header = within(await screen.findByLabelText('Main'))
  // Each pair is a header link and the tab that it must select. The first pair is repeated on
  // purpose: the second click goes to the address already open and must still switch the tab.
  for (const [link, tab] of [
    ['Checkout & Payments', 'Checkout & Payments'],
    ['Checkout & Payments', 'Checkout & Payments'],
    ['Stripe Hub', 'Stripe Hub'],
    ['Settings', 'Workspace'],
  ] as const) {
    // Moves away by a click first, so that the link has something to change in each round.
    await user.click(await screen.findByText('Profession', { selector: '[role=tab]' }))
    await user.click(header.getByText(link))
    expect(await screen.findByText(tab, { selector: '[role=tab]' })).toHaveAttribute('aria-selected', 'true')
  }
})

test('the activity log asks anew with every filter', async () => {
  const { user, backend } = await open('activity')
  await user.click(await screen.findByLabelText('Status'))
  await user.click(screen.getByText('Error'))
  const table = within(await screen.findByRole('table'))
  expect(table.getAllByText('error').length).toBeGreaterThan(0)
  expect(table.queryByText('success')).toBeNull()
  // Filters left open are sent as empty texts, and the limit arrives as text because it is part of
  // the query string.
  expect(backend.seen('GET /integrations/activity').at(-1)?.query).toMatchObject({
    status: 'error',
    provider: '',
    limit: '50',
  })
})
