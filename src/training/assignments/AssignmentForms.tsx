/*
 * Two forms that assign training sets, one to a department and one to a single employee. Their
 * fields live in the `state` passed in, while the department shown is checked against the current
 * list on each render. The department form starts from the sets that already stand, and on saving
 * joins the user's edits with the rules as they are by then, because the save replaces them all.
 * The employee form sends one pair of ids. Both refuse sets without items, refresh the assignment
 * queries and empty themselves after success.
 */
import Button from '@mui/material/Button'
import MenuItem from '@mui/material/MenuItem'
import TextField from '@mui/material/TextField'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useMemo } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SearchSelect } from '@/core/ui/form/SearchSelect'
import { type Option, SelectField } from '@/core/ui/form/SelectField'
import { HelpLabel } from '@/core/ui/HelpLabel'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import type { AudienceChoices } from '../audience/AudiencePicker'
import { Note } from '../content/Note'
import { isUsable, itemCountOf, type TrainingProgram } from '../programs/program'
import { standingSetsOf, trainingSetOption } from './assignment'
import { afterAssigning, assignmentsApi, departmentRulesQuery } from './assignmentsApi'
import { type AssignmentState, emptyAssignmentForm, emptyDepartmentSetForm } from './useAssignmentState'

/**
 * Its value '' is also what `stillListed` falls back to, so a filter whose department was deleted
 * shows as all departments.
 */
export const ALL_DEPARTMENTS = { value: '', label: 'All departments' } as const

/**
 * The state comes from above the tabs, so a form that is half filled in survives a change of tab.
 */
interface Props extends Pick<AudienceChoices, 'employees'> {
  state: AssignmentState
  departments: Option<number>[]
  sets: TrainingProgram[]
}

/** A department may be deleted while it is chosen. */
const stillListed = (id: number | '', departments: Option<number>[]) =>
  departments.some(({ value }) => value === id) ? id : ''

/**
 * False also for '' and for an id that is no longer among the sets, so a set that has vanished is
 * refused like an empty one.
 */
const hasItems = (sets: TrainingProgram[], id: number | '') => sets.some((set) => set.id === id && itemCountOf(set) > 0)

export function DepartmentAssignmentForm({ state, departments, sets }: Props) {
  const { departmentForm: form, setDepartmentForm: setForm } = state
  const { training_set_ids } = form
  // Derived rather than written back: the form keeps the old id, but the field, the button and the
  // save all see ''.
  const department_id = stillListed(form.department_id, departments)
  const queryClient = useQueryClient()
  // Undefined until the rules have loaded. The department field is disabled for that time, since a
  // form begun without the standing sets would later drop them.
  const rules = useQuery(departmentRulesQuery).data
  // Without a second argument it works on the rules this render has; saving passes the ones just
  // read. The sets named in the rules' own context come before those given as a prop.
  const standingSets = (id: number | '', { items = [], context } = rules ?? {}) =>
    standingSetsOf(id, items, context?.training_sets ?? sets)
  // Saves in a fixed order: read the rules, refuse what is unclear or empty, join the edits, then
  // send. Both checks throw before the request, so a refusal changes nothing and the form keeps
  // its choices.
  const save = useAction({
    // What this reads reaches `mutationFn` as `latest`. The rules on screen may be older, since
    // somebody else can have changed the department while the form was open.
    read: () => queryClient.fetchQuery(departmentRulesQuery),
    async mutationFn(_, latest) {
      const { unclear, ...standing } = standingSets(department_id, latest)
      // A shared name leaves open which set a standing rule means. As the save replaces every rule
      // of the department, a wrong match would remove or add a set that nobody chose.
      if (unclear)
        throw new UserError(
          `Several training sets are called “${unclear}”, and not all of them belong to this department. Give each a name of its own in Training Sets first.`,
        )
      // An item may have been removed since the set was chosen, so the disabled options alone are
      // not enough. `every` also passes an empty choice; the disabled button rules that out.
      if (!training_set_ids.every((id) => hasItems(sets, id)))
        throw new UserError('Add items to every selected training set before assigning it to a department.')
      // Three states go in: what the form began with, what the user chose and what stands now. Say
      // the form began with set 1, the user added 2 and somebody else added 3: sending the user's
      // [1, 2] as it is would drop 3.
      const { set_ids } = await joinEdits({ set_ids: form.standing_set_ids }, { set_ids: training_set_ids }, standing)
      // `Number('')` would be 0, so this relies on the button being disabled without a department.
      return assignmentsApi.saveDepartmentSets(Number(department_id), set_ids)
    },
    invalidates: [departmentRulesQuery, ...afterAssigning],
    successText: (answer) => answer?.message || 'Department training sets updated.',
    onSuccess: () => setForm(emptyDepartmentSetForm),
  })
  /** Saving replaces all standing rules of a department, so the form begins with them. */
  function chooseDepartment(id: number | '') {
    // Clears the outcome of the last save, so that its failure does not stand beside another
    // department.
    save.reset()
    const { set_ids } = standingSets(id)
    // Both lists start equal. Only `training_set_ids` follows the user's choices;
    // `standing_set_ids` must stay as it was, being the base against which the edits are told
    // apart when saving.
    setForm({ department_id: id, standing_set_ids: set_ids, training_set_ids: set_ids })
  }

  return (
    <SectionCard
      title={
        <HelpLabel
          label="Assign to department"
          help="Choose one department and one or more active training sets. Current employees in that department receive assignments."
        />
      }
    >
      <SelectField<number | ''>
        label="Department"
        options={departments}
        value={department_id}
        disabled={!rules}
        helperText={rules?.context?.departments?.length === 0 && 'No departments yet. Add them on Company Profile.'}
        onChange={chooseDepartment}
      />
      <TextField
        select
        label="Training sets"
        value={training_set_ids}
        onChange={({ target }) => setForm({ ...form, training_set_ids: [target.value].flat().map(Number) })}
        slotProps={{ select: { multiple: true, renderValue: () => `${training_set_ids.length} set(s) selected` } }}
      >
        {sets.map(trainingSetOption).map(({ value, label, disabled }) => (
          <MenuItem key={value} value={value} disabled={disabled && !training_set_ids.includes(value)}>
            {label}
          </MenuItem>
        ))}
      </TextField>
      {form.standing_set_ids.length > 0 && !training_set_ids.length && (
        <Note>
          A department keeps at least one set: choose the one that takes its place. A set that nobody needs any more can
          be made inactive in Training Sets.
        </Note>
      )}
      <FailureAlert of={save} fallback="Unable to update department training sets." />
      <Button
        variant="contained"
        sx={{ alignSelf: 'start' }}
        disabled={!department_id || !training_set_ids.length || !sets.some(isUsable)}
        loading={save.isPending}
        onClick={() => save.run()}
      >
        Save department assignment
      </Button>
    </SectionCard>
  )
}

