import { AdapterLuxon } from '@mui/x-date-pickers/AdapterLuxon'
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider'
import { TimePicker } from '@mui/x-date-pickers/TimePicker'
import { parseTimeString } from './parseDateText'
import { type TextPickerProps, useTextPicker } from './useTextPicker'

const PLACEHOLDER = {
  fieldHoursPlaceholder: () => 'hh',
  fieldMinutesPlaceholder: () => 'mm',
  fieldMeridiemPlaceholder: () => 'AM',
}

/** A time-of-day input over 24-hour "HH:mm" text, shown on a 12-hour clock. */
export function TimeField(props: TextPickerProps) {
  const picker = useTextPicker(props, parseTimeString, 'HH:mm')
  return (
    <LocalizationProvider dateAdapter={AdapterLuxon}>
      <TimePicker {...picker} ampm format="hh:mm a" localeText={PLACEHOLDER} />
    </LocalizationProvider>
  )
}
