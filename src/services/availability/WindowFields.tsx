// The fields that the daily and the recurring form have in common.
import { TimeField } from '@/core/dates/TimeField'
import { NumberField } from '@/core/ui/form/NumberField'

/**
 * The owner of the form has to lay the reported fields over the rest, since onChange gets only
 * those that changed.
 */
export interface FieldsProps<Form> {
  form: Form
  onChange: (fields: Partial<Form>) => void
}

interface ClockProps {
  label: string
  value: string
  onChange: (time: string) => void
}

/**
 * Unwraps the change event, so that callers deal in plain time strings.
 */
export const ClockField = ({ onChange, ...field }: ClockProps) => (
  <TimeField {...field} onChange={({ target }) => onChange(target.value)} />
)

/**
 * Asks for just the two fields it edits, so both forms fit, whatever else they hold.
 */
export const StartAndEndTime = ({ form, onChange }: FieldsProps<{ startTime: string; endTime: string }>) => (
  <>
    <ClockField label="Start Time" value={form.startTime} onChange={(startTime) => onChange({ startTime })} />
    <ClockField label="End Time" value={form.endTime} onChange={(endTime) => onChange({ endTime })} />
  </>
)

/**
 * Either length may be null here. The request builders settle what that means: no cooling becomes
 * 0, and a missing duration is refused where slots are cut by it.
 */
export const SlotLengths = ({ form, onChange }: FieldsProps<Record<'duration' | 'cooling', number | null>>) => (
  <>
    <NumberField label="Slot Duration (min)" value={form.duration} onChange={(duration) => onChange({ duration })} />
    <NumberField label="Cooling Time (min)" value={form.cooling} onChange={(cooling) => onChange({ cooling })} />
  </>
)
