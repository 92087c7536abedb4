/*
 * Edits how prices are taxed and in which currency they are shown. All values are watched, so one
 * choice reshapes the other fields: the country decides between a list of regions and a free code,
 * and localized pricing fixes the currency. Changes go only into the form that the parent saves,
 * and the warnings at the end weigh the current choice before that happens.
 */
import Alert from '@mui/material/Alert'
import { type UseFormReturn, useFormState, useWatch } from 'react-hook-form'
import { useLanguage } from '@/core/i18n/currentLanguage'
import { checkoutSettingsTexts } from '@/core/i18n/resources/en/settings.checkout'
import { paymentSettingsTexts } from '@/core/i18n/resources/en/settings.payments'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { currencyOptions } from '@/core/money/currency'
import { FormCode, FormSelect, FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { WithHelp } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { LogoPreview } from '../fields/LogoPreview'
import { codeOptions, keptRegion, taxRegionChoices, upperCase } from '../fields/regions'
import { type CheckoutForm, localizedCurrency } from './checkoutSettings'
import { TaxNote } from './TaxNote'

export function TaxLocalizationFields({ form: { control, setValue } }: { form: UseFormReturn<CheckoutForm> }) {
  const texts = useTexts(checkoutSettingsTexts)
  const { taxInfo } = useTexts(paymentSettingsTexts)
  const currencies = currencyOptions(useLanguage()).map(({ code, label }) => ({ value: code, label }))
  // Watching without names gives all values, typed as possibly missing, hence the defaults on the
  // next line.
  const values = useWatch({ control })
  const { tax_country_code: country = '', display_currency = '', logo_url = '' } = values
  // An empty list means that no regions are known for the country, and the region becomes a code
  // typed by hand.
  const regions = taxRegionChoices(country)
  // With 'LOCALIZED' and the tax country 'CA', this is the currency of 'CA' whatever
  // `display_currency` holds. With no tax country chosen, the company's own country decides.
  const forcedCurrency = localizedCurrency(values)
  // The form's default values are the yardstick, not the previous choice: from a default of 'USD',
  // going to 'EUR' and back to 'USD' ends the warning.
  const savedCurrency = useFormState({ control }).defaultValues?.display_currency ?? ''
  // The forced currency is shown but not written into the form, so leaving localized pricing
  // before a save brings the user's own choice back.
  const currency = forcedCurrency ?? display_currency

  // Country and region must change together, or a region of the old country could be saved with
  // the new one. `values` is this render's snapshot, so the region read here is still the old one
  // after the first call.
  function chooseCountry(code: string) {
    setValue('tax_country_code', code)
    setValue('tax_region_code', keptRegion(values.tax_region_code, taxRegionChoices(code)))
  }

  // The two currency warnings are independent. With 'USD' saved and 'PLATFORM_FIXED' set, choosing
  // 'EUR' shows both: it differs from the saved currency and from 'USD'. The logo's address is
  // trimmed for the preview just as it is for saving.
  return (
    <Section title={texts.section.tax}>
      <div>
        <WithHelp about={texts.pricesIncludeTax.label} label={taxInfo} help={<TaxNote topic="pricesIncludeTax" />}>
          <FormSwitch control={control} name="prices_include_tax" label={texts.pricesIncludeTax.label} />
        </WithHelp>
        <Muted sx={{ mb: 1 }}>{texts.pricesIncludeTax.helperText}</Muted>
      </div>
      <AutoGrid min={400}>
        <FormSelect
          control={control}
          name="charge_currency_mode"
          label={texts.chargeCurrencyMode.label}
          options={optionsOf(texts.chargeModes)}
        />
        <SelectField<string>
          label={texts.taxCountry.label}
          options={[
            { value: '', label: <em>{texts.taxCountry.placeholder}</em> },
            ...optionsOf(texts.taxCountry.names),
          ]}
          value={country}
          onChange={chooseCountry}
        />
        {regions.length > 0 ? (
          <FormSelect
            control={control}
            name="tax_region_code"
            label={texts.taxRegion.label}
            options={codeOptions(regions)}
          />
        ) : (
          <FormCode
            control={control}
            name="tax_region_code"
            label={texts.taxRegion.codeLabel}
            helperText={texts.taxRegion.codeHint}
            format={upperCase}
          />
        )}
        <SelectField<string>
          label={texts.displayCurrency.label}
          options={currencies}
          value={currency}
          onChange={(code) => setValue('display_currency', code)}
          helperText={values.charge_currency_mode === 'LOCALIZED' && texts.displayCurrency.localized}
          slotProps={{ select: { readOnly: Boolean(forcedCurrency) } }}
        />
        <FormText control={control} name="logo_url" label={texts.logo.label} helperText={texts.logo.hint} />
        {logo_url.trim() ? (
          <LogoPreview url={logo_url.trim()} alt={texts.logo.alt} maxHeight={80} />
        ) : (
          <Muted sx={{ pt: 1 }}>{texts.logo.none}</Muted>
        )}
      </AutoGrid>
      {currency !== savedCurrency && (
        <Alert severity="warning">
          {fill(texts.displayCurrency.unconverted, { from: savedCurrency, to: currency })}
        </Alert>
      )}
      {values.charge_currency_mode === 'PLATFORM_FIXED' && display_currency !== 'USD' && (
        <Alert severity="warning">{texts.displayCurrency.differs}</Alert>
      )}
    </Section>
  )
}
