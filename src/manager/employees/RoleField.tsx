import { ask } from '@/core/ui/ask'
import { SelectField } from '@/core/ui/form/SelectField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { Row } from '@/core/ui/layout/Row'
import { teamMemberRoleOptions } from '../common/teamMemberRules'
import type { Employee } from '../shared/employee'
import { roleHelp } from './accessSwitches'
import { OWN_ACCESS, useEmployeeChange, useIsOwnRecord } from './useEmployeeChange'

export function RoleField({ employee }: { employee: Employee }) {
  const change = useEmployeeChange(employee, { failureText: 'Failed to update role.' })
  const isOwnRecord = useIsOwnRecord(employee)

  async function choose(role: string) {
    const isWanted =
      !isOwnRecord ||
      role === 'manager' ||
      (await ask({
        title: 'Give up your own access as a manager?',
        text: `${OWN_ACCESS} To take visits and shifts yourself you need not change it: managers can be booked and scheduled too.`,
        confirmLabel: 'Become an employee',
        isDangerous: true,
      }))
    if (isWanted) change.run({ role })
  }

  return (
    <Row sx={{ flexWrap: 'nowrap' }}>
      <SelectField
        fullWidth
        label="Role"
        options={teamMemberRoleOptions}
        value={employee.is_manager ? 'manager' : 'recruiter'}
        onChange={choose}
        slotProps={{ select: { readOnly: change.isPending } }}
      />
      <HelpTip about="Role" label="Role help">
        {roleHelp}
      </HelpTip>
    </Row>
  )
}
