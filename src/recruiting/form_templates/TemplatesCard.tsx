/*
 * Lists the form templates with filters, a refresh button and actions on each row. The query, the
 * filter and the warning come from the parent, and filter changes, creating and editing are handed
 * back to it through callbacks. Archiving is dealt with here: a row opens a confirmation, which
 * first looks up the published jobs that use the template. After a successful archive the template
 * queries are invalidated, so the list is read again.
 */
import Add from '@mui/icons-material/Add'
import ArchiveOutlined from '@mui/icons-material/ArchiveOutlined'
import ContentCopy from '@mui/icons-material/ContentCopy'
import EditOutlined from '@mui/icons-material/EditOutlined'
import Refresh from '@mui/icons-material/Refresh'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import DialogContentText from '@mui/material/DialogContentText'
import { type UseQueryResult, useQuery } from '@tanstack/react-query'
import { type ReactNode, useState } from 'react'
import { countOf, shortList } from '@/core/format'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { IconAction } from '@/core/ui/IconAction'
import { Loaded } from '@/core/ui/Loaded'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { notify } from '@/core/ui/notify'
import { StatusChip } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import type { FormTemplateEntry } from '../forms/formTemplate'
import { formTemplateQueries, formTemplatesApi } from '../forms/formTemplatesApi'
import { jobsWithFormQuery } from '../job_postings/jobOpeningsApi'
import { professionName } from './companyProfession'
import { emptyListText, type KnownProfessions, type ListFilter, ListFilters } from './ListFilters'
import { templateStatusFilterOptions } from './templateDraft'
import { useFailureNotice } from './useFailureNotice'

export interface TemplatesFilter extends ListFilter {
  /**
   * Switched by the chip beside the other filters; the parent decides what it means for the query.
   */
  includeArchived: boolean
}

interface Props {
  /**
   * The full query result rather than just the rows, since the card also needs its error, its
   * fetching state and its refetch.
   */
  templates: UseQueryResult<FormTemplateEntry[]>
  filter: TemplatesFilter
  /**
   * Receives only the changed properties, so the parent has to merge them into the filter it
   * holds.
   */
  onFilter: (changes: Partial<TemplatesFilter>) => void
  professions: KnownProfessions
  /** Stands above the table. */
  warning?: ReactNode
  onCreate: () => void
  onEdit: (id: number) => void
}

/**
 * These columns depend on no props and can live outside the component. The actions column needs
 * onEdit and is therefore built during render.
 */
const factColumns: Column<FormTemplateEntry>[] = [
  {
    label: 'Name',
    // A template without a version is shown as version 1.0; nothing is written back.
    cell: ({ name, version }) => (
      <div>
        <strong>{name}</strong>
        <Muted>{`Version ${version ?? '1.0'}`}</Muted>
      </div>
    ),
  },
  { label: 'Profession', cell: ({ profession_key }) => professionName(profession_key) },
  {
    label: 'Status',
    cell: ({ status }) => (
      <StatusChip label={status} color={status === 'active' ? 'success' : 'default'} textTransform="capitalize" />
    ),
  },
  { label: 'Fields', numeric: true, cell: ({ fields }) => fields ?? 0 },
  { label: 'Submissions', numeric: true, cell: ({ submissions }) => submissions ?? 0 },
]

/**
 * The table gets isPending as its isLoading. React Query's own isLoading is false while a first
 * load is paused, for example offline, and the table would then no longer count as loading
 * although no data has come.
 */
