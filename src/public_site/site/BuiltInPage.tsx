/*
 * Picks one of the site's built-in screens by the type of the override and hands most of them the
 * same slug and look. Services and products also get headings drawn from the site's page records,
 * jobs reads the address to choose between list and detail, and the two bookings types lead to the
 * client portal or to the request to sign in.
 */
import Container from '@mui/material/Container'
import { useSearchParams } from 'react-router'
import { BasketPageSection } from '@/booking/shared/BasketPageSection'
import { ClientPortal } from '@/booking/shared/clientScreens'
import { ProductsPageSection } from '@/booking/shared/ProductsPageSection'
import { ServicesPageSection } from '@/booking/shared/ServicesPageSection'
import { JobDetailPageSection, JobsPageSection } from '@/recruiting/shared/jobPageSections'
import type { SitePage } from '../shared/siteRecords'
import { BlogPostView } from './BlogPostView'
import type { RenderOverride } from './renderPlan'
import { SignInPrompt } from './SignInPrompt'
import { productsHeadings, servicesHeading } from './screenHeadings'

interface Props {
  override: RenderOverride
  page: SitePage
  pages: SitePage[]
  siteSlug: string
  homeHref: string
}

/** One of the site's own screens in place of sections that somebody wrote. */
export function BuiltInPage({ override, page, pages, siteSlug, homeHref }: Props) {
  const [query] = useSearchParams()
  const screen = { slug: siteSlug, pageStyle: override.styleProps }
  // Lower-cases the stored slug but not the argument, so callers must pass lower case: a page
  // stored as "Products" is found by "products".
  const called = (slug: string) => pages.find((entry) => entry.slug.toLowerCase() === slug)

  switch (override.type) {
    case 'blog-post':
      return <BlogPostView post={override.post} homeHref={homeHref} />
    case 'services-classic':
      return <ServicesPageSection {...screen} heading={servicesHeading(page)} />
    case 'products':
      // The headings come from the page called products, else from products-classic, else from the
      // page at hand.
      return (
        <ProductsPageSection
          {...screen}
          {...productsHeadings(called('products') ?? called('products-classic') ?? page)}
        />
      )
    case 'basket':
      return <BasketPageSection {...screen} />
    case 'jobs': {
      // An empty job parameter counts as none and shows the list.
      const jobSlug = query.get('job')
      return jobSlug ? <JobDetailPageSection {...screen} jobSlug={jobSlug} /> : <JobsPageSection {...screen} />
    }
    case 'my-bookings':
      return (
        <Container maxWidth="xl" sx={{ py: 4 }}>
          <ClientPortal />
        </Container>
      )
    case 'my-bookings-auth':
      return <SignInPrompt siteSlug={siteSlug} homeHref={homeHref} />
  }
}
