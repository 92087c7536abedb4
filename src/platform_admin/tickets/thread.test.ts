/*
 * Checks how pages of a thread are combined, using plain data without React or a back end. A
 * thread is opened from one page, then older pages and refreshes are laid over it. The two cursors
 * must move apart from each other: `after` follows what is new, nextBefore what is older. The last
 * table checks how subject and type sort a ticket.
 */
import { expect, test } from 'vitest'
import { isWebsiteTicket, sessionStage, statusesOf, type TicketMessage, type TicketPage } from './supportTicket'
import { mergeTicketMessages, openThread, withOlderPage, withRefresh } from './thread'

const messages = (...ids: number[]) =>
  ids.map((id): TicketMessage => ({ id, sender_type: 'agent', body: `#${id}`, created_at: '2026-03-01T10:00:00Z' }))
/**
 * The extra fields are spread last, so they can replace any default, the subject included.
 */
const page = (ids: number[], more?: Partial<TicketPage>): TicketPage => ({
  id: 1,
  company_id: 1,
  subject: 'general',
  messages: messages(...ids),
  ...more,
})
const idsOf = (list: TicketMessage[]) => list.map(({ id }) => id)

test('a message that was written just before one’s own reply is not skipped, and stands before it', () => {
  const opened = openThread(page([1, 2]))
  // Adds message 4 as the reader's own reply is added: to the messages, without touching `after`.
  const replied = { ...opened, messages: mergeTicketMessages(opened.messages, messages(4)) }
  expect(replied.after).toBe(2)

  // With `after` still at 2, the refresh brings 3 as well as 4. Had the reply moved it to 4,
  // message 3 would never be fetched. Message 4 now comes twice and is shown once.
  const refreshed = withRefresh(replied, page([3, 4]))
  expect(idsOf(refreshed.messages)).toEqual([1, 2, 3, 4])
  expect(refreshed.after).toBe(4)
})

test('an older page brings its own cursor, and a refresh leaves that alone', () => {
  const opened = openThread(page([5, 6], { has_more: true, next_before: 5 }))
  // Message 5 is in both pages and must appear once.
  const older = withOlderPage(opened, page([3, 4, 5], { has_more: true, next_before: 3 }))
  // The refresh says that there is no more and has no cursor, but that must not end the paging:
  // hasMore and the cursor 3 stay from the older page.
  const thread = withRefresh(older, page([], { has_more: false, next_before: null }))
  expect(idsOf(thread.messages)).toEqual([3, 4, 5, 6])
  expect(thread).toMatchObject({ hasMore: true, nextBefore: 3, after: 6 })
})

test('a refresh brings what others have changed of the ticket, and leaves what it does not name', () => {
  const opened = openThread(page([1], { support_session: { id: 7, status: 'pending' } }))
  const approved = page([], { support_session: { id: 7, status: 'pending', approved_at: '2026-03-01T10:05:00Z' } })
  // This refresh names no session, so the pending one must survive it.
  expect(sessionStage(withRefresh(opened, page([])).ticket.support_session)).toBe('awaiting_approval')
  expect(withRefresh(opened, page([], { status: 'closed' })).ticket.status).toBe('closed')
  expect(sessionStage(withRefresh(opened, approved).ticket.support_session)).toBe('approved')
})

// The mixed case shows that case is ignored, and the second row that the type outweighs the
// subject. The status at index 1 is enough to tell the two lists apart.
test.each([
  [{ subject: 'Website' }, true, 'triaged'],
  [{ subject: 'billing', type: 'Website_Design' }, true, 'in_design'],
  [{ subject: 'billing' }, false, 'triaged'],
])('%o: website ticket %s, second status %s', (fields, isWebsite, status) => {
  expect(isWebsiteTicket(page([], fields))).toBe(isWebsite)
  expect(statusesOf(page([], fields))[1]).toBe(status)
})
