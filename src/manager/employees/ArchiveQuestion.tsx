import DialogContentText from '@mui/material/DialogContentText'
import { useQuery } from '@tanstack/react-query'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { ComingWork } from '../shared/ComingWork'
import { comingWorkQuery } from '../shared/comingWorkQuery'
import { type Employee, employeeName } from '../shared/employee'
import { allEmployeeQueries } from '../shared/employeesQuery'
import { employeesApi } from './employeesApi'
import { OWN_ACCESS, useIsOwnRecord } from './useEmployeeChange'

interface Props {
  employee: Employee
  onClose: () => void
}

export function ArchiveQuestion({ employee, onClose }: Props) {
  const isOwnRecord = useIsOwnRecord(employee)
  const work = useQuery(comingWorkQuery(employee.id))
  return (
    <ConfirmAction
      title="Are you sure you want to archive this employee?"
      confirmLabel="Archive"
      isDangerous
      confirmDisabled={work.isLoading}
      action={{
        mutationFn: () => employeesApi.archive(employee.id),
        invalidates: [allEmployeeQueries],
        successText: 'Employee archived.',
      }}
      failureText="Archive failed."
      onClose={onClose}
    >
      <DialogContentText>
        <strong>{employeeName(employee)}</strong> can then no longer sign in, not even to see payslips.
      </DialogContentText>
      {isOwnRecord && <DialogContentText>{OWN_ACCESS}</DialogContentText>}
      <ComingWork id={employee.id} work={work} />
    </ConfirmAction>
  )
}
