import TextField from '@mui/material/TextField'
import type { UseFormReturn } from 'react-hook-form'
import { currencySign } from '@/core/money/formatMoney'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormNumber, FormSelect, FormText } from '@/core/ui/form/FormFields'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import type { Employee } from '../shared/employee'
import { canadaProvinceCodes, usStateCodes } from '../shared/regionCodes'
import { DepartmentSelect } from '../shared/StaffFilter'
import { postalCodeOf } from './profileForm'

const COUNTRIES = optionsOf<string>({ Canada: 'Canada', USA: 'USA' })
const REGIONS: Record<string, readonly string[] | undefined> = { Canada: canadaProvinceCodes, USA: usStateCodes }
const PERCENT = { min: 0, max: 100 }

export function DetailsCard({ form: { control, watch, setValue } }: { form: UseFormReturn<Employee> }) {
  const { country = '', province = '', department_id = null, address_zip } = watch()
  const isCanada = country === 'Canada'
  function changeCountry(next: string) {
    setValue('country', next)
    if (!REGIONS[next]?.includes(province)) setValue('province', '')
  }

  return (
    <SectionCard>
      <AutoGrid min={280} keepEmpty sx={{ alignItems: 'start' }}>
        <FormText control={control} name="first_name" label="First Name" />
        <FormText control={control} name="last_name" label="Last Name" />
        <FormText
          control={control}
          name="role"
          label="Public title / role"
          helperText="Shown on public pages like services and the meeting link."
        />
        <FormText control={control} name="email" label="Email" />
        <FormText control={control} name="phone" label="Phone" />
        <DepartmentSelect emptyLabel="None" value={department_id} onChange={(id) => setValue('department_id', id)} />
        <FormNumber control={control} name="hourly_rate" label={`Hourly Rate (${currencySign()})`} min={0} />
        <FormText control={control} name="insurance_number" label="Insurance Number" />
        <FormText control={control} name="sin" label="SIN" />
        <FormDate control={control} name="hire_date" label="Hiring Date" />
        <FormText control={control} name="address_street" label="Street Address" />
        <SelectField label="Country" options={COUNTRIES} value={country} onChange={changeCountry} />
        <FormSelect
          control={control}
          name="province"
          label="Province / State"
          options={(REGIONS[country] ?? []).map((value) => ({ value, label: value }))}
        />
        <FormText control={control} name="address_city" label="City" />
        <TextField
          label={isCanada ? 'Postal Code (A1A 1A1)' : 'ZIP / Postal Code'}
          helperText={isCanada ? 'Format: A1A 1A1 (uppercase, with space)' : 'Format: 12345 or 12345-6789'}
          value={address_zip}
          onChange={({ target }) => setValue('address_zip', postalCodeOf(target.value, country))}
        />
        {/^ca/i.test(country) && (
          <>
            <FormNumber
              control={control}
              name="rrsp_percent"
              label="RRSP Contribution (%)"
              {...PERCENT}
              helperText="Percent of pay contributed to RRSP. 0–100%. Leave blank if no RRSP contribution."
            />
            <FormNumber
              control={control}
              name="rrsp_employer_percent"
              label="Employer RRSP Match (%)"
              {...PERCENT}
              helperText="Optional employer RRSP match for reporting. Paid by the company; does not reduce employee net pay. 0–100%. Leave blank if no match."
            />
          </>
        )}
      </AutoGrid>
    </SectionCard>
  )
}
