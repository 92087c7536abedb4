/*
 * Drives the whole sales portal through its screens against a sandbox backend: each test renders a
 * route with renderApp, presses and types as a rep would, then checks the page, the requests the
 * backend has seen and the rows in its tables. Faults such as failNext, dropNext, loseAnswer and
 * holdNext apply to the next request matching their pattern, so they are armed before the step
 * that sends it. Rows are also edited directly to play another tab, another rep or an
 * administrator, and the page learns of that at a later request. Outcome drafts live outside the
 * rendered tree and are cleared after each test.
 */
import { act, screen, waitFor } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { browser } from '@/core/platform/browser'
import { telephony } from '@/core/platform/telephony'
import { SandboxDevice } from '@/core/platform/telephonySandbox'
import { renderApp } from '@/testing/renderApp'
import { choose, press } from '@/testing/salesSteps'
import { settingsForFlow } from '../crm/records/callSettings'
import { outcomeDrafts } from './queue/outcomeDrafts'

/**
 * Given to waits that depend on a phone line or call changing state, which can take longer than
 * Testing Library's default of one second.
 */
const SLOW = { timeout: 8000 }

// The drafts are kept at module level, so unmounting the app does not remove them; without this a
// note typed in one test could turn up in the form or the warnings of the next.
afterEach(outcomeDrafts.clear)

// First: every sandbox counts its rows anew, and the page remembers which of them it has seen.
test('an outcome whose answer was lost is known to be saved, and its lead leaves the screen', async () => {
  const { user, backend } = await renderApp('/sales/leads', { as: 'rep' })
  await press(user, 'Next Lead')
  await screen.findByText(/^••••/)
  await choose(user, 'Outcome', 'Not interested')
  // Armed once the lead is on screen, so that it hits the submit itself. The page gets no answer,
  // yet has to end with the success text and no locked lead, not with a failure.
  backend.loseAnswer('POST /sales/leads/*/submit')
  await press(user, 'Submit Outcome')

  expect(await screen.findByText('Outcome submitted.')).toBeInTheDocument()
  expect(await screen.findByText(/^No lead is currently locked/)).toBeVisible()
})

test('a rep signs in with a token of their own and accepts the agreement', async () => {
  // Starting as an admin gives the header check further down its point: the rep's login request
  // has to go out without an authorization header although somebody else is signed in.
  const { user, backend } = await renderApp('/sales/login', { as: 'admin' })
  await user.type(await screen.findByLabelText('Email'), 'rep@demo.test')
  await press(user, 'Login')
  expect(await screen.findByText('Invalid login. Please try again.')).toBeVisible()
  // A refused login has to stay on the page with its message; a call of browser.open here would
  // mean that the rep was sent on despite the refusal.
  expect(browser.open).not.toHaveBeenCalled()

  await user.type(screen.getByLabelText('Password'), `${backend.password}{Enter}`)
  await screen.findByText(/sample text/)
  await user.click(screen.getByLabelText('I have read and agree'))
  // Fails one acceptance. The second press of the same button goes through to the sandbox, which
  // shows that the form stays usable after a version mismatch.
  backend.failNext('POST /sales/agreement/accept', 400, { error: 'invalid_version' })
  await press(user, 'Accept and Continue')
  expect(await screen.findByText('Agreement version mismatch. Please refresh and try again.')).toBeVisible()
  await press(user, 'Accept and Continue')

  await screen.findByText('Total commission')
  expect(backend.seen('POST /sales/auth/login')[0]?.headers.authorization).toBeUndefined()
  // The summary is the page reached after the agreement, so its request shows which token is in
  // use: the one stored under salesRepToken.
  expect(backend.seen('GET /sales/summary')[0]?.headers.authorization).toBe(
    `Bearer ${localStorage.getItem('salesRepToken')}`,
  )
})

