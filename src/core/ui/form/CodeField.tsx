import TextField, { type TextFieldProps } from '@mui/material/TextField'
import { useState } from 'react'
import { latinDigits } from '../../latinDigits'

export interface CodeFieldProps extends Omit<TextFieldProps, 'value' | 'onChange'> {
  value: string | null | undefined
  onChange: (code: string) => void
  /** Puts it into shape while it is typed. */
  format?: (typed: string) => string
}

/** A number or code that programs read: its digits are 0 to 9 on any keyboard. */
export function CodeField({ value, onChange, format = String, ...field }: CodeFieldProps) {
  // An input method enters twice what is changed while it composes.
  const [composed, setComposed] = useState<string>()
  const codeOf = (typed: string) => format(latinDigits(typed))
  function take(input: HTMLInputElement | HTMLTextAreaElement, isComposing = false) {
    const code = codeOf(input.value)
    if (!isComposing && code !== input.value) {
      // What is typed next belongs behind it, and not at the end. A part may get a blank or dash that the whole does not have.
      const part = codeOf(input.value.slice(0, input.selectionStart ?? 0))
      const caret = (code.startsWith(part) ? part : part.replace(/[ -]/g, '')).length
      input.value = code
      // Safari would go back to a field that was left, or that it filled in by itself.
      if (input.matches(':focus')) input.setSelectionRange(caret, caret)
    }
    setComposed(isComposing ? input.value : undefined)
    onChange(code)
  }
  return (
    <TextField
      {...field}
      value={composed ?? value ?? ''}
      onChange={({ target, nativeEvent }) => take(target, (nativeEvent as InputEvent).isComposing)}
      onCompositionEnd={({ target }) => take(target as HTMLInputElement)}
    />
  )
}
