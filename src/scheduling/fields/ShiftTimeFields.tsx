/*
 * Edits the date, start and end of a shift as three texts of the caller's form, and words what is
 * still missing from them.
 */
import { DateField } from '@/core/dates/DateField'
import { TimeField } from '@/core/dates/TimeField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { textField } from './textField'

export interface ShiftTimes {
  date: string
  startTime: string
  endTime: string
}

interface Props {
  form: ShiftTimes
  onChange: (fields: Partial<ShiftTimes>) => void
}

/**
 * The times are compared as text, which follows clock order for zero-padded 24-hour values: 22:00
 * to 06:00 gets the next-day hint, and so do equal times. An empty end gets none.
 */
export const ShiftTimeFields = ({ form, onChange }: Props) => (
  <AutoGrid min={150}>
    <DateField label="Date" sx={{ gridColumn: { xs: '1 / -1', sm: 'auto' } }} {...textField(form, onChange, 'date')} />
    <TimeField label="Start Time" {...textField(form, onChange, 'startTime')} />
    <TimeField
      label="End Time"
      helperText={form.endTime && form.endTime <= form.startTime && 'On the next day'}
      {...textField(form, onChange, 'endTime')}
    />
  </AutoGrid>
)

/** What has to be filled in before these times can be sent; empty when nothing. */
export function missingTimesText({ date, startTime, endTime }: ShiftTimes): string {
  // The date is asked for first, so one message shows at a time.
  if (!date) return 'Please specify a date.'
  return startTime && endTime ? '' : 'Please specify a start and an end time.'
}
