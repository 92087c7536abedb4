/*
 * Shows the tenant's products as a grid of cards under a heading and a filter bar. useProducts
 * holds the filters and answers with the matching list, its loading state and its error; each
 * control hands its change back to that hook, and the new list comes down to the cards. A card's
 * button adds one piece through useAddToBasket, and its picture can be enlarged in a preview above
 * the page. With disableShell the same catalog stands inside another page, without the site's
 * header and menu and without asking for the site's data.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import FormControlLabel from '@mui/material/FormControlLabel'
import Switch from '@mui/material/Switch'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { Link, useLocation } from 'react-router'
import { useTenantSlug } from '@/core/session/tenantSlug'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SearchField } from '@/core/ui/form/SearchField'
import { LoadingPage } from '@/core/ui/LoadingPage'
import type { PageStyle } from '@/public_site/shared/pageStyle'
import { useCart } from '../basket/cartStore'
import { CatalogFilterBar, ChoiceField } from '../catalog/CatalogFilterBar'
import { cardGrid } from '../catalog/cardGrid'
import { PicturePreview } from '../catalog/PicturePreview'
import type { Picture } from '../catalog/ServiceCard'
import { useTenantCurrency } from '../shared/useTenantCurrency'
import { ProductCard } from './ProductCard'
import { ShopFrame, useSiteShell } from './ShopFrame'
import { productAddress, shopAddress } from './shopAddress'
import { shopHeadings } from './shopHeadings'
import { useAddToBasket } from './useAddToBasket'
import { SORT_OPTIONS, useProducts } from './useProducts'

interface Props {
  slugOverride?: string
  /** Shows the catalog alone, inside a page of the site. */
  disableShell?: boolean
  /**
   * Null and undefined act alike: ShopFrame falls back to the look of the site's shop page, or,
   * when hosted, sets no look of its own.
   */
  pageStyleOverride?: PageStyle | null
  /**
   * Blank text counts as not given, so a heading of spaces falls through to the site's own words.
   * The same holds for the subheading.
   */
  headingOverride?: string
  subheadingOverride?: string
}

/** The tenant's shop: its products to search, and to put into the basket. */
export function PublicProductsCatalog({ slugOverride, disableShell = false, ...look }: Props) {
  // One slug serves the products, the cart, the currency and the links; they must agree, or a
  // product would land in another shop's basket.
  const slug = useTenantSlug(slugOverride)
  // The basket link keeps this query's embed parameters in both modes. Product links keep them
  // only with the shell on; a hosted catalog gives them an empty query.
  const { search } = useLocation()
  const currency = useTenantCurrency(slug)
  // The basket button stands in the header just while this shop's cart has a line.
  const isFilled = useCart(slug).length > 0
  // Cards always add a quantity of 1, and the message names the total the basket then holds, so a
  // second click on the same card reports "(2)".
  const add = useAddToBasket(slug)
  // Null means that no preview is open; closing the preview sets it back.
  const [enlarged, setEnlarged] = useState<Picture | null>(null)
  // The "no products" text waits until loading is over and there is no error, so a failed request
  // is not taken for an empty shop. The wording then depends on isFiltered, which also decides
  // whether clearing is offered there.
  const { filters, change, clear, isFiltered, categories, products, isLoading, error, retry } = useProducts(slug)
  // An empty slug switches the query off. A hosted catalog thus has no site here, and its headings
  // come from the overrides or the built-in words. With the shell on, ShopFrame runs the same
  // query, and the two share one cache entry.
  const site = useSiteShell(disableShell ? '' : slug)
  // The rest props in `look` carry both heading overrides, which win over the site's texts.
  const headings = shopHeadings(site, look)

  return (
    <ShopFrame slug={slug} activeKey="products" isHosted={disableShell} pageStyle={look.pageStyleOverride}>
      <Box sx={{ display: 'grid', gap: 3, maxWidth: 1600, mx: 'auto', px: { xs: 2, md: 4 }, py: { xs: 3, md: 5 } }}>
        <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 2 }}>
          <Box sx={{ flex: '1 1 320px' }}>
            <Typography variant="h3" component="h1" sx={{ color: 'var(--page-heading-color, inherit)' }}>
              {headings.heading}
            </Typography>
            <Typography sx={{ mt: 1 }}>{headings.subheading}</Typography>
          </Box>
          {isFilled && (
            <Button variant="contained" component={Link} to={shopAddress(slug, 'basket', search)}>
              View Basket
            </Button>
          )}
        </Box>
        <CatalogFilterBar
          search={
            <SearchField
              size="small"
              label="Search products"
              placeholder="Search by name or SKU"
              value={filters.text}
              onChange={(text) => change({ text })}
              sx={{ flexGrow: 1, width: { xs: '100%', sm: 'auto' }, maxWidth: { sm: 360 } }}
            />
          }
          categoryValue={filters.category}
          categoryOptions={categories}
          onCategoryChange={(category) => change({ category })}
          hasActiveFilters={isFiltered}
          onClear={clear}
        >
          <ChoiceField
            label="Sort by"
            value={filters.sort}
            options={SORT_OPTIONS}
            onChange={(sort) => change({ sort })}
          />
          <FormControlLabel
            control={<Switch checked={filters.isInStock} onChange={(_, isInStock) => change({ isInStock })} />}
            label="Hide out-of-stock"
          />
        </CatalogFilterBar>
        <FailureAlert error={error} fallback="Unable to load products" onRetry={retry} />
        {isLoading && <LoadingPage label="Loading products" />}
        {!isLoading && !error && !products.length && (
          <Box sx={{ display: 'grid', justifyItems: 'center', gap: 1, py: 6 }}>
            <Typography>{isFiltered ? 'No products match these filters.' : 'No products yet.'}</Typography>
            {isFiltered && <Button onClick={clear}>Clear filters</Button>}
          </Box>
        )}
        {!isLoading && products.length > 0 && (
          <Box component="ul" sx={cardGrid}>
            {products.map((product) => (
              <ProductCard
                key={product.id}
                product={product}
                currency={currency}
                address={productAddress(slug, product.id, disableShell ? '' : search)}
                onAdd={() => add(product, 1, (quantity) => `${product.name} added to basket (${quantity})`)}
                onEnlarge={setEnlarged}
              />
            ))}
          </Box>
        )}
      </Box>
      {enlarged && <PicturePreview picture={enlarged} onClose={() => setEnlarged(null)} />}
    </ShopFrame>
  )
}
