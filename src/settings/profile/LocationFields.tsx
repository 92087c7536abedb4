import { type UseFormReturn, useWatch } from 'react-hook-form'
import { FormSelect, FormText } from '@/core/ui/form/FormFields'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FormattedText } from '../fields/FormattedText'
import { codeOptions, isCanada, keptRegion, profileProvinceCodes } from '../fields/regions'
import { formatPostalCode, type ProfileForm } from './profileForm'

const countries = optionsOf({ CA: 'Canada', QC: 'Canada - Quebec (QST)', US: 'United States', OTHER: 'Other' })
const REGION_HEADINGS: Record<string, string> = { US: 'United States', CA: 'Canada', QC: 'Quebec' }
const NAME_AND_EMAIL = 'Name and Email are required.'

const POSTAL_CODE = {
  label: 'Postal Code (A1A 1A1)',
  helperText: 'Format: A1A 1A1 (uppercase, with space)',
  input: { title: 'Format: A1A 1A1', pattern: '[A-Z][0-9][A-Z] [0-9][A-Z][0-9]' },
}
const ZIP_CODE = {
  label: 'ZIP Code (e.g., 12345 or 12345-6789)',
  helperText: 'Format: 12345 or 12345-6789',
  input: { title: 'Format: 12345 or 12345-6789', pattern: '\\d{5}(-\\d{4})?' },
}

export function LocationFields({ form: { control, setValue, getValues } }: { form: UseFormReturn<ProfileForm> }) {
  const country = useWatch({ control, name: 'country_code' }) ?? ''
  const provinces = profileProvinceCodes(country)
  const heading = { value: 'heading', label: REGION_HEADINGS[country] ?? 'Other', disabled: true }
  const { input, ...postal } = isCanada(country) ? POSTAL_CODE : ZIP_CODE

  function chooseCountry(code: string) {
    setValue('country_code', code)
    setValue('province_code', keptRegion(getValues('province_code'), profileProvinceCodes(code)))
  }

  return (
    <AutoGrid min={400}>
      <SelectField<string> label="Country Code" options={countries} value={country} onChange={chooseCountry} />
      <FormSelect
        control={control}
        name="province_code"
        label="Province / State Code"
        options={[heading, ...codeOptions(provinces)]}
        disabled={!provinces.length}
      />
      <FormText control={control} name="name" label="Company Name" required={NAME_AND_EMAIL} />
      <FormText control={control} name="email" label="Email" type="email" required={NAME_AND_EMAIL} />
      <FormText control={control} name="phone" label="Phone" type="tel" />
      <FormText control={control} name="naics_code" label="NAICS Code" />
      <FormText control={control} name="website" label="Website" />
      <FormText control={control} name="address_street" label="Street Address" />
      <FormText control={control} name="address_city" label="City" />
      <FormattedText
        control={control}
        name="address_zip"
        {...postal}
        format={(typed) => formatPostalCode(typed, country)}
        slotProps={{ htmlInput: input, inputLabel: { required: true } }}
      />
    </AutoGrid>
  )
}
