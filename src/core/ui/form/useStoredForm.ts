import { type FieldValues, type Path, type UseFormProps, useForm } from 'react-hook-form'
import { merged } from '../../merge/merged'
import { changedFields, hasChanges } from './changedFields'

/** A form that stays open after its save. What differs from `stored` was typed here, and is still to be saved. */
export function useStoredForm<Values extends FieldValues>(props: UseFormProps<Values>) {
  const form = useForm<Values>(props)
  const stored = form.formState.defaultValues as Values
  return {
    form,
    stored,
    isEdited: () => hasChanges(stored, form.getValues()),
    /** Shows what a save has stored. What was typed since it was sent stays. */
    takeSaved(saved: Values, sent = form.getValues()) {
      const later = changedFields(saved, merged(sent, form.getValues(), saved))
      form.reset(saved, { keepDirtyValues: false, keepFieldsRef: true })
      for (const name of Object.keys(later) as Path<Values>[])
        form.setValue(name, later[name] as never, { shouldDirty: true })
    },
  }
}

export type StoredForm<Values extends FieldValues> = ReturnType<typeof useStoredForm<Values>>
