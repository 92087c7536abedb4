import FormLabel from '@mui/material/FormLabel'
import Stack from '@mui/material/Stack'
import useEventCallback from '@mui/utils/useEventCallback'
import { type FocusEvent, useEffect, useRef } from 'react'
import { useForm } from 'react-hook-form'
import { todayIn } from '@/core/dates/formatDate'
import { useAction } from '@/core/http/useAction'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormNumber, FormSelect } from '@/core/ui/form/FormFields'
import { FormTime } from '@/core/ui/form/FormTime'
import { NumberField } from '@/core/ui/form/NumberField'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Muted } from '@/core/ui/Muted'
import { clampWeeks } from '@/scheduling/shared/recurrence'
import { WeekdayChecks } from '@/scheduling/shared/WeekdayChecks'
import { firstRecurringValues, saveRecurringAvailability } from './recurringAvailability'
import { SlotForm } from './SlotForm'

const SUCCESS_SHOWN_MS = 4000
const COOLING = [0, 5, 10, 15, 20, 30].map((value) => ({
  value,
  label: value ? `${value} minutes` : 'No Cooling Time',
}))
const MODES = [
  { value: 'weeks', label: 'Repeat for N weeks' },
  { value: 'until', label: 'Repeat until date' },
] as const

export function RecurringAvailabilityForm() {
  const { control, watch, setValue, getValues } = useForm({ defaultValues: firstRecurringValues(todayIn()) })
  const [days, mode, weeks] = watch(['recurringDays', 'repeatMode', 'repeatWeeks'])
  const saved = useRef(new Set<string>())
  const save = useAction({
    mutationFn: (): Promise<string | undefined> => saveRecurringAvailability(getValues(), saved.current),
    successText: (text = '') => text,
    notice: { autoHideDuration: SUCCESS_SHOWN_MS },
  })

  const forgetSuccess = useEventCallback(save.reset)
  useEffect(() => {
    if (!save.isSuccess) return
    const timer = setTimeout(forgetSuccess, SUCCESS_SHOWN_MS)
    return () => clearTimeout(timer)
  }, [save.isSuccess, forgetSuccess])

  // Only once the field is left: a date is empty for a moment while its year is typed.
  const refill = (name: 'date' | 'repeatUntil') => (event: FocusEvent) => {
    if (!getValues(name) && !event.currentTarget.contains(event.relatedTarget)) setValue(name, todayIn())
  }

  return (
    <SlotForm label="Set Recurring Availability" action={save} failureText="Failed to set recurring availability.">
      <AutoGrid keepEmpty>
        <FormDate control={control} name="date" label="Start Date" onBlur={refill('date')} />
      </AutoGrid>
      <div>
        <WeekdayChecks label="Select Days" value={days} onChange={(next) => setValue('recurringDays', next)} />
        <Muted>Tip: If you don’t pick any days, we’ll default to the same weekday as your start date.</Muted>
      </div>
      <Stack spacing={1} sx={{ alignItems: 'start' }}>
        <FormLabel component="div">Repeat Options</FormLabel>
        <SegmentedControl
          label="Repeat Options"
          options={MODES}
          value={mode}
          onChange={(next) => setValue('repeatMode', next)}
        />
      </Stack>
      <AutoGrid keepEmpty>
        {mode === 'weeks' ? (
          <NumberField
            label="Number of weeks"
            value={weeks}
            onChange={(typed) => setValue('repeatWeeks', clampWeeks(typed ?? 1))}
            onFocus={({ target }) => target.select()}
          />
        ) : (
          <FormDate control={control} name="repeatUntil" label="End Date" onBlur={refill('repeatUntil')} />
        )}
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
