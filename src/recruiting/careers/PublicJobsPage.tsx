/*
 * Shows a company's public job list inside the candidate frame and names the queries the page
 * wants first. The slug comes from the address or the override, and the business name from the
 * site shell goes into both the title and the list.
 */
import { useQuery } from '@tanstack/react-query'
import type { PagePlace } from '@/core/ui/PagePlace'
import { SeoHead } from '@/core/ui/SeoHead'
import { siteShellQuery } from '@/public_site/shared/knownSite'
import { siteCompany } from '@/public_site/shared/siteReaders'
import { CandidateFrame } from '../portal/CandidateFrame'
import { jobListParams, readJobFilters } from './jobFilters'
import { jobsTitle, PublicJobsList } from './PublicJobsList'
import { publicJobsQuery } from './publicJobsApi'
import { useJobsAddress } from './useJobsAddress'

export function PublicJobsPage({ slugOverride }: { slugOverride?: string }) {
  const { slug, jobsBasePath } = useJobsAddress(slugOverride)
  // Without a slug there is nothing to ask for, so the query stays off and the site is null, as it
  // is while loading.
  const site = useQuery({ ...siteShellQuery(slug), enabled: Boolean(slug) }).data ?? null
  const business = siteCompany(site)?.name
  return (
    <CandidateFrame slug={slug} activeKey="jobs">
      <SeoHead title={jobsTitle(business)} description="Browse open roles and apply in minutes." />
      <PublicJobsList key={slug} business={business} effectiveSlug={slug} jobsBasePath={jobsBasePath} />
    </CandidateFrame>
  )
}

// A route may name the company by either parameter; `slug` wins when both are present.
PublicJobsPage.firstQueries = ({ params: { companySlug, slug = companySlug ?? '' }, search }: PagePlace) => [
  siteShellQuery(slug),
  publicJobsQuery(slug, jobListParams(readJobFilters(String(search), 'page'))),
]
