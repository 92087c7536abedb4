/*
 * Lets the user pick a timezone from a list, type one freely or take over the browser's. The
 * parent owns the zone, while local state holds only the text being typed, which takes precedence
 * in the input until a choice or a blur drops it. After that the input shows the label of the
 * parent's value, or its raw text with an error when it is no known zone.
 */
import MyLocationOutlined from '@mui/icons-material/MyLocationOutlined'
import Autocomplete from '@mui/material/Autocomplete'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { useReadyTexts } from '../i18n/readyTexts'
import { dateTexts } from '../i18n/resources/en/kit.dates'
import { matchesSearch } from '../search'
import { useChoiceWords } from '../ui/form/useChoiceWords'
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
}

/**
 * Blank text and text without a match both give back the full options: "tokyo" narrows them to
 * one, "los angeles or so" to none and so to all.
 */
function matchingZones(options: string[], typed: string): string[] {
  const matches = typed.trim() ? COMMON_TIMEZONES.filter((zone) => matchesSearch(typed, formatTimezoneLabel(zone))) : []
  return matches.length ? matches : options
}

export function TimezoneSelect({
  label,
  value,
  onChange,
  helperText,
  error,
  inputRef,
  required,
  disabled,
}: TimezoneSelectProps) {
  const texts = useReadyTexts(dateTexts).zone
  const [browserZone] = useState(getBrowserTimezone)
  const [typed, setTyped] = useState<string | null>(null)
  const zone = normalizeTimezone(value)
  // Judged only while nobody is typing, since every keystroke reaches the parent and "Tok" would
  // otherwise be marked as wrong.
  const isUnknown = typed === null && zone !== '' && !isKnownTimezone(zone)
  // An empty browser zone counts as listed, which keeps an empty option out of the list.
  const isListed = !browserZone || COMMON_TIMEZONES.includes(browserZone)

  const choose = (chosen: string) => {
    // Without this the input would go on showing the typed text instead of the label of the chosen
    // zone.
    setTyped(null)
    onChange(chosen)
  }

  return (
    <Box sx={{ width: '100%' }}>
      <Autocomplete
        {...useChoiceWords()}
        freeSolo
        selectOnFocus
        disabled={disabled}
        fullWidth
        options={isListed ? [...COMMON_TIMEZONES] : [browserZone, ...COMMON_TIMEZONES]}
        filterOptions={(options, { inputValue }) => matchingZones(options, inputValue)}
        getOptionLabel={formatTimezoneLabel}
        value={zone || null}
        inputValue={typed ?? (isUnknown ? zone : formatTimezoneLabel(zone))}
        onInputChange={(_event, text, reason) => {
          // The widget also reports text it has set itself, such as the label after a choice;
          // passed on, that would count as typed.
          if (reason !== 'input' && reason !== 'clear') return
          setTyped(text)
          onChange(normalizeTimezone(text))
        }}
        onChange={(_event, chosen) => chosen && choose(normalizeTimezone(chosen))}
        onBlur={() => setTyped(null)}
        renderInput={(params) => (
          <TextField
            {...params}
            label={label ?? texts.label}
            required={required}
            inputRef={inputRef}
            error={error || isUnknown}
            helperText={isUnknown ? texts.unknown : (helperText ?? texts.help)}
          />
        )}
      />
      <Button
        size="small"
        startIcon={<MyLocationOutlined />}
        disabled={disabled || !browserZone}
        onClick={() => choose(browserZone)}
      >
        {texts.useMine}
      </Button>
    </Box>
  )
}
