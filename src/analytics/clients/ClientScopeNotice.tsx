/*
 * Shows a notice naming the department and employee that a selected client has narrowed the
 * figures to, with a button to clear that selection. Without either it draws nothing.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { departmentsQuery } from '@/manager/shared/departmentsQuery'
import { employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import type { ClientScope } from './clientAnalytics'

/** Keeps one employee's figures from passing for the whole business. */
export function ClientScopeNotice({
  scope: { department_id, employee_id },
  onClear,
}: {
  scope: ClientScope
  onClear: () => void
}) {
  // Each list is requested only if its ID is set, so an unscoped page causes no request from here.
  const departments = useQuery({ ...departmentsQuery, enabled: Boolean(department_id) }).data
  const employees = useQuery({ ...employeesQuery(), enabled: Boolean(employee_id) }).data
  // IDs that are not set drop out. Until a list has loaded the ID stands in for the name, as in
  // "Department: Dept #4".
  const names = [
    department_id &&
      `Department: ${departments?.find(({ id }) => id === department_id)?.name ?? `Dept #${department_id}`}`,
    employee_id && `Employee: ${employeeName(employees?.find(({ id }) => id === employee_id) ?? { id: employee_id })}`,
  ].filter(Boolean)
  if (!names.length) return null
  return (
    <Alert
      severity="info"
      action={
        <Button color="inherit" size="small" onClick={onClear}>
          Clear selection
        </Button>
      }
    >
      {`Narrowed by the selected client. ${names.join(' • ')}`}
    </Alert>
  )
}
