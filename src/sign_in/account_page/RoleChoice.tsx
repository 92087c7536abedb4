/*
 * Offers the choice of a role through a part that is imported on demand. The loaded RoleSelect,
 * the disabled Placeholder and the native StandIn take the same RoleSelectProps, so RoleChoice can
 * hand its props to laterPart without knowing which one is shown.
 */
import type { InputBaseComponentProps } from '@mui/material/InputBase'
import type { ElementType } from 'react'
import { laterPart } from '../shared/laterPart'
import { TextInput } from '../shared/TextInput'
import type { RoleSelectProps } from './RoleSelect'

/**
 * Gives an empty text when no option has the value, so the placeholder's input stays controlled.
 */
const chosenLabel = ({ options, value }: RoleSelectProps) =>
  options.find((option) => option.value === value)?.label ?? ''

/** The browser's own list. */
const PlainRoleSelect = ({ options, onChange, ...props }: RoleSelectProps) => (
  <TextInput
    {...props}
    label="Role"
    onChange={(event) => onChange(event.target.value)}
    slotProps={{
      input: { inputComponent: 'select' as ElementType<InputBaseComponentProps> },
      htmlInput: {
        children: options.map((option) => (
          <option key={option.value} value={option.value}>
            {option.label}
          </option>
        )),
      },
    }}
  />
)

/**
 * Of RoleSelect only the type is imported at the top; a static import of the component would pull
 * Autocomplete into this chunk.
 */
const LoadedRoleSelect = laterPart(async () => (await import('./RoleSelect')).RoleSelect, {
  Placeholder: (props: RoleSelectProps) => (
    <TextInput
      disabled
      label="Role"
      value={chosenLabel(props)}
      helperText={props.helperText}
      required={props.required}
    />
  ),
  StandIn: PlainRoleSelect,
})

export const RoleChoice = (props: Pick<RoleSelectProps, 'options' | 'value' | 'onChange' | 'required'>) => (
  <LoadedRoleSelect {...props} helperText="Select your account type to ensure the right dashboard experience." />
)
