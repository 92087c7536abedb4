import Checkbox from '@mui/material/Checkbox'
import MenuItem from '@mui/material/MenuItem'
import TextField, { type TextFieldProps } from '@mui/material/TextField'
import type { Option } from '@/core/ui/form/SelectField'

interface Props<Value> extends Omit<TextFieldProps, 'value' | 'onChange'> {
  value: readonly Value[]
  onChange: (values: Value[]) => void
  options: readonly (Option<Value> & { label: string })[]
  /** The list's only entry while there are no options. */
  emptyText: string
  /** What the closed field says while nothing is chosen. */
  noChoiceText?: string
}

/** Several choices out of a few, some of which may be unavailable. */
export function CheckboxSelect<Value extends string | number>(props: Props<Value>) {
  const { value, onChange, options, emptyText, noChoiceText, ...field } = props
  const labelOf = (chosen: Value) => options.find((option) => option.value === chosen)?.label ?? chosen
  return (
    <TextField
      {...field}
      select
      value={value}
      // The browser's autofill hands over one text.
      onChange={({ target }) => Array.isArray(target.value) && onChange(target.value)}
      slotProps={{
        select: {
          multiple: true,
          displayEmpty: true,
          renderValue: () => value.map(labelOf).join(', ') || noChoiceText,
        },
        inputLabel: { shrink: true },
      }}
    >
      {options.length === 0 && <MenuItem disabled>{emptyText}</MenuItem>}
      {options.map((option) => (
        <MenuItem key={option.value} value={option.value} disabled={option.disabled}>
          <Checkbox inert size="small" checked={value.includes(option.value)} sx={{ p: 0, marginInlineEnd: 1 }} />
          {option.label}
        </MenuItem>
      ))}
    </TextField>
  )
}
