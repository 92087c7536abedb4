/*
 * Draws a department and an employee select over one `StaffChoice` that the parent owns. No choice
 * is kept here: a pick goes out through `onChange` and shows once it comes back as `value`. The
 * employees are queried only to learn the chosen one's department when another department is
 * picked.
 */
import { useQuery } from '@tanstack/react-query'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { useTexts } from '@/core/i18n/useTexts'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { DepartmentSelect, EmployeeSelect, type StaffChoice } from '@/manager/shared/StaffFilter'
import { isChosen } from './bookingRows'

interface Props {
  value: StaffChoice
  onChange: (choice: StaffChoice) => void
  /** One employee has to be chosen. */
  required?: boolean
  includeArchived?: boolean
  disabled?: boolean
}

/** Department and employee. Unlike `StaffFilter`, another department keeps an employee who belongs to it. */
export function StaffFields({ value, onChange, required, includeArchived, disabled }: Props) {
  const { filters: texts } = useTexts(bookingsTexts)
  const employees = useQuery(employeesQuery({ includeArchived }))

  function chooseDepartment(departmentId: number | null) {
    const chosen = employees.data?.find(({ id }) => id === value.employeeId)
    // For employee 7 of department 2, picking 2 or all departments (null) keeps 7, and picking 3
    // clears it. While the list is not loaded, `chosen` is undefined, so picking a department
    // clears the employee too.
    const stays = isChosen(departmentId, chosen?.department_id)
    onChange({ departmentId, employeeId: stays ? value.employeeId : null })
  }

  return (
    <>
      <DepartmentSelect
        label={texts.department}
        emptyLabel={texts.allDepartments}
        disabled={disabled}
        value={value.departmentId}
        onChange={chooseDepartment}
      />
      <EmployeeSelect
        {...{ includeArchived, disabled }}
        label={texts.employee}
        placeholder={required ? undefined : texts.allEmployees}
        departmentId={value.departmentId}
        value={value.employeeId}
        onChange={(employeeId) => onChange({ ...value, employeeId })}
      />
    </>
  )
}
