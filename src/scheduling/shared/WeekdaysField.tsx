import MenuItem from '@mui/material/MenuItem'
import TextField from '@mui/material/TextField'
import { smartShiftWeekdayLabel, smartShiftWeekdays } from './weekdays'

interface Props {
  label: string
  /** From 0 = Monday, in the order in which they were picked. */
  value: number[]
  onChange: (days: number[]) => void
  helperText?: string
}

export const WeekdaysField = ({ onChange, ...field }: Props) => (
  <TextField
    {...field}
    select
    onChange={({ target }) => onChange(target.value as unknown as number[])}
    slotProps={{ select: { multiple: true, renderValue: () => field.value.map(smartShiftWeekdayLabel).join(', ') } }}
  >
    {smartShiftWeekdays.map(({ value, label }) => (
      <MenuItem key={value} value={value}>
        {label}
      </MenuItem>
    ))}
  </TextField>
)
