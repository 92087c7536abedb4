import { useState } from 'react'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { Row } from '@/core/ui/layout/Row'
import type { Employee } from '../shared/employee'
import { type AccessSwitch, accessChange, accessSwitches } from './accessSwitches'
import { useEmployeeChange } from './useEmployeeChange'

type Changes = Partial<Employee>

/** The switches move at once: changes under way lie over the record until they are saved or refused. */
export function AccessSwitchList({ employee }: { employee: Employee }) {
  const [underWay, setUnderWay] = useState<Changes[]>([])
  const shown: Employee = Object.assign({}, employee, ...underWay)
  return (
    <div>
      {accessSwitches.map((access) => (
        <AccessSwitchRow
          key={access.flag}
          access={access}
          employee={shown}
          onSent={(changes) => setUnderWay((all) => [...all, changes])}
          onSettled={(changes) => setUnderWay((all) => all.filter((other) => other !== changes))}
        />
      ))}
    </div>
  )
}

interface RowProps {
  access: AccessSwitch
  employee: Employee
  onSent: (changes: Changes) => void
  onSettled: (changes: Changes) => void
}

function AccessSwitchRow({ access, employee, onSent, onSettled }: RowProps) {
  const { flag, label, help, helpLabel = `${label} help`, disabledBy, successText, failureText } = access
  const saving = useEmployeeChange(employee, { successText, failureText, onSettled })

  function toggle(isOn: boolean) {
    const changes = accessChange(access, isOn)
    if (saving.run(changes)) onSent(changes)
  }

  return (
    <Row justify="between" sx={{ flexWrap: 'nowrap' }}>
      <SwitchField label={label} value={employee[flag]} disabled={disabledBy && employee[disabledBy]} onChange={toggle} />
      <HelpTip about={label} label={helpLabel}>
        {help}
      </HelpTip>
    </Row>
  )
}
