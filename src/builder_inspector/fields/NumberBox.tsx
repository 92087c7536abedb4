import TextField from '@mui/material/TextField'
import { stopEventPropagation } from './editing/stopEventPropagation'
import { useDebouncedField } from './editing/useDebouncedField'

export interface NumberRange {
  min?: number
  max?: number
  step?: number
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
  /** Lets `min` and `max` limit only the box's arrows, and reports what is typed. */
  isUnclamped?: boolean
  /** How long typing must pause before the number is reported; every keystroke is when absent. */
  delayMs?: number
  helperText?: string
  placeholder?: string
  /** For a box beside a caption: the label is then only read out. */
  hidesLabel?: boolean
}

/** A number input that keeps what is being typed, and reports it within its range. */
export function NumberBox(props: NumberBoxProps) {
  const { label, value, onChange, min, max, step = 'any', emptyAs = 0, isUnclamped, delayMs = 0, hidesLabel } = props

  function commit(text: string) {
    const typed = text.trim() === '' ? emptyAs : Number(text)
    if (Number.isFinite(typed)) onChange(isUnclamped ? typed : clampToField(typed, props))
  }

  return (
    <TextField
      {...useDebouncedField(String(value ?? ''), commit, delayMs)}
      fullWidth
      size="small"
      type="number"
      label={hidesLabel ? undefined : label}
      helperText={props.helperText}
      placeholder={props.placeholder}
      onKeyDown={stopEventPropagation}
      slotProps={{
        inputLabel: { shrink: true },
        htmlInput: { min, max, step, 'aria-label': hidesLabel ? label : undefined },
      }}
    />
  )
}
