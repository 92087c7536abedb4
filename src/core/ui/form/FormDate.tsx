/*
 * Ties a DateField to a form through useField, with halfTypedProblem as the check that keeps an
 * unfinished date from being saved as empty.
 */
import type { FieldValues } from 'react-hook-form'
import { DateField } from '../../dates/DateField'
import type { TextPickerProps } from '../../dates/TextPicker'
import { type BoundProps, halfTypedProblem, useField } from './useField'

/** Its value is "yyyy-MM-dd", or empty. */
export function FormDate<Values extends FieldValues>(props: BoundProps<Values, TextPickerProps>) {
  // Taken out because DateField hands over an event, while the form is to hold the bare string.
  const { onChange, ...field } = useField(props, halfTypedProblem)
  return <DateField {...field} onChange={({ target }) => onChange(target.value)} />
}
