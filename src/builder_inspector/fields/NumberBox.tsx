import TextField from '@mui/material/TextField'
import { parseNumber } from '@/core/ui/form/parseNumber'
import { useDebouncedField } from './editing/useDebouncedField'

interface NumberRange {
  min?: number
  max?: number
}

export const clampToField = (value: number, { min, max }: NumberRange): number =>
  Math.min(Math.max(value, min ?? value), max ?? Number.POSITIVE_INFINITY)

export interface NumberBoxProps extends NumberRange {
  label: string
  /** An empty box when absent. */
  value: number | undefined
  onChange: (value: number) => void
  /** What an emptied box counts as. */
  emptyAs?: number
  /** How long typing must pause before the number is reported; every keystroke is when absent. */
  delayMs?: number
  helperText?: string
  placeholder?: string
  /** For a box beside a caption: the label is then only read out. */
  hidesLabel?: boolean
}

/** A number input that keeps what is being typed, and reports it within its range. */
export function NumberBox(props: NumberBoxProps) {
  const { label, value, onChange, emptyAs = 0, delayMs = 0, hidesLabel } = props

  function commit(text: string) {
    const typed = parseNumber(text) ?? emptyAs
    if (Number.isFinite(typed)) onChange(clampToField(typed, props))
  }

  return (
    <TextField
      {...useDebouncedField(String(value ?? ''), commit, delayMs)}
      fullWidth
      size="small"
      label={hidesLabel ? undefined : label}
      helperText={props.helperText}
      placeholder={props.placeholder}
      onFocus={({ target }) => target.select()}
      slotProps={{
        inputLabel: { shrink: true },
        htmlInput: { inputMode: 'decimal', 'aria-label': hidesLabel ? label : undefined },
      }}
    />
  )
}
