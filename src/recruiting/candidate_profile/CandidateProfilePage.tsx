/*
 * Shows one candidate, picked by the email in the route, as a hero with title and subtitle above
 * the folded cards of the profile. An optional job number in the address narrows the page to one
 * application, whose job title and stage then replace the candidate's own. The page first waits
 * for that application, if a job is given, and then for the profile. Below the queries, one stored
 * form and one outcome reporter are created in a single place and handed to the cards, so that
 * fields in different cards edit the same draft and results are reported together.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useParams, useSearchParams } from 'react-router'
import { resolveTimezone } from '@/core/dates/zones'
import { withWords } from '@/core/format'
import { useStoredForm } from '@/core/ui/form/useStoredForm'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { StageSelect } from '../job_applications/applicationCells'
import { type JobApplication, stageOf } from '../job_applications/jobApplication'
import { applicationQuery } from '../job_postings/jobOpeningsApi'
import { useHiringAccess } from '../staff/useHiringAccess'
import { useOutcome } from '../staff/useOutcome'
import { ConversionCard } from './ConversionCard'
import { detailsOf, intakeSummaryOf, type ProfileProps } from './candidate'
import { candidateQuery } from './candidateApi'
import { DetailsForm } from './DetailsForm'
import { DocumentRequestsCard } from './DocumentRequestsCard'
import { FollowUpReminder } from './FollowUpReminder'
import { Histories } from './Histories'
import { IntakeResponses } from './IntakeResponses'
import { ResumeCard } from './ResumeCard'
import { CandidatePublicBookingInfo, JobInformation, OnlinePresence, PersonalInfo } from './SummaryCards'

export function CandidateProfilePage() {
  // A route without an email gives an empty string, which keeps the profile query from running and
  // brings up the warning below.
  const { email = '' } = useParams()
  const profile = useQuery({ ...candidateQuery(email), enabled: Boolean(email) })
  // Who has applied for two jobs has a stage for each: from a job's list the profile opens on that one.
  const jobId = Number(useSearchParams()[0].get('job'))
  // Without a job in the address, Number(null) makes jobId 0, and text that is no number makes it
  // NaN. Both are falsy, so the choice of query for Loaded below falls to the profile.
  const applied = useQuery(applicationQuery(jobId, email))
  // Only a row with exactly this email counts. When none matches, application stays undefined and
  // the page falls back to the job and status on the candidate.
  const application = applied.data?.results.find((row) => row.email === email)
  const { name, job_applied, status } = profile.data ?? {}
  // Job and stage are taken as a pair from one source, so a title never stands beside another
  // job's stage. Empty parts are dropped before joining: a missing title with the stage "New"
  // gives "New", without a leading dot.
  const about = application ? [applied.data?.job.title, stageOf(application)] : [job_applied, status]

  // Loaded watches the application until its data is there, then the profile. The key on Profile
  // remounts it for another email, so the form's draft and the outcome of one candidate don't
  // carry over to the next.
  return (
    <StandalonePage>
      <WorkspacePageHero
        title={name || 'Candidate'}
        subtitle={withWords(about.filter(Boolean).join(' · '))}
        maxWidth={1200}
        disableContentCard
      >
        {!email && <Alert severity="warning">Candidate profile not found.</Alert>}
        <Loaded
          query={jobId && !applied.data ? applied : profile}
          what="candidate"
          failureText="Error fetching candidate."
        >
          {() =>
            profile.data && (
              <Profile
                key={email}
                candidate={profile.data}
                email={email}
                applied={application && { jobId, title: applied.data?.job.title, application }}
              />
            )
          }
        </Loaded>
      </WorkspacePageHero>
    </StandalonePage>
  )
}

type Applied = { jobId: number; title?: string | null; application: JobApplication }

/**
 * Takes applied out of the props so that the rest, candidate and email, can be spread unchanged
 * into the cards.
 */
function Profile({ applied, ...props }: ProfileProps & { applied: Applied | undefined }) {
  const { candidate } = props
  const { hasHrAccess, hasFullAccess, timezone } = useHiringAccess()
  // The form is created here rather than in DetailsForm because PersonalInfo edits through the
  // same control. DetailsForm does the saving for both.
  const details = useStoredForm({ defaultValues: detailsOf(candidate) })
  // StageSelect, ConversionCard and DetailsForm all report through this one object, and
  // DetailsForm is where its outcome is rendered.
  const outcomes = useOutcome()
  const zone = resolveTimezone(timezone)
  const summary = intakeSummaryOf(candidate)

  // Spreading an undefined applied adds nothing, so the candidate's own job stays. With an
  // application, its title overrides job_applied for JobInformation alone; the other cards get the
  // candidate as loaded. FollowUpReminder is keyed by zone because its time field is written in
  // that zone.
  return (
    <Stack spacing={2} sx={{ typography: 'body2' }}>
      <FoldedSection title="Candidate Profile" defaultOpen>
        <AutoGrid min={420}>
          <PersonalInfo candidate={candidate} control={details.form.control} />
          <Box sx={{ display: 'grid', gap: 2 }}>
            <JobInformation
              candidate={{ ...candidate, ...(applied && { job_applied: applied.title }) }}
              stage={applied && <StageSelect {...applied} disabled={!hasFullAccess} reporting={outcomes.reporting} />}
            />
            <OnlinePresence candidate={candidate} />
          </Box>
          <ResumeCard {...props} />
          <FollowUpReminder key={zone} {...props} zone={zone} />
        </AutoGrid>
        {hasHrAccess && <DocumentRequestsCard candidateId={candidate.id} />}
        <CandidatePublicBookingInfo candidate={candidate} />
        <ConversionCard {...props} reporting={outcomes.reporting} />
        <Divider>Update Details</Divider>
        <DetailsForm {...props} details={details} outcomes={outcomes} isAboutJob={Boolean(applied)} />
      </FoldedSection>
      {summary && <IntakeResponses summary={summary} />}
      <Histories candidate={candidate} />
    </Stack>
  )
}
