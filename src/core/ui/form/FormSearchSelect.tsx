/*
 * Ties the two searching selects to a form: `useField` supplies value, change handler and error,
 * and each wrapper turns a missing value into its control's empty one.
 */
import type { FieldValues } from 'react-hook-form'
import { MultiSelect, SearchSelect, type SearchSelectBase } from './SearchSelect'
import { type BoundProps, useField } from './useField'

type Props<Values extends FieldValues> = BoundProps<Values, SearchSelectBase<string | number>>

export function FormSearchSelect<Values extends FieldValues>(props: Props<Values>) {
  const field = useField(props)
  return <SearchSelect<string | number> {...field} value={field.value ?? null} />
}

export function FormMultiSelect<Values extends FieldValues>(props: Props<Values>) {
  const field = useField(props)
  // `MultiSelect` maps over its value, so undefined would throw.
  return <MultiSelect<string | number> {...field} value={field.value ?? []} />
}
