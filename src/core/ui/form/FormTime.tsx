import { useRef } from 'react'
import type { FieldPath, FieldValues, PathValue, UseFormReturn } from 'react-hook-form'
import { TimeField } from '../../dates/TimeField'
import type { TextPickerProps } from '../../dates/useTextPicker'
import { type BoundProps, useField } from './useField'

/** Its value is "HH:mm", or empty. */
export function FormTime<Values extends FieldValues>(props: BoundProps<Values, TextPickerProps>) {
  const { onChange, ...field } = useField(props)
  return <TimeField {...field} onChange={({ target }) => onChange(target.value)} />
}

interface StartProps<Values extends FieldValues> extends Omit<BoundProps<Values, TextPickerProps>, 'control'> {
  form: UseFormReturn<Values>
  /** The field that keeps its distance when the start moves. */
  endName: FieldPath<Values>
}

const DAY_MS = 24 * 60 * 60 * 1000
const millisOf = (time: string) => Date.parse(`1970-01-01T${time}Z`)

/** `end`, moved by as much as the start was; past midnight it begins anew. */
function movedAlong(end: string, from: string, to: string): string {
  const moved = new Date((millisOf(end) + millisOf(to) - millisOf(from) + DAY_MS) % DAY_MS)
  return Number.isNaN(moved.getTime()) ? end : moved.toISOString().slice(11, 16)
}

/** The start of something that has a length: another start takes the end along. */
export function FormStartTime<Values extends FieldValues>({ form, endName, ...props }: StartProps<Values>) {
  const { onChange, ...field } = useField({ ...props, control: form.control })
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
