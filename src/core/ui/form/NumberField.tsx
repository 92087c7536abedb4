import InputAdornment from '@mui/material/InputAdornment'
import TextField, { type TextFieldProps } from '@mui/material/TextField'
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react'
import { useReadyTexts } from '../../i18n/readyTexts'
import { fieldTexts } from '../../i18n/resources/en/kit.fields'
import { getDisplayCurrency } from '../../money/currency'
import { mergeSx } from '../layout/mergeSx'
import { parseNumber } from './parseNumber'

export interface NumberFieldProps extends Omit<TextFieldProps, 'value' | 'onChange' | 'type'> {
  /** Null while the field is empty; NaN while it holds something that is no number, which must never be sent. */
  value: number | null | undefined
  onChange: (value: number | null) => void
  /** Stands after the number: "%", "min". */
  unit?: ReactNode
  /** The decimals of a value that was set and not typed: 2 shows 40.5 as "40.50". */
  digits?: number
}

/**
 * A number input that leaves what is typed as it is, such as "1." on the way to "1.5". What is typed first takes the place of what
 * stands there: 50 over 68 is neither 5068 nor 6850.
 */
export function NumberField({ value = null, onChange, unit, digits, slotProps, sx, ...field }: NumberFieldProps) {
  const { notNumber } = useReadyTexts(fieldTexts)
  const [typed, setTyped] = useState('')
  // Whoever looks something up in another window goes on with the number that they had begun.
  const isWindowLeft = useRef(false)
  const isInvalid = Number.isNaN(value)
  const text = Object.is(parseNumber(typed), value) ? typed : String((digits ? value?.toFixed(digits) : value) ?? '')
  /** The field, once somebody has come to it and until they type. */
  const untouched = useRef<HTMLInputElement | HTMLTextAreaElement>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a number that comes meanwhile is typed over, too
  useLayoutEffect(() => untouched.current?.select(), [text])
  return (
    <TextField
      {...field}
      sx={mergeSx({ maxWidth: 240 }, sx)}
      value={text}
      onChange={({ target }) => {
        untouched.current = null
        setTyped(target.value)
        onChange(parseNumber(target.value))
      }}
      onFocus={(event) => {
        if (!isWindowLeft.current) {
          event.target.select()
          untouched.current = event.target
        }
        field.onFocus?.(event)
      }}
      onBlur={(event) => {
        isWindowLeft.current = document.activeElement === event.target
        if (!isWindowLeft.current) untouched.current = null
        field.onBlur?.(event)
      }}
      error={field.error || isInvalid}
      helperText={isInvalid && !field.error ? notNumber : field.helperText}
      slotProps={{
        ...slotProps,
        htmlInput: { inputMode: 'decimal', autoComplete: 'off', ...slotProps?.htmlInput },
        input: { endAdornment: unit && <InputAdornment position="end">{unit}</InputAdornment>, ...slotProps?.input },
      }}
    />
  )
}

/** An amount in major units, with its currency's code; the tenant's by default. */
export const MoneyField = ({ currency, ...field }: NumberFieldProps & { currency?: string }) => (
  <NumberField unit={(currency || getDisplayCurrency()).toUpperCase()} {...field} />
)
