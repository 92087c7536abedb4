import Box from '@mui/material/Box'
import Checkbox from '@mui/material/Checkbox'
import FormControlLabel from '@mui/material/FormControlLabel'
import FormHelperText from '@mui/material/FormHelperText'
import Switch from '@mui/material/Switch'
import { type ReactNode, type Ref, useId } from 'react'

export interface SwitchFieldProps {
  label: ReactNode
  value: boolean | null | undefined
  onChange: (checked: boolean) => void
  helperText?: ReactNode
  error?: boolean
  required?: boolean
  disabled?: boolean
  inputRef?: Ref<HTMLInputElement>
  /** Draws a checkbox instead of a switch. */
  checkbox?: boolean
}

/** A yes or no with its label and, under it, what it means. */
export function SwitchField({
  label,
  value,
  onChange,
  helperText,
  error,
  required,
  disabled,
  inputRef,
  checkbox,
}: SwitchFieldProps) {
  const helpId = useId()
  const Control = checkbox ? Checkbox : Switch
  const input = {
    ref: inputRef,
    role: checkbox ? undefined : 'switch',
    'aria-required': required || undefined,
    'aria-invalid': error || undefined,
    'aria-describedby': helperText ? helpId : undefined,
  }
  return (
    <Box>
      <FormControlLabel
        label={label}
        // A label of two lines keeps clear of what stands under it.
        slotProps={{ typography: { sx: { py: 0.5 } } }}
        disabled={disabled}
        control={
          <Control checked={Boolean(value)} onChange={({ target }) => onChange(target.checked)} slotProps={{ input }} />
        }
      />
      {helperText && (
        <FormHelperText id={helpId} error={error} sx={{ mt: -0.5, marginInlineStart: checkbox ? '31px' : '47px' }}>
          {helperText}
        </FormHelperText>
      )}
    </Box>
  )
}