// Each row gives the session, the status of the refusal and the address expected. Both refusals
// carry the same error code, so the code alone cannot pick the address: 401 leads to the login
// with the ledger as its encoded way back, 403 to the agreement.
test.each([
  ['nobody', undefined, 401, '/sales/login?next=%2Fsales%2Fledger'],
  ['a rep without an agreement', 'rep', 403, '/sales/agreement'],
])('the ledger leads %s on', async (_, as, status, path) => {
  const error = 'agreement_required'
  await renderApp('/sales/ledger', {
    as,
    // The ledger is requested as soon as the page opens, so the fault has to be in place before
    // rendering; arming it after renderApp could be too late.
    prepare: ({ faults }) => faults.failNext('GET /sales/ledger', status, { error }),
  })
  await waitFor(() => expect(browser.open).toHaveBeenCalledWith(path))
})

test('the notes of a call outlast the session, and the sign-in leads back', async () => {
  const { user, backend } = await renderApp('/sales/leads', { as: 'rep' })
  await press(user, 'Next Lead')
  await screen.findByText(/^••••/)
  await choose(user, 'Outcome', 'Not interested')
  await user.type(screen.getByLabelText('Note (optional)'), 'Rude')
  // An expired session while an outcome is being submitted must not redirect like the ledger does,
  // because leaving would interrupt a rep with an unsaved note. The page offers a link instead.
  backend.failNext('POST /sales/leads/*/submit', 401, { error: 'Expired' })
  await press(user, 'Submit Outcome')
  const link = await screen.findByRole('link', { name: 'Sign in' })
  // The address holds the way back to the queue in encoded form, plus a returns flag. The two
  // checks that follow prove that the note is still in its field and that nothing navigated by
  // itself.
  expect(link).toHaveAttribute('href', '/sales/login?next=%2Fsales%2Fleads&returns=1')
  expect(screen.getByLabelText('Note (optional)')).toHaveValue('Rude')
  expect(browser.open).not.toHaveBeenCalled()
})

test('the notes about a lead outlast a look at the deals, and its being given to somebody else', async () => {
  const { user, backend } = await renderApp('/sales/leads', { as: 'rep' })
  await press(user, 'Next Lead')
  await screen.findByText(/^••••/)
  await choose(user, 'Outcome', 'Voicemail')
  await user.type(screen.getByLabelText('Note (optional)'), 'Wants Pro')
  await user.click(screen.getByText('Deals'))
  await screen.findByText('Create Deal')
  // Logout is pressed on the deals page, where the outcome form is not shown. The warning can
  // therefore come only from the stored draft, and it quotes the outcome and the note joined by a
  // bullet.
  await press(user, 'Logout')
  expect(await screen.findByText(/will be lost: Voicemail • Wants Pro$/)).toBeVisible()
  await press(user, 'Cancel')
  await user.click(screen.getByText('Lead Queue'))
  // The form is mounted anew after the detour, so the value must have been read back from the
  // draft.
  expect(await screen.findByLabelText('Note (optional)')).toHaveValue('Wants Pro')

  const leads = backend.store.table('sales_leads')
  // Releases the lead that rep 1 holds, behind the page's back. The page still shows it and finds
  // out when the submit is refused.
  leads.update(leads.find(({ locked_by_rep_id }) => locked_by_rep_id === 1)?.id ?? 0, { locked_by_rep_id: null })
  await press(user, 'Submit Outcome')
  // The refused text moves from the form into the message: the rep can still read both parts
  // there, while the note field is emptied so that it cannot be sent with a different lead.
  expect(await screen.findByText(/was not saved, .*Voicemail • Wants Pro$/)).toBeVisible()
  expect(screen.getByLabelText('Note (optional)')).toHaveValue('')
})

