import { AdapterLuxon } from '@mui/x-date-pickers/AdapterLuxon'
import { DatePicker } from '@mui/x-date-pickers/DatePicker'
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider'
import { parseMonthString } from './parseDateText'
import { type TextPickerProps, useTextPicker } from './useTextPicker'

/** A month input over "yyyy-MM" text. */
export function MonthField({ label = 'Month', ...props }: TextPickerProps) {
  const picker = useTextPicker({ label, ...props }, parseMonthString, 'yyyy-MM')
  return (
    <LocalizationProvider dateAdapter={AdapterLuxon}>
      <DatePicker {...picker} views={['year', 'month']} openTo="month" format="MMMM yyyy" />
    </LocalizationProvider>
  )
}
