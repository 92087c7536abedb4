import { AdapterLuxon } from '@mui/x-date-pickers/AdapterLuxon'
import { DatePicker } from '@mui/x-date-pickers/DatePicker'
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider'
import { parseDateString } from './parseDateText'
import { type TextPickerProps, useTextPicker } from './useTextPicker'

const PLACEHOLDER = {
  fieldMonthPlaceholder: () => 'mm',
  fieldDayPlaceholder: () => 'dd',
  fieldYearPlaceholder: () => 'yyyy',
}

/** A date input over "yyyy-MM-dd" text; its change events read like a native input's. */
export function DateField(props: TextPickerProps<string | Date>) {
  const picker = useTextPicker(props, parseDateString, 'yyyy-MM-dd')
  return (
    <LocalizationProvider dateAdapter={AdapterLuxon}>
      <DatePicker {...picker} format="MM/dd/yyyy" localeText={PLACEHOLDER} />
    </LocalizationProvider>
  )
}
