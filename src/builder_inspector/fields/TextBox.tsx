import TextField from '@mui/material/TextField'
import { stopEventPropagation } from './editing/stopEventPropagation'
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
export function TextBox({ label, value, onChange, delayMs = 0, minRows, hidesLabel, ...look }: Props) {
  return (
    <TextField
      {...look}
      {...useDebouncedField(value, onChange, delayMs)}
      fullWidth
      size="small"
      label={hidesLabel ? undefined : label}
      multiline={minRows !== undefined}
      minRows={minRows}
      maxRows={minRows && Math.max(minRows, 12)}
      onKeyDown={stopEventPropagation}
      slotProps={{
        inputLabel: { shrink: true },
        htmlInput: { dir: 'auto', 'aria-label': hidesLabel ? label : undefined },
      }}
    />
  )
}
