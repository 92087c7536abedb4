import useForkRef from '@mui/utils/useForkRef'
import { type ReactNode, useRef } from 'react'
import {
  type Control,
  type FieldPath,
  type FieldPathValue,
  type FieldValues,
  type UseControllerProps,
  useController,
} from 'react-hook-form'
import { typedProblem } from '../../dates/parseDateText'
import { readyTexts } from '../../i18n/readyTexts'
import { fieldTexts } from '../../i18n/resources/en/kit.fields'

/** Ties a field to one value of a `useForm`. */
export interface Bound<Values extends FieldValues> {
  control: Control<Values>
  name: FieldPath<Values>
  rules?: UseControllerProps<Values>['rules']
  /** True, or the words for a field that was left empty. */
  required?: boolean | string
  helperText?: ReactNode
}

/** The props of a control, less what the form gives it. */
export type BoundProps<Values extends FieldValues, Props> = Bound<Values> &
  Omit<Props, keyof Bound<Values> | 'value' | 'onChange'>

const isBlank = (value: unknown) =>
  value === null ||
  value === undefined ||
  value === false ||
  (Array.isArray(value) ? !value.length : String(value).trim() === '')

/** A date's field shows what is typed, and holds nothing until all of it is there: "01/15/yyyy" would be saved as no date. */
export const halfTypedProblem = (value: unknown, input: HTMLInputElement | null) =>
  !value && !input?.disabled && (input?.value || input?.validity?.badInput) ? typedProblem(input?.value) : undefined

/** Gives a control its value, its change handler and its error. `check` is the control's own rule, before the caller's. */
export function useField<Values extends FieldValues, Name extends FieldPath<Values>, Rest extends object>(
  { control, name, rules, required, helperText, ...rest }: Bound<Values> & { name: Name } & Rest,
  check?: (value: never, input: HTMLInputElement | null) => string | undefined,
) {
  const input = useRef<HTMLInputElement>(null)
  const validate = {
    sound: (value: unknown) => check?.(value as never, input.current),
    filled: (value: unknown) =>
      !required || !isBlank(value) || (required === true ? readyTexts(fieldTexts).required : required),
    ...(typeof rules?.validate === 'function' ? { own: rules.validate } : rules?.validate),
  }
  const { field, fieldState } = useController({ control, name, rules: { ...rules, validate } })
  return {
    ...rest,
    value: field.value as FieldPathValue<Values, Name>,
    onChange: field.onChange,
    inputRef: useForkRef(field.ref, input),
    required: Boolean(required),
    error: fieldState.invalid,
    helperText: fieldState.error?.message || helperText,
  }
}
