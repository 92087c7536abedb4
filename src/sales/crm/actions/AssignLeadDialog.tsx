import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { SelectField } from '@/core/ui/form/SelectField'
import { Muted } from '@/core/ui/Muted'
import { showBanner } from '../../common/banner'
import { crmApi } from '../crmApi'
import { leadData, useCrmReps } from '../crmQueries'
import { repNameById } from '../records/leadDisplay'
import type { AssignRequest } from './useLeadActions'

interface Props {
  request: AssignRequest
  onAssigned: () => void
  onClose: () => void
}

export function AssignLeadDialog({ request: { title, leadIds }, onAssigned, onClose }: Props) {
  const reps = useCrmReps()
  const [repId, setRepId] = useState('')
  const [reason, setReason] = useState('')
  const onlyLead = leadIds.length === 1 ? leadIds[0] : undefined

  const assignment = useAction({
    async changedMeanwhile() {
      const { lead, lock } = onlyLead ? await crmApi.loadLead(onlyLead) : {}
      if (!lead?.locked_by_rep_id || !lock?.valid_for_assigned_rep || lead.locked_by_rep_id === Number(repId))
        return null
      return {
        title: 'This lead is being worked on',
        text: `${repNameById(lead.locked_by_rep_id, reps.names)} has ${lead.company_name} open and may be on the phone with them. Take it away now?`,
        confirmLabel: 'Reassign',
      }
    },
    mutationFn: () =>
      onlyLead
        ? crmApi.assignLead(onlyLead, Number(repId), reason)
        : crmApi.bulkAssignLeads(leadIds, Number(repId), reason),
    invalidates: [leadData],
    once: true,
    onSuccess() {
      showBanner('success', 'Lead assignment updated.')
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
