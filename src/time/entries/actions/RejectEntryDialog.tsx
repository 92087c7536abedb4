/*
 * Asks for an optional reason and rejects one entry. On submit, an entry that is still open goes
 * through the shared action, which reads the stored entry, may ask about changed hours, and then
 * sends the rejection; one decided meanwhile only brings a warning.
 */
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { notify } from '@/core/ui/notify'
import { allTimeEntryQueries, rejectTimeEntry, storedEntries } from '../../shared/timeEntriesApi'
import type { TimeEntry } from '../../shared/timeEntry'
import { changedHours } from './decidedHours'

interface Props {
  entry: TimeEntry
  subtitle: string
  /** False once a reload has shown that the entry no longer awaits a decision. */
  isStillOpen: boolean
  onClose: () => void
}

export function RejectEntryDialog({ entry, subtitle, isStillOpen, onClose }: Props) {
  const [reason, setReason] = useState('')
  const rejection = useAction({
    read: () => storedEntries([entry]),
    // An empty reason is left out of the request altogether.
    mutationFn: () => rejectTimeEntry(entry.id, reason ? { reason } : {}),
    // Gives null, and so no question, when the stored entry still awaits a decision with the same
    // hours.
    questionBefore: (_, stored) => changedHours([entry], stored, 'Reject'),
    // The stored list may be empty, hence the optional access.
    findDone: (_, [stored]) => stored?.status === 'rejected',
    invalidates: [allTimeEntryQueries],
    onSuccess: () => notify('Time entry rejected.', { variant: 'info' }),
    once: true,
    isRepeatable: true,
  })

  function submit() {
    // Closing hangs on success: after a failure the dialog stays, with the reason typed.
    if (isStillOpen) return rejection.run(undefined, { onSuccess: onClose })
    notify('This entry can no longer be rejected.', { variant: 'warning' })
    onClose()
  }

  return (
    <FormDialog
      title="Reject time entry"
      subtitle={subtitle}
      action={rejection}
      failureText="Reject failed."
      submitLabel="Reject entry"
      busyLabel="Rejecting..."
      isDangerous
      onSubmit={submit}
      onClose={onClose}
    >
      <TextField
        label="Reason (optional)"
        placeholder="Let the employee know what to fix."
        multiline
        minRows={2}
        autoFocus
        value={reason}
        onChange={({ target }) => setReason(target.value)}
      />
    </FormDialog>
  )
}
