import type { SearchOption } from '@/core/ui/form/SearchSelect'
import { type Employee, employeeName } from '@/manager/shared/employee'

/** For a screen that has loaded its own list of employees. */
export const employeeOptions = (employees: readonly Employee[] = []): SearchOption<number>[] =>
  employees.map((employee) => ({ value: employee.id, label: employeeName(employee), detail: employee.email }))
