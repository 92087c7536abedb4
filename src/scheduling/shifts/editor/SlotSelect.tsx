import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { addDays } from '@/core/dates/formatDate'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { CheckboxSelect } from '../../fields/CheckboxSelect'
import { availabilitySlotLabel, employeeAvailabilityQuery, slotOnClock } from '../../shared/availabilitySlots'
import { useBusinessZone } from '../../shared/businessClock'
import { timeOfDay } from '../../shared/shiftTimes'
import type { ShiftForm } from './shiftForm'

/** One employee's slots from a week before a date to two weeks after it, on the clock of the form that they fill. */
export function useSlotsNearDate(employeeId: number | null | undefined, date: string, zone?: string) {
  const businessZone = useBusinessZone()
  const { data, error, isLoading, refetch } = useQuery({
    ...employeeAvailabilityQuery(employeeId ?? 0, { start_date: addDays(date, -7), end_date: addDays(date, 14) }),
    enabled: Boolean(employeeId),
    // Choosing a slot moves the date, and the open list must not empty under the pointer.
    placeholderData: keepPreviousData,
  })
  const slots = data?.map((slot) => slotOnClock(slot, slot.timezone || businessZone, zone || businessZone))
  return { data: slots, error, isLoading, refetch, hasEmployee: Boolean(employeeId) }
}

interface Props {
  slots: ReturnType<typeof useSlotsNearDate>
  /** The slot that the edited shift is linked to; it can be chosen although it is booked. */
  linkedId?: number | null
  value: readonly number[]
  onChange: (fields: Partial<ShiftForm>) => void
}

/** Links availability slots; a single one also fills in the date and the times. */
export function SlotSelect({ slots, linkedId, value, onChange }: Props) {
  const { data = [], hasEmployee } = slots

  function choose(slotIds: number[]) {
    const slot = slotIds.length === 1 ? data.find(({ id }) => id === slotIds[0]) : undefined
    onChange({
      slotIds,
      ...(slot?.date && { date: slot.date }),
      ...(slot?.start_time && { startTime: timeOfDay(slot.start_time) }),
      ...(slot?.end_time && { endTime: timeOfDay(slot.end_time) }),
    })
  }

  return (
    <>
      <CheckboxSelect
        label="Availability slot"
        disabled={!hasEmployee}
        value={value}
        onChange={choose}
        options={data.map((slot) => ({
          value: slot.id,
          label: availabilitySlotLabel(slot),
          disabled: slot.booked && slot.id !== linkedId,
        }))}
        emptyText={slots.isLoading ? 'Loading…' : 'No open slots near this date.'}
        noChoiceText={hasEmployee ? 'None' : 'Select one employee to link availability.'}
        helperText={
          hasEmployee
            ? 'Optional: auto-link availability slots (select one to fill times).'
            : 'Select a single employee to link availability slots.'
        }
      />
      <FailureAlert of={slots} fallback="Failed to load availability slots." onRetry={slots.refetch} />
    </>
  )
}