test('the notes of a call are still there when its lead was given to somebody else meanwhile', async () => {
  const { user, backend } = await renderApp('/sales/leads', { as: 'rep' })
  // The order matters: a lead has to be locked and the phone enabled before the call can be
  // started, so each press is awaited before the next.
  for (const text of ['Next Lead', 'Enable calling', 'Call via Twilio']) await press(user, text)
  await screen.findByText('In call', {}, SLOW)
  await user.type(screen.getByLabelText('Note (optional)'), 'Wants Pro')
  const leads = backend.store.table('sales_leads')
  // Unlike the previous test, the lead is also assigned to rep 2, and no outcome has been chosen
  // yet. The message after hanging up therefore quotes the note alone.
  leads.update(leads.find(({ locked_by_rep_id }) => locked_by_rep_id === 1)?.id ?? 0, {
    locked_by_rep_id: null,
    assigned_rep_id: 2,
  })
  await press(user, 'Hang up')
  expect(await screen.findByText(/was not saved, .*: Wants Pro$/)).toBeVisible()

  await press(user, 'Next Lead')
  await choose(user, 'Outcome', 'Not interested')
  // Choosing an outcome for the next lead must leave the old note readable. It goes once that next
  // outcome has been submitted, as the last check shows.
  expect(screen.getByText(/was not saved, /)).toBeVisible()
  await press(user, 'Submit Outcome')
  await screen.findByText(/^No lead is currently locked/)
  expect(screen.queryByText(/was not saved, /)).toBeNull()
})

test('a deal is refused in words, created, and its invitation mailed', async () => {
  const { user, backend } = await renderApp('/sales/deals', { as: 'rep' })
  await user.type(await screen.findByLabelText('Prospect email'), 'kim@salon.test')
  await press(user, 'Create Deal')
  // Submitting without a plan yields the worded refusal. The email typed before is kept, since the
  // second attempt adds just the plan and still creates the deal for that address.
  expect(await screen.findByText('Please select a valid plan: Starter, Pro, or Business.')).toBeVisible()
  await choose(user, 'Plan', 'Pro')
  await press(user, 'Create Deal')
  await screen.findByText('Prospect: — • kim@salon.test')
  // Typed in capitals although the address is in lower case: the deal has to remain listed, or
  // there would be no invite button to press.
  await user.type(screen.getByLabelText('Search prospect name/email'), 'KIM')
  await press(user, 'Send invite email')

  // The link on the page must be the one that was mailed. If no mail went out, the fallback text
  // cannot match and the check fails.
  expect(await screen.findByText(/^Invite link: /)).toHaveTextContent(
    backend.outbox.to('kim@salon.test')[0]?.links[0]?.href ?? 'no mail',
  )
  expect(localStorage.getItem('sales_deals_filters')).toBe('{"query":"KIM","statusFilter":""}')
})

test('who has signed up already is invited again only after a question', async () => {
  const { user, backend } = await renderApp('/sales/deals', { as: 'rep' })
  const deals = backend.store.table('sales_deals').list()
  // Picks a deal of rep 1 that already has a company, which is what makes the card ask. Its email
  // goes into the search to narrow the list to that deal's button.
  const customer = deals.find(({ sales_rep_id, company_id }) => sales_rep_id === 1 && company_id)
  await user.type(await screen.findByLabelText('Search prospect name/email'), customer?.prospect_email ?? '')
  await press(user, 'Send invite email')
  expect(await screen.findByText(/has signed up already/)).toBeVisible()
  await press(user, 'Cancel')
  // Cancelling has to stop the invitation before any request is made, so the backend's record is
  // checked and not just the dialog.
  expect(backend.seen('POST */send-invite-email')).toEqual([])
})

