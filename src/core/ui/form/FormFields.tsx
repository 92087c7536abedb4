// The kit's controls, tied to a `useForm`: <FormText control={form.control} name="code" label="Code" required />
import TextField, { type TextFieldProps } from '@mui/material/TextField'
import type { FieldValues } from 'react-hook-form'
import { readyTexts } from '../../i18n/readyTexts'
import { fieldTexts } from '../../i18n/resources/en/kit.fields'
import { fill } from '../../i18n/section'
import { getDisplayCurrency } from '../../money/currency'
import { CodeField, type CodeFieldProps } from './CodeField'
import { NumberField, type NumberFieldProps } from './NumberField'
import { SelectField, type SelectFieldProps } from './SelectField'
import { SwitchField, type SwitchFieldProps } from './SwitchField'
import { type BoundProps, halfTypedProblem, useField } from './useField'

/**
 * The check matters for native types such as datetime-local, whose value is empty while a part is
 * missing. The empty string in place of null keeps the input controlled.
 */
export function FormText<Values extends FieldValues>(props: BoundProps<Values, TextFieldProps>) {
  const field = useField(props, halfTypedProblem)
  return <TextField fullWidth {...field} value={field.value ?? ''} />
}

export function FormCode<Values extends FieldValues>(props: BoundProps<Values, CodeFieldProps>) {
  return <CodeField fullWidth {...useField(props)} />
}

/**
 * Both bounds are themselves allowed, and one left out sets no limit.
 */
export interface Limits {
  min?: number
  max?: number
  integer?: boolean
}

/**
 * Gives the message for the first rule broken, or undefined. An empty value breaks none of them.
 * NaN is tested first, since its comparisons are false and it would slip past both bounds. With
 * min 0, max 10 and integer, 2.5 is not whole, -1 is too small and 10 passes.
 */
export function numberProblem(value: number | null | undefined, { min, max, integer }: Limits): string | undefined {
  if (value === null || value === undefined) return undefined
  // Not the hook, as this runs as a field's check and not as part of a component.
  const texts = readyTexts(fieldTexts)
  if (Number.isNaN(value)) return texts.notNumber
  if (integer && !Number.isInteger(value)) return texts.notWhole
  if (min !== undefined && value < min) return fill(texts.tooSmall, { min })
  return max !== undefined && value > max ? fill(texts.tooLarge, { max }) : undefined
}

/** Its value is a number, or null when empty. */
export function FormNumber<Values extends FieldValues>({
  min,
  max,
  integer,
  ...props
}: BoundProps<Values, NumberFieldProps> & Limits) {
  // The limits are taken out of the props and serve only the check.
  return <NumberField fullWidth {...useField(props, (value) => numberProblem(value, { min, max, integer }))} />
}

export function FormMoney<Values extends FieldValues>({
  currency,
  ...props
}: BoundProps<Values, NumberFieldProps> & Limits & { currency?: string }) {
  // The caller's props come last, so another min or unit replaces these. An empty currency also
  // falls back to the display currency; "usd" is shown as "USD".
  return <FormNumber min={0} unit={(currency || getDisplayCurrency()).toUpperCase()} {...props} />
}

export function FormSelect<Values extends FieldValues>(props: BoundProps<Values, SelectFieldProps<string | number>>) {
  // No check of its own is passed; a missing value becomes the empty string, which stands for no
  // choice.
  const field = useField(props)
  return <SelectField<string | number> fullWidth {...field} value={field.value ?? ''} />
}

export function FormSwitch<Values extends FieldValues>(props: BoundProps<Values, SwitchFieldProps>) {
  return <SwitchField {...useField(props)} />
}
