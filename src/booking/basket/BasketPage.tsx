/*
 * Shows one tenant's basket and leads on to its checkout. A single slug selects the lines, the
 * currency and the hold time, and the lines then go down to the rows and the summary. Nothing is
 * copied into state here: `useCart` follows the store, so a change written there renders the page
 * anew. Both checkout buttons open the same dialog above the page, and the hold countdown is
 * paused while it is shown. With `disableShell` the page counts as hosted inside another one.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Container from '@mui/material/Container'
import Typography from '@mui/material/Typography'
import { Suspense } from 'react'
import { Link, useLocation } from 'react-router'
import { useTenantSlug } from '@/core/session/tenantSlug'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { lazyDialog } from '@/core/ui/lazyDialog'
import { notify } from '@/core/ui/notify'
import type { PageStyle } from '@/public_site/shared/pageStyle'
import { useHoldMinutes } from '../checkout/checkoutSettings'
import { useHiddenAssistant } from '../common/useHiddenAssistant'
import { useOverPage } from '../common/useOverPage'
import { useTenantCurrency } from '../shared/useTenantCurrency'
import { ShopFrame, useSiteShell } from '../shop/ShopFrame'
import { shopAddress } from '../shop/shopAddress'
import { shopPageStyle } from '../shop/shopLook'
import { BasketLine } from './BasketLine'
import { BasketSummary } from './BasketSummary'
import { useCart } from './cartStore'
import { HoldBanner } from './HoldBanner'
import { mixedCartText } from './oneKind'
import { useCanceledCheckout } from './useCanceledCheckout'
import { useHolds } from './useHolds'

/**
 * Picks the named export out of the dynamically imported module. The Suspense around the dialog
 * has no fallback, so nothing stands in its place while the module is still loading.
 */
const CheckoutDialog = lazyDialog(async () => (await import('./CheckoutDialog')).CheckoutDialog)

interface Props {
  slugOverride?: string
  /** Shows the basket alone, inside a page of the site. */
  disableShell?: boolean
  /**
   * Goes before the site's own style in the dialog, where null and undefined both fall back to
   * that style. The frame gets the value just as it was given.
   */
  pageStyleOverride?: PageStyle | null
}

/** What the visitor is about to buy from one tenant. */
export function BasketPage({ slugOverride, disableShell = false, pageStyleOverride }: Props) {
  const slug = useTenantSlug(slugOverride)
  const { search } = useLocation()
  // One short notice of 2.5 seconds, shared by the hold countdown, the canceled checkout and the
  // rows.
  const tell = (text: string) => notify(text, { autoHideDuration: 2500 })
  // The dialog needs no data of its own from the page's state, so the value held for it is just
  // `true`.
  const checkout = useOverPage<true>('isCheckingOut')
  const lines = useCart(slug)
  const currency = useTenantCurrency(slug)
  const holds = useHolds(slug, useHoldMinutes(slug), {
    // The checkout counts for itself while it is open.
    isPaused: checkout.shown,
    onExpired: () => tell('Service holds expired. Please reselect your appointment times.'),
  })
  useCanceledCheckout(slug, tell)
  // On a phone it would lie over the amounts.
  useHiddenAssistant('basket', useIsNarrow())
  // The hook has to run on every render, so a hosted page passes an empty slug instead of skipping
  // the call. The result serves only as the dialog's style when no override is given.
  const site = useSiteShell(disableShell ? '' : slug)
  // Empty while all lines are of one kind. For a service beside a product it is a sentence, which
  // appears as the warning and also disables both checkout buttons. The adding functions of the
  // store refuse a mixture but `persistCart` does not, so the page looks for itself.
  const mixed = mixedCartText(lines, 'Please finish one purchase before starting the other.')
  const products = shopAddress(slug, 'products', search)

  return (
    <ShopFrame slug={slug} activeKey="__basket" isHosted={disableShell} pageStyle={pageStyleOverride}>
      <Container maxWidth="lg" sx={{ display: 'grid', gap: 3, py: { xs: 3, md: 5 } }}>
        <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 2 }}>
          <Box sx={{ flex: '1 1 320px' }}>
            <Typography variant="h3" component="h1" sx={{ color: 'var(--page-heading-color, inherit)' }}>
              Your Basket
            </Typography>
            <Typography sx={{ mt: 1 }}>Review services and products before completing your purchase.</Typography>
          </Box>
          {lines.length > 0 && (
            <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1.5 }}>
              <Button variant="outlined" component={Link} to={products}>
                Continue shopping
              </Button>
              <Button variant="contained" disabled={Boolean(mixed)} onClick={() => checkout.open(true)}>
                Proceed to checkout
              </Button>
            </Box>
          )}
        </Box>
        <HoldBanner {...holds} />
        {mixed && <Alert severity="warning">{mixed}</Alert>}
        {lines.length > 0 ? (
          <Box
            sx={{ display: 'grid', gap: 3, alignItems: 'start', gridTemplateColumns: { md: 'minmax(0, 1fr) 340px' } }}
          >
            <Box component="ul" sx={{ display: 'grid', gap: 2, m: 0, p: 0, listStyle: 'none' }}>
              {lines.map((line) => (
                <BasketLine key={line.id} slug={slug} line={line} currency={currency} tell={tell} />
              ))}
            </Box>
            <BasketSummary
              lines={lines}
              currency={currency}
              isBlocked={Boolean(mixed)}
              onCheckout={() => checkout.open(true)}
            />
          </Box>
        ) : (
          <Box sx={{ display: 'grid', justifyItems: 'center', gap: 2, py: 8 }}>
            <Typography>Your basket is empty.</Typography>
            <Button variant="contained" component={Link} to={products}>
              Browse products
            </Button>
          </Box>
        )}
      </Container>
      <Suspense>
        {checkout.shown && (
          <CheckoutDialog slug={slug} pageStyle={pageStyleOverride ?? shopPageStyle(site)} onClose={checkout.close} />
        )}
      </Suspense>
    </ShopFrame>
  )
}
