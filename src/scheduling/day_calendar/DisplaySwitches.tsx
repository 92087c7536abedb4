/*
 * Draws the calendar's display options as toggle buttons. The parent holds the state, and a click
 * passes it a copy with one option reversed.
 */
import ToggleButton from '@mui/material/ToggleButton'

export const defaultDisplay = { weekends: true, workHoursOnly: false, compact: false }

export type Display = typeof defaultDisplay

/**
 * The label under `on` is shown while the option is true, so it names the way back.
 */
const SWITCHES = [
  { key: 'weekends', on: 'Hide Weekends', off: 'Show Weekends' },
  { key: 'workHoursOnly', on: 'All Hours', off: 'Work Hours' },
  { key: 'compact', on: 'Comfortable', off: 'Compact' },
] as const

/** Each says what a click on it does. */
export const DisplaySwitches = ({ value, onChange }: { value: Display; onChange: (display: Display) => void }) =>
  SWITCHES.map(({ key, on, off }) => (
    <ToggleButton
      key={key}
      size="small"
      value={key}
      selected={value[key]}
      onChange={() => onChange({ ...value, [key]: !value[key] })}
    >
      {value[key] ? on : off}
    </ToggleButton>
  ))
