import { AdapterLuxon } from '@mui/x-date-pickers/AdapterLuxon'
import { DatePicker } from '@mui/x-date-pickers/DatePicker'
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider'
import { useState } from 'react'
import { dateFormat } from './dateFormat'
import { parseDateString } from './parseDateText'
import { type TextPickerProps, useTextPicker } from './useTextPicker'

interface Props extends TextPickerProps<string | Date> {
  /** With its calendar. */
  startsOpen?: boolean
}

/** A date input over "yyyy-MM-dd" text; its change events read like a native input's. */
export function DateField({ autoFocus, startsOpen = false, ...props }: Props) {
  const picker = useTextPicker(props, parseDateString, 'yyyy-MM-dd')
  const [isOpen, setIsOpen] = useState(startsOpen)
  return (
    <LocalizationProvider dateAdapter={AdapterLuxon}>
      <DatePicker
        {...picker}
        autoFocus={autoFocus}
        open={isOpen}
        onOpen={() => setIsOpen(true)}
        onClose={() => setIsOpen(false)}
        format={dateFormat()}
      />
    </LocalizationProvider>
  )
}
