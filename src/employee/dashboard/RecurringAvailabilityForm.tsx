/*
 * Collects a repeating pattern of working hours and saves it, with `SlotForm` showing how the save
 * ended. The values live in one `useForm`. Fields bound to `control` update it themselves, while
 * the start date and the repeat fields are written back through `reset`. After the first render
 * the employee's calendar is read, and the start date may move past the last day that already has
 * open hours.
 */
import useEventCallback from '@mui/utils/useEventCallback'
import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { useForm } from 'react-hook-form'
import { addDays, todayIn } from '@/core/dates/formatDate'
import { lastDayAlong } from '@/core/dates/movedAlong'
import { useAction } from '@/core/http/useAction'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormNumber, FormSelect } from '@/core/ui/form/FormFields'
import { FormTime } from '@/core/ui/form/FormTime'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Muted } from '@/core/ui/Muted'
import { useBusinessZone } from '@/scheduling/shared/businessClock'
import { DayField } from '@/scheduling/shared/DayField'
import { RepeatFields } from '@/scheduling/shared/RepeatFields'
import { ownCalendarQuery } from './ownCalendar'
import { firstRecurringValues, saveRecurringAvailability } from './recurringAvailability'
import { SlotForm } from './SlotForm'

/**
 * Zero is falsy and so gets the words "No Cooling Time"; 5 becomes "5 minutes".
 */
const COOLING = [0, 5, 10, 15, 20, 30].map((value) => ({
  value,
  label: value ? `${value} minutes` : 'No Cooling Time',
}))

export function RecurringAvailabilityForm() {
  const { control, watch, reset, getValues } = useForm({ defaultValues: firstRecurringValues(todayIn()) })
  // Watching everything renders the form again on each change, which keeps the `form` prop of
  // `SlotForm` up to date.
  const values = watch()
  const client = useQueryClient()
  const zone = useBusinessZone()
  // `reset` replaces all values, so the current ones are spread in first; without them, what the
  // user typed would be lost. The end of the repetition moves along with the start. The callback
  // keeps its identity while it sees the latest values, so the effect below does not run again on
  // every render.
  const startOn = useEventCallback((date: string) =>
    reset({ ...getValues(), date, repeatUntil: lastDayAlong(values.repeatUntil, values.date, date) }),
  )

  // More hours go on after the last day that has any: no day that was closed before is opened again.
  useEffect(() => {
    async function begin() {
      const { slots } = await client.fetchQuery(ownCalendarQuery(zone))
      // Relies on the slots being sorted by start, so the last match is the latest. Booked slots
      // and those tied to a service do not count.
      const last = slots.findLast(({ kind, service_name }) => kind === 'available' && !service_name)
      // A last open day of 2026-08-11 suggests 2026-08-12; with no open day there is no
      // suggestion.
      const next = last && addDays(last.date, 1)
      // Days written as year, month and day compare correctly as text. The suggestion has to lie
      // in the future, and a start date that the user has already moved past today is left alone.
      // `getValues` is asked here because the form may have changed during the request.
      if (next && next > todayIn() && getValues('date') <= todayIn()) startOn(next)
    }
    // Without the calendar the form begins today.
    begin().catch(() => undefined)
  }, [client, zone, getValues, startOn])
  const save = useAction({
    // Reads the values when the save runs, not those of an earlier render.
    mutationFn: () => saveRecurringAvailability(getValues()),
    isRepeatable: true,
  })

  return (
    <SlotForm
      label="Set Recurring Availability"
      action={save}
      failureText="Failed to set recurring availability."
      form={values}
    >
      <AutoGrid keepEmpty>
        <DayField label="Start Date" value={values.date} onChange={startOn} />
      </AutoGrid>
      <RepeatFields form={values} onChange={(fields) => reset({ ...getValues(), ...fields })} />
      <Muted>Tip: If you don’t pick any days, we’ll default to the same weekday as your start date.</Muted>
      <AutoGrid keepEmpty>
        <FormDate
          control={control}
          name="lastDate"
          label="End Date (optional)"
          helperText="Optional: if you leave this blank, repeat options above control the range."
        />
      </AutoGrid>
      <AutoGrid keepEmpty>
        <FormTime control={control} name="start_time" label="Start Time" />
        <FormTime control={control} name="end_time" label="End Time" />
        <FormNumber control={control} name="duration" label="Slot Duration (minutes)" />
      </AutoGrid>
      <AutoGrid keepEmpty>
        <FormTime control={control} name="breakStart" label="Break Start Time (optional)" />
        <FormTime control={control} name="breakEnd" label="Break End Time (optional)" />
        <FormSelect
          control={control}
          name="cooling_time"
          label="Cooling Time Between Slots (optional)"
          options={COOLING}
        />
      </AutoGrid>
    </SlotForm>
  )
}
