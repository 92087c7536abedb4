/*
 * Offers three folded forms for setting availability: a single slot, a day divided into slots, and
 * a recurring one that lives in its own component. The first two share one set of date and times,
 * so typing in one fills the other, and a successful save in either clears both. Both post through
 * `send`, which checks the times first and returns the server's message.
 */
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { DateField } from '@/core/dates/DateField'
import { TimeField } from '@/core/dates/TimeField'
import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { NumberField } from '@/core/ui/form/NumberField'
import { SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { ClockNote } from '@/scheduling/shared/businessClock'
import { RecurringAvailabilityForm } from './RecurringAvailabilityForm'
import { SlotForm } from './SlotForm'

/**
 * Also the value that `send` looks for: an empty string in any of the three means that the field
 * is missing.
 */
const NO_TIMES = { date: '', start_time: '', end_time: '' }
const DURATIONS = ['15', '30', '45', '60'].map((value) => ({
  value,
  label: value === '60' ? '1 hour' : `${value} min`,
}))

export function AvailabilityForms() {
  const [times, setTimes] = useState(NO_TIMES)
  const [duration, setDuration] = useState('60')
  // Null is allowed for an emptied field and is sent as 0; a fraction is cut off, so 7.9 goes out
  // as 7.
  const [cooling, setCooling] = useState<number | null>(0)

  async function send(path: string, missingText: string, more = {}) {
    // Thrown before the request, so nothing is posted and the entries stay as they are.
    if (Object.values(times).includes('')) throw new UserError(missingText)
    const { data } = await apiClient.post<{ message?: string } | null>(path, { ...times, ...more })
    // What was typed meanwhile stays.
    setTimes((now) => (now === times ? NO_TIMES : now))
    return data?.message
  }
  const saveOne = useAction({ mutationFn: () => send('/set-availability', 'All fields are required.') })
  const saveDay = useAction({
    mutationFn: () =>
      send('/set-daily-availability', 'All fields (date, start, end, duration) are required.', {
        duration,
        cooling_time: Math.trunc(cooling || 0),
      }),
  })

  // Each change makes a new object, and by that identity `send` can tell after the request whether
  // anything was edited. Building on `old` keeps the other two fields when changes follow each
  // other quickly.
  const bind = (name: keyof typeof times) => ({
    value: times[name],
    onChange: ({ target }: { target: { value: string } }) => setTimes((old) => ({ ...old, [name]: target.value })),
  })
  const timeFields = (
    <AutoGrid keepEmpty>
      <DateField label="Date" {...bind('date')} />
      <TimeField label="Start Time" {...bind('start_time')} />
      <TimeField label="End Time" {...bind('end_time')} />
    </AutoGrid>
  )
  return (
    <Stack spacing={2}>
      <ClockNote />
      <FoldedSection title="Set One-Time Availability">
        <SlotForm label="Set Availability" failureText="Failed to set availability." action={saveOne} form={times}>
          {timeFields}
        </SlotForm>
      </FoldedSection>
      <FoldedSection title="Set Daily Availability">
        <SlotForm
          label="Set Daily Availability"
          failureText="Failed to set daily availability."
          action={saveDay}
          form={{ times, duration, cooling }}
        >
          {timeFields}
          <AutoGrid keepEmpty>
            <SelectField label="Slot Duration" options={DURATIONS} value={duration} onChange={setDuration} />
            <NumberField
              label="Cooling Time Between Slots (minutes)"
              placeholder="e.g., 5, 10, 15"
              value={cooling}
              onChange={setCooling}
              slotProps={{ inputLabel: { shrink: true } }}
            />
          </AutoGrid>
        </SlotForm>
      </FoldedSection>
      <FoldedSection title="Set Recurring Availability">
        <RecurringAvailabilityForm />
      </FoldedSection>
    </Stack>
  )
}
