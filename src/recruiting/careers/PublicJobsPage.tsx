import type { PagePlace } from '@/core/ui/PagePlace'
import { SeoHead } from '@/core/ui/SeoHead'
import { siteShellQuery } from '@/public_site/shared/SiteShell'
import { CandidateFrame } from '../portal/CandidateFrame'
import { jobListParams, readJobFilters } from './jobFilters'
import { PublicJobsList } from './PublicJobsList'
import { publicJobsQuery } from './publicJobsApi'
import { useJobsAddress } from './useJobsAddress'

export function PublicJobsPage({ slugOverride }: { slugOverride?: string }) {
  const { slug, jobsBasePath } = useJobsAddress(slugOverride)
  return (
    <CandidateFrame slug={slug} activeKey="jobs">
      <SeoHead title={`${slug} - Open positions`} description="Browse open roles and apply in minutes." />
      <PublicJobsList key={slug} effectiveSlug={slug} jobsBasePath={jobsBasePath} />
    </CandidateFrame>
  )
}

PublicJobsPage.firstQueries = ({ params: { companySlug, slug = companySlug ?? '' }, search }: PagePlace) => [
  siteShellQuery(slug),
  publicJobsQuery(slug, jobListParams(readJobFilters(String(search), 'page'))),
]
