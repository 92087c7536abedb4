/*
 * Draws one field of the contact form and keeps no state: the value and the fault come from the
 * form, and each change is handed back to it.
 */
import TextField from '@mui/material/TextField'
import type { FormField } from './contactFields'

interface Props {
  field: FormField
  value: string
  /**
   * Empty when there is nothing to report; otherwise it both marks the field as wrong and stands
   * below it.
   */
  fault: string
  onChange: (value: string) => void
}

/** What the browser may fill in by itself. */
const autoComplete = new Map([
  ['name', 'name'],
  ['email', 'email'],
  ['phone', 'tel'],
])

export function ContactInput({ field, value, fault, onChange }: Props) {
  const { name, label, type, isRequired, placeholder } = field
  // Such a field becomes a multiline one, without an input type, and spans both columns of the
  // grid, as does the field named `message`.
  const isLong = type === 'textarea'
  // Browsers show a pattern of their own in these inputs while they are empty, so the label has to
  // stay above it. Matching the start includes `datetime-local`.
  const showsFormat = /^(date|time|month|week)/.test(type)
  return (
    <TextField
      name={name}
      label={label}
      type={isLong ? undefined : type}
      multiline={isLong}
      minRows={isLong ? 4 : undefined}
      required={isRequired}
      placeholder={placeholder}
      autoComplete={autoComplete.get(name)}
      value={value}
      onChange={({ target }) => onChange(target.value)}
      error={Boolean(fault)}
      helperText={fault}
      slotProps={showsFormat ? { inputLabel: { shrink: true } } : {}}
      sx={{
        gridColumn: isLong || name === 'message' ? '1 / -1' : undefined,
        // The card may be dark on a site whose theme is light.
        '& .MuiInputBase-root': { color: 'inherit' },
        '& .MuiInputLabel-root:not(.Mui-focused, .Mui-error)': { color: 'inherit', opacity: 0.8 },
        '& .MuiInputBase-root:not(.Mui-focused, .Mui-error) fieldset': {
          borderColor: 'color-mix(in srgb, currentColor 35%, transparent)',
        },
      }}
    />
  )
}
