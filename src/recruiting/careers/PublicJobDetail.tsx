/*
 * Shows one public job with its texts and, while the deadline allows, the form to apply. A single
 * query drives the page, which moves from placeholders to the job, to a "not found" sheet or to a
 * failure that can be retried. The smaller components below only lay out the loaded job and leave
 * out whatever it lacks.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Skeleton from '@mui/material/Skeleton'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'
import { errorStatus } from '@/core/http/errorMessage'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Heading } from '@/core/ui/layout/Heading'
import { SeoHead } from '@/core/ui/SeoHead'
import type { PageStyle } from '@/public_site/shared/pageStyle'
import { SiteLink } from '@/public_site/shared/SiteLink'
import { CandidateLoginButton, candidateLoginHint } from '../portal/CandidateLoginButton'
import { column, PageTitle, Sheet, SoftText } from '../portal/pageParts'
import { CareersColumn, JobChips } from './careersParts'
import { JobApplyCard } from './JobApplyCard'
import { formatDay, formatDeadline, isClosedByDeadline, jobTeaser, type PublicJob } from './publicJob'
import { publicJobQuery } from './publicJobsApi'

interface Props {
  /**
   * Already settled by the caller; job query, login button and application all use this same
   * tenant.
   */
  effectiveSlug: string
  jobSlug: string
  /** Where "Back to jobs" leads. */
  jobsBasePath: string
  pageStyleOverride?: PageStyle
}

export function PublicJobDetail({ effectiveSlug: slug, jobSlug, jobsBasePath, pageStyleOverride }: Props) {
  const { data: job, error, isPending, refetch } = useQuery(publicJobQuery(slug, jobSlug))
  // Two answers count as missing: data that is null and an error with status 404. While loading,
  // `job` is undefined and not null, so the sheet doesn't flash up early. A missing job also gets
  // no retry, as asking again wouldn't bring it back.
  const isMissing = job === null || errorStatus(error) === 404

  // Inside a tenant's site only the query tells the job from the list, and the list's place would stay.
  useEffect(() => void window.scrollTo(0, 0), [])

  // The link back stands outside all conditions, so it works in each state. The form is keyed by
  // the job's id: moving to another job mounts a new form, and neither a draft nor an error
  // message is carried over. After the deadline a notice takes the form's place, while the job's
  // texts stay readable.
  return (
    <CareersColumn pageStyle={pageStyleOverride} maxWidth="md">
      <Button component={SiteLink} to={jobsBasePath} sx={{ justifySelf: 'start' }}>
        {'<- Back to jobs'}
      </Button>
      <FailureAlert error={error} fallback="Failed to load job." onRetry={isMissing ? undefined : refetch} />
      {isPending && (
        <Sheet role="status" aria-label="Loading job">
          <Skeleton height={44} />
          <Skeleton width="70%" />
          <Skeleton variant="rounded" height={140} />
        </Sheet>
      )}
      {isMissing && (
        <Sheet>
          <PageTitle>Job not found</PageTitle>
        </Sheet>
      )}
      {job && (
        <>
          <SeoHead title={job.title} description={jobTeaser(job)} />
          <JobHeader job={job} slug={slug} />
          <JobTexts job={job} />
          {isClosedByDeadline(job) ? (
            <Alert severity="info">The deadline for this job has passed.</Alert>
          ) : (
            <JobApplyCard key={job.id} slug={slug} jobSlug={jobSlug} />
          )}
        </>
      )}
    </CareersColumn>
  )
}

/**
 * Repeats the way in for candidates who have already applied, beside the title, so the slug is
 * needed as well as the job.
 */
function JobHeader({ job, slug }: { job: PublicJob; slug: string }) {
  // Absent dates come out as empty values and are filtered away before joining. With both, the
  // line reads "Published … | Apply by …"; with one there is no stray separator, and with none the
  // line is left out.
  const dates = [
    job.published_at && `Published ${formatDay(job.published_at)}`,
    job.apply_deadline && `Apply by ${formatDeadline(job.apply_deadline)}`,
  ].filter(Boolean)
  return (
    <Sheet gap={1.5}>
      <Typography variant="overline" sx={{ lineHeight: 1.5 }}>
        Careers
      </Typography>
      <Box
        sx={{
          display: 'flex',
          flexDirection: { xs: 'column', sm: 'row' },
          alignItems: 'start',
          justifyContent: 'space-between',
          gap: 1.5,
        }}
      >
        <PageTitle>{job.title}</PageTitle>
        <CandidateLoginButton companySlug={slug} />
      </Box>
      <JobChips job={job} />
      <Typography>{job.summary || 'Apply below and you will be redirected to the secure application form.'}</Typography>
      <div>
        {dates.length > 0 && <SoftText variant="caption">{dates.join(' | ')}</SoftText>}
        <SoftText variant="caption">{candidateLoginHint}</SoftText>
      </div>
    </Sheet>
  )
}

function JobTexts({ job }: { job: PublicJob }) {
  // The empty object stands in for a job without a recruiter, since null can't be destructured.
  const { name, email } = job.recruiter ?? {}
  // Blocks are listed without conditions because an empty one renders nothing. The recruiter's
  // text hangs on the name: a name alone is shown by itself, name and email are joined by " | ",
  // and an email without a name hides the block.
  return (
    <Sheet gap={3}>
      <TitledTextBlock title="Description" text={job.description} />
      <TitledTextBlock title="Responsibilities" text={job.responsibilities} />
      <TitledTextBlock title="Requirements" text={job.requirements} />
      <TitledTextBlock title="Role-specific details" text={job.role_details} />
      <TitledTextBlock title="Key requirements" text={job.key_requirements} />
      <TitledTextBlock title="Benefits" text={job.benefits} />
      <TitledTextBlock title="Recruiter" text={name && [name, email].filter(Boolean).join(' | ')} />
    </Sheet>
  )
}

function TitledTextBlock({ title, text }: { title: string; text?: string | null }) {
  // Null, an empty text and one of blanks only, such as "  ", all drop the heading too, so no
  // title stands over nothing.
  if (!text?.trim()) return null
  // Only the ends are trimmed; line breaks within the text are passed on.
  return (
    <Box sx={column(0.75)}>
      <Heading>{title}</Heading>
      <SoftText variant="body1">{text.trim()}</SoftText>
    </Box>
  )
}
