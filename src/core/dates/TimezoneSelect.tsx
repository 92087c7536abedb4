import MyLocationOutlined from '@mui/icons-material/MyLocationOutlined'
import Autocomplete from '@mui/material/Autocomplete'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import type { SxProps, Theme } from '@mui/material/styles'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { matchesSearch } from '../search'
import { COMMON_TIMEZONES } from './commonTimezones'
import { formatTimezoneLabel, getBrowserTimezone, isKnownTimezone, normalizeTimezone } from './zones'

interface TimezoneSelectProps {
  label?: string
  value?: string | null
  /** Called with an identifier, the text typed so far or, when cleared, the empty text. */
  onChange: (zone: string) => void
  helperText?: React.ReactNode
  error?: boolean
  inputRef?: React.Ref<HTMLInputElement>
  required?: boolean
  disabled?: boolean
  fullWidth?: boolean
  textFieldSx?: SxProps<Theme>
}

function matchingZones(options: string[], typed: string): string[] {
  const matches = typed.trim() ? COMMON_TIMEZONES.filter((zone) => matchesSearch(typed, formatTimezoneLabel(zone))) : []
  return matches.length ? matches : options
}

export function TimezoneSelect({
  label = 'Timezone',
  value,
  onChange,
  helperText,
  error,
  inputRef,
  required,
  disabled,
  fullWidth = true,
  textFieldSx,
}: TimezoneSelectProps) {
  const [browserZone] = useState(getBrowserTimezone)
  const [typed, setTyped] = useState<string | null>(null)
  const zone = normalizeTimezone(value)
  const isUnknown = typed === null && zone !== '' && !isKnownTimezone(zone)
  const isListed = !browserZone || COMMON_TIMEZONES.includes(browserZone)

  const choose = (chosen: string) => {
    setTyped(null)
    onChange(chosen)
  }

  return (
    <Box sx={{ width: fullWidth ? '100%' : undefined }}>
      <Autocomplete
        freeSolo
        selectOnFocus
        disabled={disabled}
        fullWidth={fullWidth}
        options={isListed ? [...COMMON_TIMEZONES] : [browserZone, ...COMMON_TIMEZONES]}
        filterOptions={(options, { inputValue }) => matchingZones(options, inputValue)}
        getOptionLabel={formatTimezoneLabel}
        value={zone || null}
        inputValue={typed ?? (isUnknown ? zone : formatTimezoneLabel(zone))}
        onInputChange={(_event, text, reason) => {
          if (reason !== 'input' && reason !== 'clear') return
          setTyped(text)
          onChange(normalizeTimezone(text))
        }}
        onChange={(_event, chosen) => chosen && choose(normalizeTimezone(chosen))}
        onBlur={() => setTyped(null)}
        renderInput={(params) => (
          <TextField
            {...params}
            label={label}
            required={required}
            inputRef={inputRef}
            error={error || isUnknown}
            helperText={
              isUnknown
                ? 'This timezone is not known. Choose one from the list.'
                : (helperText ??
                  'Detected automatically when possible. You can still search any IANA timezone if needed.')
            }
            sx={textFieldSx}
          />
        )}
      />
      <Button
        size="small"
        startIcon={<MyLocationOutlined />}
        disabled={disabled || !browserZone}
        onClick={() => choose(browserZone)}
      >
        Use my timezone
      </Button>
    </Box>
  )
}
