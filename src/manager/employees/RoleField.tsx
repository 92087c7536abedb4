/*
 * Lets a manager change an employee's role, with a question first when they would give up their
 * own. The field keeps no state: it shows the role of the employee it is given.
 */
import { employeeAccessTexts } from '@/core/i18n/resources/en/manager.employeeAccess'
import { useTexts } from '@/core/i18n/useTexts'
import { ask } from '@/core/ui/ask'
import { SelectField } from '@/core/ui/form/SelectField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { Row } from '@/core/ui/layout/Row'
import { teamMemberRoleOptions } from '../common/teamMemberRules'
import type { Employee } from '../shared/employee'
import { useEmployeeChange, useIsOwnRecord } from './useEmployeeChange'

export function RoleField({ employee }: { employee: Employee }) {
  const { role: texts, roles, ownAccount, leaving } = useTexts(employeeAccessTexts)
  const change = useEmployeeChange(employee, { failureText: texts.failed })
  const isOwnRecord = useIsOwnRecord(employee)

  // The conditions run from left to right, and ask opens only if the first two fail. Another
  // person's role, or "manager" on one's own record, is saved at once; "recruiter" on one's own
  // record has to be confirmed.
  async function choose(role: string) {
    const isWanted =
      !isOwnRecord ||
      role === 'manager' ||
      (await ask({
        ...leaving,
        text: `${ownAccount} ${leaving.text}`,
        isDangerous: true,
      }))
    if (isWanted) change.run({ role })
  }

  // While a change is being saved the field is read-only, so no second role can be chosen before
  // the first is answered.
  return (
    <Row sx={{ flexWrap: 'nowrap' }}>
      <SelectField
        fullWidth
        label={texts.label}
        options={teamMemberRoleOptions.map(({ value }) => ({ value, label: roles[value] }))}
        value={employee.is_manager ? 'manager' : 'recruiter'}
        onChange={choose}
        slotProps={{ select: { readOnly: change.isPending } }}
      />
      <HelpTip about={texts.label} label={texts.helpLabel}>
        {texts.help}
      </HelpTip>
    </Row>
  )
}
