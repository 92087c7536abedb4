/*
 * Edits a rep's contact details, type and pause state in a dialog. The form is filled from the
 * loaded rep through `editableRep`, and saving sends the whole edited record, after which the reps
 * are loaded again and the dialog closes. A failed save leaves the dialog open with the edits in
 * it.
 */
import { Controller, useForm } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { RepContactFields } from './RepContactFields'
import { type EditableRep, editableRep, REP_PHONE_HINT, type SalesRep } from './salesRep'
import { salesRepsApi, salesRepsQuery } from './salesRepsApi'

/**
 * The two yes-or-no fields are shown as selects, whose values are strings. A stored true is turned
 * into "true" to pick "AI rep", and the choice is compared with "true" to give the form a boolean
 * again.
 */
const FLAGS = [
  { name: 'is_ai_agent', label: 'Rep type', options: optionsOf({ false: 'Human rep', true: 'AI rep' }) },
  { name: 'ai_sdr_paused', label: 'AI SDR state', options: optionsOf({ false: 'AI active', true: 'AI paused' }) },
] as const

/** Stays mounted while closed: edits outlast "Cancel", until another state of the rep is loaded. */
export function EditRepDialog({ rep, open, onClose }: { rep: SalesRep; open: boolean; onClose: () => void }) {
  // `values`, unlike `defaultValues`, makes the form follow the rep: when a reload brings
  // different data, the fields are refilled.
  const { control, handleSubmit, watch } = useForm({ values: editableRep(rep) })
  // Watched rather than read from `rep`, so that choosing "AI rep" unlocks the pause select at
  // once, before anything is saved.
  const isAi = watch('is_ai_agent')
  const saving = useAction({
    mutationFn: (edited: EditableRep) => salesRepsApi.save(rep, edited),
    invalidates: [salesRepsQuery],
    successText: 'Rep profile updated.',
    onSuccess: onClose,
  })

  return (
    <FormDialog
      open={open}
      title="Edit Sales Rep"
      action={saving}
      failureText="Failed to update rep profile."
      onSubmit={handleSubmit((edited) => saving.run(edited))}
      onClose={() => {
        // Clears a failed save's message but leaves the edits in the form.
        saving.reset()
        onClose()
      }}
    >
      <RepContactFields control={control} phoneHint={REP_PHONE_HINT} />
      <AutoGrid>
        {FLAGS.map(({ name, ...select }) => (
          <Controller
            key={name}
            control={control}
            name={name}
            render={({ field }) => (
              <SelectField<string>
                {...select}
                disabled={name === 'ai_sdr_paused' && !isAi}
                value={String(field.value)}
                onChange={(choice) => field.onChange(choice === 'true')}
              />
            )}
          />
        ))}
      </AutoGrid>
    </FormDialog>
  )
}
