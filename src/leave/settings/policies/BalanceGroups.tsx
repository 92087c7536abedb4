/*
 * Draws the fields of one leave type's balance policy, the approval guardrail in the open and the
 * accrual mechanics folded away. It holds no state: each control reads its value from `policy` and
 * reports an edit as a partial record through `onChange`. The card above adds the leave type to
 * that partial and passes it on. A control's label also picks its help text, so labels are not
 * free wording.
 */
import { optionsOf } from '@/core/ui/form/SelectField'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { codeOptions } from '../settingsFormats'
import { fieldsOf } from '../useEditor'
import { ACCRUAL_FREQUENCIES, ACCRUAL_UNITS, accrualFrequencyLabel, type LeaveBalancePolicy } from './balancePolicy'
import { PolicyGroup, PolicyNumber, PolicySelect, PolicySwitch } from './PolicyControls'
import { DEDUCT_ON_APPROVAL_LABEL, insufficientBalanceModeLabels } from './policySummary'

/**
 * Built once when the module loads, so a select gets the same array on each render. The selects
 * are memoized and compare props by identity; an array built inside the component would redraw
 * them all on every keystroke. `deduct_on` has the single choice `approval`, the one value its
 * type allows.
 */
const OPTIONS = {
  insufficient_balance_mode: optionsOf(insufficientBalanceModeLabels),
  deduct_on: optionsOf({ approval: DEDUCT_ON_APPROVAL_LABEL }),
  accrual_unit: codeOptions(ACCRUAL_UNITS),
  accrual_frequency: codeOptions(ACCRUAL_FREQUENCIES, accrualFrequencyLabel),
}

interface Props {
  policy: LeaveBalancePolicy
  /**
   * Receives just the fields that changed, for example `{ accrual_rate: 8 }`, never the whole
   * policy.
   */
  onChange: (changes: Partial<LeaveBalancePolicy>) => void
}

/** The two groups of a policy card that edit how the balance behaves. */
export function BalanceGroups({ policy, onChange }: Props) {
  // `field(name)` supplies the `value` and `onChange` of the control it is spread into, so the
  // name must be the policy's own key.
  const field = fieldsOf(policy, onChange)
  return (
    <>
      <PolicyGroup title="Approval guardrail">
        <PolicySwitch
          label="Track balance usage"
          helperText="When enabled, approved paid leave can deduct from this leave balance using the policy below. Payroll calculations remain separate."
          {...field('balance_managed')}
        />
        <PolicySelect
          label="If balance is insufficient"
          options={OPTIONS.insufficient_balance_mode}
          {...field('insufficient_balance_mode')}
        />
      </PolicyGroup>
      <FoldedSection
        title="Advanced balance mechanics"
        description="Balance deduction mechanics and saved accrual policy fields."
      >
        <PolicySelect
          label="Deduct balance"
          helperText="Current active option"
          options={OPTIONS.deduct_on}
          {...field('deduct_on')}
        />
        <PolicySwitch
          label="Enable saved accrual policy"
          helperText="This stores the intended accrual policy. It does not create accrual ledger entries yet."
          {...field('accrual_enabled')}
        />
        <PolicySelect label="Accrual unit" options={OPTIONS.accrual_unit} {...field('accrual_unit')} />
        <PolicyNumber label="Accrual rate" {...field('accrual_rate')} />
        <PolicySelect label="Frequency" options={OPTIONS.accrual_frequency} {...field('accrual_frequency')} />
        <PolicyNumber
          label="Max balance hours"
          helperText="Optional cap. Applied when accruals are posted."
          {...field('max_balance_hours')}
        />
        <PolicySwitch
          label="Allow negative balance flag"
          helperText="Saved for future balance-cap workflows. For approval behavior today, use “If balance is insufficient” above and choose “Allow negative balance.”"
          {...field('allow_negative_balance')}
        />
      </FoldedSection>
    </>
  )
}
