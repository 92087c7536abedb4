import Stack from '@mui/material/Stack'
import { useMemo, useState } from 'react'
import { countOf } from '@/core/format'
import { MultiSelect } from '@/core/ui/form/SearchSelect'
import { SelectField } from '@/core/ui/form/SelectField'

export interface Audience {
  department_ids: number[]
  employee_ids: number[]
}

/** Whom an audience can be chosen from. */
export interface AudienceChoices {
  departments?: { id: number; name: string }[]
  employees?: { id: number; name?: string; email?: string; department_id?: number | null }[]
}

const UNASSIGNED = '__unassigned'
const NO_DEPARTMENTS: never[] = []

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
  texts?: Partial<typeof DEFAULT_TEXTS> & {
    /** Said under a field that has nothing to offer. */
    noDepartmentsFound?: string
    noEmployeesFound?: string
  }
}

export const hasAudience = ({ department_ids, employee_ids }: Audience) =>
  department_ids.length + employee_ids.length > 0

/** Whole departments, single employees, or both. */
export function AudiencePicker({ departments = NO_DEPARTMENTS, employees, value, onChange, texts: own }: Props) {
  const texts = { ...DEFAULT_TEXTS, ...own }
  const [filter, setFilter] = useState('')
  const { department_ids, employee_ids } = value
  const people = useMemo(() => {
    const all = employees ?? []
    const passes = ({ department_id }: (typeof all)[number]) =>
      !filter || String(department_id || UNASSIGNED) === filter
    // Whoever is chosen stays in the list, so that they can always be taken out again.
    const offered = [...all.filter(passes), ...all.filter((one) => !passes(one) && employee_ids.includes(one.id))]
    const departmentNames = new Map(departments.map(({ id, name }) => [String(id), name]))
    return offered.map(({ id, name, email, department_id }) => ({
      value: id,
      label: name || email || `#${id}`,
      detail: [email, departmentNames.get(String(department_id)) ?? 'Unassigned'].filter(Boolean).join(' · '),
    }))
  }, [departments, employees, filter, employee_ids])
  const noDepartments = (!departments.length && texts.noDepartmentsFound) || texts.noDepartments
  const noEmployees = (!people.length && texts.noEmployeesFound) || texts.noEmployees

  return (
    <Stack spacing={2}>
      <MultiSelect
        label={texts.departments}
        helperText={department_ids.length ? countOf(department_ids.length, 'department') : noDepartments}
        options={departments.map(({ id, name }) => ({ value: id, label: name }))}
        value={department_ids}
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
        value={employee_ids}
        onChange={(ids) => onChange({ employee_ids: ids })}
      />
    </Stack>
  )
}