test('neither a failed device status nor another workflow ends a live call, and the next lead starts with an empty form and a ready phone', async () => {
  const { user, backend } = await renderApp('/sales/leads', { as: 'rep' })
  for (const text of ['Next Lead', 'Enable calling', 'Call via Twilio']) await press(user, text)
  await screen.findByText('In call', {}, SLOW)

  // Another lead would stand beside the call, and get its outcome.
  expect(screen.getByText('Next Lead')).toBeDisabled()
  await choose(user, 'Outcome', 'Voicemail')
  // Makes the page read its queue again without ending the lead: a submit refused with 409 leaves
  // the chosen outcome in place and triggers a new device status request. The count is taken
  // before the press, so earlier requests cannot satisfy the wait.
  async function reloadQueue() {
    backend.failNext('POST /sales/leads/*/submit', 409, { error: 'Try later.' })
    const count = backend.seen('GET /sales/twilio/device-status').length
    await press(user, 'Submit Outcome')
    await waitFor(() => expect(backend.seen('GET /sales/twilio/device-status').length).toBeGreaterThan(count))
  }
  // Armed before the helper runs, so that the status request caused by the refused submit is the
  // one that fails.
  backend.failNext('GET /sales/twilio/device-status')
  await reloadQueue()
  // The answered call has to head the list, which shows that the activity was read again. Only
  // then does the check for the running call say something about the time after the reload.
  await screen.findByText(/^Twilio call answered • /, { selector: 'li:first-child span' })
  expect(screen.getByText('In call')).toBeVisible()

  // Switches the configured workflow to the bridge and back while the browser call is running.
  // After either reload the call must still be live, so settings apply to later calls and do not
  // cut this one.
  for (const flow of ['twilio_bridge', 'twilio_browser'] as const) {
    backend.store.table('call_settings').insert({ id: 1, ...settingsForFlow(flow) })
    await reloadQueue()
    expect(screen.getByText('In call')).toBeVisible()
  }

  await press(user, 'Hang up')
  await screen.findByText('Call completed.')
  await user.type(screen.getByLabelText('Note (optional)'), 'Rude')
  await press(user, 'Skip')
  // The outcome chosen during the call and the note typed after it are both quoted. No skip
  // request may exist until the question has been confirmed.
  expect(await screen.findByText(/will be lost: Voicemail • Rude$/)).toBeVisible()
  expect(backend.seen('POST /sales/leads/*/skip')).toEqual([])
  await press(user, 'Skip lead')
  await screen.findByText(/^No lead is currently locked/)
  await press(user, 'Next Lead')
  expect(await screen.findByText('Browser calling is ready.')).toBeVisible()
  expect(screen.getByLabelText('Note (optional)')).toHaveValue('')
  // One token for both leads: the phone stays registered when the lead changes, so the rep need
  // not enable calling again.
  expect(backend.seen('POST /sales/twilio/token')).toHaveLength(1)
})

test('enabling is offered again after a refused microphone and after a change of headset', async () => {
  // Replaced by the page's own listener once it starts watching the hardware, which lets the test
  // announce a change of headset at a chosen moment.
  let changeHardware = () => {}
  // Rejects the first request for the microphone with the error name browsers use for a denied
  // permission. The next attempt falls through to the usual implementation and succeeds.
  vi.spyOn(telephony, 'askForMicrophone').mockRejectedValueOnce(new DOMException('', 'NotAllowedError'))
  vi.spyOn(telephony, 'watchHardware').mockImplementation((listener) => {
    changeHardware = listener
    return () => {}
  })
  const { user, backend } = await renderApp('/sales/leads', { as: 'rep' })
  await press(user, 'Enable calling')
  await screen.findByText('Microphone permission was denied.')
  await press(user, 'Enable calling')
  await screen.findByText('Browser calling is ready.')
  expect(screen.queryByText('Enable calling')).toBeNull()

  // The listener is called from outside React, so act is needed to have the resulting state
  // applied before the button is looked for.
  act(changeHardware)
  await press(user, 'Enable calling')
  // The second token request proves that enabling after the change sets the phone up again and
  // does not merely show the old one as ready.
  await waitFor(() => expect(backend.seen('POST /sales/twilio/token')).toHaveLength(2))
  await screen.findByText('Browser calling is ready.')
  expect(screen.queryByText(/^Audio devices changed/)).toBeNull()
})

