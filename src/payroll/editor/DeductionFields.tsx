/*
 * Draws the deductions of one payroll for the region chosen in the editor. The region picks its
 * rows from two tables, one of levies and one of savings plans, and the names in those tables are
 * the record fields that get read. Edits leave through onChange from just two places, the vacation
 * switch and the vacation percent; the other figures are read-only here. For the us region, a
 * record that carries federal taxable wages also gets a section of 401(k) figures.
 */
import Alert from '@mui/material/Alert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Section } from '@/core/ui/layout/SectionCard'
import { formatPayrollMoney, formatRatePercent, LEVY_LABELS } from '../common/payrollFormat'
import { amountOf, isVacationInGross, type Levy, type NumberKey, type PayrollRecord } from '../common/payrollRecord'
import type { PayrollRegion } from '../shared/payrollRegions'
import { AmountField, type FieldsProps, ReadOnlyField } from './fields'

/**
 * Each levy is a stem for two record fields and a key of LEVY_LABELS: 'qpp' reads qpp_percent and
 * qpp_amount. A new levy therefore needs both fields and a label. An empty list leaves out the
 * whole levy grid.
 */
const LEVIES: Record<PayrollRegion, Levy[]> = {
  qc: ['federal_tax', 'qpp', 'ei', 'rqap'],
  ca: ['federal_tax', 'provincial_tax', 'cpp', 'ei'],
  us: ['federal_tax', 'state_tax', 'fica', 'medicare'],
  other: [],
}

/**
 * NumberKey keeps the names to fields that a read-only field can show as they are.
 */
type Labeled = [name: NumberKey, label: string][]
const RRSP: Labeled = [
  ['rrsp', 'RRSP Amount ($)'],
  ['rrsp_employer', 'Employer RRSP Match ($)'],
]
/**
 * The Record type makes a new region fail to compile until it has an entry here. ca and qc share
 * one array, so a change to RRSP shows in both.
 */
const SAVINGS: Record<PayrollRegion, Labeled> = {
  ca: RRSP,
  qc: RRSP,
  us: [
    ['retirement', '401(k) Amount ($)'],
    ['retirement_employer', 'Employer 401(k) Match ($)'],
  ],
  other: [],
}
/**
 * A base that the record lacks is shown as the gross pay: with gross_pay 2000 and no
 * taxable_wages_ss, the SS line reads 2000.
 */
const WAGE_BASES: Labeled = [
  ['taxable_wages_federal', 'Federal taxable wages (Box 1 base)'],
  ['taxable_wages_ss', 'SS wages (Box 3 base)'],
  ['taxable_wages_medicare', 'Medicare wages (Box 5 base)'],
]

const EDITED_ABOVE = 'Edited above in Payroll Overrides'

/**
 * The region is a prop of its own because the caller passes the region of the current choice,
 * which is not read from the payroll record.
 */
export function DeductionFields({ payroll, region, onChange }: FieldsProps & { region: PayrollRegion }) {
  return (
    <>
      {LEVIES[region].length > 0 && (
        <AutoGrid min={200}>
          {LEVIES[region].map((levy) => (
            <AutoGrid key={levy} min={200} sx={{ gridTemplateColumns: '1fr' }}>
              <ReadOnlyField label={`${LEVY_LABELS[levy]} (%)`} value={formatRatePercent(payroll[`${levy}_percent`])} />
              <ReadOnlyField
                label={`${LEVY_LABELS[levy]} Amount ($)`}
                value={formatPayrollMoney(payroll[`${levy}_amount`])}
              />
            </AutoGrid>
          ))}
        </AutoGrid>
      )}
      {region !== 'us' && (
        <SwitchField
          label="Include Vacation in Gross?"
          value={isVacationInGross(payroll)}
          onChange={(isOn) => onChange('include_vacation_in_gross', isOn)}
        />
      )}
      <AutoGrid min={180}>
        <AmountField name="vacation_percent" label="Vacation %" value={payroll.vacation_percent} onChange={onChange} />
        <ReadOnlyField
          label="Retirement Contribution ($)"
          value={amountOf(payroll.retirement_amount)}
          hint={EDITED_ABOVE}
        />
        {SAVINGS[region].map(([name, label]) => (
          <ReadOnlyField key={name} label={label} value={payroll[name]} />
        ))}
        <ReadOnlyField label="Other Deduction ($)" value={amountOf(payroll.deduction)} hint={EDITED_ABOVE} />
      </AutoGrid>
      {region === 'us' && payroll.taxable_wages_federal !== undefined && <RetirementFigures payroll={payroll} />}
    </>
  )
}

/**
 * Drawn when taxable_wages_federal is anything but undefined, so a null there still opens the
 * section and falls back to gross pay.
 */
function RetirementFigures({ payroll }: { payroll: PayrollRecord }) {
  // The warning on the record itself wins; the one inside deductions_json is used when that is
  // null or undefined. With neither, no alert is drawn.
  const cap = payroll.retirement_cap_warning ?? payroll.deductions_json?.retirement_cap_warning
  return (
    <Section
      title="401(k) (enterprise, read-only)"
      description="Calculated automatically from plan + employee election."
    >
      {cap && (
        <Alert severity="warning">
          401(k) capped this period. The employee reached the annual limit; contributions resume next year. Desired:{' '}
          {formatPayrollMoney(cap.desired)} • Applied: {formatPayrollMoney(cap.applied)} • Remaining cap:{' '}
          {formatPayrollMoney(cap.remaining_cap)}
        </Alert>
      )}
      <AutoGrid min={230} keepEmpty>
        <ReadOnlyField label="Employee deferral applied ($)" value={payroll.us_401k_employee_applied} />
        <ReadOnlyField label="Employer match ($)" value={payroll.us_401k_employer_applied} />
        {WAGE_BASES.map(([name, label]) => (
          <ReadOnlyField key={name} label={label} value={payroll[name] ?? payroll.gross_pay} />
        ))}
      </AutoGrid>
    </Section>
  )
}
