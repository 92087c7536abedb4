import TextField from '@mui/material/TextField'
import { latinDigits } from '@/core/latinDigits'
import type { Period } from './batchRequest'

interface Props {
  value: Period
  onChange: (changes: Partial<Period>) => void
  required?: boolean
}

export const PeriodFields = ({ value, onChange, required }: Props) => (
  <>
    <TextField
      slotProps={{ htmlInput: { inputMode: 'numeric' } }}
      onFocus={({ target }) => target.select()}
      label="Year"
      required={required}
      value={value.year}
      onChange={({ target }) => onChange({ year: latinDigits(target.value) })}
    />
    <TextField
      label="Month"
      required={required}
      value={value.month}
      onChange={({ target }) => onChange({ month: latinDigits(target.value) })}
      slotProps={{ htmlInput: { inputMode: 'numeric' } }}
      onFocus={({ target }) => target.select()}
    />
  </>
)
