/*
 * Collects employees, a date range, weekdays and an override choice, then has the template's
 * shifts created. A run takes three steps: `read` lists the stored shifts around the planned ones,
 * `questionBefore` uses them to warn of deletions and approved leave, and `mutationFn` assigns
 * with the stored shifts at hand. All three start from the same template entry and form, so the
 * question describes what the assignment is about to do. The dialog stays open afterwards and
 * shows the outcome until the form is changed.
 */
import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { listShiftsAround, plansDuringLeave } from '@/busy/shared/plans'
import { DateRangeField } from '@/core/dates/DateRangeField'
import { countOf } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { useStateUnder } from '@/core/useStateUnder'
import { employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { EmployeeMultiSelect } from '@/manager/shared/StaffFilter'
import { allShiftQueries } from '../shared/shiftsApi'
import { type ShiftTemplate, type TemplateListEntry, toTemplateListEntry } from '../shared/shiftTemplate'
import { WeekdayChecks } from '../shared/WeekdayChecks'
import { weekdaysFromMonday } from '../shared/weekdays'
import { type AssignmentForm, assignTemplate, linesOf, plansOf, shiftsInTheWay } from './templateAssignment'

function blankForm(template: TemplateListEntry): AssignmentForm {
  // Filtering the Monday-first list, rather than copying `template.days`, puts the days in week
  // order: Friday, Monday becomes Monday, Friday. Duplicates vanish as well.
  const own = weekdaysFromMonday.filter((day) => template.days.includes(day))
  // A template without days of its own starts with Monday to Friday.
  const days = own.length ? own : weekdaysFromMonday.slice(0, 5)
  return { employeeIds: [], range: { from: '', to: '' }, days, override: false }
}

/** Asks the back end to create a template's shifts for some employees over a range. */
export function AssignShiftTemplateDialog({ template, onClose }: { template: ShiftTemplate; onClose: () => void }) {
  const entry = toTemplateListEntry(template)
  const [form, setForm] = useState(() => blankForm(entry))
  // The updater form merges into the latest state, so two changes before a render do not undo each
  // other. It also makes a new object each time, on which the check of `assigned` below relies.
  const change = (fields: Partial<AssignmentForm>) => setForm((current) => ({ ...current, ...fields }))
  const [showArchived, setShowArchived] = useState(false)
  // Archived employees are loaded whatever the switch says, because somebody chosen while they
  // were shown may still need a name after they are hidden.
  const employees = useQuery(employeesQuery({ includeArchived: true })).data
  // Passes a fallback such as "Employee 12" for an id that is not found, which includes the time
  // before the list has arrived.
  const nameOf = (id: number) =>
    employeeName(
      employees?.find((one) => one.id === id),
      `Employee ${id}`,
    )

  const assignment = useAction({
    read: () => listShiftsAround(plansOf(entry, form)),
    async questionBefore(_, stored) {
      const plans = plansOf(entry, form)
      // Only an override deletes shifts, so without one no deletion is announced, even where
      // stored shifts overlap the plans.
      const replaced = form.override ? shiftsInTheWay(plans, stored) : []
      // Leave is looked up with or without the override, since it concerns the new shifts and not
      // the replaced ones.
      const onLeave = await plansDuringLeave(plans)
      const parts = [
        replaced.length > 0 && `${countOf(replaced.length, 'planned shift')} will be deleted to make room:`,
        linesOf(replaced, nameOf),
        onLeave.length > 0 && 'Approved leave lies on these days:',
        linesOf(onLeave, nameOf),
      ]
      // Filtering removes the heading of a list that is empty. If no text is left there is nothing
      // to warn of, and null stands for no question.
      const text = parts.filter(Boolean).join('\n')
      return text
        ? {
            title: `Assign “${template.name}” all the same?`,
            text,
            confirmLabel: 'Assign',
            isDangerous: replaced.length > 0,
          }
        : null
    },
    // Works from the stored shifts that the question was given, so what gets replaced matches what
    // was announced.
    mutationFn: (_, stored) => assignTemplate(entry, form, stored),
    invalidates: [allShiftQueries],
  })
  // Compared with `form` by identity: any edit makes a new object, so an old outcome does not stay
  // beside input it was not made from. Setting a field to the value it already had counts as an
  // edit too.
  const [assigned] = useStateUnder(assignment.isSuccess, form)
  return (
    <FormDialog
      title={`Assign “${template.name}”`}
      submitLabel="Assign"
      cancelLabel="Close"
      action={assignment}
      failureText="Failed"
      onSubmit={() => assignment.run()}
      onClose={onClose}
    >
      <EmployeeMultiSelect
        includeArchived={showArchived}
        activeOnly={!showArchived}
        value={form.employeeIds}
        onChange={(employeeIds) => change({ employeeIds })}
      />
      <SwitchField checkbox label="Show archived employees" value={showArchived} onChange={setShowArchived} />
      <DateRangeField
        fromLabel="Start date"
        toLabel="End date"
        value={form.range}
        onChange={(range) => change({ range })}
      />
      <WeekdayChecks label="Days" value={form.days} onChange={(days) => change({ days })} />
      <SwitchField
        checkbox
        label="Override existing shifts"
        value={form.override}
        onChange={(override) => change({ override })}
      />
      {assignment.isSuccess && assigned === form && <Outcome outcome={assignment.data} nameOf={nameOf} />}
    </FormDialog>
  )
}

interface OutcomeProps {
  /**
   * Taken from `assignTemplate` itself, so a change to its result shows up here as a type error.
   */
  outcome: Awaited<ReturnType<typeof assignTemplate>>
  nameOf: (employeeId: number) => string
}

function Outcome({ outcome, nameOf }: OutcomeProps) {
  // An assignment can succeed without reporting its shifts; the message then points to the
  // schedule instead of giving a count.
  if (!outcome) return <Alert severity="success">Assigned! The schedule shows which shifts were made.</Alert>
  const { made, missed } = outcome
  if (!missed.length) return <Alert severity="success">Assigned! {countOf(made.length, 'shift')} made.</Alert>
  // The total is made plus missed: 8 made and 2 missed read as 8 of 10. `pre-line` keeps the line
  // breaks, without which the missed shifts would run together in one paragraph.
  return (
    <Alert severity="warning" sx={{ whiteSpace: 'pre-line' }}>
      {`${made.length} of ${countOf(made.length + missed.length, 'shift')} made. Not made:\n${linesOf(missed, nameOf)}`}
    </Alert>
  )
}
