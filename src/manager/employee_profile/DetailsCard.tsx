/*
 * Lays out an employee's personal, contact, address and wage fields. Most are bound to the form by
 * name, while department and country are set by hand because their values need a lookup or a
 * follow-up change. The country steers the rest of the address: which regions are offered, how the
 * postal code is labelled and formatted, and whether the RRSP percentages appear. Saving is left
 * to the owner of the form.
 */
import { useQuery } from '@tanstack/react-query'
import type { UseFormReturn } from 'react-hook-form'
import { commonTexts } from '@/core/i18n/resources/en/common'
import { employeeProfileTexts } from '@/core/i18n/resources/en/manager.employeeProfiles'
import { employeeRecordTexts } from '@/core/i18n/resources/en/manager.employeeRecord'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { currencySign } from '@/core/money/formatMoney'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormCode, FormNumber, FormSelect, FormText } from '@/core/ui/form/FormFields'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { WithHelp } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { departmentsQuery } from '../shared/departmentsQuery'
import type { Employee } from '../shared/employee'
import { addressRegionCodes } from '../shared/regionCodes'
import { DepartmentSelect } from '../shared/StaffFilter'
import { postalCodeOf } from './profileForm'

/**
 * These fields appear while the country begins with "ca" in any case, so both "Canada" and "CA"
 * bring them up. Their names serve as form fields and as keys of the texts, so the two have to
 * agree.
 */
const RRSP_FIELDS = ['rrsp_percent', 'rrsp_employer_percent'] as const

interface Props {
  form: UseFormReturn<Employee>
  /** An emptied wage would be paid as 0, which has to be meant. */
  hasWage: boolean
}

/**
 * With hasWage, an emptied hourly rate fails validation with a message while a typed 0 passes.
 * Without it, the field may stay empty.
 */
export function DetailsCard({ form: { control, watch, setValue }, hasWage }: Props) {
  const { form: texts } = useTexts(employeeProfileTexts)
  const { rrsp, departmentsFailed } = useTexts(employeeRecordTexts)
  const { none } = useTexts(commonTexts)
  // Watching the form makes the card render again on a change, which keeps the region list, the
  // postal texts and the RRSP fields in step with the country.
  const { country, province, department_id } = watch()
  // The select gets the id only once the department is found in the loaded list. While the list is
  // loading, or if it lacks the id, the select gets null, but the id in the form is left as it
  // was.
  const department = useQuery(departmentsQuery).data?.find(({ id }) => id === department_id)
  // The zip code's hint doubles as its help text, so the field below can read label, hint and help
  // in either case.
  const postal = country === 'Canada' ? texts.postalCode : { ...texts.zipCode, help: texts.zipCode.hint }

  // Both fields have to change together: a province that the next country does not list is
  // emptied, since the select would have no option for it. A code that is listed stays, and a
  // missing province is looked up as an empty string.
  function changeCountry(next: string) {
    setValue('country', next)
    if (!addressRegionCodes(next).includes(province ?? '')) setValue('province', '')
  }

  return (
    <SectionCard>
      <AutoGrid min={280} keepEmpty sx={{ alignItems: 'start' }}>
        <FormText control={control} name="first_name" label={texts.firstName} />
        <FormText control={control} name="last_name" label={texts.lastName} />
        <FormText control={control} name="role" label={texts.role} helperText={texts.roleHint} />
        <FormText control={control} name="email" label={texts.email} />
        <FormCode control={control} name="phone" label={texts.phone} />
        <DepartmentSelect
          label={texts.department}
          emptyLabel={none}
          failureText={departmentsFailed}
          value={department?.id ?? null}
          onChange={(id) => setValue('department_id', id)}
        />
        <FormNumber
          control={control}
          name="hourly_rate"
          label={fill(texts.hourlyRate, { sign: currencySign() })}
          min={0}
          rules={{ validate: (rate) => !hasWage || typeof rate === 'number' || texts.rateMissing }}
        />
        <FormCode control={control} name="insurance_number" label={texts.insuranceNumber} />
        <FormCode control={control} name="sin" label={texts.sin} />
        <FormDate control={control} name="hire_date" label={texts.hireDate} />
        <FormText control={control} name="address_street" label={texts.street} />
        <SelectField
          label={texts.country}
          options={optionsOf<string>(texts.countries)}
          value={country ?? ''}
          onChange={changeCountry}
        />
        <FormSelect
          control={control}
          name="province"
          label={texts.province}
          options={addressRegionCodes(country).map((value) => ({ value, label: value }))}
        />
        <FormText control={control} name="address_city" label={texts.city} />
        <WithHelp about={postal.label} help={postal.help}>
          <FormCode
            control={control}
            name="address_zip"
            label={postal.label}
            helperText={postal.hint}
            format={(typed) => postalCodeOf(typed, country)}
          />
        </WithHelp>
        {/^ca/i.test(country ?? '') &&
          RRSP_FIELDS.map((name) => (
            <WithHelp key={name} about={rrsp[name].label} help={rrsp[name].help}>
              <FormNumber control={control} name={name} label={rrsp[name].label} min={0} max={100} />
            </WithHelp>
          ))}
      </AutoGrid>
    </SectionCard>
  )
}
