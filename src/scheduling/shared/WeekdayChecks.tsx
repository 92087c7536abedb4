/*
 * Shows one checkbox per day and keeps no state: each tick reports a new array to the parent, with
 * the day added at the end or filtered out.
 */
import FormControl from '@mui/material/FormControl'
import FormGroup from '@mui/material/FormGroup'
import FormLabel from '@mui/material/FormLabel'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { weekdaysFromMonday } from './weekdays'

interface Props {
  label: string
  /** The names of the ticked days, in the order in which they were ticked. */
  value: readonly string[]
  onChange: (days: string[]) => void
  /**
   * Sets which boxes are shown and their order. A name in the value that is missing here has no
   * box but stays in the value.
   */
  days?: readonly string[]
}

export const WeekdayChecks = ({ label, value, onChange, days = weekdaysFromMonday }: Props) => (
  <FormControl component="fieldset">
    <FormLabel component="legend">{label}</FormLabel>
    <FormGroup row sx={{ '& .MuiFormControlLabel-root': { marginInlineEnd: 1.5 } }}>
      {days.map((day) => (
        <SwitchField
          key={day}
          checkbox
          label={day}
          value={value.includes(day)}
          onChange={(isOn) => onChange(isOn ? [...value, day] : value.filter((other) => other !== day))}
        />
      ))}
    </FormGroup>
  </FormControl>
)
