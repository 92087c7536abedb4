import Alert from '@mui/material/Alert'
import Link from '@mui/material/Link'
import type { UseFormReturn } from 'react-hook-form'
import { Link as RouterLink } from 'react-router'
import { DateField } from '@/core/dates/DateField'
import { currencySign } from '@/core/money/formatMoney'
import { Guide } from '@/core/ui/dialogs/HelpDrawer'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormNumber, FormSwitch } from '@/core/ui/form/FormFields'
import { NumberField } from '@/core/ui/form/NumberField'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { HelpTip, WithHelp } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Section } from '@/core/ui/layout/SectionCard'
import type { Employee } from '../shared/employee'
import { amountNames, DEFAULT_AMOUNTS, isAmerican } from './profileForm'
import { retirementGuide } from './profileGuides'
import type { useElection } from './useElection'

const TYPES = optionsOf({ traditional: 'Traditional', roth: 'Roth' })

const EXEMPTIONS = [
  {
    name: 'cpp_exempt',
    label: 'CPP exempt (Canada)',
    help: 'Employee does not contribute to CPP for this job (e.g., already collecting CPP). CPP will not be withheld or reported.',
  },
  {
    name: 'ei_exempt',
    label: 'EI exempt (Canada)',
    help: 'Employee is exempt from EI. EI will not be withheld or reported for this employee.',
  },
  {
    name: 'union_member',
    label: 'Union member',
    help: 'For reporting and pre-filling union dues. Does not change pay by itself.',
  },
] as const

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
        {EXEMPTIONS.map(({ name, label, help }) => (
          <FormSwitch
            key={name}
            checkbox
            control={control}
            name={name}
            label={label}
            helperText={
              <>
                Hover for details <HelpTip about={label}>{help}</HelpTip>
              </>
            }
          />
        ))}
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
          No retirement plan configured for US. Configure at{' '}
          <Link component={RouterLink} to="/manager/payroll/retirement">
            Payroll → Retirement Plans
          </Link>
          .
        </Alert>
      )}
      <FailureAlert of={failed} fallback="Failed to load the 401(k) settings." onRetry={failed.refetch} />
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
        <WithHelp
          about="Employer match %"
          help="Employer 401(k) match percent (reporting only; does not affect net pay). Leave blank if none."
        >
          <FormNumber
            control={form.control}
            name="retirement_employer_percent"
            label="Employer match %"
            min={0}
            max={100}
          />
        </WithHelp>
      </AutoGrid>
    </Section>
  )
}
