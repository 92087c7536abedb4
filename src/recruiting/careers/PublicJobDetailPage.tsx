/*
 * Places the job's detail in the candidate frame, taking the tenant and the way back to the list
 * from the address or the override and the job from the route.
 */
import { useParams } from 'react-router'
import { CandidateFrame } from '../portal/CandidateFrame'
import { PublicJobDetail } from './PublicJobDetail'
import { useJobsAddress } from './useJobsAddress'

export function PublicJobDetailPage({ slugOverride }: { slugOverride?: string }) {
  const { slug, jobsBasePath } = useJobsAddress(slugOverride)
  // Without that part in the route the slug is an empty text, so the detail still gets a string.
  const { jobSlug = '' } = useParams()
  return (
    <CandidateFrame slug={slug} activeKey="jobs">
      <PublicJobDetail effectiveSlug={slug} jobSlug={jobSlug} jobsBasePath={jobsBasePath} />
    </CandidateFrame>
  )
}
