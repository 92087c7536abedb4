/*
 * Shows one employee's details, leave balances and ledger in a drawer, to read and not to change.
 * A single balances query feeds both the tiles and the ledger, so Refresh renews both at once. The
 * two split its states: on an error the tiles show the alert with a retry, and the ledger
 * disappears. The departments query serves one fact, the department's name.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { useQuery } from '@tanstack/react-query'
import { NO_VALUE } from '@/core/format'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { Fact, Facts } from '@/core/ui/Facts'
import { Section } from '@/core/ui/layout/SectionCard'
import { departmentsQuery } from '@/manager/shared/departmentsQuery'
import { type Employee, employeeName } from '@/manager/shared/employee'
import { employeeLeaveBalancesQuery } from '../shared/leaveBalancesApi'
import { BalanceLedger } from './BalanceLedger'
import { BalanceTiles } from './BalanceTiles'

interface Props {
  /**
   * Either name wins over the lookup by department_id; an empty string counts as missing, since
   * the fact below falls through with ||.
   */
  employee: Employee & { department_name?: string | null; department?: string | null }
  onClose: () => void
}

export function EmployeeLeaveDetailsDrawer({ employee, onClose }: Props) {
  const balances = useQuery(employeeLeaveBalancesQuery(employee.id))
  // Undefined while the departments load or when no id matches; the fact then reads "Unassigned",
  // unless the employee already carries a department name.
  const department = useQuery(departmentsQuery).data?.find(({ id }) => id === employee.department_id)
  return (
    <DetailDrawer
      title="Employee leave details"
      subtitle={employeeName(employee)}
      closeLabel="Close employee leave details"
      onClose={onClose}
    >
      <Alert role="note" severity="info">
        Use this drawer to view the selected employee's leave balances and recent ledger activity even when they do not
        have a visible request row in the current filter.
      </Alert>
      <Facts>
        <Fact label="Name:">{employeeName(employee)}</Fact>
        <Fact label="Email:">{employee.email || NO_VALUE}</Fact>
        <Fact label="Department:">
          {employee.department_name || employee.department || department?.name || 'Unassigned'}
        </Fact>
        <Fact label="Employee ID:">{employee.id}</Fact>
      </Facts>
      <Divider />
      <Section
        title="Leave balances"
        description="Current ledger-backed balance view. Payroll formulas remain separate."
        actions={
          <Button disabled={balances.isFetching} onClick={() => void balances.refetch()}>
            Refresh
          </Button>
        }
      >
        <BalanceTiles balances={balances} min={140} showsDays />
      </Section>
      <Divider />
      <BalanceLedger
        balances={balances}
        emptyText="No recent leave ledger activity."
        collapsedText="Ledger activity is collapsed by default to keep this drawer focused. Open it when you need audit detail."
      />
    </DetailDrawer>
  )
}
