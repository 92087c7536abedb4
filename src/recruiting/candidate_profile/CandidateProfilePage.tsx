import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useForm } from 'react-hook-form'
import { useParams } from 'react-router'
import { resolveTimezone } from '@/core/dates/zones'
import { withWords } from '@/core/format'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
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
  const { email = '' } = useParams()
  const profile = useQuery({ ...candidateQuery(email), enabled: Boolean(email) })
  const { name, job_applied, status } = profile.data ?? {}

  return (
    <StandalonePage>
      <WorkspacePageHero
        title={name || 'Candidate'}
        subtitle={withWords([job_applied, status].filter(Boolean).join(' · '))}
        maxWidth={1200}
        disableContentCard
      >
        {!email && <Alert severity="warning">Candidate profile not found.</Alert>}
        <Loaded query={profile} what="candidate" failureText="Error fetching candidate.">
          {(candidate) => <Profile key={email} candidate={candidate} email={email} />}
        </Loaded>
      </WorkspacePageHero>
    </StandalonePage>
  )
}

function Profile(props: ProfileProps) {
  const { candidate } = props
  const { hasHrAccess, timezone } = useHiringAccess()
  const form = useForm({ defaultValues: detailsOf(candidate) })
  const outcomes = useOutcome()
  const zone = resolveTimezone(timezone)
  const summary = intakeSummaryOf(candidate)

  return (
    <Stack spacing={2} sx={{ typography: 'body2' }}>
      <FoldedSection title="Candidate Profile" defaultOpen>
        <AutoGrid min={420}>
          <PersonalInfo candidate={candidate} control={form.control} />
          <Box sx={{ display: 'grid', gap: 2 }}>
            <JobInformation candidate={candidate} />
            <OnlinePresence candidate={candidate} />
          </Box>
          <ResumeCard {...props} />
          <FollowUpReminder key={zone} {...props} zone={zone} />
        </AutoGrid>
        {hasHrAccess && <DocumentRequestsCard candidateId={candidate.id} />}
        <CandidatePublicBookingInfo candidate={candidate} />
        <ConversionCard {...props} reporting={outcomes.reporting} />
        <Divider>Update Details</Divider>
        <DetailsForm {...props} form={form} outcomes={outcomes} />
      </FoldedSection>
      {summary && <IntakeResponses summary={summary} />}
      <Histories candidate={candidate} />
    </Stack>
  )
}
