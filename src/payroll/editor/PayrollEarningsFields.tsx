/*
 * Draws the hours, the rate and the amounts that a manager can enter for one payroll. The upper
 * grid is read-only but for the hourly rate; the lower one is built from a list of field specs,
 * and each input there reports its edits through the shared onChange under the name in its spec.
 * No amounts are computed here: gross pay and hours come from the record.
 */
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { formatPayrollMoney } from '../common/payrollFormat'
import { amountOf, isVacationInGross } from '../common/payrollRecord'
import { AmountField, type AmountFieldSpec, type FieldsProps, ReadOnlyField } from './fields'

/**
 * Same field name as VACATION_ACCRUED. The name is also the React key, so turning the vacation
 * switch changes the label and hint while the input keeps its state.
 */
const VACATION_PAID: AmountFieldSpec = {
  name: 'vacation_pay',
  label: 'Vacation Pay ($)',
  hint: 'Paid out this period.',
}
const VACATION_ACCRUED: AmountFieldSpec = {
  name: 'vacation_pay',
  label: 'Vacation Pay (accrued — not paid this period) ($)',
  hint: 'Accrued this period; not included in net pay.',
}

/**
 * The order here is the order on screen. Names must be unique, since they serve as React keys, and
 * vacation_pay is left out because it is put in front at drawing time. The deductions card repeats
 * retirement_amount and deduction as read-only, so this list is where those two are edited.
 * isRecurring adds the note that the amount comes from the employee's profile.
 */
const OVERRIDES: AmountFieldSpec[] = [
  { name: 'commission', label: 'Commission ($)' },
  { name: 'bonus', label: 'Bonus ($)' },
  { name: 'tip', label: 'Tip / Gratuity ($)' },
  { name: 'parental_insurance', label: 'Parental Insurance ($)' },
  { name: 'travel_allowance', label: 'Travel Allowance ($)' },
  { name: 'parental_top_up', label: 'Parental Leave Top-up ($)' },
  { name: 'family_bonus', label: 'Family Bonus ($)' },
  { name: 'tax_credit', label: 'Tax Credit ($)' },
  { name: 'medical_insurance', label: 'Medical Insurance ($)', isRecurring: true },
  { name: 'dental_insurance', label: 'Dental Insurance ($)', isRecurring: true },
  { name: 'life_insurance', label: 'Life Insurance ($)', isRecurring: true },
  { name: 'retirement_amount', label: 'Retirement (employee) ($)', isRecurring: true },
  { name: 'deduction', label: 'Other Deduction ($)', isRecurring: true },
  { name: 'shift_premium', label: 'Shift Premium ($)', hint: 'Taxable extra pay for night/evening/weekend work.' },
  {
    name: 'union_dues',
    label: 'Union Dues ($)',
    hint: 'Employee-paid union dues. Reduces net; goes to T4 Box 44.',
    isRecurring: true,
  },
  {
    name: 'garnishment',
    label: 'Garnishment ($)',
    hint: 'Flat legal deduction (e.g., child support). No remittance automation.',
    isRecurring: true,
  },
  {
    name: 'non_taxable_reimbursement',
    label: 'Non-taxable Reimbursement ($)',
    hint: 'Repay expenses without taxing them. Added to net pay only.',
  },
]

/** Hours that are paid at another rate than the one shown. */
const PREMIUM_HOURS = [
  ['overtime', 'Overtime'],
  ['holiday', 'Holiday'],
] as const

/**
 * Overtime and holiday each serve as a stem: 'overtime' reads overtime_hours for the value and
 * overtime_pay for the hint, and the field is left out unless the hours are above 0. The
 * employee's name falls through on an empty string too, not just on a missing one.
 */
export function PayrollEarningsFields({ payroll, onChange }: FieldsProps) {
  // Exactly one of the two vacation specs heads the list. Which one depends on
  // include_vacation_in_gross, whose switch sits in the deductions card.
  const overrides = [isVacationInGross(payroll) ? VACATION_PAID : VACATION_ACCRUED, ...OVERRIDES]
  return (
    <>
      <AutoGrid min={170}>
        <ReadOnlyField label="Employee Name" value={payroll.employee_name || payroll.name || ''} />
        <ReadOnlyField label="Hours Worked" value={payroll.hours_worked} hint="Calculated from approved shifts" />
        {PREMIUM_HOURS.map(
          ([kind, name]) =>
            amountOf(payroll[`${kind}_hours`]) > 0 && (
              <ReadOnlyField
                key={kind}
                label={`${name} Hours`}
                value={payroll[`${kind}_hours`]}
                hint={`${name} pay: ${formatPayrollMoney(payroll[`${kind}_pay`])}`}
              />
            ),
        )}
        <ReadOnlyField label="Parental Leave Hours" value={payroll.parental_leave_hours} />
        <AmountField name="rate" label="Hourly Rate" value={payroll.rate} onChange={onChange} />
        <ReadOnlyField label="Gross Pay" value={formatPayrollMoney(payroll.gross_pay)} />
      </AutoGrid>
      <AutoGrid min={280} keepEmpty>
        {overrides.map((field) => (
          <AmountField key={field.name} {...field} value={payroll[field.name]} onChange={onChange} />
        ))}
      </AutoGrid>
    </>
  )
}
