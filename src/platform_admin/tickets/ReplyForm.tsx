/*
 * Holds the reply field and its button. The text lives in a draft under draftKey, and sending
 * hands it to reply.run. The draft is emptied only on success, so a reply that failed is still
 * there to be sent again.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import type { FormEvent } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { useDraft } from '../common/useDraft'
import type { TicketConversation } from './useTicketThread'

interface Props {
  /**
   * Made of the account and the ticket's id, so that drafts of different tickets or accounts do
   * not mix.
   */
  draftKey: string
  /**
   * Tells whether the thread already shows this text as a message of the reader's own side.
   */
  isSent: (text: string) => boolean
  reply: TicketConversation['reply']
  sendLabel: string
  disabled: boolean
}

/** Stands at the foot of the card, under the newest message. */
export function ReplyForm({ draftKey, isSent, reply, sendLabel, disabled }: Props) {
  const [draft, write] = useDraft(draftKey, isSent)

  function send(event: FormEvent) {
    event.preventDefault()
    // The field's required check lets mere spaces through, so the trimmed text is tested here: '
    // ' sends nothing, and ' Hi ' is sent as 'Hi'.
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
        slotProps={{ htmlInput: { required: true, readOnly: reply.isPending } }}
      />
      <FailureAlert of={reply} fallback="Unable to send message." />
      <Button type="submit" variant="contained" disabled={disabled} loading={reply.isPending} sx={{ alignSelf: 'end' }}>
        {sendLabel}
      </Button>
    </Stack>
  )
}
