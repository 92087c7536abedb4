import { AdapterLuxon } from '@mui/x-date-pickers/AdapterLuxon'
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider'
import { TimePicker } from '@mui/x-date-pickers/TimePicker'
import { DateTime } from 'luxon'
import { parseTimeString } from './parseDateText'
import { type TextPickerProps, useTextPicker } from './useTextPicker'

/** Puts each time on a day that has every hour: today may lack the one that is typed. */
class TimeAdapter extends AdapterLuxon {
  override parse = (text: string, format: string) => DateTime.fromFormat(text, format, { zone: 'utc', locale: 'en-US' })
  override setHours = (time: DateTime, hour: number) => time.set({ year: 2000, month: 1, day: 1, hour })
}

/** A time-of-day input over 24-hour "HH:mm" text, shown on a 12-hour clock. */
export function TimeField(props: TextPickerProps) {
  const picker = useTextPicker(props, parseTimeString, 'HH:mm')
  return (
    <LocalizationProvider dateAdapter={TimeAdapter}>
      <TimePicker {...picker} ampm format="hh:mm a" />
    </LocalizationProvider>
  )
}
