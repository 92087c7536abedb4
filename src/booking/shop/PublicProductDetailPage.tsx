/*
 * Loads one product by the tenant's slug and the id in the address, and shows its pictures beside
 * the purchase form within the shop's frame. The query's state decides what stands on the page: a
 * loading notice, a failure with a way back, or the product. Both halves get the same loaded
 * record, and each stock state is derived from it, so badge and form agree. The links to the list
 * and the basket are built from the present query.
 */
import Box from '@mui/material/Box'
import Breadcrumbs from '@mui/material/Breadcrumbs'
import Button from '@mui/material/Button'
import Container from '@mui/material/Container'
import IconButton from '@mui/material/IconButton'
import MuiLink from '@mui/material/Link'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { Link, useLocation, useParams } from 'react-router'
import { errorStatus } from '@/core/http/errorMessage'
import { useTenantSlug } from '@/core/session/tenantSlug'
import { BackIcon } from '@/core/ui/BackIcon'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { ProductPictures } from './ProductPictures'
import { ProductPurchase } from './ProductPurchase'
import { productsApi } from './productsApi'
import { ShopFrame } from './ShopFrame'
import { shopAddress } from './shopAddress'
import { stockOf } from './stock'

/** One product of the tenant's shop. */
export function PublicProductDetailPage({ slugOverride }: { slugOverride?: string }) {
  const slug = useTenantSlug(slugOverride)
  // An address without the parameter gives an empty id, which keeps the query below from running.
  const { productId = '' } = useParams()
  const { search } = useLocation()
  // Carries the embed parameters along, so an embedded shop is still embedded after the way back.
  const products = shopAddress(slug, 'products', search)
  // The slug is part of the key because the same id in two shops must not share a cache entry.
  // While the query is disabled it counts as pending, so the loading notice stays until there is a
  // slug and an id.
  const load = useQuery({
    queryKey: ['product', slug, productId],
    queryFn: () => productsApi.get(slug, productId),
    enabled: Boolean(slug && productId),
  })
  // Data from an earlier success stays when a later refetch fails, so the failure and the product
  // can be on the page together.
  const product = load.data

  return (
    <ShopFrame slug={slug} activeKey="products">
      <Container maxWidth="lg" sx={{ py: { xs: 3, md: 5 } }}>
        {load.isPending && <LoadingPage label="Loading the product" />}
        {load.isError && (
          <Box sx={{ display: 'grid', justifyItems: 'start', gap: 2 }}>
            <ProductFailure error={load.error} onRetry={load.refetch} />
            <Button variant="outlined" component={Link} to={products}>
              Back to products
            </Button>
          </Box>
        )}
        {product && (
          <>
            <Box sx={{ display: 'flex', alignItems: 'center', gap: 1, mb: 2 }}>
              <IconButton component={Link} to={products} aria-label="Back to products">
                <BackIcon />
              </IconButton>
              <Breadcrumbs>
                <MuiLink component={Link} to={products}>
                  Products
                </MuiLink>
                <Typography aria-current="page">{product.name}</Typography>
              </Breadcrumbs>
            </Box>
            <Box
              key={product.id}
              sx={{
                display: 'grid',
                gap: { xs: 3, md: 6 },
                gridTemplateColumns: { md: 'minmax(0, 1fr) minmax(0, 1fr)' },
              }}
            >
              <ProductPictures product={product} stock={stockOf(product)} />
              <ProductPurchase slug={slug} product={product} basketAddress={shopAddress(slug, 'basket', search)} />
            </Box>
          </>
        )}
      </Container>
    </ShopFrame>
  )
}

/** A product that does not exist is no failure to try again. */
function ProductFailure({ error, onRetry }: { error: unknown; onRetry: () => void }) {
  // Just a 404 counts as missing. A 500, or an error with no status, goes on to the alert below.
  const isMissing = errorStatus(error) === 404
  if (isMissing) return <Typography sx={{ color: 'error.text', fontWeight: 600 }}>Product not found</Typography>
  // Here a retry can help: it runs the query's refetch, and a success clears the error and brings
  // the product in.
  return <FailureAlert error={error} fallback="Unable to load this product right now." onRetry={onRetry} />
}
