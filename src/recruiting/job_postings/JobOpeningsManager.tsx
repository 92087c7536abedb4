import Add from '@mui/icons-material/Add'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import useEventCallback from '@mui/utils/useEventCallback'
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { SearchField } from '@/core/ui/form/SearchField'
import { SelectField } from '@/core/ui/form/SelectField'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { DataTable } from '@/core/ui/table/DataTable'
import { JobApplicationsDialog } from '../job_applications/JobApplicationsDialog'
import { ListTotal } from '../staff/ListTotal'
import { SearchForm } from '../staff/SearchForm'
import { useHiringAccess } from '../staff/useHiringAccess'
import { OutcomeAlert } from '../staff/useOutcome'
import { useSearchedPage } from '../staff/useSearchedPage'
import { JobPostingFormDialog } from './JobPostingFormDialog'
import { JobStatusHistoryDrawer } from './JobStatusHistoryDrawer'
import { jobColumns } from './jobColumns'
import { jobStatusFilterOptions } from './jobOpening'
import { JOBS_PER_PAGE, jobOpeningsApi, jobOpeningsQuery } from './jobOpeningsApi'
import { useJobActions } from './useJobActions'

export function JobOpeningsManager() {
  const { hasFullAccess, isViewOnly } = useHiringAccess()
  const { text, setText, request, load } = useSearchedPage()
  const [status, setStatus] = useState('')
  // Held here, so that the choice outlives the applications dialog.
  const [topN, setTopN] = useState(10)
  const jobs = useQuery(jobOpeningsQuery(request, status))
  const shown = useLastLoaded(jobs.data).data
  const { run, panel, setPanel, openApplications, hasApplicationsOpen, outcome, uncopiedLink, isBusy } = useJobActions(
    () => load(),
  )
  const jobOfApplications = shown?.results.find(hasApplicationsOpen)
  const onAction = useEventCallback(run)
  const columns = useMemo(
    () => jobColumns({ isBusy, canChange: hasFullAccess, onAction }),
    [isBusy, hasFullAccess, onAction],
  )
  const close = () => setPanel(null)

  function filterBy(next: string) {
    setStatus(next)
    load(1)
  }

  function closeAndReload() {
    close()
    load()
  }

  return (
    <SectionCard
      title="Job Postings"
      description="Create, publish, and track job openings. Public links show only published roles."
      actions={
        <Button
          variant="contained"
          startIcon={<Add />}
          disabled={isBusy || !hasFullAccess}
          onClick={() => setPanel({ kind: 'edit' })}
        >
          Create job
        </Button>
      }
    >
      {isViewOnly && (
        <Alert severity="info">
          You have view-only access to Job Postings. Ask a manager to grant HR Job Posting access if you need to create,
          edit, or publish roles.
        </Alert>
      )}
      <OutcomeAlert outcome={outcome} />
      {uncopiedLink}
      <SearchForm label="Search job postings" isBusy={jobs.isFetching || isBusy} onSearch={() => load(1)}>
        <SearchField label="Title or slug" placeholder="Search title or slug..." value={text} onChange={setText} />
        <SelectField label="Status" options={jobStatusFilterOptions} value={status} onChange={filterBy} />
      </SearchForm>
      <DataTable
        label="Job openings"
        columns={columns}
        rows={shown?.results}
        query={jobs}
        failureText="Failed to load job openings."
        emptyText="No jobs found."
      />
      {shown && (
        <ListTotal label="jobs" total={shown.total} page={request.page} pageSize={JOBS_PER_PAGE} onChange={load} />
      )}

      {panel?.kind === 'edit' && <JobPostingFormDialog job={panel.job} onSaved={closeAndReload} onClose={close} />}
      {panel?.kind === 'history' && <JobStatusHistoryDrawer job={panel.job} onClose={close} />}
      {jobOfApplications && (
        <JobApplicationsDialog
          job={jobOfApplications}
          topN={topN}
          onTopNChange={setTopN}
          onClose={() => openApplications()}
        />
      )}
      {panel?.kind === 'delete' && (
        <ConfirmAction
          title={panel.job.title || 'Job'}
          isDangerous
          action={{ mutationFn: () => jobOpeningsApi.remove(panel.job.id), onSuccess: () => load() }}
          failureText="Delete failed."
          onClose={close}
        >
          Delete (soft delete) this job? This is only allowed for Draft jobs with no applications.
        </ConfirmAction>
      )}
    </SectionCard>
  )
}
