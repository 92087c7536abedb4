/*
 * Keeps the typed text apart from the parent's number, so the field can be empty or wrong for a
 * while without being overwritten. Every keystroke is reported at once; on leaving, valid text is
 * dropped and the parent's value shows again, while wrong text stays with its error.
 */
import { useState } from 'react'
import { parseNumber } from '@/core/ui/form/parseNumber'
import { TextInput, type TextInputProps } from '@/sign_in/shared/TextInput'

interface Props extends Omit<TextInputProps, 'value' | 'onChange' | 'type' | 'error' | 'helperText'> {
  value: number
  /** Hears NaN while what is typed is no quantity, and 1 while nothing is. */
  onChange: (quantity: number) => void
}

/**
 * An empty field counts as 1, while "0" and "2.5" give NaN.
 */
const readQuantity = (typed: string): number => {
  const quantity = parseNumber(typed) ?? 1
  return Number.isInteger(quantity) && quantity > 0 ? quantity : Number.NaN
}

/** How many pieces of a product. */
export function QuantityInput({ value, onChange, slotProps, ...input }: Props) {
  // Null means that nothing typed is pending and `value` is shown.
  const [typed, setTyped] = useState<string | null>(null)
  const isWrong = typed !== null && Number.isNaN(readQuantity(typed))
  return (
    <TextInput
      {...input}
      fullWidth={false}
      value={typed ?? value}
      error={isWrong}
      helperText={isWrong && 'Enter a whole number.'}
      onChange={({ target }) => {
        setTyped(target.value)
        onChange(readQuantity(target.value))
      }}
      onBlur={() => isWrong || setTyped(null)}
      onFocus={({ target }) => (target as HTMLInputElement).select()}
      slotProps={{ htmlInput: { inputMode: 'numeric', autoComplete: 'off', ...slotProps?.htmlInput } }}
    />
  )
}
