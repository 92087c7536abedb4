import type { Employee } from '@/manager/shared/employee'
import { employeeName } from '@/manager/shared/employee'
import type { EmployeesById } from '../filters/useTimeFilters'
import type { TimeEntry, TimeEntryEmployee } from '../shared/timeEntry'

/** Somebody as the tables of time tracking show them. */
export type ShownEmployee = Pick<Partial<Employee>, 'id' | 'email' | 'profile_image_url'> & { name: string }

export const pictureOf = (record?: Pick<TimeEntryEmployee, 'profile_image_url' | 'avatar'> | null) =>
  record?.profile_image_url || record?.avatar || undefined

/** Whose entry it is: from its own record, else the page's list, else its flat copies of the name. */
export function employeeOfEntry(entry: TimeEntry, employees: EmployeesById): ShownEmployee {
  const record: TimeEntryEmployee | undefined = entry.recruiter ?? employees.get(entry.recruiter_id)
  const id = entry.recruiter_id ?? record?.id
  const first_name = record?.first_name || entry.first_name
  const last_name = record?.last_name || entry.last_name
  const email = record?.email || entry.email || undefined
  const name = record?.name || employeeName({ ...record, first_name, last_name, email }, id ? `#${id}` : '')
  return { id, name, email, profile_image_url: pictureOf(record) }
}

/** "Maya Chen, 2026-05-06" */
export const entryName = (entry: TimeEntry, employees: EmployeesById) =>
  `${employeeOfEntry(entry, employees).name}, ${entry.date_label || entry.date}`
