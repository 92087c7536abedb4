/*
 * Lists the access switches of one employee and saves each flip on its own. The list merges the
 * changes under way into one record and gives it to every row, so rows that depend on each other
 * agree before the server has answered.
 */
import { employeeAccessTexts } from '@/core/i18n/resources/en/manager.employeeAccess'
import { useTexts } from '@/core/i18n/useTexts'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { Row } from '@/core/ui/layout/Row'
import type { Employee } from '../shared/employee'
import { type AccessSwitch, accessChange, accessSwitches } from './accessSwitches'
import { useChangesUnderWay, useEmployeeChange } from './useEmployeeChange'

/** The switches move at once: changes under way lie over the record until they are saved or refused. */
export function AccessSwitchList({ employee }: { employee: Employee }) {
  // Later changes win over earlier ones on the same flag. The empty first object keeps the
  // employee passed in from being altered.
  const shown: Employee = Object.assign({}, employee, ...useChangesUnderWay(employee))
  return (
    <div>
      {accessSwitches.map((access) => (
        <AccessSwitchRow key={access.flag} access={access} employee={shown} />
      ))}
    </div>
  )
}

function AccessSwitchRow({ access, employee }: { access: AccessSwitch; employee: Employee }) {
  const { switches, included } = useTexts(employeeAccessTexts)
  const { flag, disabledBy } = access
  const { label, helpLabel, help, ...outcomes } = switches[flag]
  const saving = useEmployeeChange(employee, outcomes)
  // Once the flag named by disabledBy is on, this switch is locked and says that it is included;
  // its value still comes from its own flag.
  const isIncluded = Boolean(disabledBy && employee[disabledBy])
  return (
    <Row justify="between" sx={{ flexWrap: 'nowrap' }}>
      <SwitchField
        label={label}
        value={employee[flag]}
        disabled={isIncluded}
        helperText={isIncluded && included}
        onChange={(isOn) => saving.run(accessChange(access, isOn))}
      />
      <HelpTip about={label} label={helpLabel}>
        {help}
      </HelpTip>
    </Row>
  )
}
