import Autocomplete from '@mui/material/Autocomplete'
import type { SxProps, Theme } from '@mui/material/styles'
import TextField from '@mui/material/TextField'
import type { ReactNode } from 'react'
import { SideTooltip } from './SideTooltip'

interface Option {
  value: string
  label: string
  description: string
}

export interface RoleSelectProps {
  label?: string
  /** The form value of the chosen option. */
  value: string
  onChange: (value: string) => void
  options?: Option[]
  helperText?: ReactNode
  required?: boolean
  disabled?: boolean
  fullWidth?: boolean
  textFieldSx?: SxProps<Theme>
}

export function RoleSelect({
  label = 'Role',
  value,
  onChange,
  options = [],
  helperText,
  required,
  disabled,
  fullWidth = true,
  textFieldSx,
}: RoleSelectProps) {
  return (
    <Autocomplete<Option, false, true>
      disableClearable
      disabled={disabled}
      fullWidth={fullWidth}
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
      renderInput={(params) => (
        <TextField {...params} label={label} helperText={helperText} required={required} sx={textFieldSx} />
      )}
    />
  )
}
