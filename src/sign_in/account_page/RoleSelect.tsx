/*
 * Lets the user pick a role in an Autocomplete that works with whole options, while the form holds
 * just the value string. The option is looked up by value on the way in, and its value alone is
 * handed to onChange on the way out.
 */
import Autocomplete from '@mui/material/Autocomplete'
import TextField from '@mui/material/TextField'
import type { ReactNode } from 'react'
import { SideTooltip } from './SideTooltip'

interface Option {
  value: string
  label: string
  /**
   * Appears as the tooltip beside the option, not in the list itself.
   */
  description: string
}

export interface RoleSelectProps {
  /** The form value of the chosen option. */
  value: string
  /**
   * Receives an empty string should the kit report no chosen option.
   */
  onChange: (value: string) => void
  options: Option[]
  helperText?: ReactNode
  required?: boolean
}

export function RoleSelect({ value, onChange, options, helperText, required }: RoleSelectProps) {
  return (
    <Autocomplete<Option, false, true>
      disableClearable
      fullWidth
      options={options}
      // The kit shows an empty input for null; its types leave that out.
      value={options.find((option) => option.value === value) ?? (null as unknown as Option)}
      isOptionEqualToValue={(option, chosen) => option.value === chosen.value}
      onChange={(_event, chosen) => onChange(chosen?.value ?? '')}
      renderOption={({ key, ...item }, option) => (
        <SideTooltip key={key} title={option.description}>
          <li {...item} style={{ fontWeight: 600 }}>
            {option.label}
          </li>
        </SideTooltip>
      )}
      renderInput={(params) => <TextField {...params} label="Role" helperText={helperText} required={required} />}
    />
  )
}
