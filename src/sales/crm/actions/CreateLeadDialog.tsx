/*
 * Shows the form for a new lead and sends it when submitted. The typed values and the state of the
 * request are held by this component and not by the `FormDialog` it renders, so closing does not
 * discard them by itself: a success empties the form, and cancelling clears the request only.
 */
import { useForm } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormSelect } from '@/core/ui/form/FormFields'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { showBanner } from '../../common/banner'
import type { CreateLeadForm } from '../crmApi'
import { crmApi } from '../crmApi'
import { leadData, useCrmReps } from '../crmQueries'
import { LEAD_PRIORITIES, leadTexts } from '../records/salesLead'
import { LeadTextFields } from './LeadTextFields'

const EMPTY_FORM: CreateLeadForm = { ...leadTexts(), priority: 0, assigned_rep_id: '' }
const PRIORITY_OPTIONS = LEAD_PRIORITIES.map((value) => ({ value, label: value }))

/** It stays mounted, so that what was typed is still there when it is opened again. */
export function CreateLeadDialog({ open, onClose }: { open: boolean; onClose: () => void }) {
  const reps = useCrmReps()
  const { control, handleSubmit, reset } = useForm({ defaultValues: EMPTY_FORM })
  const creation = useAction({
    mutationFn: crmApi.createLead,
    invalidates: [leadData],
    onSuccess() {
      showBanner('success', 'Lead created.')
      // Closing does not unmount the form, so without this the lead just created would be filled
      // in again at the next opening.
      reset(EMPTY_FORM)
      onClose()
    },
  })

  // Must stay below the hooks: React needs the same hooks to run on each render, whether the
  // dialog is open or not.
  if (!open) return null
  return (
    <FormDialog
      title="Create Lead"
      maxWidth="md"
      action={creation}
      failureText="Failed to create lead."
      submitLabel="Create Lead"
      onSubmit={handleSubmit((form) => creation.run(form))}
      onClose={() => {
        // This resets the action, not the form. The error of a failed attempt should not greet
        // whoever opens the dialog next, while the typed values are kept.
        creation.reset()
        onClose()
      }}
    >
      <AutoGrid min={240}>
        <LeadTextFields control={control} />
        <FormSelect control={control} name="priority" label="Priority" options={PRIORITY_OPTIONS} />
        <FormSelect
          control={control}
          name="assigned_rep_id"
          label="Assign rep (optional)"
          options={[{ value: '', label: 'Unassigned' }, ...reps.options]}
        />
      </AutoGrid>
    </FormDialog>
  )
}
