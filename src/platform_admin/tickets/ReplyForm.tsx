import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { type FormEvent, useState } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import type { TicketConversation } from './useTicketThread'

interface Props {
  reply: TicketConversation['reply']
  sendLabel: string
  disabled: boolean
}

const pinnedSx = {
  // On a phone it would cover the messages.
  position: { md: 'sticky' },
  bottom: 0,
  py: 2,
  mb: -2,
  bgcolor: 'background.paper',
  borderTop: 1,
  borderColor: 'divider',
}

export function ReplyForm({ reply, sendLabel, disabled }: Props) {
  const [draft, setDraft] = useState('')

  function send(event: FormEvent) {
    event.preventDefault()
    if (draft.trim()) reply.run(draft.trim(), { onSuccess: () => setDraft('') })
  }

  return (
    <Stack component="form" onSubmit={send} useFlexGap spacing={1.5} sx={pinnedSx}>
      <TextField
        multiline
        minRows={2}
        maxRows={8}
        label="Reply"
        disabled={disabled}
        value={draft}
        onChange={({ target }) => setDraft(target.value)}
        // What is typed while the reply is on its way would be emptied with it.
        slotProps={{ htmlInput: { readOnly: reply.isPending } }}
      />
      <FailureAlert error={reply.error} fallback="Unable to send message." sources={[]} />
      <Button type="submit" variant="contained" disabled={disabled} loading={reply.isPending} sx={{ alignSelf: 'end' }}>
        {sendLabel}
      </Button>
    </Stack>
  )
}
