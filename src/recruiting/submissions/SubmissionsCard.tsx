/*
 * Lists form submissions in a table that can be filtered and refreshed. The parent owns the query,
 * the filter and the templates; filter changes are passed up to it. The card's own state is the
 * submission whose files are open: a row's action sets it, which mounts the dialog, and closing
 * the dialog clears it.
 */
import Refresh from '@mui/icons-material/Refresh'
import Chip from '@mui/material/Chip'
import type { UseQueryResult } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { formatDateTime } from '@/core/dates/formatDate'
import { countOf } from '@/core/format'
import { optionsOf } from '@/core/ui/form/SelectField'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { professionName } from '../form_templates/companyProfession'
import { emptyListText, type KnownProfessions, type ListFilter, ListFilters } from '../form_templates/ListFilters'
import { useFailureNotice } from '../form_templates/useFailureNotice'
import type { FormSubmission, FormSubmissionStatus } from '../forms/formSubmission'
import type { FormTemplateEntry } from '../forms/formTemplate'
import { QuestionnaireFilesDialog } from './QuestionnaireFilesDialog'
import { SubmissionActions } from './SubmissionActions'

interface Props {
  /**
   * The whole query result is needed and not just the rows: the refresh button uses `isFetching`
   * and `refetch`, the table the loading and error state.
   */
  submissions: UseQueryResult<FormSubmission[]>
  /** Those that the templates card lists, for their names. */
  templates?: FormTemplateEntry[]
  /**
   * Steers the filter controls, the text of an empty list and the table together.
   */
  filter: ListFilter
  onFilter: (changes: Partial<ListFilter>) => void
  professions: KnownProfessions
}

/**
 * The full `Record` makes the compiler ask for a label when a status is added, and the filter's
 * options are built from the same labels.
 */
const statusLabels: Record<FormSubmissionStatus, string> = {
  invited: 'Invited',
  in_progress: 'In Progress',
  submitted: 'Submitted',
  converted: 'Converted',
}
/**
 * `invited` is left out, so its chip gets no colour of its own.
 */
const statusColors: Partial<Record<FormSubmissionStatus, StatusColor>> = {
  submitted: 'success',
  in_progress: 'info',
  converted: 'primary',
}
const submissionStatusFilterOptions = [{ value: '', label: 'All' }, ...optionsOf(statusLabels)]

/**
 * With template 7, the cell shows its name if it is listed and `Template #7` if not, which is also
 * what stands there while `templates` is undefined. A submission without a template gets a dash.
 */
function templateName({ template_id }: FormSubmission, templates: Props['templates']) {
  if (!template_id) return '-'
  return templates?.find(({ id }) => id === template_id)?.name ?? `Template #${template_id}`
}

const columnsOf = (
  templates: Props['templates'],
  onOpenFiles: (row: FormSubmission) => void,
): Column<FormSubmission>[] => [
  {
    label: 'Candidate',
    // Whoever has applied for two jobs has two forms.
    cell: ({ invite_name, invite_email, responses }) => (
      <div data-wide>
        <strong>{invite_name || 'Unnamed'}</strong>
        <Muted>{[invite_email || 'No email', responses?.candidate_position].filter(Boolean).join(' • ')}</Muted>
      </div>
    ),
  },
  { label: 'Profession', cell: ({ profession_key }) => professionName(profession_key) },
  { label: 'Template', cell: (submission) => templateName(submission, templates) },
  {
    label: 'Status',
    // A status that has no label is shown as it came. The file chip needs a list with something in
    // it, so neither a missing nor an empty one shows a count of zero.
    cell: ({ status, files }) => (
      <Row sx={{ gap: 0.5 }}>
        <StatusChip label={statusLabels[status] ?? status} color={statusColors[status]} />
        {files && files.length > 0 && <Chip size="small" variant="outlined" label={countOf(files.length, 'file')} />}
      </Row>
    ),
  },
  {
    label: 'Updated',
    noWrap: true,
    // A row without an update time falls back to its creation time; the dash is for one that has
    // neither.
    cell: ({ updated_at, created_at }) => (updated_at || created_at ? formatDateTime(updated_at || created_at) : '-'),
  },
  { label: 'Actions', isAction: true, cell: (row) => <SubmissionActions submission={row} onOpenFiles={onOpenFiles} /> },
]

export function SubmissionsCard({ submissions, templates, filter, onFilter, professions }: Props) {
  // Keeps the row as it was when clicked. Later changes to the list do not reach this copy, but
  // the dialog reads the files from its own query.
  const [filesOf, setFilesOf] = useState<FormSubmission>()
  // React keeps `setFilesOf` the same between renders, so only other templates call for new
  // columns.
  const columns = useMemo(() => columnsOf(templates, setFilesOf), [templates])
  const failureText = useFailureNotice(submissions.error, 'Failed to load submissions')
  return (
    <Section
      title="Submissions"
      actions={
        <IconAction label="Refresh submissions" disabled={submissions.isFetching} onClick={() => submissions.refetch()}>
          <Refresh fontSize="small" />
        </IconAction>
      }
    >
      <ListFilters
        filter={filter}
        onChange={onFilter}
        statuses={submissionStatusFilterOptions}
        professions={professions}
      />
      <DataTable
        label="Submissions"
        columns={columns}
        rows={submissions.data}
        query={{ ...submissions, isLoading: submissions.isPending }}
        failureText={failureText}
        emptyText={emptyListText(filter, 'No submissions yet. Invites sent with active templates will appear here.')}
        pageSize={10}
        filters={filter}
      />
      {filesOf && <QuestionnaireFilesDialog submission={filesOf} onClose={() => setFilesOf(undefined)} />}
    </Section>
  )
}