test('a bridge call that the answer calls failed is a failure', async () => {
  const { user, backend } = await renderApp('/sales/leads', {
    as: 'rep',
    // Inserted before rendering, so that the queue starts in the bridge workflow and the button
    // rings the rep's own phone instead of calling from the browser.
    prepare: ({ store }) => store.table('call_settings').insert({ id: 1, ...settingsForFlow('twilio_bridge') }),
  })
  await press(user, 'Next Lead')
  // The status is 200 while the body says ok: false. The page has to read the body, or it would
  // report a call that was not started. The second press gets the sandbox's real answer.
  backend.failNext('POST /sales/leads/*/twilio-call', 200, { ok: false })
  await press(user, 'Call via Twilio')
  await screen.findByText('Failed to start Twilio call.')
  await press(user, 'Call via Twilio')
  expect(await screen.findByText('Twilio bridge call started. Answer your phone to connect.')).toBeInTheDocument()
})

test('an inbound call is answered and muted, unsaved edits outlast it, and Logout signs the phone off', async () => {
  const { user, backend } = await renderApp('/sales/inbound', { as: 'rep' })
  await press(user, 'Enable phone')
  await screen.findByText('Device registered')
  await choose(user, 'Status', 'Available')
  await press(user, 'Save availability')
  await screen.findByText('Current status: available')
  // Left unsaved on purpose. The stored status stays at available while the field says Wrap up,
  // and the call must not overwrite the field.
  await choose(user, 'Status', 'Wrap up')

  const body = new URLSearchParams({ from: '+16475551001', department: 'sales' })
  // Starts the call from the caller's side, through the switchboard address and as form data, so
  // the page learns of it over its line and not from anything the test does on screen.
  await backend.fetch(
    new Request(`${backend.apiOrigin}/switchboard`, {
      method: 'POST',
      body: body.toString(),
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    }),
  )
  await screen.findByText('Incoming Call', {}, SLOW)
  // Meant for the page, over which the call has just appeared.
  await user.keyboard('{Escape}')
  await press(user, 'Answer')
  await screen.findByText('Matched context: Maple Spa')
  await press(user, 'Mute')
  // Two places show the mute button during a call; both have to follow the same state after one
  // press.
  expect(screen.getAllByText('Unmute')).toHaveLength(2)
  expect(screen.getByLabelText('Status')).toHaveTextContent('Wrap up')
  // The caller is known by the matched company alone: these digits of the number must appear
  // nowhere in the document.
  expect(document.body).not.toHaveTextContent('5551001')

  // Leaving the inbound page during a call raises a question. Staying keeps the call and its
  // context, while the same kind of question after Logout ends it.
  await user.click(screen.getByText('Deals'))
  await press(user, 'Stay in the call')
  expect(screen.getByText('Matched context: Maple Spa')).toBeVisible()
  await press(user, 'Logout')
  await press(user, 'Hang up and leave')
  // Signing off clears the registration but keeps the saved status: it is still available, not the
  // unsaved Wrap up. The call itself has to end as completed as well.
  await waitFor(() =>
    expect(backend.store.table('rep_phones').get(1)).toMatchObject({ device_registered: false, status: 'available' }),
  )
  await waitFor(() => expect(backend.store.table('voice_calls').list().at(-1)?.status).toBe('completed'))
})

test('whoever is available and leaves the phone is told that no call will ring', async () => {
  const { user } = await renderApp('/sales/inbound', { as: 'rep' })
  await press(user, 'Enable phone')
  await screen.findByText('Device registered')
  await choose(user, 'Status', 'Available')
  await press(user, 'Save availability')
  await screen.findByText('Current status: available')
  // Left with a registered phone and a saved status of available, the combination in which a rep
  // could expect calls to ring on any page.
  await user.click(screen.getByText('Lead Queue'))
  expect(await screen.findByText(/^Calls ring only while "Inbound Phone" is open/)).toBeVisible()
})

test('a phone that another tab has signed off is signed on again', async () => {
  const { user, backend } = await renderApp('/sales/inbound', { as: 'rep' })
  await press(user, 'Enable phone')
  await screen.findByText('Device registered')
  // Changes the row as another tab's sign-off would, while the device in this page is still
  // registered. Refresh reveals the difference, and the page has to write true again.
  backend.store.table('rep_phones').update(1, { device_registered: false })
  await press(user, 'Refresh')
  await waitFor(() => expect(backend.store.table('rep_phones').get(1)?.device_registered).toBe(true))
})

