/*
 * Puts everything that changes one employee in one place: role, access switches, password reset,
 * archiving and restoring, with a link to the statistics. Role and switches bring their own
 * requests, while password reset and restoring are run from here. Archiving goes through a
 * separate question, which sends its own request, so this component only remembers whether that
 * question is open.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { Link } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { employeeAccessTexts } from '@/core/i18n/resources/en/manager.employeeAccess'
import { useTexts } from '@/core/i18n/useTexts'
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
  const texts = useTexts(employeeAccessTexts)
  // The button's label is taken out and the rest spread into the action's options, here and for
  // the password. A key added to either group of texts would therefore become an option as well.
  const { button: restore, ...restored } = texts.restoring
  const { button: resetPassword, ...passwordSent } = texts.password
  // ArchiveQuestion is mounted only while this is true, so each opening starts afresh, without the
  // failure of an earlier try.
  const [isArchiving, setIsArchiving] = useState(false)
  const restoring = useEmployeeChange(employee, restored)
  // The function is passed on detached from employeesApi and gets the id from run, so it must work
  // without its object.
  const passwordReset = useAction({ mutationFn: employeesApi.resetPassword, ...passwordSent })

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
          {resetPassword}
        </Button>
        <Button
          variant="outlined"
          size="small"
          color="warning"
          disabled={isArchived(employee)}
          onClick={() => setIsArchiving(true)}
        >
          {texts.archiving.button}
        </Button>
        {isArchived(employee) && (
          <Button
            variant="outlined"
            size="small"
            loading={restoring.isPending}
            onClick={() => restoring.run({ status: 'active' })}
          >
            {restore}
          </Button>
        )}
        <Button variant="outlined" size="small" component={Link} to={`/recruiter-stats/${employee.id}`}>
          {texts.stats}
        </Button>
      </Row>
      {isArchiving && <ArchiveQuestion employee={employee} onClose={() => setIsArchiving(false)} />}
    </>
  )
}
