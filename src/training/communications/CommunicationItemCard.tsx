/*
 * Shows one communication in the manager's list, with its state, audience, file, history and
 * action buttons. Archiving and restoring run right here as a request that refreshes the
 * communication queries and reports failure inside the card. Viewing, editing and deleting are
 * only reported through callbacks, because the page owns those dialogs.
 */
import Archive from '@mui/icons-material/ArchiveOutlined'
import Delete from '@mui/icons-material/DeleteOutlined'
import Edit from '@mui/icons-material/EditOutlined'
import Unarchive from '@mui/icons-material/UnarchiveOutlined'
import Visibility from '@mui/icons-material/VisibilityOutlined'
import { formatDate } from '@/core/dates/formatDate'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { shorten } from '../shorten'
import { CommunicationCard, KindChip } from './CommunicationCard'
import { type Communication, communicationStatusTone, fileOf, textOf } from './communication'
import { allCommunicationQueries, communicationsApi } from './communicationsApi'
import { UploadedFileSummary } from './UploadedFileSummary'

interface Props {
  row: Communication
  onView: () => void
  onEdit: () => void
  onDelete: () => void
}

/**
 * Label and colour come from different fields. The status text wins when there is one, while the
 * tone follows the archived and published flags. An unpublished, unarchived row without a status
 * reads 'Draft' in the warning tone.
 */
export const PublishingChip = ({ row }: { row: Communication }) => (
  <StatusChip color={communicationStatusTone(row)} label={row.status || (row.is_published ? 'Published' : 'Draft')} />
)

/** An announcement or shared file as its manager sees it. */
export function CommunicationItemCard({ row, onView, onEdit, onDelete }: Props) {
  // The row is given to run on click and becomes the argument of the request. One endpoint call
  // serves both directions, so the icon, the hint and the success text each have to look at
  // is_archived to name the right one.
  const archive = useAction({
    mutationFn: communicationsApi.toggleArchive,
    invalidates: [allCommunicationQueries],
    // The second argument is the row as it was before the toggle, so a set flag means that it has
    // just been restored.
    successText: (_, { is_archived }) => (is_archived ? 'Restored.' : 'Archived.'),
  })
  // Putting the title in the label tells the buttons of different cards apart, as in 'Edit
  // Welcome, Nora', while the hint stays short.
  const named = (hint: string) => ({ hint, label: `${hint} ${row.title}` })
  // A missing date leaves an empty entry that is filtered out before drawing. The author entry has
  // a fallback, so at least one fact remains.
  const history = [
    `By ${row.created_by || 'Unknown'}`,
    row.created_at && `Created ${formatDate(row.created_at)}`,
    row.updated_at && `Updated ${formatDate(row.updated_at)}`,
  ]

  // A targeted count of 0 still gets its chip, since only undefined hides it.
  return (
    <CommunicationCard row={row} text={shorten(textOf(row), 190)} lines={2}>
      <Row sx={{ gap: 0.75 }}>
        <PublishingChip row={row} />
        <KindChip row={row} />
        <StatusChip label={row.audience_summary || 'No audience'} />
        {row.targeted_employee_count !== undefined && (
          <StatusChip color="info" label={`${row.targeted_employee_count} targeted`} />
        )}
      </Row>
      <UploadedFileSummary file={fileOf(row)} label={row.kind === 'announcement' ? 'Attachment' : 'Shared file'} />
      <FailureAlert of={archive} fallback="Unable to update archive state." />
      <Row justify="between" sx={{ mt: 'auto', flexWrap: 'nowrap' }}>
        <Row sx={{ rowGap: 0 }}>
          {history.filter(Boolean).map((fact) => (
            <Muted key={fact} variant="caption">
              {fact}
            </Muted>
          ))}
        </Row>
        <Row sx={{ gap: 0, flexWrap: 'nowrap' }}>
          <IconAction {...named('Details')} onClick={onView}>
            <Visibility fontSize="small" />
          </IconAction>
          <IconAction {...named('Edit')} onClick={onEdit}>
            <Edit fontSize="small" />
          </IconAction>
          <IconAction
            {...named(row.is_archived ? 'Restore' : 'Archive')}
            disabled={archive.isPending}
            onClick={() => archive.run(row)}
          >
            {row.is_archived ? <Unarchive fontSize="small" color="primary" /> : <Archive fontSize="small" />}
          </IconAction>
          <IconAction {...named('Delete')} color="error" onClick={onDelete}>
            <Delete fontSize="small" />
          </IconAction>
        </Row>
      </Row>
    </CommunicationCard>
  )
}
