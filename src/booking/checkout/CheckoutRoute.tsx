/*
 * Finds the tenant's slug, loads its checkout settings and renders CheckoutPage once they are
 * there. Until then it shows a loading page, a failure with a retry, or an error when no slug is
 * known. The same content goes either into the shop's frame or, with disableShell, into a plain
 * box for another page to hold.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Container from '@mui/material/Container'
import { useTenantSlug } from '@/core/session/tenantSlug'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { ShopFrame } from '../shop/ShopFrame'
import { CheckoutPage, type CheckoutPlace } from './CheckoutPage'
import { useCheckoutSettings } from './checkoutSettings'

interface Props extends CheckoutPlace {
  slugOverride?: string
  /** Shows the checkout alone, inside another page. */
  disableShell?: boolean
}

/** The one way into the checkout, which never opens before the tenant's payment settings are known. */
export function CheckoutRoute({ slugOverride, disableShell = false, ...place }: Props) {
  const slug = useTenantSlug(slugOverride)
  // The query's data, error and loading state are each checked on their own below, and refetch
  // serves as the retry.
  const { data: settings, error, isLoading, refetch } = useCheckoutSettings(slug)

  // The key remounts the page when the slug changes, so state kept from one tenant's checkout,
  // such as whether its basket was abandoned, does not carry over to another's.
  const content = (
    <>
      {!slug && (
        <Alert severity="error">
          Unable to determine company. Please reload the page or navigate from the site home.
        </Alert>
      )}
      {isLoading && <LoadingPage label="Loading the checkout" />}
      <FailureAlert
        error={error}
        fallback="The payment settings of this business could not be loaded. Please try again."
        onRetry={refetch}
      />
      {settings && <CheckoutPage key={slug} slug={slug} settings={settings} {...place} />}
    </>
  )
  if (disableShell) return <Box sx={{ py: 1 }}>{content}</Box>
  return (
    <ShopFrame slug={slug} activeKey="__basket">
      <Container maxWidth="lg" sx={{ py: { xs: 3, md: 5 } }}>
        {content}
      </Container>
    </ShopFrame>
  )
}
