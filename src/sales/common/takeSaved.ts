import type { FieldValues, Path, UseFormReturn } from 'react-hook-form'
import { changedFields } from '@/core/ui/form/changedFields'

/** Fills a form with what is stored now. What was typed since it was `sent` stays, and is still to be saved. */
export function takeSaved<Values extends FieldValues>(
  { getValues, reset, setValue }: Pick<UseFormReturn<Values>, 'getValues' | 'reset' | 'setValue'>,
  saved: Values,
  sent = getValues(),
) {
  const typed = changedFields(sent, getValues())
  reset(saved, { keepDirtyValues: false })
  for (const name of Object.keys(typed) as Path<Values>[]) setValue(name, typed[name] as never, { shouldDirty: true })
}
