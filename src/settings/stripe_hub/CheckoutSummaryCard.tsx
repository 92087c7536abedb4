/*
 * Sums up how the company's checkout is set, without editing it: its mode, what it allows, its
 * publishable key, its currencies and its tax region. The card draws the frame and the links to
 * the pages where these values are changed, and the inner summary turns the loaded record into
 * words. The parent passes the query in, so nothing here starts a request. The record may lack any
 * key, so the summary has to cope with absent values.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { Link } from 'react-router'
import { commonTexts } from '@/core/i18n/resources/en/common'
import { companyProfileTexts } from '@/core/i18n/resources/en/manager.companyProfile'
import { checkoutSettingsTexts } from '@/core/i18n/resources/en/settings.checkout'
import { stripeHubTexts } from '@/core/i18n/resources/en/settings.stripeHub'
import { useTexts } from '@/core/i18n/useTexts'
import { CopyButton } from '@/core/ui/CopyButton'
import { Fact, Facts } from '@/core/ui/Facts'
import { type Load, Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { chargeModeOf, checkoutModeOf } from '../checkout/checkoutSettings'
import { maskedKey, publishableKeyOf } from '../checkout/publishableKey'
import { upperCase } from '../fields/regions'
import { settingsTabPath } from '../hub/settingsPlaces'
import type { CompanyProfile } from '../shared/companyProfile'

/**
 * Takes the whole query state rather than the bare record, because `Loaded` needs it to tell
 * waiting and failure from data. The title and the links stay outside `Loaded`, so they are there
 * even when the record can't be read.
 */
export function CheckoutSummaryCard({ profile }: { profile: Load<CompanyProfile> }) {
  const { checkout, buttons } = useTexts(stripeHubTexts)
  const { loadFailed } = useTexts(checkoutSettingsTexts)
  return (
    <SectionCard
      title={checkout.title}
      description={checkout.description}
      actions={
        <>
          <Button size="small" variant="outlined" component={Link} to={settingsTabPath('checkout')}>
            {buttons.checkout}
          </Button>
          <Button size="small" variant="outlined" component={Link} to="/admin/CompanyProfile">
            {buttons.profile}
          </Button>
        </>
      }
    >
      <Loaded query={profile} failureText={loadFailed}>
        {(stored) => <CheckoutSummary profile={stored} />}
      </Loaded>
    </SectionCard>
  )
}

function CheckoutSummary({ profile }: { profile: CompanyProfile }) {
  const { checkout } = useTexts(stripeHubTexts)
  const { payments } = useTexts(companyProfileTexts)
  const { chargeModes } = useTexts(checkoutSettingsTexts)
  const { yes, no } = useTexts(commonTexts)
  // A null, missing or empty code ends up as the not-set words instead of a blank fact.
  const code = (value: string | null | undefined) => upperCase(value) || payments.notSet
  // `isAllowed` is unknown because the stored flag may be true, false, null or absent, and only
  // its truthiness counts. With `enable_stripe_payments` null, the chip is grey and reads "not
  // set"; with true, it takes `color` and reads "allowed".
  const allowance = (label: string, isAllowed: unknown, color: StatusColor) => (
    <StatusChip
      color={isAllowed ? color : 'default'}
      label={`${label}: ${isAllowed ? payments.allowed : payments.notSet}`}
    />
  )
  // The tax chip answers yes or no and keeps one colour, since neither answer is better than the
  // other. The charge mode has two outcomes: whatever is not LOCALIZED is shown as PLATFORM_FIXED.
  return (
    <>
      <Typography sx={{ fontWeight: 600 }}>{checkout.modes[checkoutModeOf(profile)]}</Typography>
      <Row>
        {allowance(payments.stripePayments, profile.enable_stripe_payments, 'success')}
        {allowance(payments.cardsOnFile, profile.allow_card_on_file, 'primary')}
        <StatusChip label={`${payments.pricesIncludeTax}: ${profile.prices_include_tax ? yes : no}`} />
      </Row>
      <Box sx={{ typography: 'body2' }}>
        <Facts>
          <Fact label={checkout.key}>
            <PublishableKey value={publishableKeyOf(profile)} />
          </Fact>
          <Fact label={payments.chargeCurrencyMode}>
            {chargeModeOf(profile) === 'LOCALIZED' ? chargeModes.LOCALIZED : chargeModes.PLATFORM_FIXED}
          </Fact>
          <Fact label={payments.displayCurrency}>{code(profile.display_currency)}</Fact>
          <Fact label={payments.taxCountry}>{code(profile.tax_country_code)}</Fact>
          <Fact label={payments.taxRegion}>{code(profile.tax_region_code)}</Fact>
        </Facts>
      </Box>
    </>
  )
}

/**
 * Shows the key masked but copies it whole, so `text` must stay the full value. An empty value
 * gives a warning text and no copy button. `dir="ltr"` keeps the key's characters in order on a
 * right-to-left page.
 */
function PublishableKey({ value }: { value: string }) {
  const { noKey, copy, copied, copyFailed } = useTexts(stripeHubTexts).checkout
  if (!value) return <Box sx={{ color: 'warning.text' }}>{noKey}</Box>
  return (
    <Row>
      <code dir="ltr">{maskedKey(value)}</code>
      <CopyButton iconOnly text={value} label={copy} copiedText={copied} failureText={copyFailed} sx={{ my: -0.75 }} />
    </Row>
  )
}
