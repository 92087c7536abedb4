import TextField from '@mui/material/TextField'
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
      onChange={({ target }) => onChange({ year: target.value })}
    />
    <TextField
      label="Month"
      required={required}
      value={value.month}
      onChange={({ target }) => onChange({ month: target.value })}
      slotProps={{ htmlInput: { inputMode: 'numeric' } }}
      onFocus={({ target }) => target.select()}
    />
  </>
)
