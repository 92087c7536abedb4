import type { FieldValues } from 'react-hook-form'
import { useStoredForm } from '@/core/ui/form/useStoredForm'

/** A form that follows its record through reloads, except in the fields that were changed and not saved yet. */
export function useFollowingForm<Values extends FieldValues>(values: Values) {
  const { form, takeSaved } = useStoredForm({ values, resetOptions: { keepDirtyValues: true } })
  // The form knows its changed fields only while somebody reads them.
  void form.formState.dirtyFields
  const { control, handleSubmit } = form
  return { control, handleSubmit, takeSaved }
}
