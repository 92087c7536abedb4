import Stack from '@mui/material/Stack'
import { useMemo, useState } from 'react'
import { countOf } from '@/core/format'
import { MultiSelect } from '@/core/ui/form/SearchSelect'
import { SelectField } from '@/core/ui/form/SelectField'

export interface Audience {
  department_ids: number[]
  employee_ids: number[]
}

interface Department {
  id: number
  name?: string
}

interface Employee extends Department {
  email?: string
  department_id?: number | null
}

/** Whom an audience can be chosen from. */
export interface AudienceChoices {
  departments?: { id: number; name: string }[]
  employees?: Employee[]
}

const UNASSIGNED = '__unassigned'
const NONE: never[] = []

const DEFAULT_TEXTS = {
  departments: 'Departments',
  noDepartments: 'No departments',
  filter: 'Filter employees by department',
  allEmployees: 'All employees',
  unassigned: 'Unassigned',
  employees: 'Employees',
  noEmployees: 'No employees',
}

interface Props extends AudienceChoices {
  value: Audience
  /** Gets the one list that has changed. */
  onChange: (change: Partial<Audience>) => void
  /** The record being edited. It names those of its audience who are no longer among the choices, having left. */
  saved?: { departments?: Department[]; employees?: Employee[] }
  texts?: Partial<typeof DEFAULT_TEXTS> & {
    /** Said under a field that has nothing to offer. */
    noDepartmentsFound?: string
    noEmployeesFound?: string
  }
}

export const hasAudience = ({ department_ids, employee_ids }: Audience) =>
  department_ids.length + employee_ids.length > 0

/** The offered records, then the chosen ones that are not among them: whoever is chosen can be seen and taken out. */
function withHiddenChosen<Member extends Department>(offered: Member[], chosenIds: number[], known: Member[]) {
  const listed = new Set(offered.map(({ id }) => String(id)))
  const hidden = chosenIds
    .map(String)
    .filter((id) => !listed.has(id))
    .flatMap((id) => known.find((member) => String(member.id) === id) ?? [])
  return [...offered, ...hidden]
}

/** The ids as the options spell them: one answer may send as text what another sends as a number. */
const amongOptions = (ids: number[], options: { value: number }[]) =>
  ids.map((id) => options.find(({ value }) => String(value) === String(id))?.value ?? id)

/** Whole departments, single employees, or both. */
export function AudiencePicker({ departments = NONE, employees = NONE, value, onChange, saved, texts: own }: Props) {
  const texts = { ...DEFAULT_TEXTS, ...own }
  const [filter, setFilter] = useState('')
  const { department_ids, employee_ids } = value

  const teams = useMemo(() => {
    const offered = withHiddenChosen<Department>(departments, department_ids, saved?.departments ?? [])
    return offered.map(({ id, name }) => ({ value: id, label: name || `#${id}` }))
  }, [departments, department_ids, saved?.departments])

  const people = useMemo(() => {
    const passing = employees.filter(({ department_id }) => !filter || String(department_id || UNASSIGNED) === filter)
    const offered = withHiddenChosen(passing, employee_ids, [...employees, ...(saved?.employees ?? [])])
    const departmentNames = new Map(departments.map(({ id, name }) => [String(id), name]))
    return offered.map(({ id, name, email, department_id }) => ({
      value: id,
      label: name || email || `#${id}`,
      detail: [email, departmentNames.get(String(department_id)) ?? 'Unassigned'].filter(Boolean).join(' · '),
    }))
  }, [departments, employees, filter, employee_ids, saved?.employees])

  const noDepartments = (!departments.length && texts.noDepartmentsFound) || texts.noDepartments
  const noEmployees = (!people.length && texts.noEmployeesFound) || texts.noEmployees

  return (
    <Stack spacing={2}>
      <MultiSelect
        label={texts.departments}
        helperText={department_ids.length ? countOf(department_ids.length, 'department') : noDepartments}
        options={teams}
        value={amongOptions(department_ids, teams)}
        onChange={(ids) => onChange({ department_ids: ids })}
      />
      <SelectField
        label={texts.filter}
        value={filter}
        onChange={setFilter}
        options={[
          { value: '', label: texts.allEmployees },
          { value: UNASSIGNED, label: texts.unassigned },
          ...departments.map(({ id, name }) => ({ value: String(id), label: name })),
        ]}
      />
      <MultiSelect
        label={texts.employees}
        helperText={employee_ids.length ? countOf(employee_ids.length, 'employee') : noEmployees}
        options={people}
        value={amongOptions(employee_ids, people)}
        onChange={(ids) => onChange({ employee_ids: ids })}
      />
    </Stack>
  )
}
