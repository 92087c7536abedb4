import TextField, { type TextFieldProps } from '@mui/material/TextField'
import type { FieldValues } from 'react-hook-form'
import { type BoundProps, useField } from '@/core/ui/form/useField'

type Props<Values extends FieldValues> = BoundProps<Values, TextFieldProps> & { format: (typed: string) => string }

/** A form's text that is put into shape while it is typed: capitals, digits only, a postal code. */
export function FormattedText<Values extends FieldValues>({ format, ...props }: Props<Values>) {
  const { onChange, value, ...field } = useField(props)
  return (
    <TextField fullWidth {...field} value={value ?? ''} onChange={({ target }) => onChange(format(target.value))} />
  )
}
