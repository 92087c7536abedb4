import type { SupportTicket, TicketMessage, TicketPage } from './supportTicket'

/** A ticket with as much of its conversation as is on screen. */
export interface Thread {
  ticket: SupportTicket
  messages: TicketMessage[]
  hasMore: boolean
  nextBefore: TicketPage['next_before']
  /**
   * The newest id that a load or refresh brought; null when the ticket is to be loaded whole again. One's own reply does
   * not move it, or a message written just before the reply would be skipped.
   */
  after: number | null
}

/** Adds the messages that are not shown yet, in the order of their ids. */
export function mergeTicketMessages(shown: TicketMessage[], incoming: readonly TicketMessage[] = []): TicketMessage[] {
  const byId = new Map([...incoming, ...shown].map((message) => [message.id, message]))
  return byId.size === shown.length ? shown : [...byId.values()].sort((a, b) => a.id - b.id)
}

const newestId = (messages: readonly TicketMessage[] = []) => Math.max(0, ...messages.map(({ id }) => id))

const pagingOf = ({ has_more, next_before }: TicketPage) => ({
  hasMore: Boolean(has_more),
  nextBefore: next_before ?? null,
})

const ticketOf = ({ messages: _, has_more: __, next_before: ___, ...ticket }: TicketPage): SupportTicket => ticket

export const openThread = (page: TicketPage): Thread => ({
  ticket: ticketOf(page),
  messages: mergeTicketMessages([], page.messages),
  after: newestId(page.messages),
  ...pagingOf(page),
})

export const withOlderPage = (thread: Thread, page: TicketPage): Thread => ({
  ...thread,
  ...pagingOf(page),
  messages: mergeTicketMessages(thread.messages, page.messages),
})

/** Others may have closed the ticket, taken it or approved its session; what the refresh does not name stays. */
export const withRefresh = (thread: Thread, page: TicketPage): Thread => ({
  ...thread,
  ticket: { ...thread.ticket, ...ticketOf(page) },
  messages: mergeTicketMessages(thread.messages, page.messages),
  after: Math.max(thread.after ?? 0, newestId(page.messages)),
})

export const withChangedMessage = (thread: Thread, id: number, fields: Partial<TicketMessage>): Thread => ({
  ...thread,
  messages: thread.messages.map((message) => (message.id === id ? { ...message, ...fields } : message)),
})