test('a phone that went off with the connection is signed off when that is back', async () => {
  const { user, backend } = await renderApp('/sales/inbound', { as: 'rep' })
  await press(user, 'Enable phone')
  await screen.findByText('Device registered')
  // Both requests are dropped: the loss of the line takes the phone down, and the sign-off that
  // should report it is lost as well. The backend thus still counts the phone as registered until
  // Refresh repeats the sign-off.
  backend.dropNext('POST /sales/phone/availability')
  backend.dropNext('GET /switchboard/line')
  await screen.findByText('The browser phone workspace was disconnected.', {}, SLOW)
  await press(user, 'Refresh')
  await waitFor(() => expect(backend.store.table('rep_phones').get(1)?.device_registered).toBe(false))
})

test('a phone gets a new token before its own expires, and no call is sent to one that has none', async () => {
  // Spying on the prototype before the phone is enabled is the way to get hold of the device the
  // page creates: its first register call records the instance as the context.
  const registering = vi.spyOn(SandboxDevice.prototype, 'register')
  const { user, backend } = await renderApp('/sales/inbound', { as: 'rep' })
  await press(user, 'Enable phone')
  await screen.findByText('Device registered')
  const device = registering.mock.contexts[0] as SandboxDevice
  const renewal = vi.spyOn(device, 'updateToken')
  // Announces the coming expiry without waiting for it. The page must fetch a second token and
  // hand exactly that one to the existing device, hence the comparison with tokens[1].
  act(() => device.emit('tokenWillExpire'))
  await waitFor(() => expect(renewal).toHaveBeenCalled())
  const tokens = backend.store.table('voice_tokens').list()
  expect(tokens).toHaveLength(2)
  expect(renewal).toHaveBeenCalledWith(tokens[1]?.token)

  // Now the token has run out. The row is read without waiting, so the backend must already have
  // been told by the time the page shows the phone as unregistered.
  act(() => device.emit('error', { message: 'The access token has expired.', code: 20104 }))
  expect(await screen.findByText('Device not registered')).toBeVisible()
  expect(backend.store.table('rep_phones').get(1)?.device_registered).toBe(false)
})

test('a rep who was moved to another department is available there', async () => {
  const { user, backend } = await renderApp('/sales/inbound', {
    as: 'rep',
    // The stored row still names support, while the rep's mapping says sales. Enabling the phone
    // has to correct the department and keep the status available.
    prepare: ({ store }) =>
      void store.table('rep_phones').insert({ id: 1, status: 'available', department_key: 'support' }),
  })
  await press(user, 'Enable phone')
  const phone = { status: 'available', department_key: 'sales', device_registered: true }
  await waitFor(() => expect(backend.store.table('rep_phones').get(1)).toMatchObject(phone))

  // Moves the rep again while the phone is on. Refresh has to carry the new department into the
  // phone's row without another press on the enable button.
  backend.store.table('inbound_mappings').update(1, { department_key: 'billing' })
  await press(user, 'Refresh')
  await waitFor(() => expect(backend.store.table('rep_phones').get(1)?.department_key).toBe('billing'))
})

test('callers of the department that a rep has left do not go on ringing there', async () => {
  const { user, backend } = await renderApp('/sales/inbound', {
    as: 'rep',
    prepare({ store }) {
      store.table('rep_phones').insert({ id: 1, status: 'available', department_key: 'sales' })
      const mapping = { sales_rep_id: 1, priority: 1, is_primary: false, is_active: true }
      // Gives the rep a second department besides the one they have, without which billing could
      // not be chosen below.
      store.table('inbound_mappings').insert({ ...mapping, department_key: 'billing' })
    },
  })
  await choose(user, 'Department', 'billing')
  await press(user, 'Save availability')
  await screen.findByText('Inbound availability updated.')
  // Exactly two requests, in this order: first offline for sales, then available for billing. With
  // the second alone, the old department would still count the rep as available.
  expect(backend.seen('POST /sales/phone/availability').map(({ body }) => body)).toMatchObject([
    { status: 'offline', department_key: 'sales', device_registered: false },
    { status: 'available', department_key: 'billing' },
  ])
})

