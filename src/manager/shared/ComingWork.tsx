import Alert from '@mui/material/Alert'
import DialogContentText from '@mui/material/DialogContentText'
import MuiLink from '@mui/material/Link'
import { Link } from 'react-router'
import { countOf } from '@/core/format'
import { type Load, Loaded } from '@/core/ui/Loaded'
import type { ComingWorkCounts } from './comingWorkQuery'
import { hubPanelPath, managerViewPath } from './managerViews'

/** It stays with the employee, so whoever archives or deletes them has to find it somebody else first. */
export function ComingWork({ id, work }: { id: number; work: Load<ComingWorkCounts> }) {
  return (
    <Loaded query={work} what="coming visits, interviews, shifts and leave" rows={2}>
      {({ visits, interviews, shifts, approvedLeave, leaveRequests }) => {
        const leavesPath = `${managerViewPath('leaves')}?employee_id=${id}`
        const lines = [
          [visits, 'booked visit', `${hubPanelPath('managerBookings')}&employee=${id}`, 'Reassign or cancel them'],
          [interviews, 'interview', '/manager/candidates-management', 'Open the interviews'],
          [shifts, 'shift', `${managerViewPath('team')}?recruiter=${id}`, 'Open Shift Management'],
          [approvedLeave, 'approved leave', `${leavesPath}&status=approved`, 'Open Leaves'],
          [leaveRequests, 'leave request', leavesPath, 'Open Leaves'],
        ] as const
        const open = lines.filter(([count]) => count > 0)
        if (!open.length)
          return <DialogContentText>No visits, interviews, shifts or leave lie ahead.</DialogContentText>
        return (
          <Alert severity="warning">
            Still ahead, and not cancelled by this; nobody is told:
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
