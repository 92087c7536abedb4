import Stack from '@mui/material/Stack'
import { DateTime } from 'luxon'
import { useForm } from 'react-hook-form'
import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormNumber, FormSelect } from '@/core/ui/form/FormFields'
import { FormTime } from '@/core/ui/form/FormTime'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { expandRecurringDates } from '@/scheduling/shared/recurrence'
import { weekdaysFromMonday } from '@/scheduling/shared/weekdays'
import { SlotForm } from './SlotForm'

const COOLING = [0, 5, 10, 15, 20, 30].map((value) => ({
  value,
  label: value ? `${value} minutes` : 'No Cooling Time',
}))
const MODES = [
  { value: 'weeks', label: 'Repeat for N weeks' },
  { value: 'until', label: 'Repeat until date' },
] as const

const firstValues = (today: string) => ({
  date: today,
  recurringDays: weekdaysFromMonday.slice(0, 5),
  repeatMode: 'weeks' as 'weeks' | 'until',
  repeatWeeks: 2,
  repeatUntil: today,
  lastDate: '',
  start_time: '',
  end_time: '',
  duration: 60,
  breakStart: '',
  breakEnd: '',
  cooling_time: 0,
})

/** One request for each date, in order; the first failure ends the run. */
async function saveRecurring(values: ReturnType<typeof firstValues>) {
  const { start_time, end_time, duration, cooling_time, breakStart, breakEnd, lastDate } = values
  if (!values.date || !start_time || !end_time || !duration)
    throw new UserError('Start date, time, and duration are required.')
  if (values.repeatMode === 'until' && !values.repeatUntil)
    throw new UserError('End date is required for “repeat until date”.')
  const dates = expandRecurringDates(values).filter((date) => !lastDate || date <= lastDate)
  if (!dates.length) throw new UserError('No dates selected.')

  const pause = breakStart && breakEnd ? { break_start_time: breakStart, break_end_time: breakEnd } : {}
  const day = { start_time, end_time, duration: Math.trunc(duration), cooling_time, ...pause }
  for (const date of dates)
    await apiClient.post('/api/set-recurring-availability', { start_date: date, end_date: date, ...day })
  return `${dates.length} day(s) saved.`
}

export function RecurringAvailabilityForm() {
  const { control, watch, setValue, getValues } = useForm({ defaultValues: firstValues(DateTime.local().toISODate()) })
  const [days, mode] = watch(['recurringDays', 'repeatMode'])
  const pick = (day: string, isOn: boolean) =>
    setValue('recurringDays', isOn ? [...days, day] : days.filter((one) => one !== day))
  return (
    <SlotForm
      label="Set Recurring Availability"
      failureText="Failed to set recurring availability."
      save={() => saveRecurring(getValues())}
    >
      <FormDate control={control} name="date" label="Start Date" />
      <Stack data-wide role="group" aria-label="Select Days">
        <strong>Select Days</strong>
        <Row>
          {weekdaysFromMonday.map((day) => (
            <SwitchField
              key={day}
              checkbox
              label={day}
              value={days.includes(day)}
              onChange={(isOn) => pick(day, isOn)}
            />
          ))}
        </Row>
        <Muted>Tip: If you don’t pick any days, we’ll default to the same weekday as your start date.</Muted>
      </Stack>
      <Row data-wide>
        <strong>Repeat Options</strong>
        <SegmentedControl
          label="Repeat Options"
          options={MODES}
          value={mode}
          onChange={(next) => setValue('repeatMode', next)}
        />
      </Row>
      {mode === 'weeks' ? (
        <FormNumber control={control} name="repeatWeeks" label="Number of weeks" min={1} max={52} />
      ) : (
        <FormDate control={control} name="repeatUntil" label="End Date" />
      )}
      <FormDate
        control={control}
        name="lastDate"
        label="End Date (optional)"
        helperText="Optional: if you leave this blank, repeat options above control the range."
      />
      <FormTime control={control} name="start_time" label="Start Time" />
      <FormTime control={control} name="end_time" label="End Time" />
      <FormNumber control={control} name="duration" label="Slot Duration (minutes)" />
      <FormTime control={control} name="breakStart" label="Break Start Time (optional)" />
      <FormTime control={control} name="breakEnd" label="Break End Time (optional)" />
      <FormSelect
        control={control}
        name="cooling_time"
        label="Cooling Time Between Slots (optional)"
        options={COOLING}
      />
    </SlotForm>
  )
}