export function TemplatesCard({ templates, filter, onFilter, professions, warning, onCreate, onEdit }: Props) {
  const failureText = useFailureNotice(templates.error, 'Failed to load templates')
  const { includeArchived } = filter
  const actions: Column<FormTemplateEntry> = {
    label: 'Actions',
    isAction: true,
    cell: (template) => <TemplateActions template={template} onEdit={onEdit} />,
  }
  return (
    <Section
      title="Templates"
      actions={
        <>
          <Button variant="contained" startIcon={<Add />} onClick={onCreate}>
            New Template
          </Button>
          <IconAction label="Refresh templates" disabled={templates.isFetching} onClick={() => templates.refetch()}>
            <Refresh fontSize="small" />
          </IconAction>
        </>
      }
    >
      <ListFilters filter={filter} onChange={onFilter} statuses={templateStatusFilterOptions} professions={professions}>
        <Chip
          size="small"
          label={includeArchived ? 'Including Archived' : 'Exclude Archived'}
          color={includeArchived ? 'primary' : 'default'}
          variant={includeArchived ? 'filled' : 'outlined'}
          onClick={() => onFilter({ includeArchived: !includeArchived })}
        />
      </ListFilters>
      {warning}
      <DataTable
        label="Templates"
        columns={[...factColumns, actions]}
        rows={templates.data}
        query={{ ...templates, isLoading: templates.isPending }}
        failureText={failureText}
        emptyText={emptyListText(filter, 'No templates yet. Create one to get started.')}
        pageSize={10}
        filters={filter}
      />
    </Section>
  )
}

/**
 * Each row keeps its own open or closed state for the archive dialog. The dialog is mounted only
 * while open, so the lookup of jobs starts on the click and not for every row of the table. A
 * template that is already archived gets no archive button, and a row without an id reports an
 * error instead of calling onEdit.
 */
function TemplateActions({ template, onEdit }: { template: FormTemplateEntry } & Pick<Props, 'onEdit'>) {
  const { id, name, status } = template
  const [isArchiving, setIsArchiving] = useState(false)
  return (
    <>
      <IconAction
        label={`Edit template ${name}`}
        hint="Edit template"
        onClick={() => (id ? onEdit(id) : notify('Template id missing', { variant: 'error' }))}
      >
        <EditOutlined fontSize="small" />
      </IconAction>
      <IconAction
        label="Clone (coming soon)"
        onClick={() => notify('Clone functionality coming soon', { variant: 'info' })}
      >
        <ContentCopy fontSize="small" />
      </IconAction>
      {status !== 'archived' && (
        <IconAction label={`Archive template ${name}`} hint="Archive template" onClick={() => setIsArchiving(true)}>
          <ArchiveOutlined fontSize="small" />
        </IconAction>
      )}
      {isArchiving && <ArchiveTemplate template={template} onClose={() => setIsArchiving(false)} />}
    </>
  )
}

/**
 * Confirming is held back only while the first lookup of jobs is loading. Jobs that are found
 * bring up a warning with their count and titles, but the archive can still be confirmed, and a
 * failed lookup does not hold it back either.
 */
function ArchiveTemplate({ template: { id, name }, onClose }: { template: FormTemplateEntry; onClose: () => void }) {
  const jobs = useQuery(jobsWithFormQuery(id))
  return (
    <ConfirmAction
      title={`Archive “${name}”?`}
      confirmLabel="Archive"
      isDangerous
      confirmDisabled={jobs.isLoading}
      action={{
        // Sends just the template's id. The jobs in the warning are not changed by this call.
        mutationFn: () => formTemplatesApi.archive(id),
        invalidates: [formTemplateQueries],
        successText: 'Template archived',
      }}
      failureText="Failed to archive template"
      onClose={onClose}
    >
      <Loaded query={jobs} what="jobs that use it" rows={1}>
        {(list) =>
          list.length > 0 ? (
            <Alert severity="warning">
              {countOf(list.length, 'published job')} still {list.length === 1 ? 'uses' : 'use'} it for new applicants:{' '}
              {shortList(list.map(({ title }) => title ?? ''))}. Choose another form there first.
            </Alert>
          ) : (
            <DialogContentText>No published job uses it. What was handed in on it stays.</DialogContentText>
          )
        }
      </Loaded>
    </ConfirmAction>
  )
}
