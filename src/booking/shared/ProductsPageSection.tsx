/*
 * Shows the shop's catalog inside a tenant's site, passing slug, style and headings on as
 * overrides.
 */
import { lazy } from 'react'
import type { PageStyle } from '@/public_site/shared/pageStyle'

/**
 * `lazy` needs a default export, hence the mapping; a Suspense boundary above must cover the
 * loading.
 */
const PublicProductsCatalog = lazy(async () => ({
  default: (await import('../shop/PublicProductsCatalog')).PublicProductsCatalog,
}))

interface Props {
  slug: string
  pageStyle: PageStyle
  heading: string
  subheading: string
}

/** The shop as a page of the tenant's own site. */
export const ProductsPageSection = ({ slug, pageStyle, heading, subheading }: Props) => (
  <PublicProductsCatalog
    slugOverride={slug}
    disableShell
    pageStyleOverride={pageStyle}
    headingOverride={heading}
    subheadingOverride={subheading}
  />
)
