import type { FieldValues } from 'react-hook-form'
import { TimeField } from '../../dates/TimeField'
import type { TextPickerProps } from '../../dates/useTextPicker'
import { type BoundProps, useField } from './useField'

/** Its value is "HH:mm", or empty. */
export function FormTime<Values extends FieldValues>(props: BoundProps<Values, TextPickerProps>) {
  const { onChange, ...field } = useField(props)
  return <TimeField {...field} onChange={({ target }) => onChange(target.value)} />
}
