import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { type FormEvent, useState } from 'react'
import { tabMap } from '@/core/tabMap'
import { FailureAlert } from '@/core/ui/FailureAlert'
import type { TicketConversation } from './useTicketThread'

/** What was typed and not sent, by ticket: a look at the list, or at another page, must not cost it. */
const drafts = tabMap<string, string>('ticket_replies')

interface Props {
  draftKey: string
  isSent: (text: string) => boolean
  reply: TicketConversation['reply']
  sendLabel: string
  disabled: boolean
}

/** Stands at the foot of the card, under the newest message. */
export function ReplyForm({ draftKey, isSent, reply, sendLabel, disabled }: Props) {
  const [draft, setDraft] = useState(() => {
    const kept = drafts.get(draftKey) ?? ''
    // Its writer had left before the answer came.
    return isSent(kept.trim()) ? '' : kept
  })

  function write(text: string) {
    drafts.set(draftKey, text)
    setDraft(text)
  }

  function send(event: FormEvent) {
    event.preventDefault()
    if (draft.trim()) reply.run(draft.trim(), { onSuccess: () => write('') })
  }

  return (
    <Stack
      component="form"
      onSubmit={send}
      useFlexGap
      spacing={1.5}
      sx={{ pt: 2, borderTop: 1, borderColor: 'divider' }}
    >
      <TextField
        multiline
        minRows={2}
        maxRows={8}
        label="Reply"
        disabled={disabled}
        helperText={disabled && 'This ticket is closed.'}
        value={draft}
        onChange={({ target }) => write(target.value)}
        // What is typed while the reply is on its way would be emptied with it.
        slotProps={{ htmlInput: { readOnly: reply.isPending } }}
      />
      <FailureAlert of={reply} fallback="Unable to send message." />
      <Button type="submit" variant="contained" disabled={disabled} loading={reply.isPending} sx={{ alignSelf: 'end' }}>
        {sendLabel}
      </Button>
    </Stack>
  )
}
