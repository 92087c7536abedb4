import FormControl from '@mui/material/FormControl'
import InputLabel from '@mui/material/InputLabel'
import NativeSelect from '@mui/material/NativeSelect'
import OutlinedInput, { type OutlinedInputProps } from '@mui/material/OutlinedInput'
import { type ChangeEvent, useId } from 'react'

interface Props extends Pick<OutlinedInputProps, 'required' | 'type' | 'autoComplete' | 'multiline' | 'minRows'> {
  label: string
  value: string
  onChange: (event: ChangeEvent<{ value: string }>) => void
  /** Makes it a drop-down, whose value is the place of the chosen option. */
  options?: readonly string[]
}

/** A labeled field. The kit's text field would bring its menus along, which this page's first load cannot afford. */
export function ContactField({ label, required, options, value, onChange, ...input }: Props) {
  const control = { id: useId(), value, onChange }
  return (
    <FormControl required={required}>
      <InputLabel htmlFor={control.id}>{label}</InputLabel>
      {options ? (
        <NativeSelect {...control} input={<OutlinedInput label={label} />}>
          {options.map((option, index) => (
            <option key={index} value={index}>
              {option}
            </option>
          ))}
        </NativeSelect>
      ) : (
        <OutlinedInput {...control} {...input} label={label} />
      )}
    </FormControl>
  )
}
