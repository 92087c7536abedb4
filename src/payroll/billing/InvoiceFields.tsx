/*
 * Holds the groups of fields in the invoice form: dates, business details, outsourcing fees, tax,
 * and the alert about what the invoice leaves out. They share the form's state through its control
 * and have no copies of their own. Two hooks keep derived values current, the due date and the tax
 * total. Both work alike: they remember the value they last derived, and replace the field only
 * while it still holds that value, so that a figure typed by the user stays.
 */
import { useEffect, useRef } from 'react'
import { type Control, type UseFormReturn, useWatch } from 'react-hook-form'
import { todayIn } from '@/core/dates/formatDate'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormCode, FormNumber, FormSelect, FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { optionsOf } from '@/core/ui/form/SelectField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { LeftOutAlert } from '../common/LeftOutAlert'
import { useLeftOut } from '../common/leftOut'
import type { InvoiceKind } from './billingRecords'
import { dueDateUnder, type InvoiceForm, PAYMENT_TERM_DAYS, taxByRate, taxLabelsOf } from './invoiceForm'

/**
 * Follows PAYMENT_TERM_DAYS, so a term added there is offered here too. The blank one comes first
 * and reads "Custom".
 */
const TERMS = ['', ...Object.keys(PAYMENT_TERM_DAYS)].map((value) => ({ value, label: value || 'Custom' }))
const STATUSES = optionsOf({ draft: 'Draft', issued: 'Issued' })

interface Props {
  control: Control<InvoiceForm>
}

function useTaxLabels({ control }: Props) {
  // Watched live, so the labels change while the user types a country. The region is the fallback
  // when no country is given.
  const [country, region] = useWatch({ control, name: ['business_address_country', 'business_region'] })
  return taxLabelsOf(country || region)
}

/** A due date that the terms gave goes on following them and the issue date. */
function useDueDateByTerms({ control, getValues, setValue }: UseFormReturn<InvoiceForm>) {
  const [payment_terms, issue_date] = useWatch({ control, name: ['payment_terms', 'issue_date'] })
  // The due date is passed as blank on purpose: the result then comes from the terms and the issue
  // date, and not from the date in the field.
  const due = dueDateUnder(payment_terms, { issue_date, due_date: '' }, todayIn())
  // Starts with the date derived at mounting, so that just opening an invoice changes nothing.
  const earlier = useRef(due)
  useEffect(() => {
    // Terms that give no date leave both the field and the remembered date alone, so the link
    // resumes once there are terms again.
    if (!due || due === earlier.current) return
    // With terms of 30 days, moving the issue date from 1 to 2 March moves the derived date from
    // 31 March to 1 April. A field that is blank or still says 31 March follows; one set to 15
    // April stays.
    if (['', earlier.current].includes(getValues('due_date'))) setValue('due_date', due)
    // Updated even if a typed date was kept, as the next comparison must be with the newest
    // derived date.
    earlier.current = due
  }, [due, getValues, setValue])
}

export function InvoiceDates({ form, kind }: { form: UseFormReturn<InvoiceForm>; kind: InvoiceKind }) {
  const { control } = form
  // Sits with the date fields, so the due date follows the terms for as long as these are mounted,
  // for either kind of invoice.
  useDueDateByTerms(form)
  return (
    <AutoGrid min={190} keepEmpty>
      {kind === 'payroll' && (
        <>
          <FormDate control={control} name="period_start" label="Period start" size="small" />
          <FormDate control={control} name="period_end" label="Period end" size="small" />
        </>
      )}
      <FormDate control={control} name="issue_date" label="Issue date" size="small" />
      <FormDate control={control} name="due_date" label="Due date" size="small" />
      <FormSelect control={control} name="payment_terms" label="Payment terms" options={TERMS} />
      <FormText control={control} name="currency" label="Currency" />
      <FormSelect control={control} name="status" label="Status" options={STATUSES} />
    </AutoGrid>
  )
}

export function LeftOutOfInvoice({ control }: Props) {
  // The values arrive in the order of the names, so the two lists must be changed together.
  const [from, to, departmentId, employeeIds, isFromPayroll] = useWatch({
    control,
    name: ['period_start', 'period_end', 'department_id', 'recruiter_ids', 'auto_from_payroll'],
  })
  // Called whatever the switch says, because a hook may not be conditional. Only the alert depends
  // on it: lines typed by hand leave nobody out of a payroll.
  const leftOut = useLeftOut({ from, to, departmentId, employeeIds })
  return isFromPayroll && <LeftOutAlert {...leftOut} />
}

export function BusinessInfo({ control }: Props) {
  // Names the tax ID field after the country entered further down in this same section.
  const labels = useTaxLabels({ control })
  return (
    <Section title="Your business info" description="Prefilled from Company Profile; editable per invoice.">
      <AutoGrid min={240}>
        <FormText control={control} name="business_name" label="Business legal name" />
        <FormCode
          control={control}
          name="business_tax_id"
          label={labels.number}
          helperText="Enter your business tax ID if applicable."
        />
        <FormText control={control} name="business_region" label="Region (auto)" helperText="Country/region code." />
        <FormText control={control} name="business_address_street" label="Business address street" />
        <FormText control={control} name="business_address_city" label="City" />
        <FormText control={control} name="business_address_state" label="State/Province" />
        <FormCode control={control} name="business_address_zip" label="Postal / ZIP" />
        <FormText control={control} name="business_address_country" label="Country" />
        <FormCode control={control} name="po_number" label="PO number / reference" />
      </AutoGrid>
    </Section>
  )
}

