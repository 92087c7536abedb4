import { SeoHead } from '@/core/ui/SeoHead'
import { CandidateFrame } from '../portal/CandidateFrame'
import { PublicJobsList } from './PublicJobsList'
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
