/*
 * Runs the ticket desk as a whole against a sandbox back end. Each test opens an address with
 * `renderApp`, acts as a signed-in agent or admin, and then checks the screen, the requests the
 * back end has seen or the rows in its store. Several tests change the store directly, or make the
 * back end fail, hold or lose an answer, to reach states that clicking alone would not produce.
 */
import type { Sandbox } from '@sandbox/createSandbox'
import { addMessage } from '@sandbox/platform_admin/tickets'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { choose, press } from '@/testing/salesSteps'

test('an agent sees only the tickets of their coverage', async () => {
  const { user, backend } = await renderApp('/admin/tickets', { as: 'agent' })
  expect(await screen.findByText('website • Website Design')).toBeVisible()
  expect(screen.queryByText(/^billing/)).toBeNull()

  // A single character is typed, so one further request is expected below, whether or not typing
  // is debounced.
  await user.type(screen.getByLabelText('Company ID'), '2')
  expect(await screen.findByText('No coverage assigned or no tickets available.')).toBeVisible()
  // Filters that are not set must be absent from the query, not sent as empty strings: the first
  // request carries none, the second only the company.
  expect(backend.seen('GET /platform-admin/tickets').map(({ query }) => query)).toEqual([{}, { company_id: '2' }])
})

test('after one business’s tickets the menu leads to all', async () => {
  const { user } = await renderApp('/admin/tickets?company=2', { as: 'admin' })
  await screen.findByText('No tickets found.')
  // The selector picks the link in the menu, since the same word may stand elsewhere on the page.
  await user.click(screen.getByText('Tickets', { selector: 'a' }))
  expect(await screen.findByText('website • Website Design')).toBeVisible()
})

test('website access is asked for again while nobody approves it, and once it is over', async () => {
  const { user, backend } = await renderApp('/admin/tickets/3', { as: 'admin' })
  await press(user, 'Ask again')
  await waitFor(() => expect(backend.outbox.to('manager@demo.test')).toHaveLength(1))

  // The session is ended in the store, not through the page, so the page has to find out by
  // itself. That takes longer than the one second `findByText` waits by default, hence the timeout
  // of 8000 ms.
  const sessions = backend.store.table('support_sessions')
  sessions.update(sessions.list()[0]?.id ?? 0, { status: 'ended' })
  await user.click(await screen.findByText('Request website access', {}, { timeout: 8000 }))
  await screen.findByText('Awaiting manager approval')
  // Asking again adds a second row; the ended session keeps its own.
  expect(sessions.list().map(({ status }) => status)).toEqual(['ended', 'pending'])
})

// Walks through the outcomes of `obstacleOf` in TicketHeader: an active agent without coverage, a
// deactivated one, and a platform admin, for whom no coverage is checked.
test('a ticket goes only after a question to somebody who would not see it', async () => {
  const { user, backend } = await renderApp('/admin/tickets/2', { as: 'admin' })
  await choose(user, 'Assign', 'agent@demo.test (platform support)')
  expect(await screen.findByText(/does not cover payroll tickets/)).toBeVisible()
  await user.click(screen.getByText('Go back'))
  await choose(user, 'Assign', 'former-agent@demo.test (platform support)')
  expect(await screen.findByText(/is deactivated/)).toBeVisible()
  await user.click(screen.getByText('Go back'))
  await choose(user, 'Assign', 'operations@demo.test (platform admin)')
  // Three choices lead to one request: the two answered with "Go back" must send nothing.
  await waitFor(() => expect(backend.seen('PATCH /platform-admin/tickets/2/assign')).toHaveLength(1))
})

test('whoever comes back to a ticket reads at once what was written meanwhile', async () => {
  // A closed ticket has no other refresh.
  const prepare = ({ store }: Sandbox) => void store.table('support_tickets').update(4, { status: 'closed' })
  const { backend } = await renderApp('/admin/tickets/4', { as: 'admin', prepare })
  // The same log element is searched again after the refresh, so it must stay mounted while new
  // messages arrive.
  const log = within(await screen.findByRole('log'))
  const ticket = backend.store.table('support_tickets').get(4)
  if (ticket) addMessage(backend, ticket, 'tenant', 'It is still wrong.')
  // TanStack Query listens for this event on the window. It is dispatched on the document, so
  // without `bubbles` it would not get there and nothing would be fetched again.
  document.dispatchEvent(new Event('visibilitychange', { bubbles: true }))
  expect(await log.findByText('It is still wrong.')).toBeVisible()
})

test('a reply that fails stays in its field, and one that succeeds is sent once', async () => {
  const { user, backend } = await renderApp('/admin/tickets/4', { as: 'admin' })
  backend.failNext('POST /platform-admin/tickets/4/messages')
  await user.click(await screen.findByLabelText('Reply'))
  // The spaces around the text are deliberate: the request below is expected to carry the trimmed
  // "Not yet."
  await user.paste('  Not yet.  ')
  await user.click(screen.getByText('Send reply'))
  expect(await screen.findByText('Unable to send message.')).toBeVisible()

  const release = backend.holdNext('POST /platform-admin/tickets/4/messages')
  // `user.type` clicks the button before it presses Enter, so the button is triggered twice while
  // the first answer is held back. Only one request may come of it.
  await user.type(screen.getByText('Send reply'), '{Enter}')
  release()
  expect(await within(screen.getByRole('log')).findByText('Not yet.')).toBeVisible()
  // `slice(1)` skips the attempt that failed. `toMatchObject` also compares the length of an
  // array, so a second sending would fail here.
  expect(backend.seen('POST /platform-admin/tickets/4/messages').slice(1)).toMatchObject([
    { body: { body: 'Not yet.' } },
  ])

  // Works only while a single message offers deletion, as `getByLabelText` throws on several
  // matches. The entry stays in the log as "[deleted]".
  await user.click(screen.getByLabelText('Delete message'))
  expect(await screen.findByText('[deleted]')).toBeVisible()
})

