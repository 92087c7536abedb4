import TextField from '@mui/material/TextField'

/** Two calendar dates; either is empty while it is not chosen. */
export interface CreatedRange {
  created_from: string
  created_to: string
}

const LABELS: [keyof CreatedRange, string][] = [
  ['created_from', 'Created from'],
  ['created_to', 'Created to'],
]

/** For a `FilterBar`. The browser's own date inputs, which keep the date picker out of the console's first load. */
export const CreatedRangeFields = ({
  value,
  onChange,
}: {
  value: CreatedRange
  onChange: (changes: Partial<CreatedRange>) => void
}) =>
  LABELS.map(([name, label]) => (
    <TextField
      key={name}
      type="date"
      label={label}
      value={value[name]}
      onChange={({ target }) => onChange({ [name]: target.value })}
      slotProps={{ inputLabel: { shrink: true } }}
    />
  ))
