import TextField from '@mui/material/TextField'
import type { ChangeEvent } from 'react'
import { DateField } from '@/core/dates/DateField'
import { TimeField } from '@/core/dates/TimeField'
import type { FieldChangeEvent } from '@/core/dates/useTextPicker'
import { SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Muted } from '@/core/ui/Muted'
import { type LeaveDurationMode, leaveDurationOptions } from '@/leave/shared/leaveRequest'
import type { LeaveRequestForm } from '@/leave/shared/leaveRequestForm'
import { familySubtypeOptions, leaveTypeOptions } from '@/leave/shared/leaveTypeOptions'
import { isSameDayMode, withDuration, withStartDate } from './leaveFormRules'

const DURATION_OPTIONS = leaveDurationOptions.filter(({ value }) => value !== 'shift_linked')
const DURATION_HINTS: Partial<Record<LeaveDurationMode, string>> = {
  full_day: 'Use full day for one day or a multi-day range.',
  partial_day: 'Use partial day for part of one day.',
  hourly: 'Use hourly when you only need to request a number of hours.',
}
const hoursInput = { htmlInput: { min: 0, step: 0.25, inputMode: 'decimal' } }

type TextName = 'end_date' | 'start_time' | 'end_time' | 'requested_hours' | 'reason'

interface Props {
  form: LeaveRequestForm
  onChange: (form: LeaveRequestForm) => void
}

export function LeaveFields({ form, onChange }: Props) {
  const mode = form.duration_mode
  const isLinked = mode === 'shift_linked'
  const isSameDay = isSameDayMode(mode)
  const text = (name: TextName) => ({
    value: form[name],
    onChange: ({ target }: FieldChangeEvent | ChangeEvent<HTMLInputElement | HTMLTextAreaElement>) =>
      onChange({ ...form, [name]: target.value }),
  })
  const hoursField = (
    <TextField
      type="number"
      label={mode === 'hourly' ? 'Requested hours' : 'Requested hours (optional)'}
      helperText={isLinked && 'Leave blank to use the selected shift duration.'}
      slotProps={hoursInput}
      {...text('requested_hours')}
    />
  )

  return (
    <>
      <SelectField<string>
        label="Leave Type"
        options={leaveTypeOptions}
        value={form.leave_type}
        onChange={(leave_type) => onChange({ ...form, leave_type, leave_subtype: '' })}
      />
      {form.leave_type === 'family' && (
        <SelectField<string>
          label="Subtype"
          options={familySubtypeOptions}
          value={form.leave_subtype}
          onChange={(leave_subtype) => onChange({ ...form, leave_subtype })}
        />
      )}
      {!isLinked && (
        <>
          <SelectField<LeaveDurationMode>
            label="Duration"
            options={DURATION_OPTIONS}
            helperText={DURATION_HINTS[mode]}
            value={mode}
            onChange={(next) => onChange(withDuration(form, next))}
          />
          <AutoGrid min={150}>
            <DateField
              size="small"
              label="Start date"
              value={form.start_date}
              onChange={({ target }) => onChange(withStartDate(form, target.value))}
            />
            <DateField
              size="small"
              label="End date"
              disabled={isSameDay}
              helperText={isSameDay && 'Same-day request'}
              {...text('end_date')}
            />
          </AutoGrid>
        </>
      )}
      {mode === 'partial_day' && (
        <AutoGrid min={150} sx={{ rowGap: 1 }}>
          <TimeField size="small" label="Start time" {...text('start_time')} />
          <TimeField size="small" label="End time" {...text('end_time')} />
          <Muted data-wide variant="caption">
            You can enter start/end time, or use requested hours below.
          </Muted>
        </AutoGrid>
      )}
      {isSameDay && hoursField}
      <TextField label="Reason" multiline minRows={2} {...text('reason')} />
      {isLinked && hoursField}
    </>
  )
}
