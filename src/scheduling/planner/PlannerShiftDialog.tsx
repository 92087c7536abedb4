/*
 * Creates or edits one employee's shift. All fields live in one form object, filled from the shift
 * or from the defaults for today, and each control patches it through `change`. Templates and
 * suggested times are shortcuts that overwrite some of the fields. Submitting hands the whole form
 * to `usePlannerSave`, and the dialog closes only when that succeeds, so a failure keeps what was
 * typed.
 */
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { todayIn } from '@/core/dates/formatDate'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import type { Employee } from '@/manager/shared/employee'
import { employeeName } from '@/manager/shared/employee'
import { DeleteShiftQuestion } from '../common/DeleteShiftQuestion'
import type { DecoratedShift } from '../common/decorateShift'
import { ShiftTimeFields } from '../fields/ShiftTimeFields'
import { textField } from '../fields/textField'
import { isWorkedShift, type ShiftStatus } from '../shared/shift'
import { WeekdayChecks } from '../shared/WeekdayChecks'
import { shiftTemplateWeekdays } from '../shared/weekdays'
import { suggestedShiftWindows } from './plannerFigures'
import { newPlannerForm, type PlannerShiftForm, plannerFormOf, plannerRoles, plannerStatuses } from './plannerForm'
import type { Planner } from './usePlanner'
import { usePlannerSave } from './usePlannerSave'

interface Props {
  planner: Planner
  employee: Employee
  /** None while a shift is created. */
  shift?: DecoratedShift
  onClose: () => void
}

export function PlannerShiftDialog({ planner, employee, shift, onClose }: Props) {
  // While the templates load, or after they fail to, the select offers just "None".
  const templates = planner.templates.data ?? []
  // The initializer runs on the first render only. A later change of `shift` doesn't reach the
  // form, so another shift needs a newly mounted dialog.
  const [form, setForm] = useState(() => (shift ? plannerFormOf(shift) : newPlannerForm(todayIn())))
  const [templateId, setTemplateId] = useState<number | ''>('')
  const [isDeleting, setIsDeleting] = useState(false)
  const save = usePlannerSave(planner, employee.id, shift)
  // Clocked hours lock the status field alone; times, location, notes and role can still be
  // edited.
  const isWorked = Boolean(shift && isWorkedShift(shift))
  // Merges into the current state rather than the rendered one, so two patches in the same event
  // both survive.
  const change = (fields: Partial<PlannerShiftForm>) => setForm((current) => ({ ...current, ...fields }))

  // "None" has the id '' and matches no template, so choosing it leaves the fields as they are. A
  // template replaces times, weekdays and role, and one without days or role clears these; date,
  // location, notes and status stay. It doesn't switch recurrence on, so its days count only once
  // that switch is set.
  function applyTemplate(id: number | '') {
    setTemplateId(id)
    const template = templates.find((one) => one.id === id)
    if (template)
      change({
        startTime: template.start,
        endTime: template.end,
        recurringDays: template.days ?? [],
        role: template.role ?? '',
      })
  }

  // A suggestion is cut by position: "09:00-17:00" gives `slice(0, 5)` = "09:00" and `slice(6)` =
  // "17:00", which relies on two-digit hours. The recurrence switch exists only while creating,
  // and a form made from a shift starts with `recurring` false, so the weekday checks don't show
  // when editing. After a deletion the whole dialog closes, whereas closing the question returns
  // to the form.
  return (
    <FormDialog
      title={shift ? 'Edit Shift' : 'Create Shift'}
      subtitle={planner.isManager && `For: ${employee.first_name ?? ''} ${employee.last_name || 'Unknown'}`}
      submitLabel={shift ? 'Save' : 'Create'}
      action={save}
      failureText={shift ? 'Shift update failed.' : 'Shift creation failed.'}
      onSubmit={() => save.run(form, { onSuccess: onClose })}
      onClose={onClose}
      actions={
        shift && (
          <Button
            color="error"
            disabled={save.isPending}
            onClick={() => setIsDeleting(true)}
            sx={{ marginInlineEnd: 'auto' }}
          >
            Delete
          </Button>
        )
      }
    >
      <SelectField<number | ''>
        label="Template"
        options={[{ value: '', label: 'None' }, ...templates.map(({ id, name }) => ({ value: id, label: name }))]}
        value={templateId}
        onChange={applyTemplate}
      />
      <ShiftTimeFields form={form} onChange={change} />
      <Row sx={{ '&:empty': { display: 'none' } }}>
        {suggestedShiftWindows(planner.shifts).map((times) => (
          <Button
            key={times}
            size="small"
            variant="outlined"
            onClick={() => change({ startTime: times.slice(0, 5), endTime: times.slice(6) })}
          >
            ⏱ Suggest: {times}
          </Button>
        ))}
      </Row>
      <AutoGrid>
        <TextField label="Location" {...textField(form, change, 'location')} />
        <TextField label="Notes" {...textField(form, change, 'note')} />
        <SelectField<ShiftStatus>
          label="Status"
          disabled={isWorked}
          helperText={isWorked && 'Hours were clocked: approve or reject them under “Time Tracking”.'}
          options={optionsOf(plannerStatuses)}
          value={form.status}
          onChange={(status) => change({ status })}
        />
        <SelectField<string>
          label="Role"
          options={optionsOf(plannerRoles)}
          value={form.role}
          onChange={(role) => change({ role })}
        />
      </AutoGrid>
      {!shift && (
        <SwitchField
          checkbox
          label="Recurring Shift"
          helperText={form.recurring && 'One shift on each ticked day, for one week from the date.'}
          value={form.recurring}
          onChange={(recurring) => change({ recurring })}
        />
      )}
      {form.recurring && (
        <WeekdayChecks
          label="Recurring Days:"
          days={shiftTemplateWeekdays}
          value={form.recurringDays}
          onChange={(recurringDays) => change({ recurringDays })}
        />
      )}
      {isDeleting && shift && (
        <DeleteShiftQuestion
          shift={shift}
          name={employeeName(employee)}
          successText="Shift deleted."
          failureText="Deletion failed."
          onDeleted={onClose}
          onClose={() => setIsDeleting(false)}
        />
      )}
    </FormDialog>
  )
}
