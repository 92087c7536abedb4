/*
 * Draws the fields of the leave request form and shows, hides or disables them by leave type and
 * duration mode. It keeps no state of its own: it watches three values of the form it is given. A
 * change of type, duration or start date goes through a rule function, and the form is reset to
 * the result so that dependent fields follow. A request linked to a shift shows neither duration
 * nor dates.
 */
import { type UseFormReturn, useWatch } from 'react-hook-form'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormNumber, FormSelect, FormText } from '@/core/ui/form/FormFields'
import { FormTime } from '@/core/ui/form/FormTime'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Muted } from '@/core/ui/Muted'
import { type LeaveDurationMode, leaveDurationOptions } from '@/leave/shared/leaveRequest'
import type { LeaveRequestForm } from '@/leave/shared/leaveRequestForm'
import { familySubtypeOptions, leaveTypeOptions } from '@/leave/shared/leaveTypeOptions'
import { isSameDayMode, withDuration, withLeaveType, withStartDate } from './leaveFormRules'

/**
 * The shift-linked mode cannot be picked here; a form that is already in it hides the whole
 * select.
 */
const DURATION_OPTIONS = leaveDurationOptions.filter(({ value }) => value !== 'shift_linked')
/**
 * Needs no entry for the shift-linked mode, where the select that shows these hints is not drawn.
 */
const DURATION_HINTS: Partial<Record<LeaveDurationMode, string>> = {
  full_day: 'Use full day for one day or a multi-day range.',
  partial_day: 'Use partial day for part of one day.',
  hourly: 'Use hourly when you only need to request a number of hours.',
}

export function LeaveFields({ form }: { form: UseFormReturn<LeaveRequestForm> }) {
  const { control, getValues, reset } = form
  // The start date is watched for its value as last drawn, which the start date's rule needs as
  // the former one.
  const [mode, leaveType, start] = useWatch({ control, name: ['duration_mode', 'leave_type', 'start_date'] })
  const isLinked = mode === 'shift_linked'
  const isSameDay = isSameDayMode(mode)
  /** What else changes with a field. */
  const taking = <Value,>(change: (values: LeaveRequestForm, value: Value) => LeaveRequestForm) => ({
    // Runs after the form has taken the edit, so getValues includes it. The reset writes all
    // fields at once, and also makes them the form's new defaults and clears its errors and dirty
    // marks.
    onChange: ({ target }: { target: { value: Value } }) => reset(change(getValues(), target.value)),
  })
  // Kept in a variable because its place varies: above the reason for a same-day request, below it
  // for a shift-linked one, and nowhere for full days.
  const hoursField = (
    <FormNumber
      control={control}
      name="requested_hours"
      label={mode === 'hourly' ? 'Requested hours' : 'Requested hours (optional)'}
      helperText={isLinked && 'Leave blank to use the selected shift duration.'}
    />
  )

  return (
    <>
      <FormSelect
        control={control}
        name="leave_type"
        rules={taking(withLeaveType)}
        label="Leave Type"
        options={leaveTypeOptions}
      />
      {leaveType === 'family' && (
        <FormSelect control={control} name="leave_subtype" label="Subtype" options={familySubtypeOptions} />
      )}
      {!isLinked && (
        <>
          <FormSelect
            control={control}
            name="duration_mode"
            rules={taking(withDuration)}
            label="Duration"
            options={DURATION_OPTIONS}
            helperText={DURATION_HINTS[mode]}
          />
          <AutoGrid min={150}>
            <FormDate
              control={control}
              name="start_date"
              // By then the form holds the new date already.
              rules={taking((values, date: string) => withStartDate({ ...values, start_date: start }, date))}
              size="small"
              label="Start date"
            />
            <FormDate
              control={control}
              name="end_date"
              size="small"
              label="End date"
              disabled={isSameDay}
              helperText={isSameDay && 'Same-day request'}
            />
          </AutoGrid>
        </>
      )}
      {mode === 'partial_day' && (
        <AutoGrid min={150} sx={{ rowGap: 1 }}>
          <FormTime control={control} name="start_time" size="small" label="Start time" />
          <FormTime control={control} name="end_time" size="small" label="End time" />
          <Muted data-wide variant="caption">
            You can enter start/end time, or use requested hours below.
          </Muted>
        </AutoGrid>
      )}
      {isSameDay && hoursField}
      <FormText control={control} name="reason" label="Reason" multiline minRows={2} />
      {isLinked && hoursField}
    </>
  )
}
