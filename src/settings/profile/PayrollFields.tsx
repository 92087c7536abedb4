import Alert from '@mui/material/Alert'
import AlertTitle from '@mui/material/AlertTitle'
import Link from '@mui/material/Link'
import { type Control, useWatch } from 'react-hook-form'
import { Link as RouterLink } from 'react-router'
import { latinDigits } from '@/core/latinDigits'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { FormNumber, FormSelect, FormText } from '@/core/ui/form/FormFields'
import { optionsOf } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Heading } from '@/core/ui/layout/Heading'
import { Muted } from '@/core/ui/Muted'
import { FormattedText } from '../fields/FormattedText'
import { isCanada, isUnitedStates } from '../fields/regions'
import type { ProfileForm } from './profileForm'

const payFrequencies = optionsOf({
  '': 'Bi-weekly (default)',
  weekly: 'Weekly',
  biweekly: 'Bi-weekly',
  'semi-monthly': 'Semi-monthly',
  monthly: 'Monthly',
})
const payDateRules = optionsOf({ end_date: 'Same as period end', offset_days: 'Days after period end' })

const digitsOnly = {
  format: (typed: string) => latinDigits(typed).replace(/\D/g, ''),
  slotProps: { htmlInput: { inputMode: 'numeric' } },
} as const

/** An account of it, such as "12345 6789 RP0001", is pasted as well. */
const businessNumberIn = (typed: string) => digitsOnly.format(typed).slice(0, 9)

interface Props {
  control: Control<ProfileForm>
}

export function PayrollFields({ control }: Props) {
  const [country, payDateRule] = useWatch({ control, name: ['country_code', 'payroll_pay_date_rule'] })
  return (
    <FoldedSection
      title="Payroll Settings (optional)"
      description="Only needed if you run payroll. These fields seed payroll preview, exports, and year-end forms. Fields shown here depend on your company country."
    >
      {isUnitedStates(country) && (
        <>
          <Heading variant="subtitle2">United States payroll identifiers</Heading>
          <FormText
            control={control}
            name="federal_employer_id"
            label="Federal Employer ID (EIN)"
            helperText="Used for W-2 and payroll exports."
          />
        </>
      )}
      <AutoGrid min={300} sx={{ mt: 0.5 }}>
        <FormSelect
          control={control}
          name="default_pay_frequency"
          label="Default Pay Frequency"
          options={payFrequencies}
          helperText="Seeds Payroll Preview. Managers can override per run."
        />
        <FormSelect
          control={control}
          name="payroll_pay_date_rule"
          label="Default Pay Date"
          options={payDateRules}
          helperText="Used for exports and workflow events. Finalized runs store the pay date for audit."
        />
        {payDateRule === 'offset_days' && (
          <FormNumber
            control={control}
            name="payroll_pay_date_offset_days"
            label="Pay date offset (days)"
            helperText="0–14 days after period end (example: 3)."
          />
        )}
      </AutoGrid>
      <RetirementNote />
      {isCanada(country) && <CanadianIdentifiers control={control} />}
      <FormText
        control={control}
        name="trusted_ips"
        label="Trusted IPs (comma-separated)"
        helperText="Used for timeclock anomaly checks and audit logs."
      />
    </FoldedSection>
  )
}

const RetirementNote = () => (
  <>
    <Alert severity="info">
      <AlertTitle>Retirement calculation</AlertTitle>
      United States: Enterprise 401(k) is applied automatically (plan defaults + elections, caps, correct wage bases/W-2
      Box 12D).
      <br />
      Canada: Standard RRSP is used (enterprise 401(k) does not apply).
    </Alert>
    <Muted>
      Korvanta picks the right engine by country; no toggle needed. Configure U.S. plans at{' '}
      <Link component={RouterLink} to="/manager/payroll/retirement">
        Payroll → Retirement Plans
      </Link>
      . Learn more: <ExternalLink href="/help/enterprise-retirement">Enterprise Retirement help</ExternalLink>.
    </Muted>
  </>
)

const CanadianIdentifiers = ({ control }: Props) => (
  <>
    <Heading variant="subtitle2">Canada payroll identifiers</Heading>
    <AutoGrid min={300}>
      <FormattedText
        control={control}
        name="business_number"
        label="Business Number (BN)"
        helperText="Used for T4/ROE exports and CRA payroll setup."
        {...digitsOnly}
        format={businessNumberIn}
      />
      <FormText
        control={control}
        name="payroll_program"
        label="Payroll Program (e.g., RP0001)"
        helperText="CRA payroll program/account (e.g., RP0001)."
      />
      <FormattedText
        control={control}
        name="employer_number"
        label="Employer Number"
        helperText="Digits only. Letters or symbols are removed automatically."
        {...digitsOnly}
      />
      <FormText control={control} name="contact_person" label="CRA Contact Person" helperText="CRA payroll contact." />
      <FormText control={control} name="contact_phone" label="CRA Contact Phone" type="tel" />
      <FormText control={control} name="contact_email" label="CRA Contact Email" type="email" />
    </AutoGrid>
  </>
)
