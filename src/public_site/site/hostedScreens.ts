import type { ComponentType } from 'react'
import { BasketPageSection } from '@/booking/shared/BasketPageSection'
import { ClientPortal, PublicReviewsPage } from '@/booking/shared/clientScreens'
import { ProductsPageSection } from '@/booking/shared/ProductsPageSection'
import { ServicesPageSection } from '@/booking/shared/ServicesPageSection'
import { JobDetailPageSection, JobsPageSection } from '@/recruiting/shared/jobPageSections'
import type { PageStyle } from '../shared/pageStyle'

interface Section {
  slug: string
  pageStyle: PageStyle
}

interface HostedScreens {
  ServicesPageSection: Section & { heading: string }
  ProductsPageSection: Section & { heading: string; subheading: string }
  BasketPageSection: Section
  JobsPageSection: Section
  JobDetailPageSection: Section & { jobSlug: string }
  ClientPortal: object
  PublicReviewsPage: { slug: string; disableShell: true; compact: true }
}

/**
 * Screens of other areas that stand inside a tenant’s site, each a lazy component. A page without an entry here
 * says that it cannot be shown.
 */
export const hostedScreens: { [Name in keyof HostedScreens]?: ComponentType<HostedScreens[Name]> } = {
  ServicesPageSection,
  ProductsPageSection,
  BasketPageSection,
  JobsPageSection,
  JobDetailPageSection,
  ClientPortal,
  PublicReviewsPage,
}
