/*
 * Shows the payment, tax and currency settings of a profile for reading, with a button that leads
 * to the checkout settings. It follows the values held by the profile form, turns codes into
 * words, and puts a "not set" text where a tax value is missing. Whether payments are enabled also
 * decides between a notice about tax registrations and a warning to turn payments on.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { type Control, useWatch } from 'react-hook-form'
import { Link } from 'react-router'
import { useLanguage } from '@/core/i18n/currentLanguage'
import { commonTexts } from '@/core/i18n/resources/en/common'
import { companyProfileTexts } from '@/core/i18n/resources/en/manager.companyProfile'
import { checkoutSettingsTexts } from '@/core/i18n/resources/en/settings.checkout'
import { TaggedText } from '@/core/i18n/TaggedText'
import { useTexts } from '@/core/i18n/useTexts'
import { currencyLabel } from '@/core/money/currency'
import { buildSettings } from '@/core/settings'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { Fact, Facts } from '@/core/ui/Facts'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Muted } from '@/core/ui/Muted'
import { chargeModeOf } from '../checkout/checkoutSettings'
import { LogoPreview } from '../fields/LogoPreview'
import { upperCase } from '../fields/regions'
import { settingsTabPath } from '../hub/settingsPlaces'
import { type ProfileForm, profileCurrency } from './profileForm'

/**
 * Built once outside the component, as it depends on nothing but the build's settings. TaggedText
 * puts it where the text has its link tag.
 */
const taxDashboard = <ExternalLink color="inherit" href={`${buildSettings.paymentDashboardOrigin}/tax/registrations`} />

/**
 * A code without a label is shown as it is, so a new value stays visible. An empty code gives an
 * empty string, which lets the caller fall back to its "not set" text.
 */
const labelOf = (labels: Record<string, string>, code: string) => labels[code] ?? code

/** Only shown here: the checkout tab edits all of it. */
export function PaymentsSummary({ control }: { control: Control<ProfileForm> }) {
  const { payments } = useTexts(companyProfileTexts)
  const { chargeModes, taxCountry, logo } = useTexts(checkoutSettingsTexts)
  const { enabled, disabled, yes, no } = useTexts(commonTexts)
  // With no field named, useWatch follows the whole form, so the summary changes along with
  // unsaved edits. The trusted addresses are split off, and the rest is what the charge mode and
  // currency are worked out from.
  const { trusted_ips: _, ...profile } = useWatch({ control })
  // The tax country wins, and the company's own country stands in when it is empty as well as when
  // it is missing. With "" and "CA" the result is "CA". Both may be empty, and then the row says
  // "not set".
  const country = upperCase(profile.tax_country_code || profile.country_code)

  // useLanguage is a hook called in the middle of this markup. It has to run on each render, so it
  // must not move into one of the conditional parts. The logo is also conditional: without an
  // address, a text says there is none and no preview is drawn.
  return (
    <FoldedSection title={payments.title} description={payments.note}>
      {profile.enable_stripe_payments ? (
        <Alert severity="info">
          <TaggedText text={payments.taxNotice} tags={{ link: taxDashboard }} />
        </Alert>
      ) : (
        <Alert severity="warning">{payments.turnOn}</Alert>
      )}
      <Box sx={{ typography: 'body2' }}>
        <Facts>
          <Fact label={payments.stripePayments}>{profile.enable_stripe_payments ? enabled : disabled}</Fact>
          <Fact label={payments.cardsOnFile}>{profile.allow_card_on_file ? payments.allowed : disabled}</Fact>
          <Fact label={payments.pricesIncludeTax}>{profile.prices_include_tax ? yes : no}</Fact>
          <Fact label={payments.chargeCurrencyMode}>{labelOf(chargeModes, chargeModeOf(profile))}</Fact>
          <Fact label={payments.taxCountry}>{labelOf(taxCountry.names, country) || payments.notSet}</Fact>
          <Fact label={payments.taxRegion}>{profile.tax_region_code || payments.notSet}</Fact>
          <Fact label={payments.displayCurrency}>
            {currencyLabel(upperCase(profileCurrency(profile)), useLanguage())}
          </Fact>
        </Facts>
      </Box>
      <Button variant="outlined" component={Link} to={settingsTabPath('checkout')} sx={{ alignSelf: 'start' }}>
        {payments.manage}
      </Button>
      <Box sx={{ alignSelf: 'start' }}>
        <Muted gutterBottom>{profile.logo_url ? payments.currentLogo : logo.none}</Muted>
        {profile.logo_url && <LogoPreview url={profile.logo_url} alt={logo.alt} maxHeight={60} />}
      </Box>
    </FoldedSection>
  )
}
