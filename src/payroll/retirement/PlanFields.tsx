/*
 * Renders the inputs for a retirement plan and keeps no state of its own. The plan comes in
 * complete, and an edit leaves through onChange as a partial plan holding just the fields that
 * differ, which the parent merges and passes back. The four amounts share one helper for value,
 * handler and help tip, while the rules on what a method switch changes and when a limit is
 * missing come from planForm.
 */
import { NumberField } from '@/core/ui/form/NumberField'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import type { RetirementPlan } from '../shared/retirementPlan'
import { lacksLimit, limitHint, methodChanges, type PLAN_AMOUNTS } from './planForm'

/**
 * The keys are what the plan stores in plan_type; the labels are display text and can be reworded
 * freely.
 */
const PLAN_TYPES = optionsOf<string>({ '401k_traditional': '401(k) Traditional', '401k_roth': '401(k) Roth' })
/**
 * These keys are compared literally in isFlat below and in methodChanges, so renaming one means
 * changing it there as well.
 */
const METHODS = optionsOf({ percent: 'Percent', flat: 'Flat Amount' })

interface Props {
  plan: RetirementPlan
  /**
   * Receives a patch, not a whole plan: a field that is absent from it has to keep its value.
   */
  onChange: (changes: Partial<RetirementPlan>) => void
}

export function PlanFields({ plan, onChange }: Props) {
  // Decides which of the two default amounts can be edited. The other input is disabled, and
  // methodChanges has blanked its value by the time the method has switched.
  const isFlat = plan.employee_contrib_method === 'flat'

  // Builds the props that the amount inputs have in common. The name is limited to the entries of
  // PLAN_AMOUNTS, so a field that canSavePlan does not look at cannot be wired up here by mistake.
  function amount(name: (typeof PLAN_AMOUNTS)[number], label: string, tip: string) {
    const value = plan[name]
    return {
      label,
      value: value === '' ? null : value,
      // A cleared input arrives as null and is stored as null, although an untouched amount is an
      // empty string. Both count as not given in planForm, so code reading an amount has to accept
      // either.
      onChange: (typed: number | null) => onChange({ [name]: typed }),
      unit: <HelpTip about={label}>{tip}</HelpTip>,
    }
  }

  return (
    <AutoGrid min={340} sx={{ rowGap: 2.5 }}>
      <SelectField
        label="Plan Type"
        options={PLAN_TYPES}
        value={plan.plan_type}
        onChange={(plan_type) => onChange({ plan_type })}
        helperText="401(k) Traditional is most common. Roth is advanced/less common; only choose if advised by your accountant."
      />
      <SelectField
        label="Employee Contribution Method"
        options={METHODS}
        value={plan.employee_contrib_method}
        onChange={(method) => onChange(methodChanges(plan, method))}
        helperText="Choose how contributions are calculated when no employee election exists. Most companies use Percent."
      />
      <NumberField
        {...amount(
          'employee_contrib_percent_default',
          'Employee default contribution %',
          'Used only if the employee has no election. Example: 5% of gross each payroll until the annual limit is reached.',
        )}
        placeholder="e.g. 5"
        helperText="Used when no employee election exists and method is Percent."
        disabled={isFlat}
      />
      <NumberField
        {...amount(
          'employee_contrib_flat_default',
          'Employee default flat ($)',
          'Used only if method is Flat and the employee has no election. Example: $50 withheld each payroll until the annual limit is reached.',
        )}
        placeholder="e.g. 50"
        helperText="Used when method is Flat."
        disabled={!isFlat}
      />
      <NumberField
        {...amount(
          'annual_employee_limit',
          'Annual employee limit (401k)',
          'IRS annual maximum an employee can contribute. When reached, contributions stop automatically and resume next year.',
        )}
        error={lacksLimit(plan)}
        helperText={limitHint(plan)}
      />
      <Row sx={{ alignSelf: 'start', gap: 0 }}>
        <SwitchField
          label="Enforce YTD caps"
          value={plan.enable_ytd_caps}
          onChange={(enable_ytd_caps) => onChange({ enable_ytd_caps })}
        />
        <HelpTip about="YTD caps">
          Tracks year-to-date contributions and prevents over-contributing above the annual limit. Strongly recommended.
        </HelpTip>
      </Row>
      <NumberField
        {...amount(
          'employer_match_percent',
          'Employer match percent',
          'Optional. Tracks employer matching for reporting; does not reduce employee net pay.',
        )}
        placeholder="Leave blank if you don’t offer a match"
      />
    </AutoGrid>
  )
}
