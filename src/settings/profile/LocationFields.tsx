/*
 * Lays out the fields for a company's place and contact details within the profile form. The
 * chosen country steers the others: it decides which provinces are offered, how that list is
 * headed, and whether the postal field follows the Canadian or the ZIP format. The values live in
 * the form passed in, so nothing is saved here.
 */
import { type UseFormReturn, useWatch } from 'react-hook-form'
import { companyProfilePageTexts } from '@/core/i18n/resources/en/settings.companyProfile'
import { useTexts } from '@/core/i18n/useTexts'
import { FormCode, FormSelect, FormText } from '@/core/ui/form/FormFields'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { codeOptions, isCanada, keptRegion, profileProvinceCodes } from '../fields/regions'
import { formatPostalCode, type ProfileForm } from './profileForm'

/**
 * An HTML pattern has to match the whole value. It takes capitals and one space, as in "M5J 2N8",
 * which is the shape that formatting gives a typed "m5j2n8".
 */
const POSTAL_CODE_PATTERN = '[A-Z][0-9][A-Z] [0-9][A-Z][0-9]'
/**
 * Takes "12345" and "12345-6789". The backslashes are doubled because this is a string, not a
 * regular expression literal.
 */
const ZIP_CODE_PATTERN = '\\d{5}(-\\d{4})?'

export function LocationFields({ form: { control, setValue, getValues } }: { form: UseFormReturn<ProfileForm> }) {
  const texts = useTexts(companyProfilePageTexts).location
  const country = useWatch({ control, name: 'country_code' }) ?? ''
  // An empty list, for a country without known provinces, disables the select below.
  const provinces = profileProvinceCodes(country)
  const headings: Record<string, string> = texts.provincesOf
  // A disabled first option works as a heading inside the list and cannot be chosen. Countries
  // without a heading of their own get the one for OTHER.
  const heading = { value: 'heading', label: headings[country] ?? texts.provincesOf.OTHER, disabled: true }
  // Any country but Canada, an unset one included, gets the ZIP label and pattern.
  const [postal, pattern] = isCanada(country)
    ? [texts.postalCode, POSTAL_CODE_PATTERN]
    : [texts.zipCode, ZIP_CODE_PATTERN]

  // Changing the country has to settle the province too, or one from the old country could stay in
  // the form without being on offer. That is why the country is a plain SelectField with its own
  // handler, not a field bound straight to the form.
  function chooseCountry(code: string) {
    setValue('country_code', code)
    setValue('province_code', keptRegion(getValues('province_code'), profileProvinceCodes(code)))
  }

  return (
    <AutoGrid min={400}>
      <SelectField<string>
        label={texts.country}
        options={optionsOf(texts.countries)}
        value={country}
        onChange={chooseCountry}
      />
      <FormSelect
        control={control}
        name="province_code"
        label={texts.province}
        options={[heading, ...codeOptions(provinces)]}
        disabled={!provinces.length}
      />
      <FormText control={control} name="name" label={texts.name} required={texts.nameAndEmail} />
      <FormText control={control} name="email" label={texts.email} type="email" required={texts.nameAndEmail} />
      <FormCode control={control} name="phone" label={texts.phone} type="tel" />
      <FormCode control={control} name="naics_code" label={texts.naicsCode} />
      <FormText control={control} name="website" label={texts.website} />
      <FormText control={control} name="address_street" label={texts.street} />
      <FormText control={control} name="address_city" label={texts.city} />
      <FormCode
        control={control}
        name="address_zip"
        label={postal.label}
        helperText={postal.hint}
        format={(typed) => formatPostalCode(typed, country)}
        slotProps={{ htmlInput: { title: postal.format, pattern }, inputLabel: { required: true } }}
      />
    </AutoGrid>
  )
}
