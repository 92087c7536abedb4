import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef } from 'react'
import { createOrFind } from '@/core/http/createOrFind'
import { errorStatus } from '@/core/http/errorMessage'
import type { createHttpClient } from '@/core/http/httpClient'
import { keptFresh } from '@/core/http/keptFresh'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { accountIn, type PageSession } from '@/core/session/pageSession'
import { isClosed, type SupportTicket, type TicketMessage, type TicketPage } from './supportTicket'
import { mergeTicketMessages, openThread, type Thread, withChangedMessage, withOlderPage, withRefresh } from './thread'

const PAGE_SIZE = 50
const REFRESH_SIZE = 200
const REFRESH_INTERVAL = 5000

/** For a list's query: both sides see new tickets and answers without a press. */
export const LIST_REFRESH = { refetchInterval: 15_000, refetchIntervalInBackground: true }

/** Staff and tenants read the same thread, each through their own client and path. */
export interface TicketSide {
  client: ReturnType<typeof createHttpClient>
  session: PageSession
  ticketsPath: string
  /** The `sender_type` of this side's messages. */
  sender: TicketMessage['sender_type']
  /** After a reply the whole ticket is loaded again. */
  reloadsAfterReply?: boolean
}

interface Options {
  /** The ticket as a list knows it, where that is fresher than the thread's own copy. */
  listed?: SupportTicket
  /** A message was sent or has arrived. */
  onActivity?: () => void
}

/** One ticket's conversation: its pages, its refresh while the page is visible, replies and deletions. */
export function useTicketThread(side: TicketSide, id: number | string, { listed, onActivity }: Options = {}) {
  const { client, session, ticketsPath, sender, reloadsAfterReply } = side
  const queryClient = useQueryClient()
  const queryKey = ['ticket-thread', ticketsPath, String(id)]
  const path = () => `${ticketsPath}/${pathSegment(id)}`
  const readPage = (params: object) => bodyOf(client.get<TicketPage>(path(), { params }))
  const shown = () => queryClient.getQueryData<Thread>(queryKey)

  const query = useQuery({
    queryKey,
    async queryFn() {
      const before = shown()
      if (!before || before.after === null) return openThread(await readPage({ limit: PAGE_SIZE }))
      const page = await readPage({ after: before.after, limit: REFRESH_SIZE })
      if (page.messages?.length) onActivity?.()
      return withRefresh(shown() ?? before, page)
    },
    // Whoever comes back to the page reads what was written meanwhile, before they answer it or close the ticket.
    ...keptFresh,
    refetchInterval: ({ state: { data } }) =>
      data?.messages.length && !isClosed(listed ?? data.ticket) ? REFRESH_INTERVAL : false,
  })

  /** A refresh that was asked for before the change would bring back what was there before it. */
  async function change(update: (thread: Thread) => Thread) {
    await queryClient.cancelQueries({ queryKey })
    queryClient.setQueryData<Thread>(queryKey, (thread) => thread && update(thread))
  }

  const loadOlder = useAction({
    mutationFn: () => readPage({ before: shown()?.nextBefore, limit: PAGE_SIZE }),
    onSuccess: (page) => change((thread) => withOlderPage(thread, page)),
  })

  const reply = useAction({
    mutationFn: (body: string) =>
      createOrFind(
        () => bodyOf(client.post<TicketMessage>(`${path()}/messages`, { body })),
        async () => (await readPage({ limit: PAGE_SIZE })).messages ?? [],
        (message) => message.sender_type === sender && message.body === body,
        new Set(shown()?.messages.map((message) => message.id)),
      ),
    async onSuccess(message) {
      await change((thread) => ({
        ...thread,
        messages: mergeTicketMessages(thread.messages, message ? [message] : []),
        after: reloadsAfterReply ? null : thread.after,
      }))
      if (reloadsAfterReply) void queryClient.invalidateQueries({ queryKey })
      onActivity?.()
    },
  })

  const deletion = useAction({
    mutationFn: (messageId: number) => bodyOf(client.delete<Partial<TicketMessage>>(`${path()}/messages/${messageId}`)),
    onSuccess: (fields, messageId) => change((thread) => withChangedMessage(thread, messageId, fields)),
  })

  const thread = query.data
  const isRefused = [401, 403].includes(errorStatus(query.error) ?? 0)
  const isOver = thread && isClosed(listed ?? thread.ticket)
  const forgetFailure = useEffectEvent(() => reply.reset())
  const lookAgain = useEffectEvent(() => void query.refetch())
  const wasOpen = useRef(false)
  useEffect(() => {
    // "This ticket is closed." would stand under the field of one that has just been reopened.
    if (!isOver) forgetFailure()
    // The last answer is often written just before, and no refresh would follow.
    else if (wasOpen.current) lookAgain()
    wasOpen.current = isOver === false
  }, [isOver])

  return {
    thread,
    sender,
    /** Whose draft a reply is, and on which ticket. */
    draftKey: `${accountIn(session.get())} ${id}`,
    isLoading: query.isLoading,
    /** A failed refresh is none: the next one follows in a moment. But a refused reader would wait for answers in vain. */
    loadError: thread && thread.after !== null && !isRefused ? null : query.error,
    reload: query.refetch,
    loadOlder,
    reply,
    deletion,
    changeTicket: (fields: Partial<SupportTicket>) =>
      change((current) => ({ ...current, ticket: { ...current.ticket, ...fields } })),
  }
}

export type TicketConversation = ReturnType<typeof useTicketThread>
