/*
 * Fills the checkout tab: it loads the company record and hands it to the form, with the tax setup
 * card below. In the app it shows a notice pointing to the web page instead.
 */
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { checkoutSettingsTexts } from '@/core/i18n/resources/en/settings.checkout'
import { paymentSettingsTexts } from '@/core/i18n/resources/en/settings.payments'
import { settingsTabTexts } from '@/core/i18n/resources/en/settings.tabs'
import { useTexts } from '@/core/i18n/useTexts'
import { isAppMode } from '@/core/platform/nativeShell'
import { Loaded } from '@/core/ui/Loaded'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { WebOnlyNotice } from '@/core/ui/WebOnlyNotice'
import { settingsTabPath } from '../hub/settingsPlaces'
import { editedProfileQuery } from '../shared/companyProfile'
import { StripeTaxSetupCard } from '../tax/StripeTaxSetupCard'
import { CheckoutSettingsForm } from './CheckoutSettingsForm'

export function CheckoutPaymentsSettings() {
  const texts = useTexts(checkoutSettingsTexts)
  const { webOnly } = useTexts(paymentSettingsTexts)
  const { checkout: tab } = useTexts(settingsTabTexts)
  // Hooks must run in the same order on each render, so this one stands before the early return.
  // `enabled` keeps it from loading a record that the app's notice does not need.
  const profile = useQuery({ ...editedProfileQuery('checkout'), enabled: !isAppMode() })

  if (isAppMode())
    return (
      <SectionCard title={tab} description={webOnly.checkoutDescription}>
        <WebOnlyNotice title={webOnly.checkout} webPath={settingsTabPath('checkout')} />
      </SectionCard>
    )

  // The tax card stands outside `Loaded`, so it does not depend on the record being read.
  return (
    <Stack spacing={2.5}>
      <SectionCard title={texts.title} description={texts.subheader}>
        <Loaded query={profile} failureText={texts.loadFailed} words="fixed">
          {(stored) => <CheckoutSettingsForm stored={stored} />}
        </Loaded>
      </SectionCard>
      <StripeTaxSetupCard />
    </Stack>
  )
}
