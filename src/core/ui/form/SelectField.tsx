import MenuItem from '@mui/material/MenuItem'
import TextField, { type TextFieldProps } from '@mui/material/TextField'
import type { ReactNode } from 'react'

export interface Option<Value = string> {
  value: Value
  label: ReactNode
  disabled?: boolean
}

export interface SelectFieldProps<Value> extends Omit<TextFieldProps, 'value' | 'onChange' | 'select'> {
  value: Value
  onChange: (value: Value) => void
  /** An option with the value "" ("All", "None") is shown like any other. */
  options: readonly Option<Value>[]
}

/** One choice out of a few; for many, `SearchSelect`. */
export function SelectField<Value extends string | number>({
  value,
  onChange,
  options,
  slotProps,
  ...field
}: SelectFieldProps<Value>) {
  const isListed = options.some((option) => option.value === value)
  const showsEmpty = options.some((option) => option.value === '')
  return (
    <TextField
      {...field}
      select
      value={value}
      onChange={({ target }) => onChange(target.value as Value)}
      slotProps={{
        ...slotProps,
        select: { displayEmpty: showsEmpty, ...slotProps?.select },
        inputLabel: { ...(showsEmpty && { shrink: true }), ...slotProps?.inputLabel },
      }}
    >
      {options.map((option) => (
        <MenuItem key={option.value} value={option.value} disabled={option.disabled}>
          {option.label}
        </MenuItem>
      ))}
      {/* A stored value that is no longer offered stays visible, and stays stored. */}
      {!isListed && value !== '' && <MenuItem value={value}>{value}</MenuItem>}
    </TextField>
  )
}

/** The options of a table of labels by code. */
export const optionsOf = <Value extends string>(labels: Record<Value, ReactNode>): Option<Value>[] =>
  Object.entries<ReactNode>(labels).map(([value, label]) => ({ value: value as Value, label }))
