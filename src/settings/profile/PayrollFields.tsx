/*
 * Lays out the optional payroll part of the profile form in a folded section. The country decides
 * which identifiers are asked for: an employer id for the United States, a group of fields for
 * Canada, neither elsewhere. The pay date rule decides whether a number of days is needed. Pay
 * frequency, the retirement notice and the trusted addresses are there for any country, and typed
 * numbers are cleaned by formatters on their way into the form.
 */
import Alert from '@mui/material/Alert'
import AlertTitle from '@mui/material/AlertTitle'
import Link from '@mui/material/Link'
import { type Control, useWatch } from 'react-hook-form'
import { Link as RouterLink } from 'react-router'
import { companyProfilePageTexts } from '@/core/i18n/resources/en/settings.companyProfile'
import { TaggedText } from '@/core/i18n/TaggedText'
import { useTexts } from '@/core/i18n/useTexts'
import { latinCommas } from '@/core/latinDigits'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { FormCode, FormNumber, FormSelect, FormText } from '@/core/ui/form/FormFields'
import { optionsOf } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Heading } from '@/core/ui/layout/Heading'
import { Muted } from '@/core/ui/Muted'
import { isCanada, isUnitedStates } from '../fields/regions'
import type { ProfileForm } from './profileForm'

/**
 * Spread into a field as props. The numeric input mode only suggests a keyboard, so letters can
 * still be typed or pasted, and the format is what removes them. \D covers all but 0 to 9, so
 * digits of other scripts are removed as well.
 */
const digitsOnly = {
  format: (typed: string) => typed.replace(/\D/g, ''),
  slotProps: { htmlInput: { inputMode: 'numeric' } },
} as const

/** An account of it, such as "12345 6789 RP0001", is pasted as well. */
const businessNumberIn = (typed: string) => digitsOnly.format(typed).slice(0, 9)

interface Props {
  control: Control<ProfileForm>
}

/**
 * These elements fill the link tags in the translated note: the first stays within the app through
 * the router, the second is an ExternalLink to the help.
 */
const retirementLinks = {
  plans: <Link component={RouterLink} to="/manager/payroll/retirement" />,
  help: <ExternalLink href="/help/enterprise-retirement" />,
}

export function PayrollFields({ control }: Props) {
  // Many entries here are spread into fields as props, so their keys must be names of props, such
  // as a label, and not free names.
  const texts = useTexts(companyProfilePageTexts).payroll
  // Watching these two names alone keeps this component from rendering again for typing in other
  // fields.
  const [country, payDateRule] = useWatch({ control, name: ['country_code', 'payroll_pay_date_rule'] })
  // The day count appears for the offset_days rule alone, since the other rules have no use for
  // it.
  return (
    <FoldedSection title={texts.title} description={texts.note}>
      {isUnitedStates(country) && (
        <>
          <Heading variant="subtitle2">{texts.american}</Heading>
          <FormCode control={control} name="federal_employer_id" {...texts.employerId} />
        </>
      )}
      <AutoGrid min={300} sx={{ mt: 0.5 }}>
        <FormSelect
          control={control}
          name="default_pay_frequency"
          options={optionsOf(texts.frequencies)}
          {...texts.frequency}
        />
        <FormSelect
          control={control}
          name="payroll_pay_date_rule"
          options={optionsOf(texts.payDates)}
          {...texts.payDate}
        />
        {payDateRule === 'offset_days' && (
          <FormNumber control={control} name="payroll_pay_date_offset_days" {...texts.offset} />
        )}
      </AutoGrid>
      <Alert severity="info">
        <AlertTitle>{texts.retirement.title}</AlertTitle>
        {texts.retirement.american}
        <br />
        {texts.retirement.canadian}
      </Alert>
      <Muted>
        <TaggedText text={texts.retirement.note} tags={retirementLinks} />
      </Muted>
      {isCanada(country) && <CanadianIdentifiers control={control} />}
      <FormCode control={control} name="trusted_ips" {...texts.trustedIps} format={latinCommas} />
    </FoldedSection>
  )
}

/**
 * Drawn for Canada only, but the values belong to the same form as the rest, through the shared
 * control.
 */
function CanadianIdentifiers({ control }: Props) {
  const texts = useTexts(companyProfilePageTexts).payroll
  // For the business number the order of props matters: its own format comes after digitsOnly and
  // replaces the format in there. The other way round, "12345 6789 RP0001" would be kept as
  // 1234567890001 instead of 123456789. The employer number takes digits of any length, and the
  // payroll program gets no digit filter.
  return (
    <>
      <Heading variant="subtitle2">{texts.canadian}</Heading>
      <AutoGrid min={300}>
        <FormCode
          control={control}
          name="business_number"
          {...texts.businessNumber}
          {...digitsOnly}
          format={businessNumberIn}
        />
        <FormCode control={control} name="payroll_program" {...texts.program} />
        <FormCode control={control} name="employer_number" {...texts.employerNumber} {...digitsOnly} />
        <FormText control={control} name="contact_person" {...texts.contactPerson} />
        <FormCode control={control} name="contact_phone" label={texts.contactPhone} type="tel" />
        <FormText control={control} name="contact_email" label={texts.contactEmail} type="email" />
      </AutoGrid>
    </>
  )
}
