/*
 * Lays out the Stripe tab: the account card, the checkout summary, and a help section that can
 * open the tax guide. In app mode a notice pointing to the web version stands in for all of it.
 * The hub holds the company profile query and a single set of Stripe actions and passes them down,
 * so the account card and the guide share one busy state and one failure.
 */
import OpenInNew from '@mui/icons-material/OpenInNew'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { Suspense, useState } from 'react'
import { Link } from 'react-router'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { paymentSettingsTexts } from '@/core/i18n/resources/en/settings.payments'
import { stripeHubTexts } from '@/core/i18n/resources/en/settings.stripeHub'
import { settingsTabTexts } from '@/core/i18n/resources/en/settings.tabs'
import { useTexts } from '@/core/i18n/useTexts'
import { isAppMode } from '@/core/platform/nativeShell'
import { TextList } from '@/core/ui/dialogs/HelpDrawer'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { WebOnlyNotice } from '@/core/ui/WebOnlyNotice'
import { useStripeConnectActions } from '@/services/shared/stripeConnectActions'
import { settingsTabPath } from '../hub/settingsPlaces'
import { companyProfileQuery } from '../shared/companyProfile'
import { StripeTaxGuideDialog } from '../tax/StripeTaxGuideDialog'
import { CheckoutSummaryCard } from './CheckoutSummaryCard'
import { ConnectStatusCard } from './ConnectStatusCard'

/**
 * The choice is made here, apart from `StripeHub`, so that in app mode the hub is not mounted and
 * its hooks neither load the profile nor set up the Stripe actions.
 */
export function StripeHubPanel() {
  const { webOnly } = useTexts(paymentSettingsTexts)
  const { stripe: tab } = useTexts(settingsTabTexts)
  if (isAppMode())
    return (
      <SectionCard title={tab} description={webOnly.stripeDescription}>
        <WebOnlyNotice title={webOnly.stripe} webPath={settingsTabPath('stripe-hub')} />
      </SectionCard>
    )
  return <StripeHub />
}

function StripeHub() {
  const { help, buttons } = useTexts(stripeHubTexts)
  const { saveFailed } = useTexts(settingsCommonTexts)
  const { noOnboardingLink } = useTexts(paymentSettingsTexts)
  // Uses the shared query key, so it reads the same cache entry as other screens that use
  // `companyProfileQuery`.
  const profile = useQuery(companyProfileQuery)
  const actions = useStripeConnectActions({ noLinkText: noOnboardingLink })
  const [isGuideOpen, setIsGuideOpen] = useState(false)
  // One alert for two places: the account card shows it on the page, and the guide shows it too,
  // because its dashboard button runs the same actions.
  const failure = <FailureAlert of={actions} fallback={saveFailed} />

  // The guide is mounted only while open, inside its own `Suspense`, so the page stays in place if
  // the guide has to wait for its texts. Until the profile has loaded, `prices_include_tax` is
  // undefined and the guide is told false.
  return (
    <Stack spacing={2.5}>
      <ConnectStatusCard actions={actions} actionFailure={failure} />
      <CheckoutSummaryCard profile={profile} />
      <SectionCard title={help.title} description={help.description}>
        <TextList items={help.items} />
        <Row>
          <Button variant="outlined" onClick={() => setIsGuideOpen(true)}>
            {buttons.taxGuide}
          </Button>
          <Button component={Link} to={settingsTabPath('checkout')}>
            {buttons.checkout}
          </Button>
          <Button component={Link} to="/manager/payments" endIcon={<OpenInNew />}>
            {buttons.payments}
          </Button>
        </Row>
      </SectionCard>
      <Suspense>
        {isGuideOpen && (
          <StripeTaxGuideDialog
            pricesIncludeTax={Boolean(profile.data?.prices_include_tax)}
            notice={failure}
            onOpenStripe={actions.openDashboard}
            onClose={() => setIsGuideOpen(false)}
          />
        )}
      </Suspense>
    </Stack>
  )
}
