import { lazy } from 'react'
import type { PageStyle } from '@/public_site/shared/pageStyle'

const PublicServicesCatalog = lazy(async () => ({
  default: (await import('../catalog/PublicServicesCatalog')).PublicServicesCatalog,
}))

interface Props {
  slug: string
  pageStyle: PageStyle
  heading: string
}

/** The services as a page of the tenant's own site. */
export const ServicesPageSection = ({ slug, pageStyle, heading }: Props) => (
  <PublicServicesCatalog effectiveSlug={slug} pageStyleOverride={pageStyle} headingOverride={heading} />
)
