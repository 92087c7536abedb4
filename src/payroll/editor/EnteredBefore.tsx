/*
 * Offers the amounts of an earlier record that differ from the present one, each as a button. A
 * press hands the old value to onChange, and once the payroll holds that value again the button
 * drops out of the list. Nothing is drawn when no field differs.
 */
import Add from '@mui/icons-material/AddOutlined'
import Button from '@mui/material/Button'
import { humanizeCode } from '@/core/format'
import { toCents } from '@/core/money/cents'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { formatPayrollMoney } from '../common/payrollFormat'
import { amountOf, type PayrollRecord } from '../common/payrollRecord'
import type { FieldsProps } from './fields'

type Name = keyof PayrollRecord

/**
 * The vacation switch is tested first because its value is a boolean, and the percent is kept from
 * being formatted as money: 4 reads "Vacation 4 %".
 */
function lineOf(name: Name, value: unknown) {
  if (name === 'include_vacation_in_gross') return value ? 'Vacation in gross' : 'Vacation not in gross'
  return name === 'vacation_percent'
    ? `Vacation ${amountOf(value)} %`
    : `${humanizeCode(name)} ${formatPayrollMoney(value)}`
}

/** What this pay held earlier and does not hold now: each is entered again by a press. */
export function EnteredBefore({ payroll, onChange, before }: FieldsProps & { before: PayrollRecord }) {
  // Compared in cents, so that a difference too small to pay does not bring up a button.
  const isOther = (name: Name) => toCents(amountOf(payroll[name])) !== toCents(amountOf(before[name]))
  const names = (Object.keys(before) as Name[]).filter(isOther)
  if (!names.length) return null
  return (
    <Row>
      <Muted>Entered before:</Muted>
      {names.map((name) => (
        <Button
          key={name}
          size="small"
          variant="outlined"
          startIcon={<Add />}
          onClick={() => onChange(name, before[name] as number | boolean)}
        >
          {lineOf(name, before[name])}
        </Button>
      ))}
    </Row>
  )
}
