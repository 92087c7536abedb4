import Button from '@mui/material/Button'
import { useState } from 'react'
import { Link } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { SelectField } from '@/core/ui/form/SelectField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { Row } from '@/core/ui/layout/Row'
import { teamMemberRoleOptions } from '../common/teamMemberRules'
import { type Employee, employeeName, isArchived } from '../shared/employee'
import { allEmployeeQueries } from '../shared/employeesQuery'
import { AccessSwitchList } from './AccessSwitchList'
import { roleHelp } from './accessSwitches'
import { employeesApi } from './employeesApi'
import { useEmployeeChange } from './useEmployeeChange'

/** What a manager can do with one employee. */
export function EmployeeControls({ employee }: { employee: Employee }) {
  const [isArchiving, setIsArchiving] = useState(false)
  const roleChange = useEmployeeChange(employee, { failureText: 'Failed to update role.' })
  const restoring = useEmployeeChange(employee, { successText: 'Employee restored.', failureText: 'Restore failed.' })
  const passwordReset = useAction({
    mutationFn: employeesApi.resetPassword,
    successText: 'Temporary password sent.',
    failureText: 'Failed to reset password.',
  })

  return (
    <>
      <Row sx={{ flexWrap: 'nowrap' }}>
        <SelectField
          fullWidth
          label="Role"
          options={teamMemberRoleOptions}
          value={employee.is_manager ? 'manager' : 'recruiter'}
          onChange={(role) => roleChange.run({ role })}
          slotProps={{ select: { readOnly: roleChange.isPending } }}
        />
        <HelpTip about="Role" label="Role help">
          {roleHelp}
        </HelpTip>
      </Row>
      <AccessSwitchList employee={employee} />
      <Row sx={{ '& > *': { flex: { xs: '1 1 100%', lg: 'none' } } }}>
        <Button
          variant="outlined"
          size="small"
          loading={passwordReset.isPending}
          onClick={() => passwordReset.run(employee.id)}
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
      {isArchiving && (
        <ConfirmAction
          title="Are you sure you want to archive this employee?"
          confirmLabel="Archive"
          isDangerous
          action={{
            mutationFn: () => employeesApi.archive(employee.id),
            invalidates: [allEmployeeQueries],
            successText: 'Employee archived.',
          }}
          failureText="Archive failed."
          onClose={() => setIsArchiving(false)}
        >
          {employeeName(employee)}
        </ConfirmAction>
      )}
    </>
  )
}
