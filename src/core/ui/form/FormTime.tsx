import { useRef } from 'react'
import type { FieldPath, FieldValues, PathValue, UseFormReturn } from 'react-hook-form'
import { movedAlong } from '../../dates/movedAlong'
import type { TextPickerProps } from '../../dates/TextPicker'
import { TimeField } from '../../dates/TimeField'
import { type BoundProps, halfTypedProblem, useField } from './useField'

/** Its value is "HH:mm", or empty. */
export function FormTime<Values extends FieldValues>(props: BoundProps<Values, TextPickerProps>) {
  const { onChange, ...field } = useField(props, halfTypedProblem)
  return <TimeField {...field} onChange={({ target }) => onChange(target.value)} />
}

interface StartProps<Values extends FieldValues> extends Omit<BoundProps<Values, TextPickerProps>, 'control'> {
  form: UseFormReturn<Values>
  /** The field that keeps its distance when the start moves. */
  endName: FieldPath<Values>
}

/** The start of something that has a length: another start takes the end along. */
export function FormStartTime<Values extends FieldValues>({ form, endName, ...props }: StartProps<Values>) {
  const { onChange, ...field } = useField({ ...props, control: form.control }, halfTypedProblem)
  // While a time is being typed it is empty now and then.
  const last = useRef<string>(field.value)

  function change(start: string) {
    if (start) {
      const end = movedAlong(form.getValues(endName), last.current, start)
      form.setValue(endName, end as PathValue<Values, typeof endName>, { shouldDirty: true })
      last.current = start
    }
    onChange(start)
  }
  return <TimeField {...field} onChange={({ target }) => change(target.value)} />
}
