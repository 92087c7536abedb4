/*
 * Renders the recurring form's inputs as a controlled grid: each edit goes up through onChange as
 * a partial form, and nothing is kept here. A new start date first passes through startingOn,
 * which returns an end date with it, while an edit of the end sends that field alone.
 */
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { DayField } from '@/scheduling/shared/DayField'
import { type RecurringForm, startingOn } from './availabilityForms'
import { ClockField, type FieldsProps, SlotLengths, StartAndEndTime } from './WindowFields'

export const RecurringSlotFields = ({ form, onChange }: FieldsProps<RecurringForm>) => (
  <AutoGrid min={260}>
    <DayField label="Start Date" value={form.startDate} onChange={(date) => onChange(startingOn(form, date))} />
    <DayField label="End Date" value={form.endDate} onChange={(endDate) => onChange({ endDate })} />
    <StartAndEndTime form={form} onChange={onChange} />
    <SlotLengths form={form} onChange={onChange} />
    <ClockField label="Break Start Time" value={form.breakStart} onChange={(breakStart) => onChange({ breakStart })} />
    <ClockField label="Break End Time" value={form.breakEnd} onChange={(breakEnd) => onChange({ breakEnd })} />
  </AutoGrid>
)
