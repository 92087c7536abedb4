/*
 * Shows options as a row of toggle buttons, with the one that equals `value` pressed; a press only
 * reports to the parent, which must pass the new value back.
 */
import ToggleButton from '@mui/material/ToggleButton'
import ToggleButtonGroup from '@mui/material/ToggleButtonGroup'
import type { Option } from './SelectField'

interface Props<Value> {
  label: string
  value: Value
  onChange: (value: Value) => void
  options: readonly Option<Value>[]
  disabled?: boolean
}

/** Two to five choices side by side, one of them always on. */
export function SegmentedControl<Value extends string | number>({
  label,
  value,
  onChange,
  options,
  disabled,
}: Props<Value>) {
  // An exclusive group reports null when the pressed button is pressed again. That is dropped, so
  // the choice cannot be cleared.
  return (
    <ToggleButtonGroup
      exclusive
      size="small"
      color="primary"
      aria-label={label}
      value={value}
      disabled={disabled}
      onChange={(_event, next) => next !== null && onChange(next)}
      sx={{ flexWrap: 'wrap' }}
    >
      {options.map((option) => (
        <ToggleButton key={option.value} value={option.value} disabled={option.disabled}>
          {option.label}
        </ToggleButton>
      ))}
    </ToggleButtonGroup>
  )
}
