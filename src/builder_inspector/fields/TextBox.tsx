import TextField, { type TextFieldProps } from '@mui/material/TextField'
import useEventCallback from '@mui/utils/useEventCallback'
import { memo } from 'react'
import { useDebouncedField } from './editing/useDebouncedField'

interface Props {
  label: string
  value: string
  onChange: (text: string) => void
  /** How long typing must pause before the text is reported; every keystroke is when absent. */
  delayMs?: number
  /** Makes it a text area. */
  minRows?: number
  helperText?: string
  placeholder?: string
  error?: boolean
  /** For a box whose surroundings say what it holds: the label is then only read out. */
  hidesLabel?: boolean
}

/** A text field that keeps what is being typed, whatever is made of it on its way into the record. */
export function TextBox({ value, onChange, delayMs = 0, ...look }: Props) {
  const box = useDebouncedField(value, onChange, delayMs)
  const type = useEventCallback(box.onChange)
  const leave = useEventCallback(box.onBlur)
  return <Input {...look} value={box.value} onChange={type} onBlur={leave} />
}

type InputProps = Omit<Props, 'onChange' | 'delayMs'> & Pick<TextFieldProps, 'onChange' | 'onBlur'>

/** Memoized: a form has many boxes, a key concerns one, and a text area measures itself whenever it is drawn. */
const Input = memo(function Input({ label, minRows, hidesLabel, ...field }: InputProps) {
  return (
    <TextField
      {...field}
      fullWidth
      size="small"
      label={hidesLabel ? undefined : label}
      multiline={minRows !== undefined}
      minRows={minRows}
      maxRows={minRows && Math.max(minRows, 12)}
      slotProps={{
        inputLabel: { shrink: true },
        htmlInput: { dir: 'auto', 'aria-label': hidesLabel ? label : undefined },
      }}
    />
  )
})
