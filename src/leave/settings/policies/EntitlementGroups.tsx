// The three groups of a policy card that edit the company's allowance.
import { StatusChip } from '@/core/ui/StatusChip'
import { codeOptions } from '../settingsFormats'
import { Note } from '../settingsParts'
import { fieldsOf } from '../useEditor'
import {
  ALLOWANCE_UNITS,
  accruesOverTime,
  GRANT_METHODS,
  grantMethodLabel,
  type LeaveEntitlementPolicy,
  POLICY_YEAR_BASES,
  PRORATION_METHODS,
  policyYearBasisLabel,
  prorationMethodLabel,
  START_BASES,
  startBasisLabel,
} from './entitlementPolicy'
import { PolicyDate, PolicyGroup, PolicyNumber, PolicySelect, PolicySwitch } from './PolicyControls'
import { carryoverChip } from './policySummary'

/**
 * Kept outside the components so that the memoized selects see the same arrays on every render.
 * The labels come from the same functions that name these codes elsewhere, so the grant method
 * reads alike here and in the card's caption.
 */
const OPTIONS = {
  allowance_unit: codeOptions(ALLOWANCE_UNITS),
  grant_method: codeOptions(GRANT_METHODS, grantMethodLabel),
  policy_year_basis: codeOptions(POLICY_YEAR_BASES, policyYearBasisLabel),
  start_basis: codeOptions(START_BASES, startBasisLabel),
  proration_method: codeOptions(PRORATION_METHODS, prorationMethodLabel),
}

/**
 * Shared by all three groups: each gets the whole entitlement policy but reports back only the
 * fields it changed.
 */
interface Props {
  policy: LeaveEntitlementPolicy
  onChange: (changes: Partial<LeaveEntitlementPolicy>) => void
}

/**
 * The paid switch has its own callback because it changes more than one field: the card also sets
 * `enabled` and, when switching on, starts balance tracking in the other policy. Binding it with
 * `field('paid_entitlement_enabled')` would leave those behind. The workday limits of 0.25 to 24
 * override the number control's usual minimum of 0. The accrual note follows the edited grant
 * method, so it appears as soon as a monthly or biweekly accrual is picked, before any save.
 */
export function AllowanceGroup({
  policy,
  onChange,
  onPaidChange,
}: Props & { onPaidChange: (isPaid: boolean) => void }) {
  const field = fieldsOf(policy, onChange)
  return (
    <PolicyGroup title="Core allowance settings">
      <PolicySwitch label="Enable paid entitlement" value={policy.paid_entitlement_enabled} onChange={onPaidChange} />
      <PolicyNumber label="Allowance amount" {...field('allowance_amount')} />
      <PolicySelect label="Unit" options={OPTIONS.allowance_unit} {...field('allowance_unit')} />
      <PolicyNumber
        label="Standard workday hours"
        helperText="Used to convert days to hours"
        min={0.25}
        max={24}
        {...field('workday_hours')}
      />
      <PolicySelect label="Grant method" options={OPTIONS.grant_method} {...field('grant_method')} />
      {accruesOverTime(policy.grant_method) && (
        <Note severity="warning">
          This policy accrues over time. Use Accrual preview / manual posting to create accrual ledger entries;
          entitlement apply will not create a fake opening balance.
        </Note>
      )}
    </PolicyGroup>
  )
}

/**
 * Three choices here bring up further fields: a company policy year shows its start month and day,
 * a custom start basis its date, and cutoff-day handling its day. The tests compare against the
 * stored codes, so renaming a code in the policy's lists means changing it here too. Hiding a
 * field does not clear it: a cutoff day of 15 stays in the policy after switching to
 * `full_period`, and comes back if the choice is reversed.
 */
export function EligibilityGroup({ policy, onChange }: Props) {
  const field = fieldsOf(policy, onChange)
  return (
    <PolicyGroup title="Eligibility and new hire handling">
      <PolicySelect label="Policy year basis" options={OPTIONS.policy_year_basis} {...field('policy_year_basis')} />
      {policy.policy_year_basis === 'company_policy_year' && (
        <>
          <PolicyNumber label="Start month" integer min={1} max={12} {...field('policy_year_start_month')} />
          <PolicyNumber label="Start day" integer min={1} max={31} {...field('policy_year_start_day')} />
        </>
      )}
      <PolicySelect label="Start basis" options={OPTIONS.start_basis} {...field('start_basis')} />
      {policy.start_basis === 'custom_effective_date' && (
        <PolicyDate label="Custom effective date" {...field('custom_effective_date')} />
      )}
      <PolicyNumber
        label="Waiting period days"
        helperText="Visible but unavailable until eligible"
        integer
        {...field('waiting_period_days')}
      />
      <PolicySelect label="New hire handling" options={OPTIONS.proration_method} {...field('proration_method')} />
      {policy.proration_method === 'cutoff_day' && (
        <PolicyNumber label="Cutoff day" integer min={1} max={31} {...field('proration_cutoff_day')} />
      )}
      <PolicySwitch
        label="Auto-apply to new hires"
        helperText="Auto-apply affects future hires. Current employees are initialized through Preview employee balance impact."
        {...field('applies_to_new_hires')}
      />
    </PolicyGroup>
  )
}

/**
 * The badge is the same chip that ends the card's summary row, computed from the edited policy, so
 * both follow the switch at once.
 */
export function CarryoverGroup({ policy, onChange }: Props) {
  const field = fieldsOf(policy, onChange)
  // Turning carryover off disables the cap but does not empty it. With a cap of 40 the field still
  // shows 40, greyed, and the helper text says it is ignored; switching on again restores it.
  // While carryover is on, an empty cap means no limit, not zero.
  const isOn = policy.carryover_enabled
  return (
    <PolicyGroup title="Year-end carryover" badge={<StatusChip {...carryoverChip(policy)} />}>
      <PolicySwitch
        label="Enable carryover"
        helperText="Carryover controls whether unused balance can move into the next policy year. It does not automatically pay employees."
        {...field('carryover_enabled')}
      />
      <PolicyNumber
        label="Carryover cap hours"
        disabled={!isOn}
        helperText={
          isOn ? 'Blank means carry all positive balance in preview/apply.' : 'Ignored while carryover is off.'
        }
        {...field('carryover_limit_hours')}
      />
      <Note>
        If carryover is off, unused positive balance will not move forward during carryover apply. If your company pays
        unused leave instead, process that payout separately in payroll.
      </Note>
    </PolicyGroup>
  )
}