test('a status that is being saved while the phone registers is not set back', async () => {
  const { user, backend } = await renderApp('/sales/inbound', { as: 'rep' })
  // Holds the registration at its token request. The returned function lets it go on, which allows
  // the status to be changed in between.
  const register = backend.holdNext('POST /sales/twilio/token')
  await press(user, 'Enable phone')
  await choose(user, 'Status', 'Available')
  // The registration is still waiting for its token, so this hold catches the rep's save and not a
  // write by the phone. Registration is then released first and the save last.
  const store = backend.holdNext('POST /sales/phone/availability')
  await press(user, 'Save availability')
  register()
  await screen.findByText('Browser phone workspace is ready to receive inbound calls.')
  store()
  const phone = { status: 'available', device_registered: true }
  // Both changes have to survive: a registration that wrote the status it started with would turn
  // available back into the earlier one.
  await waitFor(() => expect(backend.store.table('rep_phones').get(1)).toMatchObject(phone))
})

test('what a rep chooses during a call is shown as chosen, and a page opened during one makes nobody offline', async () => {
  const { user, backend } = await renderApp('/sales/inbound', {
    as: 'rep',
    prepare({ store }) {
      store.table('rep_phones').insert({ id: 1, status: 'available', department_key: 'sales' })
      // An outbound call already in progress before the page opens, so the status shown is in call
      // while the stored one is available.
      const call = { sid: 'CA1', direction: 'outbound', status: 'in-progress', rep_id: 1, lead_id: 1 } as const
      store
        .table('voice_calls')
        .insert({ ...call, started_at: '2026-09-16T13:59:00Z', answered_at: '2026-09-16T13:59:05Z' })
    },
  })
  await screen.findByText('Current status: in call')
  await press(user, 'Save availability')
  // Saving without a change sends one request, and the stored status must stay available: neither
  // the displayed in call nor offline may be written.
  await waitFor(() => expect(backend.seen('POST /sales/phone/availability')).toHaveLength(1))
  expect(backend.store.table('rep_phones').get(1)?.status).toBe('available')

  await choose(user, 'Status', 'Wrap up')
  await press(user, 'Save availability')
  await waitFor(() => expect(backend.store.table('rep_phones').get(1)?.status).toBe('wrap_up'))
  await press(user, 'Refresh')
  // The call is still running after the refresh, yet the field must show the rep's own choice and
  // not fall back to the state derived from the call.
  expect(screen.getByLabelText('Status')).toHaveTextContent('Wrap up')
})

test('the next lead waits until the outcome of the last one is saved', async () => {
  const { user, backend } = await renderApp('/sales/leads', { as: 'rep' })
  await press(user, 'Next Lead')
  await screen.findByText(/^••••/)
  await choose(user, 'Outcome', 'Not interested')
  // Keeps the submit unanswered, so that the time between pressing and saving can be observed. A
  // lead fetched in that gap could be mixed up with the outcome still on its way.
  const release = backend.holdNext('POST /sales/leads/*/submit')
  await press(user, 'Submit Outcome')
  await waitFor(() => expect(screen.getByText('Next Lead')).toBeDisabled())
  release()
  await press(user, 'Next Lead')
  await screen.findByText(/^••••/)
  // Once released, the save must count as a success: the new lead appears without a message about
  // lost notes.
  expect(screen.queryByText(/was not saved, /)).toBeNull()
})

test('a rep who is deactivated loses the line', async () => {
  const { user, backend } = await renderApp('/sales/inbound', { as: 'rep' })
  await press(user, 'Enable phone')
  await screen.findByText('Device registered')
  // Nothing is pressed afterwards: the open line itself has to notice the deactivation and
  // disconnect the phone.
  backend.store.table('sales_reps').update(1, { is_active: false })
  expect(await screen.findByText('The browser phone workspace was disconnected.', {}, SLOW)).toBeVisible()
})
