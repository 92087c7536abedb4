import Button from '@mui/material/Button'
import { useState } from 'react'
import { Link } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { Row } from '@/core/ui/layout/Row'
import { type Employee, isArchived } from '../shared/employee'
import { AccessSwitchList } from './AccessSwitchList'
import { ArchiveQuestion } from './ArchiveQuestion'
import { employeesApi } from './employeesApi'
import { RoleField } from './RoleField'
import { useEmployeeChange } from './useEmployeeChange'

/** What a manager can do with one employee. */
export function EmployeeControls({ employee }: { employee: Employee }) {
  const [isArchiving, setIsArchiving] = useState(false)
  const restoring = useEmployeeChange(employee, {
    successText: 'Employee restored. Any bookable hours of theirs are open to clients again.',
    failureText: 'Restore failed.',
  })
  const passwordReset = useAction({
    mutationFn: employeesApi.resetPassword,
    successText: 'Temporary password sent.',
    failureText: 'Failed to reset password.',
  })

  return (
    <>
      <RoleField employee={employee} />
      <AccessSwitchList employee={employee} />
      <Row sx={{ '& > *': { flex: { xs: '1 1 100%', lg: 'none' } } }}>
        <Button
          variant="outlined"
          size="small"
          loading={passwordReset.isPending}
          onClick={firstClickOnly(() => passwordReset.run(employee.id))}
        >
          Reset Password
        </Button>
        <Button
          variant="outlined"
          size="small"
          color="warning"
          disabled={isArchived(employee)}
          onClick={() => setIsArchiving(true)}
        >
          Archive
        </Button>
        {isArchived(employee) && (
          <Button
            variant="outlined"
            size="small"
            loading={restoring.isPending}
            onClick={() => restoring.run({ status: 'active' })}
          >
            Restore
          </Button>
        )}
        <Button variant="outlined" size="small" component={Link} to={`/recruiter-stats/${employee.id}`}>
          View Stats
        </Button>
      </Row>
      {isArchiving && <ArchiveQuestion employee={employee} onClose={() => setIsArchiving(false)} />}
    </>
  )
}
