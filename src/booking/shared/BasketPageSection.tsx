import { lazy } from 'react'
import type { PageStyle } from '@/public_site/shared/pageStyle'

const BasketPage = lazy(async () => ({ default: (await import('../basket/BasketPage')).BasketPage }))

/** The basket as a page of the tenant's own site. */
export const BasketPageSection = ({ slug, pageStyle }: { slug: string; pageStyle: PageStyle }) => (
  <BasketPage slugOverride={slug} disableShell pageStyleOverride={pageStyle} />
)
