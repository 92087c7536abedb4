/*
 * Shows an employee's payroll settings: exemptions, default amounts and, for an American address,
 * the retirement election. Two sources of state meet here. Exemptions, amounts and the employer's
 * match are fields of the profile form, while the employee's own contribution lives in the
 * election object and is changed through its change function. The country, watched in the form,
 * decides which parts appear.
 */
import Alert from '@mui/material/Alert'
import Link from '@mui/material/Link'
import type { UseFormReturn } from 'react-hook-form'
import { Link as RouterLink } from 'react-router'
import { DateField } from '@/core/dates/DateField'
import { employeeRecordTexts } from '@/core/i18n/resources/en/manager.employeeRecord'
import { TaggedText } from '@/core/i18n/TaggedText'
import { fill, useTexts } from '@/core/i18n/useTexts'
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
import { amountNames, isAmerican } from './profileForm'
import type { useElection } from './useElection'

/**
 * Each name is both a field of the form and a key of the exemption texts, so a new one needs its
 * label and help there as well.
 */
const EXEMPTIONS = ['cpp_exempt', 'ei_exempt', 'union_member'] as const

/**
 * Keyed by the tag name "plans" for the warning about a missing plan. It depends on no props, so
 * one element serves all renders.
 */
const planLink = { plans: <Link component={RouterLink} to="/manager/payroll/retirement" /> }

interface Props {
  form: UseFormReturn<Employee>
  /**
   * Taken from the hook's own return type, so a change there shows up here as a type error.
   */
  election: ReturnType<typeof useElection>
}

export function PayrollSection({ form, election }: Props) {
  const texts = useTexts(employeeRecordTexts).payroll
  const { control } = form
  // Watched and not read once, so a country changed elsewhere in the same form adds or removes the
  // fields at once. With "Canada" the parental insurance amount appears; with another country it
  // is filtered out and the remaining amounts keep their order.
  const country = form.watch('country')
  return (
    <FoldedSection defaultOpen title={texts.title} description={texts.description}>
      <FoldedSection title={texts.guideTitle}>
        <Guide sections={texts.guide} />
      </FoldedSection>
      <AutoGrid min={280}>
        {EXEMPTIONS.map((name) => (
          <FormSwitch
            key={name}
            checkbox
            control={control}
            name={name}
            label={texts.exemptions[name].label}
            helperText={
              <>
                {texts.hover} <HelpTip about={texts.exemptions[name].label}>{texts.exemptions[name].help}</HelpTip>
              </>
            }
          />
        ))}
      </AutoGrid>
      <Section title={texts.defaults.title} description={texts.defaults.description}>
        <AutoGrid min={280} keepEmpty>
          {amountNames
            .filter((name) => name !== 'default_parental_insurance' || country === 'Canada')
            .map((name) => (
              <FormNumber
                key={name}
                control={control}
                name={name}
                label={fill(texts.defaults.label, { name: texts.amounts[name], sign: currencySign() })}
                min={0}
              />
            ))}
        </AutoGrid>
      </Section>
      {isAmerican(country) && <ElectionFields form={form} election={election} />}
    </FoldedSection>
  )
}

/**
 * A plan of null means that the answer has arrived and there is no plan, which brings the warning.
 * Undefined means it is still loading or has failed, and then no warning is shown. The four
 * contribution fields wait for a value, but the employer's match is a form field and is shown
 * regardless. Each field passes on only its own property, and an emptied start date is passed as
 * null, not as an empty string.
 */
function ElectionFields({ form, election: { plan, stored, value, change } }: Props) {
  const texts = useTexts(employeeRecordTexts).payroll.election
  // Two queries share one alert. A failure of the stored election goes first, and the retry
  // repeats the query whose error is shown; if the plan has failed too, its error appears once the
  // first is solved.
  const failed = stored.error ? stored : plan
  return (
    <Section title={texts.title} description={texts.description}>
      {plan.data === null && (
        <Alert severity="warning">
          <TaggedText text={texts.noPlan} tags={planLink} />
        </Alert>
      )}
      <FailureAlert of={failed} fallback={texts.loadFailed} onRetry={failed.refetch} />
      <AutoGrid min={280} keepEmpty sx={{ alignItems: 'start' }}>
        {value && (
          <>
            <NumberField
              label={texts.percent}
              value={value.contrib_percent}
              onChange={(contrib_percent) => change({ contrib_percent })}
            />
            <NumberField
              label={texts.flat}
              value={value.contrib_flat}
              onChange={(contrib_flat) => change({ contrib_flat })}
            />
            <SelectField
              label={texts.type}
              options={optionsOf(texts.types)}
              value={value.contrib_type}
              onChange={(contrib_type) => change({ contrib_type })}
            />
            <DateField
              label={texts.start}
              helperText={texts.startHint}
              value={value.effective_start_date}
              onChange={({ target }) => change({ effective_start_date: target.value || null })}
            />
          </>
        )}
        <WithHelp about={texts.match} help={texts.matchHelp}>
          <FormNumber control={form.control} name="retirement_employer_percent" label={texts.match} min={0} max={100} />
        </WithHelp>
      </AutoGrid>
    </Section>
  )
}