/**
 * Nothing is calculated here; these fields just record how the invoice is to be built. The first
 * switch also decides whether LeftOutOfInvoice shows its alert. The percentage and the flat fee
 * are separate fields, and filling one does not clear the other.
 */
export const OutsourcingFields = ({ control }: Props) => (
  <>
    <FormSwitch
      control={control}
      name="auto_from_payroll"
      label="Auto-generate lines from finalized payroll"
      helperText="When auto-generate is on, Korvanta pulls wages and employer costs from finalized payroll for the selected period. You can still add extra fees with line items below."
    />
    <Section title="Outsourcing billing">
      <Row sx={{ gap: 0 }}>
        <FormSwitch control={control} name="breakdown_by_employee" label="Break down by employee" />
        <HelpTip about="the breakdown" label="Break down by employee info">
          When ON, Korvanta creates one line per employee using that employee’s gross pay. When OFF, it creates one
          combined ‘Workforce services (gross payroll)’ line for the period.
        </HelpTip>
      </Row>
      <AutoGrid min={300}>
        <FormNumber
          control={control}
          name="agency_fee_percent"
          label="Outsourcing & management fee (%)"
          placeholder="20"
          helperText="Applied to gross services total."
          unit={
            <HelpTip about="the fee" label="Agency fee percent info">
              Adds a markup percentage on top of the gross services total. Example: Gross 4,336.50 with 20% fee adds
              867.30 → Total 5,203.80.
            </HelpTip>
          }
        />
        <FormNumber
          control={control}
          name="agency_fee_flat"
          label="Outsourcing & management fee (flat)"
          placeholder="50"
          unit={
            <HelpTip about="the flat fee" label="Admin fee info">
              Adds a fixed fee to the invoice. Example: Add 50.00 to cover processing/management.
            </HelpTip>
          }
        />
      </AutoGrid>
    </Section>
  </>
)

/** A tax total that was the rate's goes on being that; any other is somebody's own, and stays. */
function useTaxByRate({ control, getValues, setValue }: UseFormReturn<InvoiceForm>, isSimple: boolean) {
  const [lines, discount_total, tax_rate] = useWatch({ control, name: ['lines', 'discount_total', 'tax_rate'] })
  // Worked out at each render from the watched lines, discount and rate, so an edit to any of them
  // reaches the effect below.
  const tax = taxByRate({ lines, discount_total, tax_rate })
  // Begins with the tax that the rate gives at mounting. A stored total equal to it counts as the
  // rate's and will follow; a different one counts as somebody's own.
  const earlier = useRef(tax)
  useEffect(() => {
    // Without a discount, lines of 200 at 10% give 20. When they grow to 300, a total that still
    // says 20 becomes 30, while one typed as 25 stays. On a payroll invoice the total is left
    // alone.
    if (isSimple && getValues('tax_total') === earlier.current) setValue('tax_total', tax)
    // Moves on even when nothing was written. Otherwise a later match would be tested against an
    // outdated tax.
    earlier.current = tax
  }, [isSimple, tax, getValues, setValue])
  // Handed back so that the caller can choose its hint without watching the field again.
  return tax_rate
}

export function TaxFields({ form, kind }: { form: UseFormReturn<InvoiceForm>; kind: InvoiceKind }) {
  const { control } = form
  const labels = useTaxLabels({ control })
  const isSimple = kind === 'simple'
  // Called for both kinds, since hooks must run in the same order at each render; the flag
  // switches the writing off instead.
  const rate = useTaxByRate(form, isSimple)
  // Null means that no rate is set, and the total is then the user's to enter. A rate of 0 counts
  // as set and keeps the automatic hint.
  const taxHint =
    isSimple && rate !== null
      ? 'Auto-calculated from tax rate unless you override it.'
      : 'Enter total tax for this invoice (optional).'
  // The rate field exists on simple invoices alone, whereas the tax and discount totals are
  // offered for both kinds.
  return (
    <>
      {isSimple && (
        <Muted>
          Simple invoice: enter your own line items. Period fields are optional and payroll data is not auto-loaded.
        </Muted>
      )}
      <AutoGrid min={240}>
        {isSimple && (
          <FormNumber
            control={control}
            name="tax_rate"
            label={labels.rate}
            max={100}
            helperText="If set, Korvanta calculates Tax total automatically."
          />
        )}
        <FormNumber control={control} name="tax_total" label="Tax total" helperText={taxHint} />
        <FormNumber
          control={control}
          name="discount_total"
          label="Discount total"
          helperText="Enter total discount (optional)."
        />
      </AutoGrid>
    </>
  )
}
