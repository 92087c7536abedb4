/*
 * Lists the applications of one job, with search, paging, stage changes, invitations, export and,
 * given full access, AI rankings. The list and the export read the same `request`, and the stage
 * selects, invitations and export report through the same `reporting`, which feeds one alert at
 * the top. An invitation goes from the row's button to `invite`, which asks for confirmation, and
 * on to `inviting`, which may ask about open times before it sends. An unanswered invitation has
 * an alert of its own.
 */
import Download from '@mui/icons-material/Download'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { saveAnswer } from '@/core/files/saveFile'
import { isOutcomeUnknown } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { NoAnswerAlert } from '@/core/money/NoAnswerAlert'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { ask } from '@/core/ui/ask'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { SearchField } from '@/core/ui/form/SearchField'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { formTemplatesQuery } from '../forms/formTemplatesApi'
import { invitationsApi } from '../invitations/invitationsApi'
import { noTimesQuestion } from '../invitations/noTimesQuestion'
import { INVITATION_UNKNOWN } from '../invitations/sendInvitation'
import { type JobOpening, timeOrDash } from '../job_postings/jobOpening'
import { APPLICATIONS_PER_PAGE, applicationsQuery, jobOpeningsApi, rankingsQuery } from '../job_postings/jobOpeningsApi'
import { ListTotal } from '../staff/ListTotal'
import { SearchForm } from '../staff/SearchForm'
import { useHiringAccess } from '../staff/useHiringAccess'
import { OutcomeAlert, useOutcome } from '../staff/useOutcome'
import { useSearchedPage } from '../staff/useSearchedPage'
import { AiRankingPanel } from './AiRankingPanel'
import { applicantInvitation } from './applicantInvitation'
import { Applicant, ApplicationActions, nameOf, StageSelect } from './applicationCells'
import type { JobApplication } from './jobApplication'

interface Props {
  job: JobOpening
  /**
   * Held by the caller and used twice here, for the query and for the panel, which must agree on
   * it.
   */
  topN: number
  onTopNChange: (topN: number) => void
  onClose: () => void
}

export function JobApplicationsDialog({ job, topN, onTopNChange, onClose }: Props) {
  const queryClient = useQueryClient()
  const { hasFullAccess, isViewOnly } = useHiringAccess()
  const { text, setText, request, load } = useSearchedPage()
  const { outcome, reporting } = useOutcome()
  const applications = useQuery(applicationsQuery(job.id, request))
  // Rows and total are both read from this value, so they describe the same answer.
  const shown = useLastLoaded(applications.data).data
  // Without full access no rankings are requested from here, and the export button keeps its plain
  // label unless some are cached already.
  const rankings = useQuery({ ...rankingsQuery(job.id, topN), enabled: hasFullAccess })
  const templates = useQuery(formTemplatesQuery({}))

  const invitationOutcome = reporting({ success: 'Invitation sent.', failure: 'Failed to send invitation.' })
  const inviting = useMoneyAction({
    subject: `job-invitations:${job.id}`,
    questionBefore: () => noTimesQuestion(queryClient),
    async mutationFn(application: JobApplication) {
      // Templates that have not arrived must not be taken for missing ones.
      const known = templates.data ?? (await queryClient.fetchQuery(formTemplatesQuery({})))
      // Building the invitation throws when the address or a template is missing. That happens
      // before the request starts, so nothing has gone out in that case.
      await invitationsApi.invite(applicantInvitation(application, job.title ?? '', known))
    },
    ...invitationOutcome,
    // Has to follow the spread, whose `onError` it replaces. An unknown outcome is left to
    // `NoAnswerAlert`; reported here, it would read "Failed to send invitation." although the
    // e-mail may be out.
    onError: (error) => !isOutcomeUnknown(error) && invitationOutcome.onError(error),
  })
  async function invite(application: JobApplication) {
    const isWanted = await ask({
      title: `Invite ${nameOf(application)} to an interview?`,
      text: `${application.email} gets an e-mail with a link, to choose one of your open times and to fill in the application form, even if that was handed in before.`,
      confirmLabel: 'Send invitation',
    })
    // A refusal ends here with nothing sent. After consent, `questionBefore` can still raise its
    // own question.
    if (isWanted) inviting.run(application)
  }
  // Exports by the query of the current request, not by the text in the input, so words typed but
  // not yet searched for have no effect. No page number is passed along.
  const exporting = useAction({
    mutationFn: async () =>
      saveAnswer(await jobOpeningsApi.exportApplications(job.id, request.q), `job-applications-${job.id}.csv`),
    ...reporting({ failure: 'Failed to export applications.' }),
  })

  const columns: Column<JobApplication>[] = [
    { label: 'Candidate', cell: (row) => <Applicant application={row} /> },
    {
      label: 'Stage',
      // Tied to `hasFullAccess` instead of `isViewOnly`, so the select is also off in a state
      // where neither of them holds.
      cell: (row) => <StageSelect jobId={job.id} application={row} disabled={!hasFullAccess} reporting={reporting} />,
    },
    { label: 'Applied', noWrap: true, cell: (row) => timeOrDash(row.applied_at) },
    {
      label: 'Actions',
      isAction: true,
      // One action serves all rows. While an invitation is pending or its outcome unknown, the
      // button is blocked in each row, not just in the one it came from.
      cell: (row) => (
        <ApplicationActions
          jobId={job.id}
          application={row}
          isInviting={inviting.isPending || inviting.isUnknown}
          onInvite={invite}
        />
      ),
    },
  ]

  // The notice is built when there is something to tell, since an empty stack would still bring
  // its padding. A new search loads page 1, because a later page of the old result may not exist
  // in the new one.
  return (
    <DetailDialog
      title="Applications"
      subtitle={job.title || 'Job'}
      maxWidth="lg"
      onClose={onClose}
      notice={
        (outcome || inviting.isUnknown) && (
          <Stack spacing={1} sx={{ pb: 1.5 }}>
            {inviting.isUnknown && <NoAnswerAlert action={inviting}>{INVITATION_UNKNOWN}</NoAnswerAlert>}
            <OutcomeAlert outcome={outcome} />
          </Stack>
        )
      }
      headerActions={
        <Button
          size="small"
          variant="outlined"
          startIcon={<Download />}
          disabled={isViewOnly || exporting.isPending}
          onClick={() => exporting.run()}
        >
          {rankings.data?.results.length ? 'Export ranked CSV' : 'Export CSV'}
        </Button>
      }
    >
      {hasFullAccess && (
        <>
          <AiRankingPanel jobId={job.id} rankings={rankings} topN={topN} onTopNChange={onTopNChange} />
          <Divider />
        </>
      )}
      <SearchForm label="Search applications" isBusy={applications.isFetching} onSearch={() => load(1)}>
        <SearchField label="Name or email" placeholder="Search by name or email..." value={text} onChange={setText} />
      </SearchForm>
      {isViewOnly && (
        <Alert severity="info">
          View-only access: stage updates are disabled. Ask a manager for HR Job Posting access to update applicant
          stages.
        </Alert>
      )}
      <DataTable
        label="Applications"
        columns={columns}
        rows={shown?.results}
        rowKey={(row) => row.application_id}
        query={applications}
        failureText="Failed to load applications."
        emptyText="No applications found."
      />
      {shown && (
        <ListTotal
          label="applications"
          total={shown.total}
          page={request.page}
          pageSize={APPLICATIONS_PER_PAGE}
          onChange={load}
        />
      )}
    </DetailDialog>
  )
}
