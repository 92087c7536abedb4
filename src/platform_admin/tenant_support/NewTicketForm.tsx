/*
 * Lets a manager write a support ticket and reports the new ticket's id to its parent. What is
 * typed is copied to a per-account draft on each change, and a later mount starts from that draft,
 * so leaving the page loses nothing. Once the ticket is created, draft and form are both cleared
 * except for the subject.
 */
import Button from '@mui/material/Button'
import { useEffect, useState } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { accountIn } from '@/core/session/pageSession'
import { sessionToken } from '@/core/session/storedSession'
import { tabMap } from '@/core/tabMap'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormSelect, FormText } from '@/core/ui/form/FormFields'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { TICKET_SUBJECTS } from '../tickets/supportTicket'
import { type NewTicket, ownTicketsQuery, tenantSupportApi } from './tenantSupportApi'

/**
 * The subject's value doubles as its label.
 */
const SUBJECT_OPTIONS = TICKET_SUBJECTS.map(({ value }) => ({ value, label: value }))
const BLANK: NewTicket = { subject: 'website', sub_subject: '', description: '' }

/** By writer: whoever describes a problem looks it up on other pages. */
const drafts = tabMap<string, NewTicket>('new_ticket')

export function NewTicketForm({ onCreated }: { onCreated: (id: number) => void }) {
  // Read once per mount, so a form keeps saving under the account it was opened with even if the
  // stored session changes meanwhile.
  const [writer] = useState(() => accountIn(sessionToken()))
  const { control, handleSubmit, reset } = useForm({ defaultValues: drafts.get(writer) ?? BLANK })
  const typed = useWatch({ control })
  // Watched values may be partial, so they are laid over BLANK to store a complete ticket.
  useEffect(() => drafts.set(writer, { ...BLANK, ...typed }), [writer, typed])
  const creation = useAction({
    mutationFn: tenantSupportApi.create,
    invalidates: [ownTicketsQuery],
    // The draft is cleared directly, not left to the effect above, because an unmounted form runs
    // no more effects and the sent text would return on the next visit. For a "billing" ticket,
    // the subject stays "billing" while both texts become empty.
    onSuccess(ticket, { subject }) {
      // The writer may have left already.
      drafts.set(writer, { ...BLANK, subject })
      // A double click's second half would find a form without its checks.
      reset({ ...BLANK, subject }, { keepFieldsRef: true })
      if (ticket?.id) onCreated(ticket.id)
    },
  })

  // The browser's own validation is turned off so that the form's checks and messages apply.
  // handleSubmit calls the action only when those checks pass.
  return (
    <form noValidate onSubmit={handleSubmit((ticket) => creation.run(ticket))}>
      <SectionCard>
        <AutoGrid>
          <FormSelect control={control} name="subject" label="Subject" options={SUBJECT_OPTIONS} />
          <FormText control={control} name="sub_subject" label="Sub subject (optional)" />
        </AutoGrid>
        <FormText control={control} name="description" label="Describe the issue" required multiline minRows={3} />
        <Button type="submit" variant="contained" loading={creation.isPending} sx={{ alignSelf: 'start' }}>
          Create Ticket
        </Button>
        <FailureAlert of={creation} fallback="Unable to create ticket." words="fixed" />
      </SectionCard>
    </form>
  )
}
