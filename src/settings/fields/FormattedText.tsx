import TextField, { type TextFieldProps } from '@mui/material/TextField'
import type { FieldValues } from 'react-hook-form'
import { latinDigits } from '@/core/latinDigits'
import { type BoundProps, useField } from '@/core/ui/form/useField'

type Props<Values extends FieldValues> = BoundProps<Values, TextFieldProps> & { format?: (typed: string) => string }

/** A form's number or code: with the digits 0 to 9 on any keyboard, and put into shape while it is typed. */
export function FormattedText<Values extends FieldValues>({ format = String, ...props }: Props<Values>) {
  const { onChange, value, ...field } = useField(props)
  return (
    <TextField
      fullWidth
      {...field}
      value={value ?? ''}
      onChange={({ target }) => onChange(format(latinDigits(target.value)))}
    />
  )
}
