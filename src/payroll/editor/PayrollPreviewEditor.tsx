/*
 * Lays out the whole editor for one calculated payroll, from the entry fields through the checks
 * to finalizing, accounting and payment. Edits go to the run, which is handed in from outside, and
 * come back as new state and payroll props. With automatic recalculation off, a button asks for
 * the new figures instead. The component keeps no state of its own.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { formatDate } from '@/core/dates/formatDate'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type CompanyProfile, companyProfileQuery } from '@/settings/shared/companyProfile'
import { AccountingSyncRows } from '../accounting/AccountingSyncRows'
import { formatPayrollMoney } from '../common/payrollFormat'
import { amountOf, type PayrollRecord } from '../common/payrollRecord'
import { FinalizePanel } from '../finalize/FinalizePanel'
import { PayrollFieldHelpDrawer } from '../guide/PayrollFieldHelpDrawer'
import type { PayrollRun, PayrollRunState } from '../run/payrollRunStore'
import { asTyped, totalsStateOf } from '../run/runState'
import { PaymentWorkflowSection } from '../workflow/PaymentWorkflowSection'
import { DeductionFields } from './DeductionFields'
import { EnteredBefore } from './EnteredBefore'
import { PayrollChecks, PayrollDiagnostics } from './PayrollChecks'
import { PayrollEarningsFields } from './PayrollEarningsFields'
import { computePayDate } from './payDate'
import { TaxDetails } from './TaxDetails'
import { TemplateButtons } from './TemplateButtons'

/**
 * Without either date there is no line at all; with one of them, the other reads "--".
 * computePayDate gives an empty string when the period has no end, and that empty string then
 * drops the pay date part from the text.
 */
function periodLine(payroll: PayrollRecord, company?: CompanyProfile) {
  const { start_date, end_date } = payroll
  if (!start_date && !end_date) return undefined
  const [start, end] = [start_date, end_date].map((date) => (date ? formatDate(date) : '--'))
  const payDate = computePayDate(payroll, company)
  return `Period: ${start} → ${end}${payDate && ` • Pay date: ${formatDate(payDate)}`}`
}

/**
 * The payroll is required and not nullable, so the caller must have a record before it draws this.
 */
interface Props {
  run: PayrollRun
  state: PayrollRunState
  payroll: PayrollRecord
}

/** What is keyed by the run starts afresh with the next one, and takes its typed text and its failures along. */
export function PayrollPreviewEditor({ run, state, payroll }: Props) {
  const { choice, autoRecalc } = state
  // Undefined until the profile arrives. computePayDate then uses the stored pay date or the
  // period's end, so a pay date that rests on the company's offset can change once the profile is
  // there.
  const company = useQuery(companyProfileQuery).data
  const totals = totalsStateOf(state)
  // Just the entry parts get the record as passed through asTyped; the checks, finalizing and
  // payment sections read the payroll as it came in. The run's functions are handed over bare,
  // here and below, so they must work without being called on run.
  const fields = { payroll: asTyped(payroll, state), onChange: run.recalcOnFieldChange }

  // The two field groups carry the run as their key, which discards the inputs' own state, such as
  // an emptied field, when another run begins. The remembered amounts need no key because they
  // hold no state.
  return (
    <>
      <SectionCard
        title={`Payroll Preview for ${payroll.employee_name || payroll.name || '--'}`}
        description={periodLine(payroll, company)}
        actions={
          <>
            <TemplateButtons run={run} />
            <PayrollFieldHelpDrawer />
          </>
        }
      >
        {payroll.on_parental_leave && (
          <Alert severity="info">
            This pay period is covered by approved parental/maternity/paternity leave.
            {amountOf(payroll.parental_top_up) > 0 &&
              ` Employer top-up: ${formatPayrollMoney(payroll.parental_top_up)}`}
          </Alert>
        )}
        <Row>
          <SwitchField
            label="Auto-recalculate Net Pay on each change?"
            value={autoRecalc}
            onChange={run.setAutoRecalc}
          />
          {!autoRecalc && (
            <Button variant="outlined" size="small" onClick={run.recalculatePayrollNow}>
              Recalculate Now
            </Button>
          )}
        </Row>
        <EnteredBefore {...fields} before={state.enteredBefore} />
        <PayrollEarningsFields key={state.run} {...fields} />
      </SectionCard>
      <SectionCard title="Deductions">
        <DeductionFields key={state.run} {...fields} region={choice.region} />
      </SectionCard>
      <TaxDetails
        choice={choice}
        flags={payroll.flags}
        federal_brackets={payroll.federal_brackets}
        pay_date={payroll.pay_date}
      />
      <PayrollChecks payroll={payroll} />
      <FinalizePanel
        payroll={payroll}
        totals={totals}
        onRecalculate={run.recalculatePayrollNow}
        onFinalized={run.noteFinalized}
      />
      <AccountingSyncRows payroll={payroll} runNumber={state.run} onSynced={run.noteOutcome} />
      <PaymentWorkflowSection payroll={payroll} company={company} />
      <PayrollDiagnostics payroll={payroll} />
    </>
  )
}
