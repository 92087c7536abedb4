import TextField from '@mui/material/TextField'
import { CalendarIcon } from '@mui/x-date-pickers/icons'
import { type KeyboardEvent, useRef, useState } from 'react'
import { flushSync } from 'react-dom'
import { optionalPart } from '../ui/optionalPart'
import { dateFormat } from './dateFormat'
import type { TextPickerProps } from './useTextPicker'

const Picker = optionalPart(async () => (await import('./DateField')).DateField)

/** A date field whose picker, heavier than most pages, loads when somebody turns to it. A press also opens the calendar. */
export function LateDateField(props: TextPickerProps) {
  const [turn, setTurn] = useState<{ autoFocus: boolean; startsOpen: boolean }>()
  const input = useRef<HTMLInputElement>(null)
  const typed = useRef('')
  const { value, label, sx, error, helperText, disabled } = props
  const [yyyy = '', MM = '', dd] = value?.split('-') ?? []
  const format = dateFormat()

  async function load(startsOpen: boolean) {
    await Picker.preload()
    const autoFocus = startsOpen || document.activeElement === input.current
    // At once, so that no further key comes before those that were typed meanwhile.
    flushSync(() => setTurn((first) => first ?? { autoFocus, startsOpen }))
    const keys = typed.current
    typed.current = ''
    for (const key of keys) flushSync(() => document.execCommand('insertText', false, key))
  }
  // Without its code the date stays as it is, and the next turn asks for the code again.
  const turnTo = (startsOpen: boolean) => void load(startsOpen).catch(() => undefined)

  if (turn) return <Picker {...props} {...turn} />
  return (
    <TextField
      {...{ label, sx, error, helperText, disabled }}
      inputRef={input}
      fullWidth
      size="small"
      placeholder={format.toLowerCase()}
      value={dd ? format.replace('yyyy', yyyy).replace('MM', MM).replace('dd', dd) : ''}
      onFocus={() => turnTo(false)}
      onKeyDown={({ key }: KeyboardEvent) => {
        if (key.length === 1) typed.current += key
      }}
      onMouseDown={(event) => {
        // The browser would put the focus on what is about to go.
        event.preventDefault()
        if (!disabled) turnTo(true)
      }}
      slotProps={{
        inputLabel: { shrink: true },
        input: { readOnly: true, endAdornment: <CalendarIcon color="action" /> },
      }}
    />
  )
}
