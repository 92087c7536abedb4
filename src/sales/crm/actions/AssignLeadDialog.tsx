/*
 * Asks for a sales rep and a reason, then assigns one or several leads to that rep. Submitting
 * runs a single action: `askAboutReps` may first raise a question about what has changed since the
 * leads were shown, then the request goes out, and a success reports itself and closes the dialog.
 */
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { SelectField } from '@/core/ui/form/SelectField'
import { Muted } from '@/core/ui/Muted'
import { showBanner } from '../../common/banner'
import { crmApi } from '../crmApi'
import { leadData, useCrmReps } from '../crmQueries'
import { askAboutReps, type ShownLeads } from './changedLeads'
import type { AssignRequest } from './useLeadActions'

interface Props {
  request: AssignRequest
  shownLeads: ShownLeads
  onAssigned: () => void
  onClose: () => void
}

export function AssignLeadDialog({ request: { title, leadIds }, shownLeads, onAssigned, onClose }: Props) {
  const reps = useCrmReps()
  const [repId, setRepId] = useState('')
  const [reason, setReason] = useState('')
  // With `leadIds` of [7] this is 7, and the request for a single lead is used; with [7, 9] it is
  // undefined, and the bulk request is. The text in the dialog follows the same value.
  const onlyLead = leadIds.length === 1 ? leadIds[0] : undefined

  const assignment = useAction({
    // The chosen rep is passed along so that leads already held by that rep raise no question.
    questionBefore: () => askAboutReps(leadIds, shownLeads, reps.names, Number(repId)),
    mutationFn: () =>
      onlyLead
        ? crmApi.assignLead(onlyLead, Number(repId), reason)
        : crmApi.bulkAssignLeads(leadIds, Number(repId), reason),
    invalidates: [leadData],
    once: true,
    onSuccess() {
      showBanner('success', 'Lead assignment updated.')
      // For a request that came from the table, the page clears the selection here. `onClose` then
      // drops the request, which unmounts this dialog.
      onAssigned()
      onClose()
    },
  })

  return (
    <FormDialog
      title={title}
      maxWidth="xs"
      action={assignment}
      failureText="Failed to assign lead."
      submitLabel="Assign"
      submitDisabled={!repId}
      onSubmit={() => assignment.run()}
      onClose={onClose}
    >
      <Muted>
        {onlyLead ? 'Assign this lead to a sales rep.' : `Assign ${leadIds.length} selected leads to a sales rep.`}
      </Muted>
      <SelectField label="Sales rep" value={repId} onChange={setRepId} options={reps.options} />
      <TextField label="Reason" value={reason} onChange={({ target }) => setReason(target.value)} />
    </FormDialog>
  )
}
