/*
 * Draws the cells of the applications table: the applicant with their origin, the stage select and
 * the row's actions. Inviting is handed to the caller, whereas a stage change is carried out here.
 * The picked stage is compared with the latest stored one, may raise a question when it is a
 * rejection, and is then sent. The answer is patched into the cached lists, from where the row
 * gets its new stage.
 */
import AssignmentOutlined from '@mui/icons-material/AssignmentOutlined'
import Download from '@mui/icons-material/Download'
import PersonOutlined from '@mui/icons-material/PersonOutlined'
import SendOutlined from '@mui/icons-material/SendOutlined'
import { useQueryClient } from '@tanstack/react-query'
import { Link } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { isSafeLink } from '@/core/safety/links'
import { inNewTab } from '@/core/ui/ExternalLink'
import { SelectField } from '@/core/ui/form/SelectField'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { candidateQuery } from '../candidate_profile/candidateApi'
import { rejectionQuestion } from '../candidate_profile/rejectionQuestion'
import { candidateProfilePath, stageOptions } from '../common/candidateStages'
import {
  allApplicationQueries,
  allRankingQueries,
  jobOpeningsApi,
  latestApplication,
  type ResultPage,
} from '../job_postings/jobOpeningsApi'
import type { Outcomes } from '../staff/useOutcome'
import { type JobApplication, type StageUpdate, stageOf, withStage } from './jobApplication'

interface CellProps {
  application: JobApplication
}

export const nameOf = ({ name }: JobApplication) => name || 'Unnamed'

/**
 * Field first, label second, shown in this order. `as const` keeps the field names literal, so
 * that `application[field]` is type-checked.
 */
const ORIGINS = [
  ['source', 'Source'],
  ['utm_source', 'UTM'],
  ['utm_medium', 'Medium'],
  ['utm_campaign', 'Campaign'],
] as const

export const Applicant = ({ application }: CellProps) => (
  <div data-wide>
    <strong>{nameOf(application)}</strong>
    <Muted>{[application.email || 'No email', application.phone].filter(Boolean).join(' • ')}</Muted>
    <Row sx={{ gap: 0.5, mt: 0.5 }}>
      {ORIGINS.filter(([field]) => application[field]).map(([field, label]) => (
        <StatusChip key={field} label={`${label}: ${application[field]}`} />
      ))}
    </Row>
  </div>
)

interface StageProps extends CellProps, Pick<Outcomes, 'reporting'> {
  jobId: number
  disabled: boolean
}

/** Shows the picked stage at once, and the stored one again when the change fails. */
export function StageSelect({ jobId, application, disabled, reporting }: StageProps) {
  const queryClient = useQueryClient()
  const id = application.application_id
  const shownStage = stageOf(application)
  const change = useAction({
    read: (_: string) => latestApplication(jobId, application),
    // The candidate is looked up by e-mail, so a rejection without an address raises no question
    // here.
    questionBefore: async (stage) =>
      stage === 'Rejected' && application.email
        ? rejectionQuestion(await queryClient.fetchQuery(candidateQuery(application.email)))
        : null,
    async mutationFn(wanted, latest = application): Promise<StageUpdate> {
      // Compares the stage the user saw, the one they picked and the one stored now. If the first
      // and third differ, somebody else has changed it meanwhile. When `latest` is undefined the
      // row itself stands in, and those two are equal. What is sent is the joined stage, not
      // `wanted` directly.
      const { stage } = await joinEdits({ stage: shownStage }, { stage: wanted }, { stage: stageOf(latest) })
      // The answer is spread last, so a stage that the server returns replaces the one sent.
      return { stage, ...(await jobOpeningsApi.updateApplication(id, stage)) }
    },
    // When the stored application already has the wanted stage, the change counts as done and that
    // application is returned for it.
    findDone: (stage, latest) => (latest && stageOf(latest) === stage ? latest : null),
    invalidates: [allRankingQueries],
    ...reporting({ failure: 'Failed to update stage.' }),
    // Patches the row in the cached application lists, so the new stage shows without reloading
    // them. Other rows keep their identity, and a list without data is left as it is. Rankings are
    // invalidated instead.
    onSuccess(answer) {
      const changed = (row: JobApplication) => (row.application_id === id ? withStage(row, answer) : row)
      queryClient.setQueriesData<ResultPage<JobApplication>>(
        allApplicationQueries,
        (page) => page && { ...page, results: page.results.map(changed) },
      )
    },
  })

  // The select is off while a change is pending, so changes to one row do not overlap, and also
  // without an application id, which the update needs as its target.
  return (
    <SelectField
      options={stageOptions}
      value={change.isPending ? change.variables : shownStage}
      onChange={change.run}
      disabled={disabled || change.isPending || !id}
      slotProps={{ select: { SelectDisplayProps: { 'aria-label': `Stage of ${nameOf(application)}` } } }}
      sx={{ width: 190, maxWidth: '100%' }}
    />
  )
}

interface ActionsProps extends CellProps {
  jobId: number
  isInviting: boolean
  onInvite: (application: JobApplication) => void
}

export function ApplicationActions({ jobId, application, isInviting, onInvite }: ActionsProps) {
  const { email, intake_token, resume_url } = application
  // The hint is the same in each row, so the label adds the applicant, as in "Download resume:
  // Unnamed".
  const named = (hint: string) => ({ hint, label: `${hint}: ${nameOf(application)}` })
  // An address that `isSafeLink` turns down gives a disabled button in place of a link. The intake
  // token is encoded before it gets here, so a `/` or `?` in it cannot alter the path.
  const opening = (address?: string | null) => (isSafeLink(address) ? inNewTab(address) : { disabled: true })
  return (
    <Row justify="end" sx={{ gap: 0.25, flexWrap: { xs: 'wrap', md: 'nowrap' } }}>
      <IconAction
        {...named('Open candidate profile')}
        {...(email ? { component: Link, to: candidateProfilePath(email, jobId) } : { disabled: true })}
      >
        <PersonOutlined fontSize="small" />
      </IconAction>
      <IconAction
        {...named('Open intake submission')}
        {...opening(intake_token && `/apply/${encodeURIComponent(intake_token)}`)}
      >
        <AssignmentOutlined fontSize="small" />
      </IconAction>
      <IconAction {...named('Download resume')} {...opening(resume_url)}>
        <Download fontSize="small" />
      </IconAction>
      <IconAction {...named('Send invitation')} disabled={!email || isInviting} onClick={() => onInvite(application)}>
        <SendOutlined fontSize="small" />
      </IconAction>
    </Row>
  )
}
