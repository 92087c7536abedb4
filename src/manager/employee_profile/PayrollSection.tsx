import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import type { UseFormReturn } from 'react-hook-form'
import { DateField } from '@/core/dates/DateField'
import { currencySign } from '@/core/money/formatMoney'
import { Guide } from '@/core/ui/dialogs/HelpDrawer'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormNumber, FormSwitch } from '@/core/ui/form/FormFields'
import { NumberField } from '@/core/ui/form/NumberField'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Section } from '@/core/ui/layout/SectionCard'
import { retirementPlanQuery } from '@/payroll/shared/retirementPlan'
import type { Employee } from '../shared/employee'
import { electionQuery, type RetirementElection, saveElection } from './profileApi'
import { amountNames, DEFAULT_AMOUNTS, isAmerican } from './profileForm'
import { retirementGuide } from './profileGuides'

const TYPES = optionsOf({ traditional: 'Traditional', roth: 'Roth' })

/** A U.S. employee's 401(k) election. None is sent before the stored one has loaded, or without a company plan. */
export function useElection(employeeId: number, enabled: boolean) {
  const plan = useQuery({ ...retirementPlanQuery('us'), enabled })
  const stored = useQuery({ ...electionQuery(employeeId), enabled })
  const [changes, setChanges] = useState<Partial<RetirementElection>>({})
  const value = stored.data && { ...stored.data, ...changes }

  async function save() {
    if (!enabled || !value || plan.data === null) return
    if (!plan.data?.id || [value.contrib_percent, value.contrib_flat].some(Number.isNaN))
      throw new Error('The election cannot be sent.')
    await saveElection(employeeId, plan.data.id, value)
  }
  return {
    plan,
    stored,
    value,
    change: (more: Partial<RetirementElection>) => setChanges({ ...changes, ...more }),
    save,
  }
}

interface Props {
  form: UseFormReturn<Employee>
  election: ReturnType<typeof useElection>
}

export function PayrollSection({ form, election }: Props) {
  const { control } = form
  const country = form.watch('country')
  return (
    <FoldedSection
      defaultOpen
      title="Payroll & compliance"
      description="Exemptions plus recurring payroll defaults for new pay periods."
    >
      <FoldedSection title="Manager guide">
        <Guide sections={retirementGuide} />
      </FoldedSection>
      <AutoGrid min={280}>
        <FormSwitch
          checkbox
          control={control}
          name="cpp_exempt"
          label="CPP exempt (Canada)"
          helperText="Employee does not contribute to CPP for this job (e.g., already collecting CPP). CPP will not be withheld or reported."
        />
        <FormSwitch
          checkbox
          control={control}
          name="ei_exempt"
          label="EI exempt (Canada)"
          helperText="Employee is exempt from EI. EI will not be withheld or reported for this employee."
        />
        <FormSwitch
          checkbox
          control={control}
          name="union_member"
          label="Union member"
          helperText="For reporting and pre-filling union dues. Does not change pay by itself."
        />
      </AutoGrid>
      <Section
        title="Recurring payroll defaults (per pay period)"
        description="These values auto-fill payroll preview each period. Managers can override per period before finalizing."
      >
        <AutoGrid min={280} keepEmpty>
          {amountNames
            .filter((name) => name !== 'default_parental_insurance' || country === 'Canada')
            .map((name) => (
              <FormNumber
                key={name}
                control={control}
                name={name}
                label={`${DEFAULT_AMOUNTS[name]} (${currencySign()})`}
                min={0}
              />
            ))}
        </AutoGrid>
      </Section>
      {isAmerican(country) && <ElectionFields form={form} election={election} />}
    </FoldedSection>
  )
}

function ElectionFields({ form, election: { plan, stored, value, change } }: Props) {
  const failed = stored.error ? stored : plan
  return (
    <Section
      title="Employee 401(k) Settings"
      description="401(k) election for this employee. Blank uses the company default (Payroll → Retirement Plans). Fill only if this employee should differ from the default."
    >
      {plan.data === null && (
        <Alert severity="warning">
          No retirement plan configured for US. Configure at Settings → Retirement Plans.
        </Alert>
      )}
      <FailureAlert error={failed.error} fallback="Failed to load the 401(k) settings." onRetry={failed.refetch} />
      <AutoGrid min={280} keepEmpty sx={{ alignItems: 'start' }}>
        {value && (
          <>
            <NumberField
              label="Contribution %"
              value={value.contrib_percent}
              onChange={(contrib_percent) => change({ contrib_percent })}
            />
            <NumberField
              label="Contribution flat ($)"
              value={value.contrib_flat}
              onChange={(contrib_flat) => change({ contrib_flat })}
            />
            <SelectField
              label="Type"
              options={TYPES}
              value={value.contrib_type}
              onChange={(contrib_type) => change({ contrib_type })}
            />
            <DateField
              label="Effective start date"
              helperText="Election applies starting this date."
              value={value.effective_start_date}
              onChange={({ target }) => change({ effective_start_date: target.value || null })}
            />
          </>
        )}
        <FormNumber
          control={form.control}
          name="retirement_employer_percent"
          label="Employer match %"
          min={0}
          max={100}
          helperText="Employer 401(k) match percent (reporting only; does not affect net pay). Leave blank if none."
        />
      </AutoGrid>
    </Section>
  )
}
