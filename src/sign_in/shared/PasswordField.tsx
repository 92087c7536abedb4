/*
 * Adds a button to TextInput that switches the input between the password and text types. The
 * button takes the endAdornment slot, so one given by the caller is replaced, whereas the caller's
 * htmlInput settings win over the default set here.
 */
import VisibilityOffOutlined from '@mui/icons-material/VisibilityOffOutlined'
import VisibilityOutlined from '@mui/icons-material/VisibilityOutlined'
import IconButton from '@mui/material/IconButton'
import InputAdornment from '@mui/material/InputAdornment'
import { useState } from 'react'
import { TextInput, type TextInputProps } from './TextInput'

/** A password input whose text can be shown. */
export function PasswordField({
  slotProps,
  autoComplete = 'current-password',
  ...props
}: Omit<TextInputProps, 'type'>) {
  // Kept in each field by itself, so showing one password leaves a confirmation field next to it
  // hidden.
  const [isShown, setIsShown] = useState(false)
  const Icon = isShown ? VisibilityOffOutlined : VisibilityOutlined
  // Preventing the default on mouse down keeps the focus in the input when the button is clicked.
  const toggle = (
    <InputAdornment position="end">
      <IconButton
        edge="end"
        aria-label={isShown ? 'Hide password' : 'Show password'}
        onMouseDown={(event) => event.preventDefault()}
        onClick={() => setIsShown(!isShown)}
      >
        <Icon fontSize="small" />
      </IconButton>
    </InputAdornment>
  )
  return (
    <TextInput
      {...props}
      type={isShown ? 'text' : 'password'}
      autoComplete={autoComplete}
      slotProps={{
        ...slotProps,
        input: { ...slotProps?.input, endAdornment: toggle },
        htmlInput: { autoCapitalize: 'none', ...slotProps?.htmlInput },
      }}
    />
  )
}
