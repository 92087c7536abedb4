/*
 * Embeds the careers list and a single job in a tenant's own site, passing on its slug and page
 * style. Both components load on first render, so a Suspense boundary must stand above them.
 */
import { lazy } from 'react'
import type { PageStyle } from '@/public_site/shared/pageStyle'
import { siteAddress } from '@/public_site/shared/siteAddress'

/**
 * `lazy` expects a default export, so the named one is wrapped.
 */
const PublicJobsList = lazy(async () => ({ default: (await import('../careers/PublicJobsList')).PublicJobsList }))
const PublicJobDetail = lazy(async () => ({ default: (await import('../careers/PublicJobDetail')).PublicJobDetail }))

interface Props {
  slug: string
  pageStyle: PageStyle
}

/** The careers list as a page of the tenant's own site. */
export const JobsPageSection = ({ slug, pageStyle }: Props) => (
  <PublicJobsList
    isSitePage
    effectiveSlug={slug}
    jobsBasePath={`${siteAddress(slug).basePath}/jobs`}
    pageStyleOverride={pageStyle}
  />
)

export function JobDetailPageSection({ slug, jobSlug, pageStyle }: Props & { jobSlug: string }) {
  // The way back is `/jobs` on a custom domain, otherwise `?page=jobs` after the base path.
  const { isCustomDomain, basePath } = siteAddress(slug)
  return (
    <PublicJobDetail
      effectiveSlug={slug}
      jobSlug={jobSlug}
      jobsBasePath={isCustomDomain ? '/jobs' : `${basePath}?page=jobs`}
      pageStyleOverride={pageStyle}
    />
  )
}
