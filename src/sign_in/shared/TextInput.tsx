/*
 * Builds a labeled text field from the kit's separate parts. The props are split in two: those
 * named in the destructuring go to the input, and the rest, such as disabled or required, to
 * FormControl, which shares these states with its parts through context.
 */
import FormControl, { type FormControlProps } from '@mui/material/FormControl'
import FormHelperText from '@mui/material/FormHelperText'
import InputLabel from '@mui/material/InputLabel'
import OutlinedInput, { type OutlinedInputProps } from '@mui/material/OutlinedInput'
import { type InputHTMLAttributes, type ReactNode, useId } from 'react'

export interface TextInputProps
  extends Omit<FormControlProps, 'onChange'>,
    Pick<OutlinedInputProps, 'value' | 'onChange' | 'type' | 'autoComplete' | 'autoFocus' | 'readOnly' | 'inputRef'> {
  label: string
  helperText?: ReactNode
  /**
   * The input settings are spread last and win over the props set before them; an inputProps among
   * them would replace htmlInput as a whole.
   */
  slotProps?: {
    /** The input's frame. */
    input?: Partial<OutlinedInputProps>
    htmlInput?: InputHTMLAttributes<HTMLInputElement>
  }
}

/** The kit's text field for one line of text. The kit's own brings its menus along, which the account pages do without. */
export function TextInput({ label, helperText, slotProps, fullWidth = true, ...props }: TextInputProps) {
  // A further prop meant for the input has to be named here and passed on below, or it ends up on
  // FormControl.
  const { value, onChange, type, autoComplete, autoFocus, readOnly, inputRef, id: givenId, ...control } = props
  const ownId = useId()
  const id = givenId ?? ownId
  // For the id 'role' this is 'role-hint'. Without a helper text it is undefined, so the input
  // does not refer to an element that is not rendered.
  const helperId = helperText ? `${id}-hint` : undefined
  return (
    <FormControl {...control} fullWidth={fullWidth}>
      <InputLabel htmlFor={id}>{label}</InputLabel>
      <OutlinedInput
        inputRef={inputRef}
        {...{ id, label, value, onChange, type, autoComplete, autoFocus, readOnly }}
        aria-describedby={helperId}
        inputProps={slotProps?.htmlInput}
        {...slotProps?.input}
      />
      {helperText && <FormHelperText id={helperId}>{helperText}</FormHelperText>}
    </FormControl>
  )
}
