import type { FieldValues } from 'react-hook-form'
import { useForm } from 'react-hook-form'

/** A form that follows its record through reloads, except in the fields that were changed and not saved yet. */
export function useFollowingForm<Values extends FieldValues>(values: Values) {
  const { control, handleSubmit, reset, formState } = useForm({ values, resetOptions: { keepDirtyValues: true } })
  // The form knows its changed fields only while somebody reads them.
  void formState.dirtyFields
  return { control, handleSubmit, markSaved: (saved: Values) => reset(saved, { keepDirtyValues: false }) }
}
