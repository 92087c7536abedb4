/*
 * Offers a block of JSON as editable text behind a button that shows or hides it. The text belongs
 * to the parent and each keystroke is passed on unparsed, so hiding the panel loses nothing.
 */
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'

interface Props {
  /** Stands in the button, after "Show" or "Hide". */
  name: string
  label: string
  hint: string
  value: string
  onChange: (text: string) => void
}

/**
 * Keeps the text left to right on a right-to-left page as well, and free of spelling marks.
 */
const code = { dir: 'ltr', spellCheck: false, style: { fontFamily: 'ui-monospace, monospace', fontSize: '0.8125rem' } }

export function JsonPanel({ name, label, hint, value, onChange }: Props) {
  // Starts hidden; the text field is not mounted until it is asked for.
  const [isShown, setIsShown] = useState(false)
  return (
    <div>
      <Button size="small" aria-expanded={isShown} onClick={() => setIsShown(!isShown)}>
        {`${isShown ? 'Hide' : 'Show'} ${name}`}
      </Button>
      {isShown && (
        <TextField
          fullWidth
          multiline
          minRows={6}
          maxRows={18}
          margin="normal"
          label={label}
          helperText={hint}
          value={value}
          onChange={({ target }) => onChange(target.value)}
          slotProps={{ htmlInput: code }}
        />
      )}
    </div>
  )
}
