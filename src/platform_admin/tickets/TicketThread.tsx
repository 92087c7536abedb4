/*
 * Lays out a ticket's conversation: a button for older messages, the scrolling log and the reply
 * form. Requests and their states come from the conversation and the messages from the thread; the
 * component itself adds only the scrolling to the newest message. Each kind of failure is shown
 * beside the part it belongs to.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useLayoutEffect, useRef } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Muted } from '@/core/ui/Muted'
import { MessageBubble } from './MessageBubble'
import { ReplyForm } from './ReplyForm'
import type { Thread } from './thread'
import type { TicketConversation } from './useTicketThread'

interface Props {
  conversation: TicketConversation
  /**
   * Passed separately because conversation.thread is undefined until the first load is done, while
   * this one must be present.
   */
  thread: Thread
  zone: string
  sendLabel: string
  /**
   * Closes only the reply field; older messages can still be loaded and own ones deleted.
   */
  isClosed: boolean
}

/** A ticket's messages over the reply field, for staff and tenants alike. */
export function TicketThread({ conversation, thread, zone, sendLabel, isClosed }: Props) {
  const { sender, loadOlder, deletion, reply, draftKey } = conversation
  const log = useRef<HTMLDivElement>(null)
  // The messages are sorted by id, so the last is the newest; undefined in an empty thread.
  const newestId = thread.messages.at(-1)?.id

  // Runs before the browser paints, so no jump is seen. It depends on the newest id alone: when 3
  // and 4 are loaded above 5 and 6, that id stays 6 and the reader is not thrown to the bottom.
  useLayoutEffect(() => {
    if (newestId && log.current) log.current.scrollTop = log.current.scrollHeight
  }, [newestId])

  // isSent compares whole texts, and only with the messages of this side, so the same words from
  // the other side do not count as sent.
  return (
    <>
      {thread.hasMore && (
        <Button size="small" loading={loadOlder.isPending} onClick={() => loadOlder.run()} sx={{ alignSelf: 'center' }}>
          Load older messages
        </Button>
      )}
      <FailureAlert of={loadOlder} fallback="Unable to load older messages." words="fixed" />
      {/* Focusable, so that it can be scrolled by keyboard. */}
      <Box
        ref={log}
        role="log"
        aria-label="Messages"
        tabIndex={0}
        sx={{ display: 'grid', gap: 1, maxHeight: 360, overflowY: 'auto' }}
      >
        {!thread.messages.length && <Muted>No messages yet.</Muted>}
        {thread.messages.map((message) => (
          <MessageBubble
            key={message.id}
            message={message}
            zone={zone}
            isOwn={message.sender_type === sender}
            isBusy={deletion.isPending}
            onDelete={() => deletion.run(message.id)}
          />
        ))}
      </Box>
      <FailureAlert of={deletion} fallback="Unable to delete message." />
      <ReplyForm
        draftKey={draftKey}
        isSent={(text) => thread.messages.some(({ sender_type, body }) => sender_type === sender && body === text)}
        reply={reply}
        sendLabel={sendLabel}
        disabled={isClosed}
      />
    </>
  )
}
