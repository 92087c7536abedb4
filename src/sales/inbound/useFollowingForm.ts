import type { FieldValues } from 'react-hook-form'
import { useForm } from 'react-hook-form'
import { takeSaved } from '../common/takeSaved'

/** A form that follows its record through reloads, except in the fields that were changed and not saved yet. */
export function useFollowingForm<Values extends FieldValues>(values: Values) {
  const form = useForm({ values, resetOptions: { keepDirtyValues: true } })
  // The form knows its changed fields only while somebody reads them.
  void form.formState.dirtyFields
  const { control, handleSubmit } = form
  return { control, handleSubmit, markSaved: (saved: Values, sent?: Values) => takeSaved(form, saved, sent) }
}
