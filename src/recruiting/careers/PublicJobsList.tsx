/*
 * Shows a tenant's open positions with search, filters and pages, either on the careers address or
 * as a page within the tenant's website. The filters are the one source: search field, panel,
 * chips and page numbers change them, the request's parameters are derived from them, and the
 * answer goes to the results. If the answer shows that the chosen page doesn't exist, the filters
 * are corrected and the query runs again.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { FailureAlert } from '@/core/ui/FailureAlert'
import type { PageStyle } from '@/public_site/shared/pageStyle'
import { SiteLink } from '@/public_site/shared/SiteLink'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { CandidateLoginButton, candidateLoginHint } from '../portal/CandidateLoginButton'
import { column, PageTitle, Sheet, SoftText } from '../portal/pageParts'
import { CareersColumn, PoweredBy } from './careersParts'
import { JobFilterPanel } from './JobFilterPanel'
import { JobResults } from './JobResults'
import { jobListParams } from './jobFilters'
import type { PublicJob } from './publicJob'
import { publicJobsQuery } from './publicJobsApi'
import { type JobFiltering, useJobFilters } from './useJobFilters'

interface Props {
  /** Whose jobs these are, where the page around them does not say it. */
  business?: string | null
  effectiveSlug: string
  jobsBasePath: string
  pageStyleOverride?: PageStyle
  /** The list stands in as the jobs page of the tenant's website. */
  isSitePage?: boolean
}

/**
 * Exported so that other code can use the same wording; null, undefined and an empty name all give
 * the plain title.
 */
export const jobsTitle = (business?: string | null) => (business ? `${business} - Open positions` : 'Open positions')

const SEARCH_HINT = 'Search roles by title, keyword, or slug...'

export function PublicJobsList({
  business,
  effectiveSlug: slug,
  jobsBasePath,
  pageStyleOverride,
  isSitePage = false,
}: Props) {
  // Within the website `page` already says which page of the site is shown, as in `?page=jobs`, so
  // the list must use another name for its own page number.
  const filtering = useJobFilters(isSitePage ? 'pg' : 'page')
  // The two can differ: `jobs` is the state of the current request, `loaded` the last page that
  // arrived. The alert and the placeholders follow the first, the cards the second.
  const { jobs, loaded } = useJobs(slug, filtering)
  const { homeHref } = siteAddress(slug)

  function linkTo(job: PublicJob) {
    // Encoding keeps a slug with special characters in one piece: `a/b` becomes `a%2Fb` and `&`
    // can't start another parameter.
    const jobSlug = encodeURIComponent(job.slug)
    // A website has the job in its query, giving `?page=jobs&job=chef` after the home address; the
    // careers pages have it in the path, giving `/chef` after the base.
    return isSitePage ? `${homeHref}?page=jobs&job=${jobSlug}` : `${jobsBasePath}/${jobSlug}`
  }

  // Each keystroke in the search field goes straight to the filters. The alert stands above the
  // results and doesn't replace them, so after a failed request the visitor can retry while still
  // seeing the last jobs.
  return (
    <CareersColumn pageStyle={pageStyleOverride} maxWidth="lg">
      <Sheet gap={1.5}>
        {isSitePage && (
          <Button size="small" component={SiteLink} to={homeHref} sx={{ justifySelf: 'start' }}>
            ← Back to website
          </Button>
        )}
        <div>
          <Typography variant="overline">Careers</Typography>
          <PageTitle>{jobsTitle(business)}</PageTitle>
        </div>
        <SoftText variant="body1">Browse open roles and apply in minutes. No booking needed for applications.</SoftText>
        <Box sx={{ display: 'flex', flexDirection: { xs: 'column', sm: 'row' }, gap: 1.5 }}>
          <TextField
            fullWidth
            size="small"
            type="search"
            placeholder={SEARCH_HINT}
            value={filtering.filters.search}
            onChange={(event) => filtering.change({ search: event.target.value })}
            slotProps={{ htmlInput: { 'aria-label': 'Search roles', sx: { textOverflow: 'ellipsis' } } }}
          />
          <CandidateLoginButton companySlug={slug} />
        </Box>
        <SoftText variant="caption">{candidateLoginHint}</SoftText>
      </Sheet>
      <FailureAlert of={jobs} fallback="Failed to load jobs." onRetry={jobs.refetch} />
      <Box
        sx={{
          ...column(2.5),
          gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'minmax(0, 1fr) minmax(0, 3fr)' },
          alignItems: 'start',
        }}
      >
        <JobFilterPanel {...filtering} />
        <JobResults {...filtering} loaded={loaded} isLoading={jobs.isPending} linkTo={linkTo} />
      </Box>
      <PoweredBy />
    </CareersColumn>
  )
}

/** `loaded` is the last page that arrived: it stays when a later request fails. */
function useJobs(slug: string, { filters, change }: JobFiltering) {
  // The filters reach the query only through these parameters, so a filter left out of them would
  // change the controls but not the jobs.
  const jobs = useQuery(publicJobsQuery(slug, jobListParams(filters)))

  // Undefined until the current request has data, which keeps the check below from acting too
  // early. An empty result with 0 pages counts as 1, so the page can't be set to 0.
  const lastPage = jobs.data && Math.max(1, jobs.data.total_pages)
  // Runs after every render, having no dependency list, and is harmless because it acts only on a
  // page beyond the end.
  useEffect(() => {
    // With page 7 in the address and 3 pages found, the page becomes 3. On the next run 3 is not
    // greater than 3, so the correction stops there.
    if (lastPage && filters.page > lastPage) change({ page: lastPage })
  })

  return { jobs, loaded: useLastLoaded(jobs.data).data }
}
