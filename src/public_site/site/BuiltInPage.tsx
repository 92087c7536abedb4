import Container from '@mui/material/Container'
import { useSearchParams } from 'react-router'
import type { SitePage } from '../shared/siteRecords'
import { BlogPostView } from './BlogPostView'
import { hostedScreens } from './hostedScreens'
import { PageMessage } from './PageMessage'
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
  const { type, styleProps } = override
  const screen = { slug: siteSlug, pageStyle: styleProps }
  const called = (slug: string) => pages.find((entry) => entry.slug.toLowerCase() === slug)
  const { ServicesPageSection, ProductsPageSection, BasketPageSection, ...others } = hostedScreens
  const { JobsPageSection, JobDetailPageSection, ClientPortal } = others

  if (type === 'blog-post') return <BlogPostView post={override.post} homeHref={homeHref} />
  if (type === 'my-bookings-auth') return <SignInPrompt siteSlug={siteSlug} homeHref={homeHref} />

  if (type === 'services-classic' && ServicesPageSection)
    return <ServicesPageSection {...screen} heading={servicesHeading(called('services-classic') ?? page)} />
  if (type === 'products' && ProductsPageSection) {
    const source = called('products') ?? called('products-classic') ?? page
    return <ProductsPageSection {...screen} {...productsHeadings(source)} />
  }
  if (type === 'basket' && BasketPageSection) return <BasketPageSection {...screen} />
  if (type === 'jobs') {
    const jobSlug = query.get('job')
    if (jobSlug && JobDetailPageSection) return <JobDetailPageSection {...screen} jobSlug={jobSlug} />
    if (JobsPageSection) return <JobsPageSection {...screen} />
  }
  if (type === 'my-bookings' && ClientPortal)
    return (
      <Container maxWidth="xl" sx={{ py: 4 }}>
        <ClientPortal />
      </Container>
    )
  return <PageMessage title={page.title}>This page is not open yet. Please come back soon.</PageMessage>
}