/**
 * The department here only narrows the list of people and is not sent. Changing it clears the
 * employee, so nobody who is hidden by the filter can stay chosen.
 */
export function EmployeeAssignmentForm({ state, departments, employees, sets }: Props) {
  const { employeeForm: form, setEmployeeForm: setForm } = state
  const { employee_id, training_set_id } = form
  const department_id = stillListed(form.department_id, departments)
  // Without a department everybody is offered. The ids are compared as strings, so 7 and '7'
  // match, while an employee with no department matches none. A missing name or email is left out
  // along with its dash.
  const people = useMemo(
    () =>
      (employees ?? [])
        .filter((employee) => !department_id || String(employee.department_id) === String(department_id))
        .map(({ id, name, email }) => ({ value: id, label: [name, email].filter(Boolean).join(' - ') })),
    [employees, department_id],
  )
  const assign = useAction({
    async mutationFn() {
      if (!hasItems(sets, training_set_id))
        throw new UserError('Add at least one item to the training set before assigning it.')
      return assignmentsApi.assign(Number(employee_id), Number(training_set_id))
    },
    invalidates: afterAssigning,
    isRepeatable: true,
    successText: (answer) => answer?.message || 'Training assigned.',
    // Runs after success only, so a failed attempt leaves the choices in place for another try.
    onSuccess: () => setForm(emptyAssignmentForm),
  })

  return (
    <SectionCard
      title={
        <HelpLabel
          label="Assign to employee"
          help="Manual assignments are idempotent. Repeating the same employee and training set will not duplicate it. Employees can start after the selected set has items."
        />
      }
    >
      <SelectField<number | ''>
        label="Department filter"
        options={[ALL_DEPARTMENTS, ...departments]}
        value={department_id}
        onChange={(id) => setForm({ ...form, department_id: id, employee_id: null })}
      />
      <SearchSelect
        label="Employee"
        options={people}
        value={employee_id}
        onChange={(id) => setForm({ ...form, employee_id: id })}
      />
      {department_id !== '' && !people.length && <Note severity="warning">No employees found in this department.</Note>}
      <SelectField<number | ''>
        label="Training set"
        options={sets.map(trainingSetOption)}
        value={training_set_id}
        onChange={(id) => setForm({ ...form, training_set_id: id })}
      />
      <FailureAlert of={assign} fallback="Unable to assign training." />
      <Button
        variant="contained"
        sx={{ alignSelf: 'start' }}
        disabled={!employee_id || !training_set_id || !sets.some(isUsable)}
        loading={assign.isPending}
        onClick={() => assign.run()}
      >
        Assign employee
      </Button>
    </SectionCard>
  )
}