test('a reply that was sent is no draft any more, although its writer left before the answer came', async () => {
  const { user, backend } = await renderApp('/admin/tickets/4', { as: 'admin' })
  await user.type(await screen.findByLabelText('Reply'), 'Gone out.')
  const release = backend.holdNext('POST /platform-admin/tickets/4/messages')
  await user.click(screen.getByText('Send reply'))
  // The request must have reached the back end before the page is left; otherwise the test would
  // not cover an answer that arrives after its writer has gone.
  await waitFor(() => expect(backend.seen('POST /platform-admin/tickets/4/messages')).toHaveLength(1))
  await user.click(screen.getByText('Back to tickets'))
  await screen.findByLabelText('Company ID')
  release()
  await waitFor(() =>
    expect(backend.store.table('ticket_messages').list(({ body }) => body === 'Gone out.')).toHaveLength(1),
  )
  await user.click(await screen.findByLabelText('View ticket 4'))
  expect(await within(await screen.findByRole('log')).findByText('Gone out.')).toBeVisible()
  expect(screen.getByLabelText('Reply')).toHaveValue('')
  // With no draft left, closing must go straight through. A leftover draft would bring up the
  // question and hold the request back.
  await choose(user, 'Status', 'Closed')
  await waitFor(() => expect(backend.seen('PATCH /platform-admin/tickets/4/status')).toHaveLength(1))
})

test('a reply whose answer was lost is sent once', async () => {
  const { user, backend } = await renderApp('/admin/tickets/4', { as: 'admin' })
  await user.type(await screen.findByLabelText('Reply'), 'On it.')
  // The field has to empty although no answer came, and a second row in the store would mean the
  // reply had been posted twice.
  backend.loseAnswer('POST /platform-admin/tickets/4/messages')
  await user.click(screen.getByText('Send reply'))
  await waitFor(() => expect(screen.getByLabelText('Reply')).toHaveValue(''))
  expect(backend.store.table('ticket_messages').list(({ body }) => body === 'On it.')).toHaveLength(1)
})

test('a ticket is closed over one’s own unsent reply only after a question, and tells a reader whose session is over', async () => {
  const { user, backend } = await renderApp('/admin/tickets/4', { as: 'admin' })
  await user.type(await screen.findByLabelText('Reply'), 'Yes, in May.')
  await choose(user, 'Status', 'Closed')
  await screen.findByText(/^Your reply has not been sent yet/)
  await user.click(screen.getByText('Go back'))
  // Going back from the question must leave the status untouched on the server too.
  expect(backend.seen('PATCH /platform-admin/tickets/4/status')).toEqual([])

  // No click follows: the 401 meets the page's own next reading of the ticket, which the longer
  // timeout leaves time for. The typed reply must survive it.
  backend.failNext('GET /platform-admin/tickets/4', 401)
  expect(await screen.findByText(/^You are no longer signed in/, {}, { timeout: 8000 })).toBeVisible()
  expect(screen.getByLabelText('Reply')).toHaveValue('Yes, in May.')
})

test('what was written just before a ticket was closed is still shown', async () => {
  const { user, backend } = await renderApp('/admin/tickets/4', { as: 'admin' })
  await screen.findByLabelText('Reply')
  const ticket = backend.store.table('support_tickets').get(4)
  // Written straight to the store, so the open page need not know of it when the status changes.
  // Closing must still bring it onto the screen.
  if (ticket) addMessage(backend, ticket, 'agent', 'Both of us were at it.')
  await choose(user, 'Status', 'Closed')
  expect(await screen.findByText('Both of us were at it.')).toBeVisible()
  expect(screen.getByLabelText('Reply')).toBeDisabled()
})

test('older messages come on demand', async () => {
  const { user } = await renderApp('/admin/tickets/4', {
    as: 'admin',
    prepare(sandbox) {
      const ticket = sandbox.store.table('support_tickets').get(4)
      // Fifty newer messages push the ticket's first one out of what is loaded at the start. The
      // check of `ticket` in the condition also narrows its type for `addMessage`.
      for (let count = 0; ticket && count < 50; count++) addMessage(sandbox, ticket, 'tenant', 'Any news?')
    },
  })
  const button = await screen.findByText('Load older messages')
  expect(screen.queryByText('Can a class have a waiting list?')).toBeNull()
  await user.click(button)
  expect(await screen.findByText('Can a class have a waiting list?')).toBeVisible()
  // Once the oldest message is there, nothing is left to load and the button has to go.
  await waitFor(() => expect(button).not.toBeInTheDocument())
})
