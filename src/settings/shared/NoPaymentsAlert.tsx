import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { Suspense } from 'react'
import { Link } from 'react-router'
import { checkoutSettingsTexts } from '@/core/i18n/resources/en/settings.checkout'
import { settingsTabTexts } from '@/core/i18n/resources/en/settings.tabs'
import { useTexts } from '@/core/i18n/useTexts'
import { useStripeConnectStatus } from '@/services/shared/stripeConnectStatus'
import { settingsTabPath } from '../hub/settingsPlaces'
import { companyProfileQuery } from './companyProfile'

/** A warning with the way to the settings tab that ends it. */
export function TabAlert({ tab, text }: { tab: 'checkout' | 'stripe'; text: string }) {
  const button = (
    <Button color="inherit" size="small" component={Link} to={settingsTabPath(tab)}>
      {useTexts(settingsTabTexts)[tab]}
    </Button>
  )
  return (
    <Alert severity="warning" action={button}>
      {text}
    </Alert>
  )
}

const NoPayments = () => <TabAlert tab="checkout" text={useTexts(checkoutSettingsTexts).noPayments} />

/** Says that clients can buy nothing while the checkout takes no payments. */
export function NoPaymentsAlert() {
  const { data: profile } = useQuery(companyProfileQuery)
  const { needsOnboarding } = useStripeConnectStatus()
  const isUnpaid = profile && (!profile.enable_stripe_payments || needsOnboarding)
  // Its texts load once it is known: the page around it stays.
  return <Suspense>{isUnpaid && <NoPayments />}</Suspense>
}
