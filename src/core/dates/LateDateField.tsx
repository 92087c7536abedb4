import TextField from '@mui/material/TextField'
import { CalendarIcon } from '@mui/x-date-pickers/icons'
import { Suspense, useState } from 'react'
import { optionalPart } from '../ui/optionalPart'
import type { TextPickerProps } from './useTextPicker'

const Picker = optionalPart(async () => (await import('./DateField')).DateField)

/** A date field whose picker, heavier than most pages, loads when somebody turns to it. A press also opens the calendar. */
export function LateDateField(props: TextPickerProps) {
  const [turn, setTurn] = useState<'press' | 'key'>()
  const { value, label, sx, error, helperText, disabled } = props
  const [year, month, day] = value?.split('-') ?? []
  const text = (
    <TextField
      {...{ label, sx, error, helperText, disabled }}
      fullWidth
      size="small"
      placeholder="mm/dd/yyyy"
      value={day ? `${month}/${day}/${year}` : ''}
      onFocus={() => setTurn(turn ?? 'key')}
      onMouseDown={(event) => {
        // The browser would put the focus on what is about to go.
        event.preventDefault()
        if (!disabled) setTurn('press')
      }}
      slotProps={{
        inputLabel: { shrink: true },
        input: { readOnly: true, endAdornment: <CalendarIcon color="action" /> },
      }}
    />
  )
  if (!turn) return text
  return (
    <Suspense fallback={text}>
      <Picker {...props} autoFocus startsOpen={turn === 'press'} />
    </Suspense>
  )
}
