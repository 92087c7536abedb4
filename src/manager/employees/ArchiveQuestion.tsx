import Alert from '@mui/material/Alert'
import DialogContentText from '@mui/material/DialogContentText'
import MuiLink from '@mui/material/Link'
import { useQuery } from '@tanstack/react-query'
import { Link } from 'react-router'
import { countOf } from '@/core/format'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { type Load, Loaded } from '@/core/ui/Loaded'
import { type Employee, employeeName } from '../shared/employee'
import { allEmployeeQueries } from '../shared/employeesQuery'
import { hubPanelPath, managerViewPath } from '../shared/managerViews'
import { type ComingWorkCounts, comingWorkQuery } from './comingWork'
import { employeesApi } from './employeesApi'
import { OwnAccessWarning } from './OwnAccessWarning'
import { useIsOwnRecord } from './useEmployeeChange'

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
      {isOwnRecord && <OwnAccessWarning employee={employee} />}
      <ComingWork id={employee.id} work={work} />
    </ConfirmAction>
  )
}

/** It stays with the employee, so whoever archives them has to find it somebody else first. */
function ComingWork({ id, work }: { id: number; work: Load<ComingWorkCounts> }) {
  return (
    <Loaded query={work} what="coming visits, shifts and leave" rows={2}>
      {({ visits, shifts, leaves }) => {
        const lines = [
          [visits, 'booked visit', `${hubPanelPath('managerBookings')}&employee=${id}`, 'Reassign or cancel them'],
          [shifts, 'shift', managerViewPath('team'), 'Open Shift Management'],
          [leaves, 'leave request', managerViewPath('leaves'), 'Open Leaves'],
        ] as const
        const open = lines.filter(([count]) => count > 0)
        if (!open.length) return <DialogContentText>No visits, shifts or leave lie ahead.</DialogContentText>
        return (
          <Alert severity="warning">
            Still ahead, and not cancelled by this; no client is told:
            {open.map(([count, what, path, label]) => (
              <div key={what}>
                <strong>{countOf(count, what)}</strong>:{' '}
                <MuiLink component={Link} to={path}>
                  {label}
                </MuiLink>
              </div>
            ))}
          </Alert>
        )
      }}
    </Loaded>
  )
}
